import { PAYMENTS_CONTRACT } from '@/common/constants/payments';
import { lettersOf } from '@/common/content/offers';
import { formatDateBill } from '@/common/dates/formatDates';
import { FMVNO_FREE_SIM, PlanType } from '@/common/enums/plans';
import { formatCommaSpacing } from '@/common/format/texts';
import type { OrderHistoryEntry } from '@/gateway/graphql/documents/paying';
import type { OrderTexts } from './orderContent';

export interface OrderHistorySection {
  /** The month. */
  title: string;
  data: OrderHistoryEntry[];
}

/** Orders under their months, all in the gateway's order. One without a date has no place. */
export function sectionMonths(entries: OrderHistoryEntry[]): OrderHistorySection[] {
  const months = new Map<string, OrderHistorySection>();
  for (const entry of entries) {
    if (!entry.createdOn) continue;
    const title = formatDateBill(entry.createdOn, 'MMM yyyy');
    const month = months.get(title) ?? { title, data: [] };
    month.data.push(entry);
    months.set(title, month);
  }
  return [...months.values()];
}

export const isFreeSim = ({ productName }: OrderHistoryEntry) => productName === FMVNO_FREE_SIM.FMVNO_Sim;

const isSame = (one: string, other: string) => one.toLowerCase() === other.toLowerCase();

/** What a contract is charged. */
export const isMonthlyBill = ({ productName }: OrderHistoryEntry) =>
  lettersOf(productName) === lettersOf(PAYMENTS_CONTRACT);

/** The content's words for the products that the gateway names in its own. */
function labelOf(entry: OrderHistoryEntry, texts: OrderTexts) {
  const name = entry.productName ?? '';
  if (isSame(name, PlanType.TOP_UP)) return texts.topup;
  if (isFreeSim(entry)) return texts.freeSimLabel || FMVNO_FREE_SIM.FREE_SIM_CAPS;
  if (isSame(name, FMVNO_FREE_SIM.FREE_SIM_WITH_SHIPPING_COST)) return texts.simNameWithShippingCost;
  if (isMonthlyBill(entry)) return texts.sepaPaymentsForYourContractLabel;
  return undefined;
}

export const titleOf = (entry: OrderHistoryEntry, texts: OrderTexts) =>
  formatCommaSpacing(labelOf(entry, texts) || entry.productName);

export const paymentModeOf = ({ paymentMethod }: OrderHistoryEntry, texts: OrderTexts) =>
  (paymentMethod === 'Call Credit' && texts.callCreditLabel) || paymentMethod;

/** The flag may come as a text. */
export const hasInvoice = ({ downloadableVatReport }: OrderHistoryEntry) =>
  String(downloadableVatReport) === 'true';
