import { useRef, useState } from 'react';
import type { Action, RootState } from '@/common/store/stateAccess';
import { toast } from '@/platform/screen/toast';
import type { RequestRecord } from './requestRecords';
import { type OutcomeHandlers, useRequestOutcome } from './useRequestOutcome';

interface SubmitHandlers<Data, Input> extends Omit<OutcomeHandlers<Data, Input>, 'onEnd'> {
  /** The customer has to learn that it didn't work. */
  onFailure(record: RequestRecord<Data, Input>): void;
}

/** Two presses within this time mean one, in milliseconds. A quick back end has answered the first by then. */
const DOUBLE_PRESS = 500;

/**
 * Sends a request that buys or changes something, once: a press is ignored while its request runs, and so is the
 * second of two quick ones. `submit` answers whether it sent the request.
 *
 *     const { submit, isSending } = useSubmit((state) => state.apiUser.nicknameData, { onSuccess, onFailure, idle });
 *     …
 *     submit(updateNicknameRequest({ msisdn, nickname }));
 */
export function useSubmit<Data, Input>(
  select: (state: RootState) => RequestRecord<Data, Input>,
  handlers: SubmitHandlers<Data, Input>,
) {
  // A second press can come before the first is drawn, so state would be too late.
  const last = useRef<{ request: string; at: number; isRunning: boolean }>(undefined);
  const [isSending, setSending] = useState(false);
  const send = useRequestOutcome(select, {
    ...handlers,
    onEnd(status) {
      // What didn't work may be tried again at once.
      last.current = last.current && status === 'success' ? { ...last.current, isRunning: false } : undefined;
      setSending(false);
    },
  });

  const submit = (request: Action): boolean => {
    const press = { request: JSON.stringify(request), at: Date.now(), isRunning: true };
    const before = last.current;
    if (before?.isRunning) return false;
    if (before?.request === press.request && press.at - before.at < DOUBLE_PRESS) return false;
    last.current = press;
    // The failure of an earlier try would stand over this one's success.
    toast.hide();
    setSending(true);
    send(request);
    return true;
  };
  return { submit, isSending };
}
