import { requireOptionalNativeModule } from 'expo';

/** Comes with the payment provider's kit, and only on an iPhone. */
const ApplePay = requireOptionalNativeModule<{ canUseApplePay(): Promise<boolean> }>('ApplePay');

export async function canUseApplePay(): Promise<boolean> {
  try {
    return Boolean(await ApplePay?.canUseApplePay());
  } catch {
    return false;
  }
}
