import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Config } from '@/common/config/config';
import { ERROR_TYPES } from '@/common/enums/errors';
import { showToast } from '@/common/errors/toasts';
import { inTime } from '@/common/inTime';
import {
  getGoogleAutoCompleteAddressSearchAPIUrl,
  getGooglePlaceDetailsAPIUrl,
} from '@/common/links/placesAddress';
import { setAddressForGB } from '@/common/purchase/splitAddress';
import type { SearchItem } from '@/components/dropdowns/searchItems';
import type { SelectedAddress } from '@/gateway/store/oldState';
import { places } from '@/platform/vendors/places';
import { splitAddressRequest } from '@/state/apiUser';
import { find_Address } from '@/state/findAddress';
import { useAsk } from '@/state/requests/useAsk';
import { fromPlace } from './addressRecords';

/** British addresses are the gateway's, all others the places service's. */
const asksGateway = () => Config.countryCode === 'GB';

/** How long the places service may take, in milliseconds. */
const PATIENCE = 15_000;

/** Null where the service fails or keeps silent. */
const orNull = <Answer>(answer: Promise<Answer>) => inTime(answer, PATIENCE, () => null).catch(() => null);

const findPlaces = (text: string) =>
  places.search(
    `${getGoogleAutoCompleteAddressSearchAPIUrl()}country:${Config.countryCode}&input=${encodeURIComponent(text)}`,
  );

/** Undefined where the service refuses. */
const searchFor = async (text: string): Promise<object[] | null | undefined> =>
  asksGateway()
    ? ((await find_Address({ searchStrings: [text] }))?.findAddress ?? [])
    : orNull(findPlaces(text));

/** Searches addresses as they are typed, and turns the picked one into a record. */
export function useAddressSearch(onFound: (address: SelectedAddress) => void, keepsFlat?: boolean) {
  const { t } = useTranslation();
  const [results, setResults] = useState<object[]>([]);
  const [isSearching, setSearching] = useState(false);
  /** The picked row, also while its address is on its way, and that address in one line. */
  const [picked, setPicked] = useState<SearchItem>();
  const [line, setLine] = useState<string>();
  const [hasPickFailed, setPickFailed] = useState(false);
  const latest = useRef({ text: '', pick: '' });
  // Who has left the search is typing an address by now, which a late answer would replace.
  useEffect(
    () => () => {
      latest.current = { text: '', pick: '' };
    },
    [],
  );

  // Not the error's own text: it may hold the service's address, and that holds the key.
  const complain = (code?: string | number) =>
    showToast(
      t('somethingWentWrongPleaseTryAgain'),
      undefined,
      ERROR_TYPES.SYSTEM_ERROR,
      code || ERROR_TYPES.SEARCH_RESULTS_ERROR,
    );
  const endPick = (address?: SelectedAddress, wholeLine?: string) => {
    if (!address) {
      setPicked(undefined);
      setPickFailed(true);
      return complain();
    }
    setLine(wholeLine);
    onFound(address);
  };

  const split = useAsk(splitAddressRequest, {
    onSuccess: ({ data }) => endPick(data?.splitAddress ? setAddressForGB(data.splitAddress) : undefined),
    onFailure: () => endPick(),
  });

  return {
    results,
    isSearching,
    hasPickFailed,
    picked: picked ?? null,
    /** The whole address as the places service writes it. */
    line,

    async search(text: string) {
      if (text === latest.current.text) return;
      latest.current.text = text;
      setSearching(Boolean(text));
      if (!text) return setResults([]);
      const found = await searchFor(text);
      if (text !== latest.current.text) return;
      setSearching(false);
      if (found) setResults(found);
      if (found === null) complain();
    },

    async pick(item: SearchItem) {
      setPicked(item);
      setLine(undefined);
      setPickFailed(false);
      latest.current.pick = item.id;
      if (asksGateway()) return split({ moniker: item.id });
      const place = await orNull(places.details(getGooglePlaceDetailsAPIUrl() + encodeURIComponent(item.id)));
      if (item.id === latest.current.pick)
        endPick(place ? fromPlace(place, keepsFlat) : undefined, place?.formatted_address);
    },
  };
}
