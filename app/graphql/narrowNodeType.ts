interface Typed {
  __typename?: string;
}

/**
 * Returns the node if it has the type `typename`, otherwise null. An object that was loaded by its
 * id can have any type.
 */
export const narrowNodeType = <
  Node extends Typed,
  Typename extends NonNullable<Node['__typename']>,
>(
  node: Node | null | undefined,
  typename: Typename,
): Extract<Node, { __typename?: Typename }> | null =>
  node?.__typename === typename ? (node as Extract<Node, { __typename?: Typename }>) : null;
