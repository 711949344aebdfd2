import { dispatch, getState } from '@/common/store/stateAccess';
import { numberDataRequest, selectNumber } from './selectedNumber';
import { selectCustomer } from './useCustomer';

/**
 * Selects the number that something was bought for, where the customer goes on to its pages. Call it once they are
 * there: another number may have other tabs, and the one that shows would go with all its pages.
 */
export function showNumber(msisdn: string | undefined) {
  const { number, numbers } = selectCustomer(getState());
  if (!msisdn || msisdn === number || !numbers.includes(msisdn)) return;
  void selectNumber(msisdn);
  dispatch(numberDataRequest(msisdn, selectCustomer(getState()).isPrepaid));
}
