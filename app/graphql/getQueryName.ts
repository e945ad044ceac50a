import type { DocumentNode } from 'graphql';

/** The name of a document's first definition: the operation comes before its fragments. */
export function getQueryName(document: unknown): string | undefined {
  const definition = (document as Partial<DocumentNode> | null | undefined)?.definitions?.[0];
  return definition && 'name' in definition ? definition.name?.value : undefined;
}
