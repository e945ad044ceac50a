import { useMemo } from 'react';

interface Connection<Node> {
  edges: readonly { node: Node }[];
}

/**
 * Returns the objects of a paginated list, as the same array on each render until `connection`
 * changes.
 */
export const useMemoizedNodesFromConnection = <Node>(
  connection: Connection<Node> | null | undefined,
): Node[] => useMemo(() => connection?.edges.map(({ node }) => node) ?? [], [connection]);
