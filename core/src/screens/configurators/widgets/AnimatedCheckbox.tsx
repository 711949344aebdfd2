import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { ONE_SECOND_DELAY } from '@/common/constants/timings';
import { styles } from '@/components/choices/checkBoxStyles';
import { TVCheckBox, type TVCheckBoxProps } from '@/components/choices/TVCheckBox';
import { Theme } from '@/theme/palette';

/** A box that has to be ticked. It pulses until it is. */
export const AnimatedCheckbox = (props: TVCheckBoxProps) => (
  <TVCheckBox {...props} emptyBox={<PulsingBox />} />
);

const colors = [Theme.secondaryColors.fuschia, Theme.monochromeColors.grey3];

function PulsingBox() {
  const [pulse] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const turn = (toValue: number) =>
      Animated.timing(pulse, {
        toValue,
        duration: ONE_SECOND_DELAY,
        easing: Easing.inOut(Easing.ease),
        useNativeDriver: false,
        isInteraction: false,
      });
    const loop = Animated.loop(Animated.sequence([turn(1), turn(0)]));
    loop.start();
    return loop.stop;
  }, [pulse]);
  const borderColor = pulse.interpolate({ inputRange: [0, 1], outputRange: colors });
  return <Animated.View style={[styles.animatedView, { borderColor }]} />;
}
