/*
 * Passes what the app tells about its running on to `report`, as reports of the kind 'monitoring'.
 * `about` gathers the token, version and user that go with each report. Start comes first: it
 * replaces `about`, so a version or user set earlier is gone.
 */
import { report } from './telemetry';

export type LogLevel = 'ERROR' | 'WARN' | 'INFO' | 'VERBOSE' | 'DEBUG';

let running = false;
let about: Record<string, unknown> = {};

/** The agent that watches how the app runs. Every call does nothing until it was started. */
export const monitoring = {
  start(token: string, options: Record<string, unknown> = {}) {
    running = true;
    about = { token };
    report('monitoring', { ...about, name: 'start', options });
  },
  setScriptVersion(version: string) {
    about = { ...about, version };
  },
  setUserId(userId: string) {
    about = { ...about, userId };
  },
  breadcrumb(name: string, attributes: Record<string, unknown> = {}) {
    if (running) report('monitoring', { ...about, name, attributes });
  },
  log(level: LogLevel, message: string) {
    if (running) report('monitoring', { ...about, name: 'log', level, message });
  },
  recordError(error: unknown) {
    // Anything can be thrown, so a bare text is wrapped: 'oops' becomes an `Error` with that
    // message, whose stack leads here.
    const { name, message, stack } = error instanceof Error ? error : new Error(String(error));
    if (running) report('monitoring', { ...about, name: 'error', error: { name, message, stack } });
  },
};
