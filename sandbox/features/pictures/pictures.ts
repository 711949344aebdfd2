import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { Feature } from '@sandbox/core/feature';
import { drawAward } from './awards';
import { drawBanner } from './banners';
import { drawFlag, type FlagName, flags } from './flags';
import { drawHero } from './hero';
import { drawIcon, type IconName, icons } from './icons';
import {
  drawGift,
  drawIllustration,
  drawLogo,
  drawSquare,
  illustrations,
  type PictureName,
} from './illustrations';
import { paint } from './shapes';
import { drawWayIn } from './wayIn';

type BannerWords = Parameters<typeof drawBanner>;

const FOLDER = '/content/dam/tuvora';

const encode = (words: readonly unknown[]) => Buffer.from(JSON.stringify(words)).toString('base64url');
const decode = (words: string) => JSON.parse(Buffer.from(words, 'base64url').toString());

/** The path of an icon, for a field of a content page. */
export const icon = (name: IconName) => `${FOLDER}/icons/${name}.svg`;

/** The same icon as a bitmap, for fields that the app draws as a picture. */
export const iconPicture = (name: IconName) => `${FOLDER}/icons/${name}.png`;

/** The same bitmap with air around it, for the round shortcuts, which a picture fills. */
export const shortcutPicture = (name: IconName) => `${FOLDER}/shortcuts/${name}.png`;

/** The same icon in white, for dark ground that the app doesn't tint it on. */
export const whiteIcon = (name: IconName) => `${FOLDER}/icons/${name}-white.svg`;

/** The path of a picture. Phones draw pictures of pages as bitmaps, so it is one. */
export const picture = (name: PictureName) => `${FOLDER}/pictures/${name}.png`;

/** The same picture, for fields that the app reads as SVG. */
export const pictureSvg = (name: PictureName) => `${FOLDER}/pictures/${name}.svg`;

/** The middle of the same picture, for blocks that keep a square free. */
export const squarePicture = (name: PictureName) => `${FOLDER}/squares/${name}.png`;

/** The path of a picture with words on it. The path itself holds them, so no list has to know them. */
export const banner = (...words: BannerWords) => `${FOLDER}/banners/${encode(words)}.png`;

/** The path of a prize that the brand won, with its words too. */
export const award = (...words: Parameters<typeof drawAward>) => `${FOLDER}/awards/${encode(words)}.png`;

export const flag = (country: FlagName) => `${FOLDER}/flags/${country}.png`;

/** Signing in without a password. */
export const wayIn = (name: 'face' | 'fingerprint') => `${FOLDER}/ways-in/${name}.svg`;

export const heroPicture = `${FOLDER}/hero.png`;

export const giftPicture = `${FOLDER}/gift.png`;

export const logo = `${FOLDER}/logo.png`;

/** Pictures outside the two families; the app's own texts name some of them. */
const named: Record<string, string> = {
  'logo.png': drawLogo(),
  'hero.png': drawHero(),
  'gift.png': drawGift(),
  'ways-in/face.svg': drawWayIn('face'),
  'ways-in/fingerprint.svg': drawWayIn('fingerprint'),
  'markets/gb/en/assets/roveriri/whatsapp.png': drawIcon('chat'),
  'markets/gb/en/assets/roveriri/Email.png': drawIcon('mail'),
  'markets/gb/en/assets/roveriri/FB.png': drawIcon('community'),
};

function drawingOf(path: string): string | undefined {
  const [, form, words] = /^(banners|awards)\/([\w-]+)\.png$/.exec(path) ?? [];
  if (words && form === 'awards') return drawAward(...(decode(words) as Parameters<typeof drawAward>));
  if (words) return drawBanner(...(decode(words) as BannerWords));
  const [, kind, name = '', white] =
    /^(icons|shortcuts|pictures|squares|flags)\/(\w+)(-white)?\.(?:svg|png)$/.exec(path) ?? [];
  if (kind === 'icons' && name in icons) return drawIcon(name as IconName, white && '#ffffff');
  if (kind === 'shortcuts' && name in icons) return drawIcon(name as IconName, paint.navy, 8);
  if (kind === 'pictures' && name in illustrations) return drawIllustration(name as PictureName);
  if (kind === 'squares' && name in illustrations) return drawSquare(name as PictureName);
  if (kind === 'flags' && name in flags) return drawFlag(name as FlagName);
  return named[path];
}

let painter: Promise<typeof import('@resvg/resvg-wasm')> | undefined;

/** Loaded with the first bitmap: most tests need none. */
async function loadPainter() {
  const resvg = await import('@resvg/resvg-wasm');
  // After a reload of the sandbox, its loader adds a query to paths, and the painter is there already.
  const [program = ''] = require.resolve('@resvg/resvg-wasm/index_bg.wasm').split('?');
  await resvg.initWasm(readFile(program)).catch(() => undefined);
  return resvg;
}

/** The app's own, for the words on banners. */
const fonts = Promise.all(
  ['TuvoraSans-Bold', 'VidododEzez-Bold'].map((name) =>
    readFile(join(__dirname, `../../../core/src/assets/fonts/${name}.ttf`)),
  ),
);

const bitmaps = new Map<string, Promise<Uint8Array<ArrayBuffer>>>();

async function toBitmap(drawing: string): Promise<Uint8Array<ArrayBuffer>> {
  painter ??= loadPainter();
  const { Resvg } = await painter;
  // Three pixels to the point, as sharp phones show them; icons are drawn larger than their square of 24.
  const isIcon = drawing.includes('width="24" height="24" viewBox');
  const image = new Resvg(drawing, {
    fitTo: { mode: 'zoom', value: isIcon ? 6 : 3 },
    font: { fontBuffers: await fonts, defaultFontFamily: 'Tuvora Sans' },
  });
  return new Uint8Array(image.render().asPng());
}

/** Icons and illustrations, drawn as SVG in one hand, and as PNG where a path asks for it. */
export const pictures: Feature = {
  files(path) {
    const drawing = drawingOf(path);
    if (!drawing) return undefined;
    const headers = { 'cache-control': 'public, max-age=3600' };
    if (path.endsWith('.svg'))
      return new Response(drawing, { headers: { ...headers, 'content-type': 'image/svg+xml' } });
    const bitmap = bitmaps.get(path) ?? toBitmap(drawing);
    bitmaps.set(path, bitmap);
    return bitmap.then(
      (bytes) => new Response(bytes, { headers: { ...headers, 'content-type': 'image/png' } }),
    );
  },
};
