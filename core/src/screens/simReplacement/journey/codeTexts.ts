import { GET_ADDRESS_VERIFICATION_CONTENT, VERIFY_TEMP_MOBILE } from '@/common/constants/contentTypes';
import { AemButtonType } from '@/common/enums/content';
import { escapeHtml } from '@/common/html/build';
import { getDynamicValues } from '@/content/contentTexts';
import type { ContentPage } from '@/content/useContentPage';
import type { SimIcons } from './replacementData';

type Page = Pick<ContentPage, 'data'>;

interface CodeBlock {
  heading?: string;
  /** "{0}" stands for where the code went. */
  enterCodeLabel?: string;
  simIcon?: string;
  simIcons?: SimIcons;
  resendVerifyCodeInLabel?: string;
  resendCodePrompt?: string;
  resendVerifyCodeLabel?: string;
  sendNewVerifyCodeLabel?: string;
  verifyCta?: { text?: string; style?: string; link?: string };
  otpInvalidErrorMessage?: string;
  otpExpiredErrorMessage?: string;
  activationErrorMessages?: Record<string, string>;
  esimConfigs?: { simSwapFmvnoSuccessLink?: string };
}

interface TemporaryNumberBlock {
  headerText?: string;
  /** HTML; "{0}" stands for the number. */
  description?: string;
  frmBtnContinueLabel?: string;
  resendOtpMessage?: string;
  resendCodePrompt?: string;
  resendVerifyCodeInLabel?: string;
  enterValidOtpErrorMessage?: string;
  otpExpiredErrorMessage?: string;
  ctaLink?: string;
  buttonBackgroundColor?: string;
  buttonTextColor?: string;
}

export const codeBlockOf = ({ data }: Page): CodeBlock => data?.[GET_ADDRESS_VERIFICATION_CONTENT] ?? {};
export const temporaryNumberBlockOf = ({ data }: Page): TemporaryNumberBlock =>
  data?.[VERIFY_TEMP_MOBILE] ?? {};

/** The two blocks say the same things under different names. */
export interface CodeTexts {
  title?: string;
  /** HTML. */
  description: string;
  /** Before the time until another code can be asked for. */
  waiting?: string;
  /** The question and the link after that time. */
  prompt?: string;
  resend?: string;
  /** The link under an error. */
  resendAfterError?: string;
  invalid?: string;
  expired?: string;
  button?: string;
  isButtonOutlined?: boolean;
  /** The path of the next page's content. */
  nextPage?: string;
}

export function codeBlockTexts(page: Page, recipient: string): CodeTexts {
  const block = codeBlockOf(page);
  const [before, after] = escapeHtml(block.enterCodeLabel).split('{0}');
  return {
    title: block.heading,
    description: after === undefined ? (before ?? '') : `${before}<b>${escapeHtml(recipient)}</b>${after}`,
    waiting: block.resendVerifyCodeInLabel,
    prompt: block.resendCodePrompt,
    resend: block.resendVerifyCodeLabel,
    resendAfterError: block.sendNewVerifyCodeLabel,
    invalid: block.otpInvalidErrorMessage,
    expired: block.otpExpiredErrorMessage,
    button: block.verifyCta?.text,
    isButtonOutlined: block.verifyCta?.style === AemButtonType.Outline,
    nextPage: block.verifyCta?.link,
  };
}

export function temporaryNumberTexts(page: Page, recipient: string): CodeTexts {
  const block = temporaryNumberBlockOf(page);
  return {
    title: block.headerText,
    description: getDynamicValues(block.description, [escapeHtml(recipient)]),
    waiting: block.resendOtpMessage,
    prompt: block.resendCodePrompt,
    resend: block.resendVerifyCodeInLabel,
    resendAfterError: block.resendVerifyCodeInLabel,
    invalid: block.enterValidOtpErrorMessage,
    expired: block.otpExpiredErrorMessage,
    button: block.frmBtnContinueLabel,
    nextPage: block.ctaLink,
  };
}
