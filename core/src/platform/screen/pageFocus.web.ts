import { type ComponentRef, useEffect, useRef } from 'react';
import type { View } from 'react-native';

const PAGE = 'data-page';
const heading = ':is(h1, h2, h3, h4, h5, h6, [role="heading"])';

/** Whoever has pressed nothing yet begins at the top of the window. */
let isInUse = false;
document.addEventListener('focusin', () => (isInUse = true), { once: true });

/** Whether the focus is nowhere, or on a page that isn't around this one. The tab bar may keep it, and so may a pop-up. */
function isFocusLost(page: HTMLElement): boolean {
  const { activeElement: focused, body } = document;
  return !focused || focused === body || focused.closest(`[${PAGE}]`)?.contains(page) === false;
}

/**
 * A browser loses the focus with the page that had it. The page that comes to the front takes it: with what had it when
 * the page was left, else with its heading, as soon as that is drawn. Give the page's view the `ref`.
 */
export function usePageFocus(isInFront: boolean) {
  const ref = useRef<ComponentRef<typeof View>>(null);
  const left = useRef<HTMLElement>(null);

  useEffect(() => {
    const page = ref.current as unknown as HTMLElement | null;
    if (!page || !isInFront) return;
    page.setAttribute(PAGE, '');

    const takeFocus = () => {
      // Whoever has gone on by themselves stays there.
      if (page.contains(document.activeElement)) return drawing.disconnect();
      if (!isInUse || !isFocusLost(page)) return;
      const target = left.current?.isConnected ? left.current : page.querySelector<HTMLElement>(heading);
      if (!target || target.closest('[inert]')) return;
      if (target.tabIndex < 0) {
        target.tabIndex = -1;
        // A ring, which follows a press of a key, would look like a button's.
        target.style.outline = 'none';
      }
      target.focus({ preventScroll: true });
      drawing.disconnect();
    };
    const drawing = new MutationObserver(takeFocus);
    drawing.observe(document.body, { childList: true, subtree: true, attributeFilter: ['inert'] });
    takeFocus();
    return () => {
      drawing.disconnect();
      left.current = page.contains(document.activeElement) ? (document.activeElement as HTMLElement) : null;
    };
  }, [isInFront]);
  return ref;
}
