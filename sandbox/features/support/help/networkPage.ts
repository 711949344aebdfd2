/*
 * Builds a single page that tells customers about the move to another network: a picture with the
 * news, then what to do, a PDF leaflet and a link to help. The second block is one HTML string in
 * which heading, instruction and both link texts go through say one by one. They match in language
 * because they share the same context, which also goes to leafletAddress and link. Keep the tags
 * outside the translated texts, so that a translation can't break the markup.
 */
import type { Feature, PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import { leafletAddress } from '@sandbox/features/documents/paper';
import { picture } from '@sandbox/features/pictures/pictures';
import { link } from '@sandbox/features/site/sitemap';

/** What changes for customers when the brand moves to another network. */
const network = (about: PageContext) =>
  page(
    about.say([
      'A better network',
      'Ein besseres Netz',
      'Een beter netwerk',
      'Un meilleur réseau',
      'Et bedre netværk',
    ]),
    [
      component('abouttuvora', {
        imagePath: picture('network'),
        title: about.say([
          'Faster from now on',
          'Ab jetzt schneller',
          'Voortaan sneller',
          'Plus rapide désormais',
          'Hurtigere fra nu af',
        ]),
        description: `<p>${about.say([
          'We’ve moved to a network with more masts.',
          'Wir sind in ein Netz mit mehr Masten umgezogen.',
          'We zijn overgestapt op een netwerk met meer masten.',
          'Nous sommes passés à un réseau mieux couvert.',
          'Vi er flyttet til et netværk med flere master.',
        ])}</p>`,
      }),
      component('text', {
        text: `<h2>${about.say(['What you do', 'Was Sie tun', 'Wat jij moet doen', 'Ce que vous devez faire', 'Det gør du'])}</h2><p>${about.say(
          [
            'Switch your phone off and on again. That’s all.',
            'Handy aus- und wieder einschalten. Das ist alles.',
            'Zet je telefoon uit en weer aan. Dat is alles.',
            'Éteignez et rallumez le téléphone. C’est tout.',
            'Sluk og tænd din telefon. Det er det hele.',
          ],
        )}</p><p><a href="${leafletAddress('network-change', about)}">${about.say([
          'All the details (PDF)',
          'Alle Einzelheiten (PDF)',
          'Alle details (PDF)',
          'Tous les détails (PDF)',
          'Alle detaljer (PDF)',
        ])}</a></p><p><a href="${link(about, 'help')}">${about.say([
          'Still slow? We’ll help.',
          'Immer noch langsam? Wir helfen.',
          'Nog steeds traag? We helpen je.',
          'Toujours lent ? On vous aide.',
          'Stadig langsomt? Vi hjælper.',
        ])}</a></p>`,
      }),
    ],
  );

/**
 * The path is fixed here and not taken from the sitemap. It stays the same whatever language the
 * page is shown in, since say affects the texts and not the key.
 */
export const networkPage: Feature = { pages: { Netzwechsel: network } };
