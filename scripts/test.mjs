/**
 * `npm test` runs everything: types, lint and layers, unit tests, and the journeys in Chromium.
 * `npm run check` leaves the journeys out. The last line counts what passed and what failed.
 */
import { spawnSync } from 'node:child_process';
import { mkdtempSync, readFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { findBrowser } from './browser.mjs';
import { prepare, root, run, webIsCurrent } from './prepare.mjs';

await prepare();
const results = mkdtempSync(join(tmpdir(), 'tuvora-tests-'));
const total = { passed: 0, failed: 0 };

const runs = (command, args, env = {}) =>
  spawnSync(command, args, { cwd: root, stdio: 'inherit', env: { ...process.env, ...env } }).status === 0;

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

function check(name, command, args) {
  console.log(`\n${name}`);
  const ok = runs(command, args);
  count(ok ? 1 : 0, ok ? 0 : 1);
}

check('Types', 'tsc', ['-p', '.']);
check('Lint, formats and layers', 'biome', ['check', '--error-on-warnings', '.']);

console.log('\nUnit tests');
const unit = join(results, 'unit.json');
const unitOk = runs('jest', ['--silent', '--json', `--outputFile=${unit}`]);
countReport(unit, unitOk, (report) => [
  report.numPassedTests,
  report.numFailedTests + report.numRuntimeErrorTestSuites,
]);

if (!process.argv.includes('--without-browser')) {
  if (!webIsCurrent()) {
    console.log('\nBuilding the app for the browser');
    await run('node', ['scripts/build.mjs', 'web'], { quiet: true });
  }
  console.log('\nJourneys in the browser');
  const journeys = join(results, 'journeys.json');
  process.env.CHROMIUM = await findBrowser();
  const ok = runs('playwright', ['test', '--reporter=list,json'], { PLAYWRIGHT_JSON_OUTPUT_FILE: journeys });
  countReport(journeys, ok, ({ stats }) => [stats.expected + stats.flaky, stats.unexpected]);
}

console.log(`\n${total.passed} passed, ${total.failed} failed`);
process.exitCode = total.failed ? 1 : 0;
