import { Config } from '@/common/config/config';

interface SplitAddress {
  address1?: string;
  address2?: string;
  city?: string;
  postcode?: string;
}

/** A British address from the search, in the form that orders take. */
export const setAddressForGB = (address: SplitAddress | null | undefined) => ({
  address1: address?.address1,
  address2: address?.address2,
  city: address?.city,
  postcode: address?.postcode,
  fullFormattedAddress: '',
  addition: '',
  country: Config.countryCode,
});
