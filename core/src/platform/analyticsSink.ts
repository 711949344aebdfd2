import { keep, recall } from './keptState';
import { report } from './telemetry';

const KEPT_AS = 'analytics-collection';

let collecting: boolean | undefined;
const known = recall<boolean>(KEPT_AS).then((kept) => {
  collecting ??= kept ?? true;
});

/** Held back until it is known whether the customer agreed at an earlier start. */
const collect = (send: () => void) => {
  known.then(() => collecting && send());
};

/** Where analytics events go. Nothing leaves the phone while collection is off, which outlives a restart. */
export const analyticsSink = {
  logEvent: (name: string, parameters: Record<string, unknown> = {}) =>
    collect(() => report('event', { name, parameters })),
  logScreenView: (screen: Record<string, unknown>) => collect(() => report('screen', screen)),
  setUserProperties: (properties: Record<string, string | null>) =>
    collect(() => report('user', { properties })),
  setCollectionEnabled(enabled: boolean) {
    collecting = enabled;
    keep(KEPT_AS, enabled);
  },
};
