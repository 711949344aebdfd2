/*
 * Calls the sandbox directly with requests, follows the font addresses found in a page and checks
 * how each is served.
 */
import { createSandbox } from '@sandbox/sandbox';

const ask = createSandbox();
const get = (path: string) => ask(new Request(`http://localhost${path}`));

test('pages of our website bring the app’s fonts, which a browser keeps', async () => {
  const page = await (await get('/services/survey/app')).text();
  const fonts = [...page.matchAll(/"(\/services\/fonts\/[^"]+)"/g)].map(([, address = '']) => address);
  // Without this, a page with no fonts would pass, as the loop would check nothing.
  expect(fonts).not.toHaveLength(0);
  for (const font of fonts) {
    const { status, headers } = await get(font);
    expect([font, status, headers.get('content-type')]).toEqual([font, 200, 'font/ttf']);
    expect(headers.get('cache-control')).toMatch(/max-age=[1-9]/);
  }
  // The encoded slashes keep URL parsing from resolving the two dots beforehand.
  expect((await get('/services/fonts/..%2Ffonts%2FOFL.txt')).status).toBe(404);
});
