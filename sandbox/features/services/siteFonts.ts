/*
 * Serves the .ttf files of one assets folder by name, from a list read once when the module loads,
 * so a font added later needs a restart.
 */
import { readdirSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { Feature } from '@sandbox/core/feature';

const folder = join(__dirname, '../../../core/src/assets/fonts');
const fonts = readdirSync(folder).filter((file) => file.endsWith('.ttf'));

/** The app's fonts, for the pages of its website. */
export const siteFonts: Feature = {
  services(app) {
    app.get('/fonts/:file', async (context) => {
      // Only a name found in that list reaches join; others get a 404.
      const font = fonts.find((file) => file === context.req.param('file'));
      if (!font) return context.notFound();
      return context.body(await readFile(join(folder, font)), 200, {
        'content-type': 'font/ttf',
        'cache-control': 'public, max-age=604800',
      });
    });
  },
};
