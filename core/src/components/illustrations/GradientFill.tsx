import { useId } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { LinearGradient, Rect, Stop } from 'react-native-svg';

interface GradientFillProps {
  from: string;
  to: string;
  /** From left to right, not from top to bottom. */
  isHorizontal?: boolean;
}

/** Fills the view that it is the first child of. Round corners need `overflow: 'hidden'` there. */
export function GradientFill({ from, to, isHorizontal }: GradientFillProps) {
  const id = `fill${useId().replace(/\W/g, '')}`;
  return (
    <Svg aria-hidden style={styles.fill} width="100%" height="100%">
      <LinearGradient id={id} x1="0" y1="0" x2={isHorizontal ? '1' : '0'} y2={isHorizontal ? '0' : '1'}>
        <Stop offset="0" stopColor={from} />
        <Stop offset="1" stopColor={to} />
      </LinearGradient>
      <Rect width="100%" height="100%" fill={`url(#${id})`} />
    </Svg>
  );
}

const styles = StyleSheet.create({ fill: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
