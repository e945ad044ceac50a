import type { DeleteAssetInput, ToggleBatchIncludeInNetWorthInput } from '../../schema.generated';
import type { OptimisticResult } from './types';

export const deleteAsset: OptimisticResult<DeleteAssetInput> = ({ input }) => ({
  __typename: 'DeleteAssetPayload',
  deletedId: input.assetNodeId,
});

/** The mutation's updater makes the change. */
export const toggleBatchIncludeInNetWorth: OptimisticResult<
  ToggleBatchIncludeInNetWorthInput
> = () => ({ __typename: 'ToggleBatchIncludeInNetWorthPayload' });
