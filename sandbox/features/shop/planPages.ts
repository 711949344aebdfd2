/*
 * Puts together the pages for prepaid plans and for topping up. Plans starts from the customer's
 * country: Britain gets two tabs by length, any other country one list, and both end with the same
 * questions. Offers arrive as content nodes, which webOnly and withMoreData adapt before
 * britishPlans shows them.
 */
import type { ContentNode, PageContext } from '@sandbox/core/feature';
import { page } from '@sandbox/core/pages';
import { words } from '../site/words';
import { listOfOffers, offerList, planQuestions, planTexts, tabs, topUpBlock } from './blocks/blocks';
import { creditQuestions } from './blocks/creditQuestions';
import { offersOf } from './offers/offerDetail';

/**
 * The literal types are needed, as the choice is spread into calls that take specific values, not
 * any string.
 */
const prepaid = { type: 'BUNDLE', billing: 'PREPAID' } as const;

/** The page is the website's too, which sells one plan more. */
const webOnly = (about: PageContext) => ({
  ...offersOf(about, prepaid)[0],
  id: 'web-only',
  planName: 'Web special 8GB',
  channels: ['web'],
});

/** Monthly 60GB used to hold less, and this page makes much of it. */
const withMoreData = (offer: ContentNode) =>
  offer.id === '110060'
    ? {
        ...offer,
        allowanceList: [{ name: 'GB_Prepaid_Data', unit: 'MB', formatedValue: '40GB' }],
        appPromotionData: '60GB',
        appPromotionMessage: 'Now with 20GB more',
      }
    : offer;

/**
 * The first tab needs an altered list, so it fetches the offers itself and hands them to
 * listOfOffers; the second passes only its choice to offerList. The web-only plan is added after
 * the mapping and so comes last.
 */
const britishPlans = (about: PageContext, title: string, subTitle: string) =>
  page('SIM-only plans', [
    tabs({
      '30 days': {
        detailedviewplans: listOfOffers(
          about,
          [...offersOf(about, { ...prepaid, months: undefined }).map(withMoreData), webOnly(about)],
          { title, subTitle },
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

/** All plans without a contract; in Britain by how long they last. */
export const plans = (about: PageContext) => {
  const { country, say } = about;
  const title = say(planTexts.chooseTitle);
  const subTitle = say(planTexts.noContract);
  if (country === 'GB') return britishPlans(about, title, subTitle);
  // No length is given here, so the list isn't narrowed by months.
  return page(say(['Plans', 'Prepaid-Tarife', 'Prepaidbundels', 'Forfaits prépayés', 'Pakker']), [
    offerList(about, prepaid, { title, subTitle }),
    planQuestions(about),
  ]);
};

export const topUp = (about: PageContext) =>
  page(about.say(words.topUp), [topUpBlock(about), creditQuestions(about)]);
