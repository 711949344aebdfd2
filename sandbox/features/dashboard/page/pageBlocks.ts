import type { PageContext } from '@sandbox/core/feature';
import { component } from '@sandbox/core/pages';
import { link } from '@sandbox/features/site/sitemap';

/** The way to the plans, for dashboards that have little else to show. */
export const planButton = (about: PageContext) =>
  component('dashboard/stickycircle', {
    linkLabel: about.say(['See our plans', 'Voir nos forfaits']),
    linkPath: link(about, 'prepaid'),
    showUserType: [''],
    hideUserType: ['no_one'],
  });

/** What German customers find between their cards: a word from us, and reasons to stay. */
export const germanNotes = ({ say }: PageContext) => [
  component('text', {
    text: `<h3>${say(['Off on holiday?', 'Ab in den Urlaub?'])}</h3><p>${say([
      'In the EU you call and use data as you do at home. No switch to find, nothing to book.',
      'In der EU telefonieren und surfen Sie wie zu Hause. Sie müssen nichts einstellen und nichts buchen.',
    ])}</p>`,
    textalignment: 'left',
  }),
  component('uspdetailedlist', {
    uspList: [
      {
        id: '1',
        title: say(['Change your plan each month', 'Tarif jeden Monat wechselbar']),
        description: `<p>${say(['Up or down, here in the app.', 'Nach oben oder unten, hier in der App.'])}</p>`,
      },
      {
        id: '2',
        title: say(['Help from people', 'Persönliche Hilfe']),
        description: `<p>${say(['Every day, 8am to 10pm.', 'Täglich von 8 bis 22 Uhr.'])}</p>`,
      },
    ],
  }),
];
