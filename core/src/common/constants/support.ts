import { buildValues } from '@/platform/buildValues';

/** The brand word. */
export const APP_NAME = 'tuvora';

/* How to reach customer service: from an own SIM, from any other, and by mail. */
export const CALL_SUPPORT_NUMBER_FOR_TUVORA_SIM = '322';
export const CALL_SUPPORT_NUMBER_FOR_OTHER_NETWORK = '+33199003220';
export const SUPPORT_EMAIL_ADDRESS = 'support@tuvora.example';

/** The Dutch help site; a language and a page follow. */
export const nlHelpUrl = buildValues.dutchHelpUrl ?? '';

/** Where the British rewards site lies. Ask `isUnder(address, UK_REWARDS_PAGE_DOMAIN)`. */
export const UK_REWARDS_PAGE_DOMAIN = buildValues.rewardsUrl ?? '';
