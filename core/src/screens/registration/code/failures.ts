import { INVALID_OTP } from '@/common/constants/errorCodes';
import { errorTextOf } from '@/common/errors/errorTextOf';
import { failureText } from '@/common/errors/failureText';
import { saysTooMany } from '@/common/errors/rateLimit';
import type { CodeFlow } from './codeFlows';
import type { CodeTexts } from './codeTexts';

/* The back end tells these failures apart by their words alone. */

const isWrongCode = (message: unknown) => String(message).includes(INVALID_OTP);

export const isCounted = (message: unknown) => saysTooMany(message) || isWrongCode(message);

/** How far a failed verification takes the customer towards the block. */
export function stepsOf(message: unknown, { steps }: CodeFlow): number {
  if (saysTooMany(message)) return steps.tooMany;
  return isWrongCode(message) ? steps.wrong : 0;
}

/** What the code field says of a failed verification. Some failures are not the field's to tell. */
export function errorOf(message: string, flow: CodeFlow, texts: CodeTexts, limitText: string) {
  if (message.includes('Invalid')) return texts.invalid || message;
  if (message.includes('Expired')) return texts.expired || message;
  if (saysTooMany(message)) return flow.goesBy === 'sms' ? limitText : undefined;
  return flow.sendsFirstCode ? undefined : failureText(message);
}

export const getActivationErrorMessage = (code: unknown, { resent }: CodeTexts) =>
  errorTextOf(code, resent?.activationErrorMessages);
