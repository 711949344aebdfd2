import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { isIOS } from '@/common/screen/platform';
import { SemanticColors } from '@/theme/designTokens';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { headerStyles as styles } from './headerStyles';
import { useTopInset } from './useTopInset';

interface HeaderBarProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The coloured bar of a header. Empty, it stands at the top of a page that is still to come. */
export function HeaderBar({ children = <View style={styles.start} />, style }: HeaderBarProps) {
  const reskin = useReskinStyle();
  const inset = useTopInset();
  return (
    <View
      style={[
        styles.container,
        { paddingTop: isIOS() ? Math.max(inset, 21) : inset + 21 },
        style,
        reskin(ReskinTypes.bg, { color: SemanticColors.bgBrand }),
      ]}
    >
      {children}
    </View>
  );
}
