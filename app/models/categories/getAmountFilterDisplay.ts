/*
 * Describes an amount filter, given in cents, in a few characters.
 */
import { formatCurrency } from '~/utilities/money/formatCurrency';

type Bounds = Partial<Record<'eqAmount' | 'gteAmount' | 'ltAmount', number | null>>;

const money = (amount: number) => formatCurrency({ amount });

export function getAmountFilterDisplay({
  amountFilter,
}: {
  amountFilter?: Bounds | undefined;
}): string {
  // An exact amount wins over the bounds. Comparing with `null` lets a bound of 0 count as set.
  const { eqAmount, gteAmount, ltAmount } = amountFilter ?? {};
  if (eqAmount != null) return money(eqAmount);
  if (ltAmount != null) return `${money(gteAmount ?? 0)} - ${money(ltAmount)}`;
  return gteAmount == null ? 'All' : `${money(gteAmount)}+`;
}
