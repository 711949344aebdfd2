/*
 * Runs the drawing cache against a fetch that answers from a table and logs each request in
 * `asked`. Every test takes its cache from `startApp`, which drops what the module held in memory,
 * so a new run knows only what the phone's key values hold. The tests then compare the drawings
 * returned, the requests made and the addresses left in the stored record.
 */
import { phone } from '@test/device/_phone';

const site = 'http://localhost:4400/content';
const drawing = (text = '') => `<svg>${text}</svg>`;

/** Answers by address; anything else is not found. */
let answers: Record<string, string>;
let asked: string[];

beforeEach(() => {
  answers = { [`${site}/a.svg`]: drawing('a'), [`${site}/page.svg`]: '<html></html>' };
  asked = [];
  global.fetch = async (address) => {
    asked.push(String(address));
    const text = answers[String(address)];
    // The 404 carries a drawing too, so `gone.svg` is refused for its status alone, while
    // `page.svg` comes with 200 and is refused for its text.
    return new Response(text ?? drawing('Not found'), { status: text ? 200 : 404 });
  };
});

/** The cache as a fresh start of the app has it, on the same phone. */
function startApp(): typeof import('./svgCache') {
  jest.resetModules();
  // The reset gives the cache a new phone module as well; handing it the same map lets the record
  // outlive the restart.
  require('@test/device/_phone').phone.keyValues = phone.keyValues;
  return require('./svgCache');
}

const stored = () => Object.keys(JSON.parse(phone.keyValues.get('svg-cache') ?? '{"svgs":{}}').svgs);
/**
 * `fetchCached` doesn't wait for the record to be written, so the tests have to.
 */
const written = () => new Promise((done) => setTimeout(done, 20));

test('a drawing is downloaded once, however often and in however many runs it is shown', async () => {
  const { fetchCached } = startApp();
  expect(await Promise.all([fetchCached(`${site}/a.svg`), fetchCached(`${site}/a.svg`)])).toEqual([
    drawing('a'),
    drawing('a'),
  ]);
  await written();
  expect(await startApp().fetchCached(`${site}/a.svg`)).toBe(drawing('a'));
  expect(asked).toHaveLength(1);
});

test('what is no drawing is not kept, and is asked for again', async () => {
  const { fetchCached } = startApp();
  for (const path of ['gone.svg', 'page.svg']) await expect(fetchCached(`${site}/${path}`)).rejects.toThrow();
  await written();
  expect(stored()).toEqual([]);
  answers[`${site}/gone.svg`] = drawing('back');
  expect(await fetchCached(`${site}/gone.svg`)).toBe(drawing('back'));
});

test('a damaged record costs nothing but the downloads', async () => {
  phone.keyValues.set('svg-cache', '{"svgs":');
  expect(await startApp().fetchCached(`${site}/a.svg`)).toBe(drawing('a'));
});

test('the record stays small enough for a phone to read again', async () => {
  const { fetchCached } = startApp();
  const names = ['1', '2', '3', '4'].map((name) => `${site}/${name}.svg`);
  for (const name of names) {
    // With address and tags each takes 300,046 characters: four make 1,200,184, over the limit of
    // 1,000,000, and dropping the oldest leaves 900,138.
    answers[name] = drawing('x'.repeat(300_000));
    await fetchCached(name);
  }
  // Over the limit by itself, it is returned but not recorded, and so pushes none of the others
  // out.
  answers[`${site}/large.svg`] = drawing('x'.repeat(1_000_000));
  await fetchCached(`${site}/large.svg`);
  await written();
  expect(stored()).toEqual(names.slice(1));
});

test('a drawing that is asked for without a connection comes once there is one', async () => {
  const { fetchCached } = startApp();
  const { setNetwork } = require('@react-native-community/netinfo');
  const online = global.fetch;
  global.fetch = () => Promise.reject(new TypeError('Network request failed'));
  setNetwork({ isConnected: false });
  const drawn = fetchCached(`${site}/a.svg`);
  await written();
  // Must come before the network does: the cache tries once more, and a second failure would
  // reject.
  global.fetch = online;
  setNetwork({ isConnected: true });
  expect(await drawn).toBe(drawing('a'));
});
