/*
 * Gathers the pages about SIMs into one feature, keyed by their address. Most come as ready maps
 * from the modules for replacing, ordering, registering and moving, and are spread into one
 * object; the confirmation of a blocked SIM is built here. If two maps share an address, the one
 * spread later wins without any error, so the addresses have to differ.
 */
import type { Feature, PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import { esimMigration } from '../simReplacement/esimMigration';
import { portInPages } from '../simReplacement/portIn';
import { replacementPages } from '../simReplacement/replacement';
import { link, linkValue, sitemap } from '../site/sitemap';
import { words } from '../site/words';
import { freeMigration } from './freeMigration';
import { frenchRegistration } from './frenchRegistration';
import { manageSim } from './manageSim';
import { newSimPages } from './newSim';

/**
 * Runs for each request, because its texts and links depend on the language in `about`. `sayAll`
 * keeps the keys of the object it is given, so those keys are the very property names that the
 * component receives and can't be renamed freely. The contact button carries two targets: a web
 * address and a separate value for navigation in the app.
 */
const blocked = (about: PageContext) =>
  page(about.say(['Blocked', 'Gesperrt', 'Geblokkeerd', 'Bloquée', 'Spærret']), [
    component('confirmationmessage', {
      ...about.sayAll({
        orderIdTitle: [
          'Your SIM is blocked',
          'Ihre SIM ist gesperrt',
          'Je simkaart is geblokkeerd',
          'Votre SIM est bloquée',
          'Dit SIM-kort er spærret',
        ],
        orderIdSubtitle: [
          'Nobody can use your SIM now. Order a new one, and keep your number.',
          'Niemand kann Ihre SIM jetzt nutzen. Bestellen Sie eine neue und behalten Sie Ihre Nummer.',
          'Niemand kan je simkaart nu gebruiken. Bestel een nieuwe en houd je nummer.',
          'Personne ne peut utiliser votre SIM. Commandez-en une autre et gardez votre numéro.',
          'Ingen kan bruge dit SIM-kort nu. Bestil et nyt, og behold dit nummer.',
        ],
        dashboardButtonLabel: [
          'Back to my SIM',
          'Zurück zu meiner SIM',
          'Terug naar mijn simkaart',
          'Retour à ma SIM',
          'Tilbage til mit SIM-kort',
        ],
      }),
      customerServiceCta: {
        label: about.say(words.contactUs),
        link: link(about, 'contact'),
        appNavigationLink: linkValue('contact'),
      },
    }),
  ]);

/** SIMs: ordering, registering, managing and replacing them, and bringing a number. */
export const simPages: Feature = {
  pages: {
    [sitemap.manageSim[0]]: manageSim,
    'roveriri/manage-sim/blocked': blocked,
    ...replacementPages,
    ...newSimPages,
    ...frenchRegistration,
    ...freeMigration,
    ...esimMigration,
    ...portInPages,
  },
};
