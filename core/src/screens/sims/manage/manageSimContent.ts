import type { NumberRow } from '@/state/contracts/usePostpaidMultiMsisdn';

/** A number of the account, as the page lists it. */
export interface ManageSimEntry extends Pick<NumberRow, 'nickname' | 'hasPlan' | 'isEsim' | 'isInDunning'> {
  /** Calling code first. */
  simNumber: string;
}

/** The PUK that the code screen has fetched. */
export interface PukDetails {
  pukMsisdn?: string | null;
  pukCode?: string | null;
}

declare module '@/navigation/moveTo' {
  interface RouteParams {
    ManageYourSimScreen: PukDetails;
  }
}

interface ReplaceLink {
  text?: string;
  link?: string;
  appNavigationType?: string;
}

/** With `enableManageSim` the fields of the link have other names. */
interface ReplaceContent extends ReplaceLink {
  appText?: string;
  appLink?: string;
  appNavigationCategory?: string;
}

export interface SimCardBlockContent {
  enable?: boolean;
  blockedLabel?: string;
  /** HTML; the number goes in its `{0}`. */
  infoMessage?: string;
  blockCtaLabel?: string;
  customerServiceCta?: { label?: string; link?: string; appNavigationLink?: string };
  confirmationModal?: {
    title?: string;
    description?: string;
    confirmLabel?: string;
    cancelLabel?: string;
    successLink?: string;
  };
}

export interface ManageSimContent {
  title?: string;
  variant?: string;
  /** The count of numbers goes in its `{0}`. */
  linkedSimDesc?: string;
  maxCountWarnMessage?: string;
  attachNewSim?: string;
  simsAlreadyLinkedMsg?: string;
  enableSimSwapFromWebInfo?: boolean;
  simSwap?: { appText?: string; appDescription?: string };
  msisdnSwitch?: { variant?: string; blockedLabel?: string; blockedDescription?: string };
  sim?: { icon?: string };
  esim?: { icon?: string };
  activeMonthPlanLabel?: string;
  delinkLabel?: string;
  /** A replacement goes through the checkout. */
  enableManageSim?: boolean;
  replaceSim?: ReplaceContent;
  replaceEsim?: ReplaceContent;
  pukCodeLabel?: string;
  /** The PUK goes in its `{0}`. */
  pukCodeText?: string;
  simCardBlock?: SimCardBlockContent;
}

/** The link that replaces a SIM of this kind. */
export function getContentSim(content: ManageSimContent, { isEsim }: ManageSimEntry): ReplaceLink {
  const replace = (isEsim ? content.replaceEsim : content.replaceSim) ?? {};
  if (!content.enableManageSim) return replace;
  return { text: replace.appText, link: replace.appLink, appNavigationType: replace.appNavigationCategory };
}
