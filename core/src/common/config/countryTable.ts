import type { Country } from '@/common/constants/countries';

/** A rule that differs from country to country: `const ruleOf = countryTable({ GB: …, DE: …, … }, otherwise)`. */
export const countryTable =
  <Row, Fallback>(rows: Record<Country, Row>, fallback: Fallback) =>
  (country: string | null | undefined): Row | Fallback =>
    country && Object.hasOwn(rows, country) ? rows[country as Country] : fallback;
