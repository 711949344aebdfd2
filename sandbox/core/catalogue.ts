import type { BoltonSetting } from '@/gateway/graphql/documents/dashboard';
import type { BillingType, OfferAllowance } from '@/gateway/graphql/documents/offers';
import { type Country, type Language, languageOf } from './customers';

/**
 * Everything that the company sells, in five countries. The gateway's offers, the offer records of the content
 * host, carts, dashboards and bills all come from here, so they agree.
 */
export interface CatalogueOffer {
  id: string;
  country: Country;
  /** A plan, an add-on to a plan, or credit. */
  type: 'BUNDLE' | 'BOLTON' | 'PAY_AS_YOU_GO';
  billing: BillingType;
  name: Record<Language, string>;
  /**
   * In hundredths; of a contract, for a month. What costs nothing is a gift, and not on sale. No price and no
   * promotion ends in a single decimal, which the app writes as it is: "£4.5". French ones are whole.
   */
  cost: number;
  /** Days that it lasts. */
  validity: number;
  /** Length of the contract. */
  months?: 1 | 12 | 24;
  /** MB. `UNLIMITED` for all of these. */
  data?: number;
  minutes?: number;
  texts?: number;
  internationalMinutes?: number;
  roamingData?: number;
  /** Markers that the configurators choose by. */
  categories: string[];
  /** A price cut at the start of a contract. */
  promotion?: { id: string; months: number; percent: number };
  /** An add-on of a contract that is bought once, and doesn't renew. */
  isOneOff?: boolean;
  /** Not for those who have a number with us. */
  isForNewCustomers?: boolean;
  /** No longer sold. Who has one can change to another of its version. */
  isRetired?: boolean;
}

export const UNLIMITED = Number.POSITIVE_INFINITY;
export const GB = 1024;

/** The bolt-on that stops data use when the allowance is spent. The app knows it by this id. */
export const DATA_CAP_ID = '319937';
/** The plan that nobody buys: it comes by itself when another has run out. */
export const BRIDGE_ID = '110001';
/** The add-on that German contracts get for nothing, once a month. */
export const FREE_ADD_ON_ID = '126001';

/** The German contract that brings more data to who renews with it. */
export const FAVOURITE_RENEWAL = '122050';

/** A country's site speaks its own language and English. A pair names the offer in English and in the other. */
function named(country: Country, name: string | [english: string, own: string]): Record<Language, string> {
  const [english, own] = typeof name === 'string' ? [name, name] : name;
  const texts = { en: english, de: english, nl: english, fr: english, da: english };
  return { ...texts, [languageOf[country]]: own };
}

/** Rows of one kind of offer, with what they share. `data` and `abroad` are in GB here. */
const offers =
  (country: Country, shared: Partial<CatalogueOffer>) =>
  (
    id: string,
    name: string | [string, string],
    cost: number,
    { data, abroad, ...facts }: Partial<CatalogueOffer> & { abroad?: number } = {},
  ): CatalogueOffer => ({
    id,
    country,
    name: named(country, name),
    cost,
    type: 'BUNDLE',
    billing: 'PREPAID',
    validity: 30,
    categories: [],
    ...shared,
    ...(data && { data: data * GB }),
    ...(abroad && { roamingData: abroad * GB }),
    ...facts,
  });

const talk = { minutes: UNLIMITED, texts: UNLIMITED };
const contract: Partial<CatalogueOffer> = { billing: 'POSTPAID', categories: ['ChangePlan', 'V5'] };

const gb = offers('GB', { ...talk, internationalMinutes: 100 });
const gbYear = offers('GB', { ...talk, internationalMinutes: 300, months: 12 });
const gbAddOn = offers('GB', { type: 'BOLTON' });
const gbStart = { promotion: { id: 'gb-start-3', months: 3, percent: 50 } } as const;
const britain = [
  gb('110005', 'Monthly 5GB', 500, { data: 5, abroad: 5 }),
  gb('110015', 'Monthly 15GB', 700, { data: 15, abroad: 12 }),
  gb('110030', 'Monthly 30GB', 1000, { data: 30, abroad: 20, ...gbStart }),
  gb('110060', 'Monthly 60GB', 1400, { data: 60, abroad: 30 }),
  gb('110099', 'Monthly Unlimited', 1800, { data: UNLIMITED, abroad: 30 }),
  gbYear('112020', '12-Month 20GB', 800, { data: 20, abroad: 20 }),
  gbYear('112050', '12-Month 50GB', 1100, { data: 50, abroad: 30 }),
  gbYear('112099', '12-Month Unlimited', 1600, { data: UNLIMITED, abroad: 30 }),
  // Bridges the days after a plan has run out.
  offers('GB', {})(BRIDGE_ID, 'Bridge 500MB', 0, { data: 0.5, minutes: 30, texts: 30, validity: 5 }),
  gbAddOn('115003', 'Extra data 3GB', 300, { data: 3 }),
  gbAddOn('115010', 'Extra data 10GB', 600, { data: 10 }),
  gbAddOn('115300', 'World Talk 300', 500, { internationalMinutes: 300 }),
  gbAddOn('115501', 'Travel data 1GB', 300, { abroad: 1, validity: 8 }),
  gbAddOn('115503', 'Travel data 3GB', 500, { abroad: 3, validity: 15 }),
  gbAddOn('115505', 'Travel data 5GB', 800, { abroad: 5 }),
];

const de = offers('DE', { ...talk, validity: 28 });
const deAddOn = offers('DE', { type: 'BOLTON', validity: 28 });
const deMonthly = offers('DE', { ...talk, ...contract, months: 1 });
const deLong = offers('DE', { ...talk, ...contract, months: 24 });
const deExtra = offers('DE', { type: 'BOLTON', billing: 'POSTPAID' });
const deTrip = offers('DE', { type: 'BOLTON', billing: 'POSTPAID', isOneOff: true });
const deStart = { promotion: { id: 'de-start-6', months: 6, percent: 50 } };
const dePrepaidStart = { promotion: { id: 'de-prepaid-start-3', months: 3, percent: 20 } };
const germany = [
  de('120008', 'Prepaid S', 799, { data: 8, internationalMinutes: 50 }),
  de('120015', 'Prepaid M', 999, { data: 15, internationalMinutes: 100 }),
  de('120030', 'Prepaid L', 1499, { data: 30, internationalMinutes: 200, ...dePrepaidStart }),
  de('120060', 'Prepaid XL', 1999, { data: 60, internationalMinutes: 300 }),
  deAddOn('125003', ['Extra data 3 GB', 'Daten-Extra 3 GB'], 399, { data: 3 }),
  deAddOn('125200', ['World minutes 200', 'Weltminuten 200'], 499, { internationalMinutes: 200 }),
  deAddOn('125500', ['Travel data 500 MB', 'Reisedaten 500 MB'], 299, { roamingData: 500, validity: 8 }),
  deAddOn('125501', ['Travel data 1 GB', 'Reisedaten 1 GB'], 399, { abroad: 1, validity: 15 }),
  deAddOn('125502', ['Travel data 2 GB', 'Reisedaten 2 GB'], 599, { abroad: 2, validity: 30 }),
  deMonthly('121010', 'Smart 10 GB', 999, { data: 10, abroad: 10, internationalMinutes: 100 }),
  deMonthly('121025', 'Smart 25 GB', 1499, { data: 25, abroad: 20, internationalMinutes: 200 }),
  deMonthly('121050', 'Smart 50 GB', 1999, { data: 50, abroad: 30, internationalMinutes: 300 }),
  deLong('122010', 'Smart 10 GB', 799, { data: 10, abroad: 10, internationalMinutes: 100 }),
  deLong('122025', 'Smart 25 GB', 1399, { data: 25, abroad: 20, internationalMinutes: 200, ...deStart }),
  deLong('122050', 'Smart 50 GB', 1799, { data: 50, abroad: 30, internationalMinutes: 300, ...deStart }),
  deLong('122100', 'Smart 100 GB', 2599, { data: 100, abroad: 40, internationalMinutes: 500, ...deStart }),
  deExtra('126300', ['World minutes', 'Weltminuten'], 499, {
    internationalMinutes: 300,
    categories: ['International'],
  }),
  deExtra('126003', ['One-off data 3 GB', 'Einmalig 3 GB'], 399, { data: 3, isOneOff: true }),
  deExtra(FREE_ADD_ON_ID, ['Data on demand 1 GB', 'Daten auf Abruf 1 GB'], 0, { data: 1, isOneOff: true }),
  deExtra('126000', ['Gift data 5 GB', 'Geschenkte 5 GB'], 0, { data: 5 }),
  deExtra('126505', ['Travel data 5 GB', 'Reisedaten 5 GB'], 699, { abroad: 5 }),
  deTrip('126501', ['Trip 1 GB', 'Urlaub 1 GB'], 299, { abroad: 1, validity: 8 }),
  deTrip('126503', ['Trip 3 GB', 'Urlaub 3 GB'], 499, { abroad: 3, validity: 15 }),
  deTrip('126508', ['Trip 8 GB', 'Urlaub 8 GB'], 799, { abroad: 8 }),
];

const nl = offers('NL', talk);
const nlAddOn = offers('NL', { type: 'BOLTON', categories: ['Bolt-on'] });
const nlCredit = offers('NL', { type: 'PAY_AS_YOU_GO', validity: 180 });
const nlTalk = { minutes: 150, texts: 150 };
const nlMonthly = offers('NL', { ...nlTalk, ...contract, months: 1 });
const nlYear = offers('NL', { ...nlTalk, ...contract, months: 12 });
const nlLong = offers('NL', { ...nlTalk, ...contract, months: 24 });
const nlEarly = (kind: 'National' | 'International') =>
  offers('NL', {
    ...nlTalk,
    ...contract,
    months: 12,
    isRetired: true,
    categories: ['ChangePlan', 'V2', kind],
  });
const nlExtra = (category: string) =>
  offers('NL', { type: 'BOLTON', billing: 'POSTPAID', categories: [category] });
const nlStart = { promotion: { id: 'nl-start-6', months: 6, percent: 50 } };
const netherlands = [
  nl('130004', 'Prepaid 4 GB', 700, { data: 4 }),
  nl('130010', 'Prepaid 10 GB', 1000, { data: 10 }),
  nl('130020', 'Prepaid 20 GB', 1500, { data: 20 }),
  nl('130040', 'Prepaid 40 GB', 2000, { data: 40 }),
  // The app tells the two kinds of Dutch credit by the letters of their ids.
  nlCredit('PAYG_10', ['First credit 10', 'Starttegoed 10'], 1000),
  nlCredit('PAYG_20', ['First credit 20', 'Starttegoed 20'], 2000),
  nlCredit('PAYG_30', ['First credit 30', 'Starttegoed 30'], 3000),
  nlCredit('TUVORAONE_10', ['Credit 10', 'Beltegoed 10'], 1000),
  nlCredit('TUVORAONE_20', ['Credit 20', 'Beltegoed 20'], 2000),
  nlCredit('TUVORAONE_30', ['Credit 30', 'Beltegoed 30'], 3000),
  nlAddOn('135001', 'Extra data 1 GB', 300, { data: 1 }),
  nlAddOn('135005', 'Extra data 5 GB', 700, { data: 5 }),
  nlAddOn('135100', ['World minutes 100', 'Wereldminuten 100'], 500, { internationalMinutes: 100 }),
  nlMonthly('131000', 'Sim Only 500 MB', 400, { data: 0.5 }),
  nlMonthly('131008', 'Sim Only 8 GB', 900, { data: 8 }),
  nlMonthly('131016', 'Sim Only 16 GB', 1300, { data: 16 }),
  nlMonthly('131032', 'Sim Only 32 GB', 1700, { data: 32 }),
  nlYear('132008', 'Sim Only 8 GB', 800, { data: 8 }),
  nlYear('132016', 'Sim Only 16 GB', 1100, { data: 16 }),
  nlYear('132032', 'Sim Only 32 GB', 1500, { data: 32 }),
  nlLong('134008', 'Sim Only 8 GB', 700, { data: 8 }),
  nlLong('134016', 'Sim Only 16 GB', 1000, { data: 16, ...nlStart }),
  nlLong('134032', 'Sim Only 32 GB', 1400, { data: 32, ...nlStart }),
  nlLong('134064', 'Sim Only 64 GB', 1800, { data: 64, ...nlStart }),
  nlEarly('National')('133002', 'Basis 2 GB', 700, { data: 2 }),
  nlEarly('National')('133005', 'Basis 5 GB', 1000, { data: 5 }),
  nlEarly('National')('133010', 'Basis 10 GB', 1400, { data: 10 }),
  nlEarly('International')('133103', 'Wereld 3 GB', 1200, { data: 3, minutes: 300 }),
  nlEarly('International')('133108', 'Wereld 8 GB', 1700, { data: 8, minutes: 600 }),
  nlExtra('Data OOB protection')(DATA_CAP_ID, ['Data cap', 'Datalimiet'], 100),
  nlExtra('National')('136001', ['Unlimited calls and texts', 'Onbeperkt bellen en sms'], 300, talk),
  nlExtra('Data speed')('136002', ['Double speed', 'Dubbele snelheid'], 200),
  nlExtra('International')(
    '136003',
    ['Unlimited international calls', 'Onbeperkt bellen naar het buitenland'],
    500,
    {
      internationalMinutes: UNLIMITED,
    },
  ),
];

const fr = offers('FR', { ...talk, internationalMinutes: 60 });
const frAddOn = offers('FR', { type: 'BOLTON' });
const france = [
  fr('140005', ['Prepaid 5 GB', 'Forfait prépayé 5 Go'], 500, { data: 5, abroad: 5 }),
  fr('140030', ['Prepaid 30 GB', 'Forfait prépayé 30 Go'], 1000, { data: 30, abroad: 15 }),
  fr('140080', ['Prepaid 80 GB', 'Forfait prépayé 80 Go'], 1500, { data: 80, abroad: 25 }),
  fr('140150', ['Prepaid 150 GB', 'Forfait prépayé 150 Go'], 2000, { data: 150, abroad: 35 }),
  fr('140050', ['Welcome 50 GB', 'Forfait Bienvenue 50 Go'], 900, {
    data: 50,
    abroad: 15,
    isForNewCustomers: true,
  }),
  frAddOn('145005', ['Extra data 5 GB', 'Recharge internet 5 Go'], 500, { data: 5 }),
  frAddOn('145120', ['World minutes 120', 'Minutes monde 120'], 600, { internationalMinutes: 120 }),
];

const dk = offers('DK', talk);
const dkAddOn = offers('DK', { type: 'BOLTON' });
const denmark = [
  dk('150005', ['Prepaid 5 GB', 'Fri tale og 5 GB'], 4900, { data: 5, abroad: 5 }),
  dk('150020', ['Prepaid 20 GB', 'Fri tale og 20 GB'], 7900, { data: 20, abroad: 12 }),
  dk('150050', ['Prepaid 50 GB', 'Fri tale og 50 GB'], 9900, { data: 50, abroad: 20 }),
  dk('150100', ['Prepaid 100 GB', 'Fri tale og 100 GB'], 12900, { data: 100, abroad: 30 }),
  dkAddOn('155005', ['Extra data 5 GB', 'Ekstra data 5 GB'], 3900, { data: 5 }),
  dkAddOn('155100', ['World minutes 100', 'Verdensminutter 100'], 4900, { internationalMinutes: 100 }),
];

export const catalogue: CatalogueOffer[] = [...britain, ...germany, ...netherlands, ...france, ...denmark];

type Choice = Partial<Pick<CatalogueOffer, 'country' | 'type' | 'billing' | 'months'>>;

/** What can be bought of the kind asked for. */
export const onSale = (choice: Choice): CatalogueOffer[] =>
  catalogue.filter(
    (offer) =>
      offer.cost > 0 &&
      !offer.isRetired &&
      Object.entries(choice).every(([name, value]) => offer[name as keyof Choice] === value),
  );

export const retiredIn = (country: Country) =>
  catalogue.filter((offer) => offer.isRetired && offer.country === country);

export const offerById = (id: string | number | null | undefined): CatalogueOffer | undefined =>
  catalogue.find((offer) => offer.id === String(id));

/** Amounts that credit is topped up by, in major units. */
export const topUpAmounts = {
  GB: [5, 10, 15, 20, 30, 50],
  DE: [5, 10, 15, 20, 30, 50],
  NL: [10, 20, 30],
  FR: [5, 10, 15, 20, 30],
  DK: [50, 100, 150, 200, 300],
} as const satisfies Record<Country, readonly number[]>;

export const currencyOf = {
  GB: 'GBP',
  DE: 'EUR',
  NL: 'EUR',
  FR: 'EUR',
  DK: 'DKK',
} as const satisfies Record<Country, string>;

/** What a contract costs once at its start, in major units. */
export const ACTIVATION_FEE = { GB: 0, DE: 9.99, NL: 20, FR: 0, DK: 0 } as const satisfies Record<
  Country,
  number
>;

/** From here on the gateway's allowances count as unlimited. */
const UNLIMITED_FROM = 10_000;
const UNLIMITED_DATA_FROM = 1000 * GB;

const allowanceKinds = [
  { field: 'data', name: 'Data', group: 'Data Allowance', unit: 'MB' },
  { field: 'minutes', name: 'Nat_Mins_Unlimited', group: 'National Allowances', unit: 'Min' },
  { field: 'texts', name: 'SMS_National', group: 'National SMS', unit: 'SMS' },
  { field: 'internationalMinutes', name: 'Intl_Mins', group: 'International Allowances', unit: 'Min' },
  { field: 'roamingData', name: 'Roaming_Data', group: 'Data Allowance', unit: 'MB' },
] as const;

/** What an offer holds, as the gateway lists it. */
export function allowancesOf(offer: CatalogueOffer): OfferAllowance[] {
  const prefix = `${offer.country}_${offer.billing === 'POSTPAID' ? 'Postpaid' : 'Prepaid'}`;
  return allowanceKinds.flatMap(({ field, name, group, unit }) => {
    const value = offer[field];
    if (value === undefined) return [];
    const unlimitedValue = unit === 'MB' ? UNLIMITED_DATA_FROM : UNLIMITED_FROM;
    const isUnlimited = value === UNLIMITED;
    return {
      allowanceValue: isUnlimited ? unlimitedValue + 1 : value,
      isUnlimited,
      account: {
        accountId: `${prefix}_${name}`,
        name: `${prefix}_${name}`,
        unlimitedValue,
        group: { name: group },
        unit: { abbreviation: unit },
      },
    };
  });
}

/** Add-ons of contracts renew until they are ended. */
export const boltonSettingOf = ({ type, billing, isOneOff }: CatalogueOffer): BoltonSetting | null =>
  type === 'BOLTON'
    ? { oneOffPurchaseAllowed: true, renewablePurchaseAllowed: billing === 'POSTPAID' && !isOneOff }
    : null;

/** An offer as the gateway answers it. */
export const toProductOffer = (offer: CatalogueOffer) => ({
  offerId: offer.id,
  name: offer.name[languageOf[offer.country]],
  cost: offer.cost,
  type: offer.type,
  billingType: offer.billing,
  validity: offer.validity,
  categories: offer.categories.map((name) => ({ name })),
  contractDurationInMonths: offer.months ?? null,
  isOfflinePlan: false,
  isHelloAddOn: false,
  boltonSetting: boltonSettingOf(offer),
  allowances: allowancesOf(offer),
});
