import { DE, NL } from '@/common/constants/countries';
import { dashboardSnapshot } from '@/common/store/dashboard';
import type { RootState } from '@/common/store/stateAccess';
import { country, phone, prepaidFlag, type Read } from './account';

/** Whether an overdue bill of the number may be paid in the app, so that the gateway is asked about it. */
export const repaymentAsked = (root: RootState): boolean => {
  const isOpen = root.aemOffers.configJs.data?.dunning?.enableRepayment;
  return country() === NL || (country() === DE && prepaidFlag(root) !== true && Boolean(isOpen));
};

/** Whether the gateway has answered, or failed to, for the selected number. */
export const repaymentAnswered = (root: RootState): boolean => {
  const { status, payload } = root.apiMinor.dunningState;
  return (status === 'success' || status === 'failure') && payload?.msisdn === phone(root);
};

/** Whether the pop-up on an overdue bill shows. What asks for a permission goes first. */
export const overdueBillShown: Read<boolean> = (root, own) => {
  if (!own.dunningPopupVisible || own.locationInfoVisible || own.notificationPromptVisible) return false;
  if (country() === DE && prepaidFlag(root) === true) return true;
  if (!repaymentAsked(root) || !repaymentAnswered(root)) return false;
  // The bill may have been paid since the last answer. Where the check fails, fresh data of the number can tell.
  const { apiMinor, apiUser } = root;
  return (
    apiMinor.dunningState.status === 'success' ||
    (apiUser.dashboard.status === 'success' && Boolean(dashboardSnapshot(root)?.dunning))
  );
};
