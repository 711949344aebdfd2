import { Config } from '@/common/config/config';

interface SplitAddress {
  address1?: string;
  address2?: string;
  city?: string;
  postcode?: string;
}

/** A British address from the search, in the form that orders take. */
export const setAddressForGB = ({ address1, address2, city, postcode }: SplitAddress) => ({
  address1,
  address2,
  city,
  postcode,
  fullFormattedAddress: '',
  addition: '',
  country: Config.countryCode,
});
