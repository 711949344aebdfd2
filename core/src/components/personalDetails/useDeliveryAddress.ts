import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/common/store/stateAccess';
import { askToComplete, lacksPart } from '@/components/address/incompleteAddress';
import type { SelectedAddress } from '@/gateway/store/oldState';
import type { Variant } from './variants';

export interface DeliveryAddressHost {
  /** Gets each address that will do, from the search or from the manual form. */
  onSelectedAddressChanged(address: SelectedAddress): void;
  /** Told when the search has found one that will do. */
  onSelectAddressLookup?(isFound: boolean): void;
  /** An address to open the manual form with. */
  searchedSelectedAddress?: SelectedAddress;
}

/** Whether the manual form will fill itself from the store. */
function hasStoredAddress({ oldReducer, apiUser }: RootState, variant: Variant): boolean {
  if (variant.followsBuyer) return Boolean(oldReducer.userDetails && oldReducer.addresses.length);
  const home = variant.isSimSwap
    ? apiUser.fullUserDetails.data?.getPersonalDetails?.addresses?.[0]
    : undefined;
  return Boolean(home?.city || home?.street || home?.postCode || home?.houseNumber);
}

/** The address part of the form: whether the search or the manual form shows, and what they have yielded. */
export function useDeliveryAddress(variant: Variant, host: DeliveryAddressHost) {
  const given = host.searchedSelectedAddress;
  const isStored = useSelector((state: RootState) => hasStoredAddress(state, variant));
  const [isManual, setManual] = useState(Boolean(given) || isStored);
  /** What to order with, found or typed. Null while the customer is yet to finish one. */
  const [taken, setTaken] = useState<SelectedAddress | null>();
  const [found, setFound] = useState(given);

  useEffect(() => {
    // Unless the customer is giving one here, or has: that is stored in the end, and stays the way they gave it.
    if (isStored && taken === undefined) setManual(true);
  }, [isStored]);
  useEffect(() => {
    if (!variant.pendingDelivery) return;
    setManual(Boolean(given));
    setFound(given);
  }, [given]);

  const take = (address: SelectedAddress) => {
    setTaken(address);
    host.onSelectedAddressChanged(address);
  };
  const takeFound = (address: SelectedAddress) => {
    setFound(address);
    if (lacksPart(address, { needsHouseNumber: !variant.pendingDelivery })) {
      setManual(true);
      askToComplete();
      return;
    }
    if (variant.pendingDelivery) setManual(true);
    take(address);
    host.onSelectAddressLookup?.(true);
  };

  return {
    isManual,
    hasAddress: Boolean(taken),
    search: {
      heldAddress: taken ?? undefined,
      onSearch: () => setTaken((known) => known ?? null),
      onPick: () => setTaken(null),
      onSelectedAddressChanged: takeFound,
      onPressSwitchToManualAddress: () => setManual(true),
    },
    manualForm: {
      searchedAddress: found,
      billingAddressFormValidationStatusChange(isComplete: boolean) {
        if (!isComplete) setTaken(null);
      },
      onBillingAddressFormCompletion: take,
      onPressBackToSearchAddress() {
        setFound(taken ?? found);
        setManual(false);
      },
    },
  };
}
