import type { TextKey } from '@/common/locales/texts/en';
import { makeValidator, messageOr } from './makeValidator';
import { emailRegex, nameRegex, nameValidationRegex } from './patterns';

interface NameTexts {
  missing: TextKey;
  invalid: TextKey;
  characters: TextKey;
}

/** A name has one more rule, with a text of its own: no blank in front. */
function makeNameValidator(pattern: RegExp, { missing, invalid, characters }: NameTexts) {
  const validate = makeValidator({ isValid: (value) => pattern.test(value), missing, invalid });
  return (
    value: string | null | undefined,
    missingMessage?: string,
    invalidMessage?: string,
    charactersMessage?: string,
  ): string =>
    validate(value, missingMessage, invalidMessage) ||
    (/^\s/.test(value ?? '') ? messageOr(charactersMessage, characters) : '');
}

export const validateFirstName = makeNameValidator(nameRegex, {
  missing: 'firstNameMissing',
  invalid: 'firstNameInvalid',
  characters: 'firstNameCharacters',
});

export const validateLastName = makeNameValidator(nameRegex, {
  missing: 'lastNameMissing',
  invalid: 'lastNameInvalid',
  characters: 'lastNameCharacters',
});

export const validateName = makeNameValidator(nameValidationRegex, {
  missing: 'nameMissing',
  invalid: 'nameInvalid',
  characters: 'nameCharacters',
});

/** How long a name may be: as the content says, else as the field does. */
export const getNameCharLimit = (fieldLimit: number, contentLimit?: unknown): number =>
  typeof contentLimit === 'number' && contentLimit > 0 ? contentLimit : fieldLimit;

export const validateEmail = makeValidator({
  isValid: (value) => emailRegex.test(value),
  missing: 'emailMissing',
  invalid: 'emailInvalid',
});

export function validateNewAndConfirmNewEmail(
  email: string,
  confirmation: string,
  invalidMessage?: string,
  mismatchMessage?: string,
): string {
  if (!emailRegex.test(email) && !emailRegex.test(confirmation)) {
    return messageOr(invalidMessage, 'emailInvalid');
  }
  return confirmation?.trim() && confirmation !== email ? messageOr(mismatchMessage, 'emailsDiffer') : '';
}

export const validateDocumentId = makeValidator({
  isValid: (value) => nameRegex.test(value),
  missing: 'documentIdMissing',
  invalid: 'documentIdInvalid',
});
