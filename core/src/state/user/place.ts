import { Config } from '@/common/config/config';
import { enterCountry } from '@/common/config/countrySettings';
import { defaultDKLang } from '@/common/constants/languages';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { changeLanguage, getLanguageCode, isLocaleTypeSafe, languageIn } from '@/common/locales/language';
import { ConfigManager } from '@/common/remote/ConfigManager';
import { inKeyValueStore } from '@/common/storage/stored';
import { dispatch, getState } from '@/common/store/stateAccess';
import { fetchConfigContentRequest } from '@/content/aemOffers';
import { fetchOrderPages } from '@/content/orderPages';
import { fetchAllContentAgain } from '@/content/reload';
import { couponRemoved } from '@/gateway/store/oldActions';
import { CartActions } from '../cart/CartActions';

/* Where the customer lives, and in which language they read: whoever learns of a change says so here. */

const fetchSettings = () =>
  dispatch(fetchConfigContentRequest({ country: Config.countryCode?.toLowerCase() }));

/** For a page that goes by the country's settings more than others: they may have changed since the start. */
export function refreshSettings(): void {
  if (getState().aemOffers.configJs.status !== 'loading') fetchSettings();
}

/** Has the settings and all pages fetched again: each page once, when a screen asks for it. */
export function renewContent(): void {
  dispatch(fetchAllContentAgain());
  fetchSettings();
  // The screens that are open ask first.
  setTimeout(fetchOrderPages);
}

/** What is sold in one country isn't in another, and costs something else. */
function emptyBasket() {
  CartActions.clearCart();
  dispatch(couponRemoved());
}

/** Keeps the wished language where the country has it, else takes English. Denmark may insist on Danish at a login. */
function updateLanguageOnCountry(country: string, wished: string, isLogin: boolean): string {
  const isDanish = isLogin && ConfigManager.getInstance().isDanishVariantEnabled();
  const language = isDanish ? defaultDKLang : languageIn(country, wished);
  // Nobody waits for its texts.
  void changeLanguage(language, renewContent);
  return language;
}

/**
 * The app's country is now this one.
 *
 * @param isTried Somebody without an account has picked it, and may pick another one: they get their language back
 * with their country.
 * @param isLogin It is that of the account that somebody signs in to.
 */
export async function changeCountry(
  country: string,
  { isTried = false, isLogin = false } = {},
): Promise<void> {
  const wished = await getLanguageCode();
  if (country !== Config.countryCode) emptyBasket();
  enterCountry(country);
  const language = updateLanguageOnCountry(country, wished, isLogin);
  await inKeyValueStore.write(STORAGE_KEYS.COUNTRY_CODE, country);
  if (!isTried) await inKeyValueStore.write(STORAGE_KEYS.LANGUAGE_CODE, language);
}

/** The customer wants to read in this language from now on. */
export async function chooseLanguage(language: string | undefined): Promise<void> {
  if (!isLocaleTypeSafe(language)) return;
  await changeLanguage(language, renewContent);
  await inKeyValueStore.write(STORAGE_KEYS.LANGUAGE_CODE, language);
  // Without a country the next start goes by the language: a German guest who chose English would wake up in Britain.
  if (Config.countryCode) await inKeyValueStore.write(STORAGE_KEYS.COUNTRY_CODE, Config.countryCode);
}
