import type { ServiceContext } from '../../context.ts';
import type { AccountRow } from '../accounts/rows.ts';
import { securityOf } from './rows.ts';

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

/** The kind of asset that secures a kind of loan. */
export const SECURITIES: Record<string, string> = { mortgage: 'property', auto: 'vehicle' };

/** A type that the user gave the account holds, except on a loan that equity is reckoned with. */
export function debtKindOf(context: ServiceContext, account: AccountRow): string {
  const security = securityOf(context, account);
  if (security) return security.type === 'property' ? 'mortgage' : 'auto';
  const { custom_type: type } = account;
  if (type === 'mortgage' || type === 'credit') return type;
  const kind = account.manual_debt_type ?? account.loan_kind;
  return kind && kind !== 'mortgage' && kind !== 'credit' ? kind : 'other';
}

/** Always one that a group of the app shows. */
export function accountAssetTypeOf({ category, custom_type: type }: AccountRow): string {
  if (category === 'savings_plan') return 'smartSavings';
  if (['checking', 'saving', 'investment'].includes(type)) return type;
  return category === 'investment' ? 'investment' : 'debit';
}
