import { buildValues } from '../buildValues';
import { onAppStateChange } from '../device/appState';

/**
 * The one road to the services that watch over the app: analytics, crash reports, monitoring, session capture.
 * Reports go out in small batches and never fail or delay the caller; what can't be sent is dropped in the end.
 */
export type TelemetryKind = 'event' | 'screen' | 'user' | 'crash' | 'monitoring' | 'session';

const SEND_AFTER = 1500;
const MOST_WAITING = 200;
/** A larger body can't outlive the page that sends it. */
const MOST_KEPT_ALIVE = 60_000;

/** Each as JSON from the moment it was made: what it tells of may change, or empty, before it is sent. */
let waiting: string[] = [];
let timer: ReturnType<typeof setTimeout> | undefined;

export async function sendTelemetry(): Promise<void> {
  clearTimeout(timer);
  timer = undefined;
  const batch = waiting;
  waiting = [];
  if (!batch.length || !buildValues.telemetryUrl) return;
  const body = `[${batch.join(',')}]`;
  try {
    await fetch(buildValues.telemetryUrl, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body,
      keepalive: body.length < MOST_KEPT_ALIVE,
    });
  } catch {
    // Goes along with the next report.
    waiting = [...batch, ...waiting].slice(-MOST_WAITING);
  }
}

export function report(kind: TelemetryKind, details: Record<string, unknown>) {
  try {
    waiting.push(JSON.stringify({ ...details, kind, at: new Date().toISOString() }));
  } catch {
    // What JSON can't write is of no use to anyone.
    return;
  }
  if (waiting.length > MOST_WAITING) waiting.shift();
  timer ??= setTimeout(sendTelemetry, SEND_AFTER);
}

onAppStateChange((state) => {
  if (state === 'background') sendTelemetry();
});
