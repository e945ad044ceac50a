/*
 * Runs the hook through short review sessions and compares the cards shown, the reviewed count and
 * whether the user can go on. `visit` writes the last reviewed id to the shared store before it
 * mounts the hook, because the hook reads that id for its first render. A string such as 'abcd'
 * stands for four transactions, newest first, with one letter as the id of each.
 */
import { act, renderHook } from '@testing-library/react-native';
import { setLastReviewedTransactionId } from '~/state/stores/transactionReview/setLastReviewedTransactionId';
import { useTransactionReviewStore } from '~/state/stores/transactionReview/useTransactionReviewStore';
import type { CategoryReviewTransaction } from '../CategoryReviewTransaction';
import { useTransactionsState } from './useTransactionsState';

const toCards = (ids: string) => ids.split('').map((id) => ({ id }) as CategoryReviewTransaction);

const visit = async (ids: string, lastReviewedId: string | null) => {
  setLastReviewedTransactionId(lastReviewedId);
  const loadMore = jest.fn();
  const { result, rerender } = await renderHook(
    (listed: string) => useTransactionsState(toCards(listed), loadMore),
    { initialProps: ids },
  );
  // Gives each id its own `act` and reads `result.current` again, so that each call sees the state
  // left by the one before.
  const review = async (reviewed: string) => {
    for (const id of reviewed) await act(async () => result.current.nextTransaction(id));
  };
  const look = () => {
    const { transactions, reviewedTransactionCount, canKeepReviewing } = result.current;
    return [transactions.map(({ id }) => id).join(''), reviewedTransactionCount, canKeepReviewing];
  };
  return { result, rerender, loadMore, review, look };
};

test('a category review ends at the newest transaction of the previous review', async () => {
  // 'c' is at index 2, so the list ends before it and holds 'a' and 'b'.
  const { loadMore, review, look } = await visit('abcd', 'c');
  expect(look()).toEqual(['ab', 0, false]);
  await review('b');
  expect(useTransactionReviewStore.getState().lastReviewedTransactionId).toBe('c');
  await review('a');
  expect(useTransactionReviewStore.getState().lastReviewedTransactionId).toBe('a');
  expect(look()).toEqual(['', 2, false]);
  expect(loadMore).not.toHaveBeenCalled();
});

test('the category review shows older transactions only if the user chooses to keep reviewing', async () => {
  const { result, rerender, loadMore, review, look } = await visit('ab', null);
  await review('a');
  // Two cards were left when 'a' was reviewed, which is enough to request a page.
  expect(loadMore).toHaveBeenCalledTimes(1);
  // 'c' and 'd' arrive after the first render, so they stay hidden until `setReviewed10(true)`.
  await rerender('abcd');
  expect(look()).toEqual(['b', 1, true]);
  await review('b');
  expect(look()).toEqual(['', 2, true]);
  await act(async () => result.current.setReviewed10(true));
  expect(look()).toEqual(['cd', 2, true]);
  await act(async () => result.current.previousTransaction());
  expect(look()).toEqual(['bcd', 1, true]);
});
