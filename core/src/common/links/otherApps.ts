import { openLink } from '@/platform/links';

/** What begins like this names a file, a script or a document, and no app. */
const notApps = /^(about|blob|content|data|file|filesystem|javascript):/i;

/**
 * Opens the app that a link names: by a scheme of its own, or in the way of Android's browsers,
 * "intent://pay#Intent;scheme=bank;S.browser_fallback_url=https%3A%2F%2Fbank.example;end". Where no app opens, it
 * answers the address that the link names instead, if any.
 */
export async function openOtherApp(link: string): Promise<string | null> {
  const [, path = '', fields = ''] = /^intent:([^#]*)#Intent;(.*)$/i.exec(link) ?? [];
  const intent = new URLSearchParams(fields.replaceAll(';', '&'));
  const scheme = intent.get('scheme');
  const address = scheme ? `${scheme}:${path}` : link;
  const isOpen = !notApps.test(address) && (await openLink(address));
  return isOpen ? null : intent.get('S.browser_fallback_url');
}
