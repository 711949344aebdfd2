import { openExternal, toContentUrl } from '@/common/links/url';
import { logEvent } from '@/common/slots';
import type { Dynamic } from '@/common/types/dynamic';

/**
 * What analytics calls a pressed link: its text where it is a plain one. A phone's event tells it only through
 * React's own record of the element; a browser's has the element itself.
 */
export function getLinkClickEventName(event: Dynamic): string {
  const text = event?._targetInst?.memoizedProps?.children ?? event?.target?.textContent;
  return typeof text === 'string' ? text : 'Link';
}

/** Opens a link of a text outside the app. */
export function onPressRenderHtml(event: Dynamic, link: string) {
  const address = toContentUrl(link);
  if (!address) return;
  openExternal(address);
  const text = getLinkClickEventName(event);
  if (text) logEvent('link_click', { click_text: text, click_element: address });
}
