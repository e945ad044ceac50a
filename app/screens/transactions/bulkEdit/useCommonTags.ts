/*
 * Finds the tags that a bulk edit starts with, by comparing the tag ids of the first transaction
 * with those of each other one. The ids are compared as sets, so order does not matter.
 * `hasChanges` measures a later choice against that same starting set.
 */
import { useMemo } from 'react';
import type { BulkEditTransaction } from '~/components/transactions/bulkEdit/BulkEditTransaction';
import { toTransactionTag } from '~/components/transactions/tags/toTransactionTag';
import type { TransactionTag } from '~/components/transactions/tags/TransactionTag';
import { TransactionTagsSetFragmentDoc } from '~/components/transactions/tags/TransactionTagsSet.generated';
import { getFragment } from '~/graphql/getFragment';

const toIdSet = (tags: readonly { id: string }[]) => new Set(tags.map(({ id }) => id));

/**
 * The size check is needed because the second test looks in one direction only: {A} lies within
 * {A, B}, but they differ.
 */
const areEqual = (one: ReadonlySet<string>, other: ReadonlySet<string>): boolean =>
  one.size === other.size && [...one].every((id) => other.has(id));

const getTags = (transaction: BulkEditTransaction | undefined) =>
  transaction && getFragment(TransactionTagsSetFragmentDoc, transaction).transactionTags;

/**
 * An empty selection yields no tags: `first` is undefined, and `every` is true for an empty list.
 */
function getCommonTags([first, ...others]: readonly BulkEditTransaction[]): TransactionTag[] {
  const tags = getTags(first) ?? [];
  const ids = toIdSet(tags);
  const areShared = others.every((transaction) =>
    areEqual(toIdSet(getTags(transaction) ?? []), ids),
  );
  return areShared ? tags.map(toTransactionTag) : [];
}

/**
 * Returns the tags to preselect, or none if the transactions' tags differ. Applying tags replaces
 * all existing ones, and preselecting only the shared ones would hide that.
 */
export function useCommonTags(selectedTransactions: readonly BulkEditTransaction[]) {
  return useMemo(() => {
    const commonTags = getCommonTags(selectedTransactions);
    const commonIds = toIdSet(commonTags);
    return {
      commonTags,
      hasChanges: (tags: readonly TransactionTag[]) => !areEqual(toIdSet(tags), commonIds),
    };
  }, [selectedTransactions]);
}
