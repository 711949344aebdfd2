/** A phone draws beside the app's code, so nothing that a press sets going delays its page. */
export const afterPress = (): Promise<void> | undefined => undefined;
