import { type CatalogueOffer, DATA_CAP_ID, offerById } from './catalogue';
import type { Country, Customer, PhoneNumber, Trait } from './customers';
import { daysAfter, daysFromNow, firstOfMonth, monthsAfter } from './dates';
import { type Call, GatewayError, signedIn } from './feature';
import type { World } from './world';

/** An offer that a number holds or held. */
export interface HeldOffer {
  offer: CatalogueOffer;
  from: Date;
  until: Date;
  /** Share of its allowances that is spent, 0 to 1. */
  used: number;
  renews: boolean;
  /** The plan that starts when this one ends. */
  next?: CatalogueOffer;
}

/** States of an extra of a contract, as the gateway numbers them. */
export const EXTRA = { ACTIVE: 1, PENDING_END: 2, ENDED: 3 } as const;

export interface Extra {
  offer: CatalogueOffer;
  statusId: number;
  endDate: Date | null;
}

export interface PlanChangeRequest {
  id: number;
  from: CatalogueOffer;
  to: CatalogueOffer;
  createdAt: Date;
}

/** What a number has: its credit, plans and contract. Orders and switches change it. */
export interface Line {
  number: PhoneNumber;
  country: Country;
  /** Prepaid credit, in major units. */
  credit: number;
  plans: HeldOffer[];
  addOns: HeldOffer[];
  /** Plans that ran out. */
  ended: HeldOffer[];
  /** Extras of a contract, on or off. */
  extras: Extra[];
  /** In major units. */
  autoTopUp: { isOn: boolean; amount: number; cap: number };
  planChange?: PlanChangeRequest;
  activatedOn: Date | null;
  isRegistered: boolean;
  isBlocked: boolean;
  /** Of a contract. */
  contract?: { id: number; from: Date; until: Date; isBillOverdue: boolean };
  /** The renewal that the customer took. */
  retention?: { offer: CatalogueOffer; createdAt: Date; startsOn: Date; endsOn: Date };
}

const usualPlan: Record<Country, Partial<Record<PhoneNumber['billing'], string>>> = {
  GB: { PREPAID: '110015' },
  DE: { PREPAID: '120015', POSTPAID: '122025' },
  NL: { PREPAID: '130010', POSTPAID: '134016' },
  FR: { PREPAID: '140030' },
  DK: { PREPAID: '150020' },
};

const usualCredit = { GB: 12.5, DE: 8.4, NL: 14.25, FR: 6.9, DK: 85 } as const satisfies Record<
  Country,
  number
>;

const has = (number: PhoneNumber, trait: Trait) => number.traits.includes(trait);

export const startOffer = (offer: CatalogueOffer, from = new Date(), used = 0): HeldOffer => ({
  offer,
  from,
  until: daysAfter(from, offer.validity),
  used,
  renews: offer.billing === 'POSTPAID',
});

function newLine({ country }: Customer, number: PhoneNumber): Line {
  const plan = offerById(number.plan ?? usualPlan[country][number.billing]);
  // Numbers differ a little, the same in every run.
  const variety = Number(number.msisdn.at(-1)) || 5;
  const used = (((variety * 7) % 10) + 1) / 12;
  const isActivated = !has(number, 'not-activated');
  const line: Line = {
    number,
    country,
    credit: isActivated ? usualCredit[country] : 0,
    plans: [],
    addOns: [],
    ended: [],
    extras: [],
    autoTopUp: { isOn: has(number, 'auto-top-up'), amount: 10, cap: 30 },
    activatedOn: isActivated ? daysFromNow(has(number, 'not-registered') ? -2 : -200 - variety * 9) : null,
    isRegistered: !has(number, 'not-registered'),
    isBlocked: false,
  };
  if (number.billing === 'POSTPAID' && plan) {
    const months = plan.months ?? 1;
    const from = firstOfMonth(has(number, 'contract-ending') ? 1 - months : -variety - 1);
    line.contract = {
      id: 70_000 + variety,
      from,
      until: monthsAfter(from, months),
      isBillOverdue: has(number, 'unpaid-bill'),
    };
    line.plans = [{ ...startOffer(plan, firstOfMonth(), used), until: firstOfMonth(1) }];
    line.extras = extrasOf(country).map((offer, index) => ({
      offer,
      statusId: index % 2 ? EXTRA.ACTIVE : EXTRA.ENDED,
      endDate: null,
    }));
  } else if (plan && isActivated && !has(number, 'no-plan')) {
    const held = {
      ...startOffer(plan, daysFromNow(-7 - variety), used),
      renews: has(number, 'auto-top-up'),
    };
    if (has(number, 'plan-expired')) line.ended = [startOffer(plan, daysFromNow(-plan.validity - 3), 1)];
    else line.plans = [held];
  }
  return line;
}

/** Extras that the contracts of a country can switch on and off. */
const extrasOf = (country: Country) =>
  country === 'NL'
    ? [DATA_CAP_ID, '136001', '136002', '136003'].flatMap((id) => offerById(id) ?? [])
    : country === 'DE'
      ? ['126300', '126505'].flatMap((id) => offerById(id) ?? [])
      : [];

const digits = (text: string) => text.replace(/\D/g, '');

const callingCodes = { GB: '44', DE: '49', NL: '31', FR: '33', DK: '45' } as const satisfies Record<
  Country,
  string
>;

/** A number as the gateway writes it: with the calling code, without "+". */
export function toMsisdn(country: Country, text: string): string {
  const number = digits(text).replace(/^00/, '');
  const code = callingCodes[country];
  return number.startsWith(code) && number.length > 9 ? number : code + number.replace(/^0/, '');
}

/** Whose number it is, and the number itself; in any writing, with or without the calling code. */
export function findNumber(world: World, msisdn: string | null | undefined) {
  const wanted = digits(msisdn ?? '').replace(/^0+/, '');
  if (wanted.length < 8) return undefined;
  for (const customer of world.customers) {
    const number = customer.numbers.find((known) => known.msisdn.endsWith(wanted));
    if (number) return { customer, number };
  }
  return undefined;
}

/** The state of a number, or none for a number that nobody has. */
export function lineOf(world: World, msisdn: string | null | undefined): Line | undefined {
  const found = findNumber(world, msisdn);
  if (!found) return undefined;
  const lines = world.part('lines', () => new Map<string, Line>());
  const known = lines.get(found.number.msisdn) ?? newLine(found.customer, found.number);
  lines.set(found.number.msisdn, known);
  return known;
}

/** A number of the signed-in customer; somebody else's can't be changed. */
export function ownLine(call: Pick<Call, 'world' | 'customer'>, msisdn: string): Line {
  const customer = signedIn(call);
  const line = lineOf(call.world, msisdn);
  if (!line || findNumber(call.world, msisdn)?.customer !== customer)
    throw new GatewayError('This number is not in your account.', { code: 'MSISDN_NOT_FOUND' });
  return line;
}

/** All numbers of an account. */
export const linesOf = (world: World, { numbers }: Customer): Line[] =>
  numbers.flatMap(({ msisdn }) => lineOf(world, msisdn) ?? []);

/** What a number costs in a month, in hundredths. */
export const monthlyCost = (line: Line) =>
  [
    ...line.plans.map(({ offer }) => offer),
    ...line.extras.filter(({ statusId }) => statusId === EXTRA.ACTIVE).map(({ offer }) => offer),
  ].reduce((sum, { cost }) => sum + cost, 0);
