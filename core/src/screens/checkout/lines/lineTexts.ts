/*
 * Gives the checkout's lines their wording and a few display settings from the page content in the
 * store. Each field is optional, and until the content is there the hook returns an empty object,
 * so callers must cope with undefined.
 */
import { useSelector } from 'react-redux';
import { GET_ORDER_DETAILS_CONTENT } from '@/common/constants/contentTypes';
import type { RootState } from '@/common/store/stateAccess';

/** What the cart's lines and the voucher row read of the checkout's page. */
export interface LineTexts {
  removeLabel?: string;

  showDetailsLabel?: string;
  hideViewDetailsPromoBanner?: boolean;
  missingInfoLabel?: string;
  autoRenewLabel?: string;
  prepaidAutoRenewDesc?: string;
  postpaidAutoRenewDesc?: string;
  autoRenewBoltonDescription?: string;
  esimConfigs?: { simOnlyRoamingBlockingDisclaimer?: string };
  boltonExpiryConfigs?: {
    enableBoltonExpiryInfo?: boolean;
    /** "{0}" stands for the day. */
    boltonExpiryInfo?: string;
    tooltipText?: string;
    tooltipBgColor?: string;
    tooltipTextColor?: string;
  };

  topUpCreditLabel?: string;
  topUpRecommendedLabel?: string;
  topupAutoRenewLabel?: string;
  topupAutoRenewDesc?: string;
  topUpCapLabel?: string;
  topUpCapDesc?: string;

  addVoucherCodeLabel?: string;
  voucherCodeLabel?: string;
  showPromotionName?: boolean;
  enterVoucherCodeLabel?: string;
  applyVoucherLabel?: string;
  voucherCodeInvalidMessage?: string;
}

/**
 * One shared object, because useSelector compares results by reference: a new {} from each call
 * would look like a change and redraw the caller after every store update.
 */
const NO_TEXTS: LineTexts = {};

export const useLineTexts = (): LineTexts =>
  useSelector(
    ({ aemPurchase }: RootState) => aemPurchase.orderDetails.data?.[GET_ORDER_DETAILS_CONTENT] ?? NO_TEXTS,
  );
