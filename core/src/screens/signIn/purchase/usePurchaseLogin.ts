import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { LogsManager } from '@/analytics/LogsManager';
import { Config } from '@/common/config/config';
import { ESIMessageCardType } from '@/common/enums/display';
import { ERROR_TYPES } from '@/common/enums/errors';
import { type Failure, failureText } from '@/common/errors/failureText';
import { tellFailure } from '@/common/errors/toasts';
import { isStringNotEmpty } from '@/common/format/values';
import { useLater } from '@/common/hooks/timers';
import { abandonSignIn } from '@/gateway/graphql/client';
import type { SignedInAccount } from '@/gateway/graphql/documents/session';
import { updateGuestLogin } from '@/gateway/store/oldActions';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { navigationRef } from '@/navigation/navigationRef';
import { ScreenMap } from '@/navigation/routes';
import { useHardwareBack } from '@/platform/screen/hardwareBack';
import { LOGIN_PATIENCE } from '@/screens/signIn/login/loginFailure';
import type { LoginValues, MessageCardInfo } from '@/screens/signIn/login/UserLogin';
import { guestLoginRequest, loginRequest } from '@/state/apiUser';
import { useAsk } from '@/state/requests/useAsk';
import { clearAllTempUserDetails, customer } from '@/state/user/customer';
import { changeCountry } from '@/state/user/place';
import { continueAsGuest, continuePurchase, type PurchaseLoginParams } from './continuePurchase';
import type { GuestValues } from './GuestForm';

/** What the gateway says of a number that may buy without an account. */
const ACCEPTED = 'is a valid';

/** Nobody is signed in yet whose session could have ended. */
const asRefusal = (failure: Failure): Failure =>
  failure.kind === 'signedOut' ? { ...failure, kind: 'refused' } : failure;

const overTabs: Navigation = { getState: navigationRef.getRootState, dispatch: navigationRef.dispatch };

/** Signing in in the middle of a purchase, or going on without an account, up to the page where it goes on. */
export function usePurchaseLogin(navigation: Navigation, params: PurchaseLoginParams) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const [isBusy, setBusy] = useState(false);
  const [card, setCard] = useState<MessageCardInfo>();
  const logs = LogsManager.getInstance();
  const { later, cancelLater } = useLater();
  const [guest, setGuest] = useState<GuestValues>();

  // Whoever left now would be signed in at the back end, and a guest in the app.
  useHardwareBack(() => true, isBusy);
  useEffect(() => abandonSignIn, []);

  const showError = (messageText: string) => setCard({ cardType: ESIMessageCardType.ERROR, messageText });

  const startWaiting = () => {
    setBusy(true);
    later(LOGIN_PATIENCE, () => {
      setBusy(false);
      showError(failureText({ kind: 'noAnswer' }));
    });
  };

  const takeAccount = async ({ crmId, msisdn, country }: SignedInAccount, emailId: string) => {
    const phone = msisdn?.[0];
    dispatch(updateGuestLogin());
    if (country && country !== Config.countryCode) await changeCountry(country);
    logs.logUserCRMID(crmId);
    logs.logUserProperties({ emailId, phone, crmId });

    if (msisdn && !phone) return showError(t('somethingWentWrong'));
    customer.signedIn({ email: emailId, crmId, msisdn });
    if (msisdn) return continuePurchase(navigation, emailId, params);
    // The customer's first tab takes the place of the guest's now, and doesn't have this page.
    moveTo(overTabs, 'push', ScreenMap.VerifyPhone, { email: emailId, hideCountryLogout: true });
  };

  const login = useAsk(loginRequest, {
    onSuccess({ data, payload }) {
      cancelLater();
      setBusy(true);
      takeAccount(data.authenticateUserSPS as SignedInAccount, payload.email).finally(() => setBusy(false));
    },
    onFailure(failure) {
      // They have gone on without their account.
      if (guest) return;
      cancelLater();
      setBusy(false);
      showError(failureText(asRefusal(failure)));
      logs.logErrorPopup(ERROR_TYPES.SYSTEM_ERROR, failure.code, failure.message);
    },
  });

  const guestLogin = useAsk(guestLoginRequest, {
    async onSuccess({ data }) {
      cancelLater();
      const answer = String(data?.validateGuestLogin ?? '');
      if (guest && answer.includes(ACCEPTED)) {
        dispatch(updateGuestLogin(true));
        clearAllTempUserDetails();
        await continueAsGuest(navigation, { msisdn: guest.txtMobile, emailId: guest.txtEmail });
      } else tellFailure({ message: answer });
      setBusy(false);
    },
    onFailure(failure) {
      cancelLater();
      setBusy(false);
      tellFailure(asRefusal(failure));
    },
  });

  return {
    isBusy,
    card,
    clearCard: () => setCard(undefined),
    submitLogin({ txtUsername: email, txtPassword: password, recaptchaCode: captcha }: LoginValues) {
      if (!isStringNotEmpty(email) || !isStringNotEmpty(password)) return;
      setGuest(undefined);
      startWaiting();
      login({ email, password, captcha });
    },
    submitGuest(values: GuestValues) {
      abandonSignIn();
      setGuest(values);
      startWaiting();
      guestLogin({ msisdn: values.txtMobile, country: Config.countryCode });
    },
  };
}
