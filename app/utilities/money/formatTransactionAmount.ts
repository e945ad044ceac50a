import { formatCurrency, type Shorten } from './formatCurrency';

/**
 * Formats the amount of a transaction. Income has a negative amount and is shown with a plus sign.
 */
export const formatTransactionAmount = ({
  amount,
  shorten,
}: {
  amount: number;
  shorten?: Shorten | null;
}): string => `${amount < 0 ? '+' : ''}${formatCurrency({ amount: Math.abs(amount), shorten })}`;
