export interface WebViewerParams {
  /** A whole address, or a path on the content host. */
  item: string;
  scrollEnable?: boolean;

  /** A page of a bank or a payment provider. */
  isPaymentView?: boolean;
  /** The page has come back to the app; without a result where the customer gave up. */
  paymentCallback?(redirectResult?: string): void;

  /** The page changes a payment method: the browser tells the back end itself, and opens the result. */
  isPaymentMethodUpdate?: boolean;
  orderRef?: string;
  successCtaLink?: string;
  errorCtaLink?: string;
  successCallback?(): void;
}

declare module '@/navigation/moveTo' {
  interface RouteParams {
    WebViewerScreen: WebViewerParams;
  }
}
