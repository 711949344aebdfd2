import { Config } from '@/common/config/config';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { changeLanguage, isLocaleTypeSafe } from '@/common/locales/language';
import { inKeyValueStore } from '@/common/storage/stored';
import { dispatch } from '@/common/store/stateAccess';
import {
  fetchConfigContentRequest,
  fetchFreeSimAEMContentRequest,
  fetchPersonalDetailsContentRequest,
  fetchPostPaidAgeValidationRequest,
} from '@/content/aemOffers';
import { fetchCartContentRequest, fetchOrderDetailContentRequest } from '@/content/aemPurchase';
import { fetchAppNavigationContentRequest, fetchPaymentHistoryContentRequest } from '@/content/aemUser';
import { fetchAllContentAgain } from '@/content/reload';

/** Makes every page due again, and fetches those that screens read without asking for them. */
export async function reloadContent() {
  const country = await inKeyValueStore.read(STORAGE_KEYS.COUNTRY_CODE);
  for (const action of [
    fetchAllContentAgain(),
    fetchPersonalDetailsContentRequest(),
    fetchAppNavigationContentRequest(),
    fetchConfigContentRequest(country ? { country: country.toLowerCase() } : undefined),
    fetchOrderDetailContentRequest(),
    fetchFreeSimAEMContentRequest(),
    fetchPaymentHistoryContentRequest(),
    fetchCartContentRequest(),
    fetchPostPaidAgeValidationRequest(),
  ]) {
    dispatch(action);
  }
}

/** Puts the app into the language of a content path such as "/de/home.html", for later starts too. */
export async function switchLanguage(path: string | undefined) {
  const code = path?.split('/')[1];
  if (!isLocaleTypeSafe(code)) return;
  await changeLanguage(code);
  await inKeyValueStore.write(STORAGE_KEYS.LANGUAGE_CODE, code);
  // Without a country the next start goes by the language: a German guest who chose English would wake up in Britain.
  if (Config.countryCode) await inKeyValueStore.write(STORAGE_KEYS.COUNTRY_CODE, Config.countryCode);
  await reloadContent();
}
