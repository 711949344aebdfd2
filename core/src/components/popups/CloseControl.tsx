import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';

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
    <Touchable aria-label={t('close')} onPress={onPress} style={style} testID={testID}>
      {children}
    </Touchable>
  );
}
