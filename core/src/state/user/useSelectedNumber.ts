import { useEffect, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { tellFailure } from '@/common/errors/toasts';
import { i18n } from '@/common/locales/i18n';
import { dashboardSnapshot } from '@/common/store/dashboard';
import type { RootState } from '@/common/store/stateAccess';
import { getChangePlanDataRequest } from '../apiMinor';
import { useAsk } from '../requests/useAsk';
import { numberDataRequest, selectNumber } from './selectedNumber';
import { selectCustomer, useCustomer } from './useCustomer';

/** For a screen beside the dashboard that shows the selected number's data, and lets the customer pick another. */
export function useSelectedNumber() {
  const store = useStore<RootState>();
  const phone = useCustomer(({ number }) => number);
  const data = useSelector(dashboardSnapshot);
  const isPrepaid = useCustomer(({ isPrepaid }) => isPrepaid);
  const status = useSelector((state: RootState) => state.apiUser.dashboard.status);
  const [isAsking, setAsking] = useState(false);

  const ask = useAsk(numberDataRequest, {
    onEnd: () => setAsking(false),
    onFailure: (failure) => tellFailure(failure, i18n.t('somethingWentWrongPleaseTryAgain')),
  });

  /** Fetches the data of the selected number anew, and a contract's waiting change of plan. */
  function reload() {
    const { number: msisdn, isPrepaid } = selectCustomer(store.getState());
    if (!msisdn) return;
    setAsking(true);
    ask(msisdn, isPrepaid);
    if (!isPrepaid) store.dispatch(getChangePlanDataRequest({ msisdn }));
  }

  /** The selected number itself is asked for again only while its data are missing. */
  function switchNumber(msisdn: string) {
    if (msisdn === phone && data) return;
    void selectNumber(msisdn);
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
