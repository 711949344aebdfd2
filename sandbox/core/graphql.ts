/*
 * Joins the schemas and resolvers of the features into one GraphQL endpoint. A request's document
 * is parsed and validated once, kept by its exact text, and then executed with the `Call` as
 * context, which the resolvers of root fields receive as their second argument. Failures of
 * execution are brought to `GatewayError`, which decides the HTTP status, and their messages are
 * translated by the request's `locale` header; errors of parsing and validation go out in English
 * with status 400.
 */
import {
  buildSchema,
  type DocumentNode,
  execute,
  GraphQLError,
  type GraphQLSchema,
  parse,
  validate,
} from 'graphql';
import type { Context } from 'hono';
import { inLocale } from './errorTexts';
import { type Call, type Env, type Feature, GatewayError } from './feature';

/**
 * `Query` and `Mutation` have to exist before a feature can write `extend type Query`, and a
 * GraphQL object type needs at least one field, hence `sandbox`.
 */
const base = /* GraphQL */ `
  scalar JSON
  type Query { sandbox: String }
  type Mutation { sandbox: String }
`;

/** The schema of all features together. */
export const schemaOf = (features: Feature[]): GraphQLSchema =>
  buildSchema([base, ...features.map(({ schema }) => schema ?? '')].join('\n'));

/** The root fields that a document asks for. */
export const rootFields = (document: DocumentNode): string[] =>
  document.definitions.flatMap((definition) =>
    definition.kind === 'OperationDefinition'
      ? definition.selectionSet.selections.flatMap((field) =>
          field.kind === 'Field' ? [field.name.value] : [],
        )
      : [],
  );

/**
 * `data` is always null here: when one root field fails, the results of the others in the same
 * document are dropped too.
 */
const failure = (errors: readonly GraphQLError[], status = 200) =>
  Response.json(
    { errors: errors.map(({ message, extensions }) => ({ message, extensions })), data: null },
    { status },
  );

/** Answers GraphQL documents: the schema prunes, and each root field has a resolver of its feature. */
export function graphqlGateway(features: Feature[]) {
  const schema = schemaOf(features);
  const resolvers = Object.assign({}, ...features.map((feature) => feature.resolvers ?? {}));
  /** The documents that were found to be sound: the app sends the same ones again and again. */
  const known = new Map<string, DocumentNode>();

  return async (context: Context<Env>, query: string, variables: Record<string, unknown>, call: Call) => {
    let document = known.get(query);
    if (!document) {
      try {
        document = parse(query);
      } catch (error) {
        return failure([error as GraphQLError], 400);
      }
      const faulty = validate(schema, document);
      if (faulty.length) return failure(faulty, 400);
      // Reached only by documents that passed validation, so a faulty one is parsed and checked
      // anew each time it comes.
      known.set(query, document);
    }

    const result = await execute({
      schema,
      document,
      variableValues: variables,
      contextValue: call,
      fieldResolver: (source, args, caller, info) => {
        // Only a root field has no `prev` in its path. Fields below it are read straight from what
        // the resolver returned, and a missing one becomes null instead of undefined.
        if (info.path.prev) return source?.[info.fieldName] ?? null;
        // The resolvers were merged in the order of the features, so if two of them name the same
        // root field, the later one answers.
        const resolve = resolvers[info.fieldName];
        if (!resolve)
          throw new GatewayError(`Nothing answers ${info.fieldName}.`, { code: 'NOT_IMPLEMENTED' });
        return resolve(args, caller);
      },
    });
    if (!result.errors?.length) return context.json(result);

    // A `GatewayError` thrown by a resolver keeps its code and status. Everything else, such as a
    // variable that doesn't fit its type, counts as `INTERNAL` with 500.
    const causes = result.errors.map(({ originalError, message }) =>
      originalError instanceof GatewayError
        ? originalError
        : new GatewayError(originalError?.message ?? message, { code: 'INTERNAL' }, 500),
    );
    // The first status other than 200 wins: causes with 200, 401 and 500 are answered with 401. A
    // `GatewayError` without a status of its own goes out as 200, with the failure in the body
    // alone.
    const status = causes.find((cause) => cause.status !== 200)?.status ?? 200;
    return failure(
      causes.map(
        ({ message, extensions }) =>
          new GraphQLError(inLocale(message, call.header('locale')), { extensions: { ...extensions } }),
      ),
      status,
    );
  };
}
