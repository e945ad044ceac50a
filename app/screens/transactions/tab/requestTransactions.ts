import { bringDatesToToday } from '~/components/transactions/filters/bringDatesToToday';
import { transactionsListFilterSort } from '~/components/transactions/filters/transactionsListFilterSort';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { TransactionsListPageDocument } from './lists/TransactionsListPage.generated';
import { getPageVariables } from './getPageVariables';
import { TransactionsListScreenDocument } from './TransactionsListScreen.generated';

/** Asks for what the tab shows first. The tab finds the answers in the cache, or joins the wait. */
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
