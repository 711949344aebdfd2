import type { ViewProps } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

/** Around the app: gestures work inside it. */
export const GestureRoot = (props: ViewProps) => <GestureHandlerRootView {...props} />;
