import type { CombinedError } from '@urql/core';

export interface Connection<Node> {
  edges: readonly { node: Node }[];
  pageInfo: { endCursor?: string | null; hasNextPage: boolean };
}

export interface PageEntry<Node> {
  connection?: Connection<Node> | undefined;
  /**
   * The variables with which `connection` was loaded, as JSON. If they differ from the list's
   * current variables, the page is outdated.
   */
  source?: string | undefined;
  fetching: boolean;
  error?: CombinedError | undefined;
  refetch: () => void;
}

/** The pages in the order of the list. A requested page is undefined until it arrives. */
export type Pages<Node> = readonly (PageEntry<Node> | undefined)[];

/**
 * Returns the cursors of the pages, as far as they are known. Cursors are not stored, because a
 * page may end at another row after a reload.
 */
export function getCursors(pages: Pages<unknown>): (string | null)[] {
  const cursors: (string | null)[] = [null];
  for (const page of pages.slice(0, -1)) {
    const info = page?.connection?.pageInfo;
    if (!info?.hasNextPage || !info.endCursor) break;
    cursors.push(info.endCursor);
  }
  return cursors;
}

/** Returns the loaded pages, up to the first one that is missing. */
export const getConnections = <Node>(pages: Pages<Node>): Connection<Node>[] =>
  pages.slice(0, getCursors(pages).length).flatMap((page) => page?.connection ?? []);

/**
 * Returns the nodes of all pages without duplicates. A node can be on two pages if the list has
 * changed between their requests.
 */
export function mergeNodes<Node extends { id: string }>(
  connections: readonly Connection<Node>[],
): Node[] {
  const ids = new Set<string>();
  return connections
    .flatMap(({ edges }) => edges)
    .map(({ node }) => node)
    .filter(({ id }) => !ids.has(id) && ids.add(id));
}
