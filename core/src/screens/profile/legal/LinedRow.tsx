import { StyleSheet, View } from 'react-native';
import { Touchable, type TouchableProps } from '@/components/buttons/Touchable';
import { SemanticColors } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

/** A row with a thin line below it. With `onPress` all of it takes the press. */
export function LinedRow({ children, ...props }: TouchableProps) {
  const reskin = useReskinStyle();
  const style = [styles.row, reskin(ReskinTypes.border, { color: SemanticColors.borderWeak })];
  return props.onPress ? (
    <Touchable {...props} style={style}>
      {children}
    </Touchable>
  ) : (
    <View style={style}>{children}</View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    paddingVertical: 14,
    borderBottomWidth: 1,
    borderColor: Theme.monochromeColors.grey4,
  },
});
