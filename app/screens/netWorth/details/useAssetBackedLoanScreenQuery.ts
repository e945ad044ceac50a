import { useAccountScreenQuery } from '~/components/accounts/detail/useAccountScreenQuery';
import { useKeptWhile } from '~/utilities/react/useKeptWhile';
import { useAssetScreenQuery } from './useAssetScreenQuery';

/** An asset and its loan, out of the answers that their edit forms read too. */
export function useAssetBackedLoanScreenQuery(ids: { accountNodeId: string; assetNodeId: string }) {
  const { asset, isMissing } = useAssetScreenQuery(ids);
  const loan = useAccountScreenQuery(ids);
  return {
    asset,
    account: useKeptWhile(!loan.account && !loan.isMissing, loan.account),
    viewer: loan.viewer,
    refetch: loan.refetch,
    /** Answered, and one of the two is gone. */
    isMissing: isMissing || loan.isMissing,
  };
}
