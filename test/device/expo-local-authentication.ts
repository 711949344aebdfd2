import { phone } from './_phone';

export enum AuthenticationType {
  FINGERPRINT = 1,
  FACIAL_RECOGNITION = 2,
}

export enum SecurityLevel {
  BIOMETRIC_WEAK = 2,
  BIOMETRIC_STRONG = 3,
}

export const hasHardwareAsync = async () => true;
export const isEnrolledAsync = async () => true;
export const getEnrolledLevelAsync = async () =>
  phone.isFaceTrusted ? SecurityLevel.BIOMETRIC_STRONG : SecurityLevel.BIOMETRIC_WEAK;
export const supportedAuthenticationTypesAsync = async () => [AuthenticationType.FINGERPRINT];
export const authenticateAsync = async () =>
  phone.user.passesBiometrics ? { success: true } : { success: false, error: 'user_cancel' };
