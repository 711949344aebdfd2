import { phoneOS } from '../device/os';
import type * as phone from './applePay';

/** The iPhone that the browser plays has a card in its wallet. */
export const canUseApplePay: typeof phone.canUseApplePay = async () => phoneOS === 'ios';
