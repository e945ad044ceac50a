import type { DeleteAssetInput, ToggleBatchIncludeInNetWorthInput } from '../../schema.generated';
import type { OptimisticResult } from './types';

export const deleteAsset: OptimisticResult<DeleteAssetInput> = ({ input }) => ({
  __typename: 'DeleteAssetPayload',
  deletedId: input.assetNodeId,
});

/**
 * Returns an empty result, only to make the cache run the mutation's updater at once. Otherwise,
 * the updater would run only after the service has responded.
 */
export const toggleBatchIncludeInNetWorth: OptimisticResult<
  ToggleBatchIncludeInNetWorthInput
> = () => ({ __typename: 'ToggleBatchIncludeInNetWorthPayload' });
