import { UserTypeIdentifier } from '@/common/enums/users';
import { dispatch, getState } from '@/common/store/stateAccess';
import { updateUser } from '@/gateway/store/oldActions';

/** Makes a number the one that the app shows, so that checkout, renewal and dashboard speak of it. */
export function selectNumber(phone: string): void {
  const { emailId, msisdns, planType, crmId } = getState().oldReducer.userDetails ?? {};
  dispatch(
    updateUser({ emailId, phone, type: UserTypeIdentifier.REGISTERED_USER, msisdns, planType, crmId }),
  );
}
