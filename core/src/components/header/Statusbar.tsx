import { type ColorValue, StatusBar, type StatusBarProps, StyleSheet, View } from 'react-native';
import { SemanticColors } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { useTopInset } from './useTopInset';

interface StatusbarProps {
  /** In the refreshed look it is the brand's, whatever is asked. */
  backgroundColor?: ColorValue;
  /** The screen shows through. */
  translucent?: boolean;
  barStyle?: StatusBarProps['barStyle'];
}

/** The phone's own bar over a screen. Phones draw the app under it, so its colour is a strip of ours. */
export function Statusbar({
  backgroundColor = Theme.primaryColors.tuvoraBlue,
  translucent = false,
  barStyle = 'default',
}: StatusbarProps) {
  const reskin = useReskinStyle();
  const height = useTopInset();
  return (
    <>
      <StatusBar barStyle={barStyle} />
      {!translucent && (
        <View
          testID="statusBarStrip"
          style={[
            styles.strip,
            { height, backgroundColor },
            reskin(ReskinTypes.bg, { color: SemanticColors.bgBrand }),
          ]}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  strip: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, pointerEvents: 'none' },
});
