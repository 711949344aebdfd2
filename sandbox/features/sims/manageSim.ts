/*
 * Builds a single page whose content is nearly all settings for one dashboard component: labels,
 * icons, links and switches. The page context supplies the language and the country. Germany gets
 * its own shape of replacement link, and the Netherlands turns on the swap from web information
 * and the radio variant of the number switch. No account is read here: where a number, a count or
 * a PUK belongs, the text holds {0} instead.
 */
import type { PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import { icon } from '../pictures/pictures';
import { link, linkValue } from '../site/sitemap';
import { words } from '../site/words';

/** The numbers of an account: adding, replacing, blocking and removing one. */
export const manageSim = (about: PageContext) => {
  // Use say for one list of texts and sayAll for an object in which every field is such a list.
  // Finished strings, flags, icons and nested objects therefore stand outside the sayAll groups,
  // and a nested object that needs translating, such as the confirmation modal, has a sayAll of
  // its own. The entries taken from words are lists as well and go through the same two functions.
  const { country, say, sayAll } = about;
  // Each list on this page runs English, German, Dutch, French, Danish. All five are strings, so
  // the compiler can't notice two that have changed places; the wrong readers would simply get
  // them. This title is the page's own, and the component inside has a longer one.
  const title = say(['My SIMs', 'Meine SIMs', 'Mijn simkaarten', 'Mes SIM', 'Mine SIM-kort']);
  // Germany sells a replacement through the checkout, and its link has other field names.
  const enableManageSim = country === 'DE';
  // Called once for the SIM and once for the eSIM, with a text that is translated already; both
  // links lead to the same simSwap entry. For Germany the result has appText, appLink and
  // appNavigationCategory, for the other countries text, link and appNavigationType, with the same
  // values behind them. The flag that picks the shape is also sent to the component as
  // enableManageSim, so the two have to change together: a German link under a flag that is off
  // would have its fields under the wrong names.
  const replace = (text: string) =>
    enableManageSim
      ? { appText: text, appLink: link(about, 'simSwap'), appNavigationCategory: linkValue('simSwap') }
      : { text, link: link(about, 'simSwap'), appNavigationType: linkValue('simSwap') };
  // Every translation has to keep its {0}, though it may stand wherever the grammar wants it, as
  // in 'Le {0} fonctionne toujours'. Where a text needs a paragraph around it, the tag is either
  // put around the result of say or written into each language, so look which of the two a field
  // does before adding one. The contact button carries a link and an app target, both from the
  // sitemap entry contact. After a block, successLink leads to a fixed path under the current
  // language, which doesn't come from the sitemap and won't follow a change there.
  return page(title, [
    component('dashboard/managesim', {
      title: say([
        'Your numbers and SIMs',
        'Ihre Nummern und SIMs',
        'Je nummers en simkaarten',
        'Vos numéros et cartes SIM',
        'Dine numre og SIM-kort',
      ]),
      variant: 'primary',
      ...sayAll({
        linkedSimDesc: [
          'Numbers on your account: {0}',
          'Nummern in Ihrem Konto: {0}',
          'Nummers in je account: {0}',
          'Numéros sur votre compte : {0}',
          'Numre på din konto: {0}',
        ],
        maxCountWarnMessage: [
          'Your account is full. Remove a number to add another.',
          'Ihr Konto ist voll. Entfernen Sie eine Nummer, um eine andere hinzuzufügen.',
          'Je account is vol. Verwijder een nummer om een ander toe te voegen.',
          'Votre compte est complet. Retirez un numéro pour en ajouter un autre.',
          'Din konto er fuld. Fjern et nummer for at tilføje et andet.',
        ],
        attachNewSim: words.addNumber,
        activeMonthPlanLabel: [
          'This number has a plan.',
          'Diese Nummer hat einen Tarif.',
          'Dit nummer heeft een bundel.',
          'Ce numéro a un forfait.',
          'Dette nummer har en pakke.',
        ],
        delinkLabel: [
          'Remove this number',
          'Diese Nummer entfernen',
          'Verwijder dit nummer',
          'Retirer ce numéro',
          'Fjern dette nummer',
        ],
        delinkConfirmationMsg: [
          '{0} keeps working, but you no longer see it here.',
          '{0} funktioniert weiter, aber Sie sehen die Nummer hier nicht mehr.',
          '{0} blijft werken, maar je ziet het hier niet meer.',
          'Le {0} fonctionne toujours, mais n’apparaît plus ici.',
          '{0} virker stadig, men vises ikke her.',
        ],
        ctaContinueLabel: words.remove,
        pukCodeLabel: [
          'Show my PUK',
          'Meine PUK anzeigen',
          'Toon mijn pukcode',
          'Afficher mon code PUK',
          'Vis min PUK-kode',
        ],
        pukCodeText: [
          'Your PUK: {0}',
          'Ihre PUK: {0}',
          'Je pukcode: {0}',
          'Votre code PUK : {0}',
          'Din PUK-kode: {0}',
        ],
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
        clickHereLabel: words.resend,
        toResendLabel: ['.', '.', '.', '.', '.'],
      }),
      sim: { icon: icon('sim') },
      esim: { icon: icon('esim') },
      enableManageSim,
      replaceSim: replace(
        say([
          'Replace this SIM',
          'Diese SIM ersetzen',
          'Vervang deze simkaart',
          'Remplacer cette SIM',
          'Udskift dette SIM-kort',
        ]),
      ),
      replaceEsim: replace(
        say([
          'Replace this eSIM',
          'Diese eSIM ersetzen',
          'Vervang deze eSIM',
          'Remplacer cette eSIM',
          'Udskift dette eSIM',
        ]),
      ),
      enableSimSwapFromWebInfo: country === 'NL',
      simSwap: sayAll({
        appText: [
          'Need a new SIM?',
          'Brauchen Sie eine neue SIM?',
          'Nieuwe simkaart nodig?',
          'Besoin d’une nouvelle SIM ?',
          'Brug for et nyt SIM-kort?',
        ],
        appDescription: [
          '<p>Our team sends you one, and you keep your number.</p>',
          '<p>Unser Team schickt Ihnen eine, und Sie behalten Ihre Nummer.</p>',
          '<p>Ons team stuurt je er een, en je houdt je nummer.</p>',
          '<p>Notre équipe vous en envoie une, et vous gardez votre numéro.</p>',
          '<p>Vores team sender dig et, og du beholder dit nummer.</p>',
        ],
      }),
      msisdnSwitch: {
        variant: country === 'NL' ? 'radio' : '',
        blockedLabel: say(words.blocked),
        blockedDescription: `<p>${say([
          'This number can’t make calls or use data.',
          'Diese Nummer kann weder telefonieren noch surfen.',
          'Dit nummer kan niet bellen of internetten.',
          'Ce numéro ne peut ni appeler ni utiliser internet.',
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
            'Block a lost SIM',
            'Verlorene SIM sperren',
            'Verloren simkaart blokkeren',
            'Bloquer une SIM perdue',
            'Spær et mistet SIM-kort',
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
              'Vil du spærre SIM-kortet?',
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
