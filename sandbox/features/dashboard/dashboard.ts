import { billAmount, billsOf, contractDiscountOf } from '@sandbox/core/bills';
import { type CatalogueOffer, currencyOf, GB } from '@sandbox/core/catalogue';
import type { Customer } from '@sandbox/core/customers';
import { daysFromNow, firstOfMonth } from '@sandbox/core/dates';
import { type Call, type Feature, signedIn } from '@sandbox/core/feature';
import { unreadMessages } from '@sandbox/core/inbox';
import { type Line, ownLine } from '@sandbox/core/lines';
import { usageOf } from '@sandbox/core/usage';
import { defaultMethodOf, walletOf } from '@sandbox/core/wallet';
import type { DunningData, GetDashboardData } from '@/gateway/graphql/documents/dashboard';
import { allowanceOf, nameOf, toAddon, toPlan, toUserOffer } from './planRecords';
import { dashboardSchema } from './schema';

/** The gateway's number for a reward that cuts the price of the plan alone. */
const PLAN_DISCOUNT = 9;

const addonTypes: Record<string, string> = {
  'Data OOB protection': 'OOB_PROTECTION',
  National: 'UNLIMITED_MINUTES_AND_TEXTS',
  'Data speed': 'INTERNET_SPEED150_MBPS',
  International: 'INTERNATIONAL_MINUTES_AND_TEXTS',
};

const addonTypeOf = ({ categories }: CatalogueOffer) => addonTypes[categories[0] ?? ''] ?? null;

/** What the dashboard shows of recent use: the newest of each kind. */
function recentUsage(line: Line) {
  const usage = usageOf(line);
  const newest = (type: string) => usage.filter((entry) => entry.type === type).slice(0, 10);
  return { calls: newest('VOICE'), sms: newest('SMS'), data: newest('DATA') };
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

function dashboardOf({ world, origin }: Call, customer: Customer, line: Line): GetDashboardData {
  const { number, country, credit, contract, autoTopUp } = line;
  const isPostpaid = number.billing === 'POSTPAID';
  const wallet = walletOf(world, customer);
  const bills = billsOf(line, origin);
  const discount = contractDiscountOf(line);
  // British add-ons have a card of their own; elsewhere they stand among the plans.
  const addOnsApart = country === 'GB';
  const held = addOnsApart ? line.plans : [...line.plans, ...line.addOns];
  const expirationDate = daysFromNow(180).toISOString();
  const extras = line.extras.map(({ offer, statusId, endDate }) => ({
    offerId: offer.id,
    name: nameOf(offer),
    cost: offer.cost,
    statusId,
    endDate: endDate?.toISOString() ?? null,
    addonType: addonTypeOf(offer),
  }));
  const isDataCap = ({ addonType }: { addonType: string | null }) => addonType === 'OOB_PROTECTION';
  return {
    unreadNotifications: unreadMessages(world, customer),
    planVersion: isPostpaid ? 5 : null,
    showRoaming: held.some(({ offer }) => offer.roamingData),
    extraBoltons: extras.filter((extra) => !isDataCap(extra)),
    dataCapBoltons: extras.filter(isDataCap),
    balance: isPostpaid
      ? [
          {
            currentAmount: 46.5,
            initialAmount: 50,
            description: `${country}_Postpaid_Credit`,
            expirationDate,
            unitType: 'Money',
          },
        ]
      : [
          {
            currentAmount: credit,
            initialAmount: credit,
            description: 'Main',
            expirationDate,
            unitType: 'Money',
          },
        ],
    mainBalance: [{ currentAmount: isPostpaid ? 0 : credit, description: 'Main', expirationDate }],
    promotionalBalance:
      country === 'NL' && !isPostpaid
        ? [
            {
              currentAmount: 2.5,
              description: 'Welcome credit',
              expirationDate: daysFromNow(20).toISOString(),
            },
          ]
        : [],
    freeAddons:
      country === 'NL' && !isPostpaid
        ? [
            {
              accountId: '135001',
              name: 'Extra data 1 GB',
              allowanceValue: GB,
              currentAmount: 640,
              expirationDate: daysFromNow(12).toISOString(),
              effectiveDate: daysFromNow(-18).toISOString(),
              unit: 'MB',
              unitType: 'MB',
            },
          ]
        : [],
    autoTopup: isPostpaid
      ? []
      : [
          {
            status: autoTopUp.isOn ? 'ON' : 'OFF',
            topupAmount: autoTopUp.amount * 100,
            thresholdAmount: 200,
            cap: autoTopUp.cap * 100,
          },
        ],
    currentBill: contract
      ? {
          nextBill: {
            amount: billAmount(line, firstOfMonth(1)),
            period: firstOfMonth(1).toISOString(),
            paymentLink: null,
            merchantReference: `BILL-${contract.id}`,
          },
          additionalCharges: 0,
        }
      : null,
    plans: held.map((plan) => toPlan(plan, line)),
    addons: addOnsApart ? line.addOns.map(toAddon) : [],
    bills,
    latestBill: bills[0] ?? null,
    userBillingType: number.billing,
    activityHistory: recentUsage(line) as GetDashboardData['activityHistory'],
    userOffers: [...line.plans, ...line.addOns].map(({ offer }) => toUserOffer(offer)),
    allowance: allowanceOf(line),
    cpaExists: Boolean(defaultMethodOf(wallet)),
    purchaseHistory: {
      bundles: line.ended.map(({ offer, until }) => ({
        productId: offer.id,
        expiryDate: until.toISOString(),
        lostPromotionalDiscount: null,
        lostPromotionStartCycleValue: null,
        lostPromotionRemainingCyclesValue: null,
        lostPromotionalDiscountType: null,
      })),
    },
    promotionTypes: discount ? ['DISCOUNT_PROMOTION'] : [],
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
    dunning: Boolean(contract?.isBillOverdue),
    dunningData: dunningOf(line, customer),
  };
}

/** Everything that the dashboard shows of a number. */
export const dashboard: Feature = {
  schema: dashboardSchema,
  resolvers: {
    getDashboardData: ({ msisdn }: { msisdn: string }, call) =>
      dashboardOf(call, signedIn(call), ownLine(call, msisdn)),
  },
};
