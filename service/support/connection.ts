import { ServiceError } from '../context.ts';

export interface PageArguments {
  first?: number | null;
  after?: string | null;
}

export const MAX_PAGE = 1000;

export function pageSize(first: number | null | undefined): number {
  if (first !== null && first !== undefined && first < 0) {
    throw new ServiceError('VALIDATION_FAILED', 'A page needs a positive size');
  }
  return Math.min(first ?? MAX_PAGE, MAX_PAGE);
}

/**
 * Returns the first `size` nodes as a page. If the list continues, pass one more node, so that the
 * app learns that another page follows.
 */
export function toConnection<Node>(
  nodes: Node[],
  size: number,
  cursorOf: (node: Node, index: number) => string,
  hasPreviousPage = false,
) {
  const edges = nodes
    .slice(0, size)
    .map((node, index) => ({ cursor: cursorOf(node, index), node }));
  return {
    edges,
    pageInfo: {
      hasNextPage: nodes.length > size,
      hasPreviousPage,
      startCursor: edges[0]?.cursor ?? null,
      endCursor: edges.at(-1)?.cursor ?? null,
    },
  };
}

/** Returns a page of a list that is already in memory. The cursor of each node is its id. */
export function pageOf<Node extends { id: string | number }>(
  nodes: Node[],
  { first, after }: PageArguments = {},
) {
  const start = after ? nodes.findIndex(({ id }) => String(id) === after) + 1 : 0;
  const size = pageSize(first);
  const page = toConnection(
    nodes.slice(start, start + size + 1),
    size,
    ({ id }) => String(id),
    start > 0,
  );
  return { ...page, totalCount: nodes.length };
}
