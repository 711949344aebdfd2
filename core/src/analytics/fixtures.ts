import { buildValues } from '@/platform/buildValues';
import { sendTelemetry } from '@/platform/vendors/telemetry';

interface Reported {
  kind: string;
  name?: string;
  parameters?: Record<string, unknown>;
  [detail: string]: unknown;
}

const untilHandedOver = () => new Promise((done) => setTimeout(done, 10));

/** For tests: what has reached the services that watch over the app. */
export async function reported(kind: string): Promise<Reported[]> {
  await untilHandedOver();
  await sendTelemetry();
  const reports: Reported[] = await (await fetch(buildValues.telemetryUrl ?? '')).json();
  return reports.filter((report) => report.kind === kind);
}

/** The events, as pairs of name and parameters. */
export const reportedEvents = async () =>
  (await reported('event')).map(({ name, parameters }) => [name, parameters]);
