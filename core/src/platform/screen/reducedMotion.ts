import { AccessibilityInfo } from 'react-native';

let isWished = false;
const note = (answer: boolean) => {
  isWished = answer;
};

AccessibilityInfo.isReduceMotionEnabled().then(note, () => undefined);
AccessibilityInfo.addEventListener('reduceMotionChanged', note);

/** Whether the phone's user has asked for less movement: layers then come and go at once. */
export const isMotionReduced = () => isWished;
