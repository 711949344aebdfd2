/**
 * Holds the wording of the payment forms in five languages and hands it out by key. A caller
 * passes a locale to `textsIn` once and gets back a function that finds a text and puts a value in
 * its gap. The order of this list is what ties a language to its texts: its index here is the
 * index in each entry below, so 'nl' at 2 picks the third text. A language can't be moved or added
 * here alone; the tuple type and the entries have to follow in the same order.
 */
const languages = ['en', 'de', 'nl', 'fr', 'da'];

/**
 * A tuple and not `string[]`, so that together with `satisfies` below an entry with four or six
 * texts doesn't compile. The labels only help the reader: the compiler can't tell a Dutch text in
 * the German place, nor does it compare this order with that of `languages`.
 */
type InEachLanguage = [en: string, de: string, nl: string, fr: string, da: string];

/** The forms bring their own texts, as a provider's kit does. "{0}" stands for a value. */
const texts = {
  pay: ['Pay {0}', '{0} bezahlen', '{0} betalen', 'Payer {0}', 'Betal {0}'],
  confirm: ['Confirm', 'Bestätigen', 'Bevestigen', 'Confirmer', 'Bekræft'],
  required: [
    'Please fill this in',
    'Bitte ausfüllen',
    'Vul dit in',
    'Veuillez remplir ce champ',
    'Udfyld venligst feltet',
  ],

  card: ['Card', 'Karte', 'Kaart', 'Carte', 'Kort'],
  cardNumber: ['Card number', 'Kartennummer', 'Kaartnummer', 'Numéro de carte', 'Kortnummer'],
  badCardNumber: [
    'Please check the card number',
    'Bitte prüfen Sie die Kartennummer',
    'Controleer het kaartnummer',
    'Vérifiez le numéro de carte',
    'Tjek kortnummeret',
  ],
  unsupportedCard: [
    'We don’t accept this kind of card',
    'Diese Kartenart nehmen wir nicht an',
    'Dit soort kaart accepteren we niet',
    'Nous n’acceptons pas ce type de carte',
    'Vi tager ikke imod denne korttype',
  ],
  expiry: ['Expiry date', 'Gültig bis', 'Vervaldatum', 'Expiration', 'Udløbsdato'],
  expiryHint: ['MM/YY', 'MM/JJ', 'MM/JJ', 'MM/AA', 'MM/ÅÅ'],
  badExpiry: ['Check the date', 'Datum prüfen', 'Controleer de datum', 'Vérifiez la date', 'Tjek datoen'],
  expired: [
    'Card has expired',
    'Karte abgelaufen',
    'Kaart is verlopen',
    'Carte expirée',
    'Kortet er udløbet',
  ],
  securityCode: ['Security code', 'Prüfnummer', 'Beveiligingscode', 'Cryptogramme', 'Kontrolcifre'],
  digits: ['{0} digits', '{0} Ziffern', '{0} cijfers', '{0} chiffres', '{0} cifre'],
  badSecurityCode: [
    'Enter {0} digits',
    '{0} Ziffern eingeben',
    'Vul {0} cijfers in',
    'Saisissez {0} chiffres',
    'Indtast {0} cifre',
  ],
  holderName: [
    'Name on card',
    'Name auf der Karte',
    'Naam op de kaart',
    'Nom sur la carte',
    'Navn på kortet',
  ],
  storeCard: [
    'Save for my next payment',
    'Für die nächste Zahlung speichern',
    'Bewaren voor mijn volgende betaling',
    'Enregistrer pour mon prochain paiement',
    'Gem til min næste betaling',
  ],

  billingAddress: [
    'Billing address',
    'Rechnungsadresse',
    'Factuuradres',
    'Adresse de facturation',
    'Faktureringsadresse',
  ],
  searchHint: [
    'Postcode or street',
    'Postleitzahl oder Straße',
    'Postcode of straat',
    'Code postal ou rue',
    'Postnummer eller vej',
  ],
  chooseAddress: [
    'Choose your address, or enter it yourself',
    'Wählen Sie Ihre Adresse, oder geben Sie sie selbst ein',
    'Kies je adres of vul het zelf in',
    'Choisissez votre adresse ou saisissez-la',
    'Vælg din adresse, eller indtast den selv',
  ],
  enterAddress: [
    'Enter address manually',
    'Adresse selbst eingeben',
    'Adres zelf invullen',
    'Saisir l’adresse',
    'Indtast adressen selv',
  ],
  houseNumberOrName: ['House number or name', 'Hausnummer', 'Huisnummer', 'Numéro', 'Husnummer'],
  street: ['Street', 'Straße', 'Straat', 'Rue', 'Vej'],
  city: ['Town or city', 'Ort', 'Plaats', 'Ville', 'By'],
  postalCode: ['Postcode', 'Postleitzahl', 'Postcode', 'Code postal', 'Postnummer'],

  directDebit: ['Direct debit', 'Lastschrift', 'Incasso', 'Prélèvement', 'Direkte debitering'],
  ownerName: ['Account holder', 'Kontoinhaber', 'Rekeninghouder', 'Titulaire du compte', 'Kontohaver'],
  badIban: [
    'Please check the IBAN',
    'Bitte prüfen Sie die IBAN',
    'Controleer het IBAN',
    'Vérifiez l’IBAN',
    'Tjek IBAN-nummeret',
  ],

  chooseBank: [
    'Choose your bank',
    'Bank auswählen',
    'Kies je bank',
    'Choisissez votre banque',
    'Vælg din bank',
  ],
  noBank: [
    'Please choose a bank first',
    'Bitte wählen Sie zuerst eine Bank',
    'Kies eerst een bank',
    'Choisissez d’abord une banque',
    'Vælg først en bank',
  ],
  toBank: [
    'You confirm at your bank, and then come back here.',
    'Sie bestätigen bei Ihrer Bank und kommen dann hierher zurück.',
    'Je bevestigt bij je bank en komt daarna hier terug.',
    'Vous confirmez auprès de votre banque, puis revenez ici.',
    'Du bekræfter hos din bank og kommer derefter tilbage hertil.',
  ],
  toPayPal: [
    'You confirm at PayPal, and then come back here.',
    'Sie bestätigen bei PayPal und kommen dann hierher zurück.',
    'Je bevestigt bij PayPal en komt daarna hier terug.',
    'Vous confirmez sur PayPal, puis revenez ici.',
    'Du bekræfter hos PayPal og kommer derefter tilbage hertil.',
  ],
  goOnWith: [
    'Confirm to go on with {0}.',
    'Bestätigen Sie, um mit {0} fortzufahren.',
    'Bevestig om door te gaan met {0}.',
    'Confirmez pour continuer avec {0}.',
    'Bekræft for at fortsætte med {0}.',
  ],
} satisfies Record<string, InEachLanguage>;

/**
 * The keys come from `texts` itself, which `satisfies` leaves with its exact names, so a misspelt
 * key fails to compile. The value is optional because many texts have no gap.
 */
export type Say = (key: keyof typeof texts, value?: string | number) => string;

/**
 * Only the first two letters of the locale count, in lower case: 'de-AT' gives 'de', index 1, and
 * `pay` with '5 €' becomes '5 € bezahlen'. For 'sv-SE' the index is -1, where an array holds
 * nothing, so `??` falls back to English. The replacement is a function because `replace` reads
 * signs such as '$&' in a plain string as patterns, and an amount may hold a dollar sign. Just the
 * first '{0}' is filled; without a value it becomes empty.
 */
export const textsIn =
  (language: string): Say =>
  (key, value = '') =>
    (texts[key][languages.indexOf(language.slice(0, 2))] ?? texts[key][0]).replace('{0}', () => `${value}`);
