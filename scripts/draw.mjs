/**
 * Draws the pictures that phones want as files, from the same shapes as the app's own icons: run
 * `npx tsx scripts/draw.mjs` after changing one.
 */
import { readFile, writeFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { brandBlue, lime, sign } from '../core/src/components/icons/brandShapes.ts';
import { glyphs } from '../core/src/components/icons/glyphs.ts';
import { root } from './launch.mjs';

const require = createRequire(import.meta.url);
const { initWasm, Resvg } = require('@resvg/resvg-wasm');
await initWasm(await readFile(require.resolve('@resvg/resvg-wasm/index_bg.wasm')));

const svg = (side, content) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${side} ${side}" fill="none" stroke-linecap="round" stroke-linejoin="round">${content}</svg>`;

/** The v in the middle of a square of 100, `share` of its height. */
function brandSign(share, color = '#fff', head = lime) {
  const height = 65.5;
  const scale = (share * 100) / height;
  return `<g transform="translate(50 50) scale(${scale}) translate(-50 ${-(19 + height / 2)})">
    <path d="${sign.line}" stroke="${color}" stroke-width="${sign.width}"/>
    <circle cx="${sign.head.x}" cy="${sign.head.y}" r="${sign.head.radius}" fill="${head}"/></g>`;
}
const ground = `<path d="M0 0h100v100H0z" fill="${brandBlue}"/>`;

/** File, its side in pixels, the drawing. */
const pictures = [
  ['app/icon.png', 1024, svg(100, ground + brandSign(0.6))],
  // A phone cuts a shape of its own out of the middle two thirds.
  ['app/iconFront.png', 1024, svg(100, brandSign(0.42))],
  ['app/iconOneColor.png', 1024, svg(100, brandSign(0.42, '#fff', '#fff'))],
  // Android takes its shape alone.
  ['app/notification.png', 96, svg(100, brandSign(0.84, '#fff', '#fff'))],
  ['app/launch.png', 600, svg(100, brandSign(0.9))],
  [
    'app/favicon.png',
    64,
    svg(100, `<rect width="100" height="100" rx="24" fill="${brandBlue}"/>${brandSign(0.62)}`),
  ],
  [
    'icons/extras_icon.png',
    60,
    svg(24, `<path d="${glyphs.extra.line}" stroke="#3D4998" stroke-width="1.75"/>`),
  ],
];

for (const [file, side, drawing] of pictures) {
  const picture = new Resvg(drawing, { fitTo: { mode: 'width', value: side } }).render().asPng();
  await writeFile(join(root, 'core/src/assets', file), picture);
}
