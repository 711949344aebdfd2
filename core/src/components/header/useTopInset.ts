import { useContext } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

/** The height of the phone's status bar where the app draws under it, else 0. */
export const useTopInset = () => useContext(SafeAreaInsetsContext)?.top ?? 0;
