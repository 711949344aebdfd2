/*
 * Decides who may renew a contract, at what price, and answers the questions about contract ends,
 * summaries and overdue bills. Offers come from the catalogue and are turned into retention offers
 * with the discount in STAYING. retentionOf is the centre: it reads a line and settles on
 * notEligible, active or eligible, and the GraphQL query, the renewal itself and one REST route
 * all rely on that answer. activateRetention writes line.retention, which retentionOf reads before
 * it looks at anything about eligibility.
 */
import type {
  BestOffer,
  BundleReward,
  RetentionActivation,
  RetentionDetails,
  RetentionOffer,
} from '@/gateway/graphql/documents/contracts';
import { type CatalogueOffer, catalogue, offerById, toProductOffer } from '../core/catalogue';
import { hasProved } from '../core/codes';
import { daysFromNow, monthsAfter } from '../core/dates';
import { customerOf, type Feature, GatewayError, signedIn } from '../core/feature';
import { EXTRA, type Line, lineOf, ownLine } from '../core/lines';

/** Who stays gets the plan cheaper for the first months. */
const STAYING = { months: 6, percent: 50 };
const PLAN_DISCOUNT = 9;

/**
 * Rounded because the schema declares the discounted amounts as Int, which refuses fractions. A
 * cost of 999 at 50 percent gives 499.5, so 500 here; the sixMonthDiscount is then 999 - 500 =
 * 499, and the two still add up to the cost. rewardOf divides by 100 and gives 5 as a Float.
 */
const reduced = ({ cost }: CatalogueOffer) => Math.round((cost * (100 - STAYING.percent)) / 100);

/**
 * Names the promotion, not the offer: all offers of one country share it, for example 'de-stay-6'
 * for DE. It changes whenever STAYING.months does.
 */
const promotionIdOf = ({ country }: CatalogueOffer) => `${country.toLowerCase()}-stay-${STAYING.months}`;

const rewardOf = (offer: CatalogueOffer): BundleReward => ({
  type: 'PLAN_DISCOUNT',
  value: reduced(offer) / 100,
  unit: null,
  cycle: STAYING.months,
  offer: null,
});

/** Only long contracts are cheaper for those who stay. */
function toRetentionOffer(offer: CatalogueOffer): RetentionOffer {
  // Exactly 24 months counts as long. For other lengths the discount fields are null and
  // rewardsList is an empty list, so a reader can loop over it without a check. sixMonthDiscount
  // is what comes off a single cost, not the sum over six months.
  const isLong = offer.months === 24;
  return {
    ...toProductOffer(offer),
    type: offer.type,
    billingType: offer.billing,
    validity: offer.validity,
    contractDurationInMonths: offer.months ?? 1,
    sixMonthDiscount: isLong ? offer.cost - reduced(offer) : null,
    promotionDiscount: isLong ? STAYING.percent : null,
    discountedAmount: isLong ? reduced(offer) : null,
    promotionId: isLong ? promotionIdOf(offer) : null,
    rewardType: isLong ? PLAN_DISCOUNT : null,
    promoDuration: isLong ? STAYING.months : null,
    rewardsList: isLong ? [rewardOf(offer)] : [],
  };
}

/**
 * Sets the discount without looking at the length, so only 24-month offers may come in; bestOf
 * filters for them first. A shorter one would promise a promotion that toRetentionOffer leaves
 * out.
 */
const toBestOffer = (offer: CatalogueOffer): BestOffer => ({
  offerId: offer.id,
  contractDurationInMonths: offer.months ?? 1,
  promotionId: promotionIdOf(offer),
  promotionDiscount: STAYING.percent,
  promoDuration: STAYING.months,
});

const contractsIn = (wanted: string) =>
  catalogue.filter(
    ({ country, billing, type }) => country === wanted && billing === 'POSTPAID' && type === 'BUNDLE',
  );

const bestOf = (offers: CatalogueOffer[]) => offers.filter(({ months }) => months === 24).map(toBestOffer);

/** What a customer is offered whose contract ends soon. */
export function retentionOf(line: Line | undefined): RetentionDetails {
  const plan = line?.plans[0]?.offer;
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
  // Without a line, a contract or a first plan there is nothing to renew. contractId is kept when
  // there is a contract, and the other details stay null.
  if (!line?.contract || !plan) return { ...nothing, status: 'notEligible' };

  const boltons = line.extras
    .filter(({ statusId }) => statusId === EXTRA.ACTIVE)
    .map(({ offer }) => offer.id);
  const current = { offerId: plan.id, durationInMonths: plan.months ?? 1, boltons };
  // Has to come before the eligibility check. A renewed contract still has its old end date, so it
  // could pass as eligible once more; answering active here is what makes activateRetention refuse
  // a second renewal.
  if (line.retention) {
    const { offer, createdAt, startsOn, endsOn } = line.retention;
    return {
      ...nothing,
      status: 'active',
      current,
      retentionOffer: toRetentionOffer(offer),
      retentionPromo: {
        startsOn: startsOn.toISOString(),
        endsOn: endsOn.toISOString(),
        createdAt: createdAt.toISOString(),
        canceled: false,
        retentionPromoId: promotionIdOf(offer),
        discountPercentage: STAYING.percent,
        rewardType: PLAN_DISCOUNT,
        oneTimeOfferCreditBonus: null,
        recurringOfferReward: null,
      },
    };
  }
  // Renewal opens in the last 90 days and only with the bill paid: a contract with 60 days left
  // qualifies, one with 120 doesn't, and an overdue bill rules out both.
  const isEligible = line.contract.until < daysFromNow(90) && !line.contract.isBillOverdue;
  if (!isEligible) return { ...nothing, status: 'notEligible', current };
  const offers = contractsIn(line.country);
  return {
    ...nothing,
    status: 'eligible',
    current,
    offers: offers.map(toRetentionOffer),
    bestOffers: bestOf(offers),
  };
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
      const lines = signedIn(call).numbers.flatMap(({ msisdn }) => lineOf(call.world, msisdn) ?? []);
      const line = lines.find(({ contract }) => contract && contract.id === contractId) ?? lines[0];
      const offer = offerById(offerId);
      // Asks the same function that told the customer about eligibility, so both follow one rule.
      // It throws before anything is written, so a refused renewal leaves the line as it was.
      if (!line?.contract || !offer || retentionOf(line).status !== 'eligible')
        throw new GatewayError('This contract can’t be renewed now.', { code: 'NOT_ELIGIBLE' });
      // The new term starts when the old one ends, not today, so there is no gap and no overlap.
      // This is the same object as contract.until: altering it in place would move the old end
      // date too.
      const startsOn = line.contract.until;
      const endsOn = monthsAfter(startsOn, offer.months ?? 1);
      line.retention = { offer, createdAt: new Date(), startsOn, endsOn };
      return {
        contractId: line.contract.id,
        startsOn: startsOn.toISOString(),
        endsOn: endsOn.toISOString(),
        createdAt: line.retention.createdAt.toISOString(),
        canceled: false,
        retentionPromoId: promotionIdOf(offer),
      };
    },

    getContractEndingDate({ msisdn }: { msisdn: string }, call) {
      // The proof is looked up with the msisdn of the line found, not with the argument, so the
      // line must be fetched first. A number without a contract gets null as its endingDate.
      const { contract, number } = ownLine(call, msisdn);
      // The date is told only to whoever has the phone at hand.
      if (!hasProved(call.world, number.msisdn))
        throw new GatewayError('Too Many Request', { code: 'too_many_requests' });
      return { endingDate: contract?.until.toISOString() ?? null };
    },
    generateContractSummaryPDF: ({ bundleId }: { bundleId?: number }, { origin }) =>
      `${origin}/gateway/documents/contract-summary/${bundleId ?? 0}.pdf`,
    promotionsDataUpdate: (_, call) => Boolean(signedIn(call)),
  },
  rest(app) {
    app.get('/user/contracts/retention-details', (context) =>
      context.json(
        customerOf(context).numbers.map(({ msisdn, nickname }) => {
          // Numbers without a line stay in the list, because retentionOf takes undefined and
          // answers notEligible.
          const { status } = retentionOf(lineOf(context.get('world'), msisdn));
          return { msisdn, nickname: nickname ?? '', status };
        }),
      ),
    );
    app.get('/api/v1/products/postpaid-products-with-promotions', (context) => {
      // Reads no customer, only the country header, and takes GB when that is absent. A country
      // without matching contracts gives two empty lists.
      const offers = contractsIn(context.req.header('country') ?? 'GB');
      return context.json({ offers: offers.map(toRetentionOffer), bestOffers: bestOf(offers) });
    });
    app.get('/user/contracts/pp-dunning-status', (context) => {
      const numbers = customerOf(context).numbers;
      // Numbers without a line drop out here and lines without a contract drop out below, so the
      // answer can be shorter than the customer's list of numbers.
      const lines = numbers.flatMap(({ msisdn }) => lineOf(context.get('world'), msisdn) ?? []);
      return context.json({
        contracts: lines.flatMap(({ number, contract }) =>
          contract
            ? {
                msisdn: number.msisdn,
                isInDunning: contract.isBillOverdue,
                repaymentAllowed: contract.isBillOverdue,
              }
            : [],
        ),
      });
    });
  },
};
