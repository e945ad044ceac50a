import { useEffect, useMemo } from 'react';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { beginPolling } from '~/state/slices/masterAccountPolling/beginPolling';
import { useStableValue } from '~/utilities/react/useStableValue';
import { UseMasterAccountStatus_ViewerFragmentDoc } from './UseMasterAccountStatus.generated';

/**
 * Returns the status of the user's bank connections, and polls for data while one of them waits for
 * its bank. If no bank is linked, `areAllMasterAccountsWaiting` is also true, so check
 * `isNoMasterAccount` first.
 */
export function useMasterAccountStatus(
  viewer: FragmentType<typeof UseMasterAccountStatus_ViewerFragmentDoc> | null | undefined,
) {
  const user = getFragment(UseMasterAccountStatus_ViewerFragmentDoc, viewer);
  const status = useMemo(() => {
    const states = user?.masterAccounts?.edges.map(({ node }) => node.metaStatus) ?? [];
    return {
      areAllMasterAccountsWaiting: !!user && states.every((state) => state === 'waiting'),
      isAnyMasterAccountWaiting: states.includes('waiting'),
      isAnyMasterAccountRequiringAttention: states.includes('requires_attention'),
      isNoMasterAccount: !!user && states.length === 0,
      isAnyMasterAccountOk: states.includes('ok'),
    };
  }, [user]);

  const { isAnyMasterAccountWaiting } = status;
  useEffect(() => {
    if (isAnyMasterAccountWaiting) beginPolling();
  }, [isAnyMasterAccountWaiting]);
  return useStableValue(status);
}
