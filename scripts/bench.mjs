/**
 * `npm run bench`: how long customers wait, next to an app with one text on the same libraries, in the same run; and the
 * same with the processor slowed, as on a usual phone. Every figure is the median of several starts of a fresh browser
 * profile. It fails where one is over its limit: on a busy machine, run it again.
 */
import { createReadStream, mkdirSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { heldMemory, installMeters, layoutShift, timePress, watchPage } from '../e2e/bench/meters.mjs';
import { pages, rounds, visit, wander } from '../e2e/bench/visits.mjs';
import { keepConsent, signIn } from '../e2e/signIn.mjs';
import { findBrowser } from './browser.mjs';
import { launch, root } from './launch.mjs';
import { begin, prepare, run, webIsCurrent } from './prepare.mjs';

const RUNS = 5;
const port = 4420;
const app = `http://localhost:${port}`;
const empty = `http://localhost:${port + 1}`;
const emptyFolder = join(root, 'dist/empty');

const median = (values) => values.toSorted((one, other) => one - other)[Math.floor(values.length / 2)];

async function buildBoth() {
  if (!webIsCurrent()) await run('node', ['scripts/build.mjs', 'web']);
  mkdirSync(emptyFolder, { recursive: true });
  const entry = ['--entry-file', 'e2e/bench/empty.tsx', '--platform', 'web', '--dev', 'false'];
  const output = ['--bundle-output', `${emptyFolder}/app.js`, '--assets-dest', emptyFolder];
  // As Expo builds any app: what this one's configuration gains is to show.
  const config = { EXPO_OVERRIDE_METRO_CONFIG: join(root, 'e2e/bench/metro.config.js') };
  const build = begin(
    'The empty app',
    'expo',
    ['export:embed', ...entry, '--minify', 'true', ...output],
    config,
  );
  if (!(await build.follow({ quiet: true }))) process.exit(1);
  writeFileSync(
    join(emptyFolder, 'index.html'),
    '<!doctype html><style>html,body,#root{height:100%;margin:0;display:flex}</style><div id="root"></div><script src="/app.js"></script>',
  );
}

function serveEmpty() {
  const server = createServer((request, response) => {
    const isScript = request.url === '/app.js';
    response.setHeader('content-type', isScript ? 'text/javascript' : 'text/html');
    createReadStream(join(emptyFolder, isScript ? 'app.js' : 'index.html')).pipe(response);
  });
  return new Promise((ready) => server.listen(port + 1, () => ready(server)));
}

async function serveApp() {
  const child = launch('node', ['--import', 'tsx', 'sandbox/serve.ts'], {
    stdio: 'ignore',
    env: { ...process.env, PORT: String(port) },
  });
  while (!(await fetch(`${app}/sandbox/customers`).catch(() => null))) {
    await new Promise((done) => setTimeout(done, 100));
  }
  return child;
}

/** Opens a page in a fresh profile, on a processor that is `slowdown` times slower, and waits until `selector` shows. */
async function open(browser, address, { selector, answer, slowdown = 1, prepare, after }) {
  const context = await browser.newContext({
    baseURL: app,
    viewport: { width: 390, height: 844 },
    locale: 'en-GB',
  });
  await context.addInitScript(keepConsent, false);
  const page = await context.newPage();
  await prepare?.(page);
  const scripts = [];
  page.on('response', (response) => {
    if (response.request().resourceType() === 'script') scripts.push(response);
  });
  await page.addInitScript(watchPage, { selector, answer });
  await page.addInitScript(installMeters);
  const client = await context.newCDPSession(page);
  await client.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  await page.goto(address);
  await page.waitForFunction(() => window.marks.shown);
  const marks = await page.evaluate(() => window.marks);
  const sizes = await Promise.all(scripts.map(async (script) => (await script.body()).length));
  const more = await after?.(page);
  await context.close();
  return { ...marks, scripts: sizes.reduce((sum, size) => sum + size, 0), ...more };
}

/** Leaves on the phone what an earlier visit would have. */
const remember = (marks) => async (page) => {
  await page.goto('/sandbox/customers');
  await page.evaluate((values) => Object.assign(localStorage, values), marks);
};

/** A customer whose session has run out: the sign-in form is the first page. */
const asKnownCustomer = remember({ IsExistingUser: '1', IS_USER_LOGIN: 'true' });

/** A guest who has been here before: the first page asks whether they have an account. */
const asGuest = remember({ IsExistingUser: '1' });

/** A customer with something in their basket. */
async function asBuyer(page) {
  await signIn(page, 'emma');
  const input = { country: 'GB', product: { sku: '115300', name: 'World Talk 300' } };
  const query = 'mutation ($input: AddProductInput!) { addProduct(input: $input) { id } }';
  await page.request.post('/gateway/graphql', {
    headers: { country: 'GB' },
    data: { query, variables: { input } },
  });
}

/** Scrolls the whole page and back, and gives the longest time between two frames. */
async function scroll(page) {
  const client = await page.context().newCDPSession(page);
  await page.evaluate(() => {
    const frames = [];
    Object.assign(window, { frames });
    const note = (at) => frames.push(at) && requestAnimationFrame(note);
    requestAnimationFrame(note);
  });
  for (const yDistance of [-3000, 3000]) {
    await client.send('Input.synthesizeScrollGesture', { x: 195, y: 500, yDistance, speed: 2500 });
  }
  const gaps = await page.evaluate(() =>
    window.frames.slice(1).map((at, index) => at - window.frames[index]),
  );
  return { longestFrame: Math.max(...gaps), heap: (await heldMemory(page)).bytes };
}

/** How far the page jumped until all of it was there. */
async function settle(page) {
  await page.waitForTimeout(1500);
  return { shift: await layoutShift(page) };
}

/** Goes to the last tab and back to the first, twice: the first time also builds the last tab. */
async function switchTabs(page) {
  const tabs = page.getByRole('tab');
  await timePress(tabs.last());
  await timePress(tabs.first());
  return { away: await timePress(tabs.last()), back: await timePress(tabs.first()) };
}

const medians = (results) =>
  Object.fromEntries(
    Object.keys(results[0]).map((name) => [name, median(results.map((result) => result[name]))]),
  );

const welcome = { selector: '[data-testid^="welcomeButton"]', prepare: asGuest };

/** Everything that is measured at one speed of the processor. */
async function measure(browser, slowdown) {
  const results = { empty: [], form: [], dashboard: [], french: [] };
  const visits = { shopHome: [], planList: [], checkout: [], orderHistory: [] };
  const visitPage = async (page, name) => visits[name].push(await visit(page, pages[name]));
  const note = async (name, address, options) =>
    results[name].push(await open(browser, address, { slowdown, ...options }));
  for (let time = 0; time < RUNS; time += 1) {
    await note('empty', empty, { selector: '[dir="auto"]' });
    await note('form', '/', { selector: 'input[type="password"]', prepare: asKnownCustomer });
    await note('dashboard', '/', {
      ...pages.dashboard,
      prepare: asBuyer,
      async after(page) {
        const settled = await settle(page);
        for (const name of ['planList', 'checkout', 'orderHistory']) await visitPage(page, name);
        return { ...settled, ...(await switchTabs(page)), ...(await scroll(page)) };
      },
    });
    await note('french', '/', {
      ...pages.dashboard,
      prepare: (page) => signIn(page, 'louis'),
      after: settle,
    });
    await open(browser, '/', { ...welcome, slowdown, after: (page) => visitPage(page, 'shopHome') });
  }
  const all = { ...results, ...visits };
  return Object.fromEntries(Object.entries(all).map(([name, list]) => [name, medians(list)]));
}

async function measureGrowth(browser) {
  const growth = {};
  await open(browser, '/', {
    ...pages.dashboard,
    prepare: asBuyer,
    async after(page) {
      growth.customer = await wander(page, rounds.customer);
    },
  });
  await open(browser, '/', {
    ...welcome,
    async after(page) {
      await visit(page, pages.shopHome);
      growth.guest = await wander(page, rounds.guest);
    },
  });
  return growth;
}

await prepare();
await buildBoth();
const server = await serveEmpty();
const sandbox = await serveApp();
const browser = await chromium.launch({ executablePath: await findBrowser() });
const speeds = [await measure(browser, 1), await measure(browser, 4)];
const growth = await measureGrowth(browser);
await browser.close();
server.close();
sandbox.kill();

const ms = (value) => `${Math.round(value)} ms`;
const mb = (value) => `${(value / 1024 / 1024).toFixed(2)} MB`;
const times = (value) => `${value.toFixed(2)} times`;
const fixed = (value) => value.toFixed(3);

/** What is shown, of each speed, how, and the limits: one for both speeds, or one for each. */
const pageRows = ([name, { title }]) => [
  [`${title} shows after its answer`, (all) => all[name].wait, ms, [200, 900]],
  ['  layout shift', (all) => all[name].shift, fixed, 0.05],
  // The most takes a tab that opens for the first time.
  ['  presses to get there, to paint', (all) => all[name].press, ms, [100, 140]],
];
const { dashboard, ...visited } = pages;
const rows = [
  ['An empty app shows its first screen', ({ empty }) => empty.shown, ms],
  ['The sign-in form can be used', ({ form }) => form.shown, ms],
  ['  beside the empty app', ({ form, empty }) => form.shown / empty.shown, times, [1.6, 1.8]],
  ['  scripts until then', ({ form }) => form.scripts, mb],
  ['The dashboard shows the plan', ({ dashboard }) => dashboard.shown, ms],
  ['  beside the empty app', ({ dashboard, empty }) => dashboard.shown / empty.shown, times, 3],
  ['  after its answer', ({ dashboard }) => dashboard.shown - dashboard.answered, ms, [200, 400]],
  ['  layout shift, emma', ({ dashboard }) => dashboard.shift, fixed, 0.05],
  ['  layout shift, louis', ({ french }) => french.shift, fixed, 0.05],
  ['  press on another tab, to paint', ({ dashboard }) => dashboard.away, ms, 100],
  ['  press on its own tab, to paint', ({ dashboard }) => dashboard.back, ms, 100],
  ['  longest frame while scrolling', ({ dashboard }) => dashboard.longestFrame, ms, [100, 400]],
  ['  memory', ({ dashboard }) => dashboard.heap, mb],
  ...Object.entries(visited).flatMap(pageRows),
];

const late = [];
const print = (name, cells, limits) => {
  const isOver = cells.some(
    ({ value }, index) => value > (limits[index] ?? limits[0] ?? Number.POSITIVE_INFINITY),
  );
  if (isOver) late.push(name.trim());
  const texts = cells.map(({ text }) => text.padStart(12)).join('');
  const limit = limits.length ? `  at most ${limits.join(' / ')}` : '';
  console.log(`${isOver ? '✗' : ' '} ${name.padEnd(44)}${texts}${limit}`);
};
console.log(`\n${' '.repeat(46)}${'as it is'.padStart(12)}${'4 × slower'.padStart(12)}`);
for (const [name, read, show, limit] of rows) {
  const cells = speeds.map(read).map((value) => ({ value, text: show(value) }));
  print(name, cells, [limit ?? []].flat());
}
for (const [who, { bytes, objects }] of Object.entries(growth)) {
  print(`Memory after 50 visits, ${who}, beside 6`, [{ value: bytes, text: times(bytes) }], [1.1]);
  print('  objects in it', [{ value: objects, text: times(objects) }], [1.02]);
}
if (late.length) {
  console.log(`\nOver the limit: ${late.join(', ')}.`);
  process.exitCode = 1;
}
