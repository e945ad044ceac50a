import { formatCurrency } from '~/utilities/money/formatCurrency';
import { formattedCurrencyToCents } from '~/utilities/money/formattedCurrencyToCents';

/**
 * A part of a split transaction. The first part gets what remains of the total after all other
 * parts.
 */
export interface SplitRow {
  /** In dollars, never negative. */
  amount?: string | null | undefined;
  percentage: string;
}

/**
 * Divides an amount in cents into equal parts. If cents are left over, the first parts get one more
 * each.
 */
function* getEqualSplitAmounts(total: number, count: number): Generator<number, void> {
  if (count === 0) {
    yield 0;
    return;
  }
  const share = Math.floor(total / count);
  const left = total % count;
  for (let row = 0; row < count; row += 1) yield share + (row < left ? 1 : 0);
}

const formatEditAmount = (cents: number): string =>
  formatCurrency({ amount: Math.abs(cents) }).replace('$', '');

function getRemainderAmount(rows: readonly SplitRow[], parentAmount: number): string {
  const taken = rows
    .slice(1)
    .reduce((sum, { amount }) => sum + (formattedCurrencyToCents(amount ?? '') ?? 0), 0);
  return formatEditAmount(Math.max(0, Math.abs(parentAmount) - taken));
}

function getRemainderPercentage(rows: readonly SplitRow[]): string {
  const taken = rows.slice(1).reduce((sum, { percentage }) => sum + (Number(percentage) || 0), 0);
  // Rounds the result, because `100 - (33.3 + 33.3)` is 33.400000000000006.
  return String(Math.max(0, Number((100 - taken).toFixed(8))));
}

/** Adds missing decimals to a typed amount. For example, `12.5` becomes `12.50`. */
function reformatAmount(amount: string | null | undefined): string {
  if (amount == null) return '0.00';
  const [whole = '', decimals = ''] = amount.split('.');
  if (decimals === '') return `${whole || '0'}.00`;
  return decimals.length === 1 ? `${whole}.${decimals}0` : amount;
}

function getPercentage(amount: string, parentAmount: number): string {
  const cents = formattedCurrencyToCents(amount);
  if (cents === null || parentAmount === 0) return '0';
  return String(Math.abs(Math.round((cents * 100) / parentAmount)));
}

function recalculateSplitPercentages<Row extends SplitRow>(
  rows: readonly Row[],
  parentAmount: number,
): Row[] {
  return rows.map((row) => {
    const amount = reformatAmount(row.amount);
    return { ...row, amount, percentage: getPercentage(amount, parentAmount) };
  });
}

/**
 * Functions for splitting a transaction. Amounts are in cents if they are numbers, and in dollars
 * if they are text.
 */
export const splitTransactionUtils = {
  getEqualSplitAmounts,
  getRemainderAmount,
  getRemainderPercentage,
  recalculateSplitPercentages,
  reformatAmount,
  formatEditAmount,
};
