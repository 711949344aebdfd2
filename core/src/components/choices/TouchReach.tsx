import { View } from 'react-native';

interface TouchReachProps {
  /** Of the control around it. */
  width: number;
  height: number;
}

const least = 44;

/** How far a finger may miss a small control; for `hitSlop`. */
export const reachOf = ({ width, height }: TouchReachProps) => {
  const [across, along] = [width, height].map((size) => Math.max(0, (least - size) / 2));
  return { left: across, right: across, top: along, bottom: along };
};

/** Gives a small control the same reach where `hitSlop` is unknown, without taking room. */
export function TouchReach(size: TouchReachProps) {
  const { left = 0, top = 0 } = reachOf(size);
  return <View style={{ position: 'absolute', left: -left, right: -left, top: -top, bottom: -top }} />;
}
