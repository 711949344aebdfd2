import type { Country } from '@sandbox/core/customers';
import { currentScreen, goBack, logIn, untilAnswered } from '@test/openScreen';
import { world } from '@test/phone';
import { pressTwice } from '@test/pressTwice';
import { act, screen, waitFor } from '@testing-library/react-native';
import { Config } from '@/common/config/config';
import { signOut } from '@/common/slots';
import { ScreenMap } from '@/navigation/routes';
import { changesSince, holdingsOf } from './holdings';

/** A way to pay, order, renew or cancel: a row of the table. */
export interface Way {
  /** Opens it, up to where its last steps begin. */
  open(): Promise<unknown>;
  /**
   * Takes these steps, and answers the last press. After a failure it begins where that has left the customer, and
   * answers nothing when there is rightly nothing to press any more.
   */
  reachLast(isRetry: boolean): Promise<(() => Promise<unknown>) | undefined>;
  /** Address and body of the request that the last press sends, with a space between them. */
  request: RegExp;
  /** What the sandbox holds when it has worked: see `holdings.ts`. */
  order: string[];
  /** What the customer reads when it has worked, and never else. */
  thanks: RegExp;
}

type Answer = (send: () => Promise<Response>) => Promise<Response>;

/** Comes between the app and the sandbox, until it is told to stop. */
function befall(request: RegExp, answer: Answer) {
  const real = globalThis.fetch;
  let isOver = false;
  let hits = 0;
  globalThis.fetch = (to, init) => {
    const send = () => real(to, init);
    if (isOver || !request.test(`${to} ${init?.body}`)) return send();
    hits += 1;
    return answer(send);
  };
  return {
    hits: () => hits,
    end() {
      isOver = true;
    },
  };
}

/** Keeps the reply to a request from the app until `release`. */
export function holdReply(request: RegExp) {
  const gate = Promise.withResolvers<void>();
  const trouble = befall(request, async (send) => {
    const reply = await send();
    await gate.promise;
    return reply;
  });
  return {
    untilSent: () => waitFor(() => expect(trouble.hits()).toBe(1)),
    release: () => act(async () => gate.resolve()),
  };
}

const noReply = () => new TypeError('Network request failed');

/** The columns. The lost reply is the one that tempts an app to order again. */
const troubles: Record<string, Answer> = {
  'a lost connection': async () => {
    throw noReply();
  },
  'a lost reply': async (send) => {
    await send();
    throw noReply();
  },
  'a 500': async () => new Response('{}', { status: 500 }),
  'a broken body': async () => new Response('<html>'),
  silence: () => new Promise(() => undefined),
};

/** Somebody of each country who has nothing to do with the orders. */
const next: Record<Country, string> = { GB: 'isla', DE: 'henrik', NL: 'tess', FR: 'hugo', DK: 'ida' };

const tellsOfFailure: unknown[] = [ScreenMap.UserLogin, ScreenMap.PaymentConfirmationScreen];

/** Longer than the app waits for any answer. */
const PATIENCE = 121_000;

/** Another try at once would count as the second press of two, or meet a dialog on its way out. */
const readFailure = () => act(() => new Promise<void>((done) => setTimeout(done, 500)));

/** Whoever uses the app signs out, and somebody else of their country signs in. */
async function changeCustomer() {
  await act(() => signOut());
  await logIn(next[Config.countryCode as Country]);
}

const isThanked = ({ thanks }: Way) => screen.queryAllByText(thanks).length > 0;

async function settle() {
  await untilAnswered();
  await waitFor(() => expect(screen.queryAllByRole('progressbar')).toHaveLength(0));
}

async function start(way: Way) {
  await way.open();
  const press = await way.reachLast(false);
  if (!press) throw new Error('There is nothing to press.');
  await untilAnswered();
  const before = holdingsOf(world());
  return { press, changes: () => changesSince(before, world()) };
}

/** Takes each way through each trouble. Afterwards the sandbox holds one order, and the customer knows the truth. */
export function testMoney(ways: Record<string, Way>) {
  describe.each(Object.entries(ways))('%s', (_, way) => {
    test('orders once for two quick presses', async () => {
      const { press, changes } = await start(way);
      await pressTwice(press);
      await waitFor(() => expect(isThanked(way)).toBe(true));
      await settle();
      expect(changes()).toEqual(way.order);
    });

    test('orders once when the customer goes back meanwhile', async () => {
      const { press, changes } = await start(way);
      const gate = Promise.withResolvers<void>();
      const trouble = befall(way.request, (send) => gate.promise.then(send));
      await press();
      await waitFor(() => expect(trouble.hits()).toBe(1));
      await goBack();
      await act(async () => gate.resolve());
      await settle();
      expect(changes()).toEqual(way.order);
    });

    test('tells the next customer nothing of it', async () => {
      const { press, changes } = await start(way);
      const reply = holdReply(way.request);
      await press();
      await reply.untilSent();
      await changeCustomer();
      const { name } = currentScreen();
      await reply.release();
      await settle();
      expect([isThanked(way), currentScreen().name, changes()]).toEqual([false, name, way.order]);
    });

    test.each(Object.entries(troubles))('after %s thanks nobody, and orders once', async (name, answer) => {
      const { press, changes } = await start(way);
      const trouble = befall(way.request, answer);
      if (name === 'silence') jest.useFakeTimers();
      await press();
      await waitFor(() => expect(trouble.hits()).toBeGreaterThan(0));
      if (name === 'silence') {
        await act(() => jest.advanceTimersByTimeAsync(PATIENCE));
        jest.useRealTimers();
      }
      await settle();
      expect(trouble.hits()).toBe(1);
      if (isThanked(way)) expect(changes()).toEqual(way.order);
      trouble.end();
      await readFailure();
      await (await way.reachLast(true))?.();
      await waitFor(() => expect(changes()).toEqual(way.order));
      await settle();
      expect(changes()).toEqual(way.order);
    });

    test('orders nothing once the session has ended, and says so', async () => {
      const { press, changes } = await start(way);
      befall(/\/gateway\//, async () => new Response('{"error":"Unauthorized"}', { status: 401 }));
      await press();
      await waitFor(() => expect(tellsOfFailure).toContain(currentScreen().name));
      await settle();
      expect([isThanked(way), changes()]).toEqual([false, []]);
    });
  });
}
