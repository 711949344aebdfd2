import { ScreenIdentifierEnum } from '@/common/enums/journeys';
import type { RootState } from '@/common/store/stateAccess';
import type { SelectedAddress } from '@/gateway/store/oldState';

const { UK_FMVNO_FLOW, ORDER_DETAILS, SIM_SWAPE_FORM } = ScreenIdentifierEnum;

function profileAddress({ apiUser }: RootState): SelectedAddress | undefined {
  const home = apiUser.fullUserDetails.data?.getPersonalDetails?.addresses?.[0];
  if (!home) return undefined;
  const { street, houseNumber, postCode, city } = home;
  return {
    address1: street ?? '',
    address2: houseNumber ?? '',
    postcode: postCode ?? '',
    city: city ?? '',
  };
}

function storedAddress(state: RootState, screen?: string): SelectedAddress | undefined {
  const { addresses, tempAddressFmvno, tempAddressOrderNewSim } = state.oldReducer;
  if (screen === ORDER_DETAILS) return tempAddressOrderNewSim?.address;
  if (screen === UK_FMVNO_FLOW) return tempAddressFmvno?.address;
  return (screen === SIM_SWAPE_FORM && profileAddress(state)) || addresses?.[0];
}

/**
 * What a form for an address starts from. What the customer has found on this page holds over all that is stored, or
 * their SIM would go to an old address.
 *
 * @param screen One of `ScreenIdentifierEnum`. Some orders keep their address in a record of their own.
 */
export const startingAddress = (
  state: RootState,
  found?: SelectedAddress,
  screen?: string,
): SelectedAddress | undefined => found ?? storedAddress(state, screen);
