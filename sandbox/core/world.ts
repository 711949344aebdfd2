import { type Customer, seedCustomers } from './customers';
import type { Fault } from './faults';

/**
 * Everything that one browser profile sees and changes: its own customers, carts and orders. Each world starts
 * from the same seed, so journeys run side by side and begin clean.
 */
export class World {
  readonly customers: Customer[] = seedCustomers();
  readonly faults: Fault[] = [];
  /** Session tokens that were signed out or expired. */
  readonly endedSessions = new Set<string>();
  private readonly parts = new Map<string, unknown>();
  private lastNumber = 1000;

  constructor(readonly id: string) {}

  /** State that one feature keeps in this world, made at its first use. */
  part<State>(name: string, create: (world: World) => State): State {
    if (!this.parts.has(name)) this.parts.set(name, create(this));
    return this.parts.get(name) as State;
  }

  /** A new id, the same in every run: "order-1001", "order-1002". */
  nextId(kind: string): string {
    this.lastNumber += 1;
    return `${kind}-${this.lastNumber}`;
  }

  customerByEmail(email: string | undefined): Customer | undefined {
    return this.customers.find((customer) => customer.email === email?.trim().toLowerCase());
  }

  /** The token names its customer, so that a session survives a restart of the sandbox. */
  openSession(customer: Customer): string {
    return `${customer.crmId}.${crypto.randomUUID()}`;
  }

  customerOfSession(token: string | undefined): Customer | undefined {
    if (!token || this.endedSessions.has(token)) return undefined;
    return this.customers.find(({ crmId }) => crmId === token.split('.')[0]);
  }
}

const MOST_WORLDS = 500;
const worlds = new Map<string, World>();

/** The world of a browser profile, or a new one. The one that nobody asked for the longest makes room. */
export function worldOf(id: string | undefined): World {
  const world = worlds.get(id ?? '') ?? new World(id && /^[\w-]{1,64}$/.test(id) ? id : crypto.randomUUID());
  worlds.delete(world.id);
  worlds.set(world.id, world);
  const oldest = worlds.keys().next().value;
  if (worlds.size > MOST_WORLDS && oldest) worlds.delete(oldest);
  return world;
}
