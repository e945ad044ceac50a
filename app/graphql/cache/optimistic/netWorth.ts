import type { DeleteAssetInput, ToggleBatchIncludeInNetWorthInput } from '../../schema.generated';
import type { OptimisticResult } from './types';

export const deleteAsset: OptimisticResult<DeleteAssetInput> = ({ input }) => ({
  __typename: 'DeleteAssetPayload',
  deletedId: input.assetNodeId,
});

/**
 * Returns no fields, because the mutation's updater changes the cache. Without an optimistic
 * result, the updater would run only after the service has responded.
 */
export const toggleBatchIncludeInNetWorth: OptimisticResult<
  ToggleBatchIncludeInNetWorthInput
> = () => ({ __typename: 'ToggleBatchIncludeInNetWorthPayload' });
