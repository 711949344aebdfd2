import type { GET_POSTPAID_MY_BILLS, GET_POSTPAID_PREVIOUS_BILL } from '@/common/constants/contentTypes';

interface Labelled {
  label?: string;
}

export interface PayButtonContent extends Labelled {
  styleVariant?: string;
}

export interface PreviousBillsBlock {
  title?: string;
  ctaLoadMoreLabel?: string;
  dateLabel?: string;
  dateFormat?: string;
  payByLinkButton?: PayButtonContent;
  /** Of the link that opens an invoice. */
  ctaButtonLabel?: string;
  /** The download of a month's usage. */
  usageHistoryMenuButton?: Labelled & {
    subHeading?: string;
    downloadItems?: { EXCEL?: Labelled; PDF?: Labelled };
    /** Says why there is none. */
    modal?: { title?: string; description?: string; buttons?: { close?: Labelled } };
  };
  goToTop?: string | boolean;
  goToTopIcon?: string;
}

/** The record of the bills page, as far as its cards read it. */
export interface BillsContent {
  data?: {
    header?: { title?: string };
    [GET_POSTPAID_MY_BILLS]?: { title?: string; emptyBillsLabel?: string };
    [GET_POSTPAID_PREVIOUS_BILL]?: PreviousBillsBlock;
  };
}
