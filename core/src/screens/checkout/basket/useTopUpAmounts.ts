import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { CHANNEL, NL } from '@/common/constants/countries';
import type { RootState } from '@/common/store/stateAccess';
import { fetchnlTopDetailRequest } from '@/content/aemOffers';
import { useContentPage } from '@/content/useContentPage';
import { getTopUpDataRequest } from '@/state/apiMinor';
import type { AmountEntry } from '../lines/topUpChoices';
import type { Order } from '../order/order';

/** The gateway's list begins with a 0 for "no credit". */
export function toAmountList(texts: readonly string[]): AmountEntry[] {
  const entries = texts.map((text, id) => ({ id, amount: Number(text) }));
  return Number(texts[0]) < 1 ? entries.filter(({ amount }) => amount !== 0) : entries;
}

export const toDutchAmountList = (offers: readonly { offerId?: string; name?: string }[]): AmountEntry[] =>
  offers
    .filter(({ offerId }) => String(offerId).toLowerCase().includes('tuvoraone'))
    .map(({ offerId, name }) => ({ id: offerId, amount: Number(name) }))
    .sort((one, other) => one.amount - other.amount);

/** The amounts that a top-up in the cart can be changed to. */
export function useTopUpAmounts({ country, hasTopUp }: Order): AmountEntry[] {
  const dispatch = useDispatch();
  const amounts = useSelector(({ apiMinor }: RootState) => apiMinor.topupData.data?.getTopUps);
  const dutchOffers = useContentPage(fetchnlTopDetailRequest, { when: country === NL, stays: true }).data;

  // The dashboard loads them, which a guest has never seen. After a failure the next visit asks again.
  const isDue = useIsFocused() && hasTopUp && country !== NL && !amounts;
  useEffect(() => {
    if (isDue) dispatch(getTopUpDataRequest({ channelName: CHANNEL, countryCode: country }));
  }, [isDue]);

  if (country !== NL) return toAmountList(amounts ?? []);
  return toDutchAmountList(Array.isArray(dutchOffers) ? dutchOffers : []);
}
