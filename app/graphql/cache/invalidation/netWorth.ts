import { cacheInvalidatingUpdateResolver as stale } from '../cacheInvalidatingUpdateResolver';
import { globalCacheInvalidationResolver as allStale } from '../globalCacheInvalidationResolver';
import type { MutationUpdaters } from '../updaters/types';
import { forgetObject } from './forgetObject';
import { runAll } from './runAll';

export const netWorthInvalidations: MutationUpdaters = {
  deleteAsset: stale('asset'),
  toggleBatchIncludeInNetWorth: stale('asset', 'account'),
  setGrowActivated: stale('userJourney'),
  createAsset: stale('asset'),
  updateAsset: stale('asset'),
  createAssetValue: stale('asset'),
  updateAssetValue: runAll(stale('asset'), forgetObject('AssetValueHistory')),
  deleteAssetValue: runAll(stale('asset'), forgetObject('AssetValueHistory')),
  deletePotentialAccountOrAsset: stale('asset'),
  createManualDebt: stale('asset', 'account'),
  createManualAssetBackedDebt: stale('asset', 'account'),
  // Marks all data as stale, because the transactions, bills and alerts of the manual debt move to
  // the linked account.
  replaceManualDebtWithLinkedAccount: allStale,
};
