import type {
  CustomerAddressInput,
  CustomerNameInput,
  MarketingConsent,
  MarketingPrefrencesInput,
  PersonalDetails,
  ProfileChange,
} from '@/gateway/graphql/documents/profile';
import { formatPlace, placeById, searchPlaces } from '../core/addresses';
import { hasProved, tell } from '../core/codes';
import type { Customer } from '../core/customers';
import { type Call, type Feature, GatewayError, signedIn } from '../core/feature';
import type { World } from '../core/world';

/** What a customer told beside what everybody has. */
interface ProfileExtras {
  contactNumber: string | null;
  additionalInformation: string | null;
  consent: MarketingConsent;
  consentOf: Map<string, MarketingConsent>;
}

const NO_CONSENT: MarketingConsent = {
  phone: false,
  sms: true,
  email: true,
  contactViaAfflicateMail: false,
  contactViaAfflicateSms: false,
  marketingProfileUsage: false,
};

function extrasOf(world: World, { crmId }: Customer): ProfileExtras {
  const all = world.part('profiles', () => new Map<string, ProfileExtras>());
  const known = all.get(crmId) ?? {
    contactNumber: null,
    additionalInformation: null,
    consent: NO_CONSENT,
    consentOf: new Map(),
  };
  all.set(crmId, known);
  return known;
}

const done: ProfileChange = { status: 'SUCCESS', exceptionCode: null, exceptionDetails: null };

const toConsent = (given: MarketingPrefrencesInput, before: MarketingConsent): MarketingConsent => ({
  phone: given.contactViaPhone ?? before.phone,
  sms: given.contactViaSms ?? before.sms,
  email: given.contactViaEmail ?? before.email,
  contactViaAfflicateMail: given.contactViaAfflicateMail ?? before.contactViaAfflicateMail,
  contactViaAfflicateSms: given.contactViaAfflicateSms ?? before.contactViaAfflicateSms,
  marketingProfileUsage: given.marketingProfileUsage ?? before.marketingProfileUsage,
});

/** Only who has entered a code from the old address may take a new one. */
function changeEmail(call: Call, newEmail: string) {
  const customer = signedIn(call);
  if (!hasProved(call.world, customer.email))
    throw new GatewayError('old_email_not_verified', { code: 'old_email_not_verified' });
  if (call.world.customerByEmail(newEmail))
    throw new GatewayError('This e-mail address is taken.', { code: 'email_already_exists' });
  tell(`${customer.email} is ${newEmail} from now on.`);
  customer.email = newEmail.trim().toLowerCase();
}

/** Name, address, consents and e-mail address of the customer, and the search for addresses. */
export const profile: Feature = {
  schema: /* GraphQL */ `
    extend type Query {
      getPersonalDetails(country: String!, msisdn: Boolean): PersonalDetails!
      isUserEmailChangeEligible: Boolean!
      findAddress(searchStrings: [String]!): [FoundAddress!]!
      splitAddress(moniker: String!): SplitAddress!
    }
    extend type Mutation {
      updateCustomerName(customerName: CustomerNameInput!): StatusAnswer!
      updateCustomerAddress(
        channel: String!
        country: String!
        addresses: CustomerAddressInput!
      ): ProfileChange!
      updateMarketingPrefrences(
        country: String!
        channel: String!
        marketingPrefrences: MarketingPrefrencesInput!
        msisdn: String
      ): ProfileChange!
      createEmailChangeRequest(emailChangeRequestInput: CreateEmailChangeRequestInput!): String!
      changeEmail(country: String!, channel: String!, newEmail: String!): EmailChange!
    }
    type StatusAnswer {
      status: String!
    }
    type EmailChange {
      status: String!
      message: String!
    }
    type ProfileChange {
      status: String!
      exceptionCode: String
      exceptionDetails: String
    }
    type PersonalDetails {
      name: PersonName
      addresses: [CustomerAddress!]
      companyDetails: CompanyDetails
      contact: String
      dateOfBirth: String
      title: String
      isOffline: Boolean
      marketingConsent: MarketingConsent
      marketingConsentPerMsisdn: [NumberConsent!]
    }
    type PersonName {
      firstName: String
      lastName: String
    }
    type CustomerAddress {
      street: String
      city: String
      postCode: String
      houseNumber: String
      additionalInformation: String
    }
    type CompanyDetails {
      companyName: String
      kvkNumber: String
      vatNumber: String
    }
    type MarketingConsent {
      phone: Boolean!
      sms: Boolean!
      email: Boolean!
      contactViaAfflicateMail: Boolean!
      contactViaAfflicateSms: Boolean!
      marketingProfileUsage: Boolean!
      regulatoryOption: Boolean
    }
    type NumberConsent {
      msisdn: String!
      consent: MarketingConsent!
    }
    input CustomerNameInput {
      firstName: String!
      lastName: String!
      dateOfBirth: String
    }
    input CustomerAddressInput {
      alternativeContactNumber: String
      streetName: String
      postCode: String
      houseNumber: String
      city: String
      additionalInformation: String
    }
    input MarketingPrefrencesInput {
      contactViaAfflicateMail: Boolean
      contactViaAfflicateSms: Boolean
      marketingProfileUsage: Boolean
      contactViaSms: Boolean
      contactViaPhone: Boolean
      contactViaEmail: Boolean
    }
    input CreateEmailChangeRequestInput {
      newEmail: String!
    }
    type FoundAddress {
      moniker: String!
      partialAddress: String!
      picklist: String
      postcode: String
    }
    type SplitAddress {
      address1: String
      address2: String
      address3: String
      houseNumber: String
      street: String
      city: String
      county: String
      postcode: String
      country: String
    }
  `,
  resolvers: {
    getPersonalDetails(_, call): PersonalDetails {
      const customer = signedIn(call);
      const { address, firstName, lastName, numbers } = customer;
      const { contactNumber, additionalInformation, consent, consentOf } = extrasOf(call.world, customer);
      return {
        name: { firstName, lastName },
        addresses: address.street
          ? [
              {
                street: address.street,
                city: address.city,
                postCode: address.postcode,
                houseNumber: address.houseNumber,
                additionalInformation,
              },
            ]
          : [],
        companyDetails: null,
        contact: contactNumber,
        dateOfBirth: customer.dateOfBirth || null,
        title: customer.title || null,
        isOffline: false,
        marketingConsent: consent,
        marketingConsentPerMsisdn: numbers.map(({ msisdn }) => ({
          msisdn,
          consent: { ...(consentOf.get(msisdn) ?? consent), regulatoryOption: false },
        })),
      };
    },
    updateCustomerName({ customerName }: { customerName: CustomerNameInput }, call) {
      const { firstName, lastName, dateOfBirth } = customerName;
      const customer = signedIn(call);
      Object.assign(customer, { firstName, lastName, dateOfBirth: dateOfBirth ?? customer.dateOfBirth });
      return { status: 'SUCCESS' };
    },
    updateCustomerAddress({ addresses }: { addresses: CustomerAddressInput }, call) {
      const customer = signedIn(call);
      const { address } = customer;
      customer.address = {
        street: addresses.streetName ?? address.street,
        houseNumber: addresses.houseNumber ?? address.houseNumber,
        city: addresses.city ?? address.city,
        postcode: addresses.postCode ?? address.postcode,
      };
      const extras = extrasOf(call.world, customer);
      extras.contactNumber = addresses.alternativeContactNumber ?? extras.contactNumber;
      extras.additionalInformation = addresses.additionalInformation ?? extras.additionalInformation;
      return done;
    },
    updateMarketingPrefrences(
      { marketingPrefrences, msisdn }: { marketingPrefrences: MarketingPrefrencesInput; msisdn?: string },
      call,
    ) {
      const extras = extrasOf(call.world, signedIn(call));
      if (msisdn)
        extras.consentOf.set(
          msisdn,
          toConsent(marketingPrefrences, extras.consentOf.get(msisdn) ?? extras.consent),
        );
      else extras.consent = toConsent(marketingPrefrences, extras.consent);
      return done;
    },
    isUserEmailChangeEligible: (_, call) => Boolean(signedIn(call)),
    createEmailChangeRequest(
      { emailChangeRequestInput: { newEmail } }: { emailChangeRequestInput: { newEmail: string } },
      call,
    ) {
      changeEmail(call, newEmail);
      return 'Email change request created successfully';
    },
    changeEmail({ newEmail }: { newEmail: string }, call) {
      changeEmail(call, newEmail);
      return { status: 'SUCCESS', message: 'Email changed successfully' };
    },

    findAddress: ({ searchStrings }: { searchStrings: (string | null)[] }, { country }) =>
      searchPlaces(country, searchStrings).map((place) => ({
        moniker: place.id,
        partialAddress: formatPlace(place),
        picklist: formatPlace(place),
        postcode: place.postcode,
      })),
    splitAddress({ moniker }: { moniker: string }) {
      const place = placeById(moniker);
      if (!place) throw new GatewayError('No address was found.', { code: 'no_address_found' });
      const { street, houseNumber, city, postcode, country } = place;
      return {
        address1: country === 'GB' ? `${houseNumber} ${street}` : street,
        address2: null,
        address3: null,
        houseNumber,
        street,
        city,
        county: null,
        postcode,
        country,
      };
    },
  },
};
