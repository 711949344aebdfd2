/*
 * Runs consent, analytics and crash reports together and checks what reaches `telemetryUrl`, where
 * the sandbox keeps the reports it was sent. Calls only put reports in a queue, so the checks read
 * them through `received`, which empties that queue first.
 */
import { buildValues } from '../buildValues';
import { analyticsSink } from './analyticsSink';
import { consentManager, consentQuestion } from './consentManager';
import { crashReports } from './crashReports';
import { sendTelemetry } from './telemetry';

/* The files of this folder themselves: who puts a vendor's kit in place of one drops its test. */

/** What has arrived at `telemetryUrl`. */
async function received(kind: string): Promise<Record<string, unknown>[]> {
  // Without this the reports would still wait for their timer of 1.5 seconds and the list would
  // come back too short.
  await sendTelemetry();
  const reports: { kind: string }[] = await (await fetch(buildValues.telemetryUrl ?? '')).json();
  return reports.filter((report) => report.kind === kind);
}

test('customers are asked once, and events leave the phone only while they agree', async () => {
  const start = () => consentManager.start('sandbox', 'sandbox-android', 'en-GB', {}, true);
  await start();
  expect(consentQuestion.current()?.Groups).toHaveLength(4);
  await analyticsSink.logEvent('before the answer');
  consentManager.saveConsent('bannerRejectAll');
  await analyticsSink.logEvent('refused');
  await analyticsSink.logScreenView({ screen_name: 'MORE' });
  consentManager.saveConsent('bannerAcceptAll');
  await analyticsSink.logEvent('agreed', { value: 5 });
  expect(await received('event')).toMatchObject([
    { name: 'before the answer', parameters: {} },
    { name: 'agreed', parameters: { value: 5 } },
  ]);
  // The screen was viewed after the refusal, and agreeing later doesn't bring it back.
  expect(await received('screen')).toEqual([]);
  // A second start finds the answer already given, so no question is open.
  await start();
  expect(consentQuestion.current()).toBeUndefined();
});

test('a crash report says whom it happened to, in which build, and what led to it', async () => {
  crashReports.setUserId('C-1');
  crashReports.log('User signed in.');
  crashReports.recordError(new TypeError('No plan'));
  // The first report keeps 'C-1' although both are sent later, because a report is turned into
  // text when it is made.
  crashReports.setUserId('');
  crashReports.recordError('just a text', 'Unknown');
  const from = { build: '1.0.0.1', system: 'android 16' };
  expect(await received('crash')).toMatchObject([
    { name: 'TypeError', message: 'No plan', userId: 'C-1', log: ['User signed in.'], ...from },
    { name: 'Unknown', message: 'just a text', userId: '', log: [] },
  ]);
});
