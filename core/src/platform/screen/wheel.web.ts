import type * as phone from './wheel';

/**
 * A browser leaves a whole movement of the wheel to what lay under the mouse when it began. An event that is stopped
 * doesn't count: the movement begins with the next one. react-native-web has no listener that may stop one.
 */
const stopWheel =
  (onStopped?: (element: HTMLElement) => void): typeof phone.letWheelThrough =>
  (view) => {
    const element = view as unknown as HTMLElement | null;
    const stop = (event: WheelEvent) => {
      event.preventDefault();
      if (element) onStopped?.(element);
    };
    element?.addEventListener('wheel', stop, { passive: false });
  };

export const letWheelThrough = stopWheel((element) => {
  element.style.pointerEvents = 'none';
});

export const holdWheel = stopWheel();
