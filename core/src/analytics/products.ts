import { Config } from '@/common/config/config';
import { TUVORA } from '@/common/constants/linkParameters';
import { PlanIds, PlanType } from '@/common/enums/plans';
import { toFixedIfNecessary } from '@/common/format/numbers';
import { getState } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';

/** What can be bought, as a screen holds it: a line of the cart, an offer of the content, or a plan. */
export type Product = Record<string, Dynamic>;

/** A product as analytics knows it. */
export interface AnalyticsItem {
  item_id?: string;
  item_name?: string;
  /** Left out of a product that has none. */
  price?: number;
  currency?: string;
  item_brand: string;
  item_category: string;
  item_category2?: string;
  /** The product group. */
  item_variant: string;
  item_list_name: string;
  /** The promotion. */
  item_category4?: string;
  quantity: 1;
  region?: string;
  entry_point?: string;
  item_list_id?: string;
  /** The place in the list, from "1". */
  index?: string;
}

type ProductGroup = 'SIM' | 'Post Paid' | 'SIMO' | 'Bundle' | 'Add Ons' | 'PAYG' | 'Other';

const groupOfType: Partial<Record<string, ProductGroup>> = {
  [PlanType.POST_PAID.toLowerCase()]: 'Post Paid',
  [PlanType.BOLT_ON.toLowerCase()]: 'Add Ons',
  [PlanType.ADD_ON.toLowerCase()]: 'Add Ons',
  [PlanType.TOP_UP.toLowerCase()]: 'PAYG',
  [PlanType.PAY_AS_YOU_GO.toLowerCase()]: 'PAYG',
};

const categoryOfGroup = {
  SIM: 'sim',
  'Post Paid': 'plan',
  SIMO: 'plan',
  Bundle: 'plan',
  'Add Ons': 'bolton',
  PAYG: 'topup',
  Other: 'other',
} satisfies Record<ProductGroup, string>;

/** A line of the cart doesn't say what it is; the offer that describes it does. */
function offerOf(product: Product): Product {
  if (product.offerType != null) return product;
  const offers = getState().apiPurchase?.cart?.data?.offerDetails;
  return (Array.isArray(offers) && offers.find(({ id }) => id === product.product?.sku)) || {};
}

export function getProductGroup(product: Product): ProductGroup {
  const { id, offerType } = offerOf(product);
  const type = String(offerType ?? '').toLowerCase();
  const isPrepaid = type === PlanType.PRE_PAID;
  const isRecurring = product.recurring ?? isPrepaid;
  if (String(id) === PlanIds.FREESIM_PLANID) return 'SIM';
  if (isPrepaid && isRecurring) return 'SIMO';
  if ((isPrepaid || type === PlanType.BUNDLE) && !isRecurring) return 'Bundle';
  return groupOfType[type] ?? (String(id) === PlanIds.FREESIMTOPUP_PLANID ? 'PAYG' : 'Other');
}

export const getItemCategory = (product: Product): string => categoryOfGroup[getProductGroup(product)];

/** A top-up is told by its amount, which its description holds. */
export const getItemName = (product: Product): string | undefined =>
  product.offerType === PlanType.TOP_UP || product.offerType === PlanType.FREE_SIM_TOP_UP
    ? product.description
    : product.product?.name || product.planName;

export const getCombinedProductGroup = (products: Product[]): string =>
  products.map(getProductGroup).join(' - ');

function priceOf({ cost, product }: Product): { price?: number } {
  const written = cost || product?.price?.regularPrice?.amount?.value;
  const price = toFixedIfNecessary(String(written).replace(',', '.'));
  return Number.isNaN(price) ? {} : { price };
}

const given = (product: Product, fields: string[]) =>
  Object.fromEntries(fields.filter((field) => product[field]).map((field) => [field, product[field]]));

export const toAnalyticsItem = (product: Product, listName?: string | null): AnalyticsItem => ({
  item_id: product.product?.sku || product.id,
  item_name: getItemName(product),
  ...priceOf(product),
  currency: Config.countryCurrency,
  item_brand: TUVORA,
  item_category: getItemCategory(product),
  item_category2: getItemName(product),
  item_variant: getProductGroup(product),
  item_list_name: listName?.toUpperCase() ?? '',
  item_category4: product.promotionId,
  quantity: 1,
  ...given(product, ['region', 'entry_point', 'item_list_id']),
  ...(product.index ? { index: String(Number(product.index) + 1) } : {}),
});

/** Offers of a contract configurator as items, each with the fields of `extra`; nothing when there is no list. */
export function processOffersToItems(offers: unknown, extra?: Record<string, unknown>) {
  if (!Array.isArray(offers)) return undefined;
  return offers.map((offer: Product) => ({
    item_id: offer.offerId,
    item_name: offer.name,
    price: offer.discountedAmount || offer.cost,
    currency: Config.countryCurrency,
    item_brand: TUVORA,
    region: Config.countryCode,
    quantity: 1,
    ...extra,
  }));
}
