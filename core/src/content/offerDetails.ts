import { checkAppChannel } from '@/common/config/appChannel';
import { withoutNulls } from '@/common/format/nulls';
import { RESTAPI } from '@/gateway/rest/RESTAPI';
import { urlConstants } from '@/gateway/urls';
import type { OfferDetail } from './offerRecord';

export type { OfferDetail };

/** Ids as a call gives them: one by one, or in lists. */
type Ids = (string | string[])[];

async function fetchOffers(path: string, ids: Ids): Promise<OfferDetail[] | null> {
  try {
    const asked = ids.flat().map(encodeURIComponent).join(',');
    const offers = withoutNulls(await RESTAPI.get(`${path}?offerId=${asked}`));
    return Array.isArray(offers) ? offers.filter((offer) => offer.offerType) : null;
  } catch {
    return null;
  }
}

/** The offers with these ids, on whatever channel they are sold; null when they can't be had. */
export const fetchOfferDetails = (...ids: Ids) => fetchOffers(urlConstants.FETCH_ANY_OFFER_DETAILS, ids);

/** The offers with these ids that the app may sell; null when they can't be had. */
export async function fetchAllOfferDetails(...ids: Ids) {
  const offers = await fetchOffers(urlConstants.FETCH_TUVORA_OFFER_DETAIL_URL, [...new Set(ids)]);
  return checkAppChannel(offers) ?? null;
}
