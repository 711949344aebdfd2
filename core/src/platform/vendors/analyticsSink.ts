import { keep, recall } from '../storage/keptState';
import { consentManager } from './consentManager';
import { report } from './telemetry';

const KEPT_AS = 'analytics-collection';
/** Performance and targeting: what analytics serves. */
const GROUPS = ['C0002', 'C0004'];

let collecting: boolean | undefined;
const known = recall<boolean>(KEPT_AS).then((kept) => {
  collecting ??= kept ?? true;
});

async function isRefused(): Promise<boolean> {
  const answers = await Promise.all(GROUPS.map(consentManager.getConsentStatusForCategory));
  return answers.every((status) => status === 0);
}

/** Held back until it is known what the customer said at an earlier start. */
async function collect(send: () => void) {
  await known;
  if (collecting && !(await isRefused())) send();
}

/**
 * Where analytics events go. Nothing leaves the phone while the customer refuses, or while collection is switched
 * off, which outlives a restart. No call fails.
 */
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
