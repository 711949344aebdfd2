import type { Feature } from '@sandbox/core/feature';
import { outcomePage } from '../journey';
import { sitemap } from '../sitemap';
import { britishPages } from './britishPages';
import { frenchRegistration } from './frenchRegistration';
import { manageSim } from './manageSim';
import { newSimPages } from './newSim';
import { replacementPages } from './replacement';

/** SIMs: ordering, registering, managing and replacing them, and bringing a number. */
export const simPages: Feature = {
  pages: {
    [sitemap.manageSim[0]]: manageSim,
    'roveriri/manage-sim/blocked': outcomePage({
      title: ['Blocked', 'Gesperrt', 'Geblokkeerd', 'Bloquée', 'Spærret'],
      text: [
        'Nobody can use your SIM now. Order a new one, and keep your number.',
        'Niemand kann Ihre SIM jetzt nutzen. Bestellen Sie eine neue und behalten Sie Ihre Nummer.',
        'Niemand kan je simkaart nu gebruiken. Bestel een nieuwe en houd je nummer.',
        'Personne ne peut utiliser votre SIM. Commandez-en une autre et gardez votre numéro.',
        'Ingen kan bruge dit SIM-kort nu. Bestil et nyt, og behold dit nummer.',
      ],
      to: 'simSwap',
      button: [
        'Get a new SIM',
        'Neue SIM bestellen',
        'Nieuwe simkaart',
        'Nouvelle SIM',
        'Få et nyt SIM-kort',
      ],
    }),
    ...replacementPages,
    ...newSimPages,
    ...frenchRegistration,
    ...britishPages,
  },
};
