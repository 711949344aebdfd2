import type { PageContext } from '@sandbox/core/feature';
import type { GlobalConfiguration } from '@/content/configJs';
import { icon, logo, picture } from '../pictures/pictures';

/** What the app tells its customers in every feature. */
export function messages({ country, language, say }: PageContext) {
  const isBritish = country === 'GB';
  return {
    tooManyRequestsErrorMessage: say({
      en: 'That was a few tries too many. Please wait 15 minutes and try again.',
      de: 'Das waren ein paar Versuche zu viel. Bitte versuchen Sie es in 15 Minuten noch einmal.',
      nl: 'Dat waren iets te veel pogingen. Probeer het over 15 minuten opnieuw.',
      fr: 'Vous avez fait trop d’essais. Réessayez dans 15 minutes.',
      da: 'Det var lidt for mange forsøg. Prøv igen om 15 minutter.',
    }),
    generalErrorMessages: {
      HAVE_PENDING_CONTRACT: say({
        en: 'You already have a contract on its way.',
        de: 'Sie haben schon einen Vertrag in Bearbeitung.',
        nl: 'Je hebt al een contract in behandeling.',
        fr: 'Vous avez déjà un contrat en cours de traitement.',
        da: 'Du har allerede en aftale under behandling.',
      }),
      SOMETHING_WENT_WRONG: say({
        en: 'That didn’t work. Please try again.',
        de: 'Das hat nicht geklappt. Bitte versuchen Sie es noch einmal.',
        nl: 'Dat is niet gelukt. Probeer het opnieuw.',
        fr: 'Cela n’a pas fonctionné. Réessayez.',
        da: 'Det lykkedes ikke. Prøv igen.',
      }),
    },
    planNotEligibleErrorTitle: say({
      en: 'This plan isn’t available for your number',
      de: 'Dieser Tarif passt nicht zu Ihrer Nummer',
      nl: 'Dit abonnement past niet bij je nummer',
      fr: 'Ce forfait n’est pas disponible pour votre numéro',
      da: 'Denne pakke passer ikke til dit nummer',
    }),
    // The button leads to a help page in Britain, and to the dashboard elsewhere.
    planNotEligibleErrorMessage: isBritish
      ? say({
          en: 'Your number can’t take this plan right now. Our help pages say why, and what you can do.',
          de: 'Ihre Nummer kann diesen Tarif gerade nicht nutzen. Unsere Hilfeseiten sagen, woran es liegt.',
          nl: 'Je nummer kan dit abonnement nu niet gebruiken. Onze hulppagina’s vertellen je waarom.',
          fr: 'Votre numéro ne peut pas profiter de ce forfait pour le moment. Nos pages d’aide vous disent pourquoi.',
          da: 'Dit nummer kan ikke bruge pakken lige nu. Vores hjælpesider fortæller hvorfor.',
        })
      : say({
          en: 'Your number can’t take this plan right now. On your dashboard you’ll find the plans that fit.',
          de: 'Ihre Nummer kann diesen Tarif gerade nicht nutzen. In Ihrer Übersicht finden Sie die passenden Tarife.',
          nl: 'Je nummer kan dit abonnement nu niet gebruiken. In je overzicht vind je wat wel past.',
          fr: 'Votre numéro ne peut pas profiter de ce forfait pour le moment. Votre espace vous montre ceux qui conviennent.',
          da: 'Dit nummer kan ikke bruge pakken lige nu. På din oversigt finder du dem, der passer.',
        }),
    planNotEligibleErrorLoggedInButtonText: isBritish
      ? say({
          en: 'Get help',
          de: 'Hilfe ansehen',
          nl: 'Bekijk de hulp',
          fr: 'Obtenir de l’aide',
          da: 'Få hjælp',
        })
      : say({
          en: 'Go to My Tuvora',
          de: 'Zu Mein Tuvora',
          nl: 'Naar Mijn Tuvora',
          fr: 'Aller à Mon Tuvora',
          da: 'Gå til Mit Tuvora',
        }),
    alertMessageTitleExistingCustomer: say({
      en: 'For new customers only',
      de: 'Nur für neue Kunden',
      nl: 'Alleen voor nieuwe klanten',
      fr: 'Réservé aux nouveaux clients',
      da: 'Kun for nye kunder',
    }),
    alertMessageExistingCustomer: say({
      en: 'This offer welcomes new customers. We have good ones for you, too.',
      de: 'Mit diesem Angebot begrüßen wir neue Kunden. Für Sie haben wir andere gute Angebote.',
      nl: 'Met deze aanbieding verwelkomen we nieuwe klanten. Ook voor jou hebben we mooie aanbiedingen.',
      fr: 'Cette offre souhaite la bienvenue aux nouveaux clients. Nous en avons d’autres pour vous.',
      da: 'Med dette tilbud byder vi nye kunder velkommen. Vi har også gode tilbud til dig.',
    }),
    alertMessageCTALabelExistingCustomer: say({
      en: 'See my offers',
      de: 'Meine Angebote ansehen',
      nl: 'Bekijk mijn aanbiedingen',
      fr: 'Voir mes offres',
      da: 'Se mine tilbud',
    }),
    appMsisdnMaxLimitExceededAlert: {
      title: {
        text: say({
          en: 'Your account is full',
          de: 'Ihr Konto ist voll',
          nl: 'Je account is vol',
          fr: 'Votre compte est complet',
          da: 'Din konto er fuld',
        }),
      },
      description: {
        text: say({
          en: 'You can’t add another number. Remove one that you no longer use, then order your SIM.',
          de: 'Sie können keine weitere Nummer hinzufügen. Entfernen Sie eine, die Sie nicht mehr nutzen, und bestellen Sie dann Ihre SIM-Karte.',
          nl: 'Je kunt geen nummer meer toevoegen. Verwijder er een die je niet meer gebruikt en bestel dan je simkaart.',
          fr: 'Vous ne pouvez plus ajouter de numéro. Retirez-en un que vous n’utilisez plus, puis commandez votre carte SIM.',
          da: 'Du kan ikke tilføje flere numre. Fjern et, du ikke bruger mere, og bestil så dit SIM-kort.',
        }),
      },
      cta: { text: say({ en: 'Got it', de: 'Verstanden', nl: 'Begrepen', fr: 'Compris', da: 'Forstået' }) },
    },
    appRewardMessages: {
      alreadyClaimed: {
        title: say({
          en: 'Already yours',
          de: 'Schon eingelöst',
          nl: 'Al van jou',
          fr: 'Déjà obtenue',
          da: 'Allerede din',
        }),
        description: say({
          en: 'You already have this month’s reward.',
          de: 'Die Belohnung dieses Monats haben Sie schon.',
          nl: 'Je hebt de beloning van deze maand al.',
          fr: 'Vous avez déjà la récompense de ce mois-ci.',
          da: 'Du har allerede fået denne måneds belønning.',
        }),
        cta: say({ en: 'Great', de: 'Alles klar', nl: 'Oké', fr: 'D’accord', da: 'Okay' }),
        icon: picture('rewards'),
      },
      claimed: {
        title: say({
          en: 'Enjoy your reward',
          de: 'Viel Freude damit',
          nl: 'Veel plezier ermee',
          fr: 'Profitez-en bien',
          da: 'God fornøjelse',
        }),
        description: say({
          en: 'It’s yours! You’ll see it in your allowance in a moment.',
          de: 'Sie gehört Ihnen! Gleich sehen Sie sie in Ihrem Guthaben.',
          nl: 'Hij is van jou! Je ziet hem zo bij je tegoed.',
          fr: 'Elle est à vous ! Elle apparaîtra dans un instant.',
          da: 'Den er din! Du kan se den om et øjeblik.',
        }),
        cta: say({ en: 'Great', de: 'Alles klar', nl: 'Oké', fr: 'D’accord', da: 'Okay' }),
        icon: picture('rewards'),
      },
      noActiveBundle: {
        title: say({
          en: 'No active plan',
          de: 'Kein aktiver Tarif',
          nl: 'Geen actieve bundel',
          fr: 'Aucun forfait actif',
          da: 'Ingen aktiv pakke',
        }),
        description: say({
          en: 'You need an active plan for this reward.',
          de: 'Für diese Belohnung brauchen Sie einen aktiven Tarif.',
          nl: 'Voor deze beloning heb je een actieve bundel nodig.',
          fr: 'Il vous faut un forfait actif pour cette récompense.',
          da: 'Du skal have en aktiv pakke for at få belønningen.',
        }),
        cta: say({ en: 'Great', de: 'Alles klar', nl: 'Oké', fr: 'D’accord', da: 'Okay' }),
        icon: picture('rewards'),
      },
    },
    biometricErrors: {
      iOSNotUsable: say({
        en: 'Set up a passcode and Face ID or Touch ID on your iPhone first.',
        de: 'Richten Sie auf Ihrem iPhone zuerst einen Code und Face ID oder Touch ID ein.',
        nl: 'Stel op je iPhone eerst een code en Face ID of Touch ID in.',
        fr: 'Configurez d’abord un code et Face ID ou Touch ID sur votre iPhone.',
        da: 'Indstil først en kode og Face ID eller Touch ID på din iPhone.',
      }),
    },
    legalRegistration: {
      legalRegistrationPopupHeading: say({
        en: 'Register your SIM',
        de: 'Registrieren Sie Ihre SIM-Karte',
        nl: 'Registreer je simkaart',
        fr: 'Enregistrez votre carte SIM',
        da: 'Registrer dit SIM-kort',
      }),
      legalRegistrationPopupDescription: `<p>${say({
        en: 'The law asks us to know who uses a SIM. It takes two minutes and your ID.',
        de: 'Das Gesetz verlangt, dass wir wissen, wer eine SIM-Karte nutzt. Es dauert zwei Minuten, und Sie brauchen Ihren Ausweis.',
        nl: 'De wet vraagt dat we weten wie een simkaart gebruikt. Het kost twee minuten en je hebt je identiteitsbewijs nodig.',
        fr: 'La loi nous demande de savoir qui utilise une carte SIM. Il vous faut deux minutes et une pièce d’identité.',
        da: 'Loven kræver, at vi ved, hvem der bruger et SIM-kort. Det tager to minutter, og du skal bruge legitimation.',
      })}</p>`,
    },
    noInternet: {
      richTextTitle: say({
        en: 'You’re offline',
        de: 'Sie sind offline',
        nl: 'Je bent offline',
        fr: 'Vous êtes hors ligne',
        da: 'Du er offline',
      }),
      description: say({
        en: 'Check your Wi-Fi or mobile data. We’ll go on where you stopped.',
        de: 'Prüfen Sie WLAN oder mobile Daten. Dann geht es hier weiter.',
        nl: 'Controleer je wifi of mobiele data. Daarna ga je verder waar je was.',
        fr: 'Vérifiez votre Wi-Fi ou vos données mobiles. Vous reprendrez là où vous étiez.',
        da: 'Tjek dit wi-fi eller dine mobildata. Så fortsætter vi, hvor du slap.',
      }),
      cta: say({
        en: 'Try again',
        de: 'Noch einmal versuchen',
        nl: 'Opnieuw proberen',
        fr: 'Réessayer',
        da: 'Prøv igen',
      }),
      logoImage: logo,
      noInternetImage: picture('offline'),
    },
    softUpdate: {
      title: say({
        en: 'A new version of the app is here. Update now.',
        de: 'Es gibt eine neue Version der App. Jetzt aktualisieren.',
        nl: 'Er is een nieuwe versie van de app. Nu bijwerken.',
        fr: 'Une nouvelle version de l’application est disponible. Mettez-la à jour.',
        da: 'Der er en ny version af appen. Opdater nu.',
      }),
      leftIcon: icon('update'),
      rightIcon: icon('info'),
    },
    appUpdateAlerts: {
      softUpdate: {
        icon: picture('update'),
        title: say({
          en: 'Fresh from the workshop',
          de: 'Frisch aus der Werkstatt',
          nl: 'Vers uit de werkplaats',
          fr: 'Tout juste sortie de l’atelier',
          da: 'Frisk fra værkstedet',
        }),
        description: say({
          en: 'The new version starts faster and shows your allowance at a glance.',
          de: 'Die neue Version startet schneller und zeigt Ihr Guthaben auf einen Blick.',
          nl: 'De nieuwe versie start sneller en toont je tegoed in één oogopslag.',
          fr: 'La nouvelle version démarre plus vite et montre votre consommation d’un coup d’œil.',
          da: 'Den nye version starter hurtigere og viser dit forbrug med det samme.',
        }),
        ctaTitle: say({
          en: 'Update',
          de: 'Aktualisieren',
          nl: 'Bijwerken',
          fr: 'Mettre à jour',
          da: 'Opdater',
        }),
        skipCtaTitle: say({ en: 'Later', de: 'Später', nl: 'Later', fr: 'Plus tard', da: 'Senere' }),
        appUpdateReminderCount: 2,
      },
      hardUpdate: {
        icon: picture('update'),
        title: say({
          en: 'Time for a new version',
          de: 'Zeit für eine neue Version',
          nl: 'Tijd voor een nieuwe versie',
          fr: 'Il est temps de mettre à jour',
          da: 'Tid til en ny version',
        }),
        description: say({
          en: 'This version can no longer talk to our network. The new one takes less than a minute.',
          de: 'Diese Version versteht sich nicht mehr mit unserem Netz. Die neue ist in unter einer Minute da.',
          nl: 'Deze versie werkt niet meer met ons netwerk. De nieuwe heb je binnen een minuut.',
          fr: 'Cette version ne fonctionne plus avec notre réseau. La nouvelle s’installe en moins d’une minute.',
          da: 'Denne version virker ikke længere med vores netværk. Den nye tager under et minut.',
        }),
        ctaTitle: say({
          en: 'Update now',
          de: 'Jetzt aktualisieren',
          nl: 'Nu bijwerken',
          fr: 'Mettre à jour maintenant',
          da: 'Opdater nu',
        }),
      },
    },
    verifyMobileNumberModal: {
      successMessages: {
        otpSentSuccessfullyMsg: say({
          en: 'We sent a code to {0}.',
          de: 'Wir haben einen Code an {0} geschickt.',
          nl: 'We hebben een code gestuurd naar {0}.',
          fr: 'Nous avons envoyé un code au {0}.',
          da: 'Vi har sendt en kode til {0}.',
        }),
      },
    },
    activateSimModal: {
      description: `<p>${say({
        en: 'No code? Your SIM may still be asleep. Activate it first, then try again.',
        de: 'Kein Code angekommen? Vielleicht schläft Ihre SIM-Karte noch. Aktivieren Sie sie und versuchen Sie es dann noch einmal.',
        nl: 'Geen code gekregen? Misschien slaapt je simkaart nog. Activeer hem eerst en probeer het dan opnieuw.',
        fr: 'Pas de code ? Votre carte SIM n’est peut-être pas encore active. Activez-la, puis réessayez.',
        da: 'Ingen kode? Måske sover dit SIM-kort stadig. Aktivér det først, og prøv så igen.',
      })}</p>`,
      frmFields: { ctaButtonLink: `/${language}/help/activate-sim.html` },
    },
    attachSim: {
      simAttachInfo: `<p>${say({
        en: 'Link your number once and you’ll see plan, balance and bills here.',
        de: 'Verknüpfen Sie Ihre Nummer einmal, dann sehen Sie hier Tarif, Guthaben und Rechnungen.',
        nl: 'Koppel je nummer één keer en je ziet hier je bundel, tegoed en rekeningen.',
        fr: 'Associez votre numéro une fois : forfait, crédit et factures s’affichent ici.',
        da: 'Tilknyt dit nummer én gang, så ser du pakke, saldo og regninger her.',
      })}</p>`,
    },
    generalLabels: {
      monthLabel: say({ en: 'month', de: 'Monat', nl: 'maand', fr: 'mois', da: 'måned' }),
      monthsLabel: say({ en: 'months', de: 'Monate', nl: 'maanden', fr: 'mois', da: 'måneder' }),
      dayLabel: say({ en: 'day', de: 'Tag', nl: 'dag', fr: 'jour', da: 'dag' }),
      daysLabel: say({ en: 'days', de: 'Tage', nl: 'dagen', fr: 'jours', da: 'dage' }),
      minLabel: say({ en: 'minutes', de: 'Minuten', nl: 'minuten', fr: 'minutes', da: 'minutter' }),
      smsLabel: say({ en: 'texts', de: 'SMS', nl: 'sms’jes', fr: 'SMS', da: 'sms’er' }),
      internationalMinsLabel: say({
        en: 'minutes abroad',
        de: 'Minuten ins Ausland',
        nl: 'minuten naar het buitenland',
        fr: 'minutes vers l’étranger',
        da: 'minutter til udlandet',
      }),
      unlimitedLabel: say({ en: 'Unlimited', de: 'Unbegrenzt', nl: 'Onbeperkt', fr: 'Illimité', da: 'Fri' }),
      clickHereLabel: say({
        en: 'Click here',
        de: 'Hier klicken',
        nl: 'Klik hier',
        fr: 'Cliquez ici',
        da: 'Klik her',
      }),
      selectDateLabel: say({
        en: 'Choose a day',
        de: 'Tag auswählen',
        nl: 'Kies een dag',
        fr: 'Choisissez un jour',
        da: 'Vælg en dag',
      }),
      confirmLabel: say({
        en: 'Confirm',
        de: 'Bestätigen',
        nl: 'Bevestigen',
        fr: 'Confirmer',
        da: 'Bekræft',
      }),
      cancelLabel: say({ en: 'Cancel', de: 'Abbrechen', nl: 'Annuleren', fr: 'Annuler', da: 'Annuller' }),
    },
    unlimitedDataMinutesLabels: {
      data: {
        app: say({
          en: 'Unlimited data',
          de: 'Unbegrenzte Daten',
          nl: 'Onbeperkt data',
          fr: 'Internet illimité',
          da: 'Fri data',
        }),
      },
      minutes: {
        app: say({
          en: 'Unlimited calls and texts',
          de: 'Unbegrenzt telefonieren und SMS schreiben',
          nl: 'Onbeperkt bellen en sms’en',
          fr: 'Appels et SMS illimités',
          da: 'Fri tale og sms',
        }),
      },
    },
    postpaidDynamicPromoLabels: {
      retention: {
        partialPromo: say({
          en: '{1}% off for {0} months',
          de: '{0} Monate {1} % günstiger',
          nl: '{0} maanden {1}% korting',
          fr: '{1} % de remise pendant {0} mois',
          da: '{1} % rabat i {0} måneder',
        }),
        freeMonthsPromo: say({
          en: '{0} months free',
          de: '{0} Monate gratis',
          nl: '{0} maanden gratis',
          fr: '{0} mois offerts',
          da: '{0} måneder gratis',
        }),
      },
      postpaid: {
        partialPromo: say({
          en: '{1}% off for {0} months',
          de: '{0} Monate {1} % günstiger',
          nl: '{0} maanden {1}% korting',
          fr: '{1} % de remise pendant {0} mois',
          da: '{1} % rabat i {0} måneder',
        }),
        freeMonthsPromo: say({
          en: '{0} months free',
          de: '{0} Monate gratis',
          nl: '{0} maanden gratis',
          fr: '{0} mois offerts',
          da: '{0} måneder gratis',
        }),
      },
    },
    postpaidRetentionDurations: [{ duration: 1 }, { duration: 12 }, { duration: 24 }],
    fiveHundredMbBundle: {
      fiveHundredMbBundleId: country === 'NL' ? '131000' : '',
      fiveHundredMbPopupHeading: say({
        en: 'Small is enough?',
        de: 'Reicht Ihnen das Kleine?',
        nl: 'Is klein genoeg?',
        fr: 'Le petit suffit-il ?',
        da: 'Er den lille nok?',
      }),
      fiveHundredMbPopupInfo: say({
        en: '500 MB is about 30 minutes of video. For mail and messages it lasts the month.',
        de: '500 MB sind etwa 30 Minuten Video. Für E-Mails und Nachrichten reicht es den ganzen Monat.',
        nl: '500 MB is ongeveer 30 minuten video. Voor mail en berichten is het genoeg voor de hele maand.',
        fr: '500 Mo, c’est environ 30 minutes de vidéo. Pour les e-mails et les messages, cela suffit tout le mois.',
        da: '500 MB er cirka 30 minutters video. Til mail og beskeder rækker det hele måneden.',
      }),
      fiveHundredMbPopupCloseLabel: say({
        en: 'Close',
        de: 'Schließen',
        nl: 'Sluiten',
        fr: 'Fermer',
        da: 'Luk',
      }),
    },
    appFlowLabels: {
      simSwap: {
        esim: {
          title: say({
            en: 'Replace it with an eSIM',
            de: 'Durch eine eSIM ersetzen',
            nl: 'Vervangen door een eSIM',
            fr: 'Remplacer par une eSIM',
            da: 'Erstat med et eSIM',
          }),
        },
        sim: {
          title: say({
            en: 'Replace it with a SIM card',
            de: 'Durch eine SIM-Karte ersetzen',
            nl: 'Vervangen door een simkaart',
            fr: 'Remplacer par une carte SIM',
            da: 'Erstat med et SIM-kort',
          }),
        },
      },
    },
    dashboardBiometricBanner: {
      faceIDText: say({
        en: 'Face ID is on. Next time you’re in at a glance.',
        de: 'Face ID ist an. Ab jetzt genügt ein Blick.',
        nl: 'Face ID staat aan. Voortaan is een blik genoeg.',
        fr: 'Face ID est activé. Un regard suffit désormais.',
        da: 'Face ID er slået til. Næste gang er et blik nok.',
      }),
      touchIDText: say({
        en: 'Touch ID is on. Next time a touch is enough.',
        de: 'Touch ID ist an. Ab jetzt genügt eine Berührung.',
        nl: 'Touch ID staat aan. Voortaan is een aanraking genoeg.',
        fr: 'Touch ID est activé. Un toucher suffit désormais.',
        da: 'Touch ID er slået til. Næste gang er en berøring nok.',
      }),
      biometricText: say({
        en: 'You can now sign in without your password.',
        de: 'Sie können sich jetzt ohne Passwort anmelden.',
        nl: 'Je kunt nu inloggen zonder wachtwoord.',
        fr: 'Vous pouvez vous connecter sans mot de passe.',
        da: 'Du kan nu logge ind uden adgangskode.',
      }),
      successIcon: icon('check'),
      failureIcon: icon('cross'),
      faceIdIcon: icon('face'),
      faceIdIconV2: icon('face'),
      touchIdIcon: icon('fingerprint'),
      touchIdIconV2: icon('fingerprint'),
      faceIdEnrollmentIcon: icon('face'),
      touchIdEnrollmentIcon: icon('fingerprint'),
    },
    planOfferModalOptions: {
      promotionBanner: { variant: 'primary' },
      internationalCountriesModal: {
        title: say({
          en: 'Where you can call',
          de: 'Dorthin können Sie telefonieren',
          nl: 'Hierheen kun je bellen',
          fr: 'Où vous pouvez appeler',
          da: 'Hertil kan du ringe',
        }),
      },
    },
    passwordValidations: {
      rules: [
        {
          key: 'length',
          validation: '^.{8,}$',
          description: say({
            en: 'At least 8 characters',
            de: 'Mindestens 8 Zeichen',
            nl: 'Minstens 8 tekens',
            fr: 'Au moins 8 caractères',
            da: 'Mindst 8 tegn',
          }),
        },
        {
          key: 'letters',
          validation: '(?=.*[a-z])(?=.*[A-Z])',
          description: say({
            en: 'A small and a capital letter',
            de: 'Ein kleiner und ein großer Buchstabe',
            nl: 'Een kleine letter en een hoofdletter',
            fr: 'Une minuscule et une majuscule',
            da: 'Et lille og et stort bogstav',
          }),
        },
        {
          key: 'digit',
          validation: '[0-9]',
          description: say({
            en: 'A number',
            de: 'Eine Zahl',
            nl: 'Een cijfer',
            fr: 'Un chiffre',
            da: 'Et tal',
          }),
        },
        {
          key: 'sign',
          validation: '[^a-zA-Z0-9\\s]',
          description: say({
            en: 'A special character, such as !',
            de: 'Ein Sonderzeichen, zum Beispiel !',
            nl: 'Een speciaal teken, zoals !',
            fr: 'Un caractère spécial, comme !',
            da: 'Et specialtegn, for eksempel !',
          }),
        },
      ],
      messages: {
        allValidationsFulfilled: say({
          en: 'That’s a strong password',
          de: 'Das ist ein starkes Passwort',
          nl: 'Dat is een sterk wachtwoord',
          fr: 'Voilà un mot de passe solide',
          da: 'Det er en stærk adgangskode',
        }),
        passwordIsRequired: say({
          en: 'Please enter your password.',
          de: 'Bitte geben Sie Ihr Passwort ein.',
          nl: 'Vul je wachtwoord in.',
          fr: 'Saisissez votre mot de passe.',
          da: 'Indtast din adgangskode.',
        }),
        passwordsDoNotMatch: say({
          en: 'The two passwords are different.',
          de: 'Die beiden Passwörter sind verschieden.',
          nl: 'De twee wachtwoorden zijn niet gelijk.',
          fr: 'Les deux mots de passe sont différents.',
          da: 'De to adgangskoder er ikke ens.',
        }),
      },
    },
    logoutPopup: {
      enable: true,
      title: say({
        en: 'Log out?',
        de: 'Abmelden?',
        nl: 'Uitloggen?',
        fr: 'Se déconnecter ?',
        da: 'Log ud?',
      }),
      description: say({
        en: 'You’ll need your password to come back.',
        de: 'Für die nächste Anmeldung brauchen Sie Ihr Passwort.',
        nl: 'Om terug te komen heb je je wachtwoord nodig.',
        fr: 'Il vous faudra votre mot de passe pour revenir.',
        da: 'Du skal bruge din adgangskode for at komme ind igen.',
      }),
      logoutLabel: say({
        en: 'Log out',
        de: 'Abmelden',
        nl: 'Uitloggen',
        fr: 'Se déconnecter',
        da: 'Log ud',
      }),
      stayLoginLabel: say({
        en: 'Stay logged in',
        de: 'Angemeldet bleiben',
        nl: 'Ingelogd blijven',
        fr: 'Rester connecté',
        da: 'Forbliv logget ind',
      }),
    },
    rewardsredirector: {
      accessDenied: {
        title: say({
          en: 'Rewards come with a plan',
          de: 'Belohnungen gibt es mit einem Tarif',
          nl: 'Beloningen krijg je met een bundel',
          fr: 'Les récompenses accompagnent un forfait',
          da: 'Belønninger følger med en pakke',
        }),
        description: say({
          en: 'Buy any plan and the rewards page opens for you.',
          de: 'Buchen Sie einen beliebigen Tarif, und die Seite mit den Belohnungen öffnet sich.',
          nl: 'Koop een bundel en de pagina met beloningen gaat voor je open.',
          fr: 'Choisissez un forfait et la page des récompenses s’ouvre à vous.',
          da: 'Køb en pakke, så åbner siden med belønninger for dig.',
        }),
        ctaLabel: say({
          en: 'See plans',
          de: 'Tarife ansehen',
          nl: 'Bekijk bundels',
          fr: 'Voir les forfaits',
          da: 'Se pakker',
        }),
      },
    },
  } satisfies Partial<GlobalConfiguration>;
}

/** The short surveys that some screens ask for. */
export function surveys({ say }: PageContext) {
  return {
    surveyConfigs: {
      enabled: true,
      enabledFlows: [
        { flow: 'AppNewUsageHistory', surveyURL: '/services/survey/usage', frequency: 90 },
        { flow: 'AppPaymentHistory', surveyURL: '/services/survey/payments', frequency: 90 },
      ],
      title: say({
        en: 'Do you have a minute?',
        de: 'Haben Sie eine Minute?',
        nl: 'Heb je een minuutje?',
        fr: 'Vous avez une minute ?',
        da: 'Har du et minut?',
      }),
      description: say({
        en: 'Three short questions help us make this page better.',
        de: 'Drei kurze Fragen helfen uns, diese Seite besser zu machen.',
        nl: 'Met drie korte vragen maken we deze pagina beter.',
        fr: 'Trois courtes questions nous aident à améliorer cette page.',
        da: 'Tre korte spørgsmål hjælper os med at gøre siden bedre.',
      }),
      continueCtaLabel: say({
        en: 'Yes, sure',
        de: 'Ja, gerne',
        nl: 'Ja, graag',
        fr: 'Oui, volontiers',
        da: 'Ja, gerne',
      }),
      cancelCtaLabel: say({
        en: 'Not now',
        de: 'Jetzt nicht',
        nl: 'Nu niet',
        fr: 'Pas maintenant',
        da: 'Ikke nu',
      }),
      continueCtaBgColor: '#242ee0',
      continueCtaLabelColor: '#ffffff',
      cancelCtaBgColor: '#ffffff',
      cancelCtaLabelColor: '#242ee0',
      confirmationTitle: say({
        en: 'Thank you!',
        de: 'Vielen Dank!',
        nl: 'Dank je wel!',
        fr: 'Merci !',
        da: 'Tak!',
      }),
      confirmationDescription: say({
        en: 'We read every answer.',
        de: 'Wir lesen jede Antwort.',
        nl: 'We lezen elk antwoord.',
        fr: 'Nous lisons chaque réponse.',
        da: 'Vi læser alle svar.',
      }),
      confirmationIcon: icon('check'),
      confirmationCloseButtonLabel: say({
        en: 'Done',
        de: 'Fertig',
        nl: 'Klaar',
        fr: 'Terminé',
        da: 'Færdig',
      }),
      confirmationCtaAppNavigationType: 'dashboard',
      confirmationCloseButtonBackgroundColor: '#242ee0',
      confirmationCloseButtonTextColor: '#ffffff',
    },
  } satisfies Partial<GlobalConfiguration>;
}
