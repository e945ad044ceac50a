/*
 * Applies two mutations to the cache from their input alone, without reading the result: deleting
 * an asset passes on its node id, and the batch toggle passes its whole input.
 */
import type { DeleteAssetInput, ToggleBatchIncludeInNetWorthInput } from '../../schema.generated';
import { deleteAssetFromList } from '../edits/deleteAssetFromList';
import { setIncludeInNetWorth } from '../edits/setIncludeInNetWorth';
import type { MutationUpdaters } from './types';

export const netWorthUpdaters: MutationUpdaters = {
  deleteAsset: (_result, { input }, cache) =>
    deleteAssetFromList(cache, (input as DeleteAssetInput).assetNodeId),
  toggleBatchIncludeInNetWorth: (_result, { input }, cache) =>
    setIncludeInNetWorth(cache, input as ToggleBatchIncludeInNetWorthInput),
};
