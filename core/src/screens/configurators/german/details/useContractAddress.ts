import { useState } from 'react';
import { ERROR_TYPES } from '@/common/enums/errors';
import { showToast } from '@/common/errors/toasts';
import { lacksPart } from '@/components/address/incompleteAddress';
import type { SelectedAddress } from '@/gateway/store/oldState';

interface AddressState {
  isManual: boolean;
  /** The address to order with: the one in sight, never one from the form that is hidden. */
  address?: SelectedAddress;
  /** What was found or typed last, for the manual form to start from. */
  found?: SelectedAddress;
}

/** The message must not stand over the rest of the order, in milliseconds. */
const UNTIL_READ = 5000;

/** Where the SIM goes: whether the search or the manual form shows, and what that one has yielded. */
export function useContractAddress(incompleteMessage: string | undefined) {
  const [{ isManual, address, found }, setState] = useState<AddressState>({ isManual: false });
  const take = (typed?: SelectedAddress) => setState((known) => ({ ...known, address: typed }));

  return {
    isManual,
    address,
    search: {
      onPick: () => take(undefined),
      onSelectedAddressChanged(result: SelectedAddress) {
        if (!lacksPart(result)) return setState({ isManual: false, address: result, found: result });
        setState({ isManual: true, found: result });
        const { USER_ERROR, DETAILS_REQUIRED_ERROR } = ERROR_TYPES;
        showToast(incompleteMessage, undefined, USER_ERROR, DETAILS_REQUIRED_ERROR, UNTIL_READ);
      },
      onPressSwitchToManualAddress: () => setState({ isManual: true, found }),
    },
    manualForm: {
      missingAddressInfo: found,
      billingAddressFormValidationStatusChange(isComplete: boolean) {
        if (!isComplete) take(undefined);
      },
      onBillingAddressFormCompletion: take,
      onPressBackToSearchAddress: () => setState({ isManual: false, found: address ?? found }),
    },
  };
}
