/*
 * Builds the questions and answers about using a phone abroad, together with the page and the
 * video that the first answer leads to. Texts are lists in a fixed order of languages, from which
 * the one for the current page is picked. Other pages place the block by calling travelQuestions,
 * while travelHelp registers the page and hands out the video. Link, page and video are tied
 * together by two path constants, so a path changes there and nowhere else.
 */
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { Feature, PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import { feedbackTexts } from '../shop/blocks/creditQuestions';
import { sellsTrips } from '../shop/offers/tripBundles';
import { answers } from '../support/help/article';

const HOW_TO = 'roaming/data-roaming';
/**
 * The page puts a content folder before this path, whereas files compares it bare, so the lookup
 * has to receive the path without that folder.
 */
const VIDEO = 'videos/data-roaming.webm';

/** What people ask before a trip. One answer opens a pop-up with a video. */
export function travelQuestions(about: PageContext) {
  // For German this gives /de/roaming/data-roaming.html. The page is registered under HOW_TO
  // alone, without language or ending.
  const howTo = (text: string) => `<a href="/${about.language}/${HOW_TO}.html" target="_popup">${text}</a>`;
  // The position in a list decides the language: English, German, Dutch, French, Danish. Where
  // sellsTrips holds, the second answer has English and German alone, so another language that
  // gets there needs its text added.
  const questions = answers(
    about,
    ['Before you leave', 'Vor der Abreise', 'Voor je vertrekt', 'Avant de partir', 'Før du rejser'],
    [
      [
        [
          'What do I have to switch on?',
          'Was muss ich einschalten?',
          'Wat moet ik aanzetten?',
          'Que dois-je activer ?',
          'Hvad skal jeg slå til?',
        ],
        [
          `Data roaming, in your phone’s settings. ${howTo('See how')}.`,
          `Daten-Roaming in den Einstellungen des Handys. ${howTo('So geht’s')}.`,
          `Dataroaming, in de instellingen van je telefoon. ${howTo('Zo doe je dat')}.`,
          `L’itinérance des données, dans les réglages du téléphone. ${howTo('Voir comment')}.`,
          `Dataroaming i telefonens indstillinger. ${howTo('Se hvordan')}.`,
        ],
      ],
      [
        [
          'Can it get expensive?',
          'Kann es teuer werden?',
          'Kan het duur worden?',
          'Cela peut-il coûter cher ?',
          'Kan det blive dyrt?',
        ],
        sellsTrips(about)
          ? [
              'No. Data stops when your credit or your travel data is used up.',
              'Nein. Sind Guthaben oder Reisedaten aufgebraucht, stoppt das Surfen.',
            ]
          : [
              'No. Data stops when your credit is used up.',
              'Nein. Ist das Guthaben aufgebraucht, stoppt das Surfen.',
              'Nee. Data stopt als je tegoed op is.',
              'Non. Les données s’arrêtent quand le crédit est épuisé.',
              'Nej. Data stopper, når din saldo er brugt.',
            ],
      ],
    ],
  );
  // Later spreads win: a feedback text replaces a question field of the same name, and componentId
  // stands last so that neither can change it.
  return { ...questions, ...feedbackTexts(about), componentId: 'roamingratefinder' };
}

/**
 * Dutch and Danish share a title, yet both entries must stay, since dropping one would shift the
 * languages behind it.
 */
const howToSwitchOn = ({ say }: PageContext) =>
  page(say(['Data roaming', 'Daten-Roaming', 'Dataroaming', 'Itinérance des données', 'Dataroaming']), [
    component('text', {
      text: `<p>${say([
        'Open your phone’s settings, go to mobile data, and switch data roaming on. Signal comes within a minute.',
        'In den Einstellungen auf „Mobile Daten“ gehen und Daten-Roaming einschalten. Nach einer Minute ist Empfang da.',
        'Ga in de instellingen naar mobiele data en zet dataroaming aan. Binnen een minuut heb je bereik.',
        'Dans les réglages, ouvrez les données mobiles et activez l’itinérance. Le réseau arrive en une minute.',
        'Åbn telefonens indstillinger, vælg mobildata, og slå dataroaming til. Der er signal inden for et minut.',
      ])}</p>`,
    }),
    component('video', { externalMediaUrl: `/content/dam/tuvora/${VIDEO}` }),
    component('button', { text: say(['Got it', 'Verstanden', 'Begrepen', 'Compris', 'Forstået']) }),
  ]);

/**
 * Reads the whole file afresh at each request. It has to lie beside this module under its own
 * name, which differs from the one in the address; if it’s missing, the promise rejects.
 */
const video = async () =>
  new Response(await readFile(join(__dirname, 'dataRoaming.webm')), {
    headers: { 'content-type': 'video/webm' },
  });

export const travelHelp: Feature = {
  pages: { [HOW_TO]: howToSwitchOn },
  files: (path) => (path === VIDEO ? video() : undefined),
};
