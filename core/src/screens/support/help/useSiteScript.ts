import { useEffect, useState } from 'react';
import { useConsentScript } from '@/common/consent/useConsentScript';
import { APP_CONSTANTS } from '@/common/constants/appValues';
import { useLater } from '@/common/hooks/timers';
import { getAuthInjectedScript, onContentSite } from '@/common/links/tokenScripts';
import { usePublicAuthToken } from '@/gateway/rest/usePublicAuthToken';

/** A page waits no longer than this for its token, in milliseconds. */
const LONGEST_WAIT = 3000;

/** What tells a page of the content site the customer's consent and token. Undefined while they are on their way. */
export function useSiteScript(): string | undefined {
  const token = usePublicAuthToken();
  const consentScript = useConsentScript();
  const [hasWaited, setWaited] = useState(false);
  const { later } = useLater();
  useEffect(() => later(LONGEST_WAIT, () => setWaited(true)), []);

  if (consentScript === undefined || !(token || hasWaited)) return undefined;
  const { ORTokenPlaceHolder, orTokenCookieName } = APP_CONSTANTS;
  return onContentSite(consentScript) + getAuthInjectedScript(token, ORTokenPlaceHolder, orTokenCookieName);
}
