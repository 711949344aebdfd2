import { DeviceEventEmitter } from 'react-native';

/** Tells other screens that something happened, such as a code that was verified. */
export const tellApp = (event: string): void => DeviceEventEmitter.emit(event);

/** Answers how to stop. */
export function onAppEvent(event: string, listener: () => void): () => void {
  const subscription = DeviceEventEmitter.addListener(event, listener);
  return () => subscription.remove();
}
