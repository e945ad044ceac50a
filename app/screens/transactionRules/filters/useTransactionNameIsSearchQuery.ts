import { useState } from 'react';
import { useMoreResultsLoader } from '~/components/transactionRules/useMoreResultsLoader';
import { useMemoizedNodesFromConnection } from '~/graphql/useMemoizedNodesFromConnection';
import { useQuery } from '~/graphql/useQuery';
import { TransactionNameIsSearchUnifiedFlowDocument } from './FilterEditors.generated';

/** Searches the names of transactions. Sends no request while paused or without a search term. */
export function useTransactionNameIsSearchQuery({
  searchTerm,
  pause,
}: {
  searchTerm: string;
  pause: boolean;
}) {
  const [first, setFirst] = useState(20);
  const [{ data, previousData, fetching, error }, refetch] = useQuery({
    query: TransactionNameIsSearchUnifiedFlowDocument,
    variables: { searchTerm, first },
    pause: pause || !searchTerm,
    // Leaves `isEssential` at false. Otherwise, a failed search would replace the user's input with
    // an error screen.
  });
  const search = (data ?? previousData)?.viewer?.transactionRulesNameIsSearchResults;
  const results = useMemoizedNodesFromConnection(search?.transactionNameIsSearchResults);
  const { resultsLoader } = useMoreResultsLoader({
    numResultsLoaded: results.length,
    numMatchingResults: search?.numResults,
    fetching,
    setFirst,
    analyticsName: 'Transactions by Name',
  });
  return { results, fetching, hasFailed: Boolean(error), retry: () => refetch(), resultsLoader };
}
