import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { usePatience } from '@/common/hooks/usePatience';
import { getUserPostpaidStatusRequest } from '@/state/apiUser';
import type { RequestStatus } from '@/state/requests/requestRecords';
import { useAsk } from '@/state/requests/useAsk';
import { orderDataRequest } from '@/state/user/selectedNumber';
import type { Order } from './order/order';

/**
 * Asks for the data of the number that is bought for, at each look into the basket: an order has changed them. Answers
 * for `Screen` whether to wait for them, which is a moment at most: without them the order goes by the account's
 * contracts.
 */
export function useNumberOfLines(order: Order, isLooking: boolean) {
  const { hasNumber, user, isPrepaid, dashboard, contracts } = order;
  const dispatch = useDispatch();
  const number = hasNumber ? user.phone : undefined;
  const [answered, setAnswered] = useState<string>();
  const ask = useAsk(orderDataRequest, { onEnd: () => setAnswered(number) });
  function load() {
    if (!number) return;
    setAnswered(undefined);
    ask(number, isPrepaid);
    if (!dashboard) dispatch(getUserPostpaidStatusRequest());
  }
  useEffect(() => {
    if (isLooking) load();
  }, [number, isLooking]);

  const hasAnswer = answered === number;
  const isAwaited = usePatience(Boolean(number) && !dashboard && !(hasAnswer && contracts));
  // A contract takes other things than a prepaid number. Before anybody knows which it is, nothing can be sold.
  const isKnown = !number || isPrepaid || Boolean(dashboard || contracts);
  const isReady = isKnown && !isAwaited;
  const missing = isAwaited || !hasAnswer ? 'loading' : 'failure';
  const status: RequestStatus = isReady ? 'success' : missing;
  return { status, data: isReady || undefined, retry: load };
}
