/*
 * Holds the help on credit as one chain: a block of questions, the how-to page that its first
 * answer links to, and the video which that page plays. The feature at the end registers the page
 * and the file under the same constants that the links are built from. feedbackTexts stands apart,
 * so that other answers can ask for feedback in the same words.
 */
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { Feature, PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import { leafletAddress } from '@sandbox/features/documents/paper';
import { link } from '@sandbox/features/site/sitemap';
import { words } from '@sandbox/features/site/words';
import { answers } from '@sandbox/features/support/help/article';

/**
 * Used both as the key of the page and inside its link, so changing it moves the two together.
 */
const HOW_TO = 'help/how-to-top-up';
/**
 * The path without the /content/dam/tuvora/ that the page puts before it. The files handler below
 * compares against this short form.
 */
const VIDEO = 'videos/how-to-top-up.webm';

/** The words under an answer that ask whether it helped. */
export const feedbackTexts = ({ sayAll }: Pick<PageContext, 'sayAll'>) => ({
  enableFeedback: true,
  ...sayAll({
    feedbackLabel: [
      'Did this help?',
      'Hat das geholfen?',
      'Heeft dit geholpen?',
      'Cela vous a aidé ?',
      'Hjalp det?',
    ],
    positiveBtnText: words.yes,
    negativeBtnText: words.no,
    feedbackInputPlaceholder: [
      'What was missing?',
      'Was hat gefehlt?',
      'Wat miste je?',
      'Que manquait-il ?',
      'Hvad manglede der?',
    ],
    feedbackCTALabel: ['Send', 'Senden', 'Versturen', 'Envoyer', 'Send'],
    responseFeedback: [
      'Thank you. We read every comment.',
      'Danke. Wir lesen jeden Kommentar.',
      'Bedankt. We lezen elke reactie.',
      'Merci. Nous lisons chaque commentaire.',
      'Tak. Vi læser alle kommentarer.',
    ],
  }),
});

/** What people ask about credit. One answer opens a pop-up, the other a web page. */
export function creditQuestions(about: PageContext) {
  // For language de this gives /de/help/how-to-top-up.html. The _popup target sets it apart from
  // the other two links, which have none.
  const howTo = (text: string) => `<a href="/${about.language}/${HOW_TO}.html" target="_popup">${text}</a>`;
  // “ (PDF)” is added here, so translations pass only the label: “Price list” becomes “Price list
  // (PDF)”.
  const priceList = (label: string) => `<a href="${leafletAddress('price-list', about)}">${label} (PDF)</a>`;
  const help = (text: string) => `<a href="${link(about, 'help')}">${text}</a>`;
  // The answers are spread first and the feedback texts second, so a feedback field would win if
  // both had the same key. The links are written into each translation as HTML, because their
  // place in the sentence differs by language.
  return {
    ...answers(
      about,
      ['About credit', 'Rund ums Guthaben', 'Over beltegoed', 'À propos du crédit', 'Om taletid'],
      [
        [
          [
            'When does my credit arrive?',
            'Wann ist mein Guthaben da?',
            'Wanneer is mijn tegoed er?',
            'Quand mon crédit arrive-t-il ?',
            'Hvornår kommer min taletid?',
          ],
          [
            `Seconds after you pay. ${howTo('See how it works')}.`,
            `Sekunden nach der Zahlung. ${howTo('So funktioniert es')}.`,
            `Een paar seconden na je betaling. ${howTo('Zo werkt het')}.`,
            `Quelques secondes après le paiement. ${howTo('Voir comment')}.`,
            `Få sekunder efter betalingen. ${howTo('Se hvordan')}.`,
          ],
        ],
        [
          [
            'What can I use it for?',
            'Wofür kann ich es nutzen?',
            'Waarvoor kan ik het gebruiken?',
            'À quoi sert-il ?',
            'Hvad kan jeg bruge den til?',
          ],
          [
            `For whatever your plan doesn’t cover, at home and abroad. ${help('More in Help')}. ${priceList('Price list')}.`,
            `Für alles, was Ihr Tarif nicht abdeckt, im In- und Ausland. ${help('Mehr in der Hilfe')}. ${priceList('Preisliste')}.`,
            `Voor alles buiten je bundel, in binnen- en buitenland. ${help('Meer bij Hulp')}. ${priceList('Tarievenlijst')}.`,
            `À tout ce que votre forfait ne couvre pas, ici et à l’étranger. ${help('Voir l’aide')}. ${priceList('Brochure tarifaire')}.`,
            `Til alt det, din pakke ikke dækker, ude og hjemme. ${help('Mere under Hjælp')}. ${priceList('Prisliste')}.`,
          ],
        ],
      ],
    ),
    ...feedbackTexts(about),
  };
}

/**
 * The parts appear in this order: the text, the video, then the button. Only the text and the
 * button are translated; each language gets the same video.
 */
const howToTopUp = ({ say }: PageContext) =>
  page(say(words.topUp), [
    component('text', {
      text: `<p>${say([
        'Choose an amount and pay. Your dashboard shows the new credit at once.',
        'Betrag wählen und bezahlen. Ihre Übersicht zeigt das neue Guthaben sofort.',
        'Kies een bedrag en betaal. Je overzicht toont meteen je nieuwe tegoed.',
        'Choisissez un montant et payez. Votre nouveau crédit s’affiche aussitôt.',
        'Vælg et beløb, og betal. Din oversigt viser straks den nye saldo.',
      ])}</p>`,
    }),
    component('video', { externalMediaUrl: `/content/dam/tuvora/${VIDEO}` }),
    component('button', { text: say(['Got it', 'Verstanden', 'Begrepen', 'Compris', 'Forstået']) }),
  ]);

/**
 * Reads the whole file anew for each request and keeps nothing in memory between them. The file
 * lies beside this module under another name than the one it is served by, and if it is missing
 * the promise rejects.
 */
const video = async () =>
  new Response(await readFile(join(__dirname, 'howToTopUp.webm')), {
    headers: { 'content-type': 'video/webm' },
  });

export const creditHelp: Feature = {
  pages: { [HOW_TO]: howToTopUp },
  // The path has to match exactly. Any other gives undefined at once, without reading from disk.
  files: (path) => (path === VIDEO ? video() : undefined),
};
