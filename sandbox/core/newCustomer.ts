import type { Country, Customer } from './customers';
import type { World } from './world';

/**
 * Somebody whom the sandbox doesn't know yet. An e-mail address keeps its id, so that an account has what was ordered
 * with the same address before, as a guest.
 */
export function newCustomer(world: World, email: string, country: Country): Customer {
  const address = email.trim().toLowerCase();
  const ids = world.part('ids by e-mail address', () => new Map<string, string>());
  const known = ids.get(address);
  // An account takes its id along to another address.
  const isFree = known && !world.customers.some(({ crmId }) => crmId === known);
  const crmId = isFree ? known : world.nextId('crm');
  ids.set(address, crmId);
  return {
    email: address,
    password: '',
    crmId,
    country,
    title: '',
    firstName: '',
    lastName: '',
    dateOfBirth: '',
    address: { street: '', houseNumber: '', city: '', postcode: '' },
    numbers: [],
    about: '',
  };
}
