import { dispatch } from '@/common/store/stateAccess';
import { askForReview } from '@/platform/device/storeReview';
import { keyValueStore } from '@/platform/storage/keyValueStore';
import { ConfigManager } from './ConfigManager';

const LAST_SHOWN = '@lastDisplayedDate';

const midnight = (date: Date) => new Date(date).setHours(0, 0, 0, 0);

/** Whether enough days, by the calendar, have passed since the last time. */
export function shouldShowReviewPrompt(last: Date, today: Date, days: number): boolean {
  const next = new Date(last);
  next.setDate(next.getDate() + days);
  return midnight(today) >= midnight(next);
}

/** The payment that the review was to follow is dealt with. */
const forgetPayment = () => dispatch({ type: 'IS_PAYMENT_SUCCESS', payload: false });

/** Asks for a review in the store, unless the last time is too near. Never fails. */
export async function showReviewPrompt(): Promise<void> {
  try {
    const last = await keyValueStore.getItem(LAST_SHOWN);
    const days = Number(ConfigManager.getInstance().reviewPopupIntervalInDays());
    if (last && !shouldShowReviewPrompt(new Date(last), new Date(), days)) return;
    if (!(await askForReview())) return;
    forgetPayment();
    await keyValueStore.setItem(LAST_SHOWN, new Date().toISOString());
  } catch {
    forgetPayment();
  }
}
