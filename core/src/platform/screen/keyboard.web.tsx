import { ScrollView, View } from 'react-native';
import type * as phone from './keyboard';

/* A browser brings the focused field into sight by itself. */

export const KeyboardRoot: typeof phone.KeyboardRoot = ({ children }) => <>{children}</>;

export const AboveKeyboard: typeof phone.AboveKeyboard = ({ enabled: _, ...props }) => <View {...props} />;

export const FieldScrollView: typeof phone.FieldScrollView = ({ bottomOffset: _, ...props }) => (
  <ScrollView {...props} />
);
