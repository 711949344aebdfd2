import type { MarketingConsent, PersonalDetails } from '@/gateway/graphql/documents/profile';
import type { Customer } from './customers';
import type { World } from './world';

const AT_FIRST: MarketingConsent = {
  phone: false,
  sms: true,
  email: true,
  contactViaAfflicateMail: false,
  contactViaAfflicateSms: false,
  marketingProfileUsage: false,
};

/** By customer id for an account, by number where one of its contracts has its own. */
const consents = (world: World) =>
  world.part('marketing consents', () => new Map<string, MarketingConsent>());

const consentOf = (world: World, { crmId }: Customer, msisdn = crmId) =>
  consents(world).get(msisdn) ?? consents(world).get(crmId) ?? AT_FIRST;

/** What is left out stays as it was; null is a value like the others. */
export function changeConsent(
  world: World,
  customer: Customer,
  change: Partial<MarketingConsent>,
  msisdn = customer.crmId,
) {
  const given = Object.entries(change).filter(([, value]) => value !== undefined);
  consents(world).set(msisdn, { ...consentOf(world, customer, msisdn), ...Object.fromEntries(given) });
}

/** The consents as the personal details give them. */
export const marketingConsentsOf = (
  world: World,
  customer: Customer,
): Pick<PersonalDetails, 'marketingConsent' | 'marketingConsentPerMsisdn'> => ({
  marketingConsent: consentOf(world, customer),
  marketingConsentPerMsisdn: customer.numbers.map(({ msisdn }) => ({
    msisdn,
    consent: { ...consentOf(world, customer, msisdn), regulatoryOption: false },
  })),
});
