import { useEffect, useEffectEvent } from 'react';
import type * as phone from './hardwareBack';
import { phoneOS } from './os';

const listeners: (() => boolean)[] = [];

if (phoneOS === 'android') {
  window.addEventListener('keydown', (event) => {
    // An open sheet or dialog of the page takes the key itself.
    if (event.key !== 'Escape' || event.defaultPrevented) return;
    [...listeners].reverse().some((listener) => listener());
  });
}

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
