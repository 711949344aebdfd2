import { Text, type TextProps } from 'react-native';
import { roboto } from '@/common/screen/fonts';
import { TextStyles } from '@/theme/designTokens';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { type Tone, tones } from './tones';

export interface BodyProps extends TextProps {
  /** 16, 14 or 12 points. */
  size?: keyof typeof sizes;
  bold?: boolean;
  tone?: Tone;
}

const sizes = {
  normal: { fontSize: 16, lineHeight: 22 },
  small: { fontSize: 14, lineHeight: 20 },
  tiny: { fontSize: 12, lineHeight: 16 },
};

/** Any text that is no `Heading`, in either look. `style` holds in both looks. */
export function Body({ size = 'normal', bold = false, tone = 'plain', style, ...props }: BodyProps) {
  const reskin = useReskinStyle();
  const text = bold ? TextStyles.largeBody : TextStyles.defaultBodyBase;
  const color = tones[tone];
  return (
    <Text
      {...props}
      style={[
        sizes[size],
        { ...roboto(bold ? '700' : '400'), color: color.classic },
        reskin(ReskinTypes.font, { text, color: color.refreshed }),
        style,
      ]}
    />
  );
}
