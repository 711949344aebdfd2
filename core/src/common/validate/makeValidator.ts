import { i18n } from '@/common/locales/i18n';
import type { TextKey } from '@/common/locales/texts/en';

type Message = string | null | undefined;

/** What the caller wants to say, else the app's own text. An empty text counts as none. */
export const messageOr = (message: Message, key: TextKey): string =>
  (typeof message === 'string' && message) || i18n.t(key);

interface Rule {
  isValid: (value: string) => boolean;
  missing: TextKey;
  invalid: TextKey;
}

/**
 * A check of a form field. It answers what to say under the field: nothing ('') when the value will do. The caller
 * may bring texts of its own for a missing and for a wrong value.
 */
export const makeValidator =
  ({ isValid, missing, invalid }: Rule) =>
  (value: string | null | undefined, missingMessage?: Message, invalidMessage?: Message): string => {
    if (!value) return messageOr(missingMessage, missing);
    return isValid(value) ? '' : messageOr(invalidMessage, invalid);
  };

/** The same without texts of its own: the caller's, or none. */
export const makeSilentValidator =
  (isValid: (value: string) => boolean) =>
  (
    value: string | null | undefined,
    missingMessage?: string,
    invalidMessage?: string,
  ): string | undefined => {
    if (!value) return missingMessage;
    return isValid(value) ? '' : invalidMessage;
  };
