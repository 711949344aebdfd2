/*
 * Collects posted reports in the world's 'telemetry' part and gives them back as an HTML table or
 * as JSON. Posting appends and then trims, so the list stays in order of arrival.
 */
import type { Feature } from '@sandbox/core/feature';
import { escapeHtml, servicePage } from './servicePage';

interface Report {
  kind: string;
  at: string;
  [detail: string]: unknown;
}

const MOST_KEPT = 2000;

const style = `table{border-collapse:collapse;font-size:13px;line-height:18px;width:100%}
td,th{padding:8px;border-top:1px solid #d9dde5;text-align:left;vertical-align:top}
code{white-space:pre-wrap;word-break:break-word}`;

/**
 * An ISO time ending in T09:30:15.000Z shows as 09:30:15. Fields not picked out here land in
 * details as JSON, and a missing name leaves its cell empty.
 */
const row = ({ at, kind, name, ...details }: Report) =>
  `<tr><td>${escapeHtml(at.slice(11, 19))}</td><td>${escapeHtml(kind)}</td><td>${escapeHtml(name)}</td>
<td><code>${escapeHtml(JSON.stringify(details, null, 1))}</code></td></tr>`;

/**
 * Where analytics, crash reports, monitoring and session capture arrive. `GET /services/telemetry` gives them back:
 * a table for people, newest first, and a list for programs.
 */
export const telemetry: Feature = {
  services(app) {
    app.post('/telemetry', async (context) => {
      const reports = context.get('world').part<Report[]>('telemetry', () => []);
      const sent = await context.req.json<Record<string, unknown>[]>();
      // The report is spread last, so its own kind and at replace these defaults.
      for (const report of sent) reports.push({ kind: 'event', at: new Date().toISOString(), ...report });
      // With 2003 reports the oldest 3 go; below the limit the count is negative and splice
      // removes nothing.
      reports.splice(0, reports.length - MOST_KEPT);
      return context.json({ received: sent.length });
    });
    app.get('/telemetry', (context) => {
      const reports = context.get('world').part<Report[]>('telemetry', () => []);
      if (!context.req.header('accept')?.includes('text/html')) return context.json(reports);
      // reverse works in place, so it gets a copy: trimming relies on the oldest being first.
      const body = `<h1>What the app reported</h1><table><tr><th>At</th><th>Kind</th><th>Name</th><th>Details</th></tr>
${[...reports].reverse().map(row).join('\n')}</table>`;
      return servicePage(context, { title: 'Telemetry', body, style });
    });
  },
};
