/*
 * Builds the one page on which customers look after the numbers of their account, in five
 * languages and for several countries. It first prepares the title and the replacement link, then
 * passes a single component its texts, icons and settings, with the blocking dialogue nested
 * inside. Wording is picked through the page context, so the same function serves each language.
 * After a successful block the customer leaves for a page that `simPages` registers under its own
 * path.
 */
import type { PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import { icon } from '../pictures/pictures';
import { link, linkValue } from '../sitemap';
import { words } from '../words';

/** The numbers of an account: adding, replacing, blocking and removing one. */
export const manageSim = (about: PageContext) => {
  // `say` takes one list of translations and `sayAll` an object of such lists. The order within a
  // list is fixed: English, German, Dutch, French, Danish. A new text needs its five entries in
  // that order, because a swapped pair would still compile and show the wrong language. The two
  // functions are pulled off `about` and called bare, so they must work without `this`. The
  // replacement text is chosen once and used for both `text` and `appText`, which keeps the two
  // labels the same.
  const { country, say, sayAll } = about;
  const title = say(['Your SIMs', 'Ihre SIM-Karten', 'Je simkaarten', 'Vos cartes SIM', 'Dine SIM-kort']);
  const replaceText = say(['Get a new one', 'Ersetzen', 'Vervangen', 'Remplacer', 'Få et nyt']);
  const replace = {
    appText: replaceText,
    appLink: link(about, 'simSwap'),
    appNavigationCategory: linkValue('simSwap'),
    text: replaceText,
    link: link(about, 'simSwap'),
    appNavigationType: linkValue('simSwap'),
  };
  // The results of `sayAll` are spread into the surrounding object, so a key added there must not
  // repeat one set beside it, or the later one wins. `replace` is passed for both the SIM and the
  // eSIM as the same object, so changing one at run time would change the other. Only the country
  // DE gets the `radio` variant of the switch; this depends on country, not on language. Each
  // translation of a text with `{0}` has to keep that mark, as the count, the PUK and the blocked
  // number are not filled in here.
  return page(title, [
    component('dashboard/managesim', {
      title,
      variant: 'primary',
      ...sayAll({
        linkedSimDesc: [
          'You have {0}. Add another whenever you like.',
          'Sie haben {0}. Eine weitere geht immer.',
          'Je hebt er {0}. Je kunt er altijd een toevoegen.',
          'Vous en avez {0}. Ajoutez-en quand vous voulez.',
          'Du har {0}. Tilføj flere, når du har lyst.',
        ],
        maxCountWarnMessage: [
          'Your account is full.',
          'Ihr Konto ist voll.',
          'Je account is vol.',
          'Votre compte est plein.',
          'Din konto er fuld.',
        ],
        attachNewSim: words.addNumber,
        activeMonthPlanLabel: [
          'Plan is running',
          'Tarif läuft',
          'Bundel loopt',
          'Forfait en cours',
          'Pakken kører',
        ],
        delinkLabel: words.remove,
        delinkConfirmationMsg: [
          'The number keeps working, but you no longer see it here.',
          'Die Nummer funktioniert weiter, aber Sie sehen sie hier nicht mehr.',
          'Het nummer blijft werken, maar je ziet het hier niet meer.',
          'Le numéro fonctionne toujours, mais n’apparaît plus ici.',
          'Nummeret virker stadig, men vises ikke her.',
        ],
        ctaContinueLabel: words.next,
        pukCodeLabel: [
          'Forgot your PIN?',
          'PIN vergessen?',
          'Pincode vergeten?',
          'PIN oublié ?',
          'Glemt din PIN?',
        ],
        pukCodeText: ['PUK: {0}', 'PUK: {0}', 'Pukcode: {0}', 'PUK : {0}', 'PUK: {0}'],
        confirmationEmailLabel: [
          'We’ve sent you an e-mail',
          'Wir haben Ihnen eine E-Mail geschickt',
          'We hebben je een e-mail gestuurd',
          'Nous vous avons envoyé un e-mail',
          'Vi har sendt dig en e-mail',
        ],
        followLinkLabel: [
          'Its link removes the number.',
          'Der Link darin entfernt die Nummer.',
          'De link erin verwijdert het nummer.',
          'Son lien retire le numéro.',
          'Linket i den fjerner nummeret.',
        ],
        mailNotReceivedLabel: [
          'No e-mail?',
          'Keine E-Mail?',
          'Geen e-mail?',
          'Pas d’e-mail ?',
          'Ingen e-mail?',
        ],
        clickHereLabel: ['Send it', 'Noch einmal', 'Stuur hem', 'Renvoyez-le', 'Send den'],
        toResendLabel: ['again', 'senden', 'opnieuw', 'encore une fois', 'igen'],
      }),
      sim: { icon: icon('sim') },
      esim: { icon: icon('esim') },
      enableManageSim: true,
      replaceSim: replace,
      replaceEsim: replace,
      msisdnSwitch: {
        variant: country === 'DE' ? 'radio' : '',
        blockedLabel: say(words.blocked),
        blockedDescription: `<p>${say([
          'This number can’t call or surf.',
          'Diese Nummer kann weder telefonieren noch surfen.',
          'Dit nummer kan niet bellen of internetten.',
          'Ce numéro ne peut ni appeler ni naviguer.',
          'Nummeret kan hverken ringe eller bruge data.',
        ])}</p>`,
      },
      simCardBlock: {
        enable: true,
        infoMessage: `<p>${say([
          '{0} is blocked. Nobody can use it.',
          '{0} ist gesperrt. Niemand kann sie nutzen.',
          '{0} is geblokkeerd. Niemand kan het gebruiken.',
          '{0} est bloqué. Personne ne peut l’utiliser.',
          '{0} er spærret. Ingen kan bruge det.',
        ])}</p>`,
        ...sayAll({
          blockedLabel: words.blocked,
          blockCtaLabel: [
            'Lost? Block it',
            'Verloren? Sperren',
            'Kwijt? Blokkeren',
            'Perdue ? Bloquer',
            'Væk? Spær det',
          ],
        }),
        customerServiceCta: {
          label: say(words.contactUs),
          link: link(about, 'contact'),
          appNavigationLink: linkValue('contact'),
        },
        confirmationModal: {
          ...sayAll({
            title: [
              'Block this SIM?',
              'Diese SIM sperren?',
              'Deze simkaart blokkeren?',
              'Bloquer cette SIM ?',
              'Spærre SIM-kortet?',
            ],
            description: [
              '<p>It stops at once. Our team can wake it up again.</p>',
              '<p>Sie funktioniert sofort nicht mehr. Unser Team kann sie wieder aktivieren.</p>',
              '<p>Hij stopt meteen. Ons team kan hem weer activeren.</p>',
              '<p>Elle s’arrête aussitôt. Notre équipe peut la réactiver.</p>',
              '<p>Det stopper med det samme. Vores team kan åbne det igen.</p>',
            ],
            confirmLabel: ['Block it', 'Sperren', 'Blokkeren', 'Bloquer', 'Spær det'],
            cancelLabel: words.cancel,
          }),
          successLink: `/${about.language}/roveriri/manage-sim/blocked.html`,
        },
      },
    }),
  ]);
};
