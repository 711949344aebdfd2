import { Config } from '@/common/config/config';
import { getAEMBaseURL } from '@/common/config/countrySettings';
import { DE } from '@/common/constants/countries';
import { inTime } from '@/common/inTime';
import { getConfigJs } from '@/common/store/configJs';
import type { Action, AppStore, RootState } from '@/common/store/stateAccess';
import { fetchIntroductionWelcomeContentRequest } from '@/content/aemMinor';
import {
  fetchConfigContentRequest,
  fetchPersonalDetailsContentRequest,
  fetchPostPaidMissingDetailsContentRequest,
} from '@/content/aemOffers';
import { fetchOrderDetailContentRequest } from '@/content/aemPurchase';
import type { RequestRecord } from '@/state/requests/requestRecords';
import { outcomeOf } from './outcomeOf';
import type { Visitor } from './visitor';

/** The first page would rather stand with its own texts than keep the customer waiting for those of the content. */
const PATIENCE = 1500;

/**
 * Asks for the settings of the country, which every page goes by, and for the texts that greet whoever isn't signed
 * in. Answers once the first page may be drawn.
 */
export async function startContent(
  store: AppStore,
  country: string,
  { wasSignedIn }: Pick<Visitor, 'wasSignedIn'>,
): Promise<void> {
  const request = { country: country.toLowerCase(), aggregator_host: getAEMBaseURL(country) };
  const settings = outcomeOf(
    store,
    ({ aemOffers }) => aemOffers.configJs,
    fetchConfigContentRequest(request),
  );
  const greeting =
    !wasSignedIn &&
    outcomeOf(
      store,
      ({ aemMinor }) => aemMinor.introductionWelcome,
      fetchIntroductionWelcomeContentRequest(),
    );
  await inTime(Promise.all([settings, greeting]), PATIENCE, () => undefined);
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

function fetchOrderPages(store: AppStore) {
  const pages = Config.countryCode === DE ? [...orderPages, ...germanOrderPages] : orderPages;
  for (const [select, request] of pages) {
    if (select(store.getState()).status === 'idle') store.dispatch(request());
  }
}

/** Without a connection it would be too late. */
async function keepOfflinePictures() {
  const { logoImage, noInternetImage } = getConfigJs().noInternet ?? {};
  const { keepPicture } = await import('@/screens/signIn/connectivity/KeptPicture');
  for (const path of [logoImage, noInternetImage]) if (path) await keepPicture(path);
}

/** Fetches ahead what is sure to be wanted: the texts of an order, so that the first one opens at once. */
export function prepareLater(store: AppStore): void {
  setTimeout(() => {
    fetchOrderPages(store);
    keepOfflinePictures().catch(() => undefined);
  }, UNTIL_AT_REST);
}
