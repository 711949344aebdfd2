import { requireOptionalNativeModule } from 'expo';

/**
 * An iPhone copies the session into the cookies of web pages, and back from there. Android and browsers have one place
 * for both, which the back end empties when it ends the session.
 */
export async function forgetWebCookies(): Promise<void> {
  // In `modules/`.
  await requireOptionalNativeModule<{ clearAsync(): Promise<void> }>('WebCookies')?.clearAsync();
}
