import type { ServiceContext } from '../../context.ts';
import type { AccountRow } from '../accounts/rows.ts';
import { collateralOf } from './rows.ts';

export const ASSET_CATEGORIES: Record<string, string> = {
  cash: 'cash',
  checking: 'cash',
  savings: 'cash',
  crypto: 'investments',
  investment: 'investments',
  plan_401k: 'investments',
  plan_529: 'investments',
  boat: 'other',
  collectibles: 'other',
  gold_silver: 'other',
  instrument: 'other',
  jewelry: 'other',
  other: 'other',
  property: 'other',
  vehicle: 'other',
};

/** Types of assets by the type of loan that they secure. */
export const COLLATERAL_TYPES: Record<string, string> = { mortgage: 'property', auto: 'vehicle' };

/**
 * Returns the type of a debt. If an asset secures the debt, ignores the type that the user chose.
 * That type could make the debt count twice: on its own, and in the asset's equity.
 */
export function debtKindOf(context: ServiceContext, account: AccountRow): string {
  const security = collateralOf(context, account);
  if (security) return security.type === 'property' ? 'mortgage' : 'auto';
  const { custom_type: type } = account;
  if (type === 'mortgage' || type === 'credit') return type;
  const kind = account.manual_debt_type ?? account.loan_kind;
  return kind && kind !== 'mortgage' && kind !== 'credit' ? kind : 'other';
}

/**
 * Returns the type of an account. If the app does not know the type, returns `investment` or
 * `debit` instead.
 */
export function accountAssetTypeOf({ category, custom_type: type }: AccountRow): string {
  if (category === 'savings_plan') return 'smartSavings';
  if (['checking', 'saving', 'investment'].includes(type)) return type;
  return category === 'investment' ? 'investment' : 'debit';
}
