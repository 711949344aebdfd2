import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/common/store/stateAccess';
import type { RequestRecord } from '@/state/requests/requestRecords';

interface Handlers<Entry> {
  success?(record: Entry): void;
  failure?(record: Entry): void;
}

/**
 * Acts on each outcome of a request, whichever screen asked for it, and on the one that stands when the dashboard
 * opens.
 */
export function useOutcome<Entry extends RequestRecord>(
  select: (state: RootState) => Entry,
  { success, failure }: Handlers<Entry>,
) {
  const record = useSelector(select);
  useEffect(() => {
    if (record.status === 'success') success?.(record);
    if (record.status === 'failure') failure?.(record);
  }, [record]);
}
