import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { isInternetAvailable } from '@/common/device/retries';
import { useLater } from '@/common/hooks/timers';
import { useOnLeave } from '@/common/hooks/useOnLeave';
import { openBiometricSettings } from '@/common/links/phone';
import { KeychainManager } from '@/common/storage/KeychainManager';
import { inKeyValueStore } from '@/common/storage/stored';
import type { RootState } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';
import type { ScreenProps } from '@/navigation/moveTo';
import { appState, onAppStateChange } from '@/platform/device/appState';
import { continueContractOrder, isOrderingContract } from '@/screens/signIn/contractOrder';
import { keepEnrollment } from '@/screens/signIn/device/enrollment';
import { tellEnrollmentFailure } from '@/screens/signIn/device/enrollmentFailure';
import { useBiometrics } from '@/screens/signIn/device/useBiometrics';
import { openDashboard } from '@/screens/signIn/login/completeLogin';
import { recogniseVisitor } from '@/screens/signIn/start/visitor';

declare module '@/navigation/moveTo' {
  interface RouteParams {
    /** `onPlanSelected` is the contract that was chosen before the sign-in. */
    BiometricEnrollmentScreen: { onPlanSelected?: Dynamic };
  }
}

/** After the app is back, the phone takes so long to know of a sensor that was set up meanwhile. */
const UNTIL_SENSOR_KNOWN = 1500;

/** What the two answers to the offer do. `errorTexts` go by the back end's code. */
export function useEnrollmentOffer(
  { navigation, route }: ScreenProps<'BiometricEnrollmentScreen'>,
  errorTexts: Record<string, string> | undefined,
) {
  const store = useStore<RootState>();
  const { biometricType, ...biometrics } = useBiometrics();
  const [isEnrolling, setEnrolling] = useState(false);
  /** The press that found the phone offline. */
  const [waiting, setWaiting] = useState<'enableFaceId' | 'later'>();
  /** From the system's question to the end of the enrolment. */
  const isAtWork = useRef(false);
  const { later, cancelLater } = useLater();

  async function toDashboard() {
    await inKeyValueStore.write(STORAGE_KEYS.IS_USER_LOGIN, 'true');
    openDashboard(navigation);
  }

  /** Whoever was ordering a contract goes on with it. */
  async function navigateAsPerCurrentFlow() {
    const { isKnown } = await recogniseVisitor();
    if (isKnown && isOrderingContract()) continueContractOrder(navigation, route.params?.onPlanSelected);
    else await toDashboard();
  }

  async function bioPromptSuccessCallback() {
    const crmId = store.getState().oldReducer.userDetails?.crmId ?? '';
    setEnrolling(true);
    const { enrollmentSuccess, error } = await biometrics.enrollWithBiometric(crmId);
    if (enrollmentSuccess) {
      await keepEnrollment(STORAGE_KEYS.NEW_BIOMETRIC_REGISTRATION);
      await navigateAsPerCurrentFlow();
    } else tellEnrollmentFailure(error, errorTexts);
    setEnrolling(false);
    isAtWork.current = false;
  }

  function prompt() {
    if (isAtWork.current || !navigation.isFocused()) return;
    isAtWork.current = true;
    cancelLater();
    biometrics.triggerBiometricPrompt(bioPromptSuccessCallback, () => {
      isAtWork.current = false;
    });
  }

  async function isOnlineFor(press: typeof waiting) {
    const isOnline = await isInternetAvailable();
    setWaiting(isOnline ? undefined : press);
    return isOnline;
  }

  async function onPressEnableFaceId() {
    if (!(await isOnlineFor('enableFaceId'))) return;
    const { available } = await biometrics.checkBiometricAvailability();
    if (available) prompt();
    else openBiometricSettings();
  }

  async function onPressLater() {
    if (isAtWork.current) return;
    cancelLater();
    KeychainManager.getInstance().setItem(STORAGE_KEYS.LAST_BIOMETRIC_SKIPPED_TIMESTAMP, String(Date.now()));
    if (await isOnlineFor('later')) await toDashboard();
  }

  // Whoever comes back may have set the sensor up in the phone's settings.
  const onReturn = useEffectEvent(() =>
    later(UNTIL_SENSOR_KNOWN, async () => {
      const { available } = await biometrics.checkBiometricAvailability();
      if (available || !biometricType) prompt();
    }),
  );
  useEffect(() => {
    // On some phones the system's question itself sends the app to the background.
    let hasLeft = appState() === 'background';
    return onAppStateChange((state) => {
      if (hasLeft && state === 'active') onReturn();
      hasLeft = state === 'background' && !isAtWork.current;
    });
  }, []);
  useOnLeave(cancelLater);

  return {
    biometricType,
    isEnrolling,
    isOffline: waiting !== undefined,
    onPressEnableFaceId,
    onPressLater,
    onPressRetry: waiting === 'enableFaceId' ? onPressEnableFaceId : onPressLater,
  };
}
