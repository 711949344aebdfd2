import { Config } from '@/common/config/config';

/* Scripts that a web view runs on a page of the website, to sign the customer in there by a cookie. */

/** A text as a script may hold it: nothing in it can end the text, or the script around it. */
const literal = (text: string) =>
  JSON.stringify(text).replace(
    /[<\u2028\u2029]/g,
    (character) => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );

const setCookies = (...cookies: string[]) =>
  cookies.map((cookie) => `document.cookie = ${literal(cookie)};`).join(' ');

/** A token that is missing, or would say more than a cookie's value, counts as none. */
const isToken = (token: string, placeholder: string) =>
  Boolean(token) && token !== placeholder && !/[;\s]/.test(token);

const originOf = (address: string) => /^https?:\/\/[^/?#]+/i.exec(address)?.[0].toLowerCase() ?? '';

/** A script for the site of an address alone. Its links may lead elsewhere, so the page is asked first. */
export const onSiteOf = (address: string, script: string): string =>
  script && `if (location.origin === ${literal(originOf(address))}) { ${script} } true;`;

/** For the country's content site. */
export function getAuthInjectedScript(token = '', placeholder = '', cookieName = ''): string {
  const cookie = isToken(token, placeholder) ? `${cookieName}=${token}` : `${cookieName}=; max-age=0`;
  return onSiteOf(Config.aemUrl ?? '', setCookies(cookie));
}

/** For the community, which may lie on several hosts of one domain. */
export function getSogAuthInjectedScript(
  token = '',
  placeholder = '',
  cookieName = '',
  domain = '',
  expires = '',
): string {
  const cookie = (value: string, end: string) =>
    `${cookieName}=${value}; domain=${domain}; path=/; expires=${end}; SameSite=None; Secure;`;
  const cookies = [cookie('', 'Thu, 01 Jan 1970 00:00:00 GMT')];
  if (isToken(token, placeholder)) cookies.push(cookie(token, expires));
  const host = literal(`.${domain.replace(/^\./, '')}`);
  return `if (('.' + location.hostname).endsWith(${host})) { ${setCookies(...cookies)} } true;`;
}
