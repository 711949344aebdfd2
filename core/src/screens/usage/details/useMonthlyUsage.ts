import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Config } from '@/common/config/config';
import { dayjs } from '@/common/dates/dayjs';
import { useFocusAfterPaint } from '@/common/hooks/useFocusAfterPaint';
import type { RootState } from '@/common/store/stateAccess';
import { validateCountryCode } from '@/common/validate/phoneNumbers';
import { getActivityHistoryRequest } from '@/state/apiMinor';
import { useCustomer } from '@/state/user/useCustomer';
import type { MonthlyUsage } from '../chart/chartPoints';

const NOTHING: MonthlyUsage = {};

/**
 * The selected number's usage of the last twelve months, asked for with each visit of the page. While a request
 * runs, and after one that failed, the last answer stays.
 */
export function useMonthlyUsage(refreshing: boolean): MonthlyUsage {
  const dispatch = useDispatch();
  const isFocused = useFocusAfterPaint();
  const phone = useCustomer(({ number }) => number);
  const msisdn = useSelector(() => (phone ? validateCountryCode(phone, Config.countryCode) : undefined));
  const { data, owner } = useSelector(({ apiMinor }: RootState) => apiMinor.activityHistory);

  useEffect(() => {
    if (!msisdn || !(isFocused || refreshing)) return;
    const startDate = dayjs().startOf('month').subtract(11, 'month').toISOString();
    dispatch(getActivityHistoryRequest({ startDate, msisdn }));
  }, [isFocused, refreshing, msisdn]);

  return owner && owner === msisdn ? data : NOTHING;
}
