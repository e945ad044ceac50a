/*
 * Turns the queried transactions into the cards still to review. The list is cut at the newest
 * transaction of the previous review, and then the ids marked as reviewed are filtered out. Cards
 * that were missing on the first render stay hidden until `setReviewed10(true)`. Marks live in
 * this hook, while the store receives an id when the first transaction of the list is reviewed.
 */
import { useEffect, useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { setLastReviewedTransactionId } from '~/state/stores/transactionReview/setLastReviewedTransactionId';
import { useTransactionReviewStore } from '~/state/stores/transactionReview/useTransactionReviewStore';
import { waitForHydration } from '~/state/stores/waitForHydration';
import type { CategoryReviewTransaction } from '../CategoryReviewTransaction';

/** The number of remaining cards at which the next page loads, so that the user need not wait. */
const LOAD_MORE_AT = 2;

/**
 * Expects the newest first. For a, b, c, d and the id 'c' the result is a and b. An id that is
 * null or not yet loaded gives -1, so the whole list counts as new.
 */
function getNewTransactions(all: CategoryReviewTransaction[], lastReviewedId: string | null) {
  const end = all.findIndex(({ id }) => id === lastReviewedId);
  return { list: end < 0 ? all : all.slice(0, end), reachedLastReviewedTransaction: end >= 0 };
}

export function useTransactionsState(
  transactionsFromQuery: CategoryReviewTransaction[],
  loadMoreTransactions: (() => void) | null,
) {
  // The newest transaction of the previous review. This review shows only newer ones, even after
  // the id in the store has changed.
  const [lastReviewedId, setLastReviewedId] = useState(
    () => useTransactionReviewStore.getState().lastReviewedTransactionId,
  );
  // Reads the id again after hydration, since the first read may have come too early.
  useEffect(() => {
    void waitForHydration(useTransactionReviewStore).then((state) =>
      setLastReviewedId(state.lastReviewedTransactionId),
    );
  }, []);
  const [reviewed, setReviewed] = useState<Record<string, boolean>>({});
  const [undoTransactionWithId, setUndoTransactionWithId] = useState<string | null>(null);
  const [reviewed10, setReviewed10] = useState(false);
  // Filled once, so pages that load later do not enter it.
  const [firstBatch] = useState(() => new Set(transactionsFromQuery.map(({ id }) => id)));

  const { list, reachedLastReviewedTransaction } = getNewTransactions(
    transactionsFromQuery,
    lastReviewedId,
  );
  const unreviewed = list.filter(({ id }) => !reviewed[id]);
  const canKeepReviewing =
    !reachedLastReviewedTransaction && (loadMoreTransactions !== null || unreviewed.length > 0);
  const mark = (id: string, isReviewed: boolean) =>
    setReviewed((before) => ({ ...before, [id]: isReviewed }));

  return {
    transactions: reviewed10 ? unreviewed : unreviewed.filter(({ id }) => firstBatch.has(id)),
    totalTransactionCount: list.length,
    reviewedTransactionCount: list.length - unreviewed.length,
    canKeepReviewing,
    undoTransactionWithId,
    setReviewed10: (value: boolean) => {
      setReviewed10(value);
      if (unreviewed.length === 0) loadMoreTransactions?.();
    },
    nextTransaction: (id: string) => {
      // `lastReviewedId` keeps its old value here. If it changed too, the list would be cut at
      // index 0 and become empty.
      if (id === list[0]?.id) setLastReviewedTransactionId(id);
      // `unreviewed` still contains the card being reviewed, so the request goes out when one
      // other card is left.
      if (unreviewed.length <= LOAD_MORE_AT && canKeepReviewing) loadMoreTransactions?.();
      mark(id, true);
    },
    returnTransaction: (id: string) => {
      if (id === list[0]?.id) setLastReviewedTransactionId(lastReviewedId);
      mark(id, false);
    },
    previousTransaction: () => {
      // Goes by position in the list, not by the time of review.
      const last = list.findLast(({ id }) => reviewed[id]);
      if (!last) return;
      trackEvent('Category Review Back Pressed');
      setUndoTransactionWithId(last.id);
      mark(last.id, false);
    },
  };
}
