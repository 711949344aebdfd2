import { compareVersions } from '@/common/config/versions';
import { enAutorenewal, frAutorenewal } from '@/common/constants/countries';
import {
  autorenewaltext,
  contractsInformation,
  logout,
  postpaid_configurator,
  prepaid_configurator,
  rates,
  retention,
} from '@/common/constants/navigationLinks';
import { RetentionStatus } from '@/common/enums/users';
import { getUrlTitle } from '@/common/links/contentAddress';
import type { LinkValue } from '@/navigation/links/linkTable';
import { device } from '@/platform/device/device';

/** An entry of the More menu, as the content has it. */
export interface MenuEntry {
  label?: string;
  icon?: string;
  url?: string;
  /** A link value, "logout" or "language". */
  appNavigationLink?: string;
  accessibilityId?: string;
  /** The first version of the app that has what the entry leads to. */
  supportedVersion?: string;
}

export interface MenuCategory {
  name?: string;
  menuNavigation?: MenuEntry[];
}

interface Retention {
  status?: string | null;
}

/** What decides which entries a customer sees. */
export interface MenuFacts {
  isPostPaid: boolean;
  /** Of the selected number. */
  retentionDetails: Retention | null;
  /** Of each number of an account with several contracts, else null. */
  multiRetentionDetails: Retention[] | null;
  showTarifChangePostPaid?: boolean;
  showTarifChangePrePaid?: boolean;
}

const isEligible = (details: Retention | null) => details?.status === RetentionStatus.eligible;

/** Entries that only some customers can use. */
const conditions: Partial<Record<string, (facts: MenuFacts) => boolean | undefined>> = {
  [contractsInformation]: ({ isPostPaid }) => isPostPaid,
  [retention]: ({ retentionDetails, multiRetentionDetails }) =>
    isEligible(retentionDetails) || multiRetentionDetails?.some(isEligible),
  [postpaid_configurator]: ({ isPostPaid, showTarifChangePostPaid }) => isPostPaid && showTarifChangePostPaid,
  [prepaid_configurator]: ({ isPostPaid, showTarifChangePrePaid }) => !isPostPaid && showTarifChangePrePaid,
};

export function isShown({ appNavigationLink = '', supportedVersion }: MenuEntry, facts: MenuFacts): boolean {
  const condition = conditions[appNavigationLink];
  if (condition && !condition(facts)) return false;
  return !supportedVersion || !compareVersions(device.appVersion, supportedVersion);
}

/** What is about a customer's own numbers and account. */
const ofAccount = new Set<string | undefined>([
  'biometric',
  'bundleAutoRenewal',
  'change_plan',
  'delete',
  'esimMigration',
  'invoices',
  'manage_plans',
  'manage_sim',
  'payment-history',
  'payment_history',
  'portIn',
  'postpaid-bills',
  'profile',
  'rewards_page',
  'roveriri.html',
  'saved_payments',
  'simswap',
  'usage',
  'usageWithFilter',
] satisfies LinkValue[]);

const isForAll = ({ appNavigationLink = '' }: MenuEntry) =>
  !ofAccount.has(appNavigationLink) && !conditions[appNavigationLink] && appNavigationLink !== logout;

/** The entries that are of use to someone who isn't signed in. */
export const entriesForGuest = (entries: MenuEntry[]): MenuEntry[] => entries.filter(isForAll);

export const categoriesForGuest = (categories: MenuCategory[]): MenuCategory[] =>
  categories
    .map(({ name, menuNavigation = [] }) => ({ name, menuNavigation: entriesForGuest(menuNavigation) }))
    .filter(({ menuNavigation }) => menuNavigation.length > 0);

/** The link value that an entry stands for. Older entries say by their address or text what they open. */
export function linkValueOf(
  { label, url, appNavigationLink }: MenuEntry,
  language: string,
  usageDesign: string | undefined,
): string | undefined {
  if (url?.includes(rates)) return getUrlTitle(url);
  if (label?.includes(language === 'en' ? enAutorenewal : frAutorenewal)) return autorenewaltext;
  const opensList = appNavigationLink?.toLowerCase().includes('usage') && usageDesign === 'filterAndSort';
  return opensList ? `${appNavigationLink}WithFilter` : appNavigationLink;
}
