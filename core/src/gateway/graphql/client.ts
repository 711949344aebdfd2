import { ApolloClient, ApolloLink, HttpLink, InMemoryCache } from '@apollo/client';
import type { DocumentNode } from 'graphql';
import { map, raceWith, Subject, tap, timeout } from 'rxjs';
import { APP_CONFIG, Config } from '@/common/config/config';
import { CHANNEL } from '@/common/constants/countries';
import { getDeviceLanguageWithCountryCode } from '@/common/locales/language';
import { device } from '@/platform/device/device';
import { phoneOS } from '@/platform/device/os';
import { sessionChanged } from '../session';
import { outlineOf, textOf } from './gql';

/** Nothing is kept, and documents go out as they are written: answers are sent back as input at places. */
class NoCache extends InMemoryCache {
  override transformDocument: InMemoryCache['transformDocument'] = outlineOf;
}

/** Headers of every operation. Those that a call brings itself hold over them. */
const withFixedHeaders = new ApolloLink((operation, forward) => {
  operation.setContext(({ headers }: { headers?: Record<string, string> }) => ({
    headers: {
      channel: CHANNEL,
      country: Config.countryCode,
      locale: getDeviceLanguageWithCountryCode(),
      platform: phoneOS,
      appVersion: device.appVersion,
      target: Config.ENV,
      ...headers,
    },
  }));
  return forward(operation);
});

/** Phones differ in how long they wait for an answer, and browsers wait for minutes. The screen waits with them. */
const inTime = new ApolloLink((operation, forward) => forward(operation).pipe(timeout(60_000)));

/** Each of them answers with the cookie of a new session. */
const signIns = ['authenticateUserSPS', 'biometricLogin', 'registerUserSPS'];

const abandoned = new Subject<void>();
const signedIn = new Subject<void>();
const until = (event: Subject<void>) =>
  event.pipe(
    map(() => {
      throw new Error('Abandoned');
    }),
  );

/** Breaks off a sign-in that is on its way: its cookie would put the session under whoever uses the app by then. */
export const abandonSignIn = () => abandoned.next();

const oneSignIn = new ApolloLink((operation, forward) => {
  if (!signIns.some((field) => textOf(operation.query).includes(field))) return forward(operation);
  abandonSignIn();
  return forward(operation).pipe(
    raceWith(until(abandoned)),
    tap(({ data }) => {
      if (!signIns.some((field) => data?.[field])) return;
      sessionChanged();
      signedIn.next();
    }),
  );
});

/** The answer to a log-out takes the cookie away, which by then may be that of whoever has signed in since. */
const noLateLogout = new ApolloLink((operation, forward) =>
  textOf(operation.query).includes('logout')
    ? forward(operation).pipe(raceWith(until(signedIn)))
    : forward(operation),
);

const fresh = { fetchPolicy: 'no-cache' } as const;

/**
 * The one GraphQL client. Most calls go through `API`, which completes them and gives their failures one form;
 * a few steps send a document directly.
 */
export const apolloClient = new ApolloClient({
  link: ApolloLink.from([
    withFixedHeaders,
    oneSignIn,
    noLateLogout,
    inTime,
    new HttpLink({
      // Plain joining: the end point brings its own "/".
      uri: `${APP_CONFIG.epcUrl}${APP_CONFIG.epcEndPoint}`,
      credentials: 'include',
      // Offered the newer media type, gateways tell a failing status there alone, where the client reads past it.
      headers: { accept: 'application/json' },
      print: (outline) => textOf(outline as DocumentNode),
      enhancedClientAwareness: { transport: false },
    }),
  ]),
  cache: new NoCache(),
  defaultOptions: { watchQuery: fresh, query: fresh, mutate: fresh },
  queryDeduplication: false,
});
