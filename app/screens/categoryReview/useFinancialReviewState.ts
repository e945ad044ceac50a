/*
 * Deals transactions for review in stacks and counts the cards the user has passed. A new stack
 * number triggers a network request; its answer fixes which cards belong to the stack, a
 * cache-only query supplies their latest contents, and reviewedIds then hides the passed ones.
 * loadNextStack raises the stack number, which starts the cycle again.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { useQuery } from '~/graphql/useQuery';
import { toCategoryReviewTransaction } from './CategoryReviewTransaction';
import {
  UseFinancialReviewStateDocument as query,
  type UseFinancialReviewStateQuery,
} from './CategoryReview.generated';
import { useApprovals } from './useApprovals';

const STACK_SIZE = 10;
const DASHBOARD_SIZE = 1;

const fetchList = (pageSize: number) =>
  executeGraphQLQuery(query, { pageSize }, { requestPolicy: 'network-only' });

const cardsOf = (data: UseFinancialReviewStateQuery | undefined) =>
  data?.viewer?.financialReview.edges.map(({ node }) =>
    toCategoryReviewTransaction(node.content.transaction),
  ) ?? [];

export function useFinancialReviewState() {
  const { approve, isApproving, whenSettled } = useApprovals();
  const [{ stackNumber, reviewedBefore }, setRound] = useState({
    stackNumber: 1,
    reviewedBefore: 0,
  });
  const [fetched, setFetched] = useState<{
    stackNumber: number;
    answer: Awaited<ReturnType<typeof fetchList>>;
  } | null>(null);
  const [reviewedIds, setReviewedIds] = useState<string[]>([]);

  useEffect(() => {
    // The answer is stored with the stack number it was requested for, so a late answer to an
    // earlier stack is not taken for the current one.
    void fetchList(STACK_SIZE).then((answer) => setFetched({ stackNumber, answer }));
  }, [stackNumber]);

  const updateDashboard = useEffectEvent(
    () => void whenSettled().then(() => fetchList(DASHBOARD_SIZE)),
  );
  // On unmount, the one-item request waits for whenSettled, since it would otherwise run ahead of
  // pending approvals.
  useEffect(() => () => updateDashboard(), []);

  // Reads the loaded transactions again from the cache, to show the user's edits and to leave out
  // deleted transactions.
  const answer = fetched?.stackNumber === stackNumber ? fetched.answer : null;
  const [{ data: cached, fetching }] = useQuery({
    query,
    variables: { pageSize: STACK_SIZE },
    requestPolicy: 'cache-only',
    pause: !answer,
    isEssential: true,
  });
  if (answer?.error) throw answer.error;
  const edited = cardsOf(cached);
  const dealt = cardsOf(answer?.data);
  const isCurrent = Boolean(cached) && !fetching;
  const stack = dealt.flatMap((card) => {
    // A card missing from a settled cache result is dropped as deleted. Reviewed cards are kept
    // even then, so that totalTransactionCount does not shrink because of them.
    const isGone = isCurrent && !reviewedIds.includes(card.id);
    return edited.find(({ id }) => id === card.id) ?? (isGone ? [] : card);
  });

  const transactions = stack.filter(({ id }) => !reviewedIds.includes(id));
  const loading = !answer || (transactions.length === 0 && isApproving);
  const isDone = !loading && transactions.length === 0;
  const hasMore =
    dealt.length > 0 && answer?.data?.viewer?.financialReview.pageInfo.hasNextPage === true;
  // With 10 cards passed in the first stack and 4 in the second, this gives 14.
  const reviewedTransactionCount = reviewedBefore + reviewedIds.length;

  return {
    transactions,
    totalTransactionCount: stack.length,
    reviewedTransactionCount,
    loading,
    stackComplete: isDone && hasMore,
    reviewComplete: isDone && !hasMore,
    hasPassedFirstStack: stackNumber > 1,
    approve,
    nextTransaction: (id: string) => setReviewedIds((ids) => [...ids, id]),
    returnTransaction: (id: string) => setReviewedIds((ids) => ids.filter((other) => other !== id)),
    loadNextStack: () => {
      setRound({ stackNumber: stackNumber + 1, reviewedBefore: reviewedTransactionCount });
      setReviewedIds([]);
    },
  };
}
