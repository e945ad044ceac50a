/*
 * Combines the queries of an asset and its loan into one result. The viewer and `refetch` are
 * those of the loan's query.
 */
import { useAccountScreenQuery } from '~/components/accounts/detail/useAccountScreenQuery';
import { useKeptWhile } from '~/utilities/react/useKeptWhile';
import { useAssetScreenQuery } from './useAssetScreenQuery';

export function useAssetBackedLoanScreenQuery(ids: { accountNodeId: string; assetNodeId: string }) {
  const { asset, isMissing } = useAssetScreenQuery(ids);
  const loan = useAccountScreenQuery(ids);
  // Keeps the last loan while a reload has no account yet, but not once the query reports it
  // missing.
  return {
    asset,
    account: useKeptWhile(!loan.account && !loan.isMissing, loan.account),
    viewer: loan.viewer,
    refetch: loan.refetch,
    /** Whether the queries have finished without finding the asset or the loan. */
    isMissing: isMissing || loan.isMissing,
  };
}
