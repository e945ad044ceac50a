import { useMasterAccountStatus } from '~/components/linking/useMasterAccountStatus';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { UseMissingSpending_ViewerFragmentDoc } from './UseMissingSpending.generated';

/**
 * Returns what is missing before the app can show spending: a linked bank, or the first data from
 * it. Returns null if nothing is missing, for example because there are manual transactions.
 */
export function useMissingSpending(
  fragment: FragmentType<typeof UseMissingSpending_ViewerFragmentDoc>,
): 'bank' | 'delivery' | null {
  const viewer = getFragment(UseMissingSpending_ViewerFragmentDoc, fragment);
  const { isNoMasterAccount, areAllMasterAccountsWaiting } = useMasterAccountStatus(viewer);
  if (!areAllMasterAccountsWaiting || viewer.anyTransaction.edges.length > 0) return null;
  return isNoMasterAccount ? 'bank' : 'delivery';
}
