import type { Context, Hono } from 'hono';
import type { Country, Customer, Language } from './customers';
import type { Texts } from './texts';
import type { World } from './world';

/** The cookie of a signed-in customer. */
export const SESSION = 'sandbox_session';

export type Env = { Variables: { world: World; customer?: Customer } };

/** What a GraphQL resolver is given beside its arguments. */
export interface Call {
  world: World;
  /** Who is signed in. */
  customer?: Customer;
  country: Country;
  header(name: string): string | undefined;
  /** The sandbox's own address, for links to its documents. */
  origin: string;
  setSession(token: string | null): void;
}

// biome-ignore lint/suspicious/noExplicitAny: arguments and answers have the types of the schema.
type Resolver = (args: any, call: Call) => unknown;

export interface PageContext {
  country: Country;
  language: Language;
  /** Picks the text of the page's language. */
  say(texts: Texts): string;
  /** The same for the fields of a block. */
  sayAll<Field extends string>(fields: Record<Field, Texts>): Record<Field, string>;
  query: URLSearchParams;
  /** The sandbox's own address, for links that have to be whole. */
  origin: string;
  world: World;
  /** Who is signed in, for the few blocks that the host chooses for a customer. */
  customer?: Customer;
}

/** A record of a content page, as the content host would give it. */
export type ContentNode = Record<string, unknown>;

/** What one feature answers. Exported from any file below `features/`, it is found. */
export interface Feature {
  /** GraphQL types, with `extend type Query` and `extend type Mutation`. */
  schema?: string;
  /** Answers by root field. */
  resolvers?: Record<string, Resolver>;
  /** Paths below the gateway's address. */
  rest?(app: Hono<Env>): void;
  /** Paths below "/services": the outside services that the app calls. */
  services?(app: Hono<Env>): void;
  /** Content pages by their path without language, such as "roveriri/login". */
  pages?: Record<string, (page: PageContext) => ContentNode>;
  /** Other answers of the content host, by their path without language, such as "home.offer.json". */
  contentData?: Record<string, (page: PageContext) => unknown>;
  /** Pictures and documents of the content host: their path below "/content/dam/tuvora/", or a name at its root. */
  files?(path: string): Response | Promise<Response> | undefined;
  /** This feature's share of the country's global configuration. */
  configuration?(page: PageContext): ContentNode;
}

/** A failure as the gateway reports it. */
export class GatewayError extends Error {
  constructor(
    message: string,
    readonly extensions: { code?: string; email?: string; queueAfter?: string } = {},
    readonly status = 200,
  ) {
    super(message);
  }
}

/** The signed-in customer; without one the call is answered with 401. */
export function signedIn({ customer }: Pick<Call, 'customer'>): Customer {
  if (!customer) throw new GatewayError('Unauthorized', { code: 'UNAUTHORIZED' }, 401);
  return customer;
}

/** The same for a REST path. */
export const customerOf = (context: Context<Env>): Customer =>
  signedIn({ customer: context.get('customer') });
