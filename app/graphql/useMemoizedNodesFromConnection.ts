import { useMemo } from 'react';

interface Connection<Node> {
  edges: readonly { node: Node }[];
}

/** Returns the objects of a paginated list. The array stays the same while the connection does. */
export const useMemoizedNodesFromConnection = <Node>(
  connection: Connection<Node> | null | undefined,
): Node[] => useMemo(() => connection?.edges.map(({ node }) => node) ?? [], [connection]);
