/*
 * Answers the plain GET routes about contracts: offers on sale, renewal status, overdue bills, the
 * current contract with its successor, and the discount on a prepaid plan that renews. The
 * handlers read the customer's lines and reshape them to JSON without changing anything
 * themselves. Whether a line can be renewed is decided by retentionOf, so these answers agree with
 * the GraphQL ones.
 */
import type { Country } from '@sandbox/core/customers';
import { daysAfter, monthsAfter } from '@sandbox/core/dates';
import { customerOf, type Feature } from '@sandbox/core/feature';
import { type Line, linesOf } from '@sandbox/core/lines';
import { defaultMethodOf, walletOf } from '@sandbox/core/wallet';
import { contractsOnSale, retentionOf } from './contracts';

/** What a customer gets whose prepaid plan renews by itself: a share off, for some cycles. */
const RENEWAL = { percent: 50, cycles: 3 };

/** A running contract, and the one that follows it. */
function contractOf(line: Line | undefined, origin: string) {
  // This answer is shorter than the full one: isAutomaticRenew, eligibleFrom and contractUrl are
  // absent, not null.
  if (!line?.contract) return { currentPlan: null, renewedPlan: null, isRenewable: false };
  const { contract, retention, plans } = line;
  // The first plan stands for the whole contract. Where it is missing or has no months, the length
  // counts as 1, which also makes the contract one that renews by itself unless it is cancelled.
  const plan = plans[0]?.offer;
  return {
    currentPlan: {
      duration: plan?.months ?? 1,
      startsOn: contract.from.toISOString(),
      // A renewal takes over on its first day.
      endsOn: (retention?.startsOn ?? contract.until).toISOString(),
    },
    renewedPlan: retention
      ? {
          duration: retention.offer.months ?? 1,
          startsOn: retention.startsOn.toISOString(),
          endsOn: retention.endsOn.toISOString(),
        }
      : null,
    isRenewable: retentionOf(line).status === 'eligible',
    // Nothing follows one that the customer has ended.
    isAutomaticRenew: (plan?.months ?? 1) === 1 && !contract.isCancelled,
    eligibleFrom: contract.isCancelled ? null : monthsAfter(contract.until, -3).toISOString(),
    contractUrl: `${origin}/gateway/documents/contract-summary/${plan?.id}.pdf`,
  };
}

/** The plain paths about contracts: reading and renewing them. */
export const contractPaths: Feature = {
  rest(app) {
    // Without a country header the German offers are given.
    app.get('/api/v1/products/postpaid-products-with-promotions', (context) =>
      context.json(contractsOnSale((context.req.header('country') ?? 'DE') as Country)),
    );
    app.get('/user/contracts/retention-details', (context) =>
      context.json(
        linesOf(context.get('world'), customerOf(context)).map((line) => ({
          msisdn: line.number.msisdn,
          nickname: line.number.nickname ?? null,
          status: retentionOf(line).status,
        })),
      ),
    );
    // A line without a contract yields an empty list, which flatMap drops, so prepaid numbers
    // leave no gaps in the answer.
    app.get('/user/contracts/pp-dunning-status', (context) =>
      context.json({
        contracts: linesOf(context.get('world'), customerOf(context)).flatMap(({ number, contract }) =>
          contract
            ? {
                msisdn: number.msisdn,
                isInDunning: contract.isBillOverdue,
                repaymentAllowed: contract.isBillOverdue,
              }
            : [],
        ),
      }),
    );
    app.get('/user/contracts/ui-info', (context) => {
      const lines = linesOf(context.get('world'), customerOf(context));
      const asked = context.req.query('msisdn');
      // Numbers are compared from the end, after leading non-digits and one zero are cut off:
      // "0171234" becomes "171234" and matches "49171234". Without a number in the query nothing
      // matches.
      const line = lines.find(({ number }) => asked && number.msisdn.endsWith(asked.replace(/^\D*0?/, '')));
      // An unknown number falls back on the first line; a customer without lines gets the empty
      // answer of contractOf.
      return context.json(contractOf(line ?? lines[0], new URL(context.req.url).origin));
    });
    app.get('/user/promotion/getRecurringPendingPromotionsDetails', (context) => {
      const customer = customerOf(context);
      // Takes the first prepaid line that has a plan; further ones are not reported.
      const line = linesOf(context.get('world'), customer).find(
        ({ number, plans }) => number.billing === 'PREPAID' && plans.length,
      );
      const plan = line?.plans[0];
      if (!plan) return context.json({ promotionExists: false });
      const discount = { discountType: 2, value: RENEWAL.percent };
      // The discount is written out once per cycle, so the list holds three entries of 50.
      // expiryDate is one day past plan.until: a plan that lasts until 30 June shows 1 July.
      return context.json({
        promotionExists: true,
        isAutoRenew: plan.renews,
        isCpaSet: Boolean(defaultMethodOf(walletOf(context.get('world'), customer))),
        productId: plan.offer.id,
        msisdn: line.number.msisdn,
        // A plan renews on the day after its last.
        expiryDate: daysAfter(plan.until, 1).toISOString(),
        promotion: {
          rewards: [
            { recurringOfferDiscountRewards: Array.from({ length: RENEWAL.cycles }, () => ({ discount })) },
          ],
        },
      });
    });
  },
};
