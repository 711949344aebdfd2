import type { PageContext } from '@sandbox/core/feature';
import { type FlagName, flags } from '../pictures/flags';
import { countryName } from '../shop/offers/offerDetail';

export const destinations = ({ country, language }: PageContext) =>
  (Object.keys(flags) as FlagName[])
    .filter((code) => code !== country)
    .map((code) => ({
      country: countryName(language, code),
      country_code: code,
      slug: countryName('en', code).toLowerCase().replaceAll(' ', '-'),
    }))
    .sort((one, other) => one.country.localeCompare(other.country, language));
