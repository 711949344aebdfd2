import type { Country, Language } from '../core/customers';
import type { Feature, PageContext } from '../core/feature';
import { component, page } from '../core/pages';
import { biometricOffer } from './biometricOffer';
import { flag } from './pictures/pictures';
import { link, sitemap } from './sitemap';

const countryNames = {
  GB: {
    en: 'United Kingdom',
    de: 'Vereinigtes Königreich',
    nl: 'Verenigd Koninkrijk',
    fr: 'Royaume-Uni',
    da: 'Storbritannien',
  },
  DE: { en: 'Germany', de: 'Deutschland', nl: 'Duitsland', fr: 'Allemagne', da: 'Tyskland' },
  NL: { en: 'Netherlands', de: 'Niederlande', nl: 'Nederland', fr: 'Pays-Bas', da: 'Holland' },
  FR: { en: 'France', de: 'Frankreich', nl: 'Frankrijk', fr: 'France', da: 'Frankrig' },
  DK: { en: 'Denmark', de: 'Dänemark', nl: 'Denemarken', fr: 'Danemark', da: 'Danmark' },
} as const satisfies Record<Country, Record<Language, string>>;

const callingCodes = { GB: '+44', DE: '+49', NL: '+31', FR: '+33', DK: '+45' } as const satisfies Record<
  Country,
  string
>;

const countries = Object.keys(countryNames) as Country[];

/** The countries that a customer can choose from, as lists of the content name them. */
export const countryList = ({ say }: Pick<PageContext, 'say'>) =>
  countries.map((country) => ({
    countryCallingCode: callingCodes[country],
    countryName: say(countryNames[country]),
    countryFlag: flag(country),
  }));

const welcome = ({ say }: PageContext) =>
  page('Welcome', [
    component('app/welcomescreen', {
      introductionScreens: [
        {
          title: say({
            en: 'Your plan, your pace, whatever life brings.',
            de: 'Ihr Tarif, Ihr Tempo. Ändern Sie ihn, wann immer es passt.',
            nl: 'Jouw bundel, jouw tempo. Pas hem aan wanneer je wilt.',
            fr: 'Votre forfait, à votre rythme. Changez quand la vie change.',
            da: 'Din pakke, dit tempo. Skift, når livet skifter.',
          }),
        },
        {
          title: say({
            en: 'See what’s left at a glance, and top up in two taps.',
            de: 'Auf einen Blick sehen, was übrig ist. Und in zwei Schritten aufladen.',
            nl: 'Zie in één oogopslag wat je nog hebt. En waardeer op in twee tikken.',
            fr: 'Voyez d’un coup d’œil ce qu’il vous reste, et rechargez en deux gestes.',
            da: 'Se med det samme, hvad du har tilbage, og tank op med to tryk.',
          }),
        },
      ],
      nextLabel: say({ en: 'Next', de: 'Weiter', nl: 'Volgende', fr: 'Suivant', da: 'Næste' }),
      previousLabel: say({ en: 'Back', de: 'Zurück', nl: 'Terug', fr: 'Retour', da: 'Tilbage' }),
      introductionScreensCtaButtonLabel: say({
        en: 'Get started',
        de: 'Los geht’s',
        nl: 'Aan de slag',
        fr: 'C’est parti',
        da: 'Kom i gang',
      }),
      appVersion: 'Version',
      copyrightText: '© Tuvora',
      welcomeScreenTitle: say({
        en: 'Good to see you',
        de: 'Schön, dass Sie da sind',
        nl: 'Fijn dat je er bent',
        fr: 'Ravis de vous voir',
        da: 'Godt at se dig',
      }),
      welcomeScreenDescription: say({
        en: 'Do you already have a Tuvora number?',
        de: 'Haben Sie schon eine Nummer von Tuvora?',
        nl: 'Heb je al een nummer van Tuvora?',
        fr: 'Avez-vous déjà un numéro Tuvora ?',
        da: 'Har du allerede et nummer hos Tuvora?',
      }),
      buttonCTALabelYes: say({
        en: 'Yes, log me in',
        de: 'Ja, anmelden',
        nl: 'Ja, log me in',
        fr: 'Oui, me connecter',
        da: 'Ja, log mig ind',
      }),
      buttonCTALabelNo: say({
        en: 'No, just looking',
        de: 'Nein, ich schaue mich um',
        nl: 'Nee, ik kijk even rond',
        fr: 'Non, je découvre',
        da: 'Nej, jeg kigger bare',
      }),
    }),
  ]);

/** Texts that the login and the registration page share. */
const formTexts = ({ say }: PageContext) => ({
  registrationEmailAddress: say({
    en: 'E-mail address',
    de: 'E-Mail-Adresse',
    nl: 'E-mailadres',
    fr: 'Adresse e-mail',
    da: 'E-mailadresse',
  }),
  passwordPlaceholder: say({
    en: 'Your password',
    de: 'Ihr Passwort',
    nl: 'Je wachtwoord',
    fr: 'Votre mot de passe',
    da: 'Din adgangskode',
  }),
  errorEmailPatternValidMsg: say({
    en: 'This doesn’t look like an e-mail address yet.',
    de: 'Das sieht noch nicht nach einer E-Mail-Adresse aus.',
    nl: 'Dit lijkt nog niet op een e-mailadres.',
    fr: 'Cela ne ressemble pas encore à une adresse e-mail.',
    da: 'Det ligner ikke en e-mailadresse endnu.',
  }),
  showLabel: say({ en: 'Show', de: 'Anzeigen', nl: 'Tonen', fr: 'Afficher', da: 'Vis' }),
  hideLabel: say({ en: 'Hide', de: 'Verbergen', nl: 'Verbergen', fr: 'Masquer', da: 'Skjul' }),
  appVersion: 'Version',
});

const login = (about: PageContext) => {
  const { say } = about;
  const enterEmail = say({
    en: 'Please enter your e-mail address.',
    de: 'Bitte geben Sie Ihre E-Mail-Adresse ein.',
    nl: 'Vul je e-mailadres in.',
    fr: 'Saisissez votre adresse e-mail.',
    da: 'Indtast din e-mailadresse.',
  });
  const somethingWrong = say({
    en: 'That didn’t work. Please try again in a moment.',
    de: 'Das hat nicht geklappt. Bitte versuchen Sie es gleich noch einmal.',
    nl: 'Dat is niet gelukt. Probeer het zo nog eens.',
    fr: 'Cela n’a pas fonctionné. Réessayez dans un instant.',
    da: 'Det lykkedes ikke. Prøv igen om lidt.',
  });
  const noNetwork = say({
    en: 'We can’t reach our server. Please check your connection.',
    de: 'Wir erreichen unseren Server nicht. Bitte prüfen Sie Ihre Verbindung.',
    nl: 'We kunnen onze server niet bereiken. Controleer je verbinding.',
    fr: 'Notre serveur est injoignable. Vérifiez votre connexion.',
    da: 'Vi kan ikke få fat i vores server. Tjek din forbindelse.',
  });
  const wrong = say({
    en: 'E-mail address and password don’t go together. Please check both.',
    de: 'E-Mail-Adresse und Passwort passen nicht zusammen. Bitte prüfen Sie beides.',
    nl: 'Je e-mailadres en wachtwoord horen niet bij elkaar. Controleer ze allebei.',
    fr: 'L’adresse e-mail et le mot de passe ne correspondent pas. Vérifiez les deux.',
    da: 'E-mailadresse og adgangskode passer ikke sammen. Tjek begge dele.',
  });
  const mobile = say({
    en: 'Mobile number',
    de: 'Handynummer',
    nl: 'Mobiel nummer',
    fr: 'Numéro de mobile',
    da: 'Mobilnummer',
  });
  return page(say({ en: 'Log in', de: 'Anmelden', nl: 'Inloggen', fr: 'Connexion', da: 'Log ind' }), [
    component('loginmodule', {
      ...formTexts(about),
      loginHeading: say({
        en: 'Welcome back',
        de: 'Willkommen zurück',
        nl: 'Welkom terug',
        fr: 'Heureux de vous revoir',
        da: 'Velkommen tilbage',
      }),
      loginEmailAddressLabel: say({
        en: 'E-mail address',
        de: 'E-Mail-Adresse',
        nl: 'E-mailadres',
        fr: 'Adresse e-mail',
        da: 'E-mailadresse',
      }),
      loginEmailAddressPlaceholder: say({
        en: 'Your e-mail address',
        de: 'Ihre E-Mail-Adresse',
        nl: 'Je e-mailadres',
        fr: 'Votre adresse e-mail',
        da: 'Din e-mailadresse',
      }),
      loginPasswordLabel: say({
        en: 'Password',
        de: 'Passwort',
        nl: 'Wachtwoord',
        fr: 'Mot de passe',
        da: 'Adgangskode',
      }),
      loginEmailMobileErrMessage: enterEmail,
      emailFieldErrorMessage: enterEmail,
      passwordFieldErrorMessage: say({
        en: 'Please enter your password.',
        de: 'Bitte geben Sie Ihr Passwort ein.',
        nl: 'Vul je wachtwoord in.',
        fr: 'Saisissez votre mot de passe.',
        da: 'Indtast din adgangskode.',
      }),
      errorPasswordPatternMinMsg: '',
      loginForgotPassWordmsg: say({
        en: 'Forgot your password?',
        de: 'Passwort vergessen?',
        nl: 'Wachtwoord vergeten?',
        fr: 'Mot de passe oublié ?',
        da: 'Glemt adgangskoden?',
      }),
      loginResetLinkTextLabel: say({
        en: 'Reset it',
        de: 'Zurücksetzen',
        nl: 'Stel opnieuw in',
        fr: 'Réinitialiser',
        da: 'Nulstil den',
      }),
      loginButton: say({ en: 'Log in', de: 'Anmelden', nl: 'Inloggen', fr: 'Se connecter', da: 'Log ind' }),
      extraBlockLoginText: say({
        en: 'New here?',
        de: 'Neu hier?',
        nl: 'Nieuw hier?',
        fr: 'Nouveau ici ?',
        da: 'Ny her?',
      }),
      extraBlockLoginLinkText: say({
        en: 'Create an account',
        de: 'Konto anlegen',
        nl: 'Maak een account',
        fr: 'Créer un compte',
        da: 'Opret en konto',
      }),

      guestTabLabel: say({ en: 'Guest', de: 'Als Gast', nl: 'Als gast', fr: 'Invité', da: 'Gæst' }),
      loginTabLabel: say({ en: 'Log in', de: 'Anmelden', nl: 'Inloggen', fr: 'Connexion', da: 'Log ind' }),
      guestEmailAddressLabel: say({
        en: 'E-mail address',
        de: 'E-Mail-Adresse',
        nl: 'E-mailadres',
        fr: 'Adresse e-mail',
        da: 'E-mailadresse',
      }),
      guestMobileNumberLabel: mobile,
      guestMobileNumberConfirmLabel: say({
        en: 'Repeat the mobile number',
        de: 'Handynummer wiederholen',
        nl: 'Herhaal het mobiele nummer',
        fr: 'Répétez le numéro de mobile',
        da: 'Gentag mobilnummeret',
      }),
      validMobileNumberErrorMessage: say({
        en: 'Please enter the mobile number.',
        de: 'Bitte geben Sie die Handynummer ein.',
        nl: 'Vul het mobiele nummer in.',
        fr: 'Saisissez le numéro de mobile.',
        da: 'Indtast mobilnummeret.',
      }),
      mobileNumberFieldPattern: say({
        en: 'This isn’t a complete mobile number.',
        de: 'Das ist keine vollständige Handynummer.',
        nl: 'Dit is geen volledig mobiel nummer.',
        fr: 'Ce numéro de mobile n’est pas complet.',
        da: 'Det er ikke et helt mobilnummer.',
      }),
      mobileNumberNotMatchErrorMessage: say({
        en: 'The two numbers are different.',
        de: 'Die beiden Nummern sind verschieden.',
        nl: 'De twee nummers zijn niet gelijk.',
        fr: 'Les deux numéros sont différents.',
        da: 'De to numre er ikke ens.',
      }),
      guestContinueLabel: say({
        en: 'Continue as a guest',
        de: 'Als Gast fortfahren',
        nl: 'Ga verder als gast',
        fr: 'Continuer comme invité',
        da: 'Fortsæt som gæst',
      }),
      extraBlockGuestText: say({
        en: 'Want to see your usage, too?',
        de: 'Möchten Sie auch Ihren Verbrauch sehen?',
        nl: 'Wil je ook je verbruik zien?',
        fr: 'Envie de suivre votre consommation ?',
        da: 'Vil du også se dit forbrug?',
      }),
      extraBlockGuestLinkText: say({
        en: 'Create an account',
        de: 'Konto anlegen',
        nl: 'Maak een account',
        fr: 'Créer un compte',
        da: 'Opret en konto',
      }),

      ...biometricOffer(about),
      securitySettings: {
        faceIDText: say({
          en: 'Log in with Face ID',
          de: 'Mit Face ID anmelden',
          nl: 'Inloggen met Face ID',
          fr: 'Se connecter avec Face ID',
          da: 'Log ind med Face ID',
        }),
        touchIDText: say({
          en: 'Log in with Touch ID',
          de: 'Mit Touch ID anmelden',
          nl: 'Inloggen met Touch ID',
          fr: 'Se connecter avec Touch ID',
          da: 'Log ind med Touch ID',
        }),
        biometricText: say({
          en: 'Log in with fingerprint or face',
          de: 'Mit Fingerabdruck oder Gesicht anmelden',
          nl: 'Inloggen met vingerafdruk of gezicht',
          fr: 'Se connecter avec l’empreinte ou le visage',
          da: 'Log ind med fingeraftryk eller ansigt',
        }),
        biometricFailErrorWithRetry: say({
          en: 'We didn’t recognise you. Please try again.',
          de: 'Wir haben Sie nicht erkannt. Bitte versuchen Sie es noch einmal.',
          nl: 'We herkenden je niet. Probeer het opnieuw.',
          fr: 'Nous ne vous avons pas reconnu. Réessayez.',
          da: 'Vi kunne ikke genkende dig. Prøv igen.',
        }),
        biometricFailErrorWithoutRetry: say({
          en: 'Please log in with your password this time.',
          de: 'Bitte melden Sie sich diesmal mit Ihrem Passwort an.',
          nl: 'Log deze keer in met je wachtwoord.',
          fr: 'Connectez-vous cette fois avec votre mot de passe.',
          da: 'Log ind med din adgangskode denne gang.',
        }),
      },
      resetPasswordSuccessPopupTitle: say({
        en: 'Your new password is set',
        de: 'Ihr neues Passwort gilt',
        nl: 'Je nieuwe wachtwoord is ingesteld',
        fr: 'Votre nouveau mot de passe est prêt',
        da: 'Din nye adgangskode er klar',
      }),
      resetPasswordSuccessPopupDesc: say({
        en: 'Log in with it now.',
        de: 'Melden Sie sich jetzt damit an.',
        nl: 'Log er nu mee in.',
        fr: 'Connectez-vous avec celui-ci.',
        da: 'Log ind med den nu.',
      }),
      loginErrorMessages: {
        DEFAULT_ERROR: somethingWrong,
        NETWORK_ERROR: noNetwork,
        INVALID_IDENTITY: wrong,
        INVALID_USERNAME_OR_PASSWORD: wrong,
        CAPTCHA_REQUIRED: say({
          en: 'Please show us first that you’re not a robot.',
          de: 'Bitte zeigen Sie uns zuerst, dass Sie kein Roboter sind.',
          nl: 'Laat ons eerst zien dat je geen robot bent.',
          fr: 'Montrez-nous d’abord que vous n’êtes pas un robot.',
          da: 'Vis os først, at du ikke er en robot.',
        }),
        PASSWORD_RESET_REQUIRED: say({
          en: 'Please choose a new password to go on.',
          de: 'Bitte wählen Sie ein neues Passwort, um weiterzumachen.',
          nl: 'Kies een nieuw wachtwoord om verder te gaan.',
          fr: 'Choisissez un nouveau mot de passe pour continuer.',
          da: 'Vælg en ny adgangskode for at fortsætte.',
        }),
        ACCOUNT_LOCKED: say({
          en: 'Your account is locked after several tries. Reset your password to open it again.',
          de: 'Nach mehreren Versuchen ist Ihr Konto gesperrt. Setzen Sie Ihr Passwort zurück, um es zu öffnen.',
          nl: 'Je account is na een paar pogingen geblokkeerd. Stel je wachtwoord opnieuw in om het te openen.',
          fr: 'Votre compte est bloqué après plusieurs essais. Réinitialisez votre mot de passe pour le rouvrir.',
          da: 'Din konto er låst efter flere forsøg. Nulstil din adgangskode for at åbne den igen.',
        }),
      },
      registerErrorMessages: {
        DEFAULT_ERROR: somethingWrong,
        NETWORK_ERROR: noNetwork,
        CUSTOMER_ALREADY_EXISTS: say({
          en: 'This e-mail address already has an account. Log in with it.',
          de: 'Zu dieser E-Mail-Adresse gibt es schon ein Konto. Melden Sie sich damit an.',
          nl: 'Dit e-mailadres heeft al een account. Log ermee in.',
          fr: 'Cette adresse e-mail a déjà un compte. Connectez-vous.',
          da: 'Der findes allerede en konto med denne e-mailadresse. Log ind med den.',
        }),
      },
    }),
  ]);
};

const register = (about: PageContext) => {
  const { say } = about;
  const chooseCountry = say({
    en: 'Choose your country',
    de: 'Wählen Sie Ihr Land',
    nl: 'Kies je land',
    fr: 'Choisissez votre pays',
    da: 'Vælg dit land',
  });
  return page(
    say({
      en: 'Create an account',
      de: 'Konto anlegen',
      nl: 'Account maken',
      fr: 'Créer un compte',
      da: 'Opret konto',
    }),
    [
      component('loginmodule', {
        ...formTexts(about),
        registerSubHeading: say({
          en: 'Takes a minute',
          de: 'Dauert eine Minute',
          nl: 'Duurt een minuutje',
          fr: 'Une minute suffit',
          da: 'Det tager et minut',
        }),
        registerHeading: say({
          en: 'Create your account',
          de: 'Legen Sie Ihr Konto an',
          nl: 'Maak je account',
          fr: 'Créez votre compte',
          da: 'Opret din konto',
        }),
        registrationEmailAddressPlaceholder: say({
          en: 'name@example.com',
          de: 'name@example.com',
          nl: 'naam@example.com',
          fr: 'nom@example.com',
          da: 'navn@example.com',
        }),
        // The form shows it under an empty e-mail address.
        passwordFieldErrorMessage: say({
          en: 'Please enter your e-mail address.',
          de: 'Bitte geben Sie Ihre E-Mail-Adresse ein.',
          nl: 'Vul je e-mailadres in.',
          fr: 'Saisissez votre adresse e-mail.',
          da: 'Indtast din e-mailadresse.',
        }),
        exitingUserErrorMsg: say({
          en: 'You already have an account with this address. Log in instead.',
          de: 'Mit dieser Adresse haben Sie schon ein Konto. Melden Sie sich einfach an.',
          nl: 'Je hebt al een account met dit adres. Log gewoon in.',
          fr: 'Vous avez déjà un compte avec cette adresse. Connectez-vous.',
          da: 'Du har allerede en konto med denne adresse. Log ind i stedet.',
        }),
        countryLabel: say({
          en: 'Country of your SIM',
          de: 'Land Ihrer SIM-Karte',
          nl: 'Land van je simkaart',
          fr: 'Pays de votre carte SIM',
          da: 'Dit SIM-korts land',
        }),
        countryPlaceholder: chooseCountry,
        countryList: countryList(about),
        registrationPassword: say({
          en: 'Password',
          de: 'Passwort',
          nl: 'Wachtwoord',
          fr: 'Mot de passe',
          da: 'Adgangskode',
        }),
        registrationConfirmPassword: say({
          en: 'Repeat the password',
          de: 'Passwort wiederholen',
          nl: 'Herhaal het wachtwoord',
          fr: 'Répétez le mot de passe',
          da: 'Gentag adgangskoden',
        }),
        confirmPasswordPlaceholder: say({
          en: 'The same once more',
          de: 'Noch einmal dasselbe',
          nl: 'Nog een keer hetzelfde',
          fr: 'Le même encore une fois',
          da: 'Den samme igen',
        }),
        registrationCtaLabel: say({
          en: 'Create account',
          de: 'Konto anlegen',
          nl: 'Account maken',
          fr: 'Créer mon compte',
          da: 'Opret konto',
        }),
        registerPopupHeading: say({
          en: 'Is this right?',
          de: 'Stimmt das so?',
          nl: 'Klopt dit?',
          fr: 'C’est bien cela ?',
          da: 'Er det rigtigt?',
        }),
        registerPopupDescription: `<p>${say({
          en: 'Your account will belong to <b>{0}</b>. You can’t change the country later.',
          de: 'Ihr Konto gehört dann zu <b>{0}</b>. Das Land können Sie später nicht ändern.',
          nl: 'Je account hoort dan bij <b>{0}</b>. Het land kun je later niet wijzigen.',
          fr: 'Votre compte sera rattaché au pays suivant : <b>{0}</b>. Vous ne pourrez plus le changer.',
          da: 'Din konto kommer til at høre til <b>{0}</b>. Du kan ikke ændre landet senere.',
        })}</p>`,
        registerPopupContinueLabel: say({
          en: 'Yes, go on',
          de: 'Ja, weiter',
          nl: 'Ja, ga verder',
          fr: 'Oui, continuer',
          da: 'Ja, fortsæt',
        }),
        registerPopupCancelLabel: say({
          en: 'Change it',
          de: 'Ändern',
          nl: 'Wijzigen',
          fr: 'Modifier',
          da: 'Ret',
        }),
      }),
      component('app/inapppurchase', {
        title: say({
          en: 'No SIM yet?',
          de: 'Noch keine SIM-Karte?',
          nl: 'Nog geen simkaart?',
          fr: 'Pas encore de carte SIM ?',
          da: 'Intet SIM-kort endnu?',
        }),
        description: say({
          en: 'Order one for free. It’s with you in two days.',
          de: 'Bestellen Sie kostenlos eine. In zwei Tagen ist sie bei Ihnen.',
          nl: 'Bestel er gratis een. Binnen twee dagen heb je hem.',
          fr: 'Commandez-en une gratuitement. Vous la recevez en deux jours.',
          da: 'Bestil et gratis. Du har det om to dage.',
        }),
        dropdownPlaceholder: chooseCountry,
        dropdownHeading: say({ en: 'Country', de: 'Land', nl: 'Land', fr: 'Pays', da: 'Land' }),
        planCTA: say({
          en: 'Order a SIM',
          de: 'SIM bestellen',
          nl: 'Bestel simkaart',
          fr: 'Commander',
          da: 'Bestil SIM-kort',
        }),
        countriesList: countries.map((code) => ({
          code,
          localesList: (['en', 'de', 'nl', 'fr', 'da'] as const).map((language) => ({
            code: language,
            navigationUrl: link({ language }, 'freeSim'),
          })),
        })),
      }),
    ],
  );
};

/** Pages that everyone sees before there is a session. */
export const startPages: Feature = {
  pages: {
    'mobile-app/app-welcome-screen': welcome,
    [sitemap.login[0]]: login,
    'roveriri/register': register,
  },
};
