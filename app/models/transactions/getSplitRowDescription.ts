/*
 * Words the label of a split transaction, such as `$20.00 split into 2`.
 */
import { formatCurrency } from '~/utilities/money/formatCurrency';

interface Options {
  splitCount: number;
  /** In cents. */
  totalAmount?: number | null | undefined;
}

export function getSplitRowDescription({ splitCount, totalAmount }: Options): string | null {
  if (splitCount < 0) throw new Error('splitCount must be greater than or equal to 0');
  // A single part is no split. A total of 0 still gets a label.
  if (splitCount <= 1 || totalAmount == null) return null;
  return `${formatCurrency({ amount: totalAmount })} split into ${splitCount}`;
}
