import { G } from 'react-native-svg';
import { box, circle } from '@/components/icons/glyphs';
import {
  Badge,
  Cloud,
  Confetti,
  Line,
  Phone,
  Picture,
  type PictureProps,
  Shade,
  SimCard,
  Someone,
  tint,
} from './parts';

/* The pictures of the app's own screens. Decoration: the text beside each says what it means. */

/** The phone is up, the plug is out. */
export const NoInternetPicture = (props: PictureProps) => (
  <Picture space={[280, 200]} {...props}>
    <Cloud x={20} y={34} scale={0.9} />
    <Phone x={100} y={22}>
      <Line d="M16 58a36 36 0 0 1 48 0M26 71a21 21 0 0 1 28 0" color={tint.lake} width={6} />
      <Line d={circle(40, 84, 2)} color={tint.lake} width={4} />
      <Line d="M20 96L60 50" color={tint.pink} width={5} />
    </Phone>
    <Line d="M180 130h14a12 12 0 0 0 12-12V98" />
    <Line d={`${box(196, 76, 20, 22, 6)}M201 76v-9M211 76v-9`} fill={tint.blue} />
    <Line d={`${box(194, 28, 24, 22, 6)}M206 28V12`} fill={tint.white} />
    <Confetti
      pieces={[
        [232, 60, 'dash', tint.sun, -20],
        [182, 60, 'dash', tint.sun, 20],
      ]}
    />
    <Someone x={36} y={114} scale={1.2} glad={false} />
  </Picture>
);

/** The servers are asleep. */
export const ServiceUnavailablePicture = (props: PictureProps) => (
  <Picture space={[320, 201]} {...props}>
    <Cloud x={30} y={28} />
    <Line d={box(104, 44, 112, 66, 14)} fill={tint.white} />
    <Line d="M128 74a9 7 0 0 0 18 0M174 74a9 7 0 0 0 18 0M154 86a7 5 0 0 0 12 0" />
    <Shade x={124} y={84} width={14} height={7} fill={tint.blush} />
    <Shade x={182} y={84} width={14} height={7} fill={tint.blush} />
    <Line d={box(104, 116, 112, 32, 12)} fill={tint.white} />
    <Line d={box(104, 154, 112, 32, 12)} fill={tint.white} />
    <Line d="M122 132h.1M136 132h.1M122 170h.1M136 170h.1" color={tint.sun} width={8} />
    <Line d="M166 132h32M166 170h32" color={tint.sky} width={6} />
    <Line d="M228 46h12l-12 14h12M250 22h16l-16 18h16" color={tint.pink} width={4} />
    <Someone x={246} y={122} scale={1.1} glad={false} />
  </Picture>
);

export const SuccessPicture = (props: PictureProps) => (
  <Picture space={[280, 200]} {...props}>
    <Phone x={100} y={24}>
      <Someone x={15} y={38} scale={1} />
    </Phone>
    <Badge x={180} y={44} sign="tick" color={tint.green} />
    <Confetti
      pieces={[
        [70, 48, 'dash', tint.pink, 40],
        [52, 86, 'ring', tint.blue],
        [78, 112, 'dot', tint.sun],
        [56, 138, 'plus', tint.pink],
        [222, 62, 'plus', tint.blue],
        [206, 96, 'dash', tint.sun, -40],
        [232, 112, 'dot', tint.pink],
        [208, 142, 'ring', tint.blue],
      ]}
    />
  </Picture>
);

export const FailurePicture = (props: PictureProps) => (
  <Picture space={[280, 200]} {...props}>
    <Phone x={100} y={24}>
      <Someone x={15} y={44} glad={false} />
    </Phone>
    <Badge x={180} y={44} sign="alert" color={tint.red} />
    <Cloud x={36} y={48} scale={0.8} />
    <Cloud x={206} y={92} scale={0.8} />
  </Picture>
);

/** A list without entries. */
export const NoHistoryPicture = (props: PictureProps) => (
  <Picture space={[193, 188]} {...props}>
    <Line
      d="M50 30a10 10 0 0 1 10-10h74a10 10 0 0 1 10 10v138l-15.7-11-15.7 11-15.6-11-15.6 11-15.7-11L50 168z"
      fill={tint.white}
    />
    {[48, 76, 104].map((y) => (
      <G key={y}>
        <Shade x={66} y={y} width={16} height={16} radius={5} />
        <Shade x={90} y={y + 4} width={38} height={8} />
      </G>
    ))}
    <Line d={circle(146, 132, 25)} fill={tint.white} />
    <Line d="M146 118v14l9 6" color={tint.pink} width={4} />
  </Picture>
);

/** What the app is about: a number that goes with you. */
export const HomePicture = (props: PictureProps) => (
  <Picture space={[390, 300]} ground={false} {...props}>
    <Shade x={0} y={0} width={390} height={300} fill={tint.mist} radius={24} />
    <Line
      d="M0 246c60-46 118-46 180-16s138 20 210-30v76a24 24 0 0 1-24 24H24a24 24 0 0 1-24-24z"
      fill={tint.sky}
      color="none"
    />
    <Cloud x={36} y={50} scale={1.1} />
    <Cloud x={300} y={36} />
    <Phone x={146} y={44} scale={1.3}>
      <Someone x={11} y={36} scale={1.15} />
    </Phone>
    <SimCard x={62} y={150} scale={1.3} turn={-12} />
    <Line d="M284 232c10-60 28-84 58-100" color={tint.pink} width={4} strokeDasharray="2 12" />
    <Badge x={296} y={226} sign="tick" color={tint.blue} />
    <Confetti
      pieces={[
        [126, 92, 'plus', tint.pink],
        [276, 108, 'ring', tint.blue],
        [274, 64, 'dot', tint.sun],
        [112, 130, 'dot', tint.blue],
      ]}
    />
  </Picture>
);
