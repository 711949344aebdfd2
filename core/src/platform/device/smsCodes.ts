import { requireOptionalNativeModule } from 'expo';

/** What a build's own reader of text messages gives. It hears one message for each start. */
interface SmsCodeModule {
  startListening(): Promise<void>;
  addListener(event: 'onCode', listener: (message: { code?: string }) => void): { remove(): void };
}

const reader = requireOptionalNativeModule<SmsCodeModule>('SmsCodeReader');

/**
 * One-time codes that arrive by text message. Without a reader, as on iOS and in a browser, nothing is heard: there the
 * keyboard offers the code to a field that is marked for it.
 */
export const smsCodes = {
  /** Waits for the next message with a code. Answers how to stop. */
  listen(onCode: (code: string) => void): () => void {
    const subscription = reader?.addListener('onCode', ({ code }) => code && onCode(code));
    // The customer can still type the code.
    reader?.startListening().catch(() => undefined);
    return () => subscription?.remove();
  },
};
