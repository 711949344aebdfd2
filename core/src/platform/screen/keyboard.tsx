import type { ComponentRef, ReactNode, Ref } from 'react';
import type { ScrollView, ScrollViewProps, ViewProps } from 'react-native';
import {
  KeyboardAvoidingView,
  KeyboardAwareScrollView,
  type KeyboardAwareScrollViewRef,
  KeyboardProvider,
} from 'react-native-keyboard-controller';

/** Around the app: pages inside it can follow the keyboard. */
export const KeyboardRoot = ({ children }: { children: ReactNode }) => (
  <KeyboardProvider>{children}</KeyboardProvider>
);

/** Leaves the keyboard its room, also in a pop-up, where on Android React Native's own view isn't told of it. */
export const AboveKeyboard = (props: ViewProps & { enabled: boolean }) => (
  <KeyboardAvoidingView behavior="padding" {...props} />
);

/** Under the cursor there stays room for the rest of the field and what is wrong with it. */
const UNDER_CURSOR = 64;

export interface FieldScrollProps {
  /** More room under the cursor, for a field that has more under it. */
  bottomOffset?: number;
}

/** A scroll view that keeps the focused field above the keyboard. Android's own does nothing of the kind. */
export const FieldScrollView = ({
  ref,
  ...props
}: ScrollViewProps & FieldScrollProps & { ref?: Ref<ComponentRef<typeof ScrollView>> }) => (
  <KeyboardAwareScrollView
    ref={ref as Ref<KeyboardAwareScrollViewRef>}
    bottomOffset={UNDER_CURSOR}
    {...props}
  />
);
