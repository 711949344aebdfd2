import { View } from 'react-native';
import type * as phone from './GestureRoot';

/** A browser's gestures need nothing around them; their code comes with the first screen that uses it. */
export const GestureRoot: typeof phone.GestureRoot = (props) => <View {...props} />;
