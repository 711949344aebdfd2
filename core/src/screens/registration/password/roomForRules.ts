import { EXTRA_HEIGHT_ON_SCROLL } from '@/common/constants/measures';
import { getScreenHeight } from '@/common/screen/scale';

/** Keeps the rules under a new password above the keyboard, as far as a small phone has the room. */
export const roomForRules = () => ({ bottomOffset: Math.min(EXTRA_HEIGHT_ON_SCROLL, getScreenHeight() / 4) });
