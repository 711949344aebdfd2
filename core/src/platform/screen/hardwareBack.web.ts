import { useEffect, useEffectEvent } from 'react';
import { phoneOS } from '../device/os';
import type * as phone from './hardwareBack';

const listeners: (() => boolean)[] = [];

const backKey = new KeyboardEvent('keydown', { key: 'Escape', bubbles: true, cancelable: true });

window.addEventListener('keydown', (event) => {
  if (event !== backKey && (phoneOS !== 'android' || event.key !== 'Escape')) return;
  // An open pop-up takes the key itself, as on a phone: react-native-web gives it to that when it comes up again.
  if (event !== backKey && document.querySelector('[aria-modal]')) return;
  if (!event.defaultPrevented) [...listeners].reverse().some((listener) => listener());
});

/** What the browser's own back button does, whichever phone it plays. */
export const pressBack = () => document.body.dispatchEvent(backKey);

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
  useEffect(() => (active ? onHardwareBack(() => pressed()) : undefined), [active]);
};
