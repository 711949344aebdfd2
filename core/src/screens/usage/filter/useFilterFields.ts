import { useState } from 'react';
import { useSelector } from 'react-redux';
import { Config } from '@/common/config/config';
import { GB } from '@/common/constants/countries';
import { dayjs } from '@/common/dates/dayjs';
import type { Dynamic } from '@/common/types/dynamic';
import { useCustomer } from '@/state/user/useCustomer';

/** An entry of one of the filter's lists. */
export interface FilterChoice {
  name?: string;
  value?: string;
  /** A picture of the content. */
  icon?: string;
}

/** What the customer wants to see of the usage history. */
export interface UsageFilter {
  fromDate?: Date;
  toDate?: Date;
  /** "Calls", "SMS", "Data", or "All". */
  usageType?: string;
  msisdn?: string;
}

/**
 * The fields of the filter, which outlive its dialogue: at first all usage of the selected number, as far back as
 * the back end has it.
 */
export function useFilterFields(filterModal: Dynamic) {
  const days = useSelector(() => (Config.countryCode === GB ? 365 : 90));
  const [today] = useState(() => new Date());
  const earliest = dayjs(today).subtract(days, 'day').toDate();
  const everything: FilterChoice | undefined = filterModal?.inputs?.usageType?.options?.[0];
  const ownNumber = useCustomer(({ number, numbers }) => number ?? numbers[0]);

  const [fromDate, setFromDate] = useState<Date | undefined>(earliest);
  const [toDate, setToDate] = useState<Date | undefined>(today);
  const [usageType, setUsageType] = useState(everything);
  const [msisdn, setMsisdn] = useState(ownNumber);

  return {
    fromDate,
    setFromDate,
    toDate,
    setToDate,
    usageType,
    setUsageType,
    msisdn,
    setMsisdn,
    /** Nothing lies outside these. */
    earliest,
    latest: today,
    filter: { fromDate, toDate, usageType: usageType?.value, msisdn } satisfies UsageFilter,
    clearAll() {
      setFromDate(undefined);
      setToDate(undefined);
      setUsageType(everything);
      setMsisdn(ownNumber);
    },
  };
}

export type FilterFields = ReturnType<typeof useFilterFields>;
