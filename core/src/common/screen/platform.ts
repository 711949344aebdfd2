import { Platform } from 'react-native';
import { phoneOS } from '@/platform/device/os';

export const isIOS = () => phoneOS === 'ios';
export const isAndroid = () => phoneOS === 'android';

/** From this version of Android on, an app always draws under the system's bars. */
const firstVersionEdgeToEdge = 35;

export const isEdgeToEdgeEnabled = () => isAndroid() && Number(Platform.Version) >= firstVersionEdgeToEdge;
