/*
 * Aliases two row types, and a bare `object` for `NetWorth`.
 */
import type { AssetRow, ValueRow } from './rows.ts';

export type AssetValueHistory = ValueRow;
export type NetWorth = object;
export type NetWorthStrictAssetElement = AssetRow;
