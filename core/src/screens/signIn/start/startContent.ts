import { Config } from '@/common/config/config';
import { getAEMBaseURL } from '@/common/config/countrySettings';
import { DE } from '@/common/constants/countries';
import { inTime } from '@/common/inTime';
import type { Action, AppStore, RootState } from '@/common/store/stateAccess';
import { fetchIntroductionWelcomeContentRequest } from '@/content/aemMinor';
import {
  fetchConfigContentRequest,
  fetchPersonalDetailsContentRequest,
  fetchPostPaidMissingDetailsContentRequest,
} from '@/content/aemOffers';
import { fetchOrderDetailContentRequest } from '@/content/aemPurchase';
import type { RequestRecord } from '@/state/requestRecords';
import { outcomeOf } from './outcomeOf';

/** The first page would rather stand with its own texts than keep the customer waiting for those of the content. */
const PATIENCE = 1500;

/** Asks for what the first page shows, and for the settings of its country. Answers once it may be drawn. */
export async function startContent(store: AppStore, country: string): Promise<void> {
  const settings = { country: country.toLowerCase(), aggregator_host: getAEMBaseURL(country) };
  const content = Promise.all([
    outcomeOf(store, ({ aemOffers }) => aemOffers.configJs, fetchConfigContentRequest(settings)),
    outcomeOf(
      store,
      ({ aemMinor }) => aemMinor.introductionWelcome,
      fetchIntroductionWelcomeContentRequest(),
    ),
  ]);
  await inTime(content, PATIENCE, () => undefined);
}

/** The first page and what it asks for come first. */
const UNTIL_AT_REST = 2000;

type Page = [select: (state: RootState) => RequestRecord, request: () => Action];

const orderPages: Page[] = [
  [({ aemPurchase }) => aemPurchase.orderDetails, fetchOrderDetailContentRequest],
  [({ aemOffers }) => aemOffers.personalDetails, fetchPersonalDetailsContentRequest],
];
const germanOrderPages: Page[] = [
  [
    ({ aemOffers }) => aemOffers.postpaidMissingDetailsConfirmation,
    fetchPostPaidMissingDetailsContentRequest,
  ],
];

/** Fetches the texts of an order ahead, so that the first one opens at once. */
export function fetchOrderPagesLater(store: AppStore): void {
  setTimeout(() => {
    const pages = Config.countryCode === DE ? [...orderPages, ...germanOrderPages] : orderPages;
    for (const [select, request] of pages) {
      if (select(store.getState()).status === 'idle') store.dispatch(request());
    }
  }, UNTIL_AT_REST);
}
