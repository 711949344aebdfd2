import { useEffect, useState } from 'react';
import { APP_CONSTANTS } from '@/common/constants/appValues';
import { useLater } from '@/common/hooks/timers';
import { getAuthInjectedScript } from '@/common/links/tokenScripts';
import { type TokenType, usePublicAuthToken } from '@/gateway/rest/usePublicAuthToken';

const { ORTokenPlaceHolder, orTokenCookieName } = APP_CONSTANTS;

/** A page waits no longer than this for its token, in milliseconds. */
const LONGEST_WAIT = 3000;

/** The token that signs the customer in on a website, or the placeholder if none comes. Null until that is known. */
export function useAwaitedToken(type?: TokenType): string | null {
  const token = usePublicAuthToken(type);
  const [hasWaited, setWaited] = useState(false);
  const { later, cancelLater } = useLater();
  useEffect(() => (token ? cancelLater() : later(LONGEST_WAIT, () => setWaited(true))), [token]);
  return token || (hasWaited ? ORTokenPlaceHolder : null);
}

/** The `script` by which pages of the content site get the customer's token. */
export function useSiteTokenScript(): string | null {
  const token = useAwaitedToken();
  return token && getAuthInjectedScript(token, ORTokenPlaceHolder, orTokenCookieName);
}
