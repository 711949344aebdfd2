import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { LayerName } from '@/components/modal/ScreenLayer';

export interface FocusHoldProps {
  name: LayerName;
  children: ReactNode;
  /** Escape, or a screen reader's gesture for it. A phone's back button is the sheet's own matter. */
  onEscape?(): void;
}

/** Keeps the screen behind a sheet out of a screen reader's and a keyboard's way, where no modal layer does. */
export const FocusHold = ({ name, children, onEscape }: FocusHoldProps) => (
  <View role="dialog" aria-modal aria-label={name ?? undefined} onAccessibilityEscape={onEscape}>
    {children}
  </View>
);
