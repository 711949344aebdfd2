/*
 * Builds the profile page: personal details, address, e-mail, consents, security and the usage
 * history, all as texts and settings without any customer data. Small builders each return one
 * part, and `profile` puts them together into one component, with the usage card below it. They
 * share nothing but the page context, which supplies the country and turns lists of five wordings
 * into text; the order is English, German, Dutch, French, Danish throughout. Since the parts are
 * joined by spreading objects into one another, the order of the spreads decides which text stays
 * when two have the same key.
 */
import { dayOf, daysFromNow } from '@sandbox/core/dates';
import type { PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import type { Texts } from '@sandbox/core/texts';
import { addressTexts } from '../checkout/addressTexts';
import { usageCard } from '../dashboard/page/usageCard';
import { link } from '../site/sitemap';
import { words } from '../site/words';

/** Each way to unlock a phone has its own words. */
const biometrics = {
  iosFaceID: ['Face ID', 'Face ID', 'Face ID', 'Face ID', 'Face ID'],
  iosTouchID: ['Touch ID', 'Touch ID', 'Touch ID', 'Touch ID', 'Touch ID'],
  androidBiometric: [
    'your fingerprint or face',
    'Fingerabdruck oder Gesicht',
    'je vingerafdruk of gezicht',
    'votre empreinte ou votre visage',
    'fingeraftryk eller ansigt',
  ],
} as const satisfies Record<string, Texts>;

/**
 * Gives the texts for switching an unlocking method on or off. Each entry of `biometrics` yields
 * two blocks: one whose name ends in `Enabled`, which asks for the password a last time, and one
 * ending in `Deactivated`, which asks whether to go back to it. The entry's key is the start of
 * both names, so `iosFaceID` leads to `iosFaceIDEnabled` and `iosFaceIDDeactivated`. A key renamed
 * in `biometrics` therefore renames two fields of the result, and a method added there gets its
 * blocks without further code.
 */
function security({ say, sayAll }: PageContext) {
  // The type argument makes each `name` a `Texts`, which is what `say` takes; otherwise it would
  // be a union of the literal tuples that `as const` produces. The result is a list of three
  // objects with two fields each, which the last step of the function flattens. Just the `Enabled`
  // heading uses the method's own words: the password texts, and everything in the `Deactivated`
  // block, are the same for all three methods and have to stay neutral about how the phone is
  // unlocked.
  const groups = Object.entries<Texts>(biometrics).map(([prefix, name]) => {
    // The method's name has to be text before it can go into the headings below, so `say` runs
    // twice: first for the name, then for the sentence around it. For Android in English that
    // gives "your fingerprint or face" and then "Log in with your fingerprint or face". All five
    // sentences are built with the same `how`, and just the one in its own language is of use. The
    // word "your" belongs to the name and not to the sentence, because "Log in with your Face ID"
    // isn't wanted.
    const how = say(name);
    return {
      [`${prefix}Enabled`]: {
        biometricAuthHeading: say([
          `Log in with ${how}`,
          `Anmelden mit ${how}`,
          `Inloggen met ${how}`,
          `Connexion avec ${how}`,
          `Log ind med ${how}`,
        ]),
        biometricAuthDescription: say([
          'Enter your password one last time.',
          'Geben Sie Ihr Passwort ein letztes Mal ein.',
          'Vul je wachtwoord nog één keer in.',
          'Saisissez votre mot de passe une dernière fois.',
          'Indtast din adgangskode en sidste gang.',
        ]),
        biometricAuthPasswordLabel: say(words.password),
        biometricAuthPasswordPlaceHolder: say([
          'Your password',
          'Ihr Passwort',
          'Je wachtwoord',
          'Votre mot de passe',
          'Din adgangskode',
        ]),
      },
      [`${prefix}Deactivated`]: {
        biometricAuthHeading: say([
          'Switch it off?',
          'Ausschalten?',
          'Uitzetten?',
          'Désactiver ?',
          'Slå fra?',
        ]),
        biometricAuthDescription: say([
          'From then on you log in with your password.',
          'Dann melden Sie sich wieder mit dem Passwort an.',
          'Dan log je weer in met je wachtwoord.',
          'Vous vous connecterez alors avec votre mot de passe.',
          'Så logger du ind med adgangskoden igen.',
        ]),
        biometricAuthLaterLabel: say([
          'Keep it on',
          'Eingeschaltet lassen',
          'Aan laten',
          'Laisser activé',
          'Behold det',
        ]),
        biometricAuthContinueLabel: say(['Switch off', 'Ausschalten', 'Uitzetten', 'Désactiver', 'Slå fra']),
      },
    };
  });
  // Puts the general texts and the blocks of each method side by side on one level: five texts and
  // three times two blocks make eleven fields. The groups are spread into separate arguments,
  // since `Object.assign` given the list itself would copy it under the keys 0, 1 and 2. The first
  // argument is also the object that is changed and returned. A later group would overwrite an
  // earlier field of the same name, which can't happen as long as the prefixes differ from each
  // other and from the general texts.
  return Object.assign(
    sayAll({
      title: ['Security', 'Sicherheit', 'Beveiliging', 'Sécurité', 'Sikkerhed'],
      faceIDDescription: [
        'Log in with Face ID',
        'Mit Face ID anmelden',
        'Inloggen met Face ID',
        'Se connecter avec Face ID',
        'Log ind med Face ID',
      ],
      touchDescription: [
        'Log in with your fingerprint',
        'Mit Fingerabdruck anmelden',
        'Inloggen met je vingerafdruk',
        'Se connecter avec l’empreinte',
        'Log ind med fingeraftryk',
      ],
      invalidPasswordErrorMessage: [
        'This password isn’t right.',
        'Dieses Passwort stimmt nicht.',
        'Dit wachtwoord klopt niet.',
        'Ce mot de passe est incorrect.',
        'Adgangskoden er forkert.',
      ],
      deviceAlreadyEnrolledMessage: [
        'Somebody else logs in this way on this phone.',
        'Auf diesem Handy meldet sich schon jemand anders so an.',
        'Iemand anders logt al zo in op deze telefoon.',
        'Quelqu’un d’autre se connecte ainsi sur ce téléphone.',
        'En anden logger allerede ind sådan på denne telefon.',
      ],
    }),
    ...groups,
  );
}

/**
 * Warns that a change touches the whole account and not just one number. `profile` uses it twice,
 * as `multiMsisdnConfirmation` in the address popup and in the e-mail popup, so the wording
 * mentions neither an address nor an e-mail. A text that names one of them would be wrong in the
 * other popup. Each call builds its own object, so the two popups don't share one.
 */
const numberOfSeveral = ({ sayAll }: PageContext) =>
  sayAll({
    title: [
      'For all your numbers',
      'Für alle Ihre Nummern',
      'Voor al je nummers',
      'Pour tous vos numéros',
      'For alle dine numre',
    ],
    message: [
      'This changes the account, so it applies to every number in it.',
      'Das ändert das Konto und gilt für jede Nummer darin.',
      'Dit wijzigt je account en geldt voor elk nummer erin.',
      'Cela modifie le compte et vaut pour chacun de ses numéros.',
      'Det ændrer kontoen og gælder alle numre på den.',
    ],
    continueLabel: words.next,
    closeLabel: words.cancel,
  });

/**
 * Gives the labels and placeholders of the form, plus a few settings that depend on the country.
 * The keys are part of the result, `dayPalceholder` and `newEmailPlacehodler` just as they're
 * spelt, so renaming one moves its text to another field. `nonMandatoryFields` lists the keys of
 * labels and not the labels themselves: two of them everywhere, and for GB `houseNumberLabel` as a
 * third. A label key that is renamed has to be renamed there too. The title is shown for NL alone.
 * `subscribeOptions` is a bare list, so its order, e-mail, text message, phone, is all that marks
 * each one.
 */
const formFields = ({ country, say, sayAll }: PageContext) => ({
  ...sayAll({
    fNameLabel: words.firstName,
    lNameLabel: words.lastName,
    fNamePlaceholder: words.firstName,
    lNamePlaceholder: words.lastName,
    dobLabel: ['Date of birth', 'Geburtsdatum', 'Geboortedatum', 'Date de naissance', 'Fødselsdato'],
    dayPalceholder: ['DD', 'TT', 'DD', 'JJ', 'DD'],
    monthPlaceholder: ['MM', 'MM', 'MM', 'MM', 'MM'],
    yearPlaceholder: ['YYYY', 'JJJJ', 'JJJJ', 'AAAA', 'ÅÅÅÅ'],
    companyNameLabel: ['Company', 'Firma', 'Bedrijf', 'Entreprise', 'Firma'],
    kvkNumberLabel: [
      'Chamber of commerce number',
      'Handelsregisternummer',
      'KVK-nummer',
      'Numéro de registre',
      'CVR-nummer',
    ],
    kvkNumberInfo: [
      'It has 8 digits.',
      'Sie hat 8 Ziffern.',
      'Het heeft 8 cijfers.',
      'Il a 8 chiffres.',
      'Det har 8 cifre.',
    ],
    vatNumberLabel: ['VAT number', 'USt-IdNr.', 'Btw-nummer', 'Numéro de TVA', 'Momsnummer'],
    vatNumberInfo: [
      'It begins with the letters of your country.',
      'Sie beginnt mit den Buchstaben Ihres Landes.',
      'Het begint met de letters van je land.',
      'Il commence par les lettres de votre pays.',
      'Det begynder med landets bogstaver.',
    ],
    titleLabel: ['Title', 'Anrede', 'Aanhef', 'Civilité', 'Titel'],
    editNameLabel: words.change,
    emailLabel: words.email,
    emailPlaceholder: words.email,
    passwordLabel: words.password,
    editLinkLabel: words.change,
    newEmailLabel: [
      'New e-mail address',
      'Neue E-Mail-Adresse',
      'Nieuw e-mailadres',
      'Nouvelle adresse e-mail',
      'Ny e-mailadresse',
    ],
    newEmailPlacehodler: [
      'name@example.com',
      'name@example.com',
      'naam@example.com',
      'nom@example.com',
      'navn@example.com',
    ],
    newConfirmEmailLabel: ['Once more', 'Noch einmal', 'Nog een keer', 'Encore une fois', 'Én gang til'],
    newConfirmEmailPlacehodler: [
      'name@example.com',
      'name@example.com',
      'naam@example.com',
      'nom@example.com',
      'navn@example.com',
    ],
    ctaContinueLabel: words.save,
    ctaButtonLabel: words.save,
    ctaCancelLabel: words.cancel,
    alternativeContactLabel: [
      'Another number to reach you on',
      'Weitere Telefonnummer',
      'Ander telefoonnummer',
      'Autre numéro de contact',
      'Et andet telefonnummer',
    ],
    alternativeNumberPlaceholder: [
      'Phone number',
      'Telefonnummer',
      'Telefoonnummer',
      'Numéro de téléphone',
      'Telefonnummer',
    ],
    additionalInfoLabel: [
      'Anything else about the address',
      'Adresszusatz',
      'Toevoeging',
      'Complément d’adresse',
      'Mere om adressen',
    ],
    additionalInfoPlaceholder: [
      'Floor, door, building',
      'Etage, Tür, Gebäude',
      'Verdieping, deur, gebouw',
      'Étage, porte, bâtiment',
      'Etage, dør, bygning',
    ],
    consentDescription: [
      'How may we tell you about offers? You can change your mind at any time.',
      'Wie dürfen wir Ihnen von Angeboten erzählen? Sie können es jederzeit ändern.',
      'Hoe mogen we je op de hoogte houden van aanbiedingen? Je kunt het altijd wijzigen.',
      'Comment vous informer de nos offres ? Vous pouvez changer d’avis à tout moment.',
      'Hvordan må vi fortælle dig om tilbud? Du kan altid ændre det.',
    ],
  }),
  showTitle: country === 'NL',
  hideEditCtaLabel: false,
  hideEditEmail: false,
  // The British search gives the number as a part of the street.
  nonMandatoryFields: [
    'alternativeContactLabel',
    'additionalInfoLabel',
    ...(country === 'GB' ? ['houseNumberLabel'] : []),
  ],
  subscribeOptions: [
    { label: say(['E-mail', 'E-Mail', 'E-mail', 'E-mail', 'E-mail']) },
    { label: say(['Text message', 'SMS', 'Sms', 'SMS', 'Sms']) },
    { label: say(['Phone', 'Telefon', 'Telefoon', 'Téléphone', 'Telefon']) },
  ],
});

/**
 * Covers three sections, told apart by the start of their keys: offers from the company itself,
 * ways to reach the customer, and offers from partners. The channels aren't the same in both
 * places: the second section has e-mail, text message and phone, the third just e-mail and text
 * message. `secondSecCheckboxlabel` isn't a channel but the consent to tailor offers to usage. The
 * headings carry their bold tags inside each wording, so a new translation needs them as well, and
 * the other texts are plain. Upper and lower case in the keys counts: `firstSecCheckboxLabel` and
 * `secondSecCheckboxlabel` differ in the last word.
 */
const consents = ({ sayAll }: PageContext) =>
  sayAll({
    firstSecDesc: [
      '<b>Offers from Tuvora</b>',
      '<b>Angebote von Tuvora</b>',
      '<b>Aanbiedingen van Tuvora</b>',
      '<b>Offres de Tuvora</b>',
      '<b>Tilbud fra Tuvora</b>',
    ],
    firstSecCheckboxLabel: [
      'Yes, keep me informed',
      'Ja, halten Sie mich auf dem Laufenden',
      'Ja, houd me op de hoogte',
      'Oui, tenez-moi au courant',
      'Ja, hold mig opdateret',
    ],
    firstSecSubDesc: [
      'About products like yours. No more than twice a month.',
      'Zu Produkten wie Ihren. Höchstens zweimal im Monat.',
      'Over producten zoals die van jou. Hooguit twee keer per maand.',
      'Sur des produits similaires. Deux fois par mois au plus.',
      'Om produkter som dine. Højst to gange om måneden.',
    ],
    secondSecDesc: [
      '<b>How may we reach you?</b>',
      '<b>Wie dürfen wir Sie erreichen?</b>',
      '<b>Hoe mogen we je bereiken?</b>',
      '<b>Comment pouvons-nous vous joindre ?</b>',
      '<b>Hvordan må vi kontakte dig?</b>',
    ],
    secondSecCheckboxEmail: ['E-mail', 'E-Mail', 'E-mail', 'E-mail', 'E-mail'],
    secondSecCheckboxSMS: ['Text message', 'SMS', 'Sms', 'SMS', 'Sms'],
    secondSecCheckboxPhone: ['Phone', 'Telefon', 'Telefoon', 'Téléphone', 'Telefon'],
    secondSecCheckboxlabel: [
      'Tailor offers to how I use my plan',
      'Angebote auf meine Nutzung abstimmen',
      'Stem aanbiedingen af op mijn gebruik',
      'Adapter les offres à mon usage',
      'Tilpas tilbud til mit forbrug',
    ],
    thirdSecDesc: [
      '<b>Offers from our partners</b>',
      '<b>Angebote unserer Partner</b>',
      '<b>Aanbiedingen van partners</b>',
      '<b>Offres de nos partenaires</b>',
      '<b>Tilbud fra partnere</b>',
    ],
    thirdSecCheckboxEmail: ['E-mail', 'E-Mail', 'E-mail', 'E-mail', 'E-mail'],
    thirdSecCheckboxSMS: ['Text message', 'SMS', 'Sms', 'SMS', 'Sms'],
  });

/** Outcomes of asking for another e-mail address. */
const emailChange = (about: PageContext, { sayAll } = about) => ({
  email_request_already_in_queue: sayAll({
    title: ['We’re on it', 'Wir sind dran', 'We zijn ermee bezig', 'C’est en cours', 'Vi er i gang'],
    body: [
      'You’ve already asked for a new address. It takes a few minutes.',
      'Sie haben schon eine neue Adresse beantragt. Es dauert ein paar Minuten.',
      'Je hebt al een nieuw adres aangevraagd. Het duurt een paar minuten.',
      'Vous avez déjà demandé une nouvelle adresse. Cela prend quelques minutes.',
      'Du har allerede bedt om en ny adresse. Det tager et par minutter.',
    ],
    ctaLabel: words.close,
    ctaLink: ['', '', '', '', ''],
  }),
  email_change_request_too_soon: sayAll({
    title: ['That was quick', 'Das war schnell', 'Dat was snel', 'C’est un peu tôt', 'Det var hurtigt'],
    body: [
      'You’ve only just changed your address. Please wait a day.',
      'Sie haben Ihre Adresse erst vor Kurzem geändert. Bitte warten Sie einen Tag.',
      'Je hebt je adres pas gewijzigd. Wacht een dag.',
      'Vous avez modifié votre adresse récemment. Attendez un jour.',
      'Du har lige ændret din adresse. Vent en dag.',
    ],
    ctaLabel: words.close,
    ctaLink: ['', '', '', '', ''],
  }),
  email_change_eligible: {
    ...sayAll({
      title: words.done,
      body: [
        'From now on you log in with your new address.',
        'Ab jetzt melden Sie sich mit der neuen Adresse an.',
        'Vanaf nu log je in met je nieuwe adres.',
        'Connectez-vous désormais avec votre nouvelle adresse.',
        'Fra nu af logger du ind med din nye adresse.',
      ],
      infoText: [
        'You can change it once a day.',
        'Sie können sie einmal am Tag ändern.',
        'Je kunt het één keer per dag wijzigen.',
        'Vous pouvez la modifier une fois par jour.',
        'Du kan ændre den én gang om dagen.',
      ],
      ctaLabel: words.toDashboard,
    }),
    ctaLink: link(about, 'dashboard'),
  },
});

/**
 * Gives the texts for confirming a new e-mail address with a code sent there. The result has two
 * levels: `heading` is a plain text, taken out of the `sayAll` answer by `.text`, while the
 * messages, the fields and the validation texts stay objects with named entries. Spreading them
 * into one level would change the shape of the result. The placeholder names the length of the
 * code, five digits, in each language, and nothing here derives it from the code itself, so a code
 * of another length means changing all five wordings by hand.
 */
const emailCode = ({ sayAll }: PageContext) => ({
  heading: sayAll({
    text: [
      'Check your e-mail',
      'Sehen Sie in Ihre Mails',
      'Kijk in je mail',
      'Consultez vos e-mails',
      'Tjek din mail',
    ],
  }).text,
  successMessages: sayAll({ otpSentSuccessfullyMsg: words.codeSentByMail }),
  frmFields: sayAll({
    emailLabel: words.email,
    verifyCodeLabel: words.code,
    verifyCodePlaceholder: ['5 digits', '5 Ziffern', '5 cijfers', '5 chiffres', '5 cifre'],
    ctaResendVerificationLabel: words.resend,
    ctaContinueLabel: words.next,
    ctaCloseLabel: words.close,
  }),
  validationMessages: sayAll({
    verifyCodeRequiredMsg: words.enterCode,
    verifyCodeInvalidMsg: words.wrongCode,
  }),
});

/**
 * Puts the whole profile page together and passes `about` on unchanged, since each builder picks
 * what it needs from it. `emailChange` is the one that needs all of it: besides the texts it makes
 * a link to the dashboard for `email_change_eligible`. That link stands outside `sayAll`, because
 * it's already finished and not a list of wordings. The keys of that builder's result name the
 * possible outcomes, and the page always receives the texts for all three, whatever the outcome
 * turns out to be.
 */
export const profile = (about: PageContext) => {
  // The country is used here for two switches that compare it with a fixed code: one is true for
  // NL alone, the other, for the proof of ownership, for FR alone. With NL the first is true and
  // the second false, with FR it's the other way round, and with any other country both are false.
  // The texts for the proof of ownership are sent in every country all the same, so the switch is
  // what counts. Further differences by country, for the title and the optional fields, are
  // decided in `formFields`.
  const { country, say, sayAll } = about;
  // `addressTexts` is spread into four objects: the component itself, `frmFields`,
  // `validationMessages` and `changeAddressPopup`. It comes first each time, so that the profile's
  // own texts win where a key is the same; put last, it would undo wordings such as
  // `zipCodeErrorRequired`. `dateMarketingPreferences` is worked out anew whenever the page is
  // built and so moves along with the calendar. In the usage history, `FULL`, `SHORTEN` and `OFF`
  // are fixed values that never go through `say`; just their labels are translated, so a new
  // wording leaves the values alone.
  return page(say(['Your profile', 'Ihr Profil', 'Je profiel', 'Votre profil', 'Din profil']), [
    component('user/myprofile', {
      ...addressTexts(about),
      ...sayAll({
        heading: ['All about you', 'Alles über Sie', 'Alles over jou', 'Tout sur vous', 'Alt om dig'],
        description: [
          'Keep your details up to date, so that we can reach you.',
          'Halten Sie Ihre Angaben aktuell, damit wir Sie erreichen.',
          'Houd je gegevens bij, dan kunnen we je bereiken.',
          'Tenez vos informations à jour pour que nous puissions vous joindre.',
          'Hold dine oplysninger ajour, så vi kan nå dig.',
        ],
        informationText: [
          'Your name, address and e-mail apply to all your numbers.',
          'Name, Adresse und E-Mail gelten für alle Ihre Nummern.',
          'Naam, adres en e-mail gelden voor al je nummers.',
          'Nom, adresse et e-mail valent pour tous vos numéros.',
          'Navn, adresse og e-mail gælder alle dine numre.',
        ],
        ctaLabelforSuccessPopUp: words.toDashboard,
        sectionUsernameHeading: ['Your name', 'Ihr Name', 'Je naam', 'Votre nom', 'Dit navn'],
        sectionAddressHeading: ['Your address', 'Ihre Adresse', 'Je adres', 'Votre adresse', 'Din adresse'],
        sectionEmailPasswordHeading: [
          'E-mail and password',
          'E-Mail und Passwort',
          'E-mail en wachtwoord',
          'E-mail et mot de passe',
          'E-mail og adgangskode',
        ],
        sectionConsentHeading: [
          'News from us',
          'Neues von uns',
          'Nieuws van ons',
          'Nos actualités',
          'Nyt fra os',
        ],
        changeEmailHeading: [
          'Another e-mail address',
          'Andere E-Mail-Adresse',
          'Ander e-mailadres',
          'Autre adresse e-mail',
          'En anden e-mailadresse',
        ],
        changeAddressButtonLabel: [
          'I’ve moved',
          'Ich bin umgezogen',
          'Ik ben verhuisd',
          'J’ai déménagé',
          'Jeg er flyttet',
        ],
        changePasswordSuccessMsg: [
          'Your new password works.',
          'Ihr neues Passwort gilt.',
          'Je nieuwe wachtwoord werkt.',
          'Votre nouveau mot de passe est actif.',
          'Din nye adgangskode virker.',
        ],
        settingsUpdatedLabel: ['Saved', 'Gespeichert', 'Opgeslagen', 'Enregistré', 'Gemt'],
        consentUpdatedLabel: [
          'Thanks, we’ve noted it.',
          'Danke, wir haben es notiert.',
          'Bedankt, we hebben het genoteerd.',
          'Merci, c’est noté.',
          'Tak, det er noteret.',
        ],
        moreBenefitsDescription: [
          'Without news you may miss a discount. Shall we tell you by e-mail?',
          'Ohne Neuigkeiten verpassen Sie vielleicht einen Rabatt. Dürfen wir Ihnen mailen?',
          'Zonder nieuws mis je misschien een korting. Mogen we je mailen?',
          'Sans nos actualités, vous pourriez manquer une remise. Pouvons-nous vous écrire ?',
          'Uden nyheder går du måske glip af en rabat. Må vi skrive til dig?',
        ],
        marketingPreferencesNowLabel: ['Yes, tell me', 'Ja, gern', 'Ja, graag', 'Oui, volontiers', 'Ja tak'],
        maybeLaterLabel: words.notNow,
        deleteAccountLabel: [
          'Delete my account',
          'Konto löschen',
          'Account verwijderen',
          'Supprimer mon compte',
          'Slet min konto',
        ],
        cancelYourPrePaidContract: [
          'Stop my plan',
          'Tarif kündigen',
          'Bundel opzeggen',
          'Résilier mon forfait',
          'Opsig min pakke',
        ],
        cancelYourPospaidContract: [
          'End my contract',
          'Vertrag kündigen',
          'Abonnement opzeggen',
          'Résilier mon contrat',
          'Opsig min aftale',
        ],
        missingPersonalDetailsWarningMsg: [
          'Something is missing here. Please add it, so that your orders go through.',
          'Hier fehlt noch etwas. Bitte ergänzen, damit Ihre Bestellungen klappen.',
          'Hier ontbreekt nog iets. Vul het aan, dan lukken je bestellingen.',
          'Il manque une information. Complétez-la pour pouvoir commander.',
          'Her mangler noget. Udfyld det, så dine ordrer går igennem.',
        ],
        simStatusTitle: ['Your numbers', 'Ihre Nummern', 'Je nummers', 'Vos numéros', 'Dine numre'],
        confirmLabel: ['Confirm', 'Bestätigen', 'Bevestigen', 'Confirmer', 'Bekræft'],
        exceededLimitLabel: words.tooMany,
        exceededLimitDesc: words.tryAgainIn,
        proofOfOwnershipHeading: [
          'Proof that a number is yours',
          'Nachweis für Ihre Nummer',
          'Bewijs dat een nummer van jou is',
          'Justificatif de titularité d’un numéro',
          'Bevis på, at et nummer er dit',
        ],
        proofOfOwnershipSubHeading: [
          'Some authorities ask for it. Choose a number, and take the document with you.',
          'Manche Ämter fragen danach. Nummer auswählen und Dokument mitnehmen.',
          'Sommige instanties vragen erom. Kies een nummer en neem het document mee.',
          'Certaines administrations le demandent. Choisissez un numéro et emportez le document.',
          'Nogle myndigheder beder om det. Vælg et nummer, og tag dokumentet med.',
        ],
        proofOfOwnershipDropDownPlaceHolder: [
          'Choose a number',
          'Nummer auswählen',
          'Kies een nummer',
          'Choisir un numéro',
          'Vælg et nummer',
        ],
        proofOfOwnershipDownloadLabel: words.download,
        proofOfOwnershipDownlaodErrorMessage: words.tryAgain,
        proofOfOwnershipDownloadSuccessMessage: [
          'Your document is ready.',
          'Ihr Dokument ist da.',
          'Je document is klaar.',
          'Votre document est prêt.',
          'Dit dokument er klar.',
        ],
      }),
      // Numbers that are older than this day hear what consenting is good for.
      dateMarketingPreferences: dayOf(daysFromNow(-1)),
      deleteAccountLink: link(about, 'deleteAccount'),
      linkToCancelPrepaidContract: link(about, 'cancelPrepaid'),
      linkToCancelPostpaidContract: link(about, 'cancelContract'),
      frmFields: { ...addressTexts(about), ...formFields(about) },
      validationMessages: {
        ...addressTexts(about),
        ...sayAll({
          // The profile says this of a wrong postcode too.
          zipCodeErrorRequired: [
            'Please enter a valid postcode.',
            'Bitte geben Sie eine gültige Postleitzahl ein.',
            'Vul een geldige postcode in.',
            'Indiquez un code postal valide.',
            'Indtast et gyldigt postnummer.',
          ],
          cityErrorMax: [
            'Please check the town.',
            'Bitte prüfen Sie den Ort.',
            'Controleer de plaats.',
            'Vérifiez la ville.',
            'Tjek byen.',
          ],
          yearInValidMsg: [
            'Please check the year.',
            'Bitte prüfen Sie das Jahr.',
            'Controleer het jaar.',
            'Vérifiez l’année.',
            'Tjek året.',
          ],
          yearInvalidAgeMsg: [
            'You have to be 18 or older.',
            'Sie müssen mindestens 18 sein.',
            'Je moet 18 jaar of ouder zijn.',
            'Vous devez avoir 18 ans ou plus.',
            'Du skal være mindst 18 år.',
          ],
          emailRequiredMsg: words.enterEmail,
          emailInValidMsg: words.wrongEmail,
          confirmEmailNotMatchMsg: [
            'The two addresses differ.',
            'Die beiden Adressen sind verschieden.',
            'De twee adressen verschillen.',
            'Les deux adresses diffèrent.',
            'De to adresser er forskellige.',
          ],
          emailAlreadyExistsErrorMsg: [
            'This address already has an account.',
            'Zu dieser Adresse gibt es schon ein Konto.',
            'Dit adres heeft al een account.',
            'Cette adresse a déjà un compte.',
            'Adressen har allerede en konto.',
          ],
        }),
      },
      changeAddressPopup: {
        ...addressTexts(about),
        multiMsisdnConfirmation: numberOfSeveral(about),
        ...sayAll({
          successTitle: [
            'Welcome to your new home',
            'Willkommen im neuen Zuhause',
            'Welkom in je nieuwe huis',
            'Bienvenue chez vous',
            'Velkommen i dit nye hjem',
          ],
          successDesc: [
            'We send letters and SIMs there.',
            'Briefe und SIM-Karten kommen jetzt dorthin.',
            'Brieven en simkaarten gaan voortaan daarheen.',
            'Lettres et cartes SIM y seront envoyées.',
            'Breve og SIM-kort sendes dertil.',
          ],
        }),
      },
      changeEmailPopup: { multiMsisdnConfirmation: numberOfSeveral(about) },
      emailChangeMessages: emailChange(about),
      changeEmailOTPVerificationFormFields: emailCode(about),
      marketingConsent: consents(about),
      enablePostNLOnApp: country === 'NL',
      isDisabledAddress: false,
      securitySettings: security(about),
      usageHistorySection: {
        title: say([
          'Your usage history',
          'Verlauf Ihrer Nutzung',
          'Overzicht van je verbruik',
          'Historique de consommation',
          'Oversigt over forbrug',
        ]),
        description: `<p>${say([
          'How much of it should we keep?',
          'Wie viel davon sollen wir speichern?',
          'Hoeveel ervan zullen we bewaren?',
          'Que devons-nous conserver ?',
          'Hvor meget skal vi gemme?',
        ])}</p>`,
        items: [
          { value: 'FULL', label: say(['Everything', 'Alles', 'Alles', 'Tout', 'Alt']) },
          {
            value: 'SHORTEN',
            label: say([
              'Numbers without the last digits',
              'Nummern ohne die letzten Ziffern',
              'Nummers zonder de laatste cijfers',
              'Numéros sans les derniers chiffres',
              'Numre uden de sidste cifre',
            ]),
          },
          { value: 'OFF', label: say(['Nothing', 'Nichts', 'Niets', 'Rien', 'Intet']) },
        ],
        buttons: { submit: { text: say(words.save) }, cancel: { text: say(words.cancel) } },
      },
      contractStatusLabels: sayAll({
        activeLabel: words.active,
        inactiveLabel: words.notActive,
        blockedLabel: words.blocked,
        dunningLabel: ['Unpaid bill', 'Rechnung offen', 'Factuur open', 'Facture à payer', 'Ubetalt regning'],
      }),
      showProofOfOwnershipSection: country === 'FR',
    }),
    usageCard(about),
  ]);
};
