import { LogsManager } from '@/analytics/LogsManager';
import { Config } from '@/common/config/config';
import { CONSENT_GIVEN, FUNCTIONAL_COOKIES_CODE } from '@/common/constants/consentValues';
import { sessionIdQueryString } from '@/common/constants/contentPaths';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { truncateAndReplace } from '@/common/format/texts';
import { inTime } from '@/common/inTime';
import { KeychainManager } from '@/common/storage/KeychainManager';
import { dispatch } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';
import { setAdobeTargetExperience } from '@/gateway/store/oldActions';
import { randomId } from '@/platform/device/device';
import { consentManager } from '@/platform/vendors/consentManager';
import type { TaskRun } from '@/state/requests/requestRecords';
import type { AEMPageJSON } from './pageReaders';

/*
 * Parts of some pages differ by visitor. The page names places ("mboxes"), and the targeting service answers with
 * what this visitor sees there: pieces of the page, to be laid over it.
 */

export interface Mbox {
  name: string;
  /** Counts from 1. */
  index: number;
}

/** A start-up waits for the navigation page, so the service may not keep it for long. */
const PATIENCE = 5000;

export const mapMboxesToPayload = (names: string[] = []): Mbox[] =>
  names.map((name, place) => ({ name, index: place + 1 }));

/** One id for all visits until the next sign-out. */
async function sessionId(): Promise<string> {
  const stored = await KeychainManager.getInstance().getItem(STORAGE_KEYS.ADOBE_TARGET_USER_SESSION_ID);
  if (stored) return stored;
  const id = randomId().replace(/[^a-z\d]/gi, '');
  await KeychainManager.getInstance().setItem(STORAGE_KEYS.ADOBE_TARGET_USER_SESSION_ID, id);
  return id;
}

/** What the service has for this visitor, who must have agreed to be told apart. */
async function askService(mboxes: Mbox[]): Promise<Dynamic> {
  const consent = await consentManager.getConsentStatusForCategory(FUNCTIONAL_COOKIES_CODE);
  if (consent !== CONSENT_GIVEN) return null;
  const address = truncateAndReplace(
    Config.ADOBE_TARGET_MBOX_URL ?? '',
    sessionIdQueryString,
    await sessionId(),
  );
  const response = await fetch(address, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ context: { channel: 'web' }, execute: { mboxes } }),
  });
  return response.ok ? response.json() : null;
}

const answerOf = (mboxes: Mbox[]): Promise<Dynamic> =>
  inTime(
    askService(mboxes).catch(() => null),
    PATIENCE,
    () => null,
  );

const isPlainRecord = (value: unknown): value is Record<string, Dynamic> =>
  !!value && typeof value === 'object' && !Array.isArray(value);

/** Keys through which an answer could reach what all records share. */
const unsafeKeys = ['__proto__', 'constructor', 'prototype'];

/** Lays records over a target, key by key, and changes it. Lists and plain values replace what was there. */
export function mergeDeep<Target>(target: Target, ...sources: unknown[]): Target {
  if (!isPlainRecord(target)) return target;
  const merged: Record<string, Dynamic> = target;
  for (const source of sources.filter(isPlainRecord)) {
    for (const [key, value] of Object.entries(source)) {
      if (unsafeKeys.includes(key)) continue;
      merged[key] = isPlainRecord(value) ? mergeDeep(merged[key] || {}, value) : value;
    }
  }
  return target;
}

/** The page as this visitor sees it, and the tokens that tell the analytics which variant that is. */
interface TargetedPage {
  mergedJson: AEMPageJSON;
  targetTokenData?: Record<string, string>;
}

/**
 * Lays the visitor's variants over a page, which may still be on its way. Without consent, and when the service fails
 * or takes too long, the page stays as it is. Fails only when the page does.
 */
export async function getMergedJsonAndTargetTokens(
  page: AEMPageJSON | Promise<AEMPageJSON>,
  mboxes: Mbox[],
): Promise<TargetedPage> {
  const [plain, answer] = await Promise.all([page, answerOf(mboxes)]);
  if (!answer) return { mergedJson: plain };
  try {
    const answered: Dynamic[] = answer.execute?.mboxes ?? [];
    const contents = answered.map(({ options }) => options?.[0].content);
    const targetTokenData = answered.length ? answered[0].options[0].responseTokens : undefined;
    // A copy, so that an answer of another form leaves the page whole.
    const mergedJson = mergeDeep(JSON.parse(JSON.stringify(plain)), ...contents);
    LogsManager.getInstance().logExperienceViewed({
      experiment_id: targetTokenData?.['activity.name'],
      variant_id: targetTokenData?.['experience.name'],
    });
    return { mergedJson, targetTokenData };
  } catch {
    return { mergedJson: plain };
  }
}

/** A page with its variants for a content record. The analytics know of them before the screens do. */
export async function targetedPage(
  page: AEMPageJSON | Promise<AEMPageJSON>,
  mboxes: Mbox[],
  run: TaskRun,
): Promise<AEMPageJSON> {
  const { mergedJson, targetTokenData } = await getMergedJsonAndTargetTokens(page, mboxes);
  if (run.isCurrent()) dispatch(setAdobeTargetExperience(targetTokenData));
  return mergedJson;
}
