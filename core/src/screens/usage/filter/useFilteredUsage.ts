import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ERROR_TYPES } from '@/common/enums/errors';
import { showToast } from '@/common/errors/toasts';
import type { Dynamic } from '@/common/types/dynamic';
import type { UsageEntry } from '@/gateway/graphql/documents/engagement';
import { getUsageHistory } from '@/state/getUsageHistory';
import { downloadAddress, typeCodeOf, usageVariables } from '../details/usageQuery';
import type { UsageKind, UsageRow } from '../details/usageRows';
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

/** The usage that the customer filtered for, once they did. */
export function useFilteredUsage(filterModal: Dynamic) {
  const { t } = useTranslation();
  const fields = useFilterFields(filterModal);
  const [isOpen, setOpen] = useState(false);
  const [hasFilter, setHasFilter] = useState(false);
  const [found, setFound] = useState<UsageLists>();
  const latest = useRef<object>(undefined);

  /** Answers the tab that the filter is about, if it is about one. When it fails, the dialogue stays. */
  const apply = async (filter: UsageFilter): Promise<number | undefined> => {
    const request = { ...usageVariables(filter), ...WHOLE_RANGE };
    latest.current = request;
    const answer = await getUsageHistory(request);
    if (latest.current !== request) return undefined;
    if (!answer.getActivityHistory) {
      setHasFilter(false);
      showToast(t('somethingWentWrongPleaseTryAgain'), undefined, ERROR_TYPES.SYSTEM_ERROR, answer.code);
      return undefined;
    }
    setFound(byKind(answer.getActivityHistory.data ?? []));
    setOpen(false);
    const types = typeCodeOf(filter);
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
