import type { TypedDocumentNode } from '@apollo/client';
import i18next from 'i18next';
import { Config } from '@/common/config/config';
import { getLocaleLanguage } from '@/common/locales/language';
import type { Dynamic } from '@/common/types/dynamic';
import { API, type VariablesOf } from '@/gateway/graphql/API';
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

type Query = Parameters<typeof RESTAPI.get>[1];
type Headers = Record<string, string>;

/** REST paths of the back end. */
export const aggregator = {
  get: <Answer = Dynamic>(path: string, query?: Query, headers?: Headers): Promise<Answer> =>
    RESTAPI.get(path, query, Config.epcUrl, headers),
  post: <Answer = Dynamic>(path: string, body?: unknown, query?: Query, headers?: Headers): Promise<Answer> =>
    RESTAPI.post(path, query, body, Config.epcUrl, headers),
};

export const countryHeader = () => ({ country: Config.countryCode ?? '' });
/** Some paths go by the language of the app, others by the locale of the country. */
export const languageHeaders = () => ({ ...countryHeader(), locale: i18next.language });
export const localeHeaders = () => ({ ...countryHeader(), locale: getLocaleLanguage() });
