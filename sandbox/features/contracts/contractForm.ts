/*
 * Supplies the texts and choices of the contract forms: who signs, which number is used, what to
 * say about wrong input, and whom to ask for help. Each builder takes the page context and returns
 * plain data, or a finished component in the case of supportCard, that a page builder puts into
 * its own component. The lists written out here hold one text per language in the order English,
 * German, Dutch, French, Danish. Nothing else marks the language, so a new text has to keep that
 * order. No state is shared between the builders.
 */
import type { PageContext } from '@sandbox/core/feature';
import { component } from '@sandbox/core/pages';
import { addressTexts } from '../checkout/addressTexts';
import { words } from '../site/words';

/** Who signs a contract: fields of the Dutch and the German form. */
export const signerFields = (about: PageContext) => ({
  titleOptions: [
    { value: 'ms', name: about.say(['Ms', 'Frau', 'Mevrouw', 'Madame', 'Fru']) },
    { value: 'mr', name: about.say(['Mr', 'Herr', 'Meneer', 'Monsieur', 'Hr.']) },
  ],
  ...about.sayAll({
    titleLabel: ['Title', 'Anrede', 'Aanhef', 'Civilité', 'Titel'],
    titlePlaceholder: ['Choose', 'Wählen', 'Kies', 'Choisir', 'Vælg'],
    emailLabel: words.email,
    emailPlaceholder: words.email,
    fNameLabel: words.firstName,
    fnamePlaceholder: words.firstName,
    lNameLabel: words.lastName,
    lNamePlaceholder: words.lastName,
    dobLabel: ['Date of birth', 'Geburtsdatum', 'Geboortedatum', 'Date de naissance', 'Fødselsdato'],
    dayPalceholder: ['DD', 'TT', 'DD', 'JJ', 'DD'],
    monthPlaceholder: ['MM', 'MM', 'MM', 'MM', 'MM'],
    yearPlaceholder: ['YYYY', 'JJJJ', 'JJJJ', 'AAAA', 'ÅÅÅÅ'],
    shippingLabel: [
      'Delivery address',
      'Lieferadresse',
      'Bezorgadres',
      'Adresse de livraison',
      'Leveringsadresse',
    ],
    ctaContinueLabel: words.next,
  }),
});

/**
 * Goes with signerFields: that one labels the inputs, this one says what is wrong with them. The
 * address messages are spread first, so a key repeated below would replace the one from
 * addressTexts. Most inputs have a pair of messages, one for an empty field and one for a bad
 * value; the date of birth has a third, for signers under 18. These are texts alone: the rules
 * they describe, such as letters only in a name, are not checked here, so a change of wording
 * changes no rule.
 */
export const signerMessages = (about: PageContext) => ({
  ...addressTexts(about),
  ...about.sayAll({
    emailRequiredMsg: words.enterEmail,
    emailInValidMsg: words.wrongEmail,
    fNameRequiredMsg: [
      'Please enter your first name.',
      'Bitte geben Sie Ihren Vornamen ein.',
      'Vul je voornaam in.',
      'Indiquez votre prénom.',
      'Indtast dit fornavn.',
    ],
    fNameInValidMsg: [
      'A name can have only letters.',
      'Ein Name hat nur Buchstaben.',
      'Een naam bestaat alleen uit letters.',
      'Un nom ne contient que des lettres.',
      'Et navn må kun indeholde bogstaver.',
    ],
    lNameRequiredMsg: [
      'Please enter your last name.',
      'Bitte geben Sie Ihren Nachnamen ein.',
      'Vul je achternaam in.',
      'Indiquez votre nom.',
      'Indtast dit efternavn.',
    ],
    lNameInValidMsg: [
      'A name can have only letters.',
      'Ein Name hat nur Buchstaben.',
      'Een naam bestaat alleen uit letters.',
      'Un nom ne contient que des lettres.',
      'Et navn må kun indeholde bogstaver.',
    ],
    yearRequiredMsg: [
      'Please enter your date of birth.',
      'Bitte geben Sie Ihr Geburtsdatum ein.',
      'Vul je geboortedatum in.',
      'Indiquez votre date de naissance.',
      'Indtast din fødselsdato.',
    ],
    yearInValidMsg: [
      'Please check the date.',
      'Bitte prüfen Sie das Datum.',
      'Controleer de datum.',
      'Vérifiez la date.',
      'Tjek datoen.',
    ],
    yearInvalidAgeMsg: [
      'You have to be 18 or older.',
      'Sie müssen mindestens 18 sein.',
      'Je moet 18 jaar of ouder zijn.',
      'Vous devez avoir 18 ans ou plus.',
      'Du skal være mindst 18 år.',
    ],
    shippingRequiredMsg: [
      'Where should we send the SIM?',
      'Wohin soll die SIM?',
      'Waar moet de simkaart heen?',
      'Où envoyer la SIM ?',
      'Hvor skal SIM-kortet hen?',
    ],
  }),
});

/** Bringing a number along, or getting a new one. */
export const transferFields = (about: PageContext) => ({
  portInOptions: [
    {
      value: 'No',
      label: about.say(['A new number', 'Neue Nummer', 'Nieuw nummer', 'Un nouveau numéro', 'Et nyt nummer']),
    },
    {
      value: 'Yes',
      label: about.say([
        'Bring my number',
        'Nummer mitbringen',
        'Nummer meenemen',
        'Garder mon numéro',
        'Tag mit nummer med',
      ]),
    },
    {
      value: 'ExistingPhone',
      label: about.say([
        'My Tuvora number',
        'Meine Tuvora-Nummer',
        'Mijn Tuvora-nummer',
        'Mon numéro Tuvora',
        'Mit Tuvora-nummer',
      ]),
    },
  ],
  ...about.sayAll({
    portInNumberLabel: words.mobile,
    portInNumberPlaceHolder: words.mobile,
    currentProviderInfoDescription: [
      'We’ll get the number from your old network. You needn’t tell them.',
      'Wir holen die Nummer bei Ihrem alten Anbieter. Sie müssen nichts tun.',
      'Wij halen het nummer op bij je oude aanbieder. Je hoeft niets te doen.',
      'Nous récupérons le numéro chez votre ancien opérateur. Vous n’avez rien à faire.',
      'Vi henter nummeret hos dit gamle selskab. Du skal ikke gøre noget.',
    ],
    currentProviderUsageAcceptanceLabel: [
      'Tuvora may ask my network for it.',
      'Sie dürfen meinen Anbieter darum bitten.',
      'Tuvora mag het bij mijn aanbieder opvragen.',
      'Tuvora peut le demander à mon opérateur.',
      'I må bede mit selskab om det.',
    ],
    currentProviderAdvertisingAcceptanceLabel: [
      'Tell me about offers, too.',
      'Erzählen Sie mir auch von Angeboten.',
      'Houd me ook op de hoogte van aanbiedingen.',
      'Informez-moi aussi de vos offres.',
      'Fortæl mig også om tilbud.',
    ],
    exitingPhoneHelperLabel: [
      'Already with Tuvora?',
      'Schon bei Tuvora?',
      'Al bij Tuvora?',
      'Déjà chez Tuvora ?',
      'Allerede hos Tuvora?',
    ],
    linkCTALabel: [
      'Create an account',
      'Konto erstellen',
      'Account aanmaken',
      'Créer un compte',
      'Opret en konto',
    ],
    orTextLabel: ['or', 'oder', 'of', 'ou', 'eller'],
    buttonCTALabel: ['Log in', 'Anmelden', 'Log in', 'Se connecter', 'Log ind'],
  }),
});

/**
 * The messages for the number that is brought along, kept apart from transferFields so that a page
 * can put labels and messages into different properties of its form, as dutchSigner does with the
 * signer's. Keys here and in the other builders reach the component exactly as they are written,
 * odd spellings such as portInNumberInValidMsg, dayPalceholder and exitingPhoneHelperLabel
 * included. Tidying one up here alone would hand the component a different key.
 */
export const transferMessages = (about: PageContext) =>
  about.sayAll({ portInNumberRequiredMsg: words.enterMobile, portInNumberInValidMsg: words.wrongMobile });

/** A card that says whom to ask. */
export const supportCard = (about: PageContext) =>
  component('informativecard', {
    heading: about.say(['Any questions?', 'Noch Fragen?', 'Nog vragen?', 'Des questions ?', 'Spørgsmål?']),
    helplineNumber: '333',
    moreInfo: `<p>${about.say(['Every day, 8am to 10pm', 'Täglich von 8 bis 22 Uhr', 'Elke dag van 8 tot 22 uur', 'Tous les jours de 8 h à 22 h', 'Hver dag kl. 8-22'])}</p>`,
  });
