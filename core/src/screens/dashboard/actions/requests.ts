import { DE, FR, NL } from '@/common/constants/countries';
import { NOTIFICATIONS_OLDER_DATE } from '@/common/constants/limits';
import { NO_NUMBER } from '@/common/constants/markers';
import { isWithinExpiryWarningPeriod } from '@/common/dates/differences';
import { getState } from '@/common/store/stateAccess';
import { fetchRoVeririDashboardContentRequest } from '@/content/aemOffers';
import { getIntialLoadDashboard } from '@/gateway/store/oldActions';
import { getChangePlanDataRequest, getNlDunningRequest, getTopUpDataRequest } from '@/state/apiMinor';
import { getPaymentMethodsRequest } from '@/state/apiPurchase';
import {
  checkAutoRenewCardExpiredRequest,
  getActivationStatusRequest,
  getDashboardDataRequest,
  getMultiMsisdnDetailsRequest,
  getRententionDetailsRequest,
} from '@/state/apiUser';
import { selectHasSeveralContracts } from '@/state/contracts/usePostpaidMultiMsisdn';
import { sessionRequestFor } from '@/state/user/selectedNumber';
import { usageSettingsRequest } from '@/state/user/usageSetting';
import { checkIsAllowedToRegister } from '../checks/legalRegistration';
import type { DashboardModel } from '../model/DashboardModel';
import { checkLastPushNotification } from '../push/messageBanner';

/** Fetches the data of the selected number. `force` makes the gateway ask the network again. */
export function requestDashboardData({ latest, set, dispatch }: DashboardModel, force = false) {
  const { hasNumber, phone, prepaidFlag, configJs, intialLoad } = latest();
  if (!hasNumber || !phone) return;
  set({ busy: true });
  dispatch(
    getDashboardDataRequest({
      isPrepaid: Boolean(prepaidFlag),
      variables: {
        msisdn: phone,
        forceRefresh: force || intialLoad,
        numberOfDaysToKeepTheNotificationMessage:
          configJs.appDaysToKeepNotification || NOTIFICATIONS_OLDER_DATE,
      },
    }),
  );
  dispatch(getIntialLoadDashboard(false));
}

/** Asks once more for a content page that didn't come. */
export function requestMissingContent({ latest, dispatch }: DashboardModel) {
  if (latest().contentMissing) dispatch(fetchRoVeririDashboardContentRequest());
}

/** Fetches the amounts that credit can be topped up by. In the Netherlands the shop has them. */
export function requestTopUpAmounts({ latest, dispatch }: DashboardModel) {
  const { country } = latest();
  if (country !== NL) dispatch(getTopUpDataRequest({ channelName: 'App', countryCode: country }));
}

/** Fetches the changes of plan that wait for their day; only contracts have any. */
export function getChangePlanData({ latest, set, dispatch }: DashboardModel) {
  const { hasNumber, phone, prepaidFlag } = latest();
  if (prepaidFlag !== false || !hasNumber || !phone) return;
  set({ busy: true });
  dispatch(getChangePlanDataRequest({ msisdn: phone }));
}

export const getMultiMsisdnDetails = ({ dispatch }: DashboardModel) => {
  dispatch(getMultiMsisdnDetailsRequest());
};

/** Asks whether the card behind an automatic renewal has expired. */
export const checkAutoRenewExpiredRequest = ({ latest, dispatch }: DashboardModel) => {
  dispatch(checkAutoRenewCardExpiredRequest({ msisdn: latest().phone ?? '' }));
};

export function getActivationStatusRequestAggregator({ latest, dispatch }: DashboardModel) {
  const { phone, hasNumber, country } = latest();
  if (!hasNumber || !phone) return;
  dispatch(getActivationStatusRequest({ msisdn: phone, country, channel: 'App', service: 'Mobile' }));
}

/** Asks whether the contract can be renewed, where contracts can. */
export function getRetentionDetailsRequestAggregator({ latest, dispatch }: DashboardModel) {
  const { country, prepaidFlag, phone } = latest();
  const hasContract = country === NL || (country === DE && prepaidFlag !== true);
  if (hasContract) dispatch(getRententionDetailsRequest({ msisdn: phone ?? '' }));
}

/** Asks whether a bill is overdue, and may be paid here. */
export function requestDunningState({ latest, dispatch }: DashboardModel) {
  const { repaymentAsked, phone, hasNumber } = latest();
  if (repaymentAsked && phone && hasNumber) dispatch(getNlDunningRequest({ msisdn: phone }));
}

export function requestUsageHistorySettings({ latest, dispatch }: DashboardModel) {
  if (latest().blocks.usageDetails?.settings?.enabled) {
    dispatch(usageSettingsRequest(selectHasSeveralContracts(getState())));
  }
}

/** Warns of a number that expires soon. */
export function checkServiceExpiry({ latest, set }: DashboardModel) {
  const { configJs, activation, blocks } = latest();
  const warningDays = Number(blocks.simBlockExpiry?.warningDays ?? 0);
  set({
    serviceExpiryAlertVisible:
      Boolean(configJs.applicationConfigs?.enableServiceExpiry) &&
      isWithinExpiryWarningPeriod(activation?.expiryDate, warningDays),
  });
}

/** Offers to attach a number to an account without one. */
export function offerToAttachNumber({ latest, set }: DashboardModel) {
  if (latest().phone === NO_NUMBER) set({ attachSimError: '', attachSimVisible: true });
}

/** The back end needs a moment until its answers show what was just changed. */
const UNTIL_SETTLED = 2000;
const wait = (ms: number) => new Promise<void>((done) => setTimeout(done, ms));

/** Fetches everything anew. */
export async function refreshDashboard(model: DashboardModel) {
  const { latest, set, dispatch } = model;
  set({ pullRefreshing: true });
  await wait(UNTIL_SETTLED);
  set({ pullRefreshing: false });
  if (latest().country === FR) checkIsAllowedToRegister(model);
  getMultiMsisdnDetails(model);
  dispatch(getPaymentMethodsRequest());
  checkAutoRenewExpiredRequest(model);
  getChangePlanData(model);
  getRetentionDetailsRequestAggregator(model);
  checkServiceExpiry(model);
  dispatch(sessionRequestFor(latest().phone));
  requestUsageHistorySettings(model);
  if (latest().blocks.notificationMessage?.showNotificationBanner) checkLastPushNotification(model);
  offerToAttachNumber(model);
  requestMissingContent(model);
  requestDashboardData(model, true);
}

/** What a card calls that has changed something of the number. */
export function refreshAfterChange(model: DashboardModel) {
  model.set({ busy: true });
  refreshDashboard(model);
}
