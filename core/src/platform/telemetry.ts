import { onAppStateChange } from './appState';
import { buildValues } from './buildValues';

/**
 * The one road to the services that watch over the app: analytics, crash reports, monitoring, session capture.
 * Reports go out in small batches and never fail or delay the caller; what can't be sent is dropped in the end.
 */
export type TelemetryKind = 'event' | 'screen' | 'user' | 'crash' | 'monitoring' | 'session';

interface Report {
  kind: TelemetryKind;
  at: string;
  [detail: string]: unknown;
}

const SEND_AFTER = 1500;
const MOST_WAITING = 200;

let waiting: Report[] = [];
let timer: ReturnType<typeof setTimeout> | undefined;

export function sendTelemetry() {
  clearTimeout(timer);
  timer = undefined;
  const batch = waiting;
  waiting = [];
  if (!batch.length || !buildValues.telemetryUrl) return;
  try {
    fetch(buildValues.telemetryUrl, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(batch),
      keepalive: true,
    }).catch(() => {
      // Tried once more with the next report.
      waiting = [...batch, ...waiting].slice(-MOST_WAITING);
    });
  } catch {
    // A report that JSON can't write is of no use to anyone.
  }
}

export function report(kind: TelemetryKind, details: Record<string, unknown>) {
  waiting.push({ ...details, kind, at: new Date().toISOString() });
  if (waiting.length > MOST_WAITING) waiting.shift();
  timer ??= setTimeout(sendTelemetry, SEND_AFTER);
}

onAppStateChange((state) => {
  if (state === 'background') sendTelemetry();
});
