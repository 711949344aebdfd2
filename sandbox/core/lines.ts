import { BRIDGE_ID, type CatalogueOffer, DATA_CAP_ID, offerById } from './catalogue';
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
  /** Whether the bills until now have it. */
  isBilled: boolean;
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
  /** What else the next bill of the contract charges, in major units. */
  onNextBill: number;
  /** In major units; none while it is off. */
  autoTopUp?: { amount: number; cap: number };
  planChange?: PlanChangeRequest;
  /** MB of a usual day. Another plan changes no habits. */
  dailyData: number;
  /** What is kept of its usage: everything, numbers without their last digits, or nothing. */
  usageHistory: 'FULL' | 'SHORTEN' | 'OFF';
  activatedOn: Date | null;
  isRegistered: boolean;
  isBlocked: boolean;
  /** Of a contract. */
  contract?: {
    id: number;
    from: Date;
    until: Date;
    isBillOverdue: boolean;
    /** The customer has asked to end it. */
    isCancelled?: boolean;
  };
  /** The renewal that the customer took. */
  retention?: { offer: CatalogueOffer; createdAt: Date; startsOn: Date; endsOn: Date };
  /** The contract that a prepaid number is about to change to. */
  comingContract?: CatalogueOffer;
}

const usualPlan: Record<Country, Partial<Record<PhoneNumber['billing'], string>>> = {
  GB: { PREPAID: '110015' },
  DE: { PREPAID: '120015', POSTPAID: '122025' },
  NL: { PREPAID: '130010', POSTPAID: '134016' },
  FR: { PREPAID: '140030' },
  DK: { PREPAID: '150020' },
};

const usualCredit = { GB: 12.45, DE: 8.35, NL: 14.25, FR: 7, DK: 85 } as const satisfies Record<
  Country,
  number
>;

export const has = ({ traits }: PhoneNumber, trait: Trait) => traits.includes(trait);

export const startOffer = (offer: CatalogueOffer, from = new Date(), used = 0): HeldOffer => ({
  offer,
  from,
  until: daysAfter(from, offer.validity),
  used,
  renews: offer.billing === 'POSTPAID',
});

/** An add-on ends with the plan of its number at the latest. */
export function startAddOn({ plans: [plan] }: Pick<Line, 'plans'>, ...held: Parameters<typeof startOffer>) {
  const addOn = startOffer(...held);
  return plan && plan.until < addOn.until ? { ...addOn, until: plan.until } : addOn;
}

/** How long a SIM lives after its last use. */
export const SERVICE_DAYS = 365;
/** For how long an unused number has lain idle: its SIM is close to the end of its life. */
export const IDLE_DAYS = SERVICE_DAYS - 12;

/** How many numbers an account may hold. */
export const MOST_NUMBERS = 5;

const daysOfService: Partial<Record<Trait, number>> = {
  new: 0,
  'not-registered': 2,
  overdue: 8,
  esim: 5,
  'just-signed': 5,
  unused: IDLE_DAYS + 60,
};

const planOf = (country: Country, { plan, billing }: PhoneNumber) =>
  offerById(plan ?? usualPlan[country][billing]);

/** Numbers differ a little, the same in every run. */
const varietyOf = ({ msisdn }: PhoneNumber) => Number(msisdn.at(-1)) || 5;

/** A plan that runs. It is spent evenly, at a pace that leaves a little at its end, so that no month exceeds it. */
function running(offer: CatalogueOffer, from: Date, number: PhoneNumber): HeldOffer {
  const held = startOffer(offer, from);
  const over = (Date.now() - from.getTime()) / (held.until.getTime() - from.getTime());
  const pace = 0.85 - ((varietyOf(number) * 3) % 5) / 20;
  return { ...held, used: has(number, 'new') ? 0 : pace * over };
}

function newLine({ country }: Customer, number: PhoneNumber): Line {
  const days = number.traits.map((trait) => daysOfService[trait]).find((known) => known !== undefined);
  const line: Line = {
    number,
    country,
    credit: 0,
    plans: [],
    addOns: [],
    ended: [],
    extras: [],
    onNextBill: 0,
    dailyData: 0,
    usageHistory: 'FULL',
    activatedOn: null,
    isRegistered: !has(number, 'not-registered'),
    isBlocked: false,
  };
  if (!has(number, 'not-activated')) activate(line, days ?? 200 + varietyOf(number) * 9);
  return line;
}

/** Wakes a number up, today or some days ago, with the plan that it was sold with. */
export function activate(line: Line, daysAgo = 0) {
  line.activatedOn = daysFromNow(-daysAgo);
  if (line.number.billing === 'POSTPAID') startContract(line);
  else startPrepaid(line, daysAgo);
  line.dailyData = dailyDataOf(line.plans[0]);
}

/** What a plan has spent, over the days that it runs. */
function dailyDataOf(plan: HeldOffer | undefined): number {
  if (!plan?.offer.data || !Number.isFinite(plan.offer.data)) return 340;
  const days = (Date.now() - plan.from.getTime()) / 86_400_000;
  return days > 0 ? (plan.used * plan.offer.data) / days : 0;
}

function startPrepaid(line: Line, daysAgo: number) {
  const { number, country } = line;
  line.credit = has(number, 'no-credit') ? 0 : usualCredit[country];
  if (has(number, 'auto-top-up')) line.autoTopUp = { amount: 10, cap: 30 };
  const plan = planOf(country, number);
  if (!plan || has(number, 'no-plan')) return;
  const renewsSoon = has(number, 'renews-soon');
  const start = renewsSoon ? plan.validity - 3 : Math.min(daysAgo, 7 + varietyOf(number));
  const held = {
    ...running(plan, daysFromNow(-start), number),
    renews: renewsSoon || Boolean(line.autoTopUp),
  };
  if (has(number, 'plan-expired')) {
    line.ended = [startOffer(plan, daysFromNow(-plan.validity - 1), 1)];
    const bridge = country === 'GB' && offerById(BRIDGE_ID);
    if (bridge) line.plans = [startOffer(bridge, daysFromNow(-0.9), 0.3)];
  } else line.plans = [{ ...held, next: offerById(number.nextPlan) }];
  line.addOns = (number.addOns ?? []).flatMap((id, index) => {
    const offer = offerById(id);
    const from = daysFromNow(-Math.min(start, 3 + index * 4));
    return offer ? startAddOn(line, offer, from, 0.25 + index / 4) : [];
  });
  if (has(number, 'contract-coming')) line.comingContract = offerById(usualPlan[country].POSTPAID);
}

function startContract(line: Line) {
  const { number, country } = line;
  const plan = planOf(country, number);
  if (!plan) return;
  const variety = varietyOf(number);
  const months = plan.months ?? 1;
  const isEnding = has(number, 'contract-ending');
  const isRenewed = has(number, 'renewed');
  // One that was renewed has run its full length, or is about to.
  const age = isEnding ? months - 1 : isRenewed ? months + 2 : variety + 1;
  const from =
    (has(number, 'just-signed') && line.activatedOn) || firstOfMonth(has(number, 'new') ? 0 : -age);
  const until = monthsAfter(from, months);
  line.contract = { id: 70_000 + variety, from, until, isBillOverdue: has(number, 'unpaid-bill') };
  const start = new Date(Math.max(+from, +firstOfMonth()));
  line.plans = [{ ...running(plan, start, number), until: firstOfMonth(1) }];
  line.extras = [
    ...switchableExtras(country).map((offer, index) => {
      const isEndingExtra = isEnding && index === 1;
      const statusId = isEndingExtra ? EXTRA.PENDING_END : index % 2 ? EXTRA.ACTIVE : EXTRA.ENDED;
      const endDate = isEndingExtra ? firstOfMonth(1) : null;
      return { offer, statusId, endDate, isBilled: statusId !== EXTRA.ENDED };
    }),
    ...(number.addOns ?? []).flatMap((id) => newExtra(offerById(id), true)),
  ];
  if (isRenewed) {
    const endsOn = monthsAfter(until, months);
    line.retention = { offer: plan, createdAt: daysAfter(until, -45), startsOn: until, endsOn };
  }
}

/** Extras that every Dutch contract can switch on and off. */
const switchableExtras = (country: Country) =>
  country === 'NL' ? [DATA_CAP_ID, '136001', '136002', '136003'].flatMap((id) => offerById(id) ?? []) : [];

/** An add-on that renews with the contract, until it is ended. */
export const newExtra = (offer: CatalogueOffer | undefined, isBilled = false): Extra[] =>
  offer ? [{ offer, statusId: EXTRA.ACTIVE, endDate: null, isBilled }] : [];

/** The add-ons of a contract that bring allowances of their own, as the number holds them this month. */
export const renewingAddOns = ({ country, extras }: Line): HeldOffer[] =>
  country === 'NL'
    ? []
    : extras
        .filter(({ statusId }) => statusId !== EXTRA.ENDED)
        .map(({ offer, statusId, isBilled }) => ({
          ...startOffer(offer, firstOfMonth(), isBilled ? 0.2 : 0),
          until: firstOfMonth(1),
          renews: statusId === EXTRA.ACTIVE,
        }));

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

/** When the contract of a number ends, or could. */
export const lastDayOf = ({ contract, retention }: Line) => retention?.endsOn ?? contract?.until;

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
