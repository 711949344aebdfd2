/*
 * Holds `icon`, the shorthand that `iconMapping` also draws with, and the few icons a form needs;
 * importing `iconMapping` here would close a circle while both are still loading.
 */
import { Theme } from '@/theme/palette';
import type { GlyphName } from './glyphs';
import { Icon, type IconProps } from './Icon';

const { red, green } = Theme.secondaryColors;
const { white, grey1: grey, grey2: lightGrey } = Theme.monochromeColors;

/**
 * A width left out equals the height. `more` is spread last, so it can override what comes before
 * it, and reaching it means giving the width too.
 */
export const icon = (
  name: GlyphName,
  color: string,
  height: number,
  width = height,
  more: Partial<IconProps> = {},
) => <Icon name={name} color={color} height={height} width={width} {...more} />;

/** Those of `iconMapping` that a form needs: the start draws no others. */
export const inputIcons = {
  iconCircleCheckGreen: icon('checkDisc', green, 17),
  iconCircleCrossRed: icon('crossDisc', red, 17),
  iconCircleCrossGray: icon('crossDisc', lightGrey, 17),
  iconTriangleErrorRed: icon('warning', red, 18),
  PwdShowIcon: icon('eye', grey, 20, 18, { viewBox: '1 1 22 22' }),
  PwdHideIcon: icon('eyeClosed', grey, 20, 20, { viewBox: '1 1 22 22' }),
  backButtonIconGray: icon('arrowLeft', grey, 16),
  backButtonIconWhite: icon('arrowLeft', white, 16),
};
