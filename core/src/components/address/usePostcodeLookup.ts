import { useState } from 'react';
import { ERROR_TYPES } from '@/common/enums/errors';
import { showToast } from '@/common/errors/toasts';
import type { SelectedAddress } from '@/gateway/store/oldState';
import { postNlAddressSearchIdle, postNlAddressSearchRequest } from '@/state/apiMinor';
import type { PostNlAddress } from '@/state/apiMinor/services';
import { findAddressIdle, findAddressRequest, splitAddressIdle, splitAddressRequest } from '@/state/apiUser';
import { useRequestOutcome } from '@/state/requests/useRequestOutcome';
import { fromLookup } from './addressRecords';

/** A line to choose. The post's answer holds the whole address; the gateway gives it for the `moniker`. */
export type Candidate = PostNlAddress & { moniker?: string };

interface Lookup {
  asksGateway: boolean;
  noAddressText: string;
  onFound(address: SelectedAddress): void;
  /** The post knows no such house. */
  onUnknown(): void;
}

/** Finds an address by postcode and house number, at the gateway or at the Dutch post. */
export function usePostcodeLookup({ asksGateway, noAddressText, onFound, onUnknown }: Lookup) {
  const [candidates, setCandidates] = useState<Candidate[]>([]);
  const [isListOpen, setListOpen] = useState(false);
  const [isSearching, setSearching] = useState(false);
  const [isPostAway, setPostAway] = useState(false);
  /** Hosts take the lookup away once they have an address, so it waits until the list has gone. */
  const [chosen, setChosen] = useState<SelectedAddress>();

  const offer = (found: Candidate[]) => {
    setCandidates(found);
    setChosen(undefined);
    setListOpen(true);
  };
  const take = (address: SelectedAddress) => {
    setChosen(address);
    setListOpen(false);
  };
  const ofPost = (entry: PostNlAddress) => fromLookup({ ...entry, postcode: entry.postCode });

  const askGateway = useRequestOutcome((state) => state.apiUser.findAddress, {
    onEnd: () => setSearching(false),
    onSuccess: ({ data }) => offer(data?.findAddress ?? []),
    onFailure: ({ code }) => showToast(noAddressText, undefined, ERROR_TYPES.SYSTEM_ERROR, code, 3000),
    idle: findAddressIdle,
  });
  const split = useRequestOutcome((state) => state.apiUser.splitAddress, {
    onSuccess: ({ data }) => data?.splitAddress && isListOpen && take(fromLookup(data.splitAddress)),
    idle: splitAddressIdle,
  });
  const askPost = useRequestOutcome((state) => state.apiMinor.postNlAddressSearchResult, {
    onSuccess({ data }) {
      const [first, ...others] = data?.addressList ?? [];
      if (first && !others.length) onFound(ofPost(first));
      else offer(data?.addressList ?? []);
    },
    onFailure: ({ code }) => (code === 'no_address_found' ? onUnknown() : setPostAway(true)),
    idle: postNlAddressSearchIdle,
  });

  return {
    candidates,
    isListOpen,
    isSearching,
    /** The last search got no answer, which says nothing about the address. */
    isPostAway,
    search(postalCode: string, houseNumber: string) {
      setSearching(asksGateway);
      setPostAway(false);
      if (asksGateway) askGateway(findAddressRequest({ searchStrings: [postalCode, null, houseNumber] }));
      else askPost(postNlAddressSearchRequest({ postalCode, houseNumber }));
    },
    choose({ moniker, ...entry }: Candidate) {
      if (moniker) split(splitAddressRequest({ moniker }));
      else take(ofPost(entry));
    },
    closeList: () => setListOpen(false),
    onListGone: () => chosen && onFound(chosen),
  };
}
