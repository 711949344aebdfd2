import { useRef } from 'react';
import { Config } from '@/common/config/config';
import { countryTable } from '@/common/config/countryTable';
import { getConfigJs } from '@/common/store/configJs';
import { API } from '@/gateway/graphql/API';
import { FIND_ADDRESS, SPLIT_ADDRESS, type SplitAddress } from '@/gateway/graphql/documents/addresses';
import type { AddressLookup, AddressSuggestion, BillingAddress } from '@/platform/vendors/dropIn/types';

const SHORTEST_SEARCH = 3;

async function findSuggestions(text: string): Promise<AddressSuggestion[]> {
  if (text.length < SHORTEST_SEARCH) return [];
  const { findAddress } = await API.post(FIND_ADDRESS, { searchStrings: [text] });
  return (findAddress ?? []).map(({ moniker, picklist }) => ({
    id: moniker ?? '',
    address: { street: picklist ?? '' },
  }));
}

const toBillingAddress = (found: Partial<SplitAddress>): BillingAddress => ({
  city: found.city ?? '',
  street: found.street || [found.address2, found.address3].filter(Boolean).join(', '),
  houseNumberOrName: found.houseNumber || found.address1 || '',
  postalCode: found.postcode ?? '',
  country: Config.countryCode,
  stateOrProvince: '',
});

/** Finds the billing address of a British card. A search that fails leaves the form to be filled in by hand. */
export function useAddressLookup(): AddressLookup {
  const searches = useRef(0);
  return {
    async onAddressLookup(text, form) {
      searches.current += 1;
      const search = searches.current;
      const suggestions = await findSuggestions(text ?? '').catch(() => []);
      if (search === searches.current) form.update(suggestions);
    },
    async onAddressSelected({ id }, form) {
      const chosen = await API.post(SPLIT_ADDRESS, { moniker: id }).then(
        (reply) => ({ id, address: toBillingAddress(reply?.splitAddress ?? {}) }),
        () => ({}),
      );
      form.confirm(chosen);
    },
  };
}

const merchantNameOf = countryTable(
  { GB: 'TuvoraUK', DE: 'TuvoraDE', FR: 'TuvoraFR', DK: 'TuvoraDK', NL: 'TuvoraNL' },
  '',
);

/** Those that Apple knows the merchant in. */
const APPLE_PAY_ENVIRONMENTS = ['SIT', 'STAGE', 'PROD'];

export function getMerchantIDandName(country: string | undefined) {
  const isKnown = APPLE_PAY_ENVIRONMENTS.includes(Config.environment ?? '');
  return {
    merchantID: (isKnown && getConfigJs().paymentMessages?.applePay?.merchantID) || '',
    merchantName: merchantNameOf(country),
  };
}

export const checkIfRecurring = (items: { recurring?: boolean | null }[] | null | undefined): boolean =>
  items?.some(({ recurring }) => recurring) ?? false;
