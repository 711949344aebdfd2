import { API, type VariablesOf } from '@/gateway/graphql/API';
import { CHECK_AUTORENEW_CARDEXPIRED, setPlanAutoRenew } from '@/gateway/graphql/documents/plans';

/** Turns the renewal of a plan on or off, beside the store. Fails with an `ApiError`. */
export const setPlanAutoRenewalRequest = (variables: VariablesOf<typeof setPlanAutoRenew>) =>
  API.get(setPlanAutoRenew, variables);

/** Asks whether the card that a renewal would be charged to has expired. Fails with an `ApiError`. */
export const checkAutoRenewalAndExpiredCardRequest = (
  variables: VariablesOf<typeof CHECK_AUTORENEW_CARDEXPIRED>,
) => API.get(CHECK_AUTORENEW_CARDEXPIRED, variables);
