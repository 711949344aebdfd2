import { type DocumentNode, Kind, visit } from 'graphql';

const rewritten = new WeakMap<DocumentNode, Map<string, DocumentNode>>();

/**
 * Some documents name their country as a text, which stands for the current one. Answers the document with
 * that text replaced: a new document for each country, since the client remembers how a document prints.
 */
export function withCountry<Document extends DocumentNode>(document: Document, country: string): Document {
  const known = rewritten.get(document) ?? new Map<string, DocumentNode>();
  rewritten.set(document, known);
  const changed =
    known.get(country) ??
    visit(document, {
      Argument: (argument) =>
        argument.name.value === 'country' && argument.value.kind === Kind.STRING && argument.value.value
          ? { ...argument, value: { kind: Kind.STRING, value: country } }
          : undefined,
    });
  known.set(country, changed);
  return changed as Document;
}
