import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { TouchReach } from '@/components/choices/TouchReach';

interface CloseControlProps {
  /** The cross. */
  children: ReactNode;
  onPress?(): void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** The small cross at the corner of a pop-up, which a finger finds and a screen reader names. */
export function CloseControl({ children, onPress, style, testID }: CloseControlProps) {
  const { t } = useTranslation();
  return (
    <Pressable
      role="button"
      aria-label={t('close')}
      onPress={onPress}
      hitSlop={14}
      style={({ pressed }) => [style, pressed && { opacity: 0.5 }]}
      testID={testID}
    >
      <TouchReach width={16} height={16} />
      {children}
    </Pressable>
  );
}
