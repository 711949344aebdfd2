import type { RemovalTexts } from './lines/CancelationModal';
import type { LineTexts } from './lines/lineTexts';

interface Cta {
  text?: string;
}

/** Asks whoever has only a free SIM in the basket to add a plan. */
interface ChoosePlan {
  title?: string;
  esimTitle?: string;
  cta?: Cta & {
    link?: string;
    appNavigationType?: string;
    bgColor?: string;
    borderColor?: string;
    textColor?: string;
  };
}

interface DuplicateWarningTexts {
  enabled?: boolean;
  timeWindowHours?: number;
  title?: string;
  /** HTML; "{0}" stands for the hours. */
  description?: string;
  icon?: string;
  continueCta?: Cta;
  cancelCta?: Cta;
}

interface CallCreditTexts {
  CCPaymentButtonLabel?: string;
  CCPopupHeading?: string;
  CCInsufficientBalancePopupDescription?: string;
  CCPostpaidBundleExistErrorDescription?: string;
  CCPromoAppliedPopupDescription?: string;
  CCInsufficientBalancePopupManageButtonLabel?: string;
  CCInsufficientBalancePopupBackButtonLabel?: string;
}

/** The checkout's page and the German contract's page both may name the fee. */
export interface FeeTexts {
  yourOrderOneTimeActivationFeeLabel?: string;
  yourOrderOneTimeActivationFeeValue?: string;
}

/** The order-details block of the checkout's page. */
export interface CheckoutTexts extends FeeTexts, LineTexts, RemovalTexts {
  // The buyer
  mobileNumberLabel?: string;
  personalDetailsLabel?: string;
  esimConfigs?: LineTexts['esimConfigs'] & { personalDetailsLabel?: string };
  nameLabel?: string;
  emailLabel?: string;
  shippingAddressLabel?: string;
  editLabel?: string;

  // The lines
  selectedProductLabel?: string;
  choosePlan?: ChoosePlan;
  freeESIMLabel?: string;
  overriddenPlanNameForFreeSim?: string;
  simSwapLabel?: string;
  simTypeLabel?: string;

  // Prices
  /** "{0}" stands for the discount, "{1}" for the months that it lasts. */
  expiredPromotionLabel?: string;
  percentageOffForLabel?: string;
  monthsOnLabel?: string;
  yourOrderPromotionFeeLabel?: string;
  yourOrderPromotionExpirationLabel?: string;
  grandTotalLabel?: string;

  // Ordering; the first two are HTML
  consentLabel?: string;
  termsAndConditionsLabel?: string;
  freeOrderLabel?: string;
  ctaContinueLabel?: string;
  paymentButtonLabel?: string;
  contractSummary?: string;
  contractSummaryPdfRootPath?: string;
  payWithNextInvoice?: { enabled?: boolean; button?: { label?: string }; alert?: Cta };
  duplicatePurchaseWarningModel?: DuplicateWarningTexts;
  callCreditFields?: CallCreditTexts;
}
