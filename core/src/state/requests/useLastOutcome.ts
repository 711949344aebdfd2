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
 * `idle` returns the record in turn. With `msisdn` it keeps only what is about that number.
 */
export function useLastOutcome<Data>(
  select: (state: RootState) => RequestRecord<Data>,
  idle?: () => Action,
  msisdn?: string,
): LastOutcome<Data> {
  const dispatch = useDispatch();
  const { status, data, message, payload } = useSelector(select);
  const [held, setHeld] = useState<{ msisdn?: string; outcome: Omit<LastOutcome<Data>, 'loading'> }>();
  if (held && held.msisdn !== msisdn) setHeld(undefined);

  useEffect(() => {
    if (status !== 'success' && status !== 'failure') return;
    const outcome = status === 'success' ? { data, error: null } : { data: null, error: message };
    const isOfAnother = msisdn && payload?.msisdn && payload.msisdn !== msisdn;
    if (!isOfAnother) setHeld({ msisdn, outcome });
    if (idle) dispatch(idle());
  }, [status, data]);

  return { ...(held?.outcome ?? NOTHING), loading: status === 'loading' };
}
