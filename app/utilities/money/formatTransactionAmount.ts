import { formatCurrency, type Shorten } from './formatCurrency';

/** Money that comes in has a negative amount and is shown with a plus sign. */
export const formatTransactionAmount = ({
  amount,
  shorten,
}: {
  amount: number;
  shorten?: Shorten | null;
}): string => `${amount < 0 ? '+' : ''}${formatCurrency({ amount: Math.abs(amount), shorten })}`;
