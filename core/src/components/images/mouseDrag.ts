import type { ComponentRef } from 'react';
import type { ScrollView } from 'react-native';

/** Fingers move a list by themselves. */
export const dragByMouse =
  (
    _list: ComponentRef<typeof ScrollView> | null,
    _onHold: (isHeld: boolean) => void,
    _axis?: 'x' | 'y',
  ): (() => void) =>
  () =>
    undefined;
