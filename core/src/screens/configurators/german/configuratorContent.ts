import type { RecommendedProducts } from '@/common/purchase/planLists';

/** Which offers a list starts with, and the words of the button that shows the others. */
export interface ShortlistContent {
  recommendedProducts?: RecommendedProducts;
  expandButton?: { moreText?: string; lessText?: string };
}

/** The block for a new contract and a change of plan. The page of a renewal may carry it too. */
export interface PostpaidBlock extends ShortlistContent {
  // The running plan
  currentPlanLabel?: string;
  dataGBLabel?: string;
  monthDurationLabel?: string;
  /** HTML, with "{nationalSms}", "{internationalMins}" and "{nationalMins}". */
  durationMinutesLabel?: string;

  // Length and volume
  durationLabel?: string;
  extraboltOnDescriptionLabel?: string;
  /** `label2` tells the length: it holds "1 " or "24 ". */
  durationRadioLabelList?: { label1?: string; label2?: string }[];
  dataVolumeLabel?: string;
  dataVolumeDescriptionLabel?: string;
  /** With "{internationalMins}". */
  dataVolumeRadioLabel?: string;

  // The sheet
  moreDetailsLabel?: string;
  contractPeriodPopupHeading?: string;
  contractPeriodPopupInfo?: string;
  dataVolumePopupHeading?: string;
  dataVolumePopupInfo?: string;
  productInformationLabel?: string;
  popupCloseLabel?: string;
  popupDownloadLabel?: string;

  // The order
  yourOrderLabel?: string;
  yourOrdersimPlanLabel?: string;
  yourOrderContractdurationLabel?: string;
  yourOrderOneMonthLabel?: string;
  yourOrderTwentyFourMonthsLabel?: string;
  yourOrderDataLabel?: string;
  yourOrderInternationalMinLabel?: string;
  yourOrderMinutesInGermany?: string;
  yourOrderMinutesInGermanyValue?: string;
  yourOrderPerMonthOrderTotalLabel?: string;
  yourOrderOneTimeActivationFeeLabel?: string;
  yourOrderOneTimeActivationFeeValue?: string;
  totalPriceLabel?: string;
  orderNowLabel?: string;
  switchCtaLabel?: string;

  // The question before a change
  changePlanHeading?: string;
  /** HTML, with "{0}" for the running plan and "{1}" for the new one. */
  changePlanSubHeading?: string;
  changePlanCheckboxBottom?: string;
  changePlanContractSummaryCheckbox?: string;
  contractSummaryPdfRootPath?: string;
  changePlanConfirmLabel?: string;
  changePlanCancelLabel?: string;
  /** The page of the result. */
  changePlanSuccessCta?: string;
}
