import type { ReactNode } from 'react';
import { View } from 'react-native';

export interface FocusHoldProps {
  children: ReactNode;
  /** Escape was pressed in a browser. A phone's back button is the sheet's own matter. */
  onEscape?(): void;
}

/** Keeps the screen behind a sheet out of a screen reader's and a keyboard's way, where no modal layer does. */
export const FocusHold = ({ children }: FocusHoldProps) => <View accessibilityViewIsModal>{children}</View>;
