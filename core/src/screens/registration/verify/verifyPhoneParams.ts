import type { LoginFlowIdentifier } from '@/common/enums/journeys';

export interface VerifyPhoneRouteParams {
  email?: string;
  /** The number's country, which then can't be changed. */
  currentCountry?: string | null;
  /** The first choice of the country list: a country, or the index of its row. */
  defaultCountry?: string | number | null;
  hideCountryLogout?: boolean;
  /** A first link: the device is attested after it, and biometrics are offered. */
  flow?: typeof LoginFlowIdentifier.REGISTRATION | typeof LoginFlowIdentifier.LOGIN_WITHOUT_MSISDN;
  /** The caller has sent a code to `mobileNumber` already. */
  showVerify?: boolean;
  mobileNumber?: string;
  /** The customer may go back to the caller. */
  showCrossButton?: boolean;
  /** A contract is being ordered: the checkout follows. */
  fromPostpaid?: boolean;
}

declare module '@/navigation/moveTo' {
  interface RouteParams {
    VerifyPhone: VerifyPhoneRouteParams;
  }
}
