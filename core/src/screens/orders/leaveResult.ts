import { LoginFlowIdentifier } from '@/common/enums/journeys';
import { dispatch } from '@/common/store/stateAccess';
import { isUserLoggedIn } from '@/common/user/userState';
import { updateCurrentFlow } from '@/gateway/store/oldActions';
import { goHome, type Navigation } from '@/navigation/moveTo';
import { customer } from '@/state/user/customer';

/** The way home from a page that says how an order went. */
export function leaveResult(navigation: Navigation) {
  customer.buyerForgotten();
  if (isUserLoggedIn()) dispatch(updateCurrentFlow(LoginFlowIdentifier.DASHBOARD));
  goHome(navigation);
}
