import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { cleanHtmlSpacing } from '@/common/html/clean';
import { linksOutside } from '@/components/cards/linksOutside';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { InfoAlertTriangle } from '@/components/icons/signs';
import { Button, type ButtonProps } from '@/components/kit/Button';
import { Text } from '@/components/kit/Text';
import { Body } from '@/components/text/Body';
import { tones } from '@/components/text/tones';
import { ButtonVariants, TextVariants } from '@/theme/designSystemVariants';
import { SemanticColors } from '@/theme/designTokens';
import { useTheme } from '@/theme/ThemeProvider';
import { resolveSemanticColor } from '@/theme/useReskinStyle';

/* What the form, the date choice and the confirmation are made of. A part without its text draws nothing. */

export function Title({ children }: { children?: string }) {
  const color = resolveSemanticColor(useTheme().colors.semantic, SemanticColors.textHighlight);
  return children ? (
    <Text role="heading" variant={TextVariants.H4} style={[styles.centred, { color }]}>
      {children}
    </Text>
  ) : null;
}

interface HtmlProps {
  text?: string;
  isCentred?: boolean;
  testID?: string;
}

/** Its links open outside the app, so that the form stays as it is. */
export function Html({ text, isCentred, testID }: HtmlProps) {
  const html = cleanHtmlSpacing(text);
  return html ? (
    <HTMLTextComponent
      isFlush
      text={html}
      baseStyle={isCentred ? styles.centred : undefined}
      renderersProps={linksOutside}
      accessibilityID={testID}
    />
  ) : null;
}

/** A label with its control, closer to each other than to their neighbours. */
export const Field = ({ children }: { children: ReactNode }) => <View style={styles.field}>{children}</View>;

interface HintProps {
  text?: string;
  isError?: boolean;
  testID?: string;
}

export function Hint({ text, isError = false, testID }: HintProps) {
  if (!text) return null;
  const size = isError ? 18 : 20;
  return (
    <View testID={testID} role={isError ? 'alert' : undefined} style={styles.hint}>
      <InfoAlertTriangle width={size} height={size} {...(isError && { color: tones.error.classic })} />
      <Body size="small" tone={isError ? 'error' : 'muted'} style={styles.hintText}>
        {text}
      </Body>
    </View>
  );
}

interface WideButtonProps extends Pick<ButtonProps, 'children' | 'onPress' | 'disabled' | 'accessibilityID'> {
  isSecondary?: boolean;
}

export const WideButton = ({ isSecondary, ...button }: WideButtonProps) => (
  <View style={button.disabled && styles.off}>
    <Button
      {...button}
      variant={isSecondary ? ButtonVariants.BUTTON_OUTLINE_SECONDARY : ButtonVariants.BUTTON_PRIMARY}
      variantSize="medium"
      containerStyle={styles.wide}
    />
  </View>
);

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  field: { gap: 8 },
  hint: { flexDirection: 'row', gap: 8 },
  hintText: { flex: 1 },
  // With the button's own fading that makes 40 %.
  off: { opacity: 2 / 3 },
  wide: { alignSelf: 'stretch' },
});
