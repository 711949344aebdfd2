import { Config } from '@/common/config/config';
import { addressLine } from '@/common/format/addressLine';
import { trimMoreSpaces } from '@/common/format/texts';
import type { SelectedAddress } from '@/gateway/store/oldState';
import type { PlaceDetails } from '@/platform/vendors/places';
import type { AddressField } from './addressTexts';

/* However an address was found, its host gets the same record. */

export type AddressValues = Record<AddressField, string>;

export const valuesOf = (address: SelectedAddress | undefined): AddressValues => ({
  street: address?.address1 ?? '',
  houseNumber: address?.address2 ?? '',
  postcode: address?.postcode ?? '',
  city: address?.city ?? '',
});

/**
 * The British search writes the house into the first line, "12 Baker Street", where a form would ask for it again. A
 * Dutch line may begin with a number that is the street's own: "2e Jan Steenstraat".
 */
export function withHouseApart(address: SelectedAddress = {}): SelectedAddress {
  if (Config.countryCode === 'NL') return address;
  const [, address2, address1] = /^(\d+[a-z]?),? (.+)/i.exec(address.address1 ?? '') ?? [];
  return address.address2 || !address2 ? address : { ...address, address1, address2 };
}

/** An address that was typed. Orders of SIMs write the street before the house. */
export function fromValues(values: AddressValues, isJourneyForm = false): SelectedAddress {
  const street = trimMoreSpaces(values.street);
  const house = trimMoreSpaces(values.houseNumber);
  const postcode = trimMoreSpaces(values.postcode);
  const city = trimMoreSpaces(values.city);
  return {
    address1: street,
    address2: house,
    city,
    addition: city,
    postcode,
    country: Config.countryCode,
    fullFormattedAddress:
      Config.countryCode === 'NL'
        ? addressLine([street, house, postcode, city], ' ')
        : addressLine([...(isJourneyForm ? [street, house] : [house, street]), city, postcode]),
  };
}

/** An address that was looked up by postcode and house number. */
export function fromLookup(found: Partial<Record<AddressField | 'country', string | null>>): SelectedAddress {
  const { street, houseNumber, postcode, city, country } = found;
  return {
    address1: street ?? '',
    street: street ?? '',
    address2: houseNumber ?? '',
    city: city ?? '',
    postcode: postcode ?? '',
    // Orders take a code, and a service may write the country's name.
    country: country?.length === 2 ? country : Config.countryCode,
    fullFormattedAddress: addressLine([street, houseNumber, postcode, city], ' '),
  };
}

/**
 * An address of the places service; none where that names no parts.
 *
 * @param keepsFlat Nobody can add the flat by hand later, so it goes behind the house number.
 */
export function fromPlace(place: PlaceDetails, keepsFlat = false): SelectedAddress | undefined {
  if (!place.address_components?.length) return undefined;
  const parts = new Map(place.address_components.map(({ types, long_name }) => [types?.[0], long_name]));
  const part = (type: string) => parts.get(type) || '';
  const house = part('street_number');
  return {
    address1: part('route'),
    address2: keepsFlat && house ? addressLine([house, part('subpremise')]) : house,
    city: part('locality') || part('postal_town'),
    postcode: part('postal_code'),
    addition: part('administrative_area_level_1'),
    fullFormattedAddress: place.formatted_address ?? '',
    country: Config.countryCode,
  };
}
