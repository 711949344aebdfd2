/** The block of the page of the saved methods. */
export interface MethodsContent {
  paymentMethodsLabel?: string;
  defaultPaymentLabel?: string;
  otherSavedPaymentMethodLabel?: string;
  preferredPaymentLabel?: string;
  preferredPaymentDesc?: string;
  howItWorksLabel?: string;
  howItWorksDesc?: string;

  /* The rows. */
  /** "new" gives the cards of prepaid customers their compact design. */
  appVersion?: string;
  defaultLabel?: string;
  applePayLabel?: string;
  expiryLabel?: string;
  expiredLabel?: string;
  savedCreditOrDebitCardLabel?: string;
  setDefaultLabel?: string;
  deleteLabel?: string;
  removeDefaultLabel?: string;
  /** With it, the default method is only taken off that role, after a question. */
  defaultPaymentRemovalAlert?: {
    title?: string;
    message?: string;
    confirmButtonText?: string;
    cancelButtonText?: string;
  };

  /* The kinds of methods. */
  creditOrDeditCardLabel?: string;
  payWithPaypalLabel?: string;
  sofortLabel?: string;
  klarnaLabel?: string;
  sepaCardLabel?: string;
  idealCardLabel?: string;
  /** Hides Sofort, whatever its name says. */
  hideKlarnaPay?: boolean;
  hideKlarnaPayNow?: boolean;

  /* Another account for the bills. */
  changePostpaidPaymentMethodEnabled?: string[];
  changeBankAccount?: { title?: string; message?: string; underVerificationMessage?: string };
  modals?: { changeBankAccountModal?: ChangeAccountContent };
}

interface ChangeAccountContent {
  title?: string;
  description?: string;
  image?: { src?: string };
  button?: { label?: string };
  cancelButton?: { label?: string };
  checkbox?: { text?: string };
  errorMessages?: { sameIbanError?: string };
  /** The pages that tell how it went. */
  redirects?: { success?: string; error?: string };
}

export interface AlertContent {
  /** "prepaid", "postpaid". */
  showUserType?: string[];
  /** HTML. */
  warningMessage?: string;
}

export interface DisclaimerContent {
  title?: string;
  description?: string;
  titleColor?: string;
  descriptionColor?: string;
  button?: { text?: string; link?: string; appNavigationType?: string; textColor?: string; bgColor?: string };
}
