import { useQuery } from '~/graphql/useQuery';
import { getSixMonthsAgo } from '~/models/netWorth/getSixMonthsAgo';
import { useKeptWhile } from '~/utilities/react/useKeptWhile';
import { AssetScreenDocument, type AssetScreenQuery } from './AssetScreen.generated';

export type AssetDetails = NonNullable<AssetScreenQuery['asset']>;

/** All that the screens of one asset show. They share one answer. */
export function useAssetScreenQuery({ assetNodeId = '' }: { assetNodeId?: string | undefined }) {
  const [{ data, fetching, stale }] = useQuery({
    query: AssetScreenDocument,
    variables: { assetId: assetNodeId, sixMonthsAgo: getSixMonthsAgo() },
    pause: !assetNodeId,
    isEssential: true,
  });
  return {
    // Every change makes it stale. Gone meanwhile, it would take the open tab and range with it.
    asset: useKeptWhile(!data?.asset && (fetching || stale), data?.asset ?? null),
    /** Answered, and there is no such asset. */
    isMissing: data !== undefined && !data.asset && !fetching && !stale,
  };
}
