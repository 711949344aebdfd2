import type { Dynamic } from '@/common/types/dynamic';
import { slot } from '@/common/types/slot';
import type { Navigation } from '@/navigation/moveTo';

/**
 * What lower layers call in higher ones. `start.ts` fills each slot when the app starts; in a test without it,
 * calls do nothing.
 */

/** Signs the customer out and opens the sign-in screen. Does nothing when nobody is signed in. */
export const signOut = slot<[], Promise<void>>(Promise.resolve());

/** What the entry of a link says beside its address, and the page that it was pressed on. */
export interface LinkDetails {
  /** The link value: it picks the page of the app. Without it the address is opened as a page of the shop. */
  appNavigationLink?: string;
  /** Of the asking screen; else the app's. */
  navigation?: Navigation;
  /** Pressed outside the lists of the shop: on a banner, a card or an icon. */
  isStandaloneEntry?: boolean;
  /** Makes the page the whole history, where the link value knows that. */
  reset?: boolean;
  /** From a push message or a deep link, and what analytics is told of it. */
  isNotification?: boolean;
  isInboxNotification?: boolean;
  analyticsData?: object;
  [field: string]: Dynamic;
}

/** Follows a link of a content page: a link value of the app, a page, or an address outside. */
export const followLink = slot<[link: Dynamic, details?: LinkDetails], void>(undefined);

/** Sends an analytics event. */
export const logEvent = slot<[name: string, parameters?: Record<string, unknown>], void>(undefined);

/** The place of the selected tab in the tab bar, from 0. */
export const selectedTab = slot<[], number | undefined>(undefined);

/** Records how a visit goes, where the customer agreed to it. */
export const startSessionCapture = slot<[], void>(undefined);
export const stopSessionCapture = slot<[], void>(undefined);
