import type { TFunction } from 'i18next';
import { QueueBundle } from '@/common/enums/plans';
import { getErrorModalConfig } from '@/common/errors/errorModal';
import type { ConfigJs } from '@/common/types/configJs';
import type { GlobalModalError, QueuePlanErrorModal } from '@/gateway/store/oldState';

/** What the store says about the purchase that failed. */
export interface PurchaseFailure {
  globalModalVisible: boolean;
  globalModalError?: GlobalModalError | null;
  queuePlanErrorModal?: QueuePlanErrorModal | false;
}

/** What a screen that shows the card says itself. */
export interface FailureTextInputs {
  title?: string;
  description?: string;
  navigationButtonTitle?: string;
  /** Of the rewards flow. */
  buttonText?: string;
  isFreeSimFlow?: boolean;
  isRewardsFlow?: boolean;
}

interface Texts {
  title?: string;
  description?: string;
  button?: string;
}

/** The text and the link for a plan that can't wait behind the running one. */
export function queueFailure({ queuePlanErrorModal }: PurchaseFailure, config: ConfigJs) {
  const { popupErrorMessages } = config.queuingPrepaidProducts ?? {};
  const hasNoMethod = queuePlanErrorModal && queuePlanErrorModal.code === QueueBundle.CPA_NOT_ENABLED;
  const { title, body, ctaLabel, ctaLink, appNavigationLink } =
    popupErrorMessages?.[hasNoMethod ? QueueBundle.CPA_NOT_ENABLED : QueueBundle.NOT_QUEUEABLE] ?? {};
  const ownBody = hasNoMethod
    ? 'Please add a payment method in your RoVeriri account and try again.'
    : 'You already have an active request to change your tariff.';
  return {
    title: title || 'Tariff change not possible!',
    description: body || ownBody,
    button: ctaLabel || (hasNoMethod ? 'Manage payment method' : 'Go to dashboard'),
    ctaLink,
    appNavigationLink,
  };
}

function textsOf(failure: PurchaseFailure, config: ConfigJs, t: TFunction, isFreeSimFlow?: boolean): Texts {
  const { globalModalVisible, globalModalError: error } = failure;
  if (isFreeSimFlow) {
    const { title, description, cta } = config.appMsisdnMaxLimitExceededAlert ?? {};
    return {
      title: title?.text || t('maxLimitReachedTitle'),
      description: description?.text || t('maxLimitReachedDesc'),
      button: cta?.text || t('maxLimitReachedButtonText'),
    };
  }
  if (globalModalVisible && error?.text) return { title: error.text };
  if (globalModalVisible && error) {
    const { title, description, buttonLabel } = getErrorModalConfig(error.code, config, error.flow);
    return { title, description, button: buttonLabel };
  }
  if (globalModalVisible) {
    return {
      title: config.planNotEligibleErrorTitle,
      description: config.planNotEligibleErrorMessage,
      button: config.planNotEligibleErrorLoggedInButtonText,
    };
  }
  return queueFailure(failure, config);
}

/** The texts of the failure card: each is the caller's, else that of the purchase that failed last. */
export function failureTexts(
  own: FailureTextInputs,
  failure: PurchaseFailure,
  config: ConfigJs,
  t: TFunction,
): Texts {
  const texts = textsOf(failure, config, t, own.isFreeSimFlow);
  const isInRewards = own.isRewardsFlow && !own.isFreeSimFlow && !failure.globalModalVisible;
  const title = own.title || texts.title;
  const description = own.description || texts.description;
  return {
    title,
    // Without the content's words the card would be blank.
    description: title || description ? description : t('somethingWentWrongPleaseTryAgain'),
    button: own.navigationButtonTitle || (isInRewards ? own.buttonText : texts.button),
  };
}
