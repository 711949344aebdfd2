import { ERROR_TYPES } from '@/common/enums/errors';
import { showToast } from '@/common/errors/toasts';
import { i18n } from '@/common/locales/i18n';
import type { SelectedAddress } from '@/gateway/store/oldState';

/**
 * Whether the search has found an address with a gap, such as a street without a house. An absent second line is no
 * gap: the British search writes the house into the first.
 */
export const lacksPart = (found: SelectedAddress, { needsHouseNumber = true } = {}): boolean =>
  !found.address1 || !found.postcode || !found.city || (needsHouseNumber && found.address2 === '');

/** Whether an account has an address for a contract. Which parts a true one can do without, the back end knows. */
export const hasAnyPart = ({ address1, address2, postcode, city }: SelectedAddress = {}) =>
  [address1, address2, postcode, city].some((part) => part?.trim());

/** Says why the manual form has opened. */
export const askToComplete = () =>
  showToast(
    i18n.t('addressNotDetailed'),
    undefined,
    ERROR_TYPES.USER_ERROR,
    ERROR_TYPES.SEARCH_RESULTS_ERROR,
  );
