import { useEffect, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { NO_NUMBER } from '@/common/constants/markers';
import { ERROR_TYPES } from '@/common/enums/errors';
import { showToast } from '@/common/errors/toasts';
import { i18n } from '@/common/locales/i18n';
import type { RootState } from '@/common/store/stateAccess';
import { isPrepaidType } from '@/common/user/planType';
import { updateUser } from '@/gateway/store/oldActions';
import { getChangePlanDataRequest } from '../apiMinor';
import { useRequestOutcome } from '../requests/useRequestOutcome';
import { dashboardSnapshot, numberDataRequest, withPhone } from './selectedNumber';

const selectRecord = ({ apiUser }: RootState) => apiUser.dashboard;
const selectPhone = ({ oldReducer }: RootState) => oldReducer.userDetails?.phone;

/** Of the number that was loaded last: those of an account are mostly of one kind. */
const selectIsPrepaid = ({ apiUser, oldReducer }: RootState) =>
  isPrepaidType(apiUser.dashboard.data.getDashboardData?.userBillingType || oldReducer.userDetails?.planType);

/** For a screen beside the dashboard that shows the selected number's data, and lets the customer pick another. */
export function useSelectedNumber() {
  const store = useStore<RootState>();
  const phone = useSelector(selectPhone);
  const data = useSelector(dashboardSnapshot);
  const isPrepaid = useSelector(selectIsPrepaid);
  const status = useSelector((state: RootState) => selectRecord(state).status);
  const [isAsking, setAsking] = useState(false);

  const ask = useRequestOutcome(selectRecord, {
    onEnd: () => setAsking(false),
    onFailure: ({ message, code }) =>
      showToast(
        message || i18n.t('somethingWentWrongPleaseTryAgain'),
        undefined,
        ERROR_TYPES.SYSTEM_ERROR,
        code,
      ),
  });

  /** Fetches the data of the selected number anew, and a contract's waiting change of plan. */
  function reload() {
    const state = store.getState();
    const msisdn = selectPhone(state);
    if (!msisdn || msisdn === NO_NUMBER) return;
    setAsking(true);
    ask(numberDataRequest(msisdn, selectIsPrepaid(state)));
    if (!selectIsPrepaid(state)) store.dispatch(getChangePlanDataRequest({ msisdn }));
  }

  /** The selected number itself is asked for again only while its data are missing. */
  function switchNumber(msisdn: string, { keepsSegments = false } = {}) {
    if (msisdn === phone && data) return;
    const user = store.getState().oldReducer.userDetails;
    store.dispatch(updateUser(keepsSegments ? { ...user, phone: msisdn } : withPhone(user, msisdn)));
    reload();
  }

  const isLoading = isAsking || (!data && status === 'loading');
  const hasFailed = !data && !isLoading && status === 'failure';

  // The customer may have left the dashboard before it asked.
  useEffect(() => {
    if (!data && !isLoading && !hasFailed) reload();
  }, [phone]);

  return { phone, data, isPrepaid, isLoading, hasFailed, reload, switchNumber };
}
