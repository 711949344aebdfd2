import { LogsManager } from '@/analytics/LogsManager';
import { NO_NUMBER } from '@/common/constants/markers';
import { tellFailure } from '@/common/errors/toasts';
import { getCurrentNavigationRoute } from '@/common/nav/routes';
import type { RootState } from '@/common/store/stateAccess';
import { TemporaryMemory } from '@/common/user/TemporaryMemory';
import { moveTo } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import {
  getCustomerRafDetailsRequest,
  getCustomerRafRequest,
  updateCustomerRafRequest,
} from '@/state/apiMinor';
import { getMultiMsisdnDetailsRequest } from '@/state/apiUser';
import { customer } from '@/state/user/customer';
import { sessionRequestFor } from '@/state/user/selectedNumber';
import type { DashboardModel } from '../model/DashboardModel';
import { isDashboardOpen } from './isDashboardOpen';

/** Brings the customer's record up to date with what the session says. */
function updateSessionData({ latest }: DashboardModel, record: RootState['apiUser']['userSession']) {
  const session = record.data.getSessionStatus;
  if (!session) return;
  const { email: emailId, crmId } = session;
  const { phone: held } = latest();
  // The checkout leads whoever has neither number nor name through the steps of a first SIM, so they begin anew.
  customer.sessionRenewed(record, { forgetsBuyer: isDashboardOpen() });
  if (!session.msisdn?.length) return;
  // Another number's data may still be on their way: the record knows meanwhile.
  const { dashboardSnapshot, userDetails } = latest();
  customer.billedAs(dashboardSnapshot?.userBillingType ?? userDetails?.planType);
  const logs = LogsManager.getInstance();
  logs.logUserCRMID(crmId);
  logs.logUserProperties({ emailId, phone: held, crmId });
}

/** Asks how the account is now, and which segments the selected number is in. */
export async function renewSession(model: DashboardModel) {
  const answer = await model.ask(sessionRequestFor, model.latest().phone);
  if (answer?.status === 'success') updateSessionData(model, answer);
  if (answer?.status === 'failure') tellFailure(answer);
}

/** Shows another number of the account. All that is about a number is asked for as soon as another is selected. */
export function switchNumber({ latest, set }: DashboardModel, msisdn: string) {
  const msisdns = latest().userDetails?.msisdns ?? [];
  LogsManager.getInstance().logMsisdnSwitch({
    msisdn_index: msisdns.indexOf(msisdn),
    msisdn_count: msisdns.length,
  });
  set({ forceRefresh: true });
  customer.numberSelected(msisdn);
}

/** A number has got another name. */
export async function refreshNicknames({ set, ask }: DashboardModel) {
  set({ nicknameRefreshing: true });
  await ask(getMultiMsisdnDetailsRequest);
  set({ nicknameRefreshing: false });
}

/** An account without a number has to verify one first. */
export function navigateVerifyScreen({ latest, navigation }: DashboardModel) {
  const { phone, userDetails, country } = latest();
  // Whoever signs in during a purchase is on that page already, with that journey's parameters.
  // Whoever was signed in by their first order is reading its result, and has no SIM to verify yet.
  const stays: unknown[] = [ScreenMap.VerifyPhone, ScreenMap.PaymentConfirmationScreen];
  if (phone !== NO_NUMBER || stays.includes(getCurrentNavigationRoute())) return;
  if (TemporaryMemory.getInstance().isNumberCheckPutOff) return;
  moveTo(navigation, 'navigate', ScreenMap.VerifyPhone, {
    email: userDetails?.emailId,
    hideCountryLogout: false,
    currentCountry: country,
    defaultCountry: country,
  });
}

/** Fetches what the customer earns by referring friends. */
export function getCustomerRafCalls({ latest, dispatch }: DashboardModel) {
  const { rafCountry, userDetails } = latest();
  if (!rafCountry || !userDetails?.crmId) return;
  dispatch(getCustomerRafRequest({ crmId: userDetails.crmId }));
  dispatch(getCustomerRafDetailsRequest());
}

/** The customer takes part in referring friends. */
export async function updateCustomerRAF(model: DashboardModel) {
  const { latest, ask } = model;
  const logs = LogsManager.getInstance();
  logs.logRafEnrollStart(true);
  const crmId = latest().userDetails?.crmId ?? '';
  const answer = await ask(updateCustomerRafRequest, { crmId, isFriendReferralUsed: true });
  if (!answer) return;
  const isDone = answer.status === 'success';
  const isSeen = isDashboardOpen();
  // A failure counts wherever the customer is by now.
  if (isSeen || !isDone) logs.logRafEnrollComplet(isDone);
  if (!isSeen) return;
  if (isDone) getCustomerRafCalls(model);
  else tellFailure({ kind: answer.kind, code: answer.code });
}
