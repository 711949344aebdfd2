import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '@/common/store/stateAccess';
import { checkPostPaidEligibilityRequest } from '@/state/apiUser';

/**
 * Whether a number's contract may change its plan. The dashboard has mostly asked already. The answer stays in the
 * store, where the menu finds it too.
 */
export function useChangeEligibility(msisdn: string | undefined) {
  const dispatch = useDispatch();
  const { status, data, payload } = useSelector(({ apiUser }: RootState) => apiUser.checkPostPaidEligibility);
  const known = msisdn && payload?.msisdn === msisdn ? status : 'idle';
  const check = () => {
    if (msisdn) dispatch(checkPostPaidEligibilityRequest({ msisdn }));
  };
  useEffect(() => {
    if (known === 'idle' || known === 'failure') check();
  }, [msisdn]);

  return {
    isAwaited: known === 'loading',
    isChangePlanEligible: known === 'success' && data.checkPostPaidEligibility?.eligible === true,
    check,
  };
}
