import type { DocumentNode } from 'graphql';

/**
 * Returns the name of the first definition in a GraphQL document. An operation always comes before
 * its fragments.
 */
export function getQueryName(document: unknown): string | undefined {
  const definition = (document as Partial<DocumentNode> | null | undefined)?.definitions?.[0];
  return definition && 'name' in definition ? definition.name?.value : undefined;
}
