/**
 * `npm run bench`: how long customers wait, next to an app with one text on the same libraries, in the same run.
 * Every figure is the median of several starts of a fresh browser profile.
 */
import { createReadStream, mkdirSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { heldMemory, installMeters, layoutShift, timePress, watchPage } from '../e2e/bench/meters.mjs';
import { pages, rounds, visit, wander } from '../e2e/bench/visits.mjs';
import { rejectConsent, signIn } from '../e2e/signIn.mjs';
import { findBrowser } from './browser.mjs';
import { launch, root } from './launch.mjs';
import { prepare, run, webIsCurrent } from './prepare.mjs';

const RUNS = 7;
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
  await run('expo', ['export:embed', ...entry, '--minify', 'true', ...output], { quiet: true });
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

/** Opens a page in a fresh profile and waits until `selector` shows. */
async function open(browser, address, selector, { answer, prepare, after } = {}) {
  const context = await browser.newContext({
    baseURL: app,
    viewport: { width: 390, height: 844 },
    locale: 'en-GB',
  });
  const page = await context.newPage();
  await prepare?.(page);
  const scripts = [];
  page.on('response', (response) => {
    if (response.request().resourceType() === 'script') scripts.push(response);
  });
  await page.addInitScript(watchPage, { selector, answer });
  await page.addInitScript(installMeters);
  await page.goto(address);
  await page.waitForFunction(() => window.marks.shown);
  const marks = await page.evaluate(() => window.marks);
  const sizes = await Promise.all(scripts.map(async (script) => (await script.body()).length));
  const more = await after?.(page);
  await context.close();
  return { ...marks, scripts: sizes.reduce((sum, size) => sum + size, 0), ...more };
}

/** A customer whose session has run out: the sign-in form is the first page. */
async function asKnownCustomer(page) {
  await page.goto('/sandbox/customers');
  await page.evaluate(() => {
    localStorage.setItem('IsExistingUser', '1');
    localStorage.setItem('IS_USER_LOGIN', 'true');
  });
}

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

/** A guest who has been here before: the first page asks whether they have an account. */
async function asGuest(page) {
  await rejectConsent(page);
  await page.goto('/sandbox/customers');
  await page.evaluate(() => localStorage.setItem('IsExistingUser', '1'));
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
  return { longestFrame: Math.max(...gaps), heap: await heldMemory(page) };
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

await prepare();
await buildBoth();
const server = await serveEmpty();
const sandbox = await serveApp();
const browser = await chromium.launch({ executablePath: await findBrowser() });
const results = { empty: [], form: [], dashboard: [], french: [] };
const visits = { shopHome: [], planList: [], checkout: [], orderHistory: [] };
const visitPage = async (page, name) => visits[name].push(await visit(page, pages[name]));
const welcome = '[data-testid^="welcomeButton"]';
const { selector: plan, answer } = pages.dashboard;
for (let time = 0; time < RUNS; time += 1) {
  results.empty.push(await open(browser, empty, '[dir="auto"]'));
  results.form.push(await open(browser, '/', 'input[type="password"]', { prepare: asKnownCustomer }));
  results.dashboard.push(
    await open(browser, '/', plan, {
      answer,
      prepare: asBuyer,
      after: async (page) => {
        const settled = await settle(page);
        for (const name of ['planList', 'checkout', 'orderHistory']) await visitPage(page, name);
        return { ...settled, ...(await switchTabs(page)), ...(await scroll(page)) };
      },
    }),
  );
  results.french.push(
    await open(browser, '/', plan, { prepare: (page) => signIn(page, 'louis'), after: settle }),
  );
  await open(browser, '/', welcome, { prepare: asGuest, after: (page) => visitPage(page, 'shopHome') });
}
const growth = {};
await open(browser, '/', plan, {
  prepare: asBuyer,
  after: async (page) => {
    growth.customer = await wander(page, rounds.customer);
  },
});
await open(browser, '/', welcome, {
  prepare: asGuest,
  after: async (page) => {
    await visit(page, pages.shopHome);
    growth.guest = await wander(page, rounds.guest);
  },
});
await browser.close();
server.close();
sandbox.kill();

const first = medians(results.empty);
const form = medians(results.form);
const dashboard = medians(results.dashboard);
const ms = (value) => `${Math.round(value)} ms`;
const mb = (value) => `${(value / 1024 / 1024).toFixed(2)} MB`;
const rows = [
  ['An empty app shows its first screen', ms(first.shown), ''],
  [
    'The sign-in form can be used',
    ms(form.shown),
    `${(form.shown / first.shown).toFixed(2)} times that; at most 1.4`,
  ],
  ['  scripts until then', mb(form.scripts), `empty app: ${mb(first.scripts)}`],
  ['The dashboard shows the plan', ms(dashboard.shown), ''],
  ['  after its answer', ms(dashboard.shown - dashboard.answered), 'at most 200 ms'],
  ['  layout shift, emma', dashboard.shift.toFixed(3), 'at most 0.05'],
  ['  layout shift, louis', medians(results.french).shift.toFixed(3), 'at most 0.05'],
  ['  back to its tab, press to paint', ms(dashboard.back), `at most 100 ms; to More: ${ms(dashboard.away)}`],
  ['  longest frame while scrolling', ms(dashboard.longestFrame), 'below 100 ms'],
  ['  memory', mb(dashboard.heap), ''],
  ...Object.entries(visits).flatMap(([name, results]) => {
    const { wait, shift, press } = medians(results);
    return [
      [`${pages[name].title} shows after its answer`, ms(wait), 'at most 200 ms'],
      ['  layout shift', shift.toFixed(3), 'at most 0.05'],
      ['  presses to get there, to paint', ms(press), 'at most 100 ms'],
    ];
  }),
  ['Memory after 50 visits, customer', growth.customer.toFixed(2), 'times that after 5; at most 1.2'],
  ['  guest', growth.guest.toFixed(2), 'times that after 5; at most 1.2'],
];
const width = Math.max(...rows.map(([name]) => name.length));
console.log(
  `\n${rows.map(([name, value, note]) => `${name.padEnd(width)}  ${value.padStart(8)}  ${note}`).join('\n')}\n`,
);
