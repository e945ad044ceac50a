import type { TypedDocumentNode } from '@urql/core';
import type { FragmentType } from './getFragment';

/**
 * Makes plain fields usable as a component's fragment, for data that does not come from a query.
 */
export const makeFragmentData = <Data>(
  data: Data,
  _document: TypedDocumentNode<Data, never>,
): FragmentType<TypedDocumentNode<Data, never>> =>
  data as unknown as FragmentType<TypedDocumentNode<Data, never>>;
