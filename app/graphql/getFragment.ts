import type { TypedDocumentNode } from '@urql/core';

/** An object that holds a fragment's fields without showing them to whoever passes it on. */
export type FragmentType<Document> =
  Document extends TypedDocumentNode<infer Fragment, never>
    ? Fragment extends { ' $fragmentName'?: infer Name }
      ? { ' $fragmentRefs'?: { [Key in Extract<Name, string>]: Fragment } }
      : never
    : never;

type Fragment<Data> = TypedDocumentNode<Data, never>;

/** The fields that a component has declared, out of the object that its parent hands it. */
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
