import { SimType } from '@/common/enums/sims';
import type { DeviceTexts } from './deviceContent';
import type { DeviceStep } from './deviceStep';

/** The block that offers a SIM card or an eSIM. */
export interface SimTypeBlock {
  /** HTML. */
  title?: string;
  items?: { label?: string; value: string }[];
  /** HTML. */
  eSimOnlyFlowDescription?: string;
  /** `appLink` is the path of the page with plans. */
  confirmButtonProps?: { text?: string; appLink?: string };
  esimCompatibilityFormProps?: DeviceTexts & {
    /** For a phone that is described, and for one of the lists. */
    submitCta?: { style?: string };
    continueCta?: { style?: string };
    feedbackModalProps?: {
      image?: { src?: string };
      title?: string;
      /** HTML. */
      description?: string;
      buttons?: { continue?: { label?: string } };
    };
  };
}

/** A SIM card fits every phone. Where the content lists no phones, an eSIM may go into any. */
export function canOrderSim(simType: string | undefined, brands: unknown[] | undefined, step: DeviceStep) {
  if (simType === SimType.SIM) return true;
  return simType === SimType.eSIM && (brands?.length === 0 || step.isComplete);
}
