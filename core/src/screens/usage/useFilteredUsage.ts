import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Config } from '@/common/config/config';
import { dayjs } from '@/common/dates/dayjs';
import { ERROR_TYPES } from '@/common/enums/errors';
import { showToast } from '@/common/errors/toasts';
import { toQuery } from '@/common/links/url';
import type { Dynamic } from '@/common/types/dynamic';
import type { UsageEntry } from '@/gateway/graphql/documents/engagement';
import { getUsageHistory } from '@/state/getUsageHistory';
import { USAGE_TYPE_ENUM, type UsageKind, type UsageRow } from './usageRows';
import { type UsageFilter, useFilterFields } from './useFilterFields';

/** More than anyone uses: everything comes in one page. */
const WHOLE_RANGE = { page: 1, recordsPerPage: 99_999 };

const kindOf: Partial<Record<string, UsageKind>> = { VOICE: 'calls', SMS: 'sms', DATA: 'data' };

export type UsageLists = Partial<Record<UsageKind, UsageRow[] | null>>;

function byKind(entries: UsageEntry[]): UsageLists {
  const lists: Record<UsageKind, UsageEntry[]> = { calls: [], sms: [], data: [] };
  for (const entry of entries) {
    const kind = entry.type && kindOf[entry.type];
    if (kind) lists[kind].push(entry);
  }
  return lists;
}

const typeCodeOf = ({ usageType }: UsageFilter) =>
  (USAGE_TYPE_ENUM as Partial<Record<string, string>>)[usageType ?? ''];

/** Where the usage that a filter lets through can be downloaded. */
export function downloadAddress(filter: UsageFilter): string {
  const { msisdn, fromDate, toDate } = filter;
  const day = (date?: Date) => date && dayjs(date).format('YYYY-MM-DD');
  const query = { msisdn, startDate: day(fromDate), endDate: day(toDate), types: typeCodeOf(filter) };
  return `${Config.epcUrl}/api/usageHistory?${toQuery(query)}`;
}

/** The usage that the customer filtered for, once they did. */
export function useFilteredUsage(filterModal: Dynamic) {
  const { t } = useTranslation();
  const fields = useFilterFields(filterModal);
  const [isOpen, setOpen] = useState(false);
  const [hasFilter, setHasFilter] = useState(false);
  const [found, setFound] = useState<UsageLists>();

  /** Answers the tab that the filter is about, if it is about one. When it fails, the dialogue stays. */
  const apply = async (filter: UsageFilter): Promise<number | undefined> => {
    const { fromDate, toDate, msisdn = '' } = filter;
    const types = typeCodeOf(filter);
    const answer = await getUsageHistory({
      msisdn,
      ...(fromDate && { startDate: fromDate.toISOString() }),
      ...(toDate && { endDate: toDate.toISOString() }),
      ...(types && { types }),
      ...WHOLE_RANGE,
    });
    if (!answer.getActivityHistory) {
      setHasFilter(false);
      showToast(t('somethingWentWrongPleaseTryAgain'), undefined, ERROR_TYPES.SYSTEM_ERROR, answer.code);
      return undefined;
    }
    setFound(byKind(answer.getActivityHistory.data));
    setOpen(false);
    return types ? Number(types) - 1 : undefined;
  };

  return {
    fields,
    isOpen,
    setOpen,
    hasFilter,
    setHasFilter,
    /** Undefined shows what the dashboard has. */
    found: hasFilter ? found : undefined,
    apply,
    address: hasFilter ? downloadAddress(fields.filter) : undefined,
  };
}
