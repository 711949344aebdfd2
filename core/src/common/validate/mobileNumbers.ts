import { countryTable } from '@/common/config/countryTable';
import type { TextKey } from '@/common/locales/texts/en';
import { makeSilentValidator, messageOr } from './makeValidator';
import {
  digitsOnlyRegex,
  regexExpMobile,
  regexExpMobileDE,
  regexExpMobileDK,
  regexExpMobileFR,
  regexExpMobileGB,
  regexExpMobileNL,
  temporaryNumberRegex,
} from './patterns';

/** What is wrong with a number, if anything. */
type Verdict = TextKey | undefined;

/** Neither too short nor in a form that the country doesn't have. Whoever wants digits alone asks for them. */
const national =
  (shortest: number, refused: RegExp, refusal: TextKey = 'mobileInvalidHere') =>
  (number: string): Verdict => {
    if (number.length < shortest) return 'mobileInvalidHere';
    return refused.test(number) ? refusal : undefined;
  };

const isGeneralMobile = (number: string) => number.length >= 10 && regexExpMobile.test(number);

const verdictOf = countryTable(
  {
    GB: national(11, regexExpMobileGB),
    DE: national(8, regexExpMobileDE),
    FR: national(10, regexExpMobileFR),
    NL: national(10, regexExpMobileNL, 'mobileInvalidNL'),
    DK: (number: string): Verdict =>
      number.length <= 8 && regexExpMobileDK.test(number) ? undefined : 'mobileInvalid',
  },
  (number: string): Verdict => (isGeneralMobile(number) ? undefined : 'mobileInvalid'),
);

/** Without a country, the number must be one of those that the guest sign-in knows. */
export function validateMobile(
  number: string | null | undefined,
  missingMessage?: string,
  invalidMessage?: string,
  country?: string | null,
  digitsOnly = false,
): string {
  if (!number) return messageOr(missingMessage, 'mobileMissing');
  const verdict = digitsOnly && !digitsOnlyRegex.test(number) ? 'mobileInvalid' : verdictOf(country)(number);
  return verdict ? messageOr(invalidMessage, verdict) : '';
}

export function validateConfirmMobile(
  number: string | null | undefined,
  confirmation: string | null | undefined,
  missingMessage?: string,
  invalidMessage?: string,
  mismatchMessage?: string,
): string {
  if (!number) return messageOr(missingMessage, 'mobileMissing');
  if (!isGeneralMobile(number)) return messageOr(invalidMessage, 'mobileInvalid');
  if (!confirmation) return messageOr(invalidMessage, 'confirmMobileMissing');
  return confirmation === number ? '' : messageOr(mismatchMessage, 'confirmMobileDiffers');
}

/** The number that a new British SIM has until the old one is moved to it. */
export const validateTemporaryNumber = makeSilentValidator((value) => temporaryNumberRegex.test(value));
