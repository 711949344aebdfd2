import { moveTo, type Navigation, type RouteParams } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';

/**
 * Has the customer prove by a one-time code that their number or e-mail address is theirs. The parameters say what the
 * code protects, who sends it, and how the caller learns that it was right.
 *
 *     verifyByCode(navigation, { isAddressChangeFlow: true, callBackAddressOptVerified: openEditor });
 */
export const verifyByCode = (navigation: Navigation, params: RouteParams['AddressVerificationScreen']) =>
  moveTo(navigation, 'navigate', ScreenMap.AddressVerificationScreen, params);
