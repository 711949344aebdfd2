/*
 * Decides which contracts are on sale and which renewals a customer may have, and carries renewals
 * out. Catalogue offers pass through toPromotedOffer, which adds the price cut: the offer's own
 * for new customers, the one from stayingCut for renewals. retentionOf is the single judge of a
 * line's state, notEligible, eligible or active, and activateRetention asks it before it writes
 * line.retention, which then turns the state to active. The resolvers also tell the end date,
 * build the link to the summary and add a promised reward.
 */
import { STAYING, stayingCut } from '@sandbox/core/bills';
import {
  type CatalogueOffer,
  FAVOURITE_RENEWAL,
  offerById,
  onSale,
  toProductOffer,
} from '@sandbox/core/catalogue';
import { hasProved } from '@sandbox/core/codes';
import type { Country } from '@sandbox/core/customers';
import { daysFromNow, monthsAfter } from '@sandbox/core/dates';
import { type Feature, GatewayError, signedIn } from '@sandbox/core/feature';
import { EXTRA, type Line, lastDayOf, lineOf, linesOf, ownLine, startAddOn } from '@sandbox/core/lines';
import { reducedBy } from '@sandbox/core/money';
import type {
  BestOffer,
  BundleReward,
  RetentionActivation,
  RetentionDetails,
  RetentionOffer,
} from '@/gateway/graphql/documents/contracts';

/** In the Netherlands a gift comes with it, which the content knows by this id. */
export const STAYING_GIFT = 'nl-earbuds';
/** The gateway's number for a reward that cuts the price of the plan alone. */
export const PLAN_DISCOUNT = 9;

/** A contract with the price cut that it starts with. */
function toPromotedOffer(offer: CatalogueOffer, cut = offer.promotion): RetentionOffer {
  // Holds the price that remains, in cents. With a cost of 2000 and a cut of 25 percent it is
  // 1500; sixMonthDiscount is then 500 and the value in rewardsList 15. The checks below compare
  // with undefined because a cut of 100 percent leaves 0, which is still a valid price.
  const reduced = cut && reducedBy(cut.percent, offer.cost);
  return {
    ...toProductOffer(offer),
    contractDurationInMonths: offer.months ?? 1,
    sixMonthDiscount: reduced === undefined ? null : offer.cost - reduced,
    promotionDiscount: cut?.percent ?? null,
    discountedAmount: reduced ?? null,
    promotionId: cut?.id ?? null,
    rewardType: cut ? PLAN_DISCOUNT : null,
    promoDuration: cut?.months ?? null,
    rewardsList:
      cut && reduced !== undefined
        ? [{ type: 'PLAN_DISCOUNT', value: reduced / 100, unit: null, cycle: cut.months, offer: null }]
        : [],
  };
}

/**
 * A gift of data for 12 cycles, added to the one offer that is FAVOURITE_RENEWAL. The same object
 * is shared by all answers, so it must not be changed in place.
 */
const moreData: BundleReward = {
  type: 'RECURRING_OFFER_REWARD',
  value: null,
  unit: null,
  cycle: 12,
  offer: {
    offerId: '126010',
    name: '10 GB',
    allowances: { nationalData: { value: 10, unit: 'GB', type: null }, nationalMins: null },
  },
};

function toRenewalOffer(offer: CatalogueOffer): RetentionOffer {
  // If stayingCut returns undefined, the default parameter of toPromotedOffer steps in and the
  // offer's own promotion is used.
  const promoted = toPromotedOffer(offer, stayingCut(offer));
  const gifts = offer.id === FAVOURITE_RENEWAL ? [moreData] : [];
  return { ...promoted, rewardsList: [...(promoted.rewardsList ?? []), ...gifts] };
}

/**
 * Keeps the offers that have a price cut, as promotionId is null on the rest.
 */
const toBestOffers = (offers: RetentionOffer[]): BestOffer[] =>
  offers.filter(({ promotionId }) => promotionId);

/** The contracts of a country, each with the price cut for a new customer. */
export function contractsOnSale(country: Country) {
  // The arrow function matters: map also passes the index, which toPromotedOffer would take for
  // the cut.
  const offers = onSale({ country, type: 'BUNDLE', billing: 'POSTPAID' }).map((offer) =>
    toPromotedOffer(offer),
  );
  return {
    offers: offers.map((offer) => ({ ...offer, hiddenFromPostPayConfigurator: false })),
    bestOffers: toBestOffers(offers),
  };
}

/** What a customer is offered whose contract ends soon. */
export function retentionOf(line: Line | undefined): RetentionDetails {
  const plan = line?.plans[0]?.offer;
  // The base of each answer below: fields that don't apply are null instead of missing.
  const nothing = {
    contractId: line?.contract?.id ?? null,
    message: null,
    current: null,
    offers: null,
    retentionPromo: null,
    retentionOffer: null,
    uniquePromo: null,
    bestOffers: null,
  };
  if (!line?.contract || !plan) return { ...nothing, status: 'notEligible' };

  const boltons = line.extras
    .filter(({ statusId }) => statusId === EXTRA.ACTIVE)
    .map(({ offer }) => offer.id);
  const current = { offerId: plan.id, durationInMonths: plan.months ?? 1, boltons };
  // Comes before the test of the end date, so a line that has been renewed isn't offered another
  // renewal although its contract still ends soon.
  if (line.retention) {
    const { offer, createdAt, startsOn } = line.retention;
    // The promotion's endsOn is the end of the price cut, STAYING.months after the start, not the
    // end of the new contract.
    return {
      ...nothing,
      status: 'active',
      current,
      retentionOffer: toPromotedOffer(offer, stayingCut(offer)),
      retentionPromo: {
        startsOn: startsOn.toISOString(),
        endsOn: monthsAfter(startsOn, STAYING.months).toISOString(),
        createdAt: createdAt.toISOString(),
        canceled: false,
        retentionPromoId: stayingCut(offer)?.id ?? null,
        discountPercentage: STAYING.percent,
        rewardType: PLAN_DISCOUNT,
        oneTimeOfferCreditBonus: null,
        recurringOfferReward: null,
      },
    };
  }
  const { until, isBillOverdue, isCancelled } = line.contract;
  // A contract that ends in 60 days qualifies, one that ends in 120 doesn't. An overdue bill or a
  // cancellation rules it out whatever the date.
  const isEligible = until < daysFromNow(90) && !isBillOverdue && !isCancelled;
  if (!isEligible) return { ...nothing, status: 'notEligible', current };
  // After 24 months in Germany the offers of 12 months or 1 month drop out; after a monthly
  // contract all lengths stay. An offer without months counts as 1.
  const offers = onSale({ country: line.country, type: 'BUNDLE', billing: 'POSTPAID' })
    // A German contract doesn't get shorter.
    .filter(({ country, months = 1 }) => country !== 'DE' || months >= current.durationInMonths)
    .map(toRenewalOffer);
  const uniquePromo = line.country === 'NL' ? { id: STAYING_GIFT, duration: 24, discount: 100 } : null;
  return { ...nothing, status: 'eligible', current, offers, uniquePromo, bestOffers: toBestOffers(offers) };
}

/** The end of a contract, its renewal and its summary. */
export const contracts: Feature = {
  schema: /* GraphQL */ `
    extend type Query {
      getRetentionDetails(msisdn: String): RetentionDetails!
      getContractEndingDate(msisdn: String!): ContractEnd!
      generateContractSummaryPDF(bundleId: Int, addons: [Int]): String!
    }
    extend type Mutation {
      activateRetention(contractId: Int, offerId: String!, addons: [String!]): RetentionActivation!
      promotionsDataUpdate(msisdn: String, rewardType: String): Boolean!
    }
    type ContractEnd {
      endingDate: String
    }
    type RetentionDetails {
      status: String!
      contractId: Int
      message: String
      current: CurrentContract
      offers: [RetentionOffer!]
      retentionPromo: RetentionPromotion
      retentionOffer: RetentionOffer
      uniquePromo: UniquePromotion
      bestOffers: [BestOffer!]
    }
    type CurrentContract {
      offerId: String!
      durationInMonths: Int!
      boltons: [String!]
    }
    type RetentionOffer {
      offerId: String!
      name: String!
      validity: Int
      cost: Int!
      type: String!
      billingType: BillingType!
      contractDurationInMonths: Int!
      sixMonthDiscount: Int
      promotionDiscount: Int
      discountedAmount: Int
      promotionId: String
      rewardType: Int
      promoDuration: Int
      rewardsList: [BundleReward!]
      categories: [Category!]
      allowances: [OfferAllowance!]!
    }
    type BundleReward {
      type: String!
      value: Float
      unit: String
      cycle: Int
      offer: RewardOffer
    }
    type RewardOffer {
      offerId: String!
      name: String
      allowances: RewardAllowances
    }
    type RewardAllowances {
      nationalData: RewardAmount
      nationalMins: RewardAmount
    }
    type RewardAmount {
      value: Float!
      unit: String!
      type: String
    }
    type RetentionPromotion {
      startsOn: String!
      endsOn: String!
      createdAt: String
      canceled: Boolean
      retentionPromoId: String
      discountPercentage: Int
      rewardType: Int
      oneTimeOfferCreditBonus: Float
      recurringOfferReward: RecurringReward
    }
    type RecurringReward {
      cycle: Int
      offer: RewardOffer
    }
    type UniquePromotion {
      id: String!
      duration: Int
      discount: Int
    }
    type BestOffer {
      offerId: String!
      contractDurationInMonths: Int!
      promotionId: String
      promotionDiscount: Int
      promoDuration: Int
    }
    type RetentionActivation {
      contractId: Int
      startsOn: String!
      endsOn: String!
      createdAt: String!
      canceled: Boolean
      retentionPromoId: String
    }
  `,
  resolvers: {
    getRetentionDetails: ({ msisdn }: { msisdn?: string }, { world }) => retentionOf(lineOf(world, msisdn)),

    activateRetention(
      { contractId, offerId }: { contractId?: number; offerId: string },
      call,
    ): RetentionActivation {
      const lines = linesOf(call.world, signedIn(call));
      // An id that matches none of the customer's contracts falls back on the first line, and the
      // check below then applies to that line.
      const line = lines.find(({ contract }) => contract && contract.id === contractId) ?? lines[0];
      const offer = offerById(offerId);
      if (!line?.contract || !offer || retentionOf(line).status !== 'eligible')
        throw new GatewayError('This contract can’t be renewed now.', { code: 'NOT_ELIGIBLE' });
      // The renewal starts when the present contract ends, and contract.until is left alone. With
      // an end on 30 June 2025 and an offer of 24 months, the new end is 30 June 2027.
      const startsOn = line.contract.until;
      const endsOn = monthsAfter(startsOn, offer.months ?? 1);
      line.retention = { offer, createdAt: new Date(), startsOn, endsOn };
      return {
        contractId: line.contract.id,
        startsOn: startsOn.toISOString(),
        endsOn: endsOn.toISOString(),
        createdAt: line.retention.createdAt.toISOString(),
        canceled: false,
        retentionPromoId: stayingCut(offer)?.id ?? null,
      };
    },

    getContractEndingDate({ msisdn }: { msisdn: string }, call) {
      const line = ownLine(call, msisdn);
      const { number } = line;
      // The date is told once; after that only to whoever has the phone at hand.
      const told = call.world.part('contract ends told', () => new Set<string>());
      if (told.has(number.msisdn) && !hasProved(call.world, number.msisdn))
        throw new GatewayError('Too Many Request', { code: 'too_many_requests' });
      // Noted after the check; done before it, even the first question would need a proof.
      told.add(number.msisdn);
      return { endingDate: lastDayOf(line)?.toISOString() ?? null };
    },
    generateContractSummaryPDF(
      { bundleId = 0, addons }: { bundleId?: number; addons?: number[] | null },
      { origin, world, customer },
    ) {
      // One eligible line among the customer's is enough. Once that line is renewed its status is
      // active, so it no longer counts.
      const isRenewal =
        customer && linesOf(world, customer).some((line) => retentionOf(line).status === 'eligible');
      // Spreading undefined, 0 or false adds no key, so parts that don't apply stay out of the
      // query. Add-ons 5 and 7 become one value, "5,7".
      const query = new URLSearchParams({
        ...(addons?.length && { addons: addons.join() }),
        ...(isRenewal && { renewal: 'true' }),
      });
      return `${origin}/gateway/documents/contract-summary/${bundleId}.pdf${query.size ? `?${query}` : ''}`;
    },
    /** A reward that a banner promises: the country's smallest add-on. */
    promotionsDataUpdate({ msisdn }: { msisdn?: string }, call) {
      const [first] = linesOf(call.world, signedIn(call));
      const line = msisdn ? ownLine(call, msisdn) : first;
      // Without a line the list is empty and the answer false. Otherwise the first add-on on sale
      // is taken, and each successful call adds another one to the line.
      const [reward] = line ? onSale({ country: line.country, type: 'BOLTON', billing: 'PREPAID' }) : [];
      if (line && reward) line.addOns.push(startAddOn(line, reward));
      return Boolean(reward);
    },
  },
};
