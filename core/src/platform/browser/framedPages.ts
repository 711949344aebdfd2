import { contentPage } from './contentPage';

const DRAWN = '/services/pages';

/**
 * Where a frame finds a page. The address of a content page opens the app itself here, so the frame takes the page
 * as the sandbox draws it. Only web pages are shown: anything else would run inside the app's own.
 */
export function frameAddress(address = 'about:blank'): string {
  try {
    const { protocol, origin, pathname, search, hash, href } = new URL(address, window.location.href);
    if (protocol !== 'https:' && protocol !== 'http:') return 'about:blank';
    if (origin !== window.location.origin) return href;
    return (contentPage.test(pathname) ? DRAWN : '') + pathname + search + hash;
  } catch {
    return 'about:blank';
  }
}

/** The address of a framed page as the website has it. */
export const siteAddress = (framed: string): string =>
  framed.replace(window.location.origin + DRAWN, window.location.origin);
