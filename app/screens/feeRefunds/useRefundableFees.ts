/*
 * Queries the refundable fees of one bank and reduces the result to a list, the user's name and a
 * single state that the refund steps branch on.
 */
import { useMemoizedNodesFromConnection } from '~/graphql/useMemoizedNodesFromConnection';
import { useQuery } from '~/graphql/useQuery';
import {
  FeeRefundNavigatorDocument,
  type FeeRefundNavigatorQuery,
} from './FeeRefundNavigator.generated';

export type Fee = NonNullable<
  FeeRefundNavigatorQuery['viewer']
>['refundableTransactions']['edges'][number]['node'];

/** Loads one bank's fees, except those for which the user has already requested a refund. */
export function useRefundableFees(institutionId: string | undefined) {
  // Without an institution the query is paused, so the empty fallback ID only satisfies the
  // variable's type and is not sent.
  const [{ data, fetching, error }, refetch] = useQuery({
    query: FeeRefundNavigatorDocument,
    variables: { institutionId: institutionId ?? '' },
    pause: !institutionId,
  });
  const fees = useMemoizedNodesFromConnection(data?.viewer?.refundableTransactions);
  // The order matters: fees that are already known win over a running refetch or an error, so a
  // screen keeps its content. An error counts only when there are no fees and nothing is being
  // fetched.
  const state = fees.length > 0 ? 'ready' : fetching ? 'loading' : error ? 'failed' : 'none';
  return { fees, userName: data?.viewer?.name ?? '', state, retry: () => refetch() } as const;
}
