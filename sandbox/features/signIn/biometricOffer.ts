/*
 * Builds the texts that offer sign-in without a password, one set for each kind of sensor. The
 * name of the sensor is put into the customer's language first and then set into the heading, so
 * iosFaceID in English reads "Log in with Face ID". Apart from the heading, the sets are alike.
 */
import type { PageContext } from '@sandbox/core/feature';
import type { Texts } from '@sandbox/core/texts';

/**
 * The keys become the keys of the result, so renaming one changes what the app has to look up.
 * Texts needs an entry for each language, hence the repeated brand names.
 */
const waysIn = {
  iosFaceID: ['Face ID', 'Face ID', 'Face ID', 'Face ID', 'Face ID'],
  iosTouchID: ['Touch ID', 'Touch ID', 'Touch ID', 'Touch ID', 'Touch ID'],
  androidTouchID: [
    'your fingerprint or face',
    'Fingerabdruck oder Gesicht',
    'je vingerafdruk of gezicht',
    'votre empreinte ou votre visage',
    'fingeraftryk eller ansigt',
  ],
} as const satisfies Record<string, Texts>;

/** What the login page says to a customer who could sign in without a password next time. */
export const biometricOffer = ({ say }: PageContext) =>
  Object.fromEntries(
    Object.entries<Texts>(waysIn).map(([kind, way]) => [
      kind,
      {
        biometricAuthHeading: say([
          `Log in with ${say(way)}`,
          `Anmelden mit ${say(way)}`,
          `Inloggen met ${say(way)}`,
          `Connexion avec ${say(way)}`,
          `Log ind med ${say(way)}`,
        ]),
        biometricAuthDescription: say([
          'Next time you’re in within a second, without your password.',
          'Beim nächsten Mal sind Sie in einer Sekunde drin, ganz ohne Passwort.',
          'De volgende keer ben je binnen een seconde binnen, zonder wachtwoord.',
          'La prochaine fois, vous entrez en une seconde, sans mot de passe.',
          'Næste gang er du inde på et sekund, uden adgangskode.',
        ]),
        biometricAuthContinueLabel: say(['Switch it on', 'Einschalten', 'Inschakelen', 'Activer', 'Slå til']),
        biometricAuthLaterLabel: say([
          'Maybe later',
          'Vielleicht später',
          'Misschien later',
          'Plus tard',
          'Måske senere',
        ]),
      },
    ]),
  );
