import { escapeHtml } from '../services/servicePage';
import { illustrations, type PictureName } from './illustrations';
import { at, paint } from './shapes';

const strip = {
  width: 390,
  height: 150,
  title: [24, 52],
  text: [24, 84],
  room: 190,
  art: [192, 6, 0.62, 106],
} as const;

/** Pictures with words on them: the app shows some banners as a picture alone. */
const formats = {
  /** A card of the carousel. */
  card: { width: 350, height: 300, title: [24, 44], text: [24, 76], room: 302, art: [-5, 62, 1, 400] },
  /** A strip over the whole page. */
  strip,
  /** Four to one: the room that the app keeps for a picture until it knows its size. */
  slim: { width: 400, height: 100, title: [24, 44], text: [24, 70], room: 220, art: [250, 0, 0.42, 112] },
  /** One with room at its right, where the app writes its own words. */
  turned: { ...strip, art: [-34, 6, 0.62, 106] },
} as const;

type BannerFormat = keyof typeof formats;

/** Breaks a text where a line is full; letters are counted, at their usual width. */
function linesOf(text: string, room: number, size: number): string[] {
  const letters = room / (size * 0.54);
  const lines: string[] = [];
  for (const word of text.split(' ')) {
    const longer = [lines.at(-1), word].filter(Boolean).join(' ');
    if (lines.length && longer.length <= letters) lines[lines.length - 1] = longer;
    else lines.push(word);
  }
  return lines;
}

const written = (lines: string[], x: number, y: number, size: number, font: string, fill: string) =>
  lines
    .map(
      (line, index) =>
        `<text x="${x}" y="${y + index * size * 1.25}" font-size="${size}" font-weight="700" font-family="${font}" fill="${fill}">${escapeHtml(line)}</text>`,
    )
    .join('');

/** The colour that an illustration stands on: its first. */
const groundOf = (picture: PictureName) => /#[\da-f]{6}/.exec(illustrations[picture])?.[0] ?? paint.mist;

export function drawBanner(format: BannerFormat, picture: PictureName, title: string, text = ''): string {
  const { width, height, room, ...places } = formats[format];
  const [x, y, size, radius] = places.art;
  const ground = groundOf(picture);
  const colour = ground === paint.navy ? paint.white : paint.ink;
  const titleLines = linesOf(title, room, 22);
  const textTop = places.text[1] + (titleLines.length - 1) * 27;
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">` +
    `<rect width="${width}" height="${height}" fill="${ground}"/>` +
    // The round edge keeps the ground of the scene from ending in a step.
    `<clipPath id="scene"><circle cx="${x + 116}" cy="${height / 2 + 12}" r="${radius}"/></clipPath>` +
    `<g clip-path="url(#scene)">${at(x, y, illustrations[picture], { size })}</g>` +
    written(titleLines, places.title[0], places.title[1], 22, 'Tuvora Sans', colour) +
    written(linesOf(text, room, 14), places.text[0], textTop, 14, 'Vanilla Sans', colour) +
    '</svg>'
  );
}
