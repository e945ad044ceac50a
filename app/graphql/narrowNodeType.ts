interface Typed {
  __typename?: string;
}

/** The node when it is of the type, else null. For what was fetched by its id alone. */
export const narrowNodeType = <
  Node extends Typed,
  Typename extends NonNullable<Node['__typename']>,
>(
  node: Node | null | undefined,
  typename: Typename,
): Extract<Node, { __typename?: Typename }> | null =>
  node?.__typename === typename ? (node as Extract<Node, { __typename?: Typename }>) : null;
