import type * as phone from './applePay';
import { phoneOS } from './os';

/** The iPhone that the browser plays has a card in its wallet. */
export const canUseApplePay: typeof phone.canUseApplePay = async () => phoneOS === 'ios';
