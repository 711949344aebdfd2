import { DE, DK } from '@/common/constants/countries';
import { TOO_MANY_REQ_ERROR } from '@/common/constants/errorCodes';
import { ESIMessageCardType } from '@/common/enums/display';
import { i18n } from '@/common/locales/i18n';
import { getDynamicValues } from '@/content/contentTexts';
import type { VerifyTexts } from './useVerifyContent';

export interface Failure {
  message?: string | null;
  code?: string | number | null;
  /** Of the account that has the number. */
  email?: string;
}

/** How the customer learns of a refusal: by a card that fades, one that they close, or under the number. */
export interface Refusal {
  card?: {
    cardType: typeof ESIMessageCardType.ERROR | typeof ESIMessageCardType.MESSAGE;
    messageText?: string;
    messageHtml?: string;
  };
  limit?: { code: Failure['code'] };
  numberError?: string;
}

const errorCard = (text: string | null | undefined): Refusal => ({
  card: { cardType: ESIMessageCardType.ERROR, messageText: text || i18n.t('somethingWentWrong') },
});

const isOfAnotherAccount = ({ code }: Failure) =>
  String(code).toLowerCase().includes('conflicting_customer_found');

/** Why no code was sent. The gateway tells most reasons by its words alone. */
export function refusalOfSending(
  failure: Failure,
  { sendSMSOtpErrorMessages: own }: VerifyTexts,
  { country, howToActivate }: { country?: string; howToActivate?: string },
): Refusal {
  const { message, code } = failure;
  if (!message) return errorCard(undefined);
  if (message.endsWith('activate your sim-card.')) {
    return (country === DK || country === DE) && howToActivate
      ? { card: { cardType: ESIMessageCardType.MESSAGE, messageHtml: howToActivate } }
      : errorCard(message);
  }
  if (isOfAnotherAccount(failure)) return errorCard(own?.CONFLICTING_CUSTOMER_FOUND || message);
  if (message === TOO_MANY_REQ_ERROR) return { limit: { code } };
  const reasons = [
    [message.includes('Please enter valid'), own?.ENTER_VALID_MSISDN],
    [message.includes('expired'), own?.EXPIRED_MSISDN],
    [message.includes('inactive'), own?.INACTIVE_MSISDN],
    [String(code).includes('PORTIN_IN_PROGRESS'), own?.PORTIN_IN_PROGRESS],
  ] as const;
  return errorCard(reasons.find(([applies]) => applies)?.[1] || message);
}

/** Why a code linked no number. */
export function refusalOfCode(failure: Failure, texts: VerifyTexts): Refusal {
  const { message, code, email } = failure;
  const own = texts.sendSMSOtpErrorMessages;
  if (isOfAnotherAccount(failure)) return errorCard(own?.CONFLICTING_CUSTOMER_FOUND || message);
  if (message === TOO_MANY_REQ_ERROR) return { limit: { code } };
  if (message?.includes('Invalid OTP')) return errorCard(texts.enterValidOtpErrorMessage || message);
  if (message?.includes('Msisdn already present')) {
    return { numberError: getDynamicValues(own?.MSISDN_ALREADY_USED_EMAIL, [email ?? '']) || message };
  }
  return errorCard(message);
}
