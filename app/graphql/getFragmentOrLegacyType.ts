import type { TypedDocumentNode } from '@urql/core';
import type { FragmentType } from './getFragment';

/** Like `getFragment`, but also accepts a plain object with the fragment's fields. */
export const getFragmentOrLegacyType = <Data, Missing extends null | undefined = never>(
  _document: TypedDocumentNode<Data, never>,
  data: FragmentType<TypedDocumentNode<Data, never>> | Data | Missing,
): Data | Missing => data as Data | Missing;
