import { NO_NUMBER } from '@/common/constants/markers';
import { LoginFlowIdentifier } from '@/common/enums/journeys';
import { UserTypeIdentifier } from '@/common/enums/users';
import { dispatch, getState } from '@/common/store/stateAccess';
import { clearAllTempUserDetails, isUserLoggedIn, userHasAttachedMsisd } from '@/common/user/userState';
import { updateAddress, updateCurrentFlow, updateUser } from '@/gateway/store/oldActions';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { TabMapping } from '@/navigation/routes';

/**
 * Leaves an order for the first tab, and forgets its pages. That tab knows whose home it is; in a guest's stack the
 * dashboard's own route would be the page of those who have signed in.
 */
export const goHome = (navigation: Navigation) => moveTo(navigation, 'reset', TabMapping.RoVeririScreen);

/** What the order's steps have stored about the buyer has done its job. */
function forgetBuyer() {
  if (!isUserLoggedIn() || userHasAttachedMsisd()) return clearAllTempUserDetails();
  const { emailId, crmId } = getState().oldReducer.userDetails ?? {};
  dispatch(
    updateUser({ type: UserTypeIdentifier.REGISTERED_USER, emailId, crmId, phone: NO_NUMBER, msisdns: [] }),
  );
  dispatch(updateAddress());
}

/** The way home from a page that says how an order went. */
export function leaveResult(navigation: Navigation) {
  forgetBuyer();
  if (isUserLoggedIn()) dispatch(updateCurrentFlow(LoginFlowIdentifier.DASHBOARD));
  goHome(navigation);
}
