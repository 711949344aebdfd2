/**
 * `npm test` runs everything: types, lint and layers, unit tests, and the journeys in Chromium.
 * `npm run check` leaves the journeys out. The end names what failed, and the last line counts.
 *
 * `npm test -- contentForm` runs `e2e/contentForm.journey.ts` alone. Playwright's options may follow: `--grep=text`.
 */
import { existsSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { findBrowser } from './browser.mjs';
import { root, temporaryFolder } from './launch.mjs';
import { begin, buildWeb, prepare, run, webIsCurrent } from './prepare.mjs';

const withBrowser = !process.argv.includes('--without-browser');
const chosen = withBrowser ? process.argv.slice(2) : [];

async function runJourneys(given) {
  const options = given.filter((one) => one.startsWith('-'));
  const names = given.filter((one) => !options.includes(one)).map((one) => basename(one, '.journey.ts'));
  const files = names.map((name) => `e2e/${name}.journey.ts`);
  const missing = files.filter((file) => !existsSync(join(root, file)));
  if (missing.length) {
    console.error(`There is no ${missing.join(', no ')}.`);
    process.exit(1);
  }
  await buildWeb();
  process.env.CHROMIUM = await findBrowser();
  await run('playwright', ['test', ...files, ...options]);
}

await prepare();
if (chosen.length) {
  await runJourneys(chosen);
  process.exit();
}

// The lint goes by what this writes.
await import('./layers.mjs');
const results = temporaryFolder('tests');
const total = { passed: 0, failed: 0 };
/** What failed, to be said once more at the end: the journeys' long list buries the rest. */
const failures = [];

function count(passed, failed) {
  total.passed += passed;
  total.failed += failed;
}

/** What a test runner reported; one that broke down before it could report counts as a failure. */
function countReport(file, ok, read) {
  try {
    const [passed, failed] = read(JSON.parse(readFileSync(file, 'utf8')));
    count(passed, ok ? failed : Math.max(failed, 1));
  } catch {
    count(0, 1);
  }
}

const unitReport = join(results, 'unit.json');
const journeysReport = join(results, 'journeys.json');

// These need nothing of each other, and run side by side.
const checks = [
  begin('Types', 'tsc', ['-p', '.']),
  begin('Lint, formats and layers', 'biome', ['check', '--error-on-warnings', '.']),
];
const unit = begin('Unit tests', 'jest', ['--silent', '--json', `--outputFile=${unitReport}`]);
const build =
  withBrowser &&
  !webIsCurrent() &&
  begin('Building the app for the browser', 'node', ['scripts/build.mjs', 'web']);

for (const check of checks) {
  const isFine = await check.follow();
  count(Number(isFine), Number(!isFine));
  if (!isFine) failures.push(`${check.title}: see above`);
}
countReport(unitReport, await unit.follow(), (report) => {
  for (const { name, message, status } of report.testResults) {
    if (status === 'failed') failures.push(`${name}\n${message}`);
  }
  return [report.numPassedTests, report.numFailedTests + report.numRuntimeErrorTestSuites];
});

// The journeys have the machine to themselves: they wait for the app as a customer would.
if (build && !(await build.follow({ quiet: true }))) count(0, 1);
else if (withBrowser) {
  const journeys = begin('Journeys in the browser', 'playwright', ['test', '--reporter=list,json'], {
    CHROMIUM: await findBrowser(),
    PLAYWRIGHT_JSON_OUTPUT_FILE: journeysReport,
  });
  countReport(journeysReport, await journeys.follow(), ({ stats }) => [
    stats.expected + stats.flaky,
    stats.unexpected,
  ]);
}

for (const failure of failures) console.log(`\n${failure}`);
console.log(`\n${total.passed} passed, ${total.failed} failed`);
process.exitCode = total.failed ? 1 : 0;
