/*
 * Answers the GraphQL calls for a customer's name and address, and for finding an address. Reads
 * and changes go through the customer that `signedIn` returns; the contact number and the address
 * note live apart from it, in the `profiles` part of the world. The address search takes two
 * calls: `findAddress` gives each place's id as its `moniker`, and `splitAddress` takes that id
 * back and returns the parts. A new address needs a confirmed code first, whereas a new name
 * doesn't.
 */
import { formatPlace, placeById, searchPlaces } from '@sandbox/core/addresses';
import { hasProved } from '@sandbox/core/codes';
import type { Customer } from '@sandbox/core/customers';
import { type Feature, GatewayError, signedIn } from '@sandbox/core/feature';
import { marketingConsentsOf } from '@sandbox/core/marketingConsents';
import type { World } from '@sandbox/core/world';
import type {
  CustomerAddressInput,
  CustomerNameInput,
  PersonalDetails,
  ProfileChange,
} from '@/gateway/graphql/documents/profile';

/** What a customer told beside what everybody has. */
interface ProfileExtras {
  contactNumber: string | null;
  additionalInformation: string | null;
}

/**
 * Returns the stored object itself and not a copy, so what `updateCustomerAddress` writes to it is
 * kept without a further call. The first request for a customer, even a mere read, creates an
 * entry with two nulls under the `crmId`.
 */
function extrasOf(world: World, { crmId }: Customer): ProfileExtras {
  const all = world.part('profiles', () => new Map<string, ProfileExtras>());
  const known = all.get(crmId) ?? {
    contactNumber: null,
    additionalInformation: null,
  };
  all.set(crmId, known);
  return known;
}

const done: ProfileChange = { status: 'SUCCESS', exceptionCode: null, exceptionDetails: null };

/**
 * Looks at the start of the street alone, in any case: "Postbus 12" matches, "Oude Postbus 12"
 * doesn't.
 */
const postBox = /^(po box|postfach|postbus|boîte postale|postboks)/i;
const noPostBox: ProfileChange = {
  status: 'FAILED',
  exceptionCode: 'ADDRESS_NOT_DELIVERABLE',
  exceptionDetails: 'A post office box can’t be your address.',
};

/** A date of birth comes as "31/12/1990", and is answered as "1990-12-31". */
function toIsoDate(text: string) {
  // For "31/12/1990" the groups are 31, 12 and 1990, which are put together as "1990-12-31". Day
  // and month need two digits each, so "1/2/1990" doesn't match; the empty list then leaves `year`
  // undefined and the call fails.
  const [, day, month, year] = /^(\d\d)\/(\d\d)\/(\d{4})$/.exec(text) ?? [];
  if (!year) throw new GatewayError('The date of birth can’t be read.', { code: 'invalid_date_of_birth' });
  return `${year}-${month}-${day}`;
}

/** Name and address of the customer, and the search for addresses. */
export const profile: Feature = {
  schema: /* GraphQL */ `
    extend type Query {
      getPersonalDetails(country: String!, msisdn: Boolean): PersonalDetails!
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
    }
    type StatusAnswer {
      status: String!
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
      const { address, firstName, lastName } = customer;
      const { contactNumber, additionalInformation } = extrasOf(call.world, customer);
      // Without a street the list of addresses is empty, even if a town is known. An empty date of
      // birth or title is answered as null.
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
        companyDetails: customer.company ?? null,
        contact: contactNumber,
        dateOfBirth: customer.dateOfBirth || null,
        title: customer.title || null,
        isOffline: false,
        ...marketingConsentsOf(call.world, customer),
      };
    },
    updateCustomerName({ customerName }: { customerName: CustomerNameInput }, call) {
      const { firstName, lastName, dateOfBirth } = customerName;
      const customer = signedIn(call);
      // A date that is left out or null keeps the stored one. Parsing comes before the assignment
      // below, so an unreadable date leaves the name unchanged too.
      const born = typeof dateOfBirth === 'string' ? toIsoDate(dateOfBirth) : customer.dateOfBirth;
      Object.assign(customer, { firstName, lastName, dateOfBirth: born });
      return { status: 'SUCCESS' };
    },
    updateCustomerAddress({ addresses }: { addresses: CustomerAddressInput }, call) {
      const customer = signedIn(call);
      const { address, numbers } = customer;
      // One confirmed number is enough, whichever of the customer's numbers it is. This has to
      // stay ahead of every change below.
      if (!numbers.some(({ msisdn }) => hasProved(call.world, msisdn)))
        throw new GatewayError('Please confirm the code first.', { code: 'otp_not_verified' });
      // A post office box is an ordinary answer with the status FAILED, not an error. Nothing has
      // been stored by then.
      if (postBox.test(addresses.streetName ?? '')) return noPostBox;
      // Parts that are missing or null keep their old value, while an empty text replaces it. With
      // just a `houseNumber` of "7", street, town and postcode stay.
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
      // For GB the first line joins number and street, as in "7 High Street"; elsewhere it's the
      // street alone. The separate fields are filled either way.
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
