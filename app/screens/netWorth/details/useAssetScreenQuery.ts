import { useQuery } from '~/graphql/useQuery';
import { getSixMonthsAgo } from '~/models/netWorth/getSixMonthsAgo';
import { useKeptWhile } from '~/utilities/react/useKeptWhile';
import { AssetScreenDocument, type AssetScreenQuery } from './AssetScreen.generated';

export type AssetDetails = NonNullable<AssetScreenQuery['asset']>;

/** Loads everything that the screens of one asset show, in a single shared query. */
export function useAssetScreenQuery({ assetNodeId = '' }: { assetNodeId?: string | undefined }) {
  const [{ data, fetching, stale }] = useQuery({
    query: AssetScreenDocument,
    variables: { assetId: assetNodeId, sixMonthsAgo: getSixMonthsAgo() },
    pause: !assetNodeId,
    isEssential: true,
  });
  return {
    // Returns the old asset while it is reloaded after a change. Otherwise, the screen would lose
    // its open tab and time range.
    asset: useKeptWhile(!data?.asset && (fetching || stale), data?.asset ?? null),
    /** Whether the query has finished without finding the asset. */
    isMissing: data !== undefined && !data.asset && !fetching && !stale,
  };
}
