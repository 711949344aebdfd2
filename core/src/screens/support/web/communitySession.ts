import { APP_CONSTANTS } from '@/common/constants/appValues';
import { liesInCommunity } from '@/common/links/community';
import { getSogAuthInjectedScript } from '@/common/links/tokenScripts';

const { ORTokenPlaceHolder, sogDomain, sogTokenCookieName } = APP_CONSTANTS;

/** How long the community knows the customer, in milliseconds. */
const SESSION = 2 * 60 * 60 * 1000;

/**
 * What signs the customer in on the community's pages: a cookie for the first request, and a script that sets it for
 * those that follow. The placeholder signs out whoever was there before.
 */
export const communitySession = (address: string, token: string) => ({
  cookie: liesInCommunity(address) ? `${sogTokenCookieName}=${token}` : undefined,
  script: getSogAuthInjectedScript(
    token,
    ORTokenPlaceHolder,
    sogTokenCookieName,
    sogDomain,
    new Date(Date.now() + SESSION).toUTCString(),
  ),
});
