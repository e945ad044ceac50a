/*
 * Queries the cash management accounts and derives from them a list of institutions without
 * repeats.
 */
import { useMemoizedNodesFromConnection } from '~/graphql/useMemoizedNodesFromConnection';
import { useQuery } from '~/graphql/useQuery';
import { ListCashManagementAccountsDocument } from './ListCashManagementAccounts.generated';

export function useCashManagementAccounts() {
  const [{ data, fetching }] = useQuery({ query: ListCashManagementAccountsDocument });
  const accounts = useMemoizedNodesFromConnection(data?.viewer?.cashManagementAccounts);
  // A Map keeps a key at the place of its first insertion, so the institutions follow the order of
  // the accounts.
  const byId = new Map(accounts.map(({ institution }) => [institution.id, institution]));
  return { cashManagementAccounts: accounts, uniqueInstitutions: [...byId.values()], fetching };
}
