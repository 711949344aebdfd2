import { Text as PhoneText, type TextProps as PhoneTextProps } from 'react-native';
import type { TextStyleName } from '@/theme/designTokens';
import { useTheme } from '@/theme/ThemeProvider';

export interface TextProps extends PhoneTextProps {
  variant?: TextStyleName;
}

/** A text in one of the text styles of the refreshed look. */
export function Text({ variant, style, ...props }: TextProps) {
  const { text } = useTheme().components;
  return <PhoneText {...props} style={[variant && text[variant], style]} />;
}
