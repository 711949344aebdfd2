import { useEffect } from 'react';
import type { RequestStatus } from '@/state/requests/requestRecords';
import { useSelectedNumber } from '@/state/user/useSelectedNumber';
import { numberToSelect } from './order/buyer';
import type { Order } from './order/order';

/**
 * Selects the number that the lines are for, as another page may have selected one since, and answers for `Screen`
 * whether its data are there: price, fee and ways to pay go by them.
 */
export function useNumberOfLines(order: Order, mayChange: boolean) {
  const { data, hasFailed, reload, switchNumber } = useSelectedNumber();
  const number = mayChange ? numberToSelect(order) : undefined;
  useEffect(() => {
    if (number) switchNumber(number);
  }, [number]);

  const isKnown = !order.hasNumber || (Boolean(data) && !number);
  const missing = hasFailed ? 'failure' : 'loading';
  const status: RequestStatus = isKnown ? 'success' : missing;
  return { status, data: isKnown || undefined, retry: reload };
}
