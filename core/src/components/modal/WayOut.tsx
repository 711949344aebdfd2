import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';

/** A button for screen readers alone, since not every pop-up has a cross. It fills its parent and lets fingers through. */
export function WayOut({ onPress, style }: { onPress(): void; style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();
  return (
    <Touchable
      aria-label={t('dismissPopUp')}
      tabIndex={-1}
      onPress={onPress}
      accessibilityActions={[{ name: 'activate' }]}
      onAccessibilityAction={onPress}
      style={[styles.unseen, style]}
    />
  );
}

const styles = StyleSheet.create({
  unseen: { ...StyleSheet.absoluteFill, pointerEvents: 'none', outlineStyle: 'solid', outlineWidth: 0 },
});
