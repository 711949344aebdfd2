import { device } from '../device/device';
import { report } from './telemetry';

const MOST_LINES = 50;

let userId = '';
let attributes: Record<string, string> = {};
let lines: string[] = [];

/** Errors that the app survived, with the last lines that it logged before them. */
export const crashReports = {
  setUserId(id: string) {
    userId = id;
  },
  setAttributes(values: Record<string, string>) {
    attributes = { ...attributes, ...values };
  },
  /** Goes along with the next error. */
  log(line: string) {
    lines = [...lines, line].slice(-MOST_LINES);
  },
  recordError(error: unknown, name?: string) {
    const { message, stack, name: ownName } = error instanceof Error ? error : new Error(String(error));
    // Without its build nobody can tell which source map reads the stack.
    const { readableVersion: build, system } = device;
    report('crash', { name: name ?? ownName, message, stack, build, system, log: lines, userId, attributes });
    lines = [];
  },
};
