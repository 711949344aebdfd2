import { useState } from 'react';
import { ERROR_TYPES } from '@/common/enums/errors';
import { showToast } from '@/common/errors/toasts';
import { lacksPart } from '@/components/address/incompleteAddress';
import type { SelectedAddress } from '@/gateway/store/oldState';

interface AddressState {
  isManual: boolean;
  /** Only ever the one that the customer sees. */
  address?: SelectedAddress;
  /** What the search found, with a gap for the manual form to fill. */
  toComplete?: SelectedAddress;
}

/** The message must not stand over the rest of the order, in milliseconds. */
const UNTIL_READ = 5000;

/** Where the SIM goes: whether the search or the manual form shows, and what that one has yielded. */
export function useContractAddress(incompleteMessage: string | undefined) {
  const [{ isManual, address, toComplete }, setState] = useState<AddressState>({ isManual: false });
  const take = (typed?: SelectedAddress) => setState((known) => ({ ...known, address: typed }));

  return {
    isManual,
    address,
    search: {
      onSelectedAddressChanged(found: SelectedAddress) {
        if (!lacksPart(found)) return take(found);
        setState({ isManual: true, toComplete: found });
        const { USER_ERROR, DETAILS_REQUIRED_ERROR } = ERROR_TYPES;
        showToast(incompleteMessage, undefined, USER_ERROR, DETAILS_REQUIRED_ERROR, UNTIL_READ);
      },
      onPressSwitchToManualAddress: () => setState({ isManual: true }),
    },
    manualForm: {
      missingAddressInfo: toComplete,
      billingAddressFormValidationStatusChange(isComplete: boolean) {
        if (!isComplete) take(undefined);
      },
      onBillingAddressFormCompletion: take,
      onPressBackToSearchAddress: () => setState({ isManual: false }),
    },
  };
}
