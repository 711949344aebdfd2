import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { dashboardSnapshot } from '@/common/store/dashboard';
import type { RootState } from '@/common/store/stateAccess';
import { isPrepaidType } from '@/common/user/planType';
import { contractIn, selectCart } from '@/screens/configurators/totals/purchaseSummary';
import type { RequestStatus } from '@/state/requests/requestRecords';
import { selectCustomer } from '@/state/user/useCustomer';
import { useSelectedNumber } from '@/state/user/useSelectedNumber';

/** Whether the selected number is prepaid, or none is there. While its data are missing nobody may know. */
function selectIsPrepaid(state: RootState): boolean | undefined {
  const { planType } = state.oldReducer.userDetails ?? {};
  const dashboard = dashboardSnapshot(state);
  // Until its data have come, the customer's record calls every number a contract.
  if (!dashboard && !isPrepaidType(planType)) return selectCustomer(state).number ? undefined : true;
  return (
    isPrepaidType(dashboard?.userBillingType) || isPrepaidType(planType) || dashboard?.plans?.length === 0
  );
}

/**
 * The number that the contract in the cart is for, and whether it is prepaid, which decides the price. Both stay when
 * another tab selects another number. `needed` is for `Screen`: a login may have led here before the dashboard had asked.
 */
export function useContractNumber() {
  const { phone: selected, hasFailed, reload, switchNumber } = useSelectedNumber();
  const isSelectedPrepaid = useSelector(selectIsPrepaid);
  const [known, setKnown] = useState({ msisdn: selected, isPrepaid: isSelectedPrepaid });
  // What a guest has put there names no number.
  const msisdn = useSelector((state: RootState) => contractIn(selectCart(state))?.phone) ?? known.msisdn;
  const isSelected = msisdn === selected;
  const isNew = known.msisdn !== msisdn || known.isPrepaid !== isSelectedPrepaid;
  if (isSelected && isNew && isSelectedPrepaid !== undefined) {
    setKnown({ msisdn, isPrepaid: isSelectedPrepaid });
  }
  const isPrepaid = known.msisdn === msisdn ? known.isPrepaid : undefined;
  const isKnown = isPrepaid !== undefined;

  // Only the data of the selected number can tell.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused && !isKnown && !isSelected && msisdn) switchNumber(msisdn);
  }, [isFocused, isKnown, isSelected]);

  const status: RequestStatus = isKnown ? 'success' : hasFailed ? 'failure' : 'loading';
  return { msisdn, isPrepaid, needed: { status, data: isKnown || undefined, retry: reload } };
}
