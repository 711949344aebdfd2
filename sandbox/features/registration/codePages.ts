/*
 * Builds the content of five pages for passwords and codes, each by a function of the PageContext
 * that the pages map ties to a path. Texts stand in lists in one fixed order: English, German,
 * Dutch, French, Danish. about.say turns one list into one text, and about.sayAll does so for a
 * whole object under the same keys, so a list in another order would show the wrong language.
 * codeForm is exported and spreads fields last, so a caller's entry replaces a default of the same
 * name; verifyChange passes none and gets the defaults.
 */
import type { ContentNode, Feature, PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import { countryList } from '../signIn/startPages';
import { words } from '../site/words';

/**
 * Shared by createPassword, for a PIN of the wrong length, and codeForm, for missing digits, so a
 * new wording shows up in both. It names no number of digits, while the text in verifyNumber
 * speaks of five and would have to change along with the length of the code. The const assertion
 * keeps the list a read-only tuple of exactly five texts, one for each language; as a plain array
 * its type would no longer tell how many there are. A text added or dropped here changes that type
 * for both users.
 */
const digitsMissing = [
  'Please enter all digits of the code.',
  'Bitte geben Sie alle Ziffern des Codes ein.',
  'Vul alle cijfers van de code in.',
  'Saisissez tous les chiffres du code.',
  'Indtast alle kodens cifre.',
] as const;

/** The app takes the names by their place in the list. */
const pickerOrder = ['+49', '+45', '+33', '+31', '+44'];

/**
 * The first step of a reset, where the customer says who they are and asks for the code. The
 * country list is put into the order of pickerOrder by going through the calling codes and picking
 * the matching countries for each: from +44, +31 and +49 the result is +49, +31, +44. A country
 * whose code is missing from pickerOrder drops out, so a new country has to be added there too.
 * Two countries with one code would both stay, side by side. The description stands outside sayAll
 * because its text is wrapped in a paragraph after the language is chosen.
 */
const resetPassword = (about: PageContext) =>
  page(
    about.say([
      'New password',
      'Neues Passwort',
      'Nieuw wachtwoord',
      'Nouveau mot de passe',
      'Ny adgangskode',
    ]),
    [
      component('resetpassword', {
        ...about.sayAll({
          resetPwdTitle: [
            'Forgotten it? It happens.',
            'Vergessen? Kommt vor.',
            'Vergeten? Kan gebeuren.',
            'Oublié ? Ça arrive.',
            'Glemt den? Det sker.',
          ],
          resetPwdEmailLabel: words.email,
          resetPwdMobileLabel: words.mobile,
          countryLabel: words.country,
          countryPlaceHolder: ['Your country', 'Ihr Land', 'Je land', 'Votre pays', 'Dit land'],
          resetPwdButtonLabel: [
            'Send me a code',
            'Code senden',
            'Stuur me een code',
            'Recevoir un code',
            'Send mig en kode',
          ],
          resetPwdButtonCancelLabel: words.cancel,
          migrateToWSO2: [
            'For your safety, please choose a new password before you log in.',
            'Bitte wählen Sie zu Ihrer Sicherheit vor der Anmeldung ein neues Passwort.',
            'Kies voor je veiligheid een nieuw wachtwoord voordat je inlogt.',
            'Pour votre sécurité, choisissez un nouveau mot de passe avant de vous connecter.',
            'Vælg for en sikkerheds skyld en ny adgangskode, før du logger ind.',
          ],
        }),
        resetPwdDescription: `<p>${about.say([
          'Where should we send the code?',
          'Wohin sollen wir den Code schicken?',
          'Waar sturen we de code naartoe?',
          'Où envoyer le code ?',
          'Hvor skal vi sende koden hen?',
        ])}</p>`,
        countryList: pickerOrder.flatMap((code) =>
          countryList(about).filter(({ countryCallingCode }) => countryCallingCode === code),
        ),
      }),
    ],
  );

/**
 * The second step of a reset: the code and the new password are entered on one page, matching the
 * resetPassword mutation, which takes resetPin and newPassword in a single call. That mutation has
 * no field for the repeated password, so the second entry doesn't reach it as a value of its own.
 * The messages for a missing PIN and for one of the wrong length are separate keys with separate
 * texts. The words.codeSent text is used here as it is, whereas codeForm adds a {0} to it, so a
 * placeholder put into the shared text would turn up in both places.
 */
const createPassword = (about: PageContext) =>
  page(
    about.say([
      'New password',
      'Neues Passwort',
      'Nieuw wachtwoord',
      'Nouveau mot de passe',
      'Ny adgangskode',
    ]),
    [
      component('createnewpassword', {
        ...about.sayAll({
          compHeading: [
            'Choose a new password',
            'Wählen Sie ein neues Passwort',
            'Kies een nieuw wachtwoord',
            'Choisissez un nouveau mot de passe',
            'Vælg en ny adgangskode',
          ],
          compHeadingDescription: [
            'Then you can log in with it.',
            'Danach können Sie sich damit anmelden.',
            'Daarna kun je ermee inloggen.',
            'Vous vous connecterez ensuite avec celui-ci.',
            'Så kan du logge ind med den.',
          ],
          alertSuccessSuffixMsg: words.codeSent,
          frmLabelPin: words.code,
          pinRequiredValidationMsg: words.enterCode,
          pinLengthValidationMsg: digitsMissing,
          compResendPinText: words.resend,
          frmLabelNewPwd: [
            'New password',
            'Neues Passwort',
            'Nieuw wachtwoord',
            'Nouveau mot de passe',
            'Ny adgangskode',
          ],
          frmLabelReEnterNewPwd: [
            'Once more',
            'Noch einmal',
            'Nog een keer',
            'Encore une fois',
            'Én gang til',
          ],
          frmBtnPrimaryLabel: words.save,
        }),
      }),
    ],
  );

/**
 * For a customer who knows the current password, so it has no code field; the changePassword
 * mutation compares the old password instead and refuses a wrong one with INVALID_OLD_PASSWORD.
 * The texts sit in nested groups, frmFields and validationMessages, and not side by side as in
 * createPassword, so sayAll is called once for each group and the heading goes through say alone.
 * Moving a text out of its group changes the shape the component is given. The keys are part of
 * that shape as well, including the spelling of invalidOldPassowordMsg, and have to stay exactly
 * as they are.
 */
const changePassword = (about: PageContext) =>
  page(about.say(words.password), [
    component('user/changepassword', {
      changePasswordHeading: about.say([
        'Change your password',
        'Passwort ändern',
        'Wachtwoord wijzigen',
        'Changer le mot de passe',
        'Skift adgangskode',
      ]),
      frmFields: about.sayAll({
        oldPasswordLabel: [
          'Current password',
          'Jetziges Passwort',
          'Huidig wachtwoord',
          'Mot de passe actuel',
          'Nuværende adgangskode',
        ],
        newPasswordLabel: [
          'New password',
          'Neues Passwort',
          'Nieuw wachtwoord',
          'Nouveau mot de passe',
          'Ny adgangskode',
        ],
        confirmNewPasswordLabel: [
          'Once more',
          'Noch einmal',
          'Nog een keer',
          'Encore une fois',
          'Én gang til',
        ],
        ctaButtonLabel: words.save,
        ctaCancelLabel: words.cancel,
      }),
      validationMessages: about.sayAll({
        invalidOldPassowordMsg: [
          'Your current password isn’t right.',
          'Ihr jetziges Passwort stimmt nicht.',
          'Je huidige wachtwoord klopt niet.',
          'Votre mot de passe actuel est incorrect.',
          'Din nuværende adgangskode er forkert.',
        ],
      }),
    }),
  ]);

/** Linking a number to the account with a code that is sent to it. */
const verifyNumber = (about: PageContext) =>
  page(about.say(['Your number', 'Ihre Nummer', 'Je nummer', 'Votre numéro', 'Dit nummer']), [
    component('verifymobile', {
      ...about.sayAll({
        heading: [
          'Which number is yours?',
          'Welche Nummer ist Ihre?',
          'Welk nummer is van jou?',
          'Quel est votre numéro ?',
          'Hvilket nummer er dit?',
        ],
        subHeading: [
          'Then you’ll see your plan and your credit here.',
          'Dann sehen Sie hier Ihren Tarif und Ihr Guthaben.',
          'Dan zie je hier je bundel en je tegoed.',
          'Vous verrez ici votre forfait et votre crédit.',
          'Så ser du din pakke og din saldo her.',
        ],
        enterValidOtpErrorMessage: [
          'Please enter the five digits from our message.',
          'Bitte geben Sie die fünf Ziffern aus unserer SMS ein.',
          'Vul de vijf cijfers uit onze sms in.',
          'Saisissez les cinq chiffres de notre SMS.',
          'Indtast de fem cifre fra vores sms.',
        ],
      }),
      successMessages: about.sayAll({ otpSentSuccessfullyMsg: words.codeSent }),
      validationMessages: about.sayAll({
        mobileRequiredMsg: words.enterMobile,
        mobileInValidMsg: words.wrongMobile,
      }),
      frmFields: about.sayAll({
        emailLabel: words.email,
        countryLabel: words.country,
        mobileLabel: words.mobile,
        ctaEditMobileLabel: [
          'Another number',
          'Andere Nummer',
          'Ander nummer',
          'Autre numéro',
          'Et andet nummer',
        ],
        verifyCodeLabel: words.code,
        ctaResendVerificationLabel: words.resend,
        buttonCTALabel: [
          'Send me a code',
          'Code senden',
          'Stuur me een code',
          'Recevoir un code',
          'Send mig en kode',
        ],
        ctaContinueLabel: words.next,
        bridgeLabel: ['or', 'oder', 'of', 'ou', 'eller'],
        logoutCTALabel: ['Log out', 'Abmelden', 'Uitloggen', 'Se déconnecter', 'Log ud'],
        ctaSkipLabel: [
          'Look around first',
          'Erst einmal umsehen',
          'Eerst rondkijken',
          'Découvrir d’abord',
          'Kig rundt først',
        ],
      }),
      sendSMSOtpErrorMessages: about.sayAll({
        CONFLICTING_CUSTOMER_FOUND: [
          'This number belongs to another account.',
          'Diese Nummer gehört zu einem anderen Konto.',
          'Dit nummer hoort bij een ander account.',
          'Ce numéro appartient à un autre compte.',
          'Nummeret hører til en anden konto.',
        ],
        MSISDN_ALREADY_USED_EMAIL: [
          'This number belongs to another account: {0}',
          'Diese Nummer gehört zu einem anderen Konto: {0}',
          'Dit nummer hoort bij een ander account: {0}',
          'Ce numéro appartient à un autre compte : {0}',
          'Nummeret hører til en anden konto: {0}',
        ],
        ENTER_VALID_MSISDN: words.wrongMobile,
        EXPIRED_MSISDN: [
          'This number has expired. Our team can reactivate it.',
          'Diese Nummer ist abgelaufen. Unser Team kann sie wieder aktivieren.',
          'Dit nummer is verlopen. Onze klantenservice kan het weer activeren.',
          'Ce numéro a expiré. Notre équipe peut le réactiver.',
          'Nummeret er udløbet. Kundeservice kan åbne det igen.',
        ],
        INACTIVE_MSISDN: [
          'Please activate your SIM first.',
          'Bitte aktivieren Sie zuerst Ihre SIM.',
          'Activeer eerst je simkaart.',
          'Activez d’abord votre carte SIM.',
          'Aktivér først dit SIM-kort.',
        ],
        PORTIN_IN_PROGRESS: [
          'This number is still moving to us. Please try again tomorrow.',
          'Diese Nummer zieht gerade zu uns um. Bitte versuchen Sie es morgen.',
          'Dit nummer is nog onderweg naar ons. Probeer het morgen opnieuw.',
          'Le transfert de ce numéro est en cours. Réessayez demain.',
          'Nummeret er på vej til os. Prøv igen i morgen.',
        ],
      }),
    }),
  ]);

/** Entering a code that was sent. */
export const codeForm = (about: PageContext, fields: ContentNode = {}) =>
  component('user/addresschangeotp', {
    ...about.sayAll({
      heading: ['Is that you?', 'Sind Sie es?', 'Ben jij het?', 'Est-ce bien vous ?', 'Er det dig?'],
      subHeading: [
        'We’ll send a code, so that nobody else can change your details.',
        'Wir schicken einen Code, damit niemand sonst Ihre Daten ändert.',
        'We sturen een code, zodat niemand anders je gegevens wijzigt.',
        'Nous envoyons un code pour que personne d’autre ne modifie vos données.',
        'Vi sender en kode, så ingen andre ændrer dine oplysninger.',
      ],
      enterCodeEmailLabel: words.codeSentByMail,
      simCardLabel: words.mobile,
      emailLabel: words.email,
      verifyCodeLabel: words.code,
      verifyCodePlaceholder: words.fiveDigits,
      resendVerifyCodeInLabel: [
        'Send it again in ',
        'Noch einmal senden in ',
        'Stuur opnieuw over ',
        'Renvoyer dans ',
        'Send igen om ',
      ],
      resendVerifyCodeLabel: words.resend,
      ctaContinueLabel: words.next,
      requiredErrorMessage: words.enterCode,
      digitsErrorMessage: digitsMissing,
      otpInvalidErrorMessage: words.wrongCode,
      otpExpiredErrorMessage: [
        'This code has expired. Ask for a new one.',
        'Dieser Code ist abgelaufen. Fordern Sie einen neuen an.',
        'Deze code is verlopen. Vraag een nieuwe aan.',
        'Ce code a expiré. Demandez-en un nouveau.',
        'Koden er udløbet. Bed om en ny.',
      ],
      exceededLimitLabel: words.tooMany,
      exceededLimitDesc: words.tryAgainIn,
    }),
    enterCodeLabel: `${about.say(words.codeSent)} {0}`,
    ...fields,
  });

/** The code that guards changes of address, settings and PUK. */
const verifyChange = (about: PageContext) =>
  page(
    about.say([
      'One quick check',
      'Eine kurze Prüfung',
      'Even controleren',
      'Une petite vérification',
      'Et hurtigt tjek',
    ]),
    [codeForm(about)],
  );

/** Passwords, and the codes that prove who asks. */
export const codePages: Feature = {
  pages: {
    'roveriri/login/reset-password': resetPassword,
    'roveriri/login/create-new-password': createPassword,
    'roveriri/login/change-password': changePassword,
    'roveriri/login/verify-registered-mobile': verifyNumber,
    'roveriri/address-verifcation': verifyChange,
  },
};
