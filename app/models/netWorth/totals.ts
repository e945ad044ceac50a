/*
 * Adds up the included assets and debts in cents. Pass the same `useEquity` to both totals: equity
 * already accounts for the loan, so counting the loan as well would subtract it twice.
 */
import { isAssetBacked } from './kinds';

interface CountedAsset {
  includeInNetWorth: boolean;
  valueCents: number | null;
  equityAmountCents?: number | null;
}

interface CountedDebt {
  includeInNetWorth: boolean;
  type: string;
  balanceCents: number | null;
}

/**
 * A missing equity falls back to the value; a null one counts as 0.
 */
const amountOf = (asset: CountedAsset, useEquity: boolean) =>
  (useEquity && 'equityAmountCents' in asset ? asset.equityAmountCents : asset.valueCents) ?? 0;

export const getAssetsTotal = (assets: readonly CountedAsset[], useEquity: boolean): number =>
  assets
    .filter((asset) => asset.includeInNetWorth)
    .reduce((sum, asset) => sum + amountOf(asset, useEquity), 0);

export const getDebtsTotal = (debts: readonly CountedDebt[], useEquity: boolean): number =>
  debts
    .filter((debt) => debt.includeInNetWorth && !(useEquity && isAssetBacked(debt.type)))
    .reduce((sum, debt) => sum + (debt.balanceCents ?? 0), 0);
