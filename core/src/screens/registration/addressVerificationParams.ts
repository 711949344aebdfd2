/** A block of the caller's page, which holds the texts of the code screen. */
type Texts = object;

/** What the code protects. A caller fills one group, and opens the screen with `verifyByCode`. */
export interface AddressVerificationRouteParams {
  /*
   * The day on which a contract can end. The caller has sent the text message, and hears
   * `CONTRACT_INFO_OTP_VERIFIED` once the screen has closed.
   */
  fromDashboardScreen?: boolean;
  aemContractContent?: Texts;
  flow?: string;

  /* The postal address, or by `flowType` the setting of the usage history. The screen sends the text message. */
  isAddressChangeFlow?: boolean;
  flowType?: string;
  /** Called once the screen has closed. */
  callBackAddressOptVerified?(): void;

  /*
   * The e-mail address. The caller has sent the e-mail, and hears `CHANGE_EMAIL_OTP_VERIFIED` once the screen has
   * closed.
   */
  isEmailChangeFlow?: boolean;
  aemProfileVerifyContent?: Texts;

  /* The PUK. The caller has sent the e-mail; SIM management then opens with `pukMsisdn` and `pukCode`. */
  fromManageScreen?: boolean;

  /* A replacement SIM. The caller has sent the e-mail. */
  fromSimSwapScreen?: boolean;
  aemSimSwapScreenContent?: Texts;
  /** Called just before the screen closes. */
  callBackOTPVerified?(): void;

  /** The number that it is about, where that need not be the selected one: PUK, e-mail address, usage history. */
  msisdn?: string;
}

declare module '@/navigation/moveTo' {
  interface RouteParams {
    AddressVerificationScreen: AddressVerificationRouteParams;
  }
}
