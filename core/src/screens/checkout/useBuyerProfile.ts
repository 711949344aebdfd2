import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { countryTable } from '@/common/config/countryTable';
import { quoteFailure } from '@/common/errors/toasts';
import { addressLine } from '@/common/format/addressLine';
import type { RootState } from '@/common/store/stateAccess';
import type { CustomerAddress, PersonalDetails } from '@/gateway/graphql/documents/profile';
import { updateAddress, updateTempAddressOrderNewSim } from '@/gateway/store/oldActions';
import type { SelectedAddress } from '@/gateway/store/oldState';
import { getFullUserDetailsRequest } from '@/state/apiUser';
import { deliveryOf, isDeliveryIncomplete } from '@/state/cart/delivery';
import { ask } from '@/state/requests/ask';
import { useAsk } from '@/state/requests/useAsk';
import type { Checkout } from './checkoutModel';
import type { Order } from './order/order';

const countryName = countryTable(
  { GB: 'United Kingdom', DE: 'Germany', NL: 'Netherlands', FR: 'France', DK: 'Denmark' },
  undefined,
);

export function toOrderAddress(address: CustomerAddress, country?: string): SelectedAddress {
  const { houseNumber, street, city, postCode } = address;
  const firstLine = addressLine([houseNumber, street], ' ');
  return {
    address1: street ?? '',
    address2: houseNumber ?? '',
    addition: '',
    city: city ?? '',
    postcode: postCode ?? '',
    country,
    fullFormattedAddress: addressLine([firstLine, city, postCode, countryName(country)]),
  };
}

/** Takes from a customer's profile what the order needs: their address, and for a contract their age. */
function takeProfile({ store, tell }: Checkout, { country }: Order, profile?: PersonalDetails) {
  const address = profile?.addresses?.[0];
  if (address) store.dispatch(updateAddress(toOrderAddress(address, country)));
  tell({ type: 'profileArrived', dateOfBirth: profile?.dateOfBirth ?? undefined });
}

/**
 * Asks anew for a profile that seems to lack something: it may not have arrived, or been completed since. Answers the
 * order with it, or nothing once the customer knows that it can't be had.
 */
export async function withNewProfile(checkout: Checkout, order: Order): Promise<Order | undefined> {
  const answer = await ask(getFullUserDetailsRequest, { country: order.country });
  if (!answer || !checkout.navigation.isFocused()) return undefined;
  if (answer.status !== 'success') {
    quoteFailure(answer);
    return undefined;
  }
  takeProfile(checkout, order, answer.data.getPersonalDetails);
  return { ...order, addresses: checkout.store.getState().oldReducer.addresses };
}

/** Loads the profile of a customer with a number, and sends a free SIM to its address. */
export function useBuyerProfile(checkout: Checkout, order: Order) {
  const { store, tell, navigation } = checkout;
  const { country, hasNumber, isFreeSimFlow, delivery } = order;
  const profile = useSelector(({ apiUser }: RootState) => apiUser.fullUserDetails.data?.getPersonalDetails);
  const request = useAsk(getFullUserDetailsRequest, {
    onSuccess: ({ data }) => takeProfile(checkout, order, data.getPersonalDetails),
    onFailure(failure) {
      // The page waits no longer; a contract asks again when it is paid.
      tell({ type: 'profileArrived' });
      if (navigation.isFocused()) quoteFailure(failure);
    },
  });

  useEffect(() => {
    if (hasNumber) request({ country });
  }, [hasNumber]);

  // Unless an address was given for this SIM, it goes where the customer lives by now.
  const followsProfile = isFreeSimFlow && !delivery.addressEdited;
  useEffect(() => {
    if (!followsProfile || !profile) return;
    const { address, name } = deliveryOf(profile);
    // A profile that lacks something says nothing of a move.
    if (isDeliveryIncomplete({ address, name }) && !isDeliveryIncomplete(delivery)) return;
    store.dispatch(updateTempAddressOrderNewSim(address, name, true, false));
  }, [followsProfile, delivery.addressUpdated, profile]);
}
