import { bringDatesToToday } from '~/components/transactions/filters/bringDatesToToday';
import { transactionsListFilterSort } from '~/components/transactions/filters/transactionsListFilterSort';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { TransactionsListPageDocument } from './lists/TransactionsListPage.generated';
import { getPageVariables } from './getPageVariables';
import { TransactionsListScreenDocument } from './TransactionsListScreen.generated';

/**
 * Loads the tab's data before the user opens the tab. The tab then uses the cached responses, or
 * waits for the same requests.
 */
export function requestTransactions(): Promise<unknown> {
  const { applied } = transactionsListFilterSort.getState().transactionDetails;
  return Promise.all([
    executeGraphQLQuery(TransactionsListPageDocument, {
      ...getPageVariables(bringDatesToToday(applied)),
      cursor: null,
    }),
    executeGraphQLQuery(TransactionsListScreenDocument),
  ]);
}
