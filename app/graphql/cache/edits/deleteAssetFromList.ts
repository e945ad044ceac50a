/*
 * Removes an asset from the cached net worth, matched by `assetNodeId` rather than `id`.
 */
import type { Cache } from '@urql/exchange-graphcache';
import { editNetWorth } from './editNetWorth';

export const deleteAssetFromList = (cache: Cache, assetNodeId: string): void =>
  editNetWorth(cache, 'assets', (assets) =>
    assets.filter((asset) => cache.resolve(asset, 'assetNodeId') !== assetNodeId),
  );
