import Svg, { Circle } from 'react-native-svg';
import { Confetti, Someone, tint } from '@/components/illustrations/parts';

/** People who are glad to see each other, on the brand's blue. It takes the room that it is given. */
export const WelcomePicture = () => (
  <Svg width="100%" height="100%" viewBox="0 0 340 300" fill="none">
    <Circle cx={170} cy={150} r={150} fill={tint.blue} opacity={0.35} />
    <Circle cx={170} cy={150} r={106} fill={tint.blue} opacity={0.45} />
    <Someone x={38} y={136} scale={1.5} turn={-6} color={tint.lake} />
    <Someone x={226} y={128} scale={1.5} turn={6} color={tint.pink} />
    <Someone x={111} y={72} scale={2.35} color={tint.white} />
    <Confetti
      pieces={[
        [88, 84, 'plus', tint.lime],
        [46, 112, 'dot', tint.pink],
        [252, 66, 'dash', tint.sun, 40],
        [300, 104, 'ring', tint.lime],
        [116, 246, 'ring', tint.sun],
        [232, 244, 'plus', tint.white],
        [172, 34, 'dot', tint.white],
      ]}
    />
  </Svg>
);
