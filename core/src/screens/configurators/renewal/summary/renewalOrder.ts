import type { PurchaseSummaryRow } from '@/components/order/PurchaseSummary';
import type { RetentionDetails } from '@/gateway/graphql/documents/contracts';
import type { RenewalOrigin } from '@/screens/configurators/dutch/configuratorParams';

/** What either configurator hands to the summary of a renewal. */
export interface RenewalOrder {
  /** The number whose contract it is. Another may be selected by now. */
  msisdn?: string;
  /** The first is the new contract. */
  offerDetails: { offerId: string; name?: string | null }[];
  productList: PurchaseSummaryRow[];
  retentionDetails?: Partial<Pick<RetentionDetails, 'contractId'>> | null;
  /** Months in the Netherlands, a ready text in Germany. */
  selectedDuration?: number | string;
  promoDiscountLabel?: string;

  /* The Netherlands. */
  addOnsArray?: { offerId: string }[];
  orderItems?: { bundleId: string; addons: string[] };
  selectedContractTitle?: string;

  /* Germany. */
  isDERetention?: boolean;
  discountLabel?: string;
  perMonthLabel?: string;
  durationLabel?: string;
}

interface Renewal {
  cartData: RenewalOrder;
  /** A gift may have a thank-you page of its own. */
  retentionUserGiftPromo?: { orderSubmittedLink?: string } | null;
}

declare module '@/navigation/moveTo' {
  interface RouteParams {
    RetentionContractSummaryScreen: Renewal & RenewalOrigin & { postPaidNlAemContent?: unknown };
    RetentionOrderSubmittedScreen: Renewal;
  }
}
