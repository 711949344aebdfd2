/*
 * Answers the shop's GraphQL questions about what is on sale, who may buy it and what customers
 * say, and adds one REST path for a second review service. The offer queries differ only in the
 * choice they pass to offersOf, which filters the catalogue and converts the matches to the
 * schema's shape. The two eligibility checks look up the line in the world of the request and only
 * read it. The schema demands a channel for several queries, but the resolvers don't use it, so
 * app and web get the same answers.
 */
import type { BillingType, ReviewSummary } from '@/gateway/graphql/documents/offers';
import { offerById, onSale, toProductOffer, topUpAmounts } from '../core/catalogue';
import type { Country, Language } from '../core/customers';
import { daysFromNow } from '../core/dates';
import type { Feature } from '../core/feature';
import { lineOf } from '../core/lines';
import { type Texts, textIn } from '../core/texts';
import { languageOfCall } from './servicePage';

/**
 * map also passes the index as a second argument, so an optional second parameter on
 * toProductOffer would be filled with it unnoticed.
 */
const offersOf = (choice: Parameters<typeof onSale>[0]) => onSale(choice).map(toProductOffer);

/** What customers write: name, stars, title and text. */
const reviews: [name: string, stars: number, title: Texts, text: Texts][] = [
  [
    'Priya N.',
    5,
    ['Good value', 'Viel fürs Geld', 'Veel voor weinig', 'Excellent rapport', 'Meget for pengene'],
    [
      'Moved my number in a day and pay half of what I paid before.',
      'Nummer in einem Tag mitgenommen, und ich zahle nur noch die Hälfte.',
      'Nummer in één dag overgezet, en ik betaal nog maar de helft.',
      'Numéro transféré en un jour, et je paie moitié moins qu’avant.',
      'Flyttede mit nummer på en dag og betaler kun det halve.',
    ],
  ],
  [
    'Tom W.',
    5,
    ['They answer', 'Da geht jemand ran', 'Ze nemen op', 'Ils répondent', 'De svarer'],
    [
      'A real person sorted my eSIM within five minutes.',
      'Ein echter Mensch hat meine eSIM in fünf Minuten eingerichtet.',
      'Een echt mens regelde mijn eSIM binnen vijf minuten.',
      'Une vraie personne a réglé mon eSIM en cinq minutes.',
      'Et rigtigt menneske ordnede mit eSIM på fem minutter.',
    ],
  ],
  [
    'Hannah L.',
    5,
    ['Great abroad', 'Top im Ausland', 'Top in het buitenland', 'Parfait à l’étranger', 'God i udlandet'],
    [
      'My data worked in Spain and Italy without any settings.',
      'In Spanien und Italien liefen meine Daten, ohne etwas einzustellen.',
      'Mijn data werkte in Spanje en Italië zonder iets in te stellen.',
      'Mes données ont fonctionné en Espagne et en Italie sans aucun réglage.',
      'Min data virkede i Spanien og Italien uden at indstille noget.',
    ],
  ],
  [
    'George A.',
    4,
    ['Simple app', 'Einfache App', 'Simpele app', 'Application simple', 'Enkel app'],
    [
      'I see what’s left and top up while waiting for the bus.',
      'Ich sehe, was übrig ist, und lade auf, während ich auf den Bus warte.',
      'Ik zie wat ik nog heb en waardeer op terwijl ik op de bus wacht.',
      'Je vois ce qu’il me reste et je recharge en attendant le bus.',
      'Jeg ser, hvad der er tilbage, og tanker op, mens jeg venter på bussen.',
    ],
  ],
];

/**
 * The comparison is strict: betterThan 4 keeps the reviews with 5 stars, and 5 keeps none. Dates
 * are counted after filtering, so what remains is always 2, 5, 8 and so on days old, newest first.
 * The score and the total count are fixed and do not follow the filter.
 */
const reviewsIn = (language: Language, betterThan: number): ReviewSummary => ({
  businessUnitId: 'tuvora',
  totalReviewsStartsScore: { trustScore: 4.6, stars: 4.5 },
  totalReviewsCount: 18_342,
  reviews: reviews
    .filter(([, stars]) => stars > betterThan)
    .map(([displayName, stars, title, text], index) => ({
      creationDate: daysFromNow(-3 * index - 2).toISOString(),
      title: textIn(language, title),
      description: textIn(language, text),
      stars,
      reviewer: { displayName, firstName: displayName.split(' ')[0] ?? null, lastName: null },
    })),
});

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
      offersOf({ country, type: 'BUNDLE', billing: 'POSTPAID' }),
    // The amounts go out as strings in a bare list, which the JSON return type permits. The
    // country has to be a key of topUpAmounts, since map would throw on a missing entry.
    getTopUps: ({ country }: { country: Country }) => topUpAmounts[country].map(String),
    getPrepaidOffers: ({ country }: { country: Country }) =>
      offersOf({ country, type: 'BUNDLE', billing: 'PREPAID' }),
    getPayAsYouGoOffers: ({ country }: { country: Country }) => offersOf({ country, type: 'PAY_AS_YOU_GO' }),
    // Without a billing type the spread adds nothing, so the choice has no billing key at all,
    // rather than one set to undefined.
    getAddOns: ({ country, billingType }: { country: Country; billingType?: BillingType }) =>
      offersOf({ country, type: 'BOLTON', ...(billingType && { billing: billingType }) }),
    // Only a known line and a known add-on can lead to a refusal. A visitor without a line, an
    // unknown product and a plan all pass. For example, a PREPAID add-on on a POSTPAID line fails
    // with NO_PARENT_PRODUCT, and so does the reverse, because the two billing types must be
    // equal.
    checkUserEligibility({ msisdn, productId }: Record<string, string>, { world }) {
      const line = lineOf(world, msisdn);
      const offer = offerById(productId);
      // A contract can't take the add-ons of a prepaid plan.
      const fits = !line || offer?.type !== 'BOLTON' || offer.billing === line.number.billing;
      return { eligible: fits, failureReason: fits ? null : 'NO_PARENT_PRODUCT' };
    },
    // Stricter than the check above about the line: an unknown number is refused here. An overdue
    // bill or a plan change already under way also refuses. A line without a contract passes the
    // bill test, as there is no bill to be overdue. No failureReason is returned, so a client that
    // asks for it gets null.
    checkPostPaidEligibility({ msisdn }: { msisdn?: string }, { world }) {
      const line = lineOf(world, msisdn);
      return { eligible: Boolean(line && !line.contract?.isBillOverdue && !line.planChange) };
    },
    // Without betterThan the bar is 0, which lets all the reviews through. The page argument is
    // not read, so each page holds the same reviews.
    getTrustPilotReviews: ({ betterThan = 0, language }: { betterThan?: number; language?: string }) =>
      reviewsIn(languageOfCall(language), betterThan),
  },
  services(app) {
    /** The second review service gives one mark for the shop. */
    app.get('/reviews/shops/:id/quality.json', (context) => {
      // The id in the path is not looked at, so any shop gets this mark. The mark is a string,
      // unlike the numeric scores of the GraphQL reviews.
      const period = { overallMark: '4.71', overallMarkDescription: 'EXCELLENT' };
      // This name and shop become keys of the JSON through shorthand properties, so renaming
      // either constant would change the response.
      const reviewIndicatorPeriodSummary = { reviewIndicatorPeriods: [period] };
      const shop = { qualityIndicators: { reviewIndicator: { reviewIndicatorPeriodSummary } } };
      return context.json({ response: { data: { shop } } });
    });
  },
};
