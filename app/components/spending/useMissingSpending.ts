import { useMasterAccountStatus } from '~/components/linking/useMasterAccountStatus';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { UseMissingSpending_ViewerFragmentDoc } from './UseMissingSpending.generated';

/** What has to come before there is spending to show. What was entered by hand needs no bank. */
export function useMissingSpending(
  fragment: FragmentType<typeof UseMissingSpending_ViewerFragmentDoc>,
): 'bank' | 'delivery' | null {
  const viewer = getFragment(UseMissingSpending_ViewerFragmentDoc, fragment);
  const { isNoMasterAccount, areAllMasterAccountsWaiting } = useMasterAccountStatus(viewer);
  if (!areAllMasterAccountsWaiting || viewer.anyTransaction.edges.length > 0) return null;
  return isNoMasterAccount ? 'bank' : 'delivery';
}
