import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { SemanticColors } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { CardText } from './CardText';

interface CardLinkProps {
  label?: string;
  /** Drawn behind the label in the colour of links. */
  icon(color: string): ReactNode;
  onPress(): void;
  disabled?: boolean;
  /** Of a link that opens and closes something. */
  isExpanded?: boolean;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

/** A text on a card that can be pressed, with an icon that says what a press does. */
export function CardLink({ label, icon, onPress, disabled, isExpanded, testID, style }: CardLinkProps) {
  const reskin = useReskinStyle();
  const color = reskin(ReskinTypes.color, {
    color: SemanticColors.iconLink,
    old: COLORS.tuvoraFuschiaDark,
  });
  return (
    <Touchable
      aria-label={label}
      aria-expanded={isExpanded}
      testID={testID}
      disabled={disabled}
      onPress={onPress}
      style={[styles.link, style, disabled && reskin(ReskinTypes.disabled)]}
    >
      <CardText
        look="link"
        style={[{ flexShrink: 1 }, reskin(ReskinTypes.general, { textDecorationLine: 'underline' })]}
      >
        {label}
      </CardText>
      {icon(color)}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  // As high as a finger needs, without pushing its neighbours away.
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minWidth: 44,
    minHeight: 44,
    marginVertical: -12,
  },
});
