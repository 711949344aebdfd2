import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Circle, Defs, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { circle } from '@/components/icons/glyphs';
import { Theme } from '@/theme/palette';
import { Badge, Cloud, Confetti, Line, Phone, SimCard, Someone, tint } from './parts';

/* What stands behind the words of a whole screen. */

/** A browser would give a drawing without a size the height that goes with its width. */
const whole = {
  style: StyleSheet.absoluteFill,
  width: '100%',
  height: '100%',
  viewBox: '0 0 390 844',
  preserveAspectRatio: 'xMidYMid slice',
  fill: 'none',
} as const;

/** From one colour to another. It takes any form that it is given. */
const Gradient = ({ id, from, to }: { id: string; from: string; to: string }) => (
  <Svg {...whole} preserveAspectRatio="none">
    <Defs>
      <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
        <Stop offset="0.3" stopColor={from} />
        <Stop offset="1" stopColor={to} />
      </LinearGradient>
    </Defs>
    <Rect width={390} height={844} fill={`url(#${id})`} />
  </Svg>
);

/** The brand's blue by night, for words in white. */
export const NightBackground = () => <Gradient id="night" from={tint.brand} to={tint.night} />;

/** The classic look's blue by day, for words in dark colours. */
export const DayBackground = () => (
  <Gradient id="day" from={Theme.primaryColors.lightBlue} to={Theme.monochromeColors.white} />
);

/** The top of a hill in `tint.night`, for controls to stand on. */
export const NightHill = () => (
  <Svg width="100%" height={28} viewBox="0 0 390 32" preserveAspectRatio="none" fill="none">
    <Path d="M0 8C130-6 260 6 390 26V32H0z" fill={tint.night} />
  </Svg>
);

/** What happens at night, in a circle of light. It takes the room that it is given. */
const Scene = ({ children }: { children: ReactNode }) => (
  <Svg width="100%" height="100%" viewBox="13 288 364 364" fill="none">
    <Circle cx={195} cy={470} r={176} fill={tint.blue} opacity={0.35} />
    <Circle cx={195} cy={470} r={126} fill={tint.blue} opacity={0.45} />
    {children}
  </Svg>
);

/** A number of one's own: a phone and its SIM. */
export const IntroBackground1 = () => (
  <Scene>
    <Phone x={143} y={366} scale={1.3}>
      <Someone x={15} y={38} />
    </Phone>
    <SimCard x={66} y={466} turn={-14} scale={1.1} />
    <Badge x={286} y={552} sign="tick" color={tint.pink} />
    <Confetti
      pieces={[
        [84, 402, 'plus', tint.lime],
        [58, 440, 'ring', tint.sun],
        [300, 386, 'dash', tint.lime, 40],
        [322, 432, 'dot', tint.pink],
        [286, 466, 'plus', tint.sun],
        [100, 580, 'dot', tint.white],
      ]}
    />
  </Scene>
);

/** The same number in other countries: people on a globe, and a way around it. */
export const IntroBackground = () => (
  <Scene>
    <G transform="translate(195 486)">
      <Circle r={92} fill={tint.white} stroke={tint.ink} strokeWidth={3} />
      <Line d="M-92 0H92M-80-45H80M-80 45H80" color={tint.sky} />
      <Line d="M0-92c32 26 48 57 48 92S32 66 0 92c-32-26-48-57-48-92S-32-66 0-92z" color={tint.sky} />
      <Line d={circle(0, 0, 92)} />
      <Line d="M-58 20C-40-34 24-50 62-16" color={tint.pink} width={4} strokeDasharray="1 11" />
    </G>
    <Someone x={112} y={448} scale={0.9} />
    <Someone x={236} y={412} scale={0.9} />
    <Cloud x={46} y={380} scale={0.9} />
    <Cloud x={290} y={546} scale={0.8} />
    <Confetti
      pieces={[
        [312, 400, 'plus', tint.lime],
        [70, 500, 'ring', tint.sun],
        [330, 470, 'dot', tint.pink],
        [92, 574, 'dash', tint.lime, -30],
      ]}
    />
  </Scene>
);

/** Paper streamers around a free middle. */
export const CongratulationsBackground = () => (
  <Svg {...whole}>
    <Rect x={-400} width={1190} height={844} fill={tint.white} />
    <Path d="M-400 0h1190v70c-150 46-330 60-480 28S-60 40-400 92z" fill={tint.mist} />
    <Path d="M-400 844h1190v-120c-170-50-300-30-440 4s-310 40-750-20z" fill={tint.mist} />
    <Confetti
      pieces={[
        [48, 132, 'dash', tint.pink, 40],
        [104, 58, 'ring', tint.blue],
        [196, 34, 'dash', tint.lime, -20],
        [268, 74, 'dot', tint.sun],
        [336, 120, 'plus', tint.pink],
        [356, 212, 'dash', tint.blue, 70],
        [30, 248, 'dot', tint.lime],
        [40, 640, 'plus', tint.blue],
        [346, 600, 'ring', tint.pink],
        [70, 770, 'dash', tint.sun, 30],
        [190, 806, 'dot', tint.pink],
        [312, 752, 'dash', tint.lime, -40],
      ]}
    />
  </Svg>
);
