import { useEffect, useMemo } from 'react';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { beginPolling } from '~/state/slices/masterAccountPolling/beginPolling';
import { useStableValue } from '~/utilities/react/useStableValue';
import { UseMasterAccountStatus_ViewerFragmentDoc } from './UseMasterAccountStatus.generated';

/**
 * How the user's connections are. While one waits for its bank, the app keeps asking for news.
 * Ask for `isNoMasterAccount` first: of none, all are waiting. Without a viewer nothing is true.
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
