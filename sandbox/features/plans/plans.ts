import { offerById, toProductOffer, topUpAmounts } from '@sandbox/core/catalogue';
import { chargesOf } from '@sandbox/core/charges';
import { firstOfMonth } from '@sandbox/core/dates';
import { type Feature, GatewayError, signedIn } from '@sandbox/core/feature';
import { EXTRA, type Line, lineOf, ownLine, type PlanChangeRequest } from '@sandbox/core/lines';
import { newOrder, walletOf } from '@sandbox/core/wallet';
import type { BoltonChange, PendingPlanChange, PlanChange } from '@/gateway/graphql/documents/plans';

const toPlanChange = ({ number, contract }: Line, change: PlanChangeRequest): PlanChange => ({
  id: change.id,
  msisdn: number.msisdn,
  contractId: contract?.id ?? null,
  oldOcsOfferingId: Number(change.from.id),
  newOcsOfferingId: Number(change.to.id),
  // It waits for the first day of the next month.
  effectiveDate: null,
  createdAt: change.createdAt.toISOString(),
  statusId: 1,
});

/** Changing, queueing and renewing the plans of a number, and the extras of a contract. */
export const plans: Feature = {
  schema: /* GraphQL */ `
    extend type Query {
      getPlanChangeRequest(msisdn: String!): [PlanChange!]!
    }
    extend type Mutation {
      changePlan(msisdn: String!, existingPlan: Int!, newPlan: Int!, channel: String!): PlanChange!
      cancelPlanChangeRequest(requestId: Int!): Boolean!
      queuePlan(planId: String!, msisdn: String!): QueuedOrder!
      setPlanAutoRenew(
        planId: String!
        msisdn: String!
        isAutoRenew: Boolean
        country: String!
        channel: String!
      ): Boolean!
      updateAutoTopUp(isActive: Boolean!, topupAmount: Int, cap: Int, msisdn: String!): Boolean!
      changeExtraBoltonsStatus(
        contractId: Int
        msisdn: String!
        statusId: Int!
        boltonOfferId: Int!
        channel: String!
      ): BoltonChange!
    }
    type PlanChange {
      eligible: Boolean
      id: Int!
      msisdn: String!
      contractId: Int
      oldOcsOfferingId: Int!
      newOcsOfferingId: Int!
      effectiveDate: String
      createdAt: String!
      statusId: Int!
      oldPlan: ProductOffer
      newPlan: ProductOffer
    }
    type QueuedOrder {
      orderId: String!
    }
    type BoltonChange {
      isSuccess: Boolean!
      httpCode: Int
      endDate: String
      newStatusId: Int
    }
  `,
  resolvers: {
    getPlanChangeRequest({ msisdn }: { msisdn: string }, { world }): PendingPlanChange[] {
      const line = lineOf(world, msisdn);
      if (!line?.planChange) return [];
      const { from, to } = line.planChange;
      return [
        {
          ...toPlanChange(line, line.planChange),
          oldPlan: toProductOffer(from),
          newPlan: toProductOffer(to),
        },
      ];
    },
    changePlan({ msisdn, newPlan }: { msisdn: string; newPlan: number }, call) {
      const line = ownLine(call, msisdn);
      const from = line.plans[0]?.offer;
      const to = offerById(newPlan);
      if (!from || !to || line.contract?.isBillOverdue)
        throw new GatewayError('This plan can’t be changed now.', { code: 'PLAN_CHANGE_NOT_ALLOWED' });
      const change = { id: line.contract?.id ?? 1, from, to, createdAt: new Date() };
      const eligible = to !== from && !line.planChange && !line.contract?.isCancelled;
      if (eligible) line.planChange = change;
      return { ...toPlanChange(line, change), eligible };
    },
    cancelPlanChangeRequest({ requestId }: { requestId: number }, call) {
      const waiting = signedIn(call)
        .numbers.map(({ msisdn }) => lineOf(call.world, msisdn))
        .find((line) => line?.planChange?.id === requestId);
      if (!waiting) return false;
      waiting.planChange = undefined;
      return true;
    },
    queuePlan({ planId, msisdn }: { planId: string; msisdn: string }, call) {
      const customer = signedIn(call);
      const line = ownLine(call, msisdn);
      const offer = offerById(planId);
      const running = line.plans[0];
      if (!offer || !running) throw new GatewayError('This plan can’t be queued.', { code: 'NOT_QUEUEABLE' });
      running.next = offer;
      const order = newOrder(call.world, {
        country: line.country,
        msisdn: line.number.msisdn,
        charges: chargesOf(offer, offer.promotion?.percent),
        productName: toProductOffer(offer).name,
        paymentMethod: 'visa',
      });
      walletOf(call.world, customer).orders.unshift(order);
      return { orderId: order.orderId };
    },
    setPlanAutoRenew(
      { planId, msisdn, isAutoRenew = false }: { planId: string; msisdn: string; isAutoRenew?: boolean },
      call,
    ) {
      const line = ownLine(call, msisdn);
      // A number may hold the same plan twice: nothing tells which of the two is meant.
      const named = line.plans.filter(({ offer }) => offer.id === planId);
      const switched = named.length ? named : line.plans.slice(0, 1);
      for (const plan of switched) plan.renews = isAutoRenew;
      return switched.length > 0;
    },
    updateAutoTopUp(args: { isActive: boolean; topupAmount?: number; cap?: number; msisdn: string }, call) {
      const line = ownLine(call, args.msisdn);
      const [, usual] = topUpAmounts[line.country];
      const amount = args.topupAmount || line.autoTopUp?.amount || usual;
      line.autoTopUp = args.isActive ? { amount, cap: args.cap || 3 * amount } : undefined;
      return true;
    },
    changeExtraBoltonsStatus(
      { msisdn, statusId, boltonOfferId }: { msisdn: string; statusId: number; boltonOfferId: number },
      call,
    ): BoltonChange {
      const extra = ownLine(call, msisdn).extras.find(({ offer }) => offer.id === String(boltonOfferId));
      if (!extra) throw new GatewayError('This extra is not available.', { code: 'BOLTON_NOT_FOUND' });
      extra.statusId = statusId;
      extra.endDate = statusId === EXTRA.PENDING_END ? firstOfMonth(1) : null;
      return {
        isSuccess: true,
        httpCode: 200,
        endDate: extra.endDate?.toISOString() ?? null,
        newStatusId: statusId,
      };
    },
  },
};
