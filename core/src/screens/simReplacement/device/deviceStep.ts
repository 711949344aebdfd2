import { NotApplicable } from '@/common/constants/fallbackTexts';
import { EsimMigrationCompatibilityType } from '@/common/enums/sims';
import type { PhoneBrand, PhoneModel } from './deviceContent';

const { BRAND_NOT_LISTED, MODEL_NOT_LISTED } = EsimMigrationCompatibilityType;

/** What the customer has said of their phone. */
export interface DeviceEntries {
  brand?: PhoneBrand;
  model?: PhoneModel;
  /* In their own words, where a list lacks it. */
  brandText: string;
  modelText: string;
  /** They have looked, and the phone takes an eSIM. */
  isAcknowledged: boolean;
}

export interface DeviceStep {
  /** The list that lacks the phone, and what the customer writes instead. */
  unlisted?: 'brand' | 'model';
  description?: string;
  /** The customer has to look at the phone itself. */
  asksForLook: boolean;
  /** The phone takes an eSIM, or is described. */
  isComplete: boolean;
}

/** What is still to be asked. `exempt` is the name of a model whose owners needn't look. */
export function deviceStep(entries: DeviceEntries, exempt?: string): DeviceStep {
  const { brand, model, brandText, modelText, isAcknowledged } = entries;
  if (brand?.value === BRAND_NOT_LISTED) {
    const isComplete = Boolean(brandText.trim());
    return { unlisted: 'brand', description: brandText, asksForLook: false, isComplete };
  }
  const asksForLook = Boolean(model?.requiresCompatibilityAcknowledgement) && model?.name !== exempt;
  const isChecked = Boolean(brand && model) && (isAcknowledged || !asksForLook);
  return model?.value === MODEL_NOT_LISTED
    ? {
        unlisted: 'model',
        description: modelText,
        asksForLook,
        isComplete: isChecked && Boolean(modelText.trim()),
      }
    : { asksForLook, isComplete: isChecked };
}

/** What the team needs to look for a phone that the lists lack. */
export const questionAbout = ({ brand }: DeviceEntries, { unlisted }: DeviceStep, email = '') =>
  [unlisted === 'brand' ? NotApplicable : brand?.value, NotApplicable, email].join(' | ');
