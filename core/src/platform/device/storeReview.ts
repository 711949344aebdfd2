import { isAvailableAsync, requestReview } from 'expo-store-review';

/** Asks the system to offer a review in the store. Answers whether it did. */
export async function askForReview(): Promise<boolean> {
  if (!(await isAvailableAsync())) return false;
  await requestReview();
  return true;
}
