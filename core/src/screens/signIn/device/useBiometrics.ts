import { useEffect, useState } from 'react';
import { readAgain } from '@/common/device/retries';
import { useOnePress } from '@/common/hooks/onePress';
import { isBiometricEnabledForAuthenticate } from '@/common/remote/biometricGates';
import {
  BiometricService,
  type BiometricType,
  type PromptOptions,
  type PromptResult,
} from './BiometricService';
import { enrollWithBiometric, loginWithBiometric, optOutOfBiometric } from './biometricSignIn';
import { deactivateUserBiometric, isEnrolledHere, triggerOldKeysCleanup } from './enrollment';

/** What a screen that offers biometrics knows of the phone, as it was when the screen opened, and can do with it. */
export function useBiometrics() {
  const [biometricType, setType] = useState<BiometricType>('');
  const [isUserRegisteredForBiometric, setRegistered] = useState(false);
  const [isBiometricAvailable, setAvailable] = useState(false);
  const [showBiometricLogin, setLoginShown] = useState(false);
  const [, run] = useOnePress();

  useEffect(() => {
    BiometricService.getBiometricType().then(setType, () => undefined);
    isEnrolledHere().then(setRegistered);
    BiometricService.isBiometricSensorAvailable().then(
      ({ available }) => setAvailable(available),
      () => undefined,
    );
  }, []);

  useEffect(() => {
    if (!isUserRegisteredForBiometric || !isBiometricAvailable) return setLoginShown(false);
    let isThere = true;
    // The settings may be on their way.
    readAgain(() => isBiometricEnabledForAuthenticate() || undefined).then((isEnabled) => {
      if (isThere) setLoginShown(Boolean(isEnabled));
    });
    return () => {
      isThere = false;
    };
  }, [isUserRegisteredForBiometric, isBiometricAvailable]);

  return {
    biometricType,
    isUserRegisteredForBiometric,
    isBiometricAvailable,
    showBiometricLogin,
    handleShowBiometricLogin: (value: unknown) => setLoginShown(Boolean(value)),

    async triggerBiometricPrompt(
      onSuccess: (result: PromptResult) => void = () => {},
      onFailure: (error: unknown) => void = () => {},
      options?: PromptOptions,
    ): Promise<void> {
      const result = await run(() =>
        BiometricService.promptBiometricVerification(`Confirm ${biometricType}`, options),
      );
      if (result?.success) onSuccess(result);
      else if (result) onFailure(result.error);
    },
    loginWithBiometric: (crmId?: string | null) => loginWithBiometric(crmId, biometricType),
    enrollWithBiometric,
    optOutOfBiometric,
    triggerOldKeysCleanup,
    deactivateUserBiometric,
    checkBiometricAvailability: BiometricService.isBiometricSensorAvailable,
  };
}
