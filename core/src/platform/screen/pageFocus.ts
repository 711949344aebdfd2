import type { ComponentRef, RefObject } from 'react';
import type { View } from 'react-native';

/** A phone's screen reader finds a new page by itself. */
export const usePageFocus = (_isInFront: boolean): RefObject<ComponentRef<typeof View> | null> | undefined =>
  undefined;
