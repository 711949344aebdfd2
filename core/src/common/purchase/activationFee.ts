import {
  getActivationFeePrice,
  removeCurrencySymbolInActivationFee,
  replaceComaWithDot,
} from '@/common/format/prices';

type Items = Parameters<typeof getActivationFeePrice>[0];

/** The fee that a cart's promotion sets in place of the usual one; 0 without such a promotion. */
export const reducedActivationFee = (items: Items): number =>
  Math.max(Number(getActivationFeePrice(items)) || 0, 0);

/**
 * What a new contract costs once, in major units: the cart's reduced fee, else the one that the content names
 * ("19,99 €", "€ 19,99"), else 0. What is shown and what is charged both come from here.
 */
export function activationFee(items: Items, contentFee: string | null | undefined): number {
  const usual = Number.parseFloat(replaceComaWithDot(removeCurrencySymbolInActivationFee(contentFee)) ?? '');
  return reducedActivationFee(items) || usual || 0;
}
