import { useEffect, useReducer, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { LogsManager } from '@/analytics/LogsManager';
import { ERROR_CODES, INVALID_IDENTITY, PASSWORD_RESET_REQUIRED } from '@/common/constants/errorCodes';
import { GET_LOGIN_MODULE_CONTENT } from '@/common/constants/startContentTypes';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { HALF_SECOND_DELAY, TIME_INTERVAL_15 } from '@/common/constants/timings';
import { isInternetAvailable } from '@/common/device/retries';
import { ESIMessageCardType } from '@/common/enums/display';
import { ERROR_TYPES } from '@/common/enums/errors';
import type { Failure } from '@/common/errors/failureText';
import { useLater } from '@/common/hooks/timers';
import { inTime } from '@/common/inTime';
import { ConfigManager } from '@/common/remote/ConfigManager';
import type { RootState } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';
import { fetchLoginModuleContentRequest } from '@/content/aemUser';
import { useConfigJs } from '@/content/configJs';
import { abandonSignIn } from '@/gateway/graphql/client';
import type { SignedInAccount } from '@/gateway/graphql/documents/session';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { showDialog } from '@/platform/screen/dialog';
import { useHardwareBack } from '@/platform/screen/hardwareBack';
import { optOutOfBiometric } from '@/screens/signIn/device/biometricSignIn';
import { forgetEnrollment, isEnrolledHere } from '@/screens/signIn/device/enrollment';
import { SecureEnclaveService } from '@/screens/signIn/device/SecureEnclaveService';
import { useBiometrics } from '@/screens/signIn/device/useBiometrics';
import { captchaRequest, loginRequest } from '@/state/apiUser';
import { useAsk } from '@/state/requests/useAsk';
import { updateLoginData } from './completeLogin';
import { getErrorMessageFromResponse, isCaptchaMissing, isServerError, LOGIN_PATIENCE } from './loginFailure';
import type { LoginValues, MessageCardInfo } from './UserLogin';

/** How signing in stands. Several things may cover the form at once. */
interface Standing {
  isBusy: boolean;
  /** The next attempt needs a solved captcha. */
  isCaptchaRequired: boolean;
  isOffline: boolean;
  /** The last call got no answer. */
  isUnreachable: boolean;
  /** The back end is down, and asked every few seconds whether it is back. */
  isUnavailable: boolean;
  error?: string;
  card?: MessageCardInfo;
}

const atStart: Standing = {
  isBusy: false,
  isCaptchaRequired: false,
  isOffline: false,
  isUnreachable: false,
  isUnavailable: false,
};

const change = (standing: Standing, news: Partial<Standing>): Standing => ({ ...standing, ...news });

/** At the back end one phone at a time may sign a customer in with biometrics. */
async function leaveOtherPhone() {
  if (await optOutOfBiometric()) await forgetEnrollment();
}

/** Signing in, with a password or without: from the press to the next page, or to what the customer can do now. */
export function useLogin(navigation: Navigation) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const [standing, tell] = useReducer(change, atStart);
  const biometrics = useBiometrics();
  /** The last attempt, with what the form sent. A biometric one has no form. */
  const attempt = useRef<{ form?: LoginValues }>({});
  const texts: Dynamic = useSelector(
    ({ aemUser }: RootState) => aemUser.loginModule.data?.[GET_LOGIN_MODULE_CONTENT],
  );
  const tooManyRequests = useConfigJs((config) => config.tooManyRequestsErrorMessage);
  const logs = LogsManager.getInstance();
  const { later, cancelLater } = useLater();

  const isCaptchaDemanded = useRef(false);
  const sendCaptchaQuestion = useAsk(captchaRequest, {
    onSuccess: () => tell({ isCaptchaRequired: isCaptchaDemanded.current, isUnavailable: false }),
    onFailure: (record) =>
      tell({
        ...(isCaptchaMissing(record) && { isCaptchaRequired: true }),
        ...(!isServerError(record) && { isUnavailable: false }),
      }),
  });
  const askForCaptcha = () => {
    isCaptchaDemanded.current = false;
    sendCaptchaQuestion();
  };
  useEffect(() => {
    askForCaptcha();
    const config = ConfigManager.getInstance();
    if (!config.isConfigContentAvailable()) config.initRemoteConfigs().catch(() => undefined);
  }, []);
  useEffect(() => {
    if (!standing.isUnavailable) return;
    const timer = setInterval(() => askForCaptcha(), TIME_INTERVAL_15);
    return () => clearInterval(timer);
  }, [standing.isUnavailable]);

  /** Tells what covers the form after a failure, and asks whether the next attempt needs a captcha. */
  const takeFailure = (failure: Failure, news: Partial<Standing> = {}) => {
    const [isUnreachable, isUnavailable] = [failure.kind === 'noAnswer', isServerError(failure)];
    tell({ isBusy: false, isUnreachable, ...(isUnavailable && { isUnavailable }), ...news });
    if (isCaptchaMissing(failure)) {
      tell({ isCaptchaRequired: true });
      // An older answer that is still on its way would take the captcha from under the customer's hands.
      isCaptchaDemanded.current = true;
    } else if (!isUnreachable && !isUnavailable) askForCaptcha();
  };

  const cardWith = (messageText: string): MessageCardInfo => ({
    cardType: ESIMessageCardType.ERROR,
    messageText,
  });

  useHardwareBack(() => true, standing.isBusy);
  useEffect(() => abandonSignIn, []);

  const finish = async (account: SignedInAccount, email: string) => {
    attempt.current = {};
    const openNextPage = await updateLoginData(account, email);
    tell({
      isBusy: false,
      ...(!openNextPage && { card: cardWith(getErrorMessageFromResponse({}, texts?.loginErrorMessages)) }),
    });
    openNextPage?.(navigation);
  };

  const login = useAsk(loginRequest, {
    async onSuccess({ data, payload }) {
      cancelLater();
      tell({ isBusy: true, isUnreachable: false });
      const account = data.authenticateUserSPS as SignedInAccount;
      const { crmId, jwtToken } = account;
      logs.logLogin(true, false, undefined, undefined, { captcha: payload.captcha });
      if (account.enrollmentStatus === 'enrolled' && !(await isEnrolledHere())) {
        // Has to come first: the next page may offer to enrol this phone in the other one's place.
        await inTime(leaveOtherPhone(), HALF_SECOND_DELAY, () => undefined);
      }
      // A phone that stays unknown is tried again at the next sign-in.
      if (crmId) SecureEnclaveService.attestDevice(crmId, false, jwtToken).catch(() => undefined);
      finish(account, payload.email || account.email);
    },
    onFailure(record) {
      cancelLater();
      const { code, message, payload } = record;
      logs.logLogin(false, false, code, biometrics.biometricType, { captcha: payload.captcha });
      logs.logErrorPopup(
        code === ERROR_TYPES.INVALID ? ERROR_TYPES.USER_ERROR : ERROR_TYPES.SYSTEM_ERROR,
        code,
        message,
      );
      const text = getErrorMessageFromResponse(record, texts?.loginErrorMessages);
      takeFailure(record, isServerError(record) ? {} : { error: text, card: cardWith(text) });
      if (String(message).includes(PASSWORD_RESET_REQUIRED)) {
        moveTo(navigation, 'navigate', ScreenMap.ResetPasswordScreen, { showMigrateToWSO2: true });
      }
    },
  });

  const startWaiting = () => {
    tell({ isBusy: true });
    later(LOGIN_PATIENCE, () => tell({ isBusy: false, isUnreachable: true }));
  };

  const send = ({ txtUsername, txtPassword, recaptchaCode }: LoginValues) => {
    Keyboard.dismiss();
    startWaiting();
    login({
      email: txtUsername,
      password: txtPassword,
      captcha: recaptchaCode,
      localAuthentication: false,
    });
  };

  const submitForm = async (values: LoginValues) => {
    attempt.current = { form: values };
    tell({ isBusy: true });
    if (await isInternetAvailable()) send(values);
    else tell({ isBusy: false, isOffline: true });
  };

  const onlyPassword = (): string =>
    texts?.securitySettings?.biometricFailErrorWithoutRetry || t('loginChangedLately');

  /** What a failed biometric attempt is answered with; nothing where a screen of its own says it. */
  const alertFor = (failure: Failure): string | undefined => {
    if (failure.code === INVALID_IDENTITY) return onlyPassword();
    if (failure.kind === 'noAnswer' || isServerError(failure)) return undefined;
    const isTooMuch = failure.kind === 'tooMany' || failure.code === ERROR_CODES.CAPTCHA_REQUIRED;
    const text = isTooMuch
      ? tooManyRequests
      : getErrorMessageFromResponse(failure, texts?.loginErrorMessages) ||
        texts?.securitySettings?.biometricFailErrorWithRetry;
    return text || t('biometricLoginFailed');
  };

  const signInWithBiometrics = async (crmId: string | null | undefined) => {
    const own = {};
    attempt.current = own;
    if (!(await isInternetAvailable())) {
      tell({ isOffline: true });
      showDialog(t('errorInYourConnection'));
      return;
    }
    startWaiting();
    const { data, error = {} } = await biometrics.loginWithBiometric(crmId);
    // The customer has seen that nothing came, and is trying something else.
    if (!data && attempt.current !== own) return;
    cancelLater();
    if (data) return finish(data, data.email ?? '');
    takeFailure(error);
    if (error.code === INVALID_IDENTITY) biometrics.handleShowBiometricLogin(false);
    const text = alertFor(error);
    if (text) showDialog(text);
  };

  /** After a prompt that gave no id: it may be gone, and not only held back. */
  const askForPassword = async () => {
    if (await isEnrolledHere()) return;
    biometrics.handleShowBiometricLogin(false);
    showDialog(onlyPassword());
  };

  return {
    ...standing,
    texts,
    biometricType: biometrics.biometricType,
    isBiometricsOffered: biometrics.showBiometricLogin,
    submitForm,
    pressBiometrics: () =>
      biometrics.triggerBiometricPrompt(
        ({ userIdSecureValue }) => signInWithBiometrics(userIdSecureValue),
        askForPassword,
        { userIdSecureKey: STORAGE_KEYS.USER_CRM_ID },
      ),
    clearCard: () => tell({ card: undefined }),
    /** Sends the last form once more. */
    async tryAgain() {
      dispatch(fetchLoginModuleContentRequest());
      if (!(await isInternetAvailable())) return tell({ isOffline: true });
      tell({ isOffline: false, isUnreachable: false });
      const { form } = attempt.current;
      attempt.current = { form };
      if (form) send(form);
    },
  };
}
