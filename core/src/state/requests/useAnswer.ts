import { useState } from 'react';
import type { Failure } from '@/common/errors/failureText';
import type { AnyRequest, RequestStatus, StoredBy } from './requestRecords';
import { useAsk } from './useAsk';

/** Has the shape of a content page, so that `Screen` can wait for it and offer "Try again". */
export interface Answer<Data> {
  status: RequestStatus;
  data?: Data;
}

/**
 * What the back end knows, for a screen that shows it. `retry` sends the request, the first time too.
 *
 *     const contract = useAnswer(getUserCurrentPlanRequest, { msisdn });
 *     useEffect(contract.retry, [msisdn]);
 *     …
 *     <Screen page={[page, contract]}>
 */
export function useAnswer<Request extends AnyRequest>(
  request: Request,
  input?: Parameters<Request>[0],
  onFailure?: (failure: Failure) => void,
) {
  const [answer, setAnswer] = useState<Answer<StoredBy<Request>['data']>>({ status: 'idle' });
  const send = useAsk(request, {
    onSuccess: ({ data }) => setAnswer({ status: 'success', data }),
    onFailure(record) {
      setAnswer({ status: 'failure' });
      onFailure?.(record);
    },
  });
  const retry = () => {
    setAnswer({ status: 'loading' });
    send(...([input] as Parameters<Request>));
  };
  return { ...answer, retry };
}
