import { Config } from '@/common/config/config';
import { DE } from '@/common/constants/countries';
import { type Action, dispatch, getState, type RootState } from '@/common/store/stateAccess';
import { urlConstants } from '@/gateway/urls';
import type { RequestRecord } from '@/state/requests/requestRecords';
import { fetchPersonalDetailsContentRequest, fetchPostPaidMissingDetailsContentRequest } from './aemOffers';
import { fetchOrderDetailContentRequest, orderDetailsPath } from './aemPurchase';
import { shouldReloadContent, updateScreenContentRecord } from './reload';

interface Page {
  path(): string;
  select(state: RootState): RequestRecord;
  request(): Action;
  country?: string;
}

/** Basket, price lines and address forms read these without asking for them. */
const pages: Page[] = [
  {
    path: orderDetailsPath,
    select: ({ aemPurchase }) => aemPurchase.orderDetails,
    request: fetchOrderDetailContentRequest,
  },
  {
    path: () => urlConstants.FETCH_PERSONAL_DETAILS_CONTENT_URL,
    select: ({ aemOffers }) => aemOffers.personalDetails,
    request: fetchPersonalDetailsContentRequest,
  },
  {
    path: () => urlConstants.FETCH_POSTPAID_MISSING_DETAILS_CONTENT_URL,
    select: ({ aemOffers }) => aemOffers.postpaidMissingDetailsConfirmation,
    request: fetchPostPaidMissingDetailsContentRequest,
    country: DE,
  },
];

/** Fetches the texts of an order, as far as they are missing or of another language or country. */
export function fetchOrderPages(): void {
  for (const { path, select, request, country } of pages) {
    if (country && country !== Config.countryCode) continue;
    const isReloadDue = shouldReloadContent(path(), getState().aemMinor.reload);
    if (isReloadDue) dispatch(updateScreenContentRecord({ data: path() }));
    if (isReloadDue || select(getState()).status === 'idle') dispatch(request());
  }
}
