/**
 * Recognizes the meta categories that stand for spending; a missing value does not match.
 */
const SPENDING = ['spent', 'spentExcludeBillsAndUtilities', 'spentExcludeSubscriptions'];

export const isSpendingMetaCategory = (value: string | null | undefined): boolean =>
  SPENDING.includes(value ?? '');
