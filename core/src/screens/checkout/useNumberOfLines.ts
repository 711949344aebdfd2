import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { usePatience } from '@/common/hooks/usePatience';
import { getUserPostpaidStatusRequest } from '@/state/apiUser';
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
  useEffect(() => {
    if (!number || !isLooking) return;
    ask(number, isPrepaid);
    if (!dashboard) dispatch(getUserPostpaidStatusRequest());
  }, [number, isLooking]);

  const isDecided = dashboard || (answered === number && contracts);
  const isAwaited = usePatience(Boolean(number) && !isDecided);
  return { status: isAwaited ? 'loading' : 'success', data: !isAwaited || undefined, retry() {} } as const;
}
