import type { ComponentRef } from 'react';
import type { ScrollView } from 'react-native';

/** Only browsers need this: on phones a finger moves a list without our help. */
export const dragByMouse =
  (
    _list: ComponentRef<typeof ScrollView> | null,
    _onHold: (isHeld: boolean) => void,
    _axis?: 'x' | 'y',
  ): (() => void) =>
  () =>
    undefined;

/** On phones a finger that moves something lets go of the button below it. */
export const ignoreNextClick = (): void => undefined;
