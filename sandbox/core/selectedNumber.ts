import type { Customer } from './customers';
import { findNumber, type Line, lineOf } from './lines';
import type { World } from './world';

const selections = (world: World) => world.part('selected numbers', () => new Map<string, string>());

/** Remembers which of their own numbers a customer looks at. Any other text changes nothing. */
export function selectNumber(
  world: World,
  customer: Customer | undefined,
  msisdn: string | null | undefined,
) {
  const found = findNumber(world, msisdn);
  if (found && found.customer === customer) selections(world).set(customer.crmId, found.number.msisdn);
}

/** What a request without a number means: the one whose dashboard or cart was asked for last, else the first. */
export const selectedLine = (world: World, customer: Customer | undefined): Line | undefined =>
  customer && lineOf(world, selections(world).get(customer.crmId) ?? customer.numbers[0]?.msisdn);
