import { useMemo } from 'react';

interface Connection<Node> {
  edges: readonly { node: Node }[];
}

/** The objects of a paged list; the same array as long as the list is the same. */
export const useMemoizedNodesFromConnection = <Node>(
  connection: Connection<Node> | null | undefined,
): Node[] => useMemo(() => connection?.edges.map(({ node }) => node) ?? [], [connection]);
