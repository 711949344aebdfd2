import type { ReviewSummary } from '@/gateway/graphql/documents/offers';
import { type CatalogueOffer, catalogue, offerById, toProductOffer, topUpAmounts } from '../core/catalogue';
import type { Country } from '../core/customers';
import { daysFromNow } from '../core/dates';
import type { Feature } from '../core/feature';
import { lineOf } from '../core/lines';

const offersOf = (country: Country, isWanted: (offer: CatalogueOffer) => boolean) =>
  catalogue.filter((offer) => offer.country === country && isWanted(offer)).map(toProductOffer);

const reviews: ReviewSummary = {
  businessUnitId: 'tuvora',
  totalReviewsStartsScore: { trustScore: 4.6, stars: 4.5 },
  totalReviewsCount: 18_342,
  reviews: [
    ['Good value, no surprises', 'Moved my number in a day and pay half of what I paid before.', 'Priya N.'],
    ['Support that answers', 'A real person sorted my eSIM within five minutes.', 'Tom W.'],
    ['Great abroad', 'My data worked in Spain and Italy without any settings.', 'Hannah L.'],
    ['Simple app', 'I see what’s left and top up while waiting for the bus.', 'George A.'],
  ].map(([title = null, description = null, displayName = null], index) => ({
    creationDate: daysFromNow(-3 * index - 2).toISOString(),
    title,
    description,
    stars: index === 3 ? 4 : 5,
    reviewer: { displayName, firstName: displayName?.split(' ')[0] ?? null, lastName: null },
  })),
};

/** What can be bought, by whom, and what others say of it. */
export const offers: Feature = {
  schema: /* GraphQL */ `
    enum BillingType {
      PREPAID
      POSTPAID
    }
    extend type Query {
      getSimOnlyOffers(channel: String!, country: String!): [ProductOffer!]!
      getTopUps(channel: String!, country: String!): JSON!
      getPrepaidOffers(country: String!, channel: String!): [ProductOffer!]!
      getPayAsYouGoOffers(country: String!, channel: String!): [ProductOffer!]!
      getAddOns(country: String!, billingType: BillingType, channel: String!): [ProductOffer!]!
      checkUserEligibility(
        msisdn: String
        productId: String
        country: String!
        channel: String!
      ): Eligibility!
      checkPostPaidEligibility(msisdn: String): Eligibility!
      getTrustPilotReviews(page: Int, betterThan: Int, language: String): ReviewSummary!
    }
    type ProductOffer {
      offerId: String!
      name: String!
      cost: Int!
      type: String!
      billingType: BillingType!
      validity: Int
      categories: [Category!]
      contractDurationInMonths: Int
      isOfflinePlan: Boolean
      isHelloAddOn: Boolean
      boltonSetting: BoltonSetting
      allowances: [OfferAllowance!]!
    }
    type Category {
      name: String!
    }
    type OfferAllowance {
      allowanceValue: Int!
      isUnlimited: Boolean
      account: AllowanceAccount!
    }
    type AllowanceAccount {
      accountId: String
      name: String!
      unlimitedValue: Int
      group: AllowanceGroup
      unit: AllowanceUnit!
    }
    type AllowanceGroup {
      name: String!
    }
    type AllowanceUnit {
      abbreviation: String!
    }
    type Eligibility {
      eligible: Boolean!
      failureReason: String
    }
    type ReviewSummary {
      businessUnitId: String!
      totalReviewsStartsScore: ReviewScore
      totalReviewsCount: Int!
      reviews: [Review!]!
    }
    type ReviewScore {
      trustScore: Float!
      stars: Float!
    }
    type Review {
      creationDate: String!
      title: String
      description: String
      stars: Int!
      reviewer: Reviewer
    }
    type Reviewer {
      displayName: String
      firstName: String
      lastName: String
    }
  `,
  resolvers: {
    getSimOnlyOffers: ({ country }: { country: Country }) =>
      offersOf(country, ({ billing, type }) => billing === 'POSTPAID' && type === 'BUNDLE'),
    getTopUps: ({ country }: { country: Country }) => topUpAmounts[country].map(String),
    getPrepaidOffers: ({ country }: { country: Country }) =>
      offersOf(country, ({ billing, type }) => billing === 'PREPAID' && type === 'BUNDLE'),
    getPayAsYouGoOffers: ({ country }: { country: Country }) =>
      offersOf(country, ({ type }) => type === 'PAY_AS_YOU_GO'),
    getAddOns: ({ country, billingType }: { country: Country; billingType?: string }) =>
      offersOf(
        country,
        ({ type, billing }) => type === 'BOLTON' && (!billingType || billing === billingType),
      ),
    checkUserEligibility({ msisdn, productId }: Record<string, string>, { world }) {
      const line = lineOf(world, msisdn);
      const offer = offerById(productId);
      // A contract can't take the add-ons of a prepaid plan.
      const fits = !line || offer?.type !== 'BOLTON' || offer.billing === line.number.billing;
      return { eligible: fits, failureReason: fits ? null : 'NO_PARENT_PRODUCT' };
    },
    checkPostPaidEligibility({ msisdn }: { msisdn?: string }, { world }) {
      const line = lineOf(world, msisdn);
      return { eligible: Boolean(line && !line.contract?.isBillOverdue && !line.planChange) };
    },
    getTrustPilotReviews: ({ betterThan = 0 }: { betterThan?: number }) => ({
      ...reviews,
      reviews: reviews.reviews.filter(({ stars }) => stars > betterThan),
    }),
  },
};
