import { defaultFallbackLanguageCode, languageCodeListCountryWise } from '@/common/constants/languages';
import { NO_NUMBER } from '@/common/constants/markers';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { BiometericEnrollmentStatus } from '@/common/enums/journeys';
import { UserTypeIdentifier } from '@/common/enums/users';
import { i18n } from '@/common/locales/i18n';
import { changeLanguage, getChosenLanguage, getDeviceLanguage } from '@/common/locales/language';
import { setUserEmailInStorage } from '@/common/storage/movedValues';
import { inKeyValueStore } from '@/common/storage/stored';
import { dispatch } from '@/common/store/stateAccess';
import { fetchAllContentAgain } from '@/content/reload';
import { updateUser } from '@/gateway/store/oldActions';
import { SecureEnclaveService } from '@/screens/signIn/device/SecureEnclaveService';
import { isNetworkError } from '@/screens/signIn/login/loginFailure';

export interface RegisterFailure {
  message?: string;
  code?: string;
}

/** What a visitor is told of a registration that failed. `texts` go by the back end's code, in capitals. */
export function getErrorMessageFromResponse(
  failure: RegisterFailure,
  texts: Partial<Record<string, string>> = {},
): string {
  if (isNetworkError(failure))
    return texts.NETWORK_ERROR || i18n.t('unableToConnectToTheServerPleaseTryAgain');
  return (
    texts[String(failure.code ?? '').toUpperCase()] ||
    failure.message ||
    texts.DEFAULT_ERROR ||
    i18n.t('somethingWentWrongPleaseTryAgain')
  );
}

/** Makes the new account the signed-in one. It has no number yet. */
export async function signInAsNew(emailId: string, crmId: string, jwtToken: string) {
  await setUserEmailInStorage(emailId);
  await SecureEnclaveService.storeJwtToken(crmId, jwtToken);
  dispatch(
    updateUser({
      type: UserTypeIdentifier.REGISTERED_USER,
      emailId,
      phone: NO_NUMBER,
      crmId,
      msisdns: [],
      enrollmentStatus: BiometericEnrollmentStatus.NOT_ENROLLED,
    }),
  );
}

/** Keeps the visitor's language where the country offers it, else takes English. */
export async function updateLanguageOnCountry(country: string) {
  const offered = (languageCodeListCountryWise as Partial<Record<string, readonly string[]>>)[country];
  // English may be no more than what the app fell back to.
  const unchosen = i18n.language === defaultFallbackLanguageCode ? await getDeviceLanguage() : i18n.language;
  const wished = (await getChosenLanguage()) ?? unchosen;
  const language = offered?.includes(wished) ? wished : defaultFallbackLanguageCode;
  await changeLanguage(language);
  await inKeyValueStore.write(STORAGE_KEYS.LANGUAGE_CODE, language);
  // In English too: the pages that the visitor saw are another country's.
  dispatch(fetchAllContentAgain());
}
