import { daysToRegister } from '@/common/user/daysToRegister';
import { API } from '@/gateway/graphql/API';
import { IS_SIM_ALLOWED_TO_REGISTER } from '@/gateway/graphql/documents/numbers';
import { updateIsLegalRegistered } from '@/gateway/store/oldActions';
import type { DashboardModel } from '../model/DashboardModel';

const registered = { showSuspendedPopover: false, daysLeft: 0, isLegalRegistered: true };

/** Asks whether the French SIM still has to be registered. */
export async function checkIsAllowedToRegister({ latest, set }: DashboardModel) {
  const { hasNumber, phone, country } = latest();
  if (!hasNumber || !phone) return;
  set({ busy: true });
  try {
    const { isSimAllowedToRegister: registrationCheck } = await API.post(IS_SIM_ALLOWED_TO_REGISTER, {
      msisdn: phone,
      iccId: '',
      country,
    });
    // An answer that says nothing is no leave to buy.
    if (registrationCheck && latest().phone === phone) set({ registrationCheck });
  } catch {
    // The last answer stays.
  } finally {
    set({ busy: false });
  }
}

/** Works out the warning, the pop-up and what other screens know of the registration. */
export function evaluateLegalRegistration({ latest, set, dispatch }: DashboardModel) {
  const { registrationCheck, activation, paymentStarted } = latest();
  if (!registrationCheck) {
    dispatch(updateIsLegalRegistered(registered));
    return;
  }
  const { allowed, reason } = registrationCheck;
  const warn = (daysLeft: number) => {
    set({ legalRegSuspended: daysLeft === 0, legalRegWarningVisible: true, legalRegPopupVisible: true });
    dispatch(
      updateIsLegalRegistered({ showSuspendedPopover: daysLeft === 0, daysLeft, isLegalRegistered: false }),
    );
  };
  if (allowed && ['ACTIVE', 'IDLE'].includes(reason ?? '')) {
    if (!activation || paymentStarted) return;
    const legalRegDaysLeft = daysToRegister(activation.activationDate);
    set({ legalRegDaysLeft });
    warn(legalRegDaysLeft);
  } else if (allowed && reason === 'BLOCKED_FOR_ACTIVATE') {
    warn(0);
  } else if (!allowed && reason === 'ALREADY_ACTIVATED') {
    set({ legalRegWarningVisible: false });
    dispatch(updateIsLegalRegistered(registered));
  }
}
