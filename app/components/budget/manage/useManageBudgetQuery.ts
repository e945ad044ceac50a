/*
 * Loads the data for managing a budget from the network, with ISO dates for the start of this
 * month, the start of last month and the end of this month.
 */
import { DateTime } from 'luxon';
import { useQuery } from '~/graphql/useQuery';
import { startOfMonthsAgo } from '~/models/budget/budgetHistory';
import { ManageBudgetDocument } from './ManageBudget.generated';

export function useManageBudgetQuery() {
  const [{ data, fetching }] = useQuery({
    query: ManageBudgetDocument,
    variables: {
      startOfThisMonth: startOfMonthsAgo(0).toISODate(),
      startOfLastMonth: startOfMonthsAgo(1).toISODate(),
      endOfThisMonth: DateTime.now().endOf('month').toISODate(),
    },
    requestPolicy: 'network-only',
    isEssential: true,
  });
  return { data, fetching };
}
