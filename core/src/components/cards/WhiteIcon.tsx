import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SemanticColors } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { styles } from './success/successCardStyles';

const grounds = {
  brand: { color: SemanticColors.bgBrand, old: Theme.primaryColors.tuvoraChambray },
  failure: { color: SemanticColors.iconError, old: Theme.secondaryColors.red },
} as const;

interface WhiteIconProps {
  children: ReactNode;
  isOnWhite: boolean;
  ground?: keyof typeof grounds;
}

/** An icon that is always white, on a disc where the card is white as well. */
export function WhiteIcon({ children, isOnWhite, ground = 'brand' }: WhiteIconProps) {
  const reskin = useReskinStyle();
  const backgroundColor = reskin(ReskinTypes.color, grounds[ground]);
  return (
    <View style={styles.icon}>
      <View style={isOnWhite && [styles.iconGround, { backgroundColor }]}>{children}</View>
    </View>
  );
}
