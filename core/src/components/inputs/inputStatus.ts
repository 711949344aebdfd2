import { InputStatusType } from '@/common/enums/display';
import { isStringNotEmpty } from '@/common/format/values';

/** What the look of a text field depends on. */
export interface FieldState {
  text?: string;
  /** Undefined until the customer was in the field. */
  isFocused?: boolean;
  errorText?: string;
  editable?: boolean;
  secureTextEntry?: boolean;
  /** The rules for new passwords stand under the field and judge it. */
  isJudgedByRules?: boolean;
  areRulesMet?: boolean;
  alwaysUsedDefaultInputBorderColors?: boolean;
  hideInputBorderColors?: boolean;
  onlyErrorBorderLine?: boolean;
  dontShowSucceessStyle?: boolean;
}

const { ACTIVE, CLEAR, DEFAULT, DISABLED, FAIL, SUCCESS } = InputStatusType;

/** Which frame a field has: the first that applies. */
export function inputStatus(field: FieldState) {
  const isFilled = isStringNotEmpty(field.text);
  const isLeft = field.isFocused === false;
  const isJudged = field.isJudgedByRules && isLeft && isFilled;
  if (field.alwaysUsedDefaultInputBorderColors) return DEFAULT;
  if (field.hideInputBorderColors) return CLEAR;
  if (field.editable === false) return DISABLED;
  if (isJudged && field.areRulesMet) return SUCCESS;
  if (isJudged || isStringNotEmpty(field.errorText) || field.onlyErrorBorderLine) return FAIL;
  if (field.isFocused) return ACTIVE;
  return isLeft && isFilled && !field.dontShowSucceessStyle ? SUCCESS : DEFAULT;
}

/** Whose icon stands at the end of a field, if any. */
export function statusIcon(field: FieldState) {
  if (field.secureTextEntry) return undefined;
  if (isStringNotEmpty(field.errorText)) return FAIL;
  if (field.isFocused) return ACTIVE;
  const isLeft = field.isFocused === false;
  return isLeft && isStringNotEmpty(field.text) && !field.dontShowSucceessStyle ? SUCCESS : undefined;
}
