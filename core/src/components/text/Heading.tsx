import { Text, type TextProps } from 'react-native';
import { roboto } from '@/common/screen/fonts';
import { TextStyles } from '@/theme/designTokens';
import { FONTS } from '@/theme/fontTable';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { type Tone, tones } from './tones';

export interface HeadingProps extends TextProps {
  /** 1 heads a page, 2 a section or a pop-up, 3 a card or a group of rows. */
  level: keyof typeof levels;
  tone?: Tone;
}

const levels = {
  1: { classic: { fontFamily: FONTS.ChiswickBold, fontSize: 24, lineHeight: 30 }, text: TextStyles.h5 },
  2: { classic: { fontFamily: FONTS.ChiswickBold, fontSize: 20, lineHeight: 26 }, text: TextStyles.h5 },
  3: { classic: { ...roboto('700'), fontSize: 16, lineHeight: 22 }, text: TextStyles.titleSubsection },
};

/** A title in either look, which screen readers can jump to. `style` holds in both looks. */
export function Heading({ level, tone = 'brand', style, ...props }: HeadingProps) {
  const reskin = useReskinStyle();
  const { classic, text } = levels[level];
  const color = tones[tone];
  return (
    <Text
      role="heading"
      aria-level={level}
      {...props}
      style={[
        classic,
        { color: color.classic },
        reskin(ReskinTypes.font, { text, color: color.refreshed }),
        style,
      ]}
    />
  );
}
