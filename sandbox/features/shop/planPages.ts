import type { PageContext } from '@sandbox/core/feature';
import { page } from '@sandbox/core/pages';
import { words } from '../words';
import { offerList, planQuestions, planTexts, tabs, topUpBlock } from './blocks';

/** All plans without a contract; in Britain by how long they last. */
export const plans = (about: PageContext) => {
  const { country, say } = about;
  const prepaid = { type: 'BUNDLE', billing: 'PREPAID' } as const;
  const title = say(planTexts.chooseTitle);
  if (country !== 'GB')
    return page(say(['Plans', 'Prepaid-Tarife', 'Prepaidbundels', 'Forfaits prépayés', 'Pakker']), [
      offerList(about, prepaid, { title, subTitle: say(planTexts.noContract) }),
      planQuestions(about),
    ]);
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
  return page(say(['Add-ons', 'Extras', 'Extra’s', 'Options', 'Tilvalg']), [
    offerList(
      about,
      { type: 'BOLTON', billing: 'PREPAID' },
      {
        title: say(['A little extra', 'Ein bisschen mehr', 'Net iets meer', 'Un petit plus', 'Lidt ekstra']),
        subTitle: say([
          'Ready in seconds, on top of your plan.',
          'In Sekunden da, zusätzlich zu Ihrem Tarif.',
          'Binnen enkele seconden bij je bundel.',
          'En quelques secondes, en plus de votre forfait.',
          'Klar på få sekunder, oven i din pakke.',
        ]),
      },
    ),
  ]);
};

export const topUp = (about: PageContext) => page(about.say(words.topUp), [topUpBlock(about)]);
