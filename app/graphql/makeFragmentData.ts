import type { TypedDocumentNode } from '@urql/core';
import type { FragmentType } from './getFragment';

/** Plain fields as a component's input, where no query has brought them. */
export const makeFragmentData = <Data>(
  data: Data,
  _document: TypedDocumentNode<Data, never>,
): FragmentType<TypedDocumentNode<Data, never>> =>
  data as unknown as FragmentType<TypedDocumentNode<Data, never>>;
