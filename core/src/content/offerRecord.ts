/** In pounds, euros or kroner; a text may have a decimal comma. */
type Price = string | number;

/** A feature on a product card. */
export interface OfferItem {
  text?: string;
  badge?: { children?: string };
  tooltip?: {
    headline?: string;
    content?: string;
    placement?: string;
    ctas?: { label?: string; link?: string }[];
  };
  iconImage?: { mobile?: { src?: string } };
}

/** A line of what an offer holds. Pictures and pages are paths on the content host. */
export interface AllowanceLine {
  allowance?: string;
  allowanceIcon?: string;
  tooltipIcon?: string;
  tooltipText?: string;
  /** A page that opens in place of the tooltip. */
  tooltipCtaPopupLink?: string;
}

export interface ProductTag {
  productTagLabels?: string;
  tagLabelColor?: string;
}

/** What pop-ups and detail pages tell of an offer. Descriptions, rich texts and `benefits` are HTML. */
interface PlanInfo {
  title?: string;
  listPlanItem?: string[];
  listPlanItemRichText?: string[];
  countryTitle?: string;
  countryList?: { countryName?: string; name?: string; countryCode?: string; countryFlag?: string }[];
  termsAndConditionsLabel?: string;
  termsAndConditionsDescription?: string;
  optinPlanWithTopupLabel?: string;
  optinPlanWithTopupDescription?: string;
  benefitsLabel?: string;
  benefits?: string;
  heading?: string;
  /** The dashboard shows the benefits as a text, in place of the offer's card. */
  showTextualPlanInfoPopup?: boolean;
  appBenefits?: { id?: string; icon?: string; text?: string; richText?: string }[];
}

/** A better offer, proposed in place of the one that a customer is about to buy. */
export interface UpsellPairing {
  alternateProduct?: OfferDetail;
  /** HTML. */
  planDescription?: string;
  originalPlanCtaLabel?: string;
  alternatePlanCtaLabel?: string;
}

/** An offer as the content describes it, with the content's spelling. Any field may be missing. */
export interface OfferDetail {
  id?: string;
  /** A `PlanType`. */
  offerType?: string;
  planName?: string;
  description?: string;
  /** The text "0" marks a free add-on. */
  cost?: Price;
  validity?: string;
  hideValidityInProductCards?: boolean;
  /** The app sells what names "app", or no channel at all; nothing that lacks the list. */
  channels?: string[];
  productTags?: ProductTag[];
  isAllowedForNewCustomers?: boolean;
  isAllowedForExistingCustomers?: boolean;
  /** The text "true" lets a French buyer turn the renewal off in the checkout. */
  autoRenew?: string;
  boltonSetting?: { renewablePurchaseAllowed?: boolean };

  // What it holds
  allowanceList?: { name?: string; unit?: string; formatedValue?: string }[];
  displayPlanAndMinutes?: boolean;
  isUnlimited?: boolean;
  isUnlimitedMinutes?: boolean;
  unlimitedLabel?: string;
  /** HTML, a line for each. */
  additionalOffers?: string;
  additionalOffersWithToolTipInfo?: AllowanceLine[];
  additionalOffersWithToolTipInfoApp?: AllowanceLine[];
  detailsTitle?: string;
  planInfo?: PlanInfo;
  productInformationFile?: string;
  /** The contract's summary, a path on the content host. */
  contractSummaryWithSim?: string;
  /** Minutes abroad on top of those in the list. */
  extraMinutes?: { extraMinutesValue?: string | number };
  /** What the page after an order calls it. */
  orderConfirmationPlanName?: string;

  // Its promotion in the app
  appPromotionID?: string;
  appPromotionName?: string;
  promotionID?: string;
  appPromotionPrice?: Price;
  hideAppStrikeoutPrice?: boolean;
  appPromotionData?: string;
  hideAppStrikeoutData?: boolean;
  extraData?: { extraDataInGb?: number };
  appPromotionMessage?: string;
  overrideAppPromotionMessage?: boolean;
  overriddenAppPromotionMessage?: string;
  /** What a customer who renews a contract is told of it. */
  retentionPromotionInfo?: { promotionLabel?: string; infoIconText?: string };

  // Where its buttons lead
  /** "Details" opens this page in place of a pop-up. */
  detailsLink?: string;
  /** "Buy" opens this page in place of adding to the cart. */
  buyPrepaidLink?: string;
  alternateOfferFragmentBean?: UpsellPairing;

  // On product cards and the hero banner
  promotionPrice?: Price;
  promotionMessage?: string;
  overridePromotionMessage?: boolean;
  overriddenPromotionMessage?: string;
  promotionalBanner?: { message?: string; styleVariant?: string };
  /** "dataAndMins" shows the two side by side. */
  allowanceType?: string;
  hideValidity?: boolean;
  descriptionItemsTitle?: string;
  descriptionItems?: OfferItem[];
  collapsedConfig?: { collapsedForMobile?: boolean; descriptionForCollapedMode?: string };
  productInfoLabel?: string;
  costTooltipInfo?: string;

  // Added by the number chooser
  phone?: string;
  isMultiMsisdnPostpaid?: boolean;
}
