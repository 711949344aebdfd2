import { getState } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';
import type { Product } from './products';

/** Where a purchase began: on which screen the journey started, and on which the product was chosen. */
export interface EntryPoints {
  firstEntryPoint?: string;
  entryPoint?: string;
}

/** What the events of the checkout tell of the cart. */
export interface CartLogData {
  /** Its lines, each with the journey that first brought its product here. */
  enrichedItems: Product[];
  updatedPlan?: { entry_point?: string; value?: number; first_entry_point?: string; currency?: string };
  hasUpdatedPlan: boolean;
}

const asList = (items: Dynamic): Product[] => {
  if (Array.isArray(items)) return items;
  return items && typeof items === 'object' ? [items] : [];
};

const filled = <Fields extends object>(fields: Fields) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value)) as Partial<Fields>;

export function logsBuildCartData(
  cart: { items?: Dynamic } | null | undefined,
  value?: number | string | null,
  { entryPoint, firstEntryPoint }: EntryPoints = {},
  currency?: string,
): CartLogData {
  const tracked: Product[] = getState().oldReducer?.cartTrackingProducts ?? [];
  const enrichedItems = asList(cart?.items).map((line) => {
    const known = tracked.find((product) => product?.id === line?.product?.sku);
    return { ...line, ...filled({ entry_point: known?.entry_point || entryPoint }) };
  });
  const amount = Number(value);
  const updatedPlan = {
    ...filled({
      entry_point: entryPoint,
      value: amount > 0 ? amount : undefined,
      first_entry_point: firstEntryPoint,
    }),
    currency,
  };
  return { enrichedItems, updatedPlan, hasUpdatedPlan: true };
}
