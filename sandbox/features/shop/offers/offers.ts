/*
 * Answers the GraphQL queries about what is on sale, who may buy it and what customers say, and
 * serves the mark of a second review service over REST. The list queries pick from the catalogue
 * by country, type and billing, and turn each hit into the shape of ProductOffer. The eligibility
 * checks find the caller's line in the world of the call, and refusalOf weighs it against an
 * offer. Reviews come from the fixed table here, filtered by stars and put into one language.
 * Nothing in these resolvers changes the world.
 */
import {
  type CatalogueOffer,
  FREE_ADD_ON_ID,
  offerById,
  onSale,
  retiredIn,
  toProductOffer,
  topUpAmounts,
} from '@sandbox/core/catalogue';
import type { Country, Language } from '@sandbox/core/customers';
import { daysFromNow } from '@sandbox/core/dates';
import type { Feature } from '@sandbox/core/feature';
import { type Line, lineOf } from '@sandbox/core/lines';
import { type Texts, textIn } from '@sandbox/core/texts';
import { languageOfCall } from '@sandbox/features/services/servicePage';
import type { BillingType, ReviewSummary } from '@/gateway/graphql/documents/offers';

/**
 * Takes its parameter type from onSale, so a new criterion there can be used here without another
 * edit.
 */
const offersOf = (choice: Parameters<typeof onSale>[0]) => onSale(choice).map(toProductOffer);

/** What customers write: name, stars, title and text. */
const reviews: [name: string, stars: number, title: Texts, text: Texts][] = [
  [
    'Priya N.',
    5,
    [
      'Good value',
      'Viel fürs Geld',
      'Veel voor weinig',
      'Très bon rapport qualité-prix',
      'Meget for pengene',
    ],
    [
      'Moved my number in a day and pay half of what I paid before. The SIM came the next morning, and the signal at home is better, too.',
      'Nummer in einem Tag mitgenommen, und ich zahle nur noch die Hälfte. Die SIM kam am nächsten Morgen, und zu Hause ist der Empfang auch besser.',
      'Nummer in één dag overgezet, en ik betaal nog maar de helft. De simkaart kwam de volgende ochtend, en thuis is het bereik ook beter.',
      'Numéro transféré en un jour, et je paie moitié moins qu’avant. La SIM est arrivée le lendemain, et je capte mieux chez moi.',
      'Flyttede mit nummer på en dag og betaler kun det halve. SIM-kortet kom næste morgen, og dækningen derhjemme er også bedre.',
    ],
  ],
  [
    'Tom W.',
    5,
    ['They answer', 'Da geht jemand ran', 'Ze nemen op', 'Ils répondent', 'De svarer'],
    [
      'A real person sorted my eSIM within five minutes. No queue, no script, and on a Sunday evening at that.',
      'Ein echter Mensch hat meine eSIM in fünf Minuten eingerichtet. Keine Warteschleife, und das an einem Sonntagabend.',
      'Een echt mens regelde mijn eSIM binnen vijf minuten. Geen wachtrij, en dat op een zondagavond.',
      'Une vraie personne a réglé mon eSIM en cinq minutes. Sans attente, et un dimanche soir en plus.',
      'Et rigtigt menneske ordnede mit eSIM på fem minutter. Ingen kø, og det endda en søndag aften.',
    ],
  ],
  [
    'Hannah L.',
    5,
    ['Great abroad', 'Top im Ausland', 'Top in het buitenland', 'Parfait à l’étranger', 'God i udlandet'],
    [
      'My data worked in Spain and Italy without any settings. Back home the bill was the same as in any other month.',
      'In Spanien und Italien liefen meine Daten, ohne dass ich etwas einstellen musste. Gekostet hat der Monat so viel wie jeder andere.',
      'Mijn data werkte in Spanje en Italië zonder dat ik iets hoefde in te stellen. Het kostte evenveel als elke andere maand.',
      'Mes données ont fonctionné en Espagne et en Italie sans aucun réglage. Et j’ai payé comme les autres mois.',
      'Mine data virkede i Spanien og Italien, uden at jeg skulle indstille noget. Det kostede det samme som alle andre måneder.',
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
 * The comparison is strict: betterThan 4 leaves the three reviews with five stars, and 5 leaves
 * none. Dates are counted after the filter, so they have no gaps: the entries left are dated 2, 5,
 * 8 and 11 days back, newest first. Plain "en" would format dates the American way, hence "en-GB".
 * The score and the total count are fixed and don't follow the filter.
 */
const reviewsIn = (language: Language, betterThan: number): ReviewSummary => ({
  businessUnitId: 'tuvora',
  totalReviewsStartsScore: { trustScore: 4.6, stars: 4.5 },
  totalReviewsCount: 18_342,
  reviews: reviews
    .filter(([, stars]) => stars > betterThan)
    .map(([displayName, stars, title, text], index) => ({
      creationDate: daysFromNow(-3 * index - 2).toLocaleDateString(language === 'en' ? 'en-GB' : language, {
        dateStyle: 'long',
      }),
      title: textIn(language, title),
      description: textIn(language, text),
      stars,
      reviewer: { displayName, firstName: displayName.split(' ')[0] ?? null, lastName: null },
    })),
});

/** Why a number can't have an offer; null when it can. */
function refusalOf(line: Line | undefined, offer: CatalogueOffer | undefined) {
  // The biggest Dutch contract is not for those who come from prepaid.
  if (offer?.id === '134064' && line?.number.billing === 'PREPAID') return 'CREDIT_LIMIT_EXCEEDED';
  // Who has a contract changes or renews it.
  if (offer?.billing === 'POSTPAID' && offer.type === 'BUNDLE' && line?.contract) return 'NOT_ELIGIBLE';
  // From here on only add-ons are judged. An offer that wasn't found leaves here too, with null,
  // and so counts as allowed. The order of the checks matters, as the first reason that fits is
  // the one reported.
  if (offer?.type !== 'BOLTON') return null;
  // The add-ons of contracts and of prepaid plans are not each other's.
  if (offer.billing !== line?.number.billing) return 'NO_PARENT_PRODUCT';
  // The line is certain to exist by now: without one, the comparison above finds undefined against
  // the add-on's billing and refuses. Only Dutch lines need a running plan to carry an add-on.
  if (line.country === 'NL' && !line.plans.length) return 'NO_PARENT_PRODUCT';
  // Other add-ons may be bought again while one is still held; the two checks below are for the
  // free one.
  if (offer.id !== FREE_ADD_ON_ID) return null;
  // Comes before the check for a held add-on, so a customer with an overdue bill gets this reason
  // even if both apply.
  if (line.contract?.isBillOverdue) return 'LIMIT_EXCEEDED';
  // Having the free add-on already is the last obstacle. It has a reason of its own, so that it
  // can be told apart from the overdue bill.
  return line.addOns.some((held) => held.offer.id === offer.id) ? 'UNLIMITED_LIMIT_EXCEEDED' : null;
}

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
    // The one list here that goes beyond what is on sale: the country's retired offers follow
    // after the current contracts.
    getSimOnlyOffers: ({ country }: { country: Country }) =>
      [...onSale({ country, type: 'BUNDLE', billing: 'POSTPAID' }), ...retiredIn(country)].map(
        toProductOffer,
      ),
    // The schema declares this as plain JSON, so the amounts travel as a bare list of strings,
    // without fields to select.
    getTopUps: ({ country }: { country: Country }) => topUpAmounts[country].map(String),
    getPrepaidOffers: ({ country }: { country: Country }) =>
      offersOf({ country, type: 'BUNDLE', billing: 'PREPAID' }),
    // No billing is given, so these offers are chosen by country and type alone.
    getPayAsYouGoOffers: ({ country }: { country: Country }) => offersOf({ country, type: 'PAY_AS_YOU_GO' }),
    // Without a billing type the key is left out entirely, so that add-ons of both kinds are
    // listed. An explicit undefined is not the same thing: planPages passes one for months as a
    // choice in itself.
    getAddOns: ({ country, billingType }: { country: Country; billingType?: BillingType }) =>
      offersOf({ country, type: 'BOLTON', ...(billingType && { billing: billingType }) }),
    // The reason from refusalOf decides both fields. A prepaid number that asks for 134064 gets
    // eligible false with CREDIT_LIMIT_EXCEEDED; when there is no objection, eligible is true and
    // the reason is null.
    checkUserEligibility({ msisdn, productId }: Record<string, string>, { world }) {
      const failureReason = refusalOf(lineOf(world, msisdn), offerById(productId));
      return { eligible: !failureReason, failureReason };
    },
    // Asks about the line alone, not about an offer. The number must belong to a line with no
    // overdue bill and no plan change under way. A line without a contract passes, since it has no
    // bill to be overdue. No reason is returned, which the schema allows because failureReason is
    // nullable.
    checkPostPaidEligibility({ msisdn }: { msisdn?: string }, { world }) {
      const line = lineOf(world, msisdn);
      return { eligible: Boolean(line && !line.contract?.isBillOverdue && !line.planChange) };
    },
    // The default of 0 covers a missing argument. An explicit null isn't replaced, but it compares
    // as 0, so it keeps every review as well.
    getTrustPilotReviews: ({ betterThan = 0, language }: { betterThan?: number; language?: string }) =>
      reviewsIn(languageOfCall(language), betterThan),
  },
  services(app) {
    /** The second review service gives one mark for the shop. */
    app.get('/reviews/shops/:id/quality.json', (context) => {
      // The mark is a string here, while the scores in reviewsIn are numbers. The id in the path
      // isn't read, so every shop gets the same answer.
      const period = { overallMark: '4.71', overallMarkDescription: 'EXCELLENT' };
      const reviewIndicatorPeriodSummary = { reviewIndicatorPeriods: [period] };
      // The nesting is part of the answer's shape: a reader has to go down through each of these
      // levels to reach the list of periods.
      const shop = { qualityIndicators: { reviewIndicator: { reviewIndicatorPeriodSummary } } };
      return context.json({ response: { data: { shop } } });
    });
  },
};
