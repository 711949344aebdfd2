import { DE, FR, NL } from '@/common/constants/countries';
import { wait } from '@/common/device/retries';
import { getUserPostpaidStatusRequest } from '@/state/apiUser';
import { checkIsAllowedToRegister } from '../checks/legalRegistration';
import type { DashboardModel } from '../model/DashboardModel';
import type { DashboardView } from '../model/view';
import { checkLastPushNotification } from '../push/messageBanner';
import { renewSession } from './account';
import { requestPaymentMethods } from './renewals';
import {
  checkAutoRenewExpiredRequest,
  checkServiceExpiry,
  completeAddOns,
  getActivationStatusRequestAggregator,
  getChangePlanData,
  getMultiMsisdnDetails,
  getRetentionDetailsRequestAggregator,
  offerToAttachNumber,
  requestDunningState,
  requestMissingContent,
  requestMissingData,
  requestUsageHistorySettings,
} from './requests';

/**
 * When data of a number may be out of date: the customer comes back from another page; or they have changed something
 * of the number, or pulled to refresh.
 */
type Occasion = 'return' | 'change';

const always: Occasion[] = ['return', 'change'];

/**
 * A part of what the dashboard knows of the selected number. It is asked for as soon as that number has such a thing,
 * and anew for each other number.
 */
interface NumberPart {
  id: string;
  /** Whether the number has it, as far as is known by now. */
  when?(view: DashboardView): boolean;
  /** When else it is asked for again. */
  again: Occasion[];
  /** Shop, checkout and menus count on it, so it is also asked for while another page lies over the dashboard. */
  isForAll?: boolean;
  request(model: DashboardModel): unknown;
}

const hasNumber = (view: DashboardView) => view.hasNumber;
const hasContract = (view: DashboardView) => view.hasNumber && view.prepaidFlag === false;

/** Where an account may have several contracts, this one has. */
const hasSeveral = ({ configJs, userDetails }: DashboardView) =>
  Boolean(configJs.applicationConfigs?.multiMsisdnsConfigs?.postpaid?.enabled) &&
  (userDetails?.msisdns?.length ?? 0) > 1;

/**
 * In the order in which they are asked for. What shows above the plans goes first, or it would push them down; what
 * comes after them here waits until they show.
 */
const numberData: NumberPart[] = [
  {
    id: 'activation',
    when: hasNumber,
    again: [],
    isForAll: true,
    request: getActivationStatusRequestAggregator,
  },
  {
    id: 'expired card',
    when: (view) => Boolean(view.phone),
    again: always,
    request: checkAutoRenewExpiredRequest,
  },
  {
    id: 'registration of the SIM',
    when: (view) => view.hasNumber && view.country === FR,
    again: always,
    isForAll: true,
    request: checkIsAllowedToRegister,
  },
  {
    id: 'open bills',
    when: (view) => hasSeveral(view) || hasContract(view),
    again: always,
    isForAll: true,
    request: ({ dispatch }) => dispatch(getUserPostpaidStatusRequest()),
  },
  { id: 'numbers', again: always, request: getMultiMsisdnDetails },
  {
    id: 'renewal of the contract',
    when: (view) =>
      view.hasNumber && (view.country === NL || (view.country === DE && view.prepaidFlag !== true)),
    again: always,
    request: getRetentionDetailsRequestAggregator,
  },
  {
    id: 'newest message',
    when: ({ blocks }) => Boolean(blocks.notificationMessage?.showNotificationBanner),
    again: always,
    request: checkLastPushNotification,
  },
  {
    id: 'session',
    // The start knows the customer's segments, a sign-in doesn't: what shows above the plans goes by them.
    when: ({ userDetails, arePlansSeen }) => arePlansSeen || !userDetails?.showfor,
    again: always,
    request: renewSession,
  },
  {
    id: 'repayment',
    // With the plans, of which it is taken together: the answer before may be out of date.
    when: (view) => view.hasNumber && view.repaymentAsked,
    again: ['return'],
    request: requestDunningState,
  },
  { id: 'plans', when: hasNumber, again: always, isForAll: true, request: requestMissingData },
  {
    id: 'last days of add-ons',
    when: ({ prepaidFlag, dashboardSnapshot }) =>
      Boolean(prepaidFlag && dashboardSnapshot?.addons?.some(({ expiration }) => expiration === undefined)),
    again: always,
    request: completeAddOns,
  },
  { id: 'payment methods', again: always, request: requestPaymentMethods },
  { id: 'changes of plan', when: hasContract, again: always, request: getChangePlanData },
  {
    id: 'usage settings',
    // Asked without a number, they are those of the number whose data were asked for last.
    when: ({ blocks, dashboardSnapshot }) =>
      Boolean(dashboardSnapshot && blocks.usageDetails?.settings?.enabled),
    again: ['change'],
    request: requestUsageHistorySettings,
  },
];

const afterPlans = numberData.slice(numberData.findIndex(({ id }) => id === 'plans') + 1);

const isDue = (view: DashboardView, part: NumberPart) =>
  view.isSignedIn &&
  !view.asked.includes(part.id) &&
  (view.arePlansSeen || !afterPlans.includes(part)) &&
  (!part.when || part.when(view));

/** Changes whenever something else is due. */
export const dueParts = (view: DashboardView): string =>
  numberData
    .filter((part) => isDue(view, part))
    .map(({ id }) => id)
    .join();

/** Asks for what is due, and ends with the answers. Under another page that is only what others need as well. */
export async function requestDueParts(model: DashboardModel, isInView: boolean): Promise<void> {
  const view = model.latest();
  const due = numberData.filter((part) => (isInView || part.isForAll) && isDue(view, part));
  if (!due.length) return;
  model.set({ asked: [...view.asked, ...due.map(({ id }) => id)] });
  await Promise.all(due.map(({ request }) => request(model)));
}

/** Makes due again what may no longer be true. */
export function outdate({ latest, set }: DashboardModel, occasion: Occasion) {
  const outdated = numberData.filter(({ again }) => again.includes(occasion)).map(({ id }) => id);
  set({ asked: latest().asked.filter((id) => !outdated.includes(id)) });
}

/** The back end needs a moment until its answers show what was just changed. */
const UNTIL_SETTLED = 2000;

/** For a customer who pulls to refresh, and for cards that have changed something of the number. */
export async function refreshDashboard(model: DashboardModel) {
  model.set({ pullRefreshing: true });
  await wait(UNTIL_SETTLED);
  model.set({ pullRefreshing: false, forceRefresh: true });
  outdate(model, 'change');
  requestDueParts(model, true);
  checkServiceExpiry(model);
  offerToAttachNumber(model);
  requestMissingContent(model);
}
