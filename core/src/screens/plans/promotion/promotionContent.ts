import type { PromotionStatus } from './promotionConstants';

type DateFormats = Partial<Record<'FULL_DATE_FORMAT' | 'DATE_FORMAT', string>>;

/** The heading of a step. "{0}" stands for the plan's name. */
interface StepTexts {
  /** Shown where there are two steps. */
  titlePrefix?: string;
  title?: string;
}

export interface PromotionContent {
  appTitle?: string;
  confirmButtonProps?: { text?: string };
  injectedValuesFormatMap?: DateFormats;
  offerBanner?: Partial<Record<PromotionStatus, { text?: string }>> & {
    infoLabel?: Partial<Record<PromotionStatus, { text?: string; color?: string }>>;
  };
  noActionNeededSection?: { description?: string };
  autorenew?: StepTexts & {
    labels?: { on?: string; off?: string };
    styles?: Partial<Record<`${'enabled' | 'disabled'}${'BorderColor' | 'Color'}`, string>>;
  };
  cpa?: StepTexts & { allowedPaymentMethods?: string[] };
}

/** The thanks, and the pop-up of a method that couldn't be stored. */
export interface CardContent {
  title?: string;
  /** HTML. */
  description?: string;
  image?: { src?: string };
  injectedValuesFormatMap?: DateFormats;
}
