import type { AssetRow } from './rows.ts';

export type NetWorth = object;
export type NetWorthStrictAssetElement = AssetRow;
