import type { CombinedError } from '@urql/core';

export interface Connection<Node> {
  edges: readonly { node: Node }[];
  pageInfo: { endCursor?: string | null; hasNextPage: boolean };
}

/** What is known of one page. */
export interface PageEntry<Node> {
  connection?: Connection<Node> | undefined;
  /** The variables that brought the connection, as text. */
  source?: string | undefined;
  fetching: boolean;
  error?: CombinedError | undefined;
  refetch: () => void;
}

/** By their place in the list. One that was asked for and hasn't arrived is undefined. */
export type Pages<Node> = readonly (PageEntry<Node> | undefined)[];

/**
 * The cursors to ask with, as far as they are known. Each follows from the page before it: when
 * that one ends elsewhere than it did, the next is asked for anew, and nothing falls between them.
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

/** The pages that have arrived and follow on each other. */
export const getConnections = <Node>(pages: Pages<Node>): Connection<Node>[] =>
  pages.slice(0, getCursors(pages).length).flatMap((page) => page?.connection ?? []);

/** All nodes, each at its first place: a list that moved between two requests repeats some. */
export function mergeNodes<Node extends { id: string }>(
  connections: readonly Connection<Node>[],
): Node[] {
  const ids = new Set<string>();
  return connections
    .flatMap(({ edges }) => edges)
    .map(({ node }) => node)
    .filter(({ id }) => !ids.has(id) && ids.add(id));
}
