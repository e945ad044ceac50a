import type { TypedDocumentNode } from '@urql/core';

/**
 * An object with the fields of a component's GraphQL fragment. TypeScript hides the fields until
 * the component calls `getFragment`.
 */
export type FragmentType<Document> =
  Document extends TypedDocumentNode<infer Fragment, never>
    ? Fragment extends { ' $fragmentName'?: infer Name }
      ? { ' $fragmentRefs'?: { [Key in Extract<Name, string>]: Fragment } }
      : never
    : never;

type Fragment<Data> = TypedDocumentNode<Data, never>;

/**
 * Returns the fields that a component's fragment declares, from the object that the parent
 * component passes.
 */
export function getFragment<Data>(
  document: Fragment<Data>,
  data: FragmentType<Fragment<Data>>,
): Data;
export function getFragment<Data>(
  document: Fragment<Data>,
  data: FragmentType<Fragment<Data>> | null,
): Data | null;
export function getFragment<Data>(
  document: Fragment<Data>,
  data: FragmentType<Fragment<Data>> | undefined,
): Data | undefined;
export function getFragment<Data>(
  document: Fragment<Data>,
  data: FragmentType<Fragment<Data>> | null | undefined,
): Data | null | undefined;
export function getFragment<Data>(
  document: Fragment<Data>,
  data: readonly FragmentType<Fragment<Data>>[],
): readonly Data[];
export function getFragment(_document: unknown, data: unknown): unknown {
  return data;
}
