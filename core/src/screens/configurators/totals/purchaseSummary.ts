import { Config } from '@/common/config/config';
import { POSTPAID } from '@/common/constants/contentTypes';
import { DE } from '@/common/constants/countries';
import { DEPostPaidData, DEPostPaidIntlMins } from '@/common/constants/products';
import { PlanType } from '@/common/enums/plans';
import { updateNumberInString } from '@/common/format/numbers';
import { type Amount, formatAmount } from '@/common/format/prices';
import { activationFee } from '@/common/purchase/activationFee';
import { offerPrice } from '@/common/purchase/offerPrice';
import { getState, type RootState } from '@/common/store/stateAccess';
import type { PurchaseSummaryRow } from '@/components/order/PurchaseSummary';
import type { CartPlan } from '@/state/cart/cartPlans';
import type { CartData } from '@/state/cart/cartRecords';

/** What the blocks of a German contract call the lines of its order. */
export type OrderLabels = Partial<
  Record<
    | `yourOrder${'simPlan' | 'Contractduration' | 'OneMonth' | 'TwentyFourMonths' | 'Data'}Label`
    | `yourOrder${'InternationalMin' | 'PerMonthOrderTotal' | 'PromotionFee'}Label`
    | `yourOrderMinutesInGermany${'' | 'Value'}`
    | `yourOrderOneTimeActivationFee${'Label' | 'Value'}`,
    string
  >
>;

/** What was chosen in the configurator. */
export interface SelectedProduct {
  duration?: number | string;
  addOns?: { offerId?: string; allowances?: { allowanceValue?: number | null }[] | null }[];
}

/** A plan in the cart is an offer of the content, or one of the gateway. */
interface Allowances {
  allowances?: { allowanceValue?: number; account?: { name?: string; unit?: { abbreviation?: string } } }[];
  allowanceList?: { name?: string; value?: string; formatedValue?: string }[];
}

const NO_CART: CartData = { items: [], offerDetails: [] };

export const selectCart = ({ apiPurchase: { cart } }: RootState): CartData =>
  cart.data.items && cart.data.offerDetails ? (cart.data as CartData) : NO_CART;

export const lineOf = ({ items }: CartData, offer?: CartPlan) =>
  items.find(({ product }) => product.sku === offer?.id);

/** What the back end takes off holds over the content's promotion: a voucher replaces that. */
export function contractIn(cart: CartData): CartPlan | undefined {
  const offer = cart.offerDetails.find(({ offerType }) => offerType === PlanType.POST_PAID);
  const { discount, priceAfterDiscount } = lineOf(cart, offer)?.product ?? {};
  const reduced = discount ? priceAfterDiscount?.toString() : undefined;
  return offer && reduced ? { ...offer, appPromotionPrice: reduced } : offer;
}

/** The monthly price of a cart's offer. */
export const formatMonthsAmount = (cost: Amount): string =>
  cost === null || cost === undefined ? '' : formatAmount(offerPrice(cost));

function allowanceText({ allowances, allowanceList }: Allowances, name: string, needsValue = false): string {
  if (!allowances) {
    const listed = allowanceList?.find((entry) => entry.name === name && (entry.value || !needsValue));
    return listed?.formatedValue ?? '';
  }
  const held = allowances.find(({ account }) => account?.name === name);
  return held ? `${held.allowanceValue} ${held.account?.unit?.abbreviation ?? ''}`.trim() : '';
}

/** The lines of the order of the contract in the cart. A screen hands in the state that it draws. */
export function getPurchaseSummary(
  labels: OrderLabels = {},
  selectedProduct?: SelectedProduct,
  state = getState(),
): PurchaseSummaryRow[] {
  const cart = selectCart(state);
  const offer: Partial<CartPlan> = contractIn(cart) ?? {};
  const { planName = '', appPromotionPrice } = offer;
  const months = cart.items.find(({ product }) => product)?.product.bundleSetting?.contractDuration;
  const isLong = planName.endsWith('(24M)') || Number(months) === 24;
  const minutesAbroad = allowanceText(offer, DEPostPaidIntlMins, true);
  const monthly = formatMonthsAmount(offer.cost);
  const addOnMinutes = (selectedProduct?.addOns ?? []).reduce(
    (sum, { allowances }) => sum + (Number(allowances?.[0]?.allowanceValue) || 0),
    0,
  );

  const rows: (PurchaseSummaryRow | false)[] = [
    { title: labels.yourOrdersimPlanLabel, amount: planName },
    {
      title: labels.yourOrderContractdurationLabel,
      amount: isLong ? labels.yourOrderTwentyFourMonthsLabel : labels.yourOrderOneMonthLabel,
    },
    {
      title: labels.yourOrderDataLabel,
      amount: allowanceText(offer, DEPostPaidData),
      promotion: offer.appPromotionData,
      checkExtras: true,
    },
    minutesAbroad !== '' && {
      title: labels.yourOrderInternationalMinLabel,
      amount: updateNumberInString(minutesAbroad, offer.extraMinutes?.extraMinutesValue),
    },
    { title: labels.yourOrderMinutesInGermany, amount: labels.yourOrderMinutesInGermanyValue },
    !(appPromotionPrice && Config.countryCode === DE) && {
      title: labels.yourOrderPerMonthOrderTotalLabel,
      amount: monthly,
    },
    Boolean(appPromotionPrice) && {
      title: labels.yourOrderPromotionFeeLabel,
      amount: monthly,
      promotion: String(appPromotionPrice),
    },
    {
      title: labels.yourOrderOneTimeActivationFeeLabel,
      amount: formatAmount(activationFee(cart.items, labels.yourOrderOneTimeActivationFeeValue)),
    },
    addOnMinutes !== 0 && {
      title: state.aemOffers.postpaidDetails.data?.[POSTPAID]?.boltOnLabel,
      amount: String(addOnMinutes),
    },
  ];
  return rows.filter((row) => row !== false);
}
