import { NO_NUMBER } from '@/common/constants/markers';
import { UserTypeIdentifier } from '@/common/enums/users';
import { dispatch, getState } from '@/common/store/stateAccess';
import { isUserLoggedIn, userHasAttachedMsisd, withoutPassword } from '@/common/user/userState';
import type { PersonalDetailsFormResult } from '@/components/personalDetails/PersonalDetailsForm';
import { updateAddress, updateTempAddressOrderNewSim, updateUser } from '@/gateway/store/oldActions';
import type { SelectedAddress, UserDetails } from '@/gateway/store/oldState';

/** The buyer whom the form describes, should they have no session. */
export const buyerOf = (form: PersonalDetailsFormResult, type: UserDetails['type']): UserDetails => ({
  type,
  firstName: form.txtFirstName,
  lastName: form.txtLastName,
  emailId: form.txtEmailAddress,
  password: form.txtPassword,
});

/** The record of a customer is also their session, so an order changes no more of it than it has asked for. */
function recordOf(entered: UserDetails): UserDetails {
  if (!isUserLoggedIn()) return entered;
  const current = getState().oldReducer.userDetails;
  const { firstName, lastName, emailId } = entered;
  const kept: UserDetails | undefined = userHasAttachedMsisd()
    ? current
    : { type: UserTypeIdentifier.REGISTERED_USER, phone: NO_NUMBER, crmId: current?.crmId, msisdns: [] };
  return { ...kept, firstName, lastName, emailId };
}

/** Keeps who orders, for the checkout. Answers the record without its password, which stays in the store. */
export function storeBuyer(entered: UserDetails): UserDetails {
  const record = recordOf(entered);
  dispatch(updateUser(record));
  return withoutPassword(record);
}

/**
 * Keeps where the SIM goes; call it once the buyer is stored. With a free SIM in the cart the checkout reads name
 * and address from a record of their own, and would ask for both again if that were empty.
 */
export function storeAddress(address: SelectedAddress | undefined): void {
  if (!address) return;
  const buyer = getState().oldReducer.userDetails;
  const name = { txtFirstName: buyer?.firstName, txtLastName: buyer?.lastName };
  dispatch(updateAddress(address));
  dispatch(updateTempAddressOrderNewSim(address, name, true, true));
}
