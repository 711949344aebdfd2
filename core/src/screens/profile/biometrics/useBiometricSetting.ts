import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { LogsManager } from '@/analytics/LogsManager';
import { GET_LOGIN_MODULE_CONTENT } from '@/common/constants/contentTypes';
import { ERROR_CODES } from '@/common/constants/errorCodes';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { ERROR_TYPES } from '@/common/enums/errors';
import { type Failure, failureText } from '@/common/errors/failureText';
import { tellFailure } from '@/common/errors/toasts';
import { openBiometricSettings } from '@/common/links/phone';
import { getState, type RootState } from '@/common/store/stateAccess';
import type { BiometricTexts } from '@/components/cards/BiometricParts';
import { useAfterClosing } from '@/components/modal/useAfterClosing';
import { useConfigJs } from '@/content/configJs';
import type { SignedInAccount } from '@/gateway/graphql/documents/session';
import { forgetEnrollment, isEnrolledHere, keepEnrollment } from '@/screens/signIn/device/enrollment';
import { tellEnrollmentFailure } from '@/screens/signIn/device/enrollmentFailure';
import { SecureEnclaveService } from '@/screens/signIn/device/SecureEnclaveService';
import { useBiometrics } from '@/screens/signIn/device/useBiometrics';
import { loginRequest, optOutOfLocalAuthenticationRequest } from '@/state/apiUser';
import { useSubmit } from '@/state/requests/useSubmit';
import { customer } from '@/state/user/customer';
import { useBusy, useProfile } from '../page/ProfileContext';
import { checkIsBiometricAllowed, checkUserBiometricEnrollment } from './biometricStanding';

/** What the security section reads of the profile's block, beside the texts of its two pop-ups. */
export type SecurityContent = BiometricTexts & {
  securitySettings?: Partial<
    Record<'title' | 'faceIDDescription' | 'touchDescription' | 'invalidPasswordErrorMessage', string>
  >;
};

/** Biometric login on this phone: on by password and the system's prompt, off after a question. */
export function useBiometricSetting() {
  const { profileContent, biometricEnabled, setBiometricEnabled } = useProfile<SecurityContent>();
  const user = useSelector(({ oldReducer }: RootState) => oldReducer.userDetails);
  const tooManyRequests = useConfigJs((config) => config.tooManyRequestsErrorMessage);
  const biometrics = useBiometrics();
  const isFocused = useIsFocused();
  const { afterClosing, onDismiss } = useAfterClosing();
  const [biometricAllowed, setBiometricAllowed] = useState(false);
  const [popUp, setPopUp] = useState<'enable' | 'deactivate'>();
  const [biometricPasswordError, setBiometricPasswordError] = useState('');
  const [isWorking, setWorking] = useState(false);
  const closePopUp = () => setPopUp(undefined);

  // The profile in another tab may have switched meanwhile.
  useEffect(() => {
    if (!isFocused) return;
    let isLatest = true;
    const look = async () => {
      const isEnrolled = await checkUserBiometricEnrollment(user?.enrollmentStatus);
      if (isLatest) setBiometricEnabled(isEnrolled);
      const isAllowed = await checkIsBiometricAllowed(isEnrolled);
      if (isLatest) setBiometricAllowed(isAllowed);
    };
    look().catch(() => undefined);
    return () => {
      isLatest = false;
    };
  }, [isFocused, biometricEnabled, user?.enrollmentStatus]);

  const bioPromptSuccessCallback = async () => {
    const crmId = user?.crmId ?? '';
    setWorking(true);
    const { enrollmentSuccess, error } = await biometrics.enrollWithBiometric(crmId);
    if (enrollmentSuccess) await keepEnrollment(STORAGE_KEYS.NEW_BIOMETRIC_REGISTRATION_PROFILE);
    setWorking(false);
    const { aemUser, oldReducer } = getState();
    if (!enrollmentSuccess) {
      tellEnrollmentFailure(error, aemUser.loginModule.data?.[GET_LOGIN_MODULE_CONTENT]?.loginErrorMessages);
    } else if (oldReducer.userDetails?.crmId === crmId) {
      customer.biometricsEnrolled();
      setBiometricEnabled(true);
    }
  };

  const triggerBiometricOnAuthentication = async ({ crmId, jwtToken, enrollmentStatus }: SignedInAccount) => {
    setWorking(true);
    // At the back end one phone at a time may log a customer in.
    if (enrollmentStatus === 'enrolled' && !(await isEnrolledHere())) await biometrics.optOutOfBiometric();
    await SecureEnclaveService.storeJwtToken(crmId, jwtToken);
    const sensor = await biometrics.checkBiometricAvailability().catch(() => ({ available: false }));
    setWorking(false);
    if (biometrics.biometricType && !sensor.available) openBiometricSettings();
    else biometrics.triggerBiometricPrompt(bioPromptSuccessCallback);
  };

  /** Only a password that was judged is called wrong. */
  const reasonOf = ({ kind, code }: Failure) => {
    if (kind === 'tooMany' || code === ERROR_CODES.CAPTCHA_REQUIRED) return tooManyRequests;
    return kind === 'refused' ? profileContent.securitySettings?.invalidPasswordErrorMessage : undefined;
  };
  const passwordCheck = useSubmit(loginRequest, {
    onSuccess({ data }) {
      // Who has closed the pop-up meanwhile no longer wants it.
      if (popUp !== 'enable') return;
      afterClosing(() => triggerBiometricOnAuthentication(data.authenticateUserSPS as SignedInAccount));
      closePopUp();
    },
    onFailure(failure) {
      const { kind, code, message } = failure;
      setBiometricPasswordError(failureText({ kind }, reasonOf(failure)));
      LogsManager.getInstance().logErrorPopup(ERROR_TYPES.SYSTEM_ERROR, code, message);
    },
  });

  const optOut = useSubmit(optOutOfLocalAuthenticationRequest, {
    async onSuccess() {
      await forgetEnrollment();
      setBiometricEnabled(false);
    },
    onFailure: tellFailure,
  });
  useBusy(isWorking || optOut.isSending);

  return {
    biometricType: biometrics.biometricType,
    biometricAllowed,
    popUp,
    closePopUp,
    onDismiss,
    biometricPasswordError,
    setBiometricPasswordError,
    isCheckingPassword: passwordCheck.isSending,

    pressSwitch() {
      setBiometricPasswordError('');
      setPopUp(biometricEnabled ? 'deactivate' : 'enable');
    },
    registerUserForBiometrics(password: string) {
      if (!user?.emailId || !password) return;
      passwordCheck.submit({ email: user.emailId, password, captcha: '', localAuthentication: false });
    },
    switchOff() {
      closePopUp();
      optOut.submit();
    },
  };
}
