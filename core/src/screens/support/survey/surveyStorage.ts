import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { inKeyValueStore, isRecord, storedJson } from '@/common/storage/stored';
import { getState } from '@/common/store/stateAccess';
import { sessionSurveys } from '@/common/user/sessionSurveys';

/** A survey of the content's list. */
export interface SurveyEntry {
  /** One of `SurveyFlow`. */
  readonly flow?: string;
  readonly surveyURL?: string;
  /** Days until it is due again. Without it nobody is asked twice. */
  readonly frequency?: number | null;
}

const DAY_MS = 86_400_000;

/** Guests share a record. */
const getCurrentUserEmailId = () => getState().oldReducer?.userDetails?.emailId || 'guest';
const getSessionKey = (surveyURL: string) => `${getCurrentUserEmailId()}:${surveyURL}`;

/** When the customer completed which survey, by its address. */
const completed = () =>
  storedJson<Record<string, string>>(
    inKeyValueStore,
    `${STORAGE_KEYS.SURVEY_COMPLETED_FLOWS}:${getCurrentUserEmailId()}`,
    {},
    isRecord,
  );

export const getCompletedSurveys = () => completed().read();

export async function markSurveyCompleted(surveyURL: string | undefined): Promise<void> {
  if (!surveyURL) return;
  sessionSurveys.add(getSessionKey(surveyURL));
  await completed().update((surveys) => ({ ...surveys, [surveyURL]: new Date().toISOString() }));
}

/** Puts a survey off until the app was away. */
export function markSurveyDismissedForSession(surveyURL: string | undefined): void {
  if (surveyURL) sessionSurveys.add(getSessionKey(surveyURL));
}

export async function isSurveyDue(entry: SurveyEntry | undefined): Promise<boolean> {
  if (!entry?.surveyURL || sessionSurveys.has(getSessionKey(entry.surveyURL))) return false;
  const last = (await getCompletedSurveys())[entry.surveyURL];
  if (!last) return true;
  const { frequency } = entry;
  return typeof frequency === 'number' && (Date.now() - Date.parse(last)) / DAY_MS >= frequency;
}
