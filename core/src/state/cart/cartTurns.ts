import { Config } from '@/common/config/config';
import { Ending } from '../requests/requestRecords';

/*
 * What an addition replaces depends on what the cart holds. Two that ran side by side would each see the cart
 * without the other, and the customer would pay for both. So whole changes take turns, and so do their requests.
 */

let lastTurn: Promise<unknown> = Promise.resolve();
let lastRequest: Promise<unknown> = Promise.resolve();
let requestsBegun = 0;

/** Runs a change of the cart when those before it have ended, however they did. */
export function inTurn<Result>(change: () => Promise<Result>): Promise<Result> {
  const turn = lastTurn.then(change);
  lastTurn = turn.catch(() => {});
  return turn;
}

/** Ends once no change is under way any more, nor waits for its turn. */
export async function untilTurnsEnd(): Promise<void> {
  const latest = () => [lastTurn, lastRequest];
  for (let seen: unknown[] = []; latest().some((one) => !seen.includes(one)); ) {
    seen = latest();
    await Promise.all(seen);
  }
}

/**
 * Sends a request that changes the cart once the answer to the one before it is stored: the answer that comes last is
 * then the newest. Each country has a basket of its own, so a change of the country ends it with nothing. `send` never
 * fails.
 */
export async function inOrder<Fields>(send: () => Promise<Ending<Fields>>): Promise<Ending<Fields>> {
  const country = Config.countryCode;
  const isAbroad = () => Config.countryCode !== country;
  let end = () => {};
  const before = lastRequest;
  lastRequest = new Promise<void>((stored) => {
    end = stored;
  });
  requestsBegun += 1;
  await before;
  const ending = isAbroad() ? Ending.nothing : await send();
  return (isAbroad() ? Ending.nothing : ending).followedBy(end);
}

/** Reads the cart while no request changes it. An answer that a change has overtaken is asked for again. */
export async function readAtRest<Answer>(read: () => Promise<Answer>): Promise<Answer> {
  for (;;) {
    const begun = requestsBegun;
    await lastRequest;
    const answer = await read();
    if (begun === requestsBegun) return answer;
  }
}

/** Lets the next change begin at once, as after a start of the app. */
export function forgetCartTurns() {
  lastTurn = Promise.resolve();
  lastRequest = Promise.resolve();
}
