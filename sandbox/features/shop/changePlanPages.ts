/*
 * Makes two pages for changing a prepaid plan from one template: first a block for the customer's
 * present plan, then a list of plans to pick from. changePlan takes the length first and returns
 * the function that builds the page once a context is known. The length affects only the filter
 * for offerList, so a change to the texts or the layout shows on both pages.
 */
import type { Feature, PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import { sitemap } from '../site/sitemap';
import { offerList } from './blocks/blocks';

/** The prepaid plans of one length to change to. The app leaves out the one that the customer has. */
const changePlan = (months: 12 | undefined) => (about: PageContext) => {
  // sayAll turns the whole title and subTitle object into the page's language in one go, in the
  // shape that offerList takes as its texts.
  const { say, sayAll } = about;
  return page(
    say(['Change plan', 'Tarif wechseln', 'Bundel wijzigen', 'Changer de forfait', 'Skift pakke']),
    [
      component('changemyplan', {
        showUserType: [''],
        hideUserType: [''],
        currentPlanProps: {
          bannerText: say([
            'Your plan now',
            'Ihr jetziger Tarif',
            'Je huidige bundel',
            'Votre forfait actuel',
            'Din pakke nu',
          ]),
        },
      }),
      offerList(
        about,
        { type: 'BUNDLE', billing: 'PREPAID', months },
        sayAll({
          title: [
            'Plans to change to',
            'Tarife zum Wechseln',
            'Andere bundels',
            'Les autres forfaits',
            'Andre pakker',
          ],
          subTitle: [
            'Your number and your credit stay as they are.',
            'Ihre Nummer und Ihr Guthaben bleiben, wie sie sind.',
            'Je nummer en je tegoed blijven zoals ze zijn.',
            'Votre numéro et votre crédit ne changent pas.',
            'Dit nummer og din saldo forbliver, som de er.',
          ],
        }),
      ),
    ],
  );
};

/**
 * The calls to changePlan run once, at loading, and leave a page builder under each path.
 * undefined sets no particular length and 12 asks for the year plans.
 */
export const changePlanPages: Feature = {
  pages: { [sitemap.changePlan[0]]: changePlan(undefined), [sitemap.changeYearPlan[0]]: changePlan(12) },
};
