import { LogsManager } from '@/analytics/LogsManager';
import { Config } from '@/common/config/config';
import { NO_NUMBER } from '@/common/constants/markers';
import { UserPlanType } from '@/common/enums/users';
import { getCurrentNavigationRoute } from '@/common/nav/routes';
import { isPrepaidType } from '@/common/user/planType';
import { TemporaryMemory } from '@/common/user/TemporaryMemory';
import type { SessionStatus } from '@/gateway/graphql/documents/session';
import { updateUser, updateUserPlanType } from '@/gateway/store/oldActions';
import type { UserDetails } from '@/gateway/store/oldState';
import { moveTo } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import {
  getCustomerRafDetailsRequest,
  getCustomerRafRequest,
  updateCustomerRafRequest,
} from '@/state/apiMinor';
import { withPhone } from '@/state/user/selectedNumber';
import { userFromSession } from '@/state/user/userFromSession';
import type { DashboardModel } from '../model/DashboardModel';
import { isDashboardOpen } from './isDashboardOpen';
import { getMultiMsisdnDetails } from './requests';

/** Tells the rest of the app whether the selected number is prepaid. */
export const tellPlanType = ({ dispatch }: DashboardModel, billingType: string | null | undefined) =>
  dispatch(updateUserPlanType(isPrepaidType(billingType) ? UserPlanType.PREPAID : UserPlanType.POSTPAID));

/** What the user record keeps past a session answer. Any screen may have asked, also in the middle of an order. */
function keptOf(user: UserDetails | undefined, hasNumber: boolean): UserDetails | undefined {
  // The checkout leads whoever has neither number nor name through the steps of a first SIM, so they begin anew.
  if (!hasNumber && isDashboardOpen()) return undefined;
  // These went out with one payment, and must not go with the next.
  const { password, companyDetails, salutationText, dob, ...kept } = user ?? {};
  return Config.msisdnCount > 1 ? kept : { ...kept, phone: undefined };
}

/**
 * Takes the account of a new session answer, and keeps the selected number where the country has several. The
 * answer's segments are those of the number that it was `askedFor`, else of the first.
 */
export function updateSessionData(
  model: DashboardModel,
  session: SessionStatus | undefined,
  askedFor?: string | null,
) {
  if (!session) return;
  const { email: emailId, crmId } = session;
  const [first] = session.msisdn ?? [];
  const { userDetails, phone: held } = model.latest();
  const user = userFromSession(session, keptOf(userDetails, Boolean(first)));
  const isOfOtherNumber = first && user.phone === held && (askedFor ?? first) !== held;
  model.dispatch(updateUser(isOfOtherNumber ? user : { ...user, showfor: session.showfor ?? undefined }));
  if (!first) return;
  tellPlanType(model, model.latest().dashboardSnapshot?.userBillingType);
  const logs = LogsManager.getInstance();
  logs.logUserCRMID(crmId);
  logs.logUserProperties({ emailId, phone: held, crmId });
}

/** Shows another number of the account. Its segments come with the next session answer. */
export function switchNumber(model: DashboardModel, msisdn: string) {
  const { userDetails } = model.latest();
  const msisdns = userDetails?.msisdns ?? [];
  LogsManager.getInstance().logMsisdnSwitch({
    msisdn_index: msisdns.indexOf(msisdn),
    msisdn_count: msisdns.length,
  });
  model.set({ contractTabOpen: false, numberChangePending: true });
  model.dispatch(updateUser(withPhone(userDetails, msisdn)));
  getMultiMsisdnDetails(model);
}

/** Takes the numbers that are left after one was removed; the selected one stays while it is among them. */
export function getSimLatestData({ latest, dispatch }: DashboardModel, numbers: { msisdn: string }[]) {
  const { userDetails, phone } = latest();
  const msisdns = numbers.map(({ msisdn }) => msisdn);
  const selected = phone && msisdns.includes(phone) ? phone : (msisdns[0] ?? NO_NUMBER);
  dispatch(updateUser({ ...withPhone(userDetails, selected), msisdns, showfor: userDetails?.showfor }));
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
  const crmId = latest().userDetails?.crmId;
  if (!crmId) return;
  dispatch(getCustomerRafRequest({ crmId }));
  dispatch(getCustomerRafDetailsRequest());
}

/** The customer takes part in referring friends. */
export function updateCustomerRAF({ latest, dispatch }: DashboardModel) {
  LogsManager.getInstance().logRafEnrollStart(true);
  dispatch(
    updateCustomerRafRequest({ crmId: latest().userDetails?.crmId ?? '', isFriendReferralUsed: true }),
  );
}
