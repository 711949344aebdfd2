import type { TypedDocumentNode } from '@apollo/client';
import { Config } from '@/common/config/config';
import { CallError, type FailureKind, isProxyPage, NO_ANSWER } from '@/common/errors/failureKind';
import type { Failure } from '@/common/errors/failureText';
import { withoutNullEntries } from '@/common/format/nulls';
import { i18n } from '@/common/locales/i18n';
import { getLocaleLanguage } from '@/common/locales/language';
import type { Dynamic } from '@/common/types/dynamic';
import { API, ApiError, type VariablesOf } from '@/gateway/graphql/API';
import { RESTAPI } from '@/gateway/rest/RESTAPI';
import { Ending } from './requestRecords';

/** What a request is sent with: the variables of its document, or nothing where it has none. */
type InputFor<Variables> =
  Variables extends Record<string, never>
    ? undefined
    : Record<never, never> extends VariablesOf<TypedDocumentNode<unknown, Variables>>
      ? VariablesOf<TypedDocumentNode<unknown, Variables>> | undefined
      : VariablesOf<TypedDocumentNode<unknown, Variables>>;

/** The call of a row that sends its payload as the variables of a document. */
export const apiGet =
  <Data, Variables>(document: TypedDocumentNode<Data, Variables>) =>
  (input: InputFor<Variables>) =>
    API.get(document, ...([input] as never));

/** The same on the client's path for changes. The gateway runs what the document says on either. */
export const apiPost =
  <Data, Variables>(document: TypedDocumentNode<Data, Variables>) =>
  (input: InputFor<Variables>) =>
    API.post(document, ...([input] as never));

/** Like `apiGet`, for data of one number. Their row keeps the `owner`: they outlive a failed request for another. */
export const apiGetOfNumber =
  <Data, Variables extends { msisdn: string }>(document: TypedDocumentNode<Data, Variables>) =>
  async (input: InputFor<Variables>) => {
    const owner: string | undefined = (input as { msisdn?: string } | undefined)?.msisdn;
    return Ending.success({ data: await apiGet(document)(input), owner });
  };

/*
 * A gateway may answer null without an error. For most requests that is fine: it is done, or there is nothing. Where it
 * isn't, the row wraps its call in `needed` or `unread`.
 */

const saysAnything = (value: unknown): boolean =>
  value && typeof value === 'object'
    ? Object.entries(value).some(([name, part]) => name !== '__typename' && saysAnything(part))
    : value !== null && value !== undefined;

const wordlessFailure = (kind: FailureKind = 'down') =>
  new ApiError(i18n.t('somethingWentWrongPleaseTryAgain'), { kind, code: '' });

export function unlessHollow<Answer>(answer: Answer): Answer {
  if (saysAnything(answer)) return answer;
  throw wordlessFailure();
}

/** For an answer that the app works with: one of nothing but nulls is a failure. */
export const needed =
  <Input, Answer>(call: (input: Input) => Promise<Answer>) =>
  (input: Input) =>
    call(input).then(unlessHollow);

/** For a change whose answer nobody reads: only an explicit false is a failure. */
export const unread =
  <Input, Answer extends object>(call: (input: Input) => Promise<Answer>) =>
  async (input: Input) => {
    const answer = await call(input);
    if (Object.values(answer ?? {}).includes(false)) throw wordlessFailure('refused');
    return answer;
  };

/**
 * For a change that goes through once: its reply may have been lost, or that of an earlier try. After a failure
 * `findOut` asks how things stand, and answers what the reply would have said, or false where nothing has changed.
 */
export const unlessDone =
  <Input, Answer>(
    call: (input: Input) => Promise<Answer>,
    findOut: (input: Input) => Promise<Partial<Answer> | false>,
  ) =>
  async (input: Input): Promise<Answer | Partial<Answer>> => {
    try {
      return await call(input);
    } catch (failure) {
      const { kind } = failure as Failure;
      const isOpen = kind === 'noAnswer' || kind === 'down' || kind === 'refused';
      const answer = isOpen && (await findOut(input).catch(() => false as const));
      if (answer) return answer;
      throw failure;
    }
  };

/** Fails on an answer that is no list, where a page would go on waiting for one. An empty list is fine. */
export function ifList<Entry>(answer: Entry[]): Entry[] {
  if (Array.isArray(answer)) return answer;
  throw wordlessFailure();
}

type Query = Parameters<typeof RESTAPI.get>[1];
type Headers = Record<string, string>;

/** An answer of the back end: no proxy's page, and no null among the entries of its lists. */
export function checked<Answer>(answer: Answer): Answer {
  if (isProxyPage(answer)) throw new CallError(NO_ANSWER);
  return withoutNullEntries(answer);
}

/** REST paths of the back end. No schema holds them to their types: declare each field as one that may be null. */
export const aggregator = {
  get: <Answer = Dynamic>(path: string, query?: Query, headers?: Headers): Promise<Answer> =>
    RESTAPI.get(path, query, Config.epcUrl, headers).then(checked),
  post: <Answer = Dynamic>(path: string, body?: unknown, query?: Query, headers?: Headers): Promise<Answer> =>
    RESTAPI.post(path, query, body, Config.epcUrl, headers).then(checked),
};

export const countryHeader = () => ({ country: Config.countryCode ?? '' });
/** Some paths go by the language of the app, others by the locale of the country. */
export const languageHeaders = () => ({ ...countryHeader(), locale: i18n.language || 'en' });
export const localeHeaders = () => ({ ...countryHeader(), locale: getLocaleLanguage() });
