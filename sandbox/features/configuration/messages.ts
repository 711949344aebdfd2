/*
 * Builds the app's general messages, labels and survey settings as two plain objects, both
 * computed afresh from a PageContext. Each translated text goes through `say`, either as an array
 * in the fixed order English, German, Dutch, French, Danish or as a shared entry of `words`; a
 * swapped pair would show the wrong language without a type error. The country changes only the
 * texts for an ineligible plan and one bundle id. The configuration feature spreads both results
 * at the top level, ahead of `modals` and `payments`, so a top-level key repeated in a later part
 * would replace the earlier one whole.
 */
import type { PageContext } from '@sandbox/core/feature';
import type { GlobalConfiguration } from '@/content/configJs';
import { icon, logo, picture, wayIn } from '../pictures/pictures';
import { words } from '../site/words';

/** What the app tells its customers in every feature. */
export function messages({ country, language, say }: PageContext) {
  // The country decides here, not the language: a British page in German pairs 'Hilfe ansehen'
  // with the text about help pages, while a German page in English gets the dashboard text.
  // Message and button label test this flag separately, so change them together. In the promo
  // labels {0} is the months and {1} the percentage, whatever the word order: 3 and 50 give '50%
  // off for 3 months' and '3 Monate 50 % günstiger'. Each password pattern covers one demand:
  // 'Abcdefg1' meets length, letters and digit but not sign, 'Abcdef1!' meets all four.
  const isBritish = country === 'GB';
  return {
    tooManyRequestsErrorMessage: say([
      'That was a few tries too many. Please wait 15 minutes and try again.',
      'Das waren ein paar Versuche zu viel. Bitte versuchen Sie es in 15 Minuten noch einmal.',
      'Dat waren iets te veel pogingen. Probeer het over 15 minuten opnieuw.',
      'Vous avez fait trop de tentatives. Réessayez dans 15 minutes.',
      'Det var lidt for mange forsøg. Prøv igen om 15 minutter.',
    ]),
    generalErrorMessages: {
      HAVE_PENDING_CONTRACT: say([
        'You already have a contract on its way.',
        'Sie haben schon einen Vertrag in Bearbeitung.',
        'Er is al een contract voor je in behandeling.',
        'Vous avez déjà un contrat en cours de traitement.',
        'Du har allerede en aftale under behandling.',
      ]),
      SOMETHING_WENT_WRONG: say([
        'That didn’t work. Please try again.',
        'Das hat nicht geklappt. Bitte versuchen Sie es noch einmal.',
        'Dat is niet gelukt. Probeer het opnieuw.',
        'Cela n’a pas fonctionné. Réessayez.',
        'Det lykkedes ikke. Prøv igen.',
      ]),
    },
    planNotEligibleErrorTitle: say([
      'This plan isn’t available for your number',
      'Dieser Tarif passt nicht zu Ihrer Nummer',
      'Dit abonnement past niet bij je nummer',
      'Ce forfait n’est pas disponible pour votre numéro',
      'Denne pakke passer ikke til dit nummer',
    ]),
    // The button leads to a help page in Britain, and to the dashboard elsewhere.
    planNotEligibleErrorMessage: isBritish
      ? say([
          'Your number can’t take this plan right now. Our help pages say why, and what you can do.',
          'Dieser Tarif ist für Ihre Nummer gerade nicht möglich. Unsere Hilfeseiten sagen, woran es liegt.',
          'Dit abonnement is nu niet mogelijk voor je nummer. Onze hulppagina’s vertellen je waarom.',
          'Votre numéro ne peut pas profiter de ce forfait pour le moment. Nos pages d’aide vous disent pourquoi.',
          'Pakken kan ikke vælges til dit nummer lige nu. Vores hjælpesider fortæller hvorfor.',
        ])
      : say([
          'Your number can’t take this plan right now. On your dashboard you’ll find the plans that it can take.',
          'Dieser Tarif ist für Ihre Nummer gerade nicht möglich. In Ihrer Übersicht finden Sie die passenden Tarife.',
          'Dit abonnement is nu niet mogelijk voor je nummer. In je overzicht vind je wat wel past.',
          'Votre numéro ne peut pas profiter de ce forfait pour le moment. Votre espace vous montre ceux qui conviennent.',
          'Pakken kan ikke vælges til dit nummer lige nu. På din oversigt finder du dem, der passer.',
        ]),
    planNotEligibleErrorLoggedInButtonText: isBritish
      ? say(['Get help', 'Hilfe ansehen', 'Bekijk de hulp', 'Obtenir de l’aide', 'Få hjælp'])
      : say(words.toDashboard),
    alertMessageTitleExistingCustomer: say([
      'For new customers only',
      'Nur für neue Kunden',
      'Alleen voor nieuwe klanten',
      'Réservé aux nouveaux clients',
      'Kun for nye kunder',
    ]),
    alertMessageExistingCustomer: say([
      'This one is a welcome offer. We have good ones for you, too.',
      'Mit diesem Angebot begrüßen wir neue Kunden. Für Sie haben wir andere gute Angebote.',
      'Met deze aanbieding verwelkomen we nieuwe klanten. Ook voor jou hebben we mooie aanbiedingen.',
      'Cette offre souhaite la bienvenue aux nouveaux clients. Nous en avons d’autres pour vous.',
      'Med dette tilbud byder vi nye kunder velkommen. Vi har også gode tilbud til dig.',
    ]),
    alertMessageCTALabelExistingCustomer: say([
      'See my offers',
      'Meine Angebote ansehen',
      'Bekijk mijn aanbiedingen',
      'Voir mes offres',
      'Se mine tilbud',
    ]),
    appMsisdnMaxLimitExceededAlert: {
      title: {
        text: say([
          'Your account is full',
          'Ihr Konto ist voll',
          'Je account is vol',
          'Votre compte est complet',
          'Din konto er fuld',
        ]),
      },
      description: {
        text: say([
          'You can’t add another number. Remove one that you no longer use, then order your SIM.',
          'Sie können keine weitere Nummer hinzufügen. Entfernen Sie eine, die Sie nicht mehr nutzen, und bestellen Sie dann Ihre SIM-Karte.',
          'Je kunt geen nummer meer toevoegen. Verwijder er een dat je niet meer gebruikt en bestel dan je simkaart.',
          'Vous ne pouvez plus ajouter de numéro. Retirez-en un que vous n’utilisez plus, puis commandez votre carte SIM.',
          'Du kan ikke tilføje flere numre. Fjern et, du ikke bruger mere, og bestil så dit SIM-kort.',
        ]),
      },
      cta: { text: say(['Got it', 'Verstanden', 'Begrepen', 'Compris', 'Forstået']) },
    },
    appRewardMessages: {
      alreadyClaimed: {
        title: say(['Already yours', 'Schon eingelöst', 'Al van jou', 'Déjà obtenue', 'Allerede din']),
        description: say([
          'You already have this month’s reward.',
          'Die Belohnung dieses Monats haben Sie schon.',
          'Je hebt de beloning van deze maand al.',
          'Vous avez déjà la récompense de ce mois-ci.',
          'Du har allerede fået denne måneds belønning.',
        ]),
        cta: say(['Great', 'Alles klar', 'Oké', 'D’accord', 'Okay']),
        icon: picture('rewards'),
      },
      claimed: {
        title: say([
          'Enjoy your reward',
          'Viel Freude damit',
          'Veel plezier ermee',
          'Profitez-en bien',
          'God fornøjelse',
        ]),
        description: say([
          'It’s yours! You’ll see it in your allowance in a moment.',
          'Die Belohnung gehört Ihnen! Gleich sehen Sie sie in Ihrer Übersicht.',
          'Hij is van jou! Je ziet hem zo bij je tegoed.',
          'Elle est à vous ! Elle apparaîtra dans un instant.',
          'Den er din! Du kan se den om et øjeblik.',
        ]),
        cta: say(['Great', 'Alles klar', 'Oké', 'D’accord', 'Okay']),
        icon: picture('rewards'),
      },
      noActiveBundle: {
        title: say([
          'No active plan',
          'Kein aktiver Tarif',
          'Geen actieve bundel',
          'Aucun forfait actif',
          'Ingen aktiv pakke',
        ]),
        description: say([
          'You need an active plan for this reward.',
          'Für diese Belohnung brauchen Sie einen aktiven Tarif.',
          'Voor deze beloning heb je een actieve bundel nodig.',
          'Il vous faut un forfait actif pour cette récompense.',
          'Du skal have en aktiv pakke for at få belønningen.',
        ]),
        cta: say(['Great', 'Alles klar', 'Oké', 'D’accord', 'Okay']),
        icon: picture('rewards'),
      },
    },
    biometricErrors: {
      iOSNotUsable: say([
        'Set up a passcode and Face ID or Touch ID on your iPhone first.',
        'Richten Sie auf Ihrem iPhone zuerst einen Code und Face ID oder Touch ID ein.',
        'Stel op je iPhone eerst een code en Face ID of Touch ID in.',
        'Configurez d’abord un code et Face ID ou Touch ID sur votre iPhone.',
        'Indstil først en kode og Face ID eller Touch ID på din iPhone.',
      ]),
    },
    legalRegistration: {
      legalRegistrationPopupHeading: say([
        'Register your SIM',
        'Registrieren Sie Ihre SIM-Karte',
        'Registreer je simkaart',
        'Enregistrez votre carte SIM',
        'Registrer dit SIM-kort',
      ]),
      legalRegistrationPopupDescription: `<p>${say(['The law asks us to know who uses a SIM. It takes two minutes and your ID.', 'Das Gesetz verlangt, dass wir wissen, wer eine SIM-Karte nutzt. Es dauert zwei Minuten, und Sie brauchen Ihren Ausweis.', 'De wet vraagt dat we weten wie een simkaart gebruikt. Het kost twee minuten en je hebt je identiteitsbewijs nodig.', 'La loi nous demande de savoir qui utilise une carte SIM. Il vous faut deux minutes et une pièce d’identité.', 'Loven kræver, at vi ved, hvem der bruger et SIM-kort. Det tager to minutter, og du skal bruge legitimation.'])}</p>`,
    },
    noInternet: {
      richTextTitle: say([
        'You’re offline',
        'Sie sind offline',
        'Je bent offline',
        'Vous êtes hors ligne',
        'Du er offline',
      ]),
      description: say([
        'Check your Wi-Fi or mobile data. We’ll carry on where you left off.',
        'Prüfen Sie WLAN oder mobile Daten. Dann geht es hier weiter.',
        'Controleer je wifi of mobiele data. Daarna ga je verder waar je was.',
        'Vérifiez votre Wi-Fi ou vos données mobiles. Vous reprendrez là où vous étiez.',
        'Tjek dit wi-fi eller dine mobildata. Så fortsætter vi, hvor du slap.',
      ]),
      cta: say(['Try again', 'Noch einmal versuchen', 'Opnieuw proberen', 'Réessayer', 'Prøv igen']),
      logoImage: logo,
      noInternetImage: picture('offline'),
    },
    softUpdate: {
      title: say([
        'A new version of the app is here. Update now.',
        'Es gibt eine neue Version der App. Jetzt aktualisieren.',
        'Er is een nieuwe versie van de app. Nu bijwerken.',
        'Une nouvelle version de l’application est disponible. Mettez-la à jour.',
        'Der er en ny version af appen. Opdater nu.',
      ]),
      leftIcon: icon('update'),
      rightIcon: icon('info'),
    },
    appUpdateAlerts: {
      softUpdate: {
        icon: picture('update'),
        title: say([
          'Fresh from the workshop',
          'Frisch aus der Werkstatt',
          'Vers uit de werkplaats',
          'Tout juste sortie de l’atelier',
          'Frisk fra værkstedet',
        ]),
        description: say([
          'The new version starts faster and shows your allowance at a glance.',
          'Die neue Version startet schneller und zeigt Ihren Verbrauch auf einen Blick.',
          'De nieuwe versie start sneller en toont je verbruik in één oogopslag.',
          'La nouvelle version démarre plus vite et montre votre consommation d’un coup d’œil.',
          'Den nye version starter hurtigere og viser dit forbrug med det samme.',
        ]),
        ctaTitle: say(['Update', 'Aktualisieren', 'Bijwerken', 'Mettre à jour', 'Opdater']),
        skipCtaTitle: say(['Later', 'Später', 'Later', 'Plus tard', 'Senere']),
        appUpdateReminderCount: 2,
      },
      hardUpdate: {
        icon: picture('update'),
        title: say([
          'Time for a new version',
          'Zeit für eine neue Version',
          'Tijd voor een nieuwe versie',
          'Il est temps de mettre à jour',
          'Tid til en ny version',
        ]),
        description: say([
          'This version can no longer talk to our network. The new one takes less than a minute.',
          'Diese Version versteht sich nicht mehr mit unserem Netz. Die neue ist in unter einer Minute da.',
          'Deze versie werkt niet meer met ons netwerk. De nieuwe heb je binnen een minuut.',
          'Cette version ne fonctionne plus avec notre réseau. La nouvelle s’installe en moins d’une minute.',
          'Denne version virker ikke længere med vores netværk. Den nye tager under et minut.',
        ]),
        ctaTitle: say([
          'Update now',
          'Jetzt aktualisieren',
          'Nu bijwerken',
          'Mettre à jour maintenant',
          'Opdater nu',
        ]),
      },
    },
    verifyMobileNumberModal: {
      successMessages: {
        otpSentSuccessfullyMsg: say([
          'We sent a code to {0}.',
          'Wir haben einen Code an {0} geschickt.',
          'We hebben een code gestuurd naar {0}.',
          'Nous avons envoyé un code au {0}.',
          'Vi har sendt en kode til {0}.',
        ]),
      },
    },
    activateSimModal: {
      description: `<p>${say(['No code? Your SIM may still be asleep. Activate it first, then try again.', 'Kein Code angekommen? Vielleicht schläft Ihre SIM-Karte noch. Aktivieren Sie sie und versuchen Sie es dann noch einmal.', 'Geen code gekregen? Misschien slaapt je simkaart nog. Activeer hem eerst en probeer het dan opnieuw.', 'Pas de code ? Votre carte SIM n’est peut-être pas encore active. Activez-la, puis réessayez.', 'Ingen kode? Måske sover dit SIM-kort stadig. Aktivér det først, og prøv så igen.'])}</p>`,
      frmFields: { ctaButtonLink: `/${language}/help/activate-sim.html` },
    },
    attachSim: {
      simAttachInfo: `<p>${say(['Link your number once and you’ll see your plan, balance and bills here.', 'Verknüpfen Sie Ihre Nummer einmal, dann sehen Sie hier Tarif, Guthaben und Rechnungen.', 'Koppel je nummer één keer en je ziet hier je bundel, tegoed en facturen.', 'Associez votre numéro une fois : forfait, crédit et factures s’affichent ici.', 'Tilknyt dit nummer én gang, så ser du pakke, saldo og regninger her.'])}</p>`,
    },
    generalLabels: {
      monthLabel: say(['month', 'Monat', 'maand', 'mois', 'måned']),
      monthsLabel: say(['months', 'Monate', 'maanden', 'mois', 'måneder']),
      dayLabel: say(['day', 'Tag', 'dag', 'jour', 'dag']),
      daysLabel: say(['days', 'Tage', 'dagen', 'jours', 'dage']),
      minLabel: say(['minutes', 'Minuten', 'minuten', 'minutes', 'minutter']),
      smsLabel: say(['texts', 'SMS', 'sms’jes', 'SMS', 'sms’er']),
      internationalMinsLabel: say([
        'international minutes',
        'Minuten ins Ausland',
        'minuten naar het buitenland',
        'minutes vers l’étranger',
        'minutter til udlandet',
      ]),
      unlimitedLabel: say(['Unlimited', 'Unbegrenzt', 'Onbeperkt', 'Illimité', 'Fri']),
      clickHereLabel: say(['Click here', 'Hier klicken', 'Klik hier', 'Cliquez ici', 'Klik her']),
      selectDateLabel: say([
        'Choose a day',
        'Tag auswählen',
        'Kies een dag',
        'Choisissez un jour',
        'Vælg en dag',
      ]),
      confirmLabel: say(['Confirm', 'Bestätigen', 'Bevestigen', 'Confirmer', 'Bekræft']),
      cancelLabel: say(words.cancel),
    },
    unlimitedDataMinutesLabels: {
      data: {
        app: say(['Unlimited data', 'Unbegrenzte Daten', 'Onbeperkt data', 'Internet illimité', 'Fri data']),
      },
      minutes: {
        app: say([
          'Unlimited calls and texts',
          'Unbegrenzt telefonieren und simsen',
          'Onbeperkt bellen en sms’en',
          'Appels et SMS illimités',
          'Fri tale og sms',
        ]),
      },
    },
    postpaidDynamicPromoLabels: {
      retention: {
        partialPromo: say([
          '{1}% off for {0} months',
          '{0} Monate {1} % günstiger',
          '{0} maanden {1}% korting',
          '{1} % de remise pendant {0} mois',
          '{1} % rabat i {0} måneder',
        ]),
        freeMonthsPromo: say([
          '{0} months free',
          '{0} Monate gratis',
          '{0} maanden gratis',
          '{0} mois offerts',
          '{0} måneder gratis',
        ]),
      },
      postpaid: {
        partialPromo: say([
          '{1}% off for {0} months',
          '{0} Monate {1} % günstiger',
          '{0} maanden {1}% korting',
          '{1} % de remise pendant {0} mois',
          '{1} % rabat i {0} måneder',
        ]),
        freeMonthsPromo: say([
          '{0} months free',
          '{0} Monate gratis',
          '{0} maanden gratis',
          '{0} mois offerts',
          '{0} måneder gratis',
        ]),
      },
    },
    postpaidRetentionDurations: [{ duration: 1 }, { duration: 12 }, { duration: 24 }],
    fiveHundredMbBundle: {
      fiveHundredMbBundleId: country === 'NL' ? '131000' : '',
      fiveHundredMbPopupHeading: say([
        'Is a small one enough?',
        'Reicht Ihnen der kleine Tarif?',
        'Is een kleine bundel genoeg?',
        'Un petit forfait suffit-il ?',
        'Er den lille pakke nok?',
      ]),
      fiveHundredMbPopupInfo: say([
        '500 MB is about 30 minutes of video. For e-mail and messages it lasts the month.',
        '500 MB sind etwa 30 Minuten Video. Für E-Mails und Nachrichten reicht es den ganzen Monat.',
        '500 MB is ongeveer 30 minuten video. Voor mail en berichten is het genoeg voor de hele maand.',
        '500 Mo, c’est environ 30 minutes de vidéo. Pour les e-mails et les messages, cela suffit tout le mois.',
        '500 MB er cirka 30 minutters video. Til mail og beskeder rækker det hele måneden.',
      ]),
      fiveHundredMbPopupCloseLabel: say(words.close),
    },
    appFlowLabels: {
      simSwap: {
        esim: {
          title: say([
            'Replace it with an eSIM',
            'Wechsel zur eSIM',
            'Vervangen door een eSIM',
            'Remplacer par une eSIM',
            'Erstat med et eSIM',
          ]),
        },
        sim: {
          title: say([
            'Replace it with a SIM card',
            'Durch eine SIM-Karte ersetzen',
            'Vervangen door een simkaart',
            'Remplacer par une carte SIM',
            'Erstat med et SIM-kort',
          ]),
        },
      },
    },
    dashboardBiometricBanner: {
      faceIDText: say([
        'Face ID is on. Next time you’re in at a glance.',
        'Face ID ist an. Ab jetzt genügt ein Blick.',
        'Face ID staat aan. Voortaan is een blik genoeg.',
        'Face ID est activé. Un regard suffit désormais.',
        'Face ID er slået til. Næste gang er et blik nok.',
      ]),
      touchIDText: say([
        'Touch ID is on. Next time a touch is enough.',
        'Touch ID ist an. Ab jetzt genügt eine Berührung.',
        'Touch ID staat aan. Voortaan is een aanraking genoeg.',
        'Touch ID est activé. Il suffit désormais de poser le doigt.',
        'Touch ID er slået til. Næste gang er en berøring nok.',
      ]),
      biometricText: say([
        'You can now log in without your password.',
        'Sie können sich jetzt ohne Passwort anmelden.',
        'Je kunt nu inloggen zonder wachtwoord.',
        'Vous pouvez vous connecter sans mot de passe.',
        'Du kan nu logge ind uden adgangskode.',
      ]),
      successIcon: icon('check'),
      failureIcon: icon('cross'),
      faceIdIcon: icon('face'),
      faceIdIconV2: icon('face'),
      touchIdIcon: icon('fingerprint'),
      touchIdIconV2: icon('fingerprint'),
      faceIdEnrollmentIcon: wayIn('face'),
      touchIdEnrollmentIcon: wayIn('fingerprint'),
    },
    planOfferModalOptions: {
      promotionBanner: { variant: 'primary' },
      internationalCountriesModal: {
        title: say([
          'Where you can call',
          'Dorthin können Sie telefonieren',
          'Naar deze landen kun je bellen',
          'Les pays que vous pouvez appeler',
          'Hertil kan du ringe',
        ]),
      },
    },
    passwordValidations: {
      rules: [
        {
          key: 'length',
          validation: '^.{8,}$',
          description: say([
            'At least 8 characters',
            'Mindestens 8 Zeichen',
            'Minstens 8 tekens',
            'Au moins 8 caractères',
            'Mindst 8 tegn',
          ]),
        },
        {
          key: 'letters',
          validation: '(?=.*[a-z])(?=.*[A-Z])',
          description: say([
            'A small and a capital letter',
            'Ein kleiner und ein großer Buchstabe',
            'Een kleine letter en een hoofdletter',
            'Une minuscule et une majuscule',
            'Et lille og et stort bogstav',
          ]),
        },
        {
          key: 'digit',
          validation: '[0-9]',
          description: say(['A number', 'Eine Zahl', 'Een cijfer', 'Un chiffre', 'Et tal']),
        },
        {
          key: 'sign',
          validation: '[^a-zA-Z0-9\\s]',
          description: say([
            'A special character, such as !',
            'Ein Sonderzeichen, zum Beispiel !',
            'Een speciaal teken, zoals !',
            'Un caractère spécial, comme !',
            'Et specialtegn, for eksempel !',
          ]),
        },
      ],
      messages: {
        allValidationsFulfilled: say([
          'That’s a strong password',
          'Das ist ein starkes Passwort',
          'Dat is een sterk wachtwoord',
          'Voilà un mot de passe solide',
          'Det er en stærk adgangskode',
        ]),
        passwordIsRequired: say([
          'Please enter your password.',
          'Bitte geben Sie Ihr Passwort ein.',
          'Vul je wachtwoord in.',
          'Saisissez votre mot de passe.',
          'Indtast din adgangskode.',
        ]),
        passwordsDoNotMatch: say([
          'The two passwords are different.',
          'Die beiden Passwörter sind verschieden.',
          'De twee wachtwoorden zijn niet gelijk.',
          'Les deux mots de passe sont différents.',
          'De to adgangskoder er ikke ens.',
        ]),
      },
    },
    logoutPopup: {
      enable: true,
      title: say(['Log out?', 'Abmelden?', 'Uitloggen?', 'Se déconnecter ?', 'Log ud?']),
      description: say([
        'You’ll need your password to come back.',
        'Für die nächste Anmeldung brauchen Sie Ihr Passwort.',
        'Om terug te komen heb je je wachtwoord nodig.',
        'Il vous faudra votre mot de passe pour revenir.',
        'Du skal bruge din adgangskode for at komme ind igen.',
      ]),
      logoutLabel: say(['Log out', 'Abmelden', 'Uitloggen', 'Se déconnecter', 'Log ud']),
      stayLoginLabel: say([
        'Stay logged in',
        'Angemeldet bleiben',
        'Ingelogd blijven',
        'Rester connecté',
        'Forbliv logget ind',
      ]),
    },
    rewardsredirector: {
      accessDenied: {
        title: say([
          'Rewards come with a plan',
          'Belohnungen gibt es mit einem Tarif',
          'Beloningen krijg je met een bundel',
          'Les récompenses accompagnent un forfait',
          'Belønninger følger med en pakke',
        ]),
        description: say([
          'Buy any plan and the rewards page opens for you.',
          'Buchen Sie einen beliebigen Tarif, und die Seite mit den Belohnungen öffnet sich.',
          'Koop een bundel en de pagina met beloningen gaat voor je open.',
          'Choisissez un forfait et la page des récompenses s’ouvre à vous.',
          'Køb en pakke, så åbner siden med belønninger for dig.',
        ]),
        ctaLabel: say(['Got it', 'Alles klar', 'Begrepen', 'Compris', 'Forstået']),
      },
    },
  } satisfies Partial<GlobalConfiguration>;
}

/** Stands beside the pink buttons of both looks; the survey's own colours don't. */
const surveyPink = '#db00af';

/** The short surveys that some screens ask for. */
export function surveys({ say, origin, language }: PageContext) {
  // Puts the origin in front, so the survey's address is absolute and doesn't depend on the page
  // that opens it. For 'usage' on a German page the part after the origin is
  // /services/survey/usage?language=de. The slash comes from the template, so an origin that ended
  // in one would give two. The name goes in without encoding and must be fit for a path as it
  // stands, like 'new-sim' or 'port-in'. It is separate from the `flow` it is paired with below:
  // 'AppSimSwap' asks for 'new-sim', so renaming one doesn't rename the other.
  const survey = (name: string) => `${origin}/services/survey/${name}?language=${language}`;
  // Everything sits under the one key `surveyConfigs`, which `messages` doesn't use, so spreading
  // the two side by side loses nothing. Title, texts, icon and button colour are shared by all the
  // flows; an entry in `enabledFlows` differs only in its flow and survey, with the same frequency
  // throughout. The button that accepts the survey and the one that closes the confirmation both
  // take `surveyPink`, so they change colour together. `satisfies` checks the object against the
  // app's type but keeps its exact inferred type, and a misspelt key in this literal fails to
  // compile.
  return {
    surveyConfigs: {
      enabled: true,
      enabledFlows: [
        { flow: 'AppNewUsageHistory', surveyURL: survey('usage'), frequency: 90 },
        { flow: 'AppSimSwap', surveyURL: survey('new-sim'), frequency: 90 },
        { flow: 'AppEsimMigration', surveyURL: survey('esim'), frequency: 90 },
        { flow: 'AppPortIn', surveyURL: survey('port-in'), frequency: 90 },
        { flow: 'AppPaymentHistory', surveyURL: survey('payments'), frequency: 90 },
      ],
      title: say([
        'Do you have a minute?',
        'Haben Sie eine Minute?',
        'Heb je een minuutje?',
        'Vous avez une minute ?',
        'Har du et minut?',
      ]),
      description: say([
        'Three short questions help us make this page better.',
        'Drei kurze Fragen helfen uns, diese Seite besser zu machen.',
        'Met drie korte vragen maken we deze pagina beter.',
        'Trois courtes questions nous aident à améliorer cette page.',
        'Tre korte spørgsmål hjælper os med at gøre siden bedre.',
      ]),
      continueCtaLabel: say(['Yes, sure', 'Ja, gerne', 'Ja, graag', 'Oui, volontiers', 'Ja, gerne']),
      cancelCtaLabel: say(words.notNow),
      continueCtaBgColor: surveyPink,
      confirmationTitle: say(words.thanks),
      confirmationDescription: say([
        'We read every answer.',
        'Wir lesen jede Antwort.',
        'We lezen elk antwoord.',
        'Nous lisons chaque réponse.',
        'Vi læser alle svar.',
      ]),
      confirmationIcon: icon('check'),
      confirmationCloseButtonLabel: say(['Done', 'Fertig', 'Klaar', 'Terminé', 'Færdig']),
      confirmationCtaAppNavigationType: 'dashboard',
      confirmationCloseButtonBackgroundColor: surveyPink,
    },
  } satisfies Partial<GlobalConfiguration>;
}
