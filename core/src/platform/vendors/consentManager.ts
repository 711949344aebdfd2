import { buildValues } from '../buildValues';
import { keep, recall } from '../storage/keptState';

/** 1 given, 0 refused, -1 not answered yet. */
export type ConsentStatus = 1 | 0 | -1;

export interface ConsentGroup {
  OptanonGroupId: string;
  GroupName: string;
  GroupDescription: string;
  /** Needed for the app to work, so nobody is asked. */
  AlwaysActive?: boolean;
}

export interface ConsentTexts {
  title: string;
  description: string;
  acceptAll: string;
  rejectAll: string;
  settings: string;
  save: string;
  alwaysActive: string;
}

export interface DomainData {
  Groups: ConsentGroup[];
  Texts: ConsentTexts;
}

interface Choices {
  at: string;
  given: Record<string, boolean>;
}

/** How a choice was made. */
export type ConsentInteraction = 'bannerAcceptAll' | 'bannerRejectAll' | 'preferencesSave';

type Listener = (category: string, status: ConsentStatus) => void;

const KEPT_AS = 'consent';

let domain: DomainData | undefined;
let choices: Choices | undefined;
let loaded: Promise<unknown> | undefined;
let pending: Record<string, boolean> = {};
let asking = false;
let broadcast: string[] = [];
const listeners = new Map<string, Set<Listener>>();
const watchers = new Set<() => void>();

const loadChoices = () => {
  loaded ??= recall<Choices>(KEPT_AS).then((kept) => {
    choices ??= kept;
  });
  return loaded;
};

const setAsking = (value: boolean) => {
  asking = value;
  for (const watcher of watchers) watcher();
};

function statusOf(category: string): ConsentStatus {
  if (domain?.Groups.some((group) => group.OptanonGroupId === category && group.AlwaysActive)) return 1;
  const given = choices?.given[category];
  if (given === undefined) return -1;
  return given ? 1 : 0;
}

/** Asks customers which cookies and services they agree to, and remembers their answers. */
export const consentManager = {
  /**
   * Fetches the groups in the customer's language; with `showBanner` the customer is asked, unless they have
   * answered before. Fails when the service doesn't answer.
   */
  async start(
    storageLocation: string,
    domainId: string,
    language: string,
    _parameters: { androidUXParams?: string } = {},
    showBanner = false,
  ): Promise<{ responseString: string }> {
    await loadChoices();
    const query = `location=${encodeURIComponent(storageLocation)}&domain=${encodeURIComponent(domainId)}`;
    const response = await fetch(
      `${buildValues.consentUrl}?${query}&language=${encodeURIComponent(language)}`,
    );
    if (!response.ok) throw new Error(`The consent service answered ${response.status}.`);
    const responseString = await response.text();
    domain = JSON.parse(responseString).culture.DomainData;
    setAsking(showBanner && !choices);
    return { responseString };
  },

  async getConsentStatusForCategory(category: string): Promise<ConsentStatus> {
    await loadChoices();
    return statusOf(category);
  },

  /** Takes effect with `saveConsent`. */
  updatePurposeConsent(category: string, given: boolean) {
    pending[category] = given;
  },

  saveConsent(interaction: ConsentInteraction) {
    const before = new Map(broadcast.map((category) => [category, statusOf(category)]));
    const all = domain?.Groups.map((group) => group.OptanonGroupId) ?? [];
    const forAll = (given: boolean) => Object.fromEntries(all.map((category) => [category, given]));
    const given = {
      ...choices?.given,
      ...(interaction === 'bannerAcceptAll' && forAll(true)),
      ...(interaction === 'bannerRejectAll' && forAll(false)),
      ...pending,
    };
    pending = {};
    choices = { at: new Date().toISOString(), given };
    keep(KEPT_AS, choices);
    setAsking(false);
    for (const [category, status] of before) {
      const now = statusOf(category);
      if (now !== status) for (const listener of listeners.get(category) ?? []) listener(category, now);
    }
  },

  /** Which categories `onChange` tells of. */
  setBroadcastCategories(categories: string[]) {
    broadcast = categories;
  },

  /** Answers how to stop. */
  onChange(category: string, listener: Listener): () => void {
    const known = listeners.get(category) ?? new Set();
    listeners.set(category, known.add(listener));
    return () => known.delete(listener);
  },

  /** The script that tells a web page the answers, so that it doesn't ask again; empty before there are any. */
  async webViewScript(): Promise<string> {
    await loadChoices();
    if (!choices) return '';
    const groups = Object.keys(choices.given).map(
      (category) => `${category}:${Math.max(0, statusOf(category))}`,
    );
    return `var OTExternalConsent = ${JSON.stringify({ consentedDate: choices.at, groups: groups.join(',') })};`;
  },
};

/** What `ConsentHost` draws: the question, while it is open. */
export const consentQuestion = {
  watch(watcher: () => void) {
    watchers.add(watcher);
    return () => watchers.delete(watcher);
  },
  current: () => (asking ? domain : undefined),
};
