/**
 * Describes a node by the one field needed, its type name.
 */
export type Node = { __typename: string };
