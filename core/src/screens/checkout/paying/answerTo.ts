import type { Action, RootState } from '@/common/store/stateAccess';
import { answerTo as answerInStore } from '@/state/requests/answerTo';
import type { RequestRecord } from '@/state/requests/requestRecords';
import type { Checkout } from '../checkoutModel';

/** A request's own outcome, also when the checkout has been left: an order is always seen through. */
export const answerTo = <Data, Input>(
  { store }: Checkout,
  select: (state: RootState) => RequestRecord<Data, Input>,
  request: Action,
  idle: () => Action,
) => answerInStore(store, select, request, idle);
