import type { ESimReplacementModalType } from '@/common/enums/sims';
import type { ReplacementReasonOption, SimIcons } from '../journey/replacementData';

interface DialogTexts {
  heading?: string;
  /** HTML. */
  description?: string;
  buttonText?: string;
  secondButtonText?: string;
}

export type DialogContent = Partial<Record<keyof typeof ESimReplacementModalType, DialogTexts>>;

export interface DeviceWarningTexts extends Pick<DialogTexts, 'heading' | 'description'> {
  eidAppImage?: string;
  acknowledgeText?: string;
}

/** The block that holds the texts of both order forms, and of the way into the activation. */
export interface SimSwapBlock {
  /** The German form, where the link doesn't say which. */
  enableSimSwap?: boolean;
  simReplacementHeading?: string;
  esimReplacementHeading?: string;
  simReplacementSubHeading?: string;
  simIcons?: SimIcons;
  simNumberSelectionTitle?: string;
  simNumberSelectionPlaceholder?: string;
  /** HTML. */
  simTypeSelectionTitle?: string;
  simTypeItems?: { value: string; label?: string }[];
  /** HTML. */
  eSimConfirmationText?: string;
  simReplacementReasonTitleText?: string;
  simReplacementReasonPlaceholder?: string;
  simReplacementReasonsV2?: ReplacementReasonOption[];
  /** Older pages give each reason one category. */
  simReplacementReasons?: (Omit<ReplacementReasonOption, 'category'> & { category?: string })[];
  simReplacementButtonLabel?: string;
  manageSim?: { text?: string };
  eSimModalConfigs?: DialogContent & { SUPPORTED_DEVICE_WARNING?: DeviceWarningTexts };

  /** Has the back end asked whether the number is still in use. */
  validateInactiveExpiredMsisdn?: boolean;
  errorMessages?: Record<string, string>;
  esimUnsupportedReplacementErrorMessage?: string;
  simReplacementAlreadyRequestedErrorMessage?: string;
  otacVerificationPagePath?: string;

  activationHeading?: string;
  /** "{0}" stands for the number. */
  activationSubHeading?: string;
  activationButtonLabel?: string;
}
