import { isPurchaseBlockedError } from '@/common/purchase/purchaseBlocked';
import type { Dynamic } from '@/common/types/dynamic';

export interface ErrorModalConfig {
  title?: string;
  description?: string;
  buttonLabel?: string;
  buttonLink?: string;
}

/** Where the content explains why something can't be bought. */
const modals: Partial<Record<string, string>> = {
  UNLIMITED_LIMIT_EXCEEDED: 'boltonLimitReachedModal',
  NO_PARENT_PRODUCT: 'invalidParentProductModal',
  LIMIT_EXCEEDED: 'suspiciousActivitiesModal',
  ALREADY_EXISTS: 'addonAlreadyInCartModal',
  already_subscribed_to_this_addon: 'addonAlreadySubscribedModal',
};

/**
 * What the failure pop-up shows for a code of the cart. Codes that the content doesn't explain get its general text:
 * the plan is not for this customer.
 */
export function getErrorModalConfig(
  code: string | undefined,
  configJs: Dynamic,
  flow = 'unlimitedOnDemandFlow',
): ErrorModalConfig {
  const texts = isPurchaseBlockedError(code)
    ? configJs?.modals?.purchaseEligibilityFlow?.blocked
    : configJs?.modals?.[flow]?.[modals[code ?? ''] ?? ''];
  if (!texts) {
    return {
      description: configJs?.planNotEligibleErrorMessage,
      buttonLabel: configJs?.planNotEligibleErrorLoggedInButtonText,
      buttonLink: configJs?.planNotEligibleAppNavigationLink,
    };
  }
  const { title, description, buttons } = texts;
  return {
    title,
    description,
    buttonLabel: buttons?.continue?.label,
    buttonLink: buttons?.continue?.link,
  };
}
