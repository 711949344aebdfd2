/** A page of the content site, such as "/de/de/hilfe/kontakt.html"; every other path is the app's own. */
const contentPage = /^\/[a-z]{2}\/[a-z]{2}\/.*\.html$/;

export async function openLink(address: string): Promise<boolean> {
  if (/^(tel|sms|mailto):/.test(address)) window.location.href = address;
  else window.open(address, '_blank', 'noopener');
  return true;
}

export const canOpenLink = async (address: string): Promise<boolean> =>
  /^(https?|tel|sms|mailto):/i.test(address);

export const openingLink = async (): Promise<string | null> =>
  contentPage.test(window.location.pathname) ? window.location.href : null;

/** A browser opens a link in a new page, so none reaches a running one. */
export const onLink = (_listener: (address: string) => void) => () => undefined;

export const openSettings = async (): Promise<void> => undefined;
