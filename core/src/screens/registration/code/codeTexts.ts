import { Config } from '@/common/config/config';
import { DK } from '@/common/constants/countries';
import { formatPhoneNumberByCountry } from '@/common/format/phoneNumbers';
import { getMaskedEmailAddress } from '@/common/format/texts';
import { i18n } from '@/common/locales/i18n';
import type { Texts } from '@/common/types/texts';
import { validateCountryCode } from '@/common/validate/phoneNumbers';
import type { CodeBlockTexts } from '@/components/cards/CodeBlockCard';
import { getDynamicValues } from '@/content/contentTexts';
import type { AddressVerificationRouteParams } from '../addressVerificationParams';
import type { FlowName } from './codeFlows';

/** The block of the screen's own page. The replacement SIM brings one of the same kind. */
export interface CodeBlockContent
  extends CodeBlockTexts,
    Texts<
      | 'heading'
      | 'subHeading'
      | 'enterCodeLabel'
      | 'enterCodeEmailLabel'
      | 'simCardLabel'
      | 'emailLabel'
      | 'verifyCodeLabel'
      | 'verifyCodePlaceholder'
      | 'resendVerifyCodeInLabel'
      | 'resendVerifyCodeLabel'
      | 'ctaContinueLabel'
      | 'requiredErrorMessage'
      | 'verifyCodeRequiredMsg'
      | 'digitsErrorMessage'
      | 'otpInvalidErrorMessage'
      | 'otpExpiredErrorMessage'
      | 'otpSentSuccessMessage'
    > {
  activationErrorMessages?: Texts<string>;
}

/** The part of the contract card's and of the profile's block that is meant for this screen. */
interface CallerForm extends Texts<'heading' | 'closeContinueLabel'> {
  frmFields?: Texts<
    | 'mobileLabel'
    | 'emailLabel'
    | 'verifyCodeLabel'
    | 'verifyCodePlaceholder'
    | 'ctaResendVerificationLabel'
    | 'ctaContinueLabel'
    | 'ctaCloseLabel'
  >;
  successMessages?: Texts<'otpSentSuccessfullyMsg'>;
  validationMessages?: Texts<'verifyCodeRequiredMsg' | 'verifyCodeInvalidMsg'>;
}

interface Sources {
  own?: CodeBlockContent;
  params: AddressVerificationRouteParams;
  msisdn: string;
  email?: string;
}

export interface CodeTexts {
  heading: string;
  subHeading?: string;
  /** Says that a code is on its way. */
  info: string;
  /** Where it goes. */
  recipient?: { title: string; value: string };
  codeTitle: string;
  codeHint?: string;
  resendIn: string;
  resend: string;
  goOn: string;
  /** Only some flows have the button. */
  close?: string;
  required: string;
  tooShort: string;
  invalid?: string;
  expired?: string;
  blocked?: CodeBlockTexts;
  /** What a toast says of sending once more, in the flow that has such toasts. */
  resent?: Pick<CodeBlockContent, 'otpSentSuccessMessage' | 'activationErrorMessages'>;
}

const unlessBlank = (text: string | undefined) => (text?.trim() ? text : undefined);

function labelsOf(block: CodeBlockContent = {}) {
  const resend = i18n.t('resendVerificationCode');
  return {
    heading: block.heading || i18n.t('resetPassword'),
    codeTitle: block.verifyCodeLabel || i18n.t('verificationCode'),
    codeHint: block.verifyCodePlaceholder,
    resendIn: (block.resendVerifyCodeInLabel || resend).trim(),
    resend: (block.resendVerifyCodeLabel || resend).trim(),
    goOn: unlessBlank(block.ctaContinueLabel) ?? i18n.t('Continue'),
    blocked: block,
  };
}

function ownTexts({ own }: Sources) {
  return {
    ...labelsOf(own),
    codeHint: own ? own.verifyCodePlaceholder : 'verification Code',
    required: own?.requiredErrorMessage || i18n.t('otpCodeRequired'),
    tooShort: own?.digitsErrorMessage ?? '',
    invalid: own?.otpInvalidErrorMessage,
    expired: own?.otpExpiredErrorMessage,
  };
}

function bySms(sources: Sources, title = sources.own?.simCardLabel): CodeTexts {
  const { own, msisdn } = sources;
  const country = Config.countryCode;
  const national = validateCountryCode(msisdn, country);
  const lead = own?.enterCodeLabel?.replace('{0}', '') || i18n.t('enterTheCode');
  return {
    ...ownTexts(sources),
    info: `${lead.trimEnd()} ${national}`,
    recipient: {
      title: unlessBlank(title) ?? i18n.t('mobileNumber'),
      value: country === DK ? (formatPhoneNumberByCountry(msisdn, country) ?? '') : national,
    },
  };
}

function byEmail(sources: Sources, title = sources.own?.emailLabel): CodeTexts {
  return {
    ...ownTexts(sources),
    info: sources.own?.enterCodeEmailLabel || i18n.t('enterTheCodeSentEmail'),
    recipient: {
      title: unlessBlank(title) ?? i18n.t('emailAddress'),
      value: getMaskedEmailAddress(sources.email) ?? '',
    },
  };
}

/** The caller's words come first; where it has none, the screen's own stay. */
function withForm(texts: CodeTexts, { heading, frmFields, validationMessages }: CallerForm): CodeTexts {
  return {
    ...texts,
    heading: heading || texts.heading,
    codeTitle: frmFields?.verifyCodeLabel || texts.codeTitle,
    codeHint: frmFields?.verifyCodePlaceholder,
    resend: frmFields?.ctaResendVerificationLabel?.trim() || texts.resend,
    goOn: frmFields?.ctaContinueLabel || texts.goOn,
    required: validationMessages?.verifyCodeRequiredMsg || i18n.t('otpCodeRequired'),
  };
}

/** The words of each flow, from the screen's own page and from the block that the caller brings. */
export const codeTexts: Record<FlowName, (sources: Sources) => CodeTexts> = {
  contract(sources) {
    const block: CodeBlockTexts & { verifyMobileNumberModal?: CallerForm } =
      sources.params.aemContractContent ?? {};
    const form = block.verifyMobileNumberModal ?? {};
    return {
      ...withForm(bySms(sources, form.frmFields?.mobileLabel), form),
      close: form.closeContinueLabel || i18n.t('close'),
      blocked: block,
    };
  },
  address: (sources) => ({ ...bySms(sources), subHeading: sources.own?.subHeading }),
  usageHistory: (sources) => bySms(sources),
  email(sources) {
    const block: CodeBlockTexts & { changeEmailOTPVerificationFormFields?: CallerForm } =
      sources.params.aemProfileVerifyContent ?? {};
    const form = block.changeEmailOTPVerificationFormFields ?? {};
    const texts = withForm(byEmail(sources, form.frmFields?.emailLabel), form);
    const invalid = form.validationMessages?.verifyCodeInvalidMsg;
    return {
      ...texts,
      info: form.successMessages?.otpSentSuccessfullyMsg || texts.info,
      close: form.frmFields?.ctaCloseLabel || i18n.t('close'),
      invalid,
      expired: invalid,
      blocked: block,
    };
  },
  puk: (sources) => byEmail(sources),
  simSwap(sources) {
    const block: CodeBlockContent = sources.params.aemSimSwapScreenContent ?? {};
    const masked = getMaskedEmailAddress(sources.email) ?? '';
    return {
      ...ownTexts(sources),
      ...labelsOf(block),
      subHeading: block.subHeading,
      info: getDynamicValues(block.enterCodeLabel, [masked]) || i18n.t('enterTheCodeSentEmail'),
      required: block.verifyCodeRequiredMsg || i18n.t('otpCodeRequired'),
      resent: block,
    };
  },
};
