import { Config } from '@/common/config/config';
import { NOTIFICATIONS_OLDER_DATE } from '@/common/constants/limits';
import { NO_NUMBER } from '@/common/constants/markers';
import { getConfigJs } from '@/common/store/configJs';
import { dispatch } from '@/common/store/stateAccess';
import { getIntialLoadDashboard } from '@/gateway/store/oldActions';
import {
  checkAutoRenewCardExpiredRequest,
  getActivationStatusRequest,
  getDashboardDataRequest,
  getDashboardOfOrderRequest,
  getUserSessionRequest,
} from '../apiUser';
import { askAhead } from '../requests/ahead';
import { ask } from '../requests/ask';
import { withInput } from '../requests/requestRecords';
import { customer } from './customer';

const dataInput = (msisdn: string, isPrepaid: boolean, forceRefresh?: boolean) => ({
  isPrepaid,
  variables: {
    msisdn,
    forceRefresh: Boolean(forceRefresh),
    numberOfDaysToKeepTheNotificationMessage:
      getConfigJs().appDaysToKeepNotification || NOTIFICATIONS_OLDER_DATE,
  },
});

/** Asks for the dashboard data of a number. `forceRefresh` makes the gateway ask the network again. */
export const numberDataRequest = withInput(getDashboardDataRequest, dataInput);

/** Asks for those of the number that is bought for, and leaves what shows of the selected one. */
export const orderDataRequest = withInput(getDashboardOfOrderRequest, dataInput);

export const activationRequest = withInput(getActivationStatusRequest, (msisdn: string) => ({
  msisdn,
  country: Config.countryCode ?? '',
  channel: 'App',
  service: 'Mobile',
}));

/**
 * Asks for a customer's first data while the dashboard is still on its way, from the network itself. What may show above
 * the plans goes first, or it would push them down.
 */
export function askForFirstData(msisdn: string) {
  askAhead(activationRequest, msisdn);
  askAhead(checkAutoRenewCardExpiredRequest, { msisdn });
  askAhead(numberDataRequest, msisdn, false, true);
  dispatch(getIntialLoadDashboard(false));
}

/** Selects a number anywhere but on the dashboard, and finds out which segments it is in. */
export async function selectNumber(msisdn: string, keeps: 'segments' | 'account' = 'segments') {
  customer.numberSelected(msisdn, keeps);
  const session = await ask(sessionRequestFor, msisdn);
  if (session?.status === 'success') customer.sessionRenewed(session);
}

/** Asks for the session, with the segments of the selected number where there is one. */
export const sessionRequestFor = withInput(getUserSessionRequest, (phone: string | undefined) =>
  phone && phone !== NO_NUMBER ? { selectedMsisdn: phone } : undefined,
);
