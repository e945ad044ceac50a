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
 * Returns the linked debts that may be the same as a manual one. If both appear in the credit
 * report, they are different, because the report lists each debt once.
 */
export const findReplacements = <Linked extends Debt>(manual: Debt, debts: readonly Linked[]) =>
  debts.filter(
    (debt) =>
      debt.source !== 'manual' &&
      (manual.creditAccountUid == null || debt.creditAccountUid == null) &&
      (debt.type === manual.type || debt.account?.customType === manual.account?.customType),
  );
