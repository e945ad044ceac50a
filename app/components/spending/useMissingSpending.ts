import { useMasterAccountStatus } from '~/components/linking/useMasterAccountStatus';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { UseMissingSpending_ViewerFragmentDoc } from './UseMissingSpending.generated';

/**
 * Returns why there is no spending to show: no bank is linked, or the linked banks have not
 * delivered any data yet. Returns null if a bank has delivered data, or if there are manual
 * transactions.
 */
export function useMissingSpending(
  fragment: FragmentType<typeof UseMissingSpending_ViewerFragmentDoc>,
): 'bank' | 'delivery' | null {
  const viewer = getFragment(UseMissingSpending_ViewerFragmentDoc, fragment);
  const { isNoMasterAccount, areAllMasterAccountsWaiting } = useMasterAccountStatus(viewer);
  if (!areAllMasterAccountsWaiting || viewer.anyTransaction.edges.length > 0) return null;
  return isNoMasterAccount ? 'bank' : 'delivery';
}
