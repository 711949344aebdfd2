import { type DocumentNode, Kind, parse } from 'graphql';

/** Writes a document, which is parsed when it is first read: there are some ninety, and a start sends three. */
export function gql(parts: TemplateStringsArray, ...values: string[]): DocumentNode {
  const source = parts.reduce((text, part, index) => text + values[index - 1] + part);
  return {
    kind: Kind.DOCUMENT,
    get definitions() {
      const { definitions } = parse(source, { noLocation: true });
      Object.defineProperty(this, 'definitions', { value: definitions, enumerable: true, writable: true });
      return definitions;
    },
  };
}
