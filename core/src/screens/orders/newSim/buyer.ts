import { dispatch, getState } from '@/common/store/stateAccess';
import { withoutPassword } from '@/common/user/userState';
import type { PersonalDetailsFormResult } from '@/components/personalDetails/PersonalDetailsForm';
import { updateAddress, updateTempAddressOrderNewSim } from '@/gateway/store/oldActions';
import type { SelectedAddress, UserDetails } from '@/gateway/store/oldState';
import { customer } from '@/state/user/customer';

/** The buyer whom the form describes, should they have no session. */
export const buyerOf = (form: PersonalDetailsFormResult, type: UserDetails['type']): UserDetails => ({
  type,
  firstName: form.txtFirstName,
  lastName: form.txtLastName,
  emailId: form.txtEmailAddress,
  password: form.txtPassword,
});

/** Keeps who orders, for the checkout. Answers the record without its password, which stays in the store. */
export function storeBuyer(entered: UserDetails): UserDetails {
  customer.buyerEntered(entered);
  return withoutPassword(getState().oldReducer.userDetails ?? {});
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
