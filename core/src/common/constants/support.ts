import { buildValues } from '@/platform/buildValues';

/** The brand word. */
export const APP_NAME = 'tuvora';

export const CALL_SUPPORT_NUMBER_FOR_TUVORA_SIM = buildValues.supportNumberForOwnSim ?? '';
export const CALL_SUPPORT_NUMBER_FOR_OTHER_NETWORK = buildValues.supportNumberForOtherNetworks ?? '';
export const SUPPORT_EMAIL_ADDRESS = buildValues.supportEmailAddress ?? '';

/** The Dutch help site; a language and a page follow. */
export const nlHelpUrl = buildValues.dutchHelpUrl ?? '';

/** Where the British rewards site lies. Ask `isUnder(address, UK_REWARDS_PAGE_DOMAIN)`. */
export const UK_REWARDS_PAGE_DOMAIN = buildValues.rewardsUrl ?? '';
