/*
 * Accepts a transaction or a finished list of tags, converts the former's tags to the common shape
 * and returns a sorted copy. Null stands for no tags, so callers can test `tags` alone.
 */
import { useMemo } from 'react';
import type { FragmentType } from '~/graphql/getFragment';
import { getFragmentOrLegacyType } from '~/graphql/getFragmentOrLegacyType';
import { toTransactionTag } from './toTransactionTag';
import type { TransactionTag } from './TransactionTag';
import {
  type TransactionTagsSetFragment,
  TransactionTagsSetFragmentDoc,
} from './TransactionTagsSet.generated';

type None = null | undefined;
type Tagged = FragmentType<typeof TransactionTagsSetFragmentDoc> | TransactionTagsSetFragment;
type Source = Tagged | readonly TransactionTag[] | None;

const isList = (source: Source): source is readonly TransactionTag[] => Array.isArray(source);

/**
 * Standard tags count as 1 and others as 0, so a standard tag compared with another gives 0 - 1 =
 * -1 and comes first. Equal kinds give 0, and then the names decide.
 */
const compare = (one: TransactionTag, other: TransactionTag): number =>
  Number(other.standard) - Number(one.standard) || one.tagName.localeCompare(other.tagName);

function getTags(source: Source): readonly TransactionTag[] {
  if (isList(source)) return source;
  const transaction = getFragmentOrLegacyType<TransactionTagsSetFragment, None>(
    TransactionTagsSetFragmentDoc,
    source,
  );
  return transaction?.transactionTags?.map(toTransactionTag) ?? [];
}

/**
 * Sorts the tags of a transaction, or a given list of tags, for display. If there are none, `tags`
 * is null.
 */
export function useVisibleTransactionTags(source: Source): { tags: TransactionTag[] | null } {
  // Sorts again only if `source` is a different object, so callers should pass a stable one.
  return useMemo(() => {
    const tags = getTags(source);
    return { tags: tags.length > 0 ? tags.toSorted(compare) : null };
  }, [source]);
}
