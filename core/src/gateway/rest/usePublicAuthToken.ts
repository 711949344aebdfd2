import { useEffect, useState } from 'react';
import { APP_CONSTANTS } from '@/common/constants/appValues';
import { CaptchaError } from '@/common/enums/errors';
import { urlConstants } from '@/gateway/urls';
import { RESTAPI, type XhrError } from './RESTAPI';

/** The kinds of token; without one it is the public token. */
export const APITOKENTYPE = { SOGAUTH: 'sogAuth' } as const;
export type TokenType = (typeof APITOKENTYPE)[keyof typeof APITOKENTYPE];

async function fetchToken(type?: TokenType): Promise<string> {
  const { GET_SOG_AUTH_TOKEN, GET_PUBLIC_AUTH_TOKEN, AGGREGATOR_HOST } = urlConstants;
  const noToken = APP_CONSTANTS.ORTokenPlaceHolder;
  try {
    const token =
      type === APITOKENTYPE.SOGAUTH
        ? (await RESTAPI.get(GET_SOG_AUTH_TOKEN, null, AGGREGATOR_HOST))?.token
        : await RESTAPI.get(GET_PUBLIC_AUTH_TOKEN, null, AGGREGATOR_HOST);
    // It becomes a cookie, where neither sign can stand.
    return /[;\s]/.test(token) ? noToken : String(token || '');
  } catch (error) {
    return (error as XhrError).code === CaptchaError.THRESHOLD_NOT_MET ? '' : noToken;
  }
}

/**
 * The token that a page of our web site gets as a cookie when it is shown in the app. It is fetched once for each
 * time a screen opens; the screen shows its page when the text is no longer empty.
 */
export function usePublicAuthToken(tokenType?: TokenType): string {
  const [token, setToken] = useState('');
  useEffect(() => {
    let open = true;
    fetchToken(tokenType).then((fetched) => open && setToken(fetched));
    return () => {
      open = false;
    };
  }, []);
  return token;
}
