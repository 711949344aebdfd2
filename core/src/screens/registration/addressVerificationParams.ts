/** A block of the caller's page, which holds the texts of the code screen. */
type Texts = object;

/** What the code protects. A caller fills one group. */
export interface AddressVerificationRouteParams {
  /* The day on which a contract can end. */
  fromDashboardScreen?: boolean;
  aemContractContent?: Texts;
  flow?: string;

  /* The postal address, or by `flowType` the setting of the usage history. */
  isAddressChangeFlow?: boolean;
  flowType?: string;
  /** Called once the screen has closed. */
  callBackAddressOptVerified?(): void;

  /* The e-mail address. */
  isEmailChangeFlow?: boolean;
  aemProfileVerifyContent?: Texts;

  /* The PUK. */
  fromManageScreen?: boolean;

  /* A replacement SIM. */
  fromSimSwapScreen?: boolean;
  aemSimSwapScreenContent?: Texts;
  /** Called just before the screen closes. */
  callBackOTPVerified?(): void;

  /** The number that it is about, where that need not be the selected one. */
  msisdn?: string;
}

declare module '@/navigation/moveTo' {
  interface RouteParams {
    AddressVerificationScreen: AddressVerificationRouteParams;
  }
}
