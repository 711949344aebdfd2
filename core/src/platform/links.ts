import { startActivityAsync } from 'expo-intent-launcher';
import { Linking } from 'react-native';

/** Hands an address to the system. Answers false when nothing opens it. */
export const openLink = (address: string): Promise<boolean> =>
  Linking.openURL(address).then(
    () => true,
    () => false,
  );

export const canOpenLink = (address: string): Promise<boolean> =>
  Linking.canOpenURL(address).catch(() => false);

/** The address that started the app, if a link did. */
export const openingLink = (): Promise<string | null> =>
  Linking.getInitialURL().then(
    (address) => address ?? null,
    () => null,
  );

/** Tells of links that reach the app while it runs; answers how to stop. */
export function onLink(listener: (address: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}

export const openSettings = (): Promise<void> => Linking.openSettings().catch(() => undefined);

/** Opens a screen of Android's system by its name, such as "android.settings.BIOMETRIC_ENROLL". */
export const sendIntent = (action: string): Promise<void> =>
  startActivityAsync(action).then(
    () => undefined,
    () => undefined,
  );
