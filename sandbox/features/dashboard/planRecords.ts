import { discountOf } from '@sandbox/core/bills';
import { boltonSettingOf, type CatalogueOffer, GB, UNLIMITED } from '@sandbox/core/catalogue';
import { languageOf } from '@sandbox/core/customers';
import { EXTRA, type HeldOffer, has, type Line } from '@sandbox/core/lines';
import { cents, reducedBy } from '@sandbox/core/money';
import type {
  AccountAllowance,
  AllowanceCounter,
  DashboardAddon,
  DashboardPlan,
} from '@/gateway/graphql/documents/dashboard';

/** The kinds of allowance that a plan record tells of, and the names of their fields. */
export const kinds = [
  { name: 'data', exists: 'dataExists', unlimited: 'isUnlimitedData', of: 'data' },
  { name: 'call', exists: 'minutesExists', unlimited: 'isUnlimitedCalls', of: 'minutes' },
  { name: 'l2l_call', exists: 'l2lMinutesExists', unlimited: 'isUnlimitedL2LCalls' },
  { name: 'flexi_call', exists: 'flexiMinutesExists', unlimited: 'isUnlimitedFlexiCalls' },
  {
    name: 'international_call',
    exists: 'internationalMinutesExists',
    unlimited: 'isUnlimitedIntCalls',
    of: 'internationalMinutes',
  },
  { name: 'sms', exists: 'smsExists', unlimited: 'isUnlimitedSms', of: 'texts' },
  { name: 'l2l_sms', exists: 'l2lSmsExists', unlimited: 'isUnlimitedL2LSms' },
  { name: 'flexi_sms', exists: 'flexiSmsExists', unlimited: 'isUnlimitedFlexiSms' },
  { name: 'international_sms', exists: 'internationalSmsExists', unlimited: 'isUnlimitedIntSms' },
  { name: 'credit', exists: 'creditExists' },
  { name: 'roaming_data', exists: 'roamingDataExists', of: 'roamingData' },
  { name: 'roaming_call', exists: 'roamingCallsExists', unlimited: 'isUnlimitedRoamingCalls' },
  { name: 'roaming_sms', exists: 'roamingSmsExists', unlimited: 'isUnlimitedRoamingSms' },
] as const;

/** Total, left and spent of one kind, in the unit that suits it. */
function counterOf(total: number | undefined, used: number, isData: boolean) {
  if (total === undefined)
    return { exists: false, unlimited: false, total: 0, left: 0, consumed: 0, unit: 'MB' };
  if (total === UNLIMITED)
    return { exists: true, unlimited: true, total: 100, left: 100, consumed: 0, unit: 'GB' };
  const inGB = isData && total >= GB;
  const whole = inGB ? total / GB : total;
  const consumed = isData ? cents(whole * used) : Math.round(whole * used);
  return {
    exists: true,
    unlimited: false,
    total: cents(whole),
    left: cents(whole - consumed),
    consumed,
    unit: inGB ? 'GB' : 'MB',
  };
}

/** New SIMs can't use data abroad for a while. */
const ROAMING_STARTS_AFTER = 14;
const DAY = 86_400_000;

function roamingBlockOf({ number, activatedOn }: Line) {
  const age = activatedOn ? Math.round((Date.now() - activatedOn.getTime()) / DAY) : 0;
  const isRoamingBlocked = has(number, 'esim') && age < ROAMING_STARTS_AFTER;
  return { isRoamingBlocked, blockingRemainingDays: isRoamingBlocked ? ROAMING_STARTS_AFTER - age : null };
}

export const nameOf = ({ name, country }: CatalogueOffer) => name[languageOf[country]];

/** Data that British add-ons bring: it counts with the plan's own. */
const isDataForPlan = ({ offer }: HeldOffer, { country, plans }: Line) =>
  country === 'GB' && plans.length > 0 && Boolean(offer.data);

/** What add-ons bring counts once, with the first of several plans. */
function addedData(plan: HeldOffer, line: Line) {
  const added = plan === line.plans[0] ? line.addOns.filter((addOn) => isDataForPlan(addOn, line)) : [];
  const sum = (of: (addOn: HeldOffer) => number) => added.reduce((total, addOn) => total + of(addOn), 0) / GB;
  return {
    left: cents(sum(({ offer, used }) => (offer.data ?? 0) * (1 - used))),
    total: cents(sum(({ offer }) => offer.data ?? 0)),
    leftUnit: 'GB',
    totalUnit: 'GB',
  };
}

/** The add-ons that have a card of their own in Britain. */
export const addOnCards = (line: Line) =>
  line.addOns.filter((addOn) => !isDataForPlan(addOn, line)).map(toAddon);

/** An offer as the number has it: what a running extra of the contract makes unlimited is so in its plan. */
function withExtras(offer: CatalogueOffer, { extras }: Line): CatalogueOffer {
  if (offer.type !== 'BUNDLE') return offer;
  const unlimited = extras
    .filter(({ statusId }) => statusId !== EXTRA.ENDED)
    .flatMap((extra) => Object.entries(extra.offer).filter(([, value]) => value === UNLIMITED));
  return { ...offer, ...Object.fromEntries(unlimited) };
}

/** A plan as the dashboard's record tells it, allowance by allowance. */
export function toPlan(held: HeldOffer, line: Line): DashboardPlan {
  const { offer, from, until, used, renews } = held;
  const allowed = withExtras(offer, line);
  const counters: Record<string, unknown> = {};
  for (const kind of kinds) {
    const { name } = kind;
    const isData = name.endsWith('data');
    const counter = counterOf('of' in kind ? allowed[kind.of] : undefined, isData ? used : used / 2, isData);
    counters[`total_${name}`] = counter.total;
    counters[`${name}_left`] = counter.left;
    counters[`${name}_consumed`] = counter.consumed;
    counters[kind.exists] = counter.exists;
    if ('unlimited' in kind) counters[kind.unlimited] = counter.unlimited;
    if (isData)
      for (const unit of [`total_${name}_unit`, `${name}_left_unit`, `${name}_consumed_unit`])
        counters[unit] = counter.unit;
  }
  const isRoaming = !offer.data && Boolean(offer.roamingData);
  // German contracts tell of it by their promotion.
  const discount =
    line.country === 'DE' || offer.type !== 'BUNDLE' ? undefined : discountOf({ ...line, plans: [held] });
  // A German contract starts when the prepaid plan has run out; a Dutch one has a note of its own.
  const next = held.next ?? (line.country === 'DE' && held === line.plans[0] ? line.comingContract : null);
  // A contract's month ends before the next one begins.
  const expiration = offer.billing === 'POSTPAID' ? new Date(until.getTime() - 1000) : until;
  return {
    ...(counters as unknown as DashboardPlan),
    offerId: offer.id,
    name: nameOf(offer),
    expiration: expiration.toISOString(),
    effectiveDate: from.toISOString(),
    cost: offer.cost,
    isSimoPlus: has(line.number, 'renews-soon'),
    isRoaming,
    isNonBundle: offer.type !== 'BUNDLE',
    isOffline: false,
    call_is_roaming: false,
    sms_is_roaming: false,
    offer: {
      offerId: offer.id,
      name: nameOf(offer),
      type: offer.type,
      billingType: offer.billing,
      isActive: true,
      boltonSetting: boltonSettingOf(offer),
    },
    recurring: {
      isAutoRenew: renews,
      isForbiddenTurnOff: offer.billing === 'POSTPAID',
      expiryDate: until.toISOString(),
      price: offer.cost / 100,
      discountedPrice: discount ? reducedBy(discount.percent, offer.cost) / 100 : null,
      discountExpiryDate: discount?.endsOn.toISOString() ?? null,
      isRecurringAllowed: offer.type === 'BUNDLE' && offer.cost > 0,
    },
    addonsData: addedData(held, line),
    allowances: [],
    queuedPlan: next ? { offerId: next.id, queuedUntil: until.toISOString() } : null,
    roamingBlockingDetails: roamingBlockOf(line),
  };
}

function toAddon({ offer, until, used }: HeldOffer): DashboardAddon {
  const data = offer.data ?? offer.roamingData ?? 0;
  const international = offer.internationalMinutes ?? 0;
  return {
    offerId: offer.id,
    name: nameOf(offer),
    expiration: until.toISOString(),
    total_data: data,
    data_left: Math.round(data * (1 - used)),
    data_consumed: Math.round(data * used),
    total_international_call: international,
    international_call_left: Math.round(international * (1 - used)),
    international_call_consumed: Math.round(international * used),
    total_call: 0,
    call_left: 0,
    call_consumed: 0,
    total_sms: 0,
    sms_left: 0,
    sms_consumed: 0,
  };
}

/** What the number may use in all. */
export function allowanceOf(line: Line): AccountAllowance {
  const plan = line.plans[0];
  const allowed = plan && withExtras(plan.offer, line);
  const until = plan?.until.toISOString() ?? null;
  const data = counterOf(allowed?.data, plan?.used ?? 0, true);
  const count = (total: number | undefined): AllowanceCounter => {
    const { unlimited, exists, ...amounts } = counterOf(total, (plan?.used ?? 0) / 2, false);
    return {
      exists,
      isUnlimited: unlimited,
      total: amounts.total,
      left: amounts.left,
      consumed: amounts.consumed,
    };
  };
  const none = count(undefined);
  return {
    data: {
      exists: data.exists,
      expiry: until,
      data: {
        left: data.left,
        consumed: data.consumed,
        total: data.total,
        isUnlimited: data.unlimited,
        totalUnit: data.unit,
        leftUnit: data.unit,
        consumedUnit: data.unit,
      },
    },
    sms: { exists: true, expiry: until, local: count(allowed?.texts), l2l: none, flexi: none, aio: none },
    minutes: {
      exists: true,
      expiry: until,
      local: count(allowed?.minutes),
      flexi: none,
      l2l: none,
      aio: none,
      roaming: none,
    },
    nationalUnlimited: allowed?.minutes === UNLIMITED,
    internationalUnlimited: allowed?.internationalMinutes === UNLIMITED,
  };
}
