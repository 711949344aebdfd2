/*
 * Passes uncaught errors, as fatal, and unhandled rejections, as not fatal, to the handler that
 * was set last.
 */
import type * as phone from './uncaughtErrors';

type Handler = Parameters<typeof phone.onUncaughtError>[0];
let current: Handler | undefined;

function listen() {
  // Some error events carry only a message, which is then wrapped in an `Error`.
  window.addEventListener('error', ({ error, message }) => current?.(error ?? new Error(message), true));
  window.addEventListener('unhandledrejection', ({ reason }) => current?.(reason, false));
}

export const onUncaughtError: typeof phone.onUncaughtError = (handler) => {
  // The listeners read `current` at each event, so a later handler replaces it without a second
  // pair.
  if (!current) listen();
  current = handler;
};
