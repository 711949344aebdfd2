import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { Action, RootState } from '@/common/store/stateAccess';
import type { RequestRecord } from './requestRecords';

interface LastOutcome<Data> {
  data: Data | null;
  error: string | null;
  loading: boolean;
}

const NOTHING = { data: null, error: null };

/**
 * The last outcome of a record that several screens ask for and return to idle: each keeps what it saw, whoever asked.
 * `idle` returns the record in turn.
 */
export function useLastOutcome<Data>(
  select: (state: RootState) => RequestRecord<Data>,
  idle?: () => Action,
): LastOutcome<Data> {
  const dispatch = useDispatch();
  const { status, data, message } = useSelector(select);
  const [outcome, setOutcome] = useState<Omit<LastOutcome<Data>, 'loading'>>(NOTHING);

  useEffect(() => {
    if (status !== 'success' && status !== 'failure') return;
    setOutcome(status === 'success' ? { data, error: null } : { data: null, error: message });
    if (idle) dispatch(idle());
  }, [status, data]);

  return { ...outcome, loading: status === 'loading' };
}
