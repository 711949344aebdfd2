type Labels<Name extends string> = Partial<Record<Name, string>>;

export interface OrderTexts
  extends Labels<'historyLabel' | 'monthLabel' | 'filterLabel'>,
    Labels<'topup' | 'sepaPaymentsForYourContractLabel' | 'simNameWithShippingCost' | 'freeSimLabel'>,
    Labels<'orderIcon' | 'paymentModeLabel' | 'callCreditLabel' | 'referenceNoLabel' | 'chargebackLabel'>,
    Labels<'orderStatusLabel' | 'orderStatusSuccessMsg' | 'orderStatusErrorMsg'>,
    Labels<'orderInvoiceLabel' | 'orderInvoiceDownloadLabel' | 'downloadHistoryErrorMessage'>,
    Labels<
      'modalTitle' | 'fromLabel' | 'toLabel' | 'mobileNumberLabel' | 'continueCTALabel' | 'cancelCTALabel'
    >,
    Labels<'orderHistoryEmptyLabel' | 'emptyOrderLabel' | 'shopNowCTA'> {
  hidePaymentHistoryLabelForApp?: boolean;
}

export interface OrderHistoryBlock {
  title?: string;
  /** Heads the list of numbers. */
  numberHeader?: string;
  allSimsFilterOption?: string;
  /** Of the button that repays. */
  buttonLabel?: string;
  frmFields?: OrderTexts;
}

/** What a customer reads whose repayment has failed. */
export interface FailedOrderBlock {
  cardContent?: { title?: string; description?: string };
  button?: { label?: string };
}
