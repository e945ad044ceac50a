import type { DocumentNode } from 'graphql';

/**
 * Returns the name of the query or mutation in a GraphQL document. If the document contains only
 * fragments, returns the first one's name.
 */
export function getQueryName(document: unknown): string | undefined {
  const definition = (document as Partial<DocumentNode> | null | undefined)?.definitions?.[0];
  return definition && 'name' in definition ? definition.name?.value : undefined;
}
