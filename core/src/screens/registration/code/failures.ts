import { TOO_MANY_REQ_ERROR } from '@/common/constants/errorCodes';
import { i18n } from '@/common/locales/i18n';
import type { CodeFlow } from './codeFlows';
import type { CodeTexts } from './codeTexts';

/* The back end tells these failures apart by their words alone. */

export const isTooMany = (message: unknown) =>
  String(message).toLowerCase().includes(TOO_MANY_REQ_ERROR.toLowerCase());

const isWrongCode = (message: unknown) => String(message).includes('Invalid OTP');

export const isCounted = (message: unknown) => isTooMany(message) || isWrongCode(message);

/** How far a failed verification takes the customer towards the block. */
export function stepsOf(message: unknown, { steps }: CodeFlow): number {
  if (isTooMany(message)) return steps.tooMany;
  return isWrongCode(message) ? steps.wrong : 0;
}

/** What the code field says of a failed verification. Some failures are not the field's to tell. */
export function errorOf(message: string, flow: CodeFlow, texts: CodeTexts, limitText: string) {
  if (message.includes('Invalid')) return texts.invalid || message;
  if (message.includes('Expired')) return texts.expired || message;
  if (isTooMany(message)) return flow.goesBy === 'sms' ? limitText : undefined;
  return flow.sendsFirstCode ? undefined : message;
}

export const getActivationErrorMessage = (code: unknown, { resent }: CodeTexts) =>
  (code ? resent?.activationErrorMessages?.[String(code).trim().toUpperCase()] : undefined) ||
  i18n.t('somethingWentWrong');
