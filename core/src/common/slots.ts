import type { Dynamic } from '@/common/types/dynamic';
import { slot } from '@/common/types/slot';

/**
 * What lower layers call in higher ones. `start.ts` fills each slot when the app starts; in a test without it,
 * calls do nothing.
 */

/** Signs the customer out and opens the sign-in screen. Does nothing when nobody is signed in. */
export const signOut = slot<[], Promise<void>>(Promise.resolve());

/** Follows a link of a content page: a link value of the app, a page, or an address outside. */
export const followLink = slot<[link: Dynamic], void>(undefined);

/** Sends an analytics event. */
export const logEvent = slot<[name: string, parameters?: Record<string, unknown>], void>(undefined);

/** The place of the selected tab in the tab bar, from 0. */
export const selectedTab = slot<[], number | undefined>(undefined);

/** Records how a visit goes, where the customer agreed to it. */
export const startSessionCapture = slot<[], void>(undefined);
export const stopSessionCapture = slot<[], void>(undefined);
