import { Config } from '@/common/config/config';
import { setAEMURL } from '@/common/config/countrySettings';

/** Makes the country of an account the app's: its content, currency and rules. An account without one changes nothing. */
export function applyAccountCountry(country: string | null | undefined) {
  if (!country) return;
  Config.countryCode = country;
  setAEMURL(country);
}
