import type { ConfigJs } from '@/common/types/configJs';

/** The country's rules for new passwords and what is said about them, as the content has them. */
export type PasswordValidations = ConfigJs['passwordValidations'];

/** One of the rules. `validation` is a regular expression that the password has to match somewhere. */
interface PasswordRule {
  readonly key?: string;
  readonly description?: string;
  readonly validation?: string;
}

export type JudgedRule = PasswordRule & { status: boolean };

/** Whether a text keeps to a rule. One that can't be read is kept by all, or nobody could register. */
export function getValidationStatus(text: string, pattern = ''): boolean {
  try {
    return new RegExp(pattern).test(text);
  } catch {
    return true;
  }
}

/** Judges a password by each rule. What was not typed yet keeps to none. */
export const getValidationsRules = (
  text: string | null | undefined,
  validations: PasswordValidations,
): JudgedRule[] =>
  (validations?.rules ?? []).map((rule) => ({
    ...rule,
    status: typeof text === 'string' && getValidationStatus(text, rule.validation),
  }));

/** The rules to show: all of them while typing, and only what is missing once something is wrong or left. */
export const getValidationsData = (
  rules: JudgedRule[],
  isFocused: boolean | undefined,
  hasError: boolean,
): JudgedRule[] => (isFocused && !hasError ? rules : rules.filter(({ status }) => !status));
