import { dayjs } from '@/common/dates/dayjs';
import { i18n } from '@/common/locales/i18n';
import { validateMobile } from '@/common/validate/mobileNumbers';
import { BIRTH_DATE_FORMAT } from '@/components/dates/BirthDateField';

export interface Provider {
  key?: string;
  name?: string;
  /** What the order names it by. */
  value?: string;
}

/** The block of the page that asks for the number to bring. */
export interface PortInTexts {
  pretitle?: string;
  title?: string;
  dobTitle?: string;
  dobDesc?: string;
  yearFieldErrorMessage?: string;
  /** The title of the number's field, and what is said of a number that can't be brought. */
  mobileNumberLabel?: string;
  currentProviderLabel?: string;
  currentProviderDesc?: string;
  currentProviderDefaultSelectValue?: string;
  currentProvidersOptions?: Provider[];
  /* The texts of the four boxes, in HTML. Only `portingInfo` has to be ticked. */
  contractInfo?: string;
  portingInfo?: string;
  advertisingInfo?: string;
  partnersInfo?: string;
  moreLabel?: string;
  continueButtonLabel?: string;
  cancelbuttonlabel?: string;
  doitLaterButtonLabel?: string;
}

/** A German mobile number in its international form; no others are taken, in any country. */
const portable = /^(00)?4915\d{9}$/;

export const isPortable = (number: string) => portable.test(number);

/** What is wrong with a number. While it is being typed, that is only what is wrong with any mobile number. */
export const numberFault = (number: string, isTyping: boolean, texts: PortInTexts): string =>
  isTyping || isPortable(number)
    ? validateMobile(number)
    : texts.mobileNumberLabel || i18n.t('mobileInvalid');

const LEAST_AGE = 18;
const BEYOND_BELIEF = 200;

/** What is wrong with a picked date of birth. A picker yields no day or month that doesn't exist. */
export function birthDateFault(text: string, texts: PortInTexts): string {
  if (!text) return i18n.t('birthDateMissing');
  const age = dayjs().diff(dayjs(text, BIRTH_DATE_FORMAT, true), 'year');
  return age >= LEAST_AGE && age < BEYOND_BELIEF ? '' : texts.yearFieldErrorMessage || i18n.t('yearInvalid');
}
