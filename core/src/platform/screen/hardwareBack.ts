import { useEffectEvent, useLayoutEffect } from 'react';
import { BackHandler } from 'react-native';

/** The latest listener is asked first; one that answers true has dealt with the press. Answers how to stop. */
export function onHardwareBack(listener: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}

/** Takes Android's back key while a component is drawn and `active`. */
export function useHardwareBack(listener: () => boolean, active = true) {
  const pressed = useEffectEvent(listener);
  // A layout effect, so that a page takes the key as soon as it shows.
  useLayoutEffect(() => (active ? onHardwareBack(() => pressed()) : undefined), [active]);
}
