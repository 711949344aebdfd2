import type { PageContext } from '@sandbox/core/feature';
import { page } from '@sandbox/core/pages';
import { offerList, planQuestions, planTexts, tabs, topUpBlock } from './blocks';

/** All plans without a contract; in Britain by how long they last. */
export const plans = (about: PageContext) => {
  const { country, say } = about;
  const prepaid = { type: 'BUNDLE', billing: 'PREPAID' } as const;
  const title = say(planTexts.chooseTitle);
  if (country !== 'GB')
    return page(
      say({ en: 'Plans', de: 'Prepaid-Tarife', nl: 'Prepaidbundels', fr: 'Forfaits prépayés', da: 'Pakker' }),
      [offerList(about, prepaid, { title, subTitle: say(planTexts.noContract) }), planQuestions(about)],
    );
  return page('SIM-only plans', [
    tabs({
      '30 days': {
        detailedviewplans: offerList(
          about,
          { ...prepaid, months: undefined },
          { title, subTitle: say(planTexts.noContract) },
        ),
      },
      '12 months': {
        detailedviewplans: offerList(
          about,
          { ...prepaid, months: 12 },
          { title: 'Stay a year, pay less', subTitle: 'The same price for 12 months. That’s a promise.' },
        ),
      },
    }),
    planQuestions(about),
  ]);
};

export const addOns = (about: PageContext) => {
  const { say } = about;
  return page(say({ en: 'Add-ons', de: 'Extras', nl: 'Extra’s', fr: 'Options', da: 'Tilvalg' }), [
    offerList(
      about,
      { type: 'BOLTON', billing: 'PREPAID' },
      {
        title: say({
          en: 'A little extra',
          de: 'Ein bisschen mehr',
          nl: 'Net iets meer',
          fr: 'Un petit plus',
          da: 'Lidt ekstra',
        }),
        subTitle: say({
          en: 'Ready in seconds, on top of your plan.',
          de: 'In Sekunden da, zusätzlich zu Ihrem Tarif.',
          nl: 'Binnen enkele seconden bij je bundel.',
          fr: 'En quelques secondes, en plus de votre forfait.',
          da: 'Klar på få sekunder, oven i din pakke.',
        }),
      },
    ),
  ]);
};

export const topUp = (about: PageContext) =>
  page(about.say({ en: 'Top up', de: 'Aufladen', nl: 'Opwaarderen', fr: 'Recharger', da: 'Tank op' }), [
    topUpBlock(about),
  ]);
