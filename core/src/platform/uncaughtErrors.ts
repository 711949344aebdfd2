type Handler = (error: unknown, isFatal?: boolean) => void;

interface ErrorUtils {
  setGlobalHandler(handler: Handler): void;
}

/** Takes the errors that nobody caught, in place of the system's own handling. */
export function onUncaughtError(handler: Handler): void {
  (globalThis as { ErrorUtils?: ErrorUtils }).ErrorUtils?.setGlobalHandler(handler);
}
