import type { SvgProps } from 'react-native-svg';
import { box, type Glyph, glyphs } from '@/components/icons/glyphs';
import { drawGlyph } from '@/components/icons/Icon';
import { WordMark } from '@/components/icons/logo';
import { makeIcon } from '@/components/icons/makeIcon';
import { buildConfig } from '@/theme/convertTokens';

const { icons: colors, button, text } = buildConfig().colors.semantic;

const icon = (draw: Glyph, color: string) => makeIcon({ width: 16, height: 16, inputs: { color }, draw });

/** Fills its space to the edge. */
const arrow = (draw: Glyph) =>
  makeIcon({
    viewBox: '2 2 20 20',
    width: 16,
    height: 16,
    inputs: { pathColor: colors['icon-link'] },
    draw: ({ pathColor }) => drawGlyph(draw, { color: pathColor, strokeWidth: 2.4 }),
  });

export const ArrowLeft = arrow(glyphs.arrowLeft);
export const ArrowRight = arrow(glyphs.arrowRight);

export const RatingStar = makeIcon({
  viewBox: '2.5 2.5 19 19',
  width: 14,
  height: 14,
  inputs: { pathColor: colors['icon-on-bg'] },
  draw: ({ pathColor }) => drawGlyph(glyphs.starFull, { color: pathColor, strokeWidth: 1 }),
});

const crossedBox = { line: `${box(4, 4, 16, 16)}M4.8 19.2L19.2 4.8` };

/** Stands in for a picture that is missing. */
export const Placeholder = makeIcon({
  width: 16,
  height: 16,
  inputs: { strokeColor: colors['icon-on-bg'] },
  draw: ({ strokeColor }) => drawGlyph(crossedBox, { color: strokeColor, strokeWidth: 2 }),
});

/** The drawings of the refreshed look. Each takes a size, a style and a colour. */
export const images = {
  icons: {
    arrowExternal: icon({ line: 'M7 17L17 7M8.5 7H17v8.5' }, button['button-primary-text']),
    arrowExternalLink: icon(glyphs.leave, button['button-link-text']),
    placeholder: Placeholder,
    /** The tick before what a plan holds. */
    placeholderBlue: icon(glyphs.checkDisc, colors['icon-highlight']),
    placeholderDark: icon(glyphs.checkDisc, colors['icon-strong']),
    close: icon(glyphs.cross, colors['icon-body']),
    info: icon(glyphs.info, colors['icon-highlight']),
    logo: ({ width = 100, height = 22 }: SvgProps) => (
      <WordMark width={Number(width)} height={Number(height)} color={colors['icon-highlight']} />
    ),
    menu: icon(glyphs.menu, colors['icon-link']),
    ratingStar: RatingStar,
    carouselArrowRight: ArrowRight,
    carouselArrowLeft: ArrowLeft,
    dropdownArrow: icon(glyphs.chevronDown, colors['icon-link']),
    faqCross: icon(glyphs.cross, colors['icon-link']),
    faqPlus: icon(glyphs.plus, colors['icon-link']),
    /** The sign of the review service. */
    trustPilot: icon(glyphs.starFull, text['text-success']),
  },
};
