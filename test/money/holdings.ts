/*
 * Turns the state of the sandbox into plain lines of text, so that a test can compare what
 * customers have and pay before and after an action. `holdingsOf` builds the whole list and
 * `changesSince` compares an earlier list with a new one. Tests match these texts literally, so
 * changing a wording or the order of the groups changes their expectations.
 */
import { cartOf } from '@sandbox/core/carts';
import { linesOf } from '@sandbox/core/lines';
import { movingNumbers, simOrders } from '@sandbox/core/simOrders';
import { walletOf } from '@sandbox/core/wallet';
import type { World } from '@sandbox/core/world';

/** What the sandbox holds of all customers that costs them money, or ends what they pay for: a line for each. */
export function holdingsOf(world: World): string[] {
  const ofNumbers = world.customers.flatMap((customer) =>
    linesOf(world, customer).flatMap((line) => {
      const { number, plans, extras, autoTopUp, planChange, retention, contract } = line;
      // An entry is either text or something falsy, and the `flatMap` at the end drops the falsy
      // ones and puts the number in front of the rest. The status of an extra is an index into the
      // words: 1 gives `on`, 2 `ending`, 3 `off`.
      return [
        ...plans.map(({ offer, renews }) => renews && `renews ${offer.id}`),
        ...plans.map(({ next }) => next && `then ${next.id}`),
        ...extras.map(({ offer, statusId }) => `extra ${offer.id} ${['', 'on', 'ending', 'off'][statusId]}`),
        autoTopUp && `tops up ${autoTopUp.amount}, at most ${autoTopUp.cap}`,
        planChange && `changes to ${planChange.to.id}`,
        contract?.isCancelled && 'ends',
        retention && `renewed with ${retention.offer.id}`,
      ].flatMap((held) => (held ? `${number.msisdn} ${held}` : []));
    }),
  );
  // An order without a number goes by the customer's first name.
  const ofCustomers = world.customers.flatMap((customer) =>
    walletOf(world, customer).orders.map(
      ({ msisdn, productName, amount, success }) =>
        `${msisdn ?? customer.firstName} ${success ? 'paid' : 'owes'} ${amount} for ${productName}`,
    ),
  );
  const inBaskets = world.customers.flatMap((customer) =>
    cartOf(world, customer, customer.country).lines.map(({ product }) => `basket: ${product.sku}`),
  );
  return [
    ...inBaskets,
    ...ofNumbers,
    ...ofCustomers,
    ...simOrders(world).map(({ msisdn, type }) => `${msisdn} gets a new ${type}`),
    ...[...movingNumbers(world)].map((msisdn) => `${msisdn} moves`),
    ...[...world.part('port-ins', () => new Map<string, string>()).keys()].map((msisdn) => `${msisdn} comes`),
  ];
}

/** What has come since, and after a minus what has gone. */
export function changesSince(before: string[], world: World): string[] {
  // A copy, because matches are struck out of it and the caller's snapshot must stay whole.
  const gone = [...before];
  const come = holdingsOf(world).filter((held) => {
    const index = gone.indexOf(held);
    // Each old line accounts for one new line only. If the same purchase was there once and is now
    // there twice, the second counts as new.
    if (index >= 0) gone.splice(index, 1);
    return index < 0;
  });
  // What was ordered has left the basket.
  return [...come, ...gone.filter((held) => !held.startsWith('basket')).map((held) => `- ${held}`)];
}
