import { useEffect, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { Config } from '@/common/config/config';
import { NL } from '@/common/constants/countries';
import type { RootState } from '@/common/store/stateAccess';
import { getTopUpDataRequest } from '@/state/apiMinor';

export interface TopUpTile {
  /** Its place in the gateway's list. */
  id: string;
  /** In major units. */
  amount: number;
}

/** The gateway's list may begin with "no top-up", which forms offer and a shop doesn't sell. */
export function tilesOf(amounts: readonly (string | number)[]): TopUpTile[] {
  const tiles = amounts.map((amount, index) => ({ id: String(index), amount: Number(amount) }));
  return Number(amounts[0]) < 1 ? tiles.filter(({ amount }) => amount !== 0) : tiles;
}

/** The amounts on sale, and the chosen one: the customer's while it is listed, else the second. */
export function useTopUpTiles() {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const { status, data } = useSelector(({ apiMinor }: RootState) => apiMinor.topupData);
  const [chosen, choose] = useState<number>();
  const tiles = tilesOf(data?.getTopUps ?? []);

  const ask = () => {
    dispatch(getTopUpDataRequest({ channelName: 'App', countryCode: Config.countryCode ?? '' }));
  };
  // A guest has no dashboard, which asks for the amounts, and may have changed the country since they were asked for.
  // The Dutch ones are offers of their own page.
  useEffect(() => {
    const { status, payload } = store.getState().apiMinor.topupData;
    const isForCountry = 'countryCode' in payload && payload.countryCode === Config.countryCode;
    if (Config.countryCode !== NL && (status === 'idle' || !isForCountry)) ask();
  }, [status]);

  return {
    tiles,
    selected: tiles.find(({ amount }) => amount === chosen) ?? tiles[1],
    choose,
    // An answer without amounts is no better than a failure.
    retry: tiles.length === 0 && (status === 'failure' || status === 'success') ? ask : undefined,
  };
}
