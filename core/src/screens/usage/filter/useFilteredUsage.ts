import { useState } from 'react';
import type { Dynamic } from '@/common/types/dynamic';
import type { UsageEntry } from '@/gateway/graphql/documents/engagement';
import { useCustomer } from '@/state/user/useCustomer';
import { downloadAddress, isNarrowed, typeCodeOf } from '../details/usageQuery';
import type { UsageKind, UsageRow } from '../details/usageRows';
import { usePagedUsage } from '../history/usePagedUsage';
import { type UsageFilter, useFilterFields } from './useFilterFields';

/** More than anyone uses: everything comes in one page. */
const WHOLE_RANGE = 99_999;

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
  const fields = useFilterFields(filterModal);
  const phone = useCustomer(({ number }) => number);
  const { shown, apply } = usePagedUsage(WHOLE_RANGE, { waitsForFilter: true });
  const [isOpen, setOpen] = useState(false);
  // What the fields say counts only once it was applied.
  const filter = shown?.filter;
  const hasFilter = Boolean(filter && (isNarrowed(filter) || filter.msisdn !== phone));

  return {
    fields,
    isOpen,
    setOpen,
    hasFilter,
    /** Undefined shows what the dashboard has. */
    found: shown && hasFilter ? byKind(shown.rows) : undefined,
    address: filter && hasFilter ? downloadAddress(filter) : undefined,
    /** Answers the tab that the filter is about, if it is about one. When it fails, the dialogue stays. */
    async apply(chosen: UsageFilter): Promise<number | undefined> {
      if (!(await apply(chosen))) return undefined;
      setOpen(false);
      const types = typeCodeOf(chosen);
      return types ? Number(types) - 1 : undefined;
    },
  };
}
