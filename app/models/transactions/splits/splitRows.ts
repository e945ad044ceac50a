import type { SplitStatus, TransactionSplitInput } from '~/graphql/schema.generated';
import { formattedCurrencyToCents } from '~/utilities/money/formattedCurrencyToCents';
import { splitTransactionUtils } from '../splitTransactionUtils';
import type { EditedSplit, SplitParent } from './EditedSplit';

const {
  formatEditAmount,
  getEqualSplitAmounts,
  getRemainderAmount,
  getRemainderPercentage,
  recalculateSplitPercentages,
  reformatAmount,
} = splitTransactionUtils;

/**
 * Returns a new row with the details of the whole transaction. Reports ignore a whole
 * reimbursement, but count its parts, so that they lower the spending in their categories.
 */
export function createSplitRow({
  category,
  note,
  shortName,
  ignoredFrom,
}: SplitParent): EditedSplit {
  const isReimbursement = ignoredFrom === 'everything' && category?.iconKey === 'reimbursement';
  return {
    amount: '',
    percentage: '0',
    category,
    note,
    shortName,
    ignoredFrom: isReimbursement ? null : ignoredFrom,
  };
}

/**
 * Completes a typed amount such as `12.5` or `.5`, which `formattedCurrencyToCents` could not read.
 */
export const completeAmount = (amount: string | null): string | null =>
  amount ? reformatAmount(amount.startsWith('.') ? `0${amount}` : amount) : amount;

const completeAmounts = (rows: readonly EditedSplit[]): EditedSplit[] =>
  rows.map((row) => ({ ...row, amount: completeAmount(row.amount) }));

export const toCents = (amount: string | null): number | null =>
  formattedCurrencyToCents(completeAmount(amount) ?? '');

const getPercentageOf = (cents: number, total: number): string =>
  String(total === 0 ? 0 : Math.round(Math.abs(cents / total) * 100));

/** Converts a typed percentage of the total to dollars. */
export function getShareOf(percentage: string, total: number): string {
  const hundredths = Math.round((Number(percentage) || 0) * 100);
  return formatEditAmount(Math.round((Math.abs(total) * hundredths) / 10_000));
}

interface Rows {
  editedSplitTransactions: readonly EditedSplit[];
  parentTransaction: SplitParent;
}

export function splitTransactionsEqually({
  splits,
  increment = 0,
  parentTransaction,
}: {
  splits: readonly EditedSplit[];
  increment?: 1 | 0 | -1;
  parentTransaction: SplitParent;
}): EditedSplit[] {
  const total = Math.abs(parentTransaction.amount);
  return [...getEqualSplitAmounts(total, splits.length + increment)].map((share, index) => ({
    ...createSplitRow(parentTransaction),
    ...splits[index],
    amount: formatEditAmount(share),
    percentage: getPercentageOf(share, total),
  }));
}

/**
 * For each way of splitting, a function that recalculates the rows when the user chooses that way.
 */
export const splitStatusToRecalculationFunction: Record<
  SplitStatus,
  (rows: Rows) => EditedSplit[]
> = {
  child_percent: ({ editedSplitTransactions, parentTransaction }) =>
    recalculateSplitPercentages(completeAmounts(editedSplitTransactions), parentTransaction.amount),
  child_equal: ({ editedSplitTransactions: splits, parentTransaction }) =>
    splitTransactionsEqually({ splits, parentTransaction }),
  child: ({ editedSplitTransactions }) => [...editedSplitTransactions],
};

/** Gives the first row what remains of the total after all other rows. */
export function withRemainder(rows: readonly EditedSplit[], parentAmount: number): EditedSplit[] {
  const remainder = {
    amount: getRemainderAmount(completeAmounts(rows), parentAmount),
    percentage: getRemainderPercentage(rows),
  };
  return rows.map((row, index) => (index === 0 ? { ...row, ...remainder } : row));
}

export const removeSplitRowForPercentAndChildSplitType = ({
  editedSplitTransactions: rows,
  index,
  parentTransactionAmount,
}: {
  editedSplitTransactions: readonly EditedSplit[];
  index: number;
  parentTransactionAmount: number;
}): EditedSplit[] =>
  index === 0
    ? [...rows]
    : withRemainder(
        rows.filter((_, at) => at !== index),
        parentTransactionAmount,
      );

export const areAnySplitsZero = (rows: readonly EditedSplit[], isEmptyZero = false): boolean =>
  rows.some(({ amount }) => (amount ? toCents(amount) === 0 : isEmptyZero));

/** Returns whether the amounts of all rows add up to the total or less. */
export const isAnyRemainderLeft = (rows: readonly EditedSplit[], total: number): boolean =>
  Math.abs(rows.reduce((sum, { amount }) => sum + (toCents(amount) ?? 0), 0)) <= Math.abs(total);

/** Returns the rows of a stored split, or a single row for a new split. */
export function getInitialSplits(parentTransaction: SplitParent): EditedSplit[] {
  const { splitTransactions: parts, amount: total } = parentTransaction;
  if (parts.length === 0)
    return splitTransactionsEqually({ splits: [], increment: 1, parentTransaction });
  const rows = parts.map(({ id, amount, category, note, shortName, ignoredFrom }) => ({
    id,
    category,
    note,
    shortName,
    ignoredFrom,
    amount: formatEditAmount(amount),
    percentage: getPercentageOf(amount, total),
  }));
  return withRemainder(rows, total);
}

/**
 * Converts rows to the input of the API. Typed amounts are never negative, so they get the sign of
 * the whole transaction.
 */
export const toSplitInputs = (
  rows: readonly EditedSplit[],
  parentAmount: number,
): TransactionSplitInput[] =>
  rows.map(({ id, amount, note, category, ignoredFrom, shortName }) => ({
    id,
    amount: (toCents(amount) ?? 0) * (parentAmount > 0 ? 1 : -1),
    note,
    transactionCategoryNodeId: category?.id,
    ignoredFrom,
    customName: shortName,
  }));
