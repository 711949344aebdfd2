import { Config } from '@/common/config/config';
import { addressLine } from '@/common/format/addressLine';

type SplitAddress = Partial<Record<'address1' | 'address2' | 'city' | 'postcode', string | null>>;

/** A British address from the search, in the form that orders take. */
export const setAddressForGB = (address: SplitAddress | null | undefined) => ({
  address1: address?.address1 ?? undefined,
  address2: address?.address2 ?? undefined,
  city: address?.city ?? undefined,
  postcode: address?.postcode ?? undefined,
  fullFormattedAddress: addressLine([address?.address1, address?.address2, address?.city, address?.postcode]),
  addition: '',
  country: Config.countryCode,
});
