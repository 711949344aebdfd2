import { type Action, dispatch } from '@/common/store/stateAccess';
import type { WatchedRequest } from '../requests/requestRecords';

/*
 * What an addition replaces depends on what the cart holds. Two that ran side by side would each see the cart
 * without the other, and the customer would pay for both.
 */

/** A lost answer must not lock the cart. */
const LONGEST_WAIT = 30_000;

let lastTurn: Promise<unknown> = Promise.resolve();

/** Runs a change of the cart when those before it have ended, however they did. */
export function inTurn<Result>(change: () => Promise<Result>): Promise<Result> {
  const turn = lastTurn.then(change);
  lastTurn = turn.catch(() => {});
  return turn;
}

/** Sends a request, and ends with its answer or when that is overdue. */
export const untilAnswered = (request: Action) =>
  new Promise<void>((end) => {
    const overdue = setTimeout(end, LONGEST_WAIT);
    const watched: WatchedRequest = {
      ...request,
      onEnd() {
        clearTimeout(overdue);
        end();
      },
    };
    dispatch(watched);
  });

/** Lets the next change begin at once, as after a start of the app. */
export function forgetCartTurns() {
  lastTurn = Promise.resolve();
}
