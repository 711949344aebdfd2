/*
 * Keeps the last 2000 reports in a list of the world; a report's own kind and time win over the
 * defaults.
 */
import type { Feature } from '../core/feature';

interface Report {
  kind: string;
  at: string;
  [detail: string]: unknown;
}

/** Where analytics, crash reports and monitoring arrive. `GET /services/telemetry` shows what came. */
export const telemetry: Feature = {
  services(app) {
    app.post('/telemetry', async (context) => {
      const reports = context.get('world').part<Report[]>('telemetry', () => []);
      const sent = await context.req.json<Record<string, unknown>[]>();
      for (const report of sent) reports.push({ kind: 'event', at: new Date().toISOString(), ...report });
      // With 2003 reports the three oldest go; below 2000 the count is negative, and splice then
      // removes nothing.
      reports.splice(0, reports.length - 2000);
      return context.json({ received: sent.length });
    });
    app.get('/telemetry', (context) =>
      context.json(context.get('world').part<Report[]>('telemetry', () => [])),
    );
  },
};
