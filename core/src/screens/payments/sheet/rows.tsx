import { StyleSheet, View, type ViewProps } from 'react-native';
import { RadioOnSvg } from '@/components/icons/choices';
import { iconMapping } from '@/components/icons/iconMapping';
import { TEST_IDS } from '@/components/testIds';
import { SemanticColors } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

/** The payment screen dims what lies under it. With this much more, it is as dark as behind any pop-up. */
export const OVER_HOST = 0.4;

export const rowLine = Theme.monochromeColors.grey3;

/** The frame around a choice, or a list of them. */
export function Framed({ style, ...props }: ViewProps) {
  return <View {...props} style={[styles.frame, style]} />;
}

export function Radio({ isOn }: { isOn: boolean }) {
  const color = useReskinStyle()(ReskinTypes.color, { color: SemanticColors.bgBrand });
  return (
    <View testID={`${TEST_IDS.RADIO_ICON}--${isOn ? 'on' : 'off'}`} style={styles.radio}>
      {isOn ? <RadioOnSvg width={22} height={22} color={color} /> : iconMapping.RadioOff}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { borderWidth: 1, borderRadius: 12, borderColor: rowLine },
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 12,
    paddingVertical: 8,
  },
  radio: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
});

export const rowStyle = styles.row;
