import { getConfigJs } from '@/common/store/configJs';

type MaybeText = string | null | undefined;

/** "ma*******@mail.com": enough to recognise an own address. */
export function getMaskedEmailAddress<Text extends MaybeText>(email: Text): Text | string {
  if (!email || email.length <= 2) return email;
  return `${email.slice(0, 2)}${'*'.repeat(7)}@${email.split('@')[1] ?? ''}`;
}

/** An account number with its middle hidden. */
export function formatIbanMasked<Text extends MaybeText>(iban: Text): Text | string {
  if (!iban || iban.length < 13) return iban;
  return `${iban.slice(0, 10)}${'x'.repeat(iban.length - 13)}${iban.slice(-3)}`;
}

export const capitalizeFirstLetter = <Text extends MaybeText>(
  text: Text,
): Text extends string ? string : undefined =>
  (text ? text.charAt(0).toUpperCase() + text.slice(1) : text || undefined) as Text extends string
    ? string
    : undefined;

/** Every word with one capital: "anna  MARIA" → "Anna Maria". */
export function capitalizeFirstLetterInWords(value: unknown): string {
  if (!value) return '';
  if (typeof value !== 'string') return value as string;
  return value
    .split(/\s+/)
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase())
    .join(' ');
}

export const removeSpacesFromString = (text: MaybeText): string => (text ?? '').replaceAll(' ', '');

/** Tidies what was typed into a field, where the content asks for it. A word may still follow a blank in front. */
export const trimMoreSpaces = <Text extends MaybeText>(text: Text): Text =>
  (getConfigJs().trimInputFieldSpaces ? text?.replace(/\s+/g, ' ').trimEnd() : text) as Text;

/** iPhones write O’Neil where our forms and the gateway know O'Neil. */
export const withPlainApostrophes = (text: string): string => text.replace(/[‘’]/g, "'");

/** "07911 123-456" → "07911123456": a number or a code as it counts, however it was written. */
export const withoutGaps = (text: string): string => text.replace(/[\s\-\u2010-\u2015]/g, '');

/** Puts a blank behind each comma that stands between two words. */
export const formatCommaSpacing = (text: MaybeText): string => (text ?? '').replace(/(\S),(\S)/g, '$1, $2');

/** Line breaks that the content writes as "\n". */
export const normalizeString = (text: MaybeText): string => (text ?? '').replaceAll('\\n', '\n');

/** Replaces all that follows a marker. */
export function truncateAndReplace(text: string, marker: string, replacement: string): string {
  const position = text.indexOf(marker);
  return position < 0 ? text : text.slice(0, position + marker.length) + replacement;
}
