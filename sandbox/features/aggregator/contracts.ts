import type { Country } from '@sandbox/core/customers';
import { dayOf, daysFromNow, monthsAfter } from '@sandbox/core/dates';
import { customerOf, type Feature, GatewayError } from '@sandbox/core/feature';
import { type Line, linesOf, ownLine } from '@sandbox/core/lines';
import { defaultMethodOf, walletOf } from '@sandbox/core/wallet';
import { contractsOnSale, retentionOf } from '../contracts';

/** What a customer gets whose prepaid plan renews by itself: a share off, for some cycles. */
const RENEWAL = { percent: 50, cycles: 3 };

/** A running contract, and the one that follows it. */
function contractOf(line: Line | undefined, origin: string) {
  if (!line?.contract) return { currentPlan: null, renewedPlan: null, isRenewable: false };
  const { contract, retention, plans } = line;
  const plan = plans[0]?.offer;
  return {
    currentPlan: {
      duration: plan?.months ?? 1,
      startsOn: contract.from.toISOString(),
      endsOn: contract.until.toISOString(),
    },
    renewedPlan: retention
      ? {
          duration: retention.offer.months ?? 1,
          startsOn: retention.startsOn.toISOString(),
          endsOn: retention.endsOn.toISOString(),
        }
      : null,
    isRenewable: retentionOf(line).status === 'eligible',
    isAutomaticRenew: (plan?.months ?? 1) === 1,
    eligibleFrom: monthsAfter(contract.until, -3).toISOString(),
    contractUrl: `${origin}/gateway/documents/contract-summary/${plan?.id}.pdf`,
  };
}

/** The plain paths about contracts: reading, renewing and ending them. */
export const contractPaths: Feature = {
  rest(app) {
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
      const line = lines.find(({ number }) => asked && number.msisdn.endsWith(asked.replace(/^\D*0?/, '')));
      return context.json(contractOf(line ?? lines[0], new URL(context.req.url).origin));
    });
    app.get('/user/promotion/getRecurringPendingPromotionsDetails', (context) => {
      const customer = customerOf(context);
      const line = linesOf(context.get('world'), customer).find(
        ({ number, plans }) => number.billing === 'PREPAID' && plans.length,
      );
      const plan = line?.plans[0];
      if (!plan) return context.json({ promotionExists: false });
      const discount = { discountType: 2, value: RENEWAL.percent };
      return context.json({
        promotionExists: true,
        isAutoRenew: plan.renews,
        isCpaSet: Boolean(defaultMethodOf(walletOf(context.get('world'), customer))),
        productId: plan.offer.id,
        msisdn: line.number.msisdn,
        expiryDate: plan.until.toISOString(),
        promotion: {
          rewards: [
            { recurringOfferDiscountRewards: Array.from({ length: RENEWAL.cycles }, () => ({ discount })) },
          ],
        },
      });
    });

    /** What ending a contract would mean: the first day on which it can end. */
    app.post('/api/v1/verify-contract-cancellation', async (context) => {
      const { msisdn } = await context.req.json<{ msisdn: string }>();
      const call = { world: context.get('world'), customer: customerOf(context) };
      const { contract } = ownLine(call, msisdn);
      if (!contract)
        throw new GatewayError('This number has no contract.', { code: 'contract_not_found' }, 404);
      return context.json({ possibleContractEndDate: dayOf(contract.until), msisdn });
    });
    app.post('/api/v1/schedule-contract-cancellation', async (context) => {
      customerOf(context);
      const { msisdn } = await context.req.json<{ msisdn: string }>();
      return context.json({ msisdn });
    });
    app.post('/api/v1/contract-end-cs-email', async (context) => {
      customerOf(context);
      const { msisdn } = await context.req.parseBody();
      return context.json({ msisdn });
    });
    /** Only the first two weeks of a contract let a customer step back from it. */
    app.post('/api/v1/contract-withdrawal', async (context) => {
      const { msisdn } = await context.req.json<{ msisdn: string }>();
      const call = { world: context.get('world'), customer: customerOf(context) };
      const { contract } = ownLine(call, msisdn);
      if (!contract || contract.from < daysFromNow(-14))
        throw new GatewayError('Too late.', { code: 'not_eligible_for_withdrawal' }, 400);
      return context.json({ msisdn });
    });
  },
};
