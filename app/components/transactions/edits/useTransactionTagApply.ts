/*
 * Changes a transaction's tags through a sheet. On submit, the callback compares the tags before
 * and after, saves the new selection, shows a toast that offers a matching rule, sends analytics
 * events and closes the sheet. The differences only feed the toast's title and the events, while
 * the mutation and the rule get the whole selection. If saving fails, the callback reports the
 * failure and stops there.
 */
import { useCallback } from 'react';
import { Toast } from '~/component-library';
import { createMatchRulesFromTransaction } from '~/models/transactionRules/createMatchRulesFromTransaction';
import type { FlatOperation } from '~/models/transactionRules/FlatRule';
import { setTransactionTags } from '~/mutations/transactions/setTransactionTags';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import type { TransactionTag } from '../tags/TransactionTag';
import { type EditedTransaction, readQuickEdits } from './readQuickEdits';
import {
  trackTransactionTagAdded,
  trackTransactionTagApplied,
  trackTransactionTagError,
  trackTransactionTagRemoved,
} from './trackTransactionTag';
import { useTransactionChangedToast } from './useTransactionChangedToast';

interface Options {
  transaction: EditedTransaction;
  openedFrom: string;
  transactionTagApplicationSource: string;
}

interface Submission {
  /** The tags before the change. */
  transactionTags: readonly TransactionTag[];
  /**
   * The complete selection after the change, including tags that the transaction already had.
   */
  tags: readonly TransactionTag[];
  onRequestClose: () => void;
}

const TAX_DEDUCTIBLE = 'Tax Deductible';

/**
 * Compares by id but returns names. With tags A and B before and B and C after,
 * `namesBeyond(after, before)` gives C, and the swapped call gives A. The order of the first list
 * is kept.
 */
const namesBeyond = (tags: readonly TransactionTag[], others: readonly TransactionTag[]) => {
  const known = new Set(others.map(({ id }) => id));
  return tags.filter(({ id }) => !known.has(id)).map(({ tagName }) => tagName);
};

/**
 * Only a change in one direction gets a specific title. One tag added and one removed gives "Tags
 * Updated", and so does a submission without differences.
 */
function getTitle(added: number, removed: number): string {
  if (added > 0 && removed === 0) return added === 1 ? 'Tag Added' : 'Tags Added';
  if (removed > 0 && added === 0) return removed === 1 ? 'Tag Removed' : 'Tags Removed';
  return 'Tags Updated';
}

/**
 * Converts tags to the changes that a rule makes. "Tax Deductible" is not a tag in a rule, but a
 * separate property.
 */
const toOperation = (tags: readonly TransactionTag[]): FlatOperation => ({
  transactionTags: tags
    .filter(({ standard }) => !standard)
    .map(({ id, tagName, color }) => ({ id, tagName, colors: color ? { base: color } : null })),
  ...(tags.some(({ tagName }) => tagName === TAX_DEDUCTIBLE) && { taxDeductible: true }),
});

function reportFailure(error: unknown): void {
  Toast.show({
    variant: 'warning',
    title: 'Failed to apply tags',
    description: 'There was an issue updating the tags. Please try again or contact support.',
  });
  // A thrown value that is not an `Error` has no dependable message, so it is reported as
  // "unknown".
  trackTransactionTagError({
    errorType: 'Tag Apply Error',
    errorReason: error instanceof Error ? error.message : 'unknown',
  });
}

/** Returns a function that opens the sheet for choosing a transaction's tags. */
export function useTransactionTagApply({
  transaction: source,
  openedFrom,
  transactionTagApplicationSource,
}: Options) {
  const transaction = readQuickEdits(source);
  const { show } = useTransactionChangedToast({ transaction });

  return useCallback((): void => {
    if (!transaction) return;
    const onSubmit = async ({
      transactionTags,
      tags,
      onRequestClose,
    }: Submission): Promise<void> => {
      const addedTags = namesBeyond(tags, transactionTags);
      const removedTags = namesBeyond(transactionTags, tags);
      try {
        // Sends every selected id rather than the differences. An empty selection therefore sends
        // an empty list.
        await setTransactionTags({
          transactionId: transaction.id,
          transactionTagIds: tags.map(({ id }) => id),
        });
      } catch (error) {
        reportFailure(error);
        return;
      }
      // The rule gets the whole selection, not just the added tags. Standard tags are left out of
      // its tag list, and a selected "Tax Deductible" sets `taxDeductible` instead.
      show({
        newRule: {
          matchRules: createMatchRulesFromTransaction(transaction),
          operation: toOperation(tags),
        },
        toastProps: { variant: 'success', title: getTitle(addedTags.length, removedTags.length) },
      });
      const event = {
        addedTags,
        removedTags,
        categoryLabel: transaction.category?.label,
        transactionDate: transaction.date,
        transactionTagApplicationSource,
      };
      // One submission can send up to three events: swapping one tag for another sends all of
      // them, adding a tag sends "Applied" and "Added", and an unchanged selection sends none,
      // although it is still saved.
      if (addedTags.length + removedTags.length > 0) trackTransactionTagApplied(event);
      if (addedTags.length > 0) trackTransactionTagAdded(event);
      if (removedTags.length > 0) trackTransactionTagRemoved(event);
      onRequestClose();
    };
    void openModal(Route.AppModal_TransactionTagsApplicationSheet, {
      transactionId: transaction.id,
      openedFrom,
      onSubmit,
    });
  }, [transaction, show, openedFrom, transactionTagApplicationSource]);
}
