import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { TextIconButton } from '@/components/buttons/TextIconButton';
import { textLooks } from '@/components/cards/cardStyles';
import { RightArrowBoldSvg } from '@/components/icons/arrows';
import { SemanticColors } from '@/theme/designTokens';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

interface ArrowLinkProps {
  label: string;
  onPress(): void;
  testID: string;
  style?: StyleProp<ViewStyle>;
}

/** What can be done about a line of a card, at its end. */
export function ArrowLink({ label, onPress, testID, style }: ArrowLinkProps) {
  const reskin = useReskinStyle();
  const { classic, refreshed } = textLooks.link;
  const color = reskin(ReskinTypes.color, { color: SemanticColors.iconLink, old: classic.color });
  return (
    <TextIconButton
      accessibilityID={testID}
      onPress={onPress}
      style={[styles.link, style]}
      textStyle={[classic, reskin(ReskinTypes.font, refreshed), styles.label]}
      renderRightIcon={<RightArrowBoldSvg width={12} height={12} stroke={color} />}
    >
      {label}
    </TextIconButton>
  );
}

const styles = StyleSheet.create({
  link: { paddingHorizontal: 0 },
  label: { marginRight: 4, textDecorationLine: 'underline' },
});
