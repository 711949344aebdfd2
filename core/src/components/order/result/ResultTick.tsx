/*
 * Draws a success tick, by itself or in the middle of a box where coloured pieces spread out from
 * the centre. One animated value, started on mount, drives both the size and the opacity of the
 * pieces, while the tick stays still above them.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import Svg, { Circle, Rect } from 'react-native-svg';
import { SuccessTickIconSvg } from '@/components/icons/signs';
import { SemanticColors } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

const { lightFuschia: pink, saffron: yellow, lightGreen: green } = Theme.secondaryColors;
const { tuvoraBlue: blue } = Theme.primaryColors;

/**
 * The pieces' coordinates count in this box. The tick of 56 covers 82 to 138 across, and the
 * pieces keep to 72 and less or 150 and more.
 */
const WIDTH = 220;
const HEIGHT = 88;

/** Where each piece lands. One that is turned is a strip, the others are dots. */
const pieces = [
  { x: 10, y: 50, color: blue },
  { x: 30, y: 22, color: pink, turn: -40 },
  { x: 42, y: 68, color: yellow, turn: 30 },
  { x: 58, y: 42, color: green },
  { x: 72, y: 10, color: yellow },
  { x: 72, y: 78, color: pink },
  { x: 150, y: 10, color: blue, turn: 50 },
  { x: 152, y: 76, color: yellow },
  { x: 166, y: 42, color: pink },
  { x: 184, y: 68, color: blue, turn: -30 },
  { x: 190, y: 20, color: yellow, turn: 20 },
  { x: 210, y: 48, color: green },
];

/** The tick of what went through. Around that of an order, confetti bursts once. */
export function ResultTick({ hasConfetti }: { hasConfetti: boolean }) {
  const color = useReskinStyle()(ReskinTypes.color, { color: SemanticColors.iconSuccess });
  const tick = <SuccessTickIconSvg width={56} height={56} color={color} />;
  return hasConfetti ? <Confetti>{tick}</Confetti> : tick;
}

function Confetti({ children }: { children: ReactNode }) {
  // Made once and kept over renders, so a new render doesn't start the burst again.
  const [burst] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // Fast at first, then slowing: after 300 of the 600 ms the value is already 1 - 0.5³ = 0.875.
    const easing = Easing.out(Easing.cubic);
    // The native driver can animate opacity and transform, but not layout properties such as
    // width.
    const animation = Animated.timing(burst, { toValue: 1, duration: 600, easing, useNativeDriver: true });
    animation.start();
    // Ends a burst still running when the card goes away.
    return () => animation.stop();
  }, [burst]);

  // Screen readers skip the whole box, tick included, so the text beside it has to tell the
  // result.
  return (
    <View aria-hidden style={styles.room}>
      <Animated.View style={[StyleSheet.absoluteFill, { opacity: burst, transform: [{ scale: burst }] }]}>
        <Svg width={WIDTH} height={HEIGHT}>
          {pieces.map(({ x, y, color, turn }) =>
            turn ? (
              <Rect
                key={`${x} ${y}`}
                transform={`translate(${x - 6} ${y}) rotate(${turn})`}
                width={13}
                height={5}
                rx={2.5}
                fill={color}
              />
            ) : (
              <Circle key={`${x} ${y}`} cx={x} cy={y} r={3.5} fill={color} />
            ),
          )}
        </Svg>
      </Animated.View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  room: { width: WIDTH, height: HEIGHT, alignItems: 'center', justifyContent: 'center' },
});
