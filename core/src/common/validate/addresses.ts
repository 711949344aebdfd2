import { Config } from '@/common/config/config';
import { countryTable } from '@/common/config/countryTable';
import { ScreenIdentifierEnum } from '@/common/enums/journeys';
import type { TextKey } from '@/common/locales/texts/en';
import type { Dynamic } from '@/common/types/dynamic';
import { makeValidator, messageOr } from './makeValidator';
import { nameRegex, streetNameRegex, streetNameRegexDK, streetNameRegexGB } from './patterns';

const streetPattern = countryTable(
  {
    GB: streetNameRegexGB,
    DK: streetNameRegexDK,
    DE: streetNameRegex,
    NL: streetNameRegex,
    FR: streetNameRegex,
  },
  streetNameRegex,
);

export const validateStreetName = makeValidator({
  isValid: (value) => streetPattern(Config.countryCode).test(value),
  missing: 'streetNameMissing',
  invalid: 'streetNameInvalid',
});

export const validateHouseNumber = makeValidator({
  isValid: (value) => nameRegex.test(value),
  missing: 'houseNumberMissing',
  invalid: 'houseNumberInvalid',
});

const withNumber = (text: string, number: number) => text.replace('{0}', String(number));

/** Ry and Ho are towns. */
const shortestCity = 2;

const validateCityLength = makeValidator({
  isValid: (value) => value.trim().length >= shortestCity,
  missing: 'cityMissing',
  invalid: 'cityTooShort',
});

export const validateCity = (...value: Parameters<typeof validateCityLength>): string =>
  withNumber(validateCityLength(...value), shortestCity);

const fiveDigits = /^[0-9]{5,6}$/;
const postcodePattern = countryTable(
  {
    GB: /^[a-zA-Z0-9 ]+$/,
    NL: /^[0-9]{4}[\s]{0,1}[a-z]{2}$/i,
    DK: /^[0-9]{4}$/,
    DE: fiveDigits,
    FR: fiveDigits,
  },
  fiveDigits,
);

/** In Britain two forms look closer at the postcode. */
const { UK_FMVNO_FLOW, SIM_SWAPE_FORM } = ScreenIdentifierEnum;
const shortestMigrationPostcode = 5;
const migrationPostcode = /^[a-zA-Z0-9 ]{5,10}$/;
/** Also with other text around it. */
const simSwapPostcode = /[A-Z]{1,2}[0-9][0-9A-Z]?\s?[0-9][A-Z]{2}/i;

function patternFor(screen: string | undefined): RegExp {
  if (Config.countryCode === 'GB' && screen === UK_FMVNO_FLOW) return migrationPostcode;
  if (Config.countryCode === 'GB' && screen === SIM_SWAPE_FORM) return simSwapPostcode;
  return postcodePattern(Config.countryCode);
}

/**
 * @param texts What the content of an address form says about postcodes.
 * @param screen One of `ScreenIdentifierEnum`.
 */
export function validateZipCode(
  value: string | null | undefined,
  missingMessage?: string,
  invalidMessage?: string,
  texts?: Dynamic,
  screen?: string,
): string {
  const say = (key: TextKey, ...messages: (string | undefined)[]) => messageOr(messages.find(Boolean), key);
  if (!value) return say('postcodeMissing', missingMessage, texts?.postCodeEmptyErrorMessage);

  const { countryCode } = Config;
  if (countryCode === 'GB' && screen === UK_FMVNO_FLOW && value.length < shortestMigrationPostcode) {
    return withNumber(
      say('postcodeTooShort', texts?.zipCodeErrorMin, texts?.postCodeMinCharErrorMessage),
      shortestMigrationPostcode,
    );
  }
  if (countryCode === 'NL' && /[!@#$%^&*(),.?":{}|<>]/.test(value)) {
    return say('postcodeCharacters', texts?.postcodeInvalidCharErrorMessage);
  }
  if (patternFor(screen).test(value)) return '';
  return countryCode === 'NL'
    ? say('postcodeFormat', texts?.postcodeInvalidFormatErrorMessage)
    : say('postcodeInvalid', invalidMessage);
}
