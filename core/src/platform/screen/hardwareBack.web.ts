import { useEffectEvent, useLayoutEffect } from 'react';
import { phoneOS } from '../device/os';
import type * as phone from './hardwareBack';

const listeners: (() => boolean)[] = [];

const backKey = new KeyboardEvent('keydown', { key: 'Escape', bubbles: true, cancelable: true });
/** react-native-web closes a pop-up when the key comes up again. */
const popUpBackKey = new KeyboardEvent('keyup', { key: 'Escape', bubbles: true });

window.addEventListener('keydown', (event) => {
  if (event !== backKey && (phoneOS !== 'android' || event.key !== 'Escape')) return;
  // An open pop-up takes the key itself, as on a phone.
  if (event !== backKey && document.querySelector('[aria-modal]')) return;
  if (!event.defaultPrevented) [...listeners].reverse().some((listener) => listener());
});

/** What the browser's own back button does, whichever phone it plays. An open pop-up keeps it from the page. */
export const pressBack = () =>
  document.body.dispatchEvent(document.querySelector('[aria-modal]') ? popUpBackKey : backKey);

/** Escape is the back key of the Android phone that the browser plays. */
export const onHardwareBack: typeof phone.onHardwareBack = (listener) => {
  listeners.push(listener);
  return () => {
    const index = listeners.indexOf(listener);
    if (index >= 0) listeners.splice(index, 1);
  };
};

export const useHardwareBack: typeof phone.useHardwareBack = (listener, active = true) => {
  const pressed = useEffectEvent(listener);
  // A layout effect, so that a page takes the key as soon as it shows.
  useLayoutEffect(() => (active ? onHardwareBack(() => pressed()) : undefined), [active]);
};
