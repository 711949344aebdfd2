import { Platform } from 'react-native';

export type PhoneOS = 'ios' | 'android';

export const phoneOS: PhoneOS = Platform.OS === 'android' ? 'android' : 'ios';
