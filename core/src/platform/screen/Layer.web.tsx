import { type CSSProperties, type KeyboardEvent, type SyntheticEvent, useEffect, useState } from 'react';
import { Modal } from 'react-native';
import { offerClosing } from '../pageHistory.web';
import type { LayerProps } from './Layer';
import { SecondPressArea } from './SecondPress';

export function Layer({ visible = true, isHeldBack = false, onGone, ...props }: LayerProps) {
  useEffect(() => {
    if (!visible) onGone?.();
  }, [visible]);
  return visible && !isHeldBack ? <OpenLayer {...props} /> : null;
}

/** No ring around the whole screen. */
function hideRing(panel: unknown) {
  if (panel instanceof HTMLElement) panel.style.outline = 'none';
}

/** React passes a press on to whatever has the layer in its code. On phones it ends with the layer. */
const keepPress = (event: SyntheticEvent) => event.stopPropagation();
/** Other keys are listened for outside: Escape and Tab. */
const keepEnter = (event: KeyboardEvent) => event.key === 'Enter' && keepPress(event);
const withoutBox: CSSProperties = { display: 'contents' };

/** react-native-web gives the focus to the first element that takes it: with a `tabIndex` that is the panel. */
function OpenLayer({ name, children, animationType, onBack }: LayerProps) {
  // Read while rendering: a field inside may have the focus by the time effects run.
  const [opener] = useState(() => document.activeElement as HTMLElement | null);
  const [covered] = useState(() => [...document.querySelectorAll('[aria-modal]')].at(-1));
  // Remove when react-native-web makes a modal under another one inert; it only takes its role away.
  useEffect(() => {
    covered?.setAttribute('inert', '');
    return () => covered?.removeAttribute('inert');
  }, []);
  // react-native-web gives the focus back too, and scrolls to it. That would stop a page on its way elsewhere.
  useEffect(
    () => () => {
      opener?.setAttribute('inert', '');
      queueMicrotask(() => {
        opener?.removeAttribute('inert');
        opener?.focus({ preventScroll: true });
      });
    },
    [],
  );
  const hasWayBack = Boolean(onBack);
  useEffect(() => {
    if (hasWayBack) return offerClosing();
  }, [hasWayBack]);
  return (
    <div style={withoutBox} onClick={keepPress} onKeyDown={keepEnter}>
      <Modal
        ref={hideRing}
        aria-label={name}
        tabIndex={-1}
        animationType={animationType}
        transparent
        onRequestClose={onBack}
      >
        <SecondPressArea>{children}</SecondPressArea>
      </Modal>
    </div>
  );
}
