/*
 * Builds the welcome, login and registration pages in the reader's language and registers them
 * under their paths in startPages. Each builder gets the page context, takes say from it to pick
 * one of five translations, and wraps the texts in components whose property names the app reads.
 * Translations given as a list stand in the order English, German, Dutch, French, Danish. Login
 * and registration both fill the component 'loginmodule' and start from the texts of formTexts.
 * The tables of countries feed countryList, which is exported, and the country choices on the
 * registration page.
 */
import type { Country, Language } from '@sandbox/core/customers';
import type { Feature, PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import { flag } from '../pictures/pictures';
import { link, sitemap } from '../site/sitemap';
import { words } from '../site/words';
import { biometricOffer } from './biometricOffer';

/**
 * Names of the countries by language. The satisfies clause makes the compiler reject a missing
 * country or language as well as an unknown one, while as const keeps the exact texts as types. A
 * new country therefore needs an entry here and in callingCodes before the code compiles. The
 * order of the keys matters too: it becomes the order of the countries in the lists that customers
 * see. Unlike the other texts here, these reach say as an object keyed by language, not as a list,
 * so their order within a country has no effect.
 */
const countryNames = {
  GB: {
    en: 'United Kingdom',
    de: 'Vereinigtes Königreich',
    nl: 'Verenigd Koninkrijk',
    fr: 'Royaume-Uni',
    da: 'Storbritannien',
  },
  DE: { en: 'Germany', de: 'Deutschland', nl: 'Duitsland', fr: 'Allemagne', da: 'Tyskland' },
  NL: { en: 'Netherlands', de: 'Niederlande', nl: 'Nederland', fr: 'Pays-Bas', da: 'Nederlandene' },
  FR: { en: 'France', de: 'Frankreich', nl: 'Frankrijk', fr: 'France', da: 'Frankrig' },
  DK: { en: 'Denmark', de: 'Dänemark', nl: 'Denemarken', fr: 'Danemark', da: 'Danmark' },
} as const satisfies Record<Country, Record<Language, string>>;

/**
 * Has the same countries as countryNames, which the compiler checks through the shared type
 * Country. countryList looks up a code by country, so for NL it pairs '+31' with the Dutch name
 * and flag. The plus sign is part of the text.
 */
const callingCodes = { GB: '+44', DE: '+49', NL: '+31', FR: '+33', DK: '+45' } as const satisfies Record<
  Country,
  string
>;

/**
 * Object.keys returns plain strings, hence the cast. It holds because countryNames is checked to
 * have exactly the keys of Country. The keys keep the order they are written in, so the result is
 * GB, DE, NL, FR, DK in every language; the lists are not sorted by the translated name, and
 * Germany stays second even where its name would sort elsewhere.
 */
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
          title: say([
            'Your plan, your pace, whatever life brings.',
            'Ihr Tarif, Ihr Tempo. Ändern Sie ihn, wann immer es passt.',
            'Jouw bundel, jouw tempo. Pas hem aan wanneer je wilt.',
            'Votre forfait, à votre rythme. Changez quand la vie change.',
            'Din pakke, dit tempo. Skift, når livet skifter.',
          ]),
        },
        {
          title: say([
            'See what’s left at a glance, and top up in two taps.',
            'Auf einen Blick sehen, was übrig ist. Und in zwei Schritten aufladen.',
            'Zie in één oogopslag wat je nog hebt. En waardeer op in twee tikken.',
            'Voyez d’un coup d’œil ce qu’il vous reste, et rechargez en deux gestes.',
            'Se med det samme, hvad du har tilbage, og tank op med to tryk.',
          ]),
        },
      ],
      nextLabel: say(['Next', 'Weiter', 'Volgende', 'Suivant', 'Næste']),
      previousLabel: say(['Back', 'Zurück', 'Terug', 'Retour', 'Tilbage']),
      introductionScreensCtaButtonLabel: say([
        'Get started',
        'Los geht’s',
        'Aan de slag',
        'C’est parti',
        'Kom i gang',
      ]),
      appVersion: 'Version',
      copyrightText: '© Tuvora',
      welcomeScreenTitle: say([
        'Good to see you',
        'Schön, dass Sie da sind',
        'Fijn dat je er bent',
        'Ravis de vous voir',
        'Godt at se dig',
      ]),
      welcomeScreenDescription: say([
        'Do you already have a Tuvora number?',
        'Haben Sie schon eine Nummer von Tuvora?',
        'Heb je al een nummer van Tuvora?',
        'Avez-vous déjà un numéro Tuvora ?',
        'Har du allerede et nummer hos Tuvora?',
      ]),
      buttonCTALabelYes: say([
        'Yes, log me in',
        'Ja, anmelden',
        'Ja, log me in',
        'Oui, me connecter',
        'Ja, log mig ind',
      ]),
      buttonCTALabelNo: say([
        'No, just looking',
        'Nein, ich schaue mich um',
        'Nee, ik kijk even rond',
        'Non, je découvre',
        'Nej, jeg kigger bare',
      ]),
    }),
  ]);

/** Texts that the login and the registration page share. */
const formTexts = ({ say }: PageContext) => ({
  registrationEmailAddress: say(words.email),
  passwordPlaceholder: say([
    'Your password',
    'Ihr Passwort',
    'Je wachtwoord',
    'Votre mot de passe',
    'Din adgangskode',
  ]),
  errorEmailPatternValidMsg: say(words.wrongEmail),
  showLabel: say(words.show),
  hideLabel: say(['Hide', 'Verbergen', 'Verbergen', 'Masquer', 'Skjul']),
  appVersion: 'Version',
});

/**
 * Builds one 'loginmodule' component that holds the texts of the login tab, the guest tab, the
 * biometric login and the error messages. Texts that several properties need are made first as
 * constants, so that the same situation reads the same wherever it shows up. The rest are written
 * in place.
 */
const login = (about: PageContext) => {
  // Only say is taken out, because formTexts and biometricOffer want the whole context and get
  // about itself.
  const { say } = about;
  // Goes into two properties, loginEmailMobileErrMessage and emailFieldErrorMessage, so the hint
  // about the address is worded alike in both.
  const enterEmail = say(words.enterEmail);
  // Fallback text, the DEFAULT_ERROR of both the login and the registration messages. It names no
  // cause and asks for another try, so it has to suit either form.
  const somethingWrong = say([
    'That didn’t work. Please try again in a moment.',
    'Das hat nicht geklappt. Bitte versuchen Sie es gleich noch einmal.',
    'Dat is niet gelukt. Probeer het zo nog eens.',
    'Cela n’a pas fonctionné. Réessayez dans un instant.',
    'Det lykkedes ikke. Prøv igen om lidt.',
  ]);
  // The NETWORK_ERROR of both message tables. It points to the reader's connection, unlike the
  // fallback above, which only asks to wait a moment.
  const noNetwork = say([
    'We can’t reach our server. Please check your connection.',
    'Wir erreichen unseren Server nicht. Bitte prüfen Sie Ihre Verbindung.',
    'We kunnen onze server niet bereiken. Controleer je verbinding.',
    'Notre serveur est injoignable. Vérifiez votre connexion.',
    'Vi kan ikke få fat i vores server. Tjek din forbindelse.',
  ]);
  // Stands under INVALID_IDENTITY and INVALID_USERNAME_OR_PASSWORD. The second is the code that
  // signIn in session.ts throws both for an unknown address and for a wrong password, so the text
  // asks to check both and must not say which of the two was wrong.
  const wrong = say([
    'Your e-mail address and password don’t match. Please check both.',
    'E-Mail-Adresse und Passwort passen nicht zusammen. Bitte prüfen Sie beides.',
    'Je e-mailadres en wachtwoord horen niet bij elkaar. Controleer ze allebei.',
    'L’adresse e-mail et le mot de passe ne correspondent pas. Vérifiez les deux.',
    'E-mailadresse og adgangskode passer ikke sammen. Tjek begge dele.',
  ]);
  // The CAPTCHA_REQUIRED text of both message tables. It has to make sense before a login as well
  // as before a registration, so it mentions neither.
  const noRobot = say([
    'Please show us first that you’re not a robot.',
    'Bitte zeigen Sie uns zuerst, dass Sie kein Roboter sind.',
    'Laat ons eerst zien dat je geen robot bent.',
    'Montrez-nous d’abord que vous n’êtes pas un robot.',
    'Vis os først, at du ikke er en robot.',
  ]);
  // Label of the guest's number field, taken from the shared words. The field that repeats the
  // number has a label of its own below.
  const mobile = say(words.mobile);
  // The order of the properties counts where objects are spread in. Properties written after
  // formTexts replace any of the same name from it, and biometricOffer replaces those above it but
  // gives way to those below, such as securitySettings. In loginErrorMessages the keys are error
  // codes: ACCOUNT_LOCKED and PASSWORD_RESET_REQUIRED are spelled as signIn in session.ts throws
  // them, so renaming one means changing both places. registerErrorMessages is a table of its own
  // because only a registration can meet an address that already has an account.
  return page(say(['Log in', 'Anmelden', 'Inloggen', 'Connexion', 'Log ind']), [
    component('loginmodule', {
      ...formTexts(about),
      loginHeading: say([
        'Welcome back',
        'Willkommen zurück',
        'Welkom terug',
        'Heureux de vous revoir',
        'Velkommen tilbage',
      ]),
      loginEmailAddressLabel: say(words.email),
      loginEmailAddressPlaceholder: say([
        'Your e-mail address',
        'Ihre E-Mail-Adresse',
        'Je e-mailadres',
        'Votre adresse e-mail',
        'Din e-mailadresse',
      ]),
      loginPasswordLabel: say(words.password),
      loginEmailMobileErrMessage: enterEmail,
      emailFieldErrorMessage: enterEmail,
      passwordFieldErrorMessage: say([
        'Please enter your password.',
        'Bitte geben Sie Ihr Passwort ein.',
        'Vul je wachtwoord in.',
        'Saisissez votre mot de passe.',
        'Indtast din adgangskode.',
      ]),
      errorPasswordPatternMinMsg: '',
      loginForgotPassWordmsg: say([
        'Forgot your password?',
        'Passwort vergessen?',
        'Wachtwoord vergeten?',
        'Mot de passe oublié ?',
        'Glemt adgangskoden?',
      ]),
      loginResetLinkTextLabel: say([
        'Reset it',
        'Zurücksetzen',
        'Stel opnieuw in',
        'Réinitialiser',
        'Nulstil den',
      ]),
      loginButton: say(['Log in', 'Anmelden', 'Inloggen', 'Se connecter', 'Log ind']),
      extraBlockLoginText: say(['New here?', 'Neu hier?', 'Nieuw hier?', 'Nouveau ici ?', 'Ny her?']),
      extraBlockLoginLinkText: say([
        'Create an account',
        'Konto anlegen',
        'Maak een account',
        'Créer un compte',
        'Opret en konto',
      ]),

      guestTabLabel: say(['Guest', 'Als Gast', 'Als gast', 'Invité', 'Gæst']),
      loginTabLabel: say(['Log in', 'Anmelden', 'Inloggen', 'Connexion', 'Log ind']),
      guestEmailAddressLabel: say(words.email),
      guestMobileNumberLabel: mobile,
      guestMobileNumberConfirmLabel: say([
        'Repeat the mobile number',
        'Handynummer wiederholen',
        'Herhaal het mobiele nummer',
        'Répétez le numéro de mobile',
        'Gentag mobilnummeret',
      ]),
      validMobileNumberErrorMessage: say(words.enterMobile),
      mobileNumberFieldPattern: say([
        'This isn’t a complete mobile number.',
        'Das ist keine vollständige Handynummer.',
        'Dit is geen volledig mobiel nummer.',
        'Ce numéro de mobile n’est pas complet.',
        'Det er ikke et helt mobilnummer.',
      ]),
      mobileNumberNotMatchErrorMessage: say([
        'The two numbers are different.',
        'Die beiden Nummern sind verschieden.',
        'De twee nummers zijn niet gelijk.',
        'Les deux numéros sont différents.',
        'De to numre er ikke ens.',
      ]),
      guestContinueLabel: say([
        'Continue as a guest',
        'Als Gast fortfahren',
        'Ga verder als gast',
        'Continuer comme invité',
        'Fortsæt som gæst',
      ]),
      extraBlockGuestText: say([
        'Want to see your usage, too?',
        'Möchten Sie auch Ihren Verbrauch sehen?',
        'Wil je ook je verbruik zien?',
        'Envie de suivre votre consommation ?',
        'Vil du også se dit forbrug?',
      ]),
      extraBlockGuestLinkText: say([
        'Create an account',
        'Konto anlegen',
        'Maak een account',
        'Créer un compte',
        'Opret en konto',
      ]),

      ...biometricOffer(about),
      securitySettings: {
        faceIDText: say([
          'Log in with Face ID',
          'Mit Face ID anmelden',
          'Inloggen met Face ID',
          'Se connecter avec Face ID',
          'Log ind med Face ID',
        ]),
        touchIDText: say([
          'Log in with Touch ID',
          'Mit Touch ID anmelden',
          'Inloggen met Touch ID',
          'Se connecter avec Touch ID',
          'Log ind med Touch ID',
        ]),
        biometricText: say([
          'Log in with fingerprint or face',
          'Mit Fingerabdruck oder Gesicht anmelden',
          'Inloggen met vingerafdruk of gezicht',
          'Se connecter avec l’empreinte ou le visage',
          'Log ind med fingeraftryk eller ansigt',
        ]),
        biometricFailErrorWithRetry: say([
          'We didn’t recognise you. Please try again.',
          'Wir haben Sie nicht erkannt. Bitte versuchen Sie es noch einmal.',
          'We herkenden je niet. Probeer het opnieuw.',
          'Nous ne vous avons pas reconnu. Réessayez.',
          'Vi kunne ikke genkende dig. Prøv igen.',
        ]),
        biometricFailErrorWithoutRetry: say([
          'Please log in with your password this time.',
          'Bitte melden Sie sich diesmal mit Ihrem Passwort an.',
          'Log deze keer in met je wachtwoord.',
          'Connectez-vous cette fois avec votre mot de passe.',
          'Log ind med din adgangskode denne gang.',
        ]),
      },
      resetPasswordSuccessPopupTitle: say([
        'Your new password is set',
        'Ihr neues Passwort gilt',
        'Je nieuwe wachtwoord is ingesteld',
        'Votre nouveau mot de passe est prêt',
        'Din nye adgangskode er klar',
      ]),
      resetPasswordSuccessPopupDesc: say([
        'Log in with it now.',
        'Melden Sie sich jetzt damit an.',
        'Log er nu mee in.',
        'Connectez-vous avec celui-ci.',
        'Log ind med den nu.',
      ]),
      loginErrorMessages: {
        DEFAULT_ERROR: somethingWrong,
        NETWORK_ERROR: noNetwork,
        INVALID_IDENTITY: wrong,
        INVALID_USERNAME_OR_PASSWORD: wrong,
        CAPTCHA_REQUIRED: noRobot,
        PASSWORD_RESET_REQUIRED: say([
          'Please choose a new password to go on.',
          'Bitte wählen Sie ein neues Passwort, um weiterzumachen.',
          'Kies een nieuw wachtwoord om verder te gaan.',
          'Choisissez un nouveau mot de passe pour continuer.',
          'Vælg en ny adgangskode for at fortsætte.',
        ]),
        ACCOUNT_LOCKED: say([
          'Your account is locked after several tries. Reset your password to open it again.',
          'Nach mehreren Versuchen ist Ihr Konto gesperrt. Setzen Sie Ihr Passwort zurück, um es zu öffnen.',
          'Je account is na een paar pogingen geblokkeerd. Stel je wachtwoord opnieuw in om het te openen.',
          'Votre compte est bloqué après plusieurs tentatives. Réinitialisez votre mot de passe pour le rouvrir.',
          'Din konto er låst efter flere forsøg. Nulstil din adgangskode for at åbne den igen.',
        ]),
      },
      registerErrorMessages: {
        DEFAULT_ERROR: somethingWrong,
        NETWORK_ERROR: noNetwork,
        CAPTCHA_REQUIRED: noRobot,
        CUSTOMER_ALREADY_EXISTS: say([
          'This e-mail address already has an account. Log in with it.',
          'Zu dieser E-Mail-Adresse gibt es schon ein Konto. Melden Sie sich damit an.',
          'Dit e-mailadres heeft al een account. Log ermee in.',
          'Cette adresse e-mail a déjà un compte. Connectez-vous.',
          'Der findes allerede en konto med denne e-mailadresse. Log ind med den.',
        ]),
      },
    }),
  ]);
};

/**
 * Puts two components on one page: the registration form, which is the same 'loginmodule' as on
 * the login page but filled with other properties, and below it an offer to order a SIM for
 * readers who have none. Both let the reader choose a country, but each gets its own kind of list:
 * the form takes names, calling codes and flags from countryList, the offer takes codes with a
 * link for each language.
 */
const register = (about: PageContext) => {
  // As in login, about stays whole for formTexts, while countryList would be content with say
  // alone.
  const { say } = about;
  // Placeholder of both country choices, the one in the form and the one in the SIM offer, so they
  // ask in the same words.
  const chooseCountry = say([
    'Choose your country',
    'Wählen Sie Ihr Land',
    'Kies je land',
    'Choisissez votre pays',
    'Vælg dit land',
  ]);
  // The text of the confirmation popup keeps its {0} in all five languages; say only picks the
  // language, and the chosen country is put in later, so a translation without {0} would never
  // name it. The SIM offer's list crosses every country with every language, 5 times 5, which
  // makes 25 links. A link depends on the language alone: the German entry under GB and the one
  // under DE lead to the same address. The key code means a country in the outer objects and a
  // language in the inner ones.
  return page(
    say(['Create an account', 'Konto anlegen', 'Account maken', 'Créer un compte', 'Opret konto']),
    [
      component('loginmodule', {
        ...formTexts(about),
        registerSubHeading: say([
          'Takes a minute',
          'Dauert eine Minute',
          'Duurt een minuutje',
          'Une minute suffit',
          'Det tager et minut',
        ]),
        registerHeading: say([
          'Create your account',
          'Legen Sie Ihr Konto an',
          'Maak je account',
          'Créez votre compte',
          'Opret din konto',
        ]),
        registrationEmailAddressPlaceholder: say([
          'name@example.com',
          'name@example.com',
          'naam@example.com',
          'nom@example.com',
          'navn@example.com',
        ]),
        // The form shows it under an empty e-mail address.
        passwordFieldErrorMessage: say(words.enterEmail),
        exitingUserErrorMsg: say([
          'You already have an account with this address. Log in instead.',
          'Mit dieser Adresse haben Sie schon ein Konto. Melden Sie sich einfach an.',
          'Je hebt al een account met dit adres. Log gewoon in.',
          'Vous avez déjà un compte avec cette adresse. Connectez-vous.',
          'Du har allerede en konto med denne adresse. Log ind i stedet.',
        ]),
        countryLabel: say([
          'Country of your SIM',
          'Land Ihrer SIM-Karte',
          'Land van je simkaart',
          'Pays de votre carte SIM',
          'Dit SIM-korts land',
        ]),
        countryPlaceholder: chooseCountry,
        countryList: countryList(about),
        registrationPassword: say(words.password),
        registrationConfirmPassword: say([
          'Repeat the password',
          'Passwort wiederholen',
          'Herhaal het wachtwoord',
          'Répétez le mot de passe',
          'Gentag adgangskoden',
        ]),
        confirmPasswordPlaceholder: say([
          'The same once more',
          'Noch einmal dasselbe',
          'Nog een keer hetzelfde',
          'Le même encore une fois',
          'Den samme igen',
        ]),
        registrationCtaLabel: say([
          'Create account',
          'Konto anlegen',
          'Account maken',
          'Créer mon compte',
          'Opret konto',
        ]),
        registerPopupHeading: say([
          'Is this right?',
          'Stimmt das so?',
          'Klopt dit?',
          'C’est bien cela ?',
          'Er det rigtigt?',
        ]),
        registerPopupDescription: `<p>${say(['Country of your account: <b>{0}</b>. You can’t change it later.', 'Land Ihres Kontos: <b>{0}</b>. Sie können es später nicht ändern.', 'Je account hoort dan bij <b>{0}</b>. Het land kun je later niet wijzigen.', 'Votre compte sera rattaché au pays suivant : <b>{0}</b>. Vous ne pourrez plus le changer.', 'Din kontos land: <b>{0}</b>. Du kan ikke ændre det senere.'])}</p>`,
        registerPopupContinueLabel: say([
          'Yes, go on',
          'Ja, weiter',
          'Ja, ga verder',
          'Oui, continuer',
          'Ja, fortsæt',
        ]),
        registerPopupCancelLabel: say(['Change it', 'Ändern', 'Wijzigen', 'Modifier', 'Ret']),
      }),
      component('app/inapppurchase', {
        title: say([
          'No SIM yet?',
          'Noch keine SIM-Karte?',
          'Nog geen simkaart?',
          'Pas encore de carte SIM ?',
          'Intet SIM-kort endnu?',
        ]),
        description: say([
          'Order one for free. It’s with you in two working days.',
          'Bestellen Sie kostenlos eine. In zwei Werktagen ist sie bei Ihnen.',
          'Bestel er gratis een. Binnen twee werkdagen heb je hem.',
          'Commandez-en une gratuitement. Vous la recevez en deux jours ouvrés.',
          'Bestil et gratis. Du har det om to hverdage.',
        ]),
        dropdownPlaceholder: chooseCountry,
        dropdownHeading: say(words.country),
        planCTA: say(['Order a SIM', 'SIM bestellen', 'Bestel simkaart', 'Commander', 'Bestil SIM-kort']),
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
