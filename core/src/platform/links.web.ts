import { contentPage } from './browser/contentPage';

export async function openLink(address: string): Promise<boolean> {
  if (!(await canOpenLink(address))) return false;
  if (/^https?:/i.test(address)) window.open(address, '_blank', 'noopener');
  else window.location.href = address.replace(/^telprompt:/i, 'tel:');
  return true;
}

export const canOpenLink = async (address: string): Promise<boolean> =>
  /^(https?|tel|telprompt|sms|mailto):/i.test(address);

/** Going back through the app takes the page's address away, also before somebody has signed in to see the page. */
const openedWith = contentPage.test(window.location.pathname) ? window.location.href : null;

export const openingLink = async (): Promise<string | null> => openedWith;

/** A browser opens a link in a new page, so none reaches a running one. */
export const onLink = (_listener: (address: string) => void) => () => undefined;

export const openSettings = async (): Promise<void> => undefined;

export const sendIntent = async (_action: string): Promise<void> => undefined;
