import { addressLine } from '@/common/format/addressLine';
import { isStringNotEmpty } from '@/common/format/values';
import type { PersonalDetails } from '@/gateway/graphql/documents/profile';
import type { TempAddress } from '@/gateway/store/oldState';

/** A profile says "-" where a house has no number. */
const unlessDash = (part: string | null) => (part?.trim() === '-' ? '' : (part ?? ''));

/** Where a free SIM goes unless the customer says otherwise: the first address of their profile. */
export function deliveryOf({
  name,
  addresses,
}: PersonalDetails): Required<Pick<TempAddress, 'name' | 'address'>> {
  const [first] = addresses ?? [];
  return {
    name:
      name?.firstName && name.lastName ? { txtFirstName: name.firstName, txtLastName: name.lastName } : {},
    address: first
      ? {
          address1: first.street ?? '',
          address2: unlessDash(first.houseNumber),
          city: first.city ?? '',
          postcode: first.postCode ?? '',
          fullFormattedAddress: addressLine(
            [first.street, first.houseNumber, first.city, first.postCode].map(unlessDash),
          ),
        }
      : {},
  };
}

/** Whether a name or a part of the address is still to be asked for. A house may have no number. */
export const isDeliveryIncomplete = ({ name, address }: TempAddress): boolean =>
  ![name?.txtFirstName, name?.txtLastName, address?.address1, address?.city, address?.postcode].every(
    isStringNotEmpty,
  );
