import { appLanguage } from '@sandbox/core/appLanguage';
import { billAmount, billsOf, discountOf, oneOffCharges } from '@sandbox/core/bills';
import { type CatalogueOffer, currencyOf, toProductOffer } from '@sandbox/core/catalogue';
import { totalOf } from '@sandbox/core/charges';
import type { Customer, Language } from '@sandbox/core/customers';
import { daysFromNow, firstOfMonth } from '@sandbox/core/dates';
import { type Call, type Feature, signedIn } from '@sandbox/core/feature';
import { unreadMessages } from '@sandbox/core/inbox';
import { type HeldOffer, type Line, ownLine, renewingAddOns } from '@sandbox/core/lines';
import { selectNumber } from '@sandbox/core/selectedNumber';
import { paidCallOf, usageOf } from '@sandbox/core/usage';
import { defaultMethodOf, unpaidOrders, walletOf } from '@sandbox/core/wallet';
import type { DunningData, GetDashboardData, PurchasedBundle } from '@/gateway/graphql/documents/dashboard';
import { PLAN_DISCOUNT } from '../contracts/contracts';
import { givenAddOns, givenCredit } from './gifts';
import { addOnCards, allowanceOf, nameOf, toPlan } from './planRecords';
import { dashboardSchema } from './schema';

/** How the gateway numbers a discount in per cent. */
const PER_CENT = 2;

const addonTypes: Record<string, string> = {
  'Data OOB protection': 'OOB_PROTECTION',
  National: 'UNLIMITED_MINUTES_AND_TEXTS',
  'Data speed': 'INTERNET_SPEED150_MBPS',
  International: 'INTERNATIONAL_MINUTES_AND_TEXTS',
};

const addonTypeOf = ({ categories }: CatalogueOffer) => addonTypes[categories[0] ?? ''] ?? null;

/** Everything that is kept of the use of a number: the dashboard shows the newest, and its usage page the rest. */
function recentUsage(line: Line, language: Language) {
  const usage = usageOf(line, language);
  const allOf = (kind: string) => usage.filter(({ type }) => type === kind);
  return { calls: allOf('VOICE'), sms: allOf('SMS'), data: allOf('DATA') };
}

function dunningOf(line: Line, customer: Customer): DunningData | null {
  if (!line.contract?.isBillOverdue) return null;
  const { msisdn } = line.number;
  const plan = line.plans[0]?.offer;
  return {
    paymentReference: `PSP-${line.contract.id}`,
    paymentMethod: 'sepadirectdebit',
    success: false,
    crmId: customer.crmId,
    msisdn,
    merchantAccount: `Tuvora${line.country}`,
    merchantReference: `BILL-${line.contract.id}`,
    country: line.country,
    channel: 'App',
    orderID: `BILL-${line.contract.id}`,
    productIds: plan ? [plan.id] : [],
    productName: plan ? nameOf(plan) : null,
    transactionType: 'BILL',
    transactionDateTime: daysFromNow(-3).toISOString(),
    currency: currencyOf[line.country],
    amount: billAmount(line, firstOfMonth()),
    failure: { failureReason: 'Insufficient funds', reasonCode: 'REFUSED' },
  };
}

/**
 * The extras of a contract, with their state. One that renews ends with the month at the earliest. The content has no
 * names for them, so they come in the language of the request.
 */
const extrasOf = ({ country, extras }: Line, locale = '') =>
  extras.map(({ offer, statusId, endDate }) => ({
    offerId: offer.id,
    name: offer.name[locale.slice(0, 2) as Language] ?? nameOf(offer),
    cost: offer.cost,
    statusId,
    endDate: (endDate ?? (country === 'NL' ? null : firstOfMonth(1)))?.toISOString() ?? null,
    addonType: addonTypeOf(offer),
  }));

const isDataCap = ({ addonType }: { addonType: string | null }) => addonType === 'OOB_PROTECTION';

/** A discount that ended with a plan comes back when the plan is bought again. */
const toPurchasedBundle = ({ offer, until }: HeldOffer): PurchasedBundle => ({
  productId: offer.id,
  expiryDate: until.toISOString(),
  lostPromotionalDiscount: offer.promotion?.percent ?? null,
  lostPromotionStartCycleValue: offer.promotion ? 1 : null,
  lostPromotionRemainingCyclesValue: offer.promotion?.months ?? null,
  lostPromotionalDiscountType: offer.promotion ? PER_CENT : null,
});

function dashboardOf({ world, origin, header }: Call, customer: Customer, line: Line): GetDashboardData {
  const { number, country, credit, contract, autoTopUp } = line;
  const bills = billsOf(line, origin);
  const discount = contract && discountOf(line);
  // British add-ons have a card of their own; elsewhere they stand among the plans.
  const addOnsApart = country === 'GB';
  const addOns = [...line.addOns, ...renewingAddOns(line)];
  const held = addOnsApart ? line.plans : [...line.plans, ...addOns];
  const extras = extrasOf(line, header('locale'));
  const getsData = addOns.some(({ offer }) => !offer.cost && offer.data);
  const expirationDate = daysFromNow(180).toISOString();
  const main = { currentAmount: contract ? 0 : credit, description: 'Main', expirationDate };
  // What a contract may be charged beyond its plan, and what is left of that.
  const spent = (paidCallOf(line, firstOfMonth())?.cost ?? 0) / 100;
  const beyond = { currentAmount: 50 - spent, description: `${country}_Postpaid_Credit`, expirationDate };
  return {
    unreadNotifications: unreadMessages(world, customer),
    planVersion: contract ? (line.plans[0]?.offer.isRetired ? 2 : 5) : null,
    showRoaming: held.some(({ offer }) => offer.roamingData),
    extraBoltons: extras.filter((extra) => !isDataCap(extra)),
    dataCapBoltons: extras.filter(isDataCap),
    balance: [
      contract
        ? { ...beyond, initialAmount: 50, unitType: 'Money' }
        : { ...main, initialAmount: credit, unitType: 'Money' },
    ],
    mainBalance: [main],
    promotionalBalance: givenCredit(line),
    freeAddons: givenAddOns(line),
    autoTopup: autoTopUp
      ? [
          {
            status: 'ON',
            topupAmount: autoTopUp.amount * 100,
            thresholdAmount: 500,
            cap: autoTopUp.cap * 100,
          },
        ]
      : [],
    currentBill: contract
      ? {
          nextBill: {
            amount: billAmount(line, firstOfMonth(1)),
            period: firstOfMonth(1).toISOString(),
            paymentLink: null,
            merchantReference: `BILL-${contract.id}`,
          },
          additionalCharges: totalOf(oneOffCharges(line, firstOfMonth(1))),
        }
      : null,
    plans: held.map((plan) => toPlan(plan, line)),
    addons: addOnsApart ? addOnCards(line) : [],
    bills,
    latestBill: bills[0] ?? null,
    userBillingType: number.billing,
    activityHistory: recentUsage(line, appLanguage(world, country)) as GetDashboardData['activityHistory'],
    userOffers: [...line.plans, ...addOns].map(({ offer }) => toProductOffer(offer)),
    allowance: allowanceOf(line),
    cpaExists: Boolean(defaultMethodOf(walletOf(world, customer))),
    purchaseHistory: { bundles: line.ended.map(toPurchasedBundle) },
    promotionTypes: [
      ...(discount ? ['DISCOUNT_PROMOTION'] : []),
      ...(contract && getsData ? ['DATA_PROMOTION'] : []),
    ],
    contractDiscountAmount: {
      isDiscountExist: Boolean(discount),
      calculationType: discount ? 1 : null,
      name: discount?.id ?? null,
      description: null,
      amount: discount?.percent ?? null,
      startsOn: discount?.startsOn.toISOString() ?? null,
      endsOn: discount?.endsOn.toISOString() ?? null,
      reccurringMonths: discount?.months ?? null,
      rewardType: discount ? PLAN_DISCOUNT : null,
    },
    dunning: contract
      ? contract.isBillOverdue
      : unpaidOrders(world, customer).some(({ msisdn }) => msisdn === line.number.msisdn),
    dunningData: dunningOf(line, customer),
  };
}

/** Everything that the dashboard shows of a number. */
export const dashboard: Feature = {
  schema: dashboardSchema,
  resolvers: {
    getDashboardData({ msisdn }: { msisdn: string }, call) {
      selectNumber(call.world, call.customer, msisdn);
      return dashboardOf(call, signedIn(call), ownLine(call, msisdn));
    },
  },
};
