import { isAssetBacked } from './kinds';

interface Debt {
  type: string;
  source: string;
  creditAccountUid?: string | null;
  account?: { customType: string } | null;
}

export const shouldPromptAccountLink = ({ source, creditAccountUid, type }: Debt): boolean =>
  source === 'manual' && (creditAccountUid != null || type !== 'other');

export function getDebtGroup({ type, source }: Debt) {
  if (type === 'credit') return 'credit';
  if (isAssetBacked(type)) return 'assetBacked';
  return type === 'student' || (type === 'other' && source !== 'manual') ? 'longTerm' : 'other';
}

/**
 * Returns the linked debts that can replace a manual debt, because they may be the same. Two debts
 * from the credit report are never the same, because the report lists each debt once.
 */
export const findReplacements = <Linked extends Debt>(manual: Debt, debts: readonly Linked[]) =>
  debts.filter(
    (debt) =>
      debt.source !== 'manual' &&
      (manual.creditAccountUid == null || debt.creditAccountUid == null) &&
      (debt.type === manual.type || debt.account?.customType === manual.account?.customType),
  );
