import type { TFunction } from 'i18next';
import type { ReactElement } from 'react';
import { GB } from '@/common/constants/countries';
import {
  ADD_ON_LINK,
  PHONES_PAGE,
  POSTPAID_BILLS,
  ROAMING_ADD_ONS_LINK,
} from '@/common/constants/navigationLinks';
import { AppNavigationType } from '@/common/enums/content';
import type { TextKey } from '@/common/locales/texts/en';
import { getBottomTabItem, type TabEntry } from '@/common/nav/appNavigation';
import { iconMapping } from '@/components/icons/iconMapping';
import { ReferAndEarnSvg } from '@/components/icons/things';
import type { NavigationItem } from '@/navigation/userFacts';
import type { Tab } from './tabRules';

const { navRoVeriri, navActivePlans, navUsage, navHelp, navMore, quickToolExpand } = iconMapping;

/** The scheme's name, the same in every language. */
const REFER_AND_EARN = 'Refer & Earn';

interface TabLook {
  /** The content's entry: a link value, or the place in the list. */
  entry: string | number;
  iconEntry?: string;
  /** What the tab shows when its entry has no text or icon. */
  text: TextKey | typeof REFER_AND_EARN;
  icon: ReactElement;
  /** What a tab without an entry leaves empty in Britain. */
  emptyInBritain?: 'text' | 'all';
}

const looks = {
  ROVERIRI: { entry: 'roveriri', text: 'roVeriri', icon: navRoVeriri, emptyInBritain: 'all' },
  ACTIVEPLANS: { entry: 'activePlans', iconEntry: 'postpaid', text: 'activePlans', icon: navActivePlans },
  ADDONS: { entry: ADD_ON_LINK, text: 'addOn', icon: navActivePlans },
  ROAMINGRATEFINDER: { entry: ROAMING_ADD_ONS_LINK, text: 'Roaming', icon: navActivePlans },
  SIMONLY: { entry: 'prepaid', text: 'simOnly', icon: navActivePlans },
  USAGEHISTORY: { entry: 'usage', text: 'usage', icon: navUsage },
  QUICKTOOL: { entry: 'shop', text: 'shop', icon: quickToolExpand, emptyInBritain: 'text' },
  HELP: { entry: 'help', text: 'Help', icon: navHelp, emptyInBritain: 'all' },
  MORE: { entry: 'more', text: 'more', icon: navMore, emptyInBritain: 'all' },
  PROFILE: { entry: 'profile', text: 'profile', icon: navRoVeriri },
  TOPUP: { entry: 'top_up', text: 'top_up', icon: navRoVeriri },
  INVOICES: { entry: 'invoices', text: 'invoices', icon: navRoVeriri },
  REWARDS: { entry: 'rewards', text: 'rewards', icon: navRoVeriri, emptyInBritain: 'all' },
  FEEDBACK: { entry: 1, text: 'feedback', icon: navRoVeriri },
  FEEDBACK1: { entry: 3, text: 'feedback', icon: navRoVeriri },
  REFERANDEARN: {
    entry: AppNavigationType.ReferAndEarn,
    text: REFER_AND_EARN,
    icon: <ReferAndEarnSvg />,
    emptyInBritain: 'all',
  },
  PHONESSCREEN: { entry: PHONES_PAGE, text: 'phones_page', icon: navRoVeriri },
  BILLSSCREEN: { entry: POSTPAID_BILLS, text: 'postpaid-bills', icon: navRoVeriri },
} satisfies Record<Tab, TabLook>;

/** What a tab's button shows. */
export interface TabFace {
  text?: string;
  /** A path of the content, or a drawing of the app. */
  icon?: string | ReactElement;
  /** Says what the tab is also where it shows no text. */
  name: string;
  /** The page that the tab's screen has to show. */
  offerUrl?: string;
}

const entryOf = (entry: string | number, item: NavigationItem | undefined): TabEntry | null | undefined => {
  if (typeof entry === 'string') return getBottomTabItem(entry, item);
  const found = item?.bottomNavigation?.[entry];
  return found?.appNavigationLink === 'feedback' ? found : null;
};

export function faceOf(tab: Tab, item: NavigationItem | undefined, country: string, t: TFunction): TabFace {
  const look: TabLook = looks[tab];
  const entry = entryOf(look.entry, item);
  const { icon } = (look.iconEntry ? entryOf(look.iconEntry, item) : entry) ?? {};
  // Without any content it would be a bar without a word.
  const empty = item && country === GB ? look.emptyInBritain : undefined;
  const ownText = look.text === REFER_AND_EARN ? look.text : t(look.text);
  return {
    text: entry?.label || (empty ? undefined : ownText),
    icon: icon || (empty === 'all' ? undefined : look.icon),
    name: entry?.label || ownText,
    offerUrl: tab === 'ROAMINGRATEFINDER' ? entry?.url : undefined,
  };
}
