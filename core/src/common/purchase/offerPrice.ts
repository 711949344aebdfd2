import type { Amount } from '@/common/format/prices';

/** The `cost` of a cart's line or of the content, as a number. Unlike the gateway's it is in euros: "29,99 €" → 29.99. */
export const offerPrice = (cost: Amount): number => Number.parseFloat(String(cost).replace(',', '.')) || 0;
