import type { DocumentNode } from 'graphql';

/**
 * Returns the name of a document's first definition. This is the operation, because fragments come
 * after it.
 */
export function getQueryName(document: unknown): string | undefined {
  const definition = (document as Partial<DocumentNode> | null | undefined)?.definitions?.[0];
  return definition && 'name' in definition ? definition.name?.value : undefined;
}
