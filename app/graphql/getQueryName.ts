import type { DocumentNode } from 'graphql';

/** Returns the name of the first query, mutation or fragment in a GraphQL document. */
export function getQueryName(document: unknown): string | undefined {
  const definition = (document as Partial<DocumentNode> | null | undefined)?.definitions?.[0];
  return definition && 'name' in definition ? definition.name?.value : undefined;
}
