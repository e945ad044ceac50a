import { useMemoizedNodesFromConnection } from '~/graphql/useMemoizedNodesFromConnection';
import { useQuery } from '~/graphql/useQuery';
import { getAccountsToVisualize } from '~/models/categories/getAccountsToVisualize';
import { CategoryFilterAccountsDocument } from './CategoryFilterAccounts.generated';

/**
 * Returns the bank logos of the selected accounts. If all or no accounts are selected,
 * `showEmptyState` is true, so “All” appears instead.
 */
export function useAccountLogoFilter({
  selectedAccountIds,
}: {
  selectedAccountIds: readonly string[];
}) {
  const [{ data }] = useQuery({ query: CategoryFilterAccountsDocument });
  const accounts = useMemoizedNodesFromConnection(data?.viewer?.accounts);
  const { visibleAccountIds, showPlusIcon, numberOfAdditionalAccounts } =
    getAccountsToVisualize(selectedAccountIds);
  return {
    accountLogos: visibleAccountIds.flatMap(
      (id) => accounts.find((account) => account.id === id)?.institution?.icon_url || [],
    ),
    showEmptyState:
      selectedAccountIds.length === 0 || selectedAccountIds.length === accounts.length,
    showPlusIcon,
    numberOfAdditionalAccounts,
  };
}
