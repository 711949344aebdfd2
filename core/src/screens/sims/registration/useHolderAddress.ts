import { useState } from 'react';
import type { SelectedAddress } from '@/gateway/store/oldState';

/**
 * The address of a registration. What the search finds opens in the manual form, so every address is taken from
 * there, and only while that form is complete.
 */
export function useHolderAddress(onTaken: (address: SelectedAddress) => void, onFound: () => void) {
  const [isManual, setManual] = useState(false);
  const [found, setFound] = useState<SelectedAddress>();
  const [address, setAddress] = useState<SelectedAddress>();

  return {
    address,
    isManual,
    search: {
      heldAddress: address,
      onPick: () => setAddress(undefined),
      onSelectedAddressChanged(result: SelectedAddress) {
        setFound(result);
        setManual(true);
        onFound();
      },
      onPressSwitchToManualAddress: () => setManual(true),
    },
    manualForm: {
      missingAddressInfo: found,
      billingAddressFormValidationStatusChange(isComplete: boolean) {
        if (!isComplete) setAddress(undefined);
      },
      onBillingAddressFormCompletion(typed: SelectedAddress) {
        setAddress(typed);
        onTaken(typed);
      },
      onPressBackToSearchAddress: () => setManual(false),
    },
  };
}
