import type { DeleteAssetInput, ToggleBatchIncludeInNetWorthInput } from '../../schema.generated';
import type { OptimisticResult } from './types';

export const deleteAsset: OptimisticResult<DeleteAssetInput> = ({ input }) => ({
  __typename: 'DeleteAssetPayload',
  deletedId: input.assetNodeId,
});

/**
 * The mutation's updater changes the cache. An empty optimistic result is enough to run it at once.
 */
export const toggleBatchIncludeInNetWorth: OptimisticResult<
  ToggleBatchIncludeInNetWorthInput
> = () => ({ __typename: 'ToggleBatchIncludeInNetWorthPayload' });
