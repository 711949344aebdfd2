import type { CatalogueOffer } from './catalogue';
import type { Country } from './customers';
import { reducedBy } from './money';
import type { Texts } from './texts';

/** A line of a bill, or of an order. What is taken off has less than nothing. */
export interface Charge {
  name: Texts;
  /** Hundredths. */
  amount: number;
}

/** In major units. */
export const totalOf = (charges: Charge[]) => charges.reduce((sum, { amount }) => sum + amount, 0) / 100;

/** Per cent that a price contains. */
export const TAX = { GB: 20, DE: 19, NL: 21, FR: 20, DK: 25 } as const satisfies Record<Country, number>;

export const taxIn = (total: number, country: Country) => total - (total * 100) / (100 + TAX[country]);

export const discountName = (percent: number): Texts => [
  `Discount of ${percent}%`,
  `${percent} % Rabatt`,
  `${percent}% korting`,
  `Remise de ${percent} %`,
  `${percent} % rabat`,
];

/** An offer at its price, and what a promotion takes off. */
export function chargesOf({ name, cost }: CatalogueOffer, percent = 0): Charge[] {
  const charge = { name, amount: cost };
  return percent
    ? [charge, { name: discountName(percent), amount: reducedBy(percent, cost) - cost }]
    : [charge];
}
