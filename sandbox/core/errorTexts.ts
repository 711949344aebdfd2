/*
 * Turns the gateway's English failure messages into German, Dutch, French or Danish, with the
 * English sentence itself as the key. `inLocale` finds the place of the request's language in
 * `languages` and reads the same place in the message's tuple; `graphqlGateway` passes it each
 * failure of an execution together with the request's `locale` header. Either lookup may miss, and
 * then the message comes back as it was, so a caller gets a text in any case. Keys have to match
 * the thrown message character for character, with its full stop and the curly apostrophe of "We
 * don’t know this customer."; a message reworded on one side alone stays English without any
 * error.
 */
import type { Language } from './customers';

/**
 * The order must be that of the tuples in `translations`, because the index found here picks the
 * translation. With "fr-BE" the index is 2, so "This code is not right." becomes "Ce code est
 * incorrect." With "en-GB", or without a locale, `findIndex` gives -1, where a tuple holds
 * nothing, and the English message stays. The comparison is by lower-case prefix, so "DE" finds
 * nothing. The compiler checks that each tuple has four texts, but not that they stand in this
 * order: swapping two languages here would answer in the wrong one. A further language needs a
 * place here, in the tuple type and in each entry.
 */
const languages: Language[] = ['de', 'nl', 'fr', 'da'];

/**
 * What the gateway says of a failure, in the language that it was asked in; the app shows it as it comes. Messages that
 * aren't here are for the app, which knows them by their English words.
 */
const translations: Record<string, [de: string, nl: string, fr: string, da: string]> = {
  'The e-mail address or the password is not right.': [
    'E-Mail-Adresse oder Passwort stimmt nicht.',
    'Het e-mailadres of het wachtwoord klopt niet.',
    'L’adresse e-mail ou le mot de passe est incorrect.',
    'E-mailadressen eller adgangskoden er forkert.',
  ],
  'This account is blocked.': [
    'Dieses Konto ist gesperrt.',
    'Dit account is geblokkeerd.',
    'Ce compte est bloqué.',
    'Denne konto er spærret.',
  ],
  'This code is not right.': [
    'Dieser Code stimmt nicht.',
    'Deze code klopt niet.',
    'Ce code est incorrect.',
    'Koden er forkert.',
  ],
  'This code has expired. Ask for a new one.': [
    'Dieser Code ist abgelaufen. Fordern Sie einen neuen an.',
    'Deze code is verlopen. Vraag een nieuwe aan.',
    'Ce code a expiré. Demandez-en un nouveau.',
    'Koden er udløbet. Bed om en ny.',
  ],
  'We don’t know this customer.': [
    'Diese Kundin oder diesen Kunden kennen wir nicht.',
    'Deze klant kennen we niet.',
    'Nous ne connaissons pas ce client.',
    'Vi kender ikke denne kunde.',
  ],
  'This e-mail address is taken.': [
    'Diese E-Mail-Adresse ist schon vergeben.',
    'Dit e-mailadres is al in gebruik.',
    'Cette adresse e-mail est déjà utilisée.',
    'E-mailadressen er allerede i brug.',
  ],
  'This voucher code is not valid.': [
    'Dieser Gutscheincode gilt nicht.',
    'Deze kortingscode is niet geldig.',
    'Ce code n’est pas valable.',
    'Rabatkoden er ikke gyldig.',
  ],
  'This product is not available.': [
    'Dieses Produkt gibt es gerade nicht.',
    'Dit product is nu niet beschikbaar.',
    'Ce produit n’est pas disponible.',
    'Produktet kan ikke købes lige nu.',
  ],
  'Your basket is empty.': [
    'Der Warenkorb ist leer.',
    'De winkelmand is leeg.',
    'Le panier est vide.',
    'Kurven er tom.',
  ],
  'This order has to be paid.': [
    'Diese Bestellung muss bezahlt werden.',
    'Deze bestelling moet worden betaald.',
    'Cette commande doit être payée.',
    'Ordren skal betales.',
  ],
  'Another plan is running.': [
    'Es läuft noch ein anderer Tarif.',
    'Er loopt nog een andere bundel.',
    'Un autre forfait est en cours.',
    'En anden pakke er i gang.',
  ],
  'This plan can’t be queued.': [
    'Dieser Tarif lässt sich nicht vormerken.',
    'Deze bundel kun je niet klaarzetten.',
    'Ce forfait ne peut pas être mis en attente.',
    'Pakken kan ikke sættes i kø.',
  ],
  'This plan can’t be changed now.': [
    'Dieser Tarif lässt sich gerade nicht wechseln.',
    'Deze bundel kun je nu niet wijzigen.',
    'Ce forfait ne peut pas être changé maintenant.',
    'Pakken kan ikke skiftes nu.',
  ],
  'This contract can’t be renewed now.': [
    'Dieser Vertrag lässt sich gerade nicht verlängern.',
    'Dit contract kun je nu niet verlengen.',
    'Ce contrat ne peut pas être renouvelé maintenant.',
    'Aftalen kan ikke fornyes nu.',
  ],
  'This add-on is running already.': [
    'Dieses Extra läuft schon.',
    'Deze extra loopt al.',
    'Cette option est déjà active.',
    'Tilvalget er allerede i gang.',
  ],
  'This extra is not available.': [
    'Dieses Extra gibt es gerade nicht.',
    'Deze extra is nu niet beschikbaar.',
    'Cette option n’est pas disponible.',
    'Tilvalget kan ikke købes lige nu.',
  ],
  'This payment method is not stored.': [
    'Diese Zahlungsart ist nicht gespeichert.',
    'Deze betaalmethode is niet opgeslagen.',
    'Ce moyen de paiement n’est pas enregistré.',
    'Betalingsmåden er ikke gemt.',
  ],
  'This number is not in your account.': [
    'Diese Nummer gehört nicht zu Ihrem Konto.',
    'Dit nummer hoort niet bij je account.',
    'Ce numéro n’est pas dans votre compte.',
    'Nummeret hører ikke til din konto.',
  ],
  'This number belongs to another account.': [
    'Diese Nummer gehört zu einem anderen Konto.',
    'Dit nummer hoort bij een ander account.',
    'Ce numéro appartient à un autre compte.',
    'Nummeret hører til en anden konto.',
  ],
  'This is not a Tuvora number.': [
    'Das ist keine Nummer von Tuvora.',
    'Dit is geen nummer van Tuvora.',
    'Ce n’est pas un numéro Tuvora.',
    'Det er ikke et nummer hos Tuvora.',
  ],
  'This number is not active.': [
    'Diese Nummer ist nicht aktiv.',
    'Dit nummer is niet actief.',
    'Ce numéro n’est pas actif.',
    'Nummeret er ikke aktivt.',
  ],
  'This number has no contract.': [
    'Zu dieser Nummer gibt es keinen Vertrag.',
    'Dit nummer heeft geen contract.',
    'Ce numéro n’a pas de contrat.',
    'Nummeret har ingen aftale.',
  ],
  'This number can’t be moved.': [
    'Diese Nummer kann nicht umziehen.',
    'Dit nummer kan niet worden overgezet.',
    'Ce numéro ne peut pas être transféré.',
    'Nummeret kan ikke flyttes.',
  ],
  'This SIM is in use.': [
    'Diese SIM-Karte wird schon benutzt.',
    'Deze simkaart is al in gebruik.',
    'Cette carte SIM est déjà utilisée.',
    'SIM-kortet er allerede i brug.',
  ],
  'The SIM number is not right.': [
    'Die Nummer der SIM-Karte stimmt nicht.',
    'Het nummer van de simkaart klopt niet.',
    'Le numéro de la carte SIM est incorrect.',
    'SIM-kortets nummer er forkert.',
  ],
  'The PUK is not right.': [
    'Die PUK stimmt nicht.',
    'De pukcode klopt niet.',
    'Le code PUK est incorrect.',
    'PUK-koden er forkert.',
  ],
  'No address was found.': [
    'Keine Adresse gefunden.',
    'Geen adres gevonden.',
    'Aucune adresse trouvée.',
    'Ingen adresse fundet.',
  ],
  'Too late.': ['Dafür ist es zu spät.', 'Daarvoor is het te laat.', 'Il est trop tard.', 'Det er for sent.'],
};

/** `locale` is that of the request: "de-DE", "de". */
export const inLocale = (message: string, locale = ''): string =>
  translations[message]?.[languages.findIndex((language) => locale.startsWith(language))] ?? message;
