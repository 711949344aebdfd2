import { StyleSheet, Text, View } from 'react-native';
import Animated, { FadeInDown, FadeOutDown } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Touchable } from '@/components/buttons/Touchable';
import { FONTS } from '@/theme/fontTable';
import { Theme } from '@/theme/palette';
import { hideSnackBar, useSnackBar } from './SnackBar';

/** Draws the message, above every screen. The app has one. */
export function SnackBarHost() {
  const message = useSnackBar();
  const { bottom } = useSafeAreaInsets();
  if (!message) return null;
  const { text, onPress, label, labelColor } = message;
  const act = () => {
    hideSnackBar();
    onPress?.();
  };
  return (
    <View pointerEvents="box-none" style={[styles.place, { bottom: bottom + ABOVE_TABS }]}>
      <Animated.View
        key={text}
        entering={FadeInDown.duration(180)}
        exiting={FadeOutDown.duration(180)}
        role="status"
        style={styles.bar}
      >
        <Text style={styles.text}>{text}</Text>
        {label ? (
          <Touchable onPress={act} style={styles.action}>
            <Text style={[styles.label, { color: labelColor }]}>{label}</Text>
          </Touchable>
        ) : null}
      </Animated.View>
    </View>
  );
}

const ABOVE_TABS = 104;

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 16, right: 16, alignItems: 'center' },
  bar: {
    width: '100%',
    maxWidth: 480,
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 8,
    backgroundColor: Theme.monochromeColors.blackShade,
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.25)',
  },
  text: {
    flex: 1,
    paddingLeft: 16,
    paddingRight: 8,
    paddingVertical: 14,
    color: Theme.monochromeColors.white,
    fontFamily: FONTS.VidododEzezRegular,
    fontSize: 15,
    lineHeight: 20,
  },
  action: { minHeight: 44, paddingHorizontal: 16, justifyContent: 'center' },
  label: { fontFamily: FONTS.VidododEzezSemiBold, fontSize: 15 },
});
