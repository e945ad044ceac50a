/*
 * Changes the date and amount of a balance in an account's cached history.
 */
import type { Cache } from '@urql/exchange-graphcache';
import type { Balance } from './Balance';
import { EditedAccountBalanceFragmentDoc } from './EditedAccountBalance.generated';
import { getNodeId } from './getNodeId';
import { updateQueryForManualAccountBalances } from './updateQueryForManualAccountBalances';

export function updateAccountBalance(
  cache: Cache,
  { accountBalanceNodeId, date, valueCents }: Balance & { accountBalanceNodeId: string },
  accountNodeId: string,
): void {
  updateQueryForManualAccountBalances(cache, accountNodeId, (edges) => {
    // A balance that isn't in the history is skipped, so that no incomplete object is written for
    // it.
    if (edges.some((edge) => getNodeId(cache, edge) === accountBalanceNodeId)) {
      cache.writeFragment(EditedAccountBalanceFragmentDoc, {
        __typename: 'AccountBalance',
        id: accountBalanceNodeId,
        date,
        displayedBalance: valueCents,
      });
    }
    // The edges refer to the balance by key, so they show the new values. A changed date doesn't
    // move the edge.
    return edges;
  });
}
