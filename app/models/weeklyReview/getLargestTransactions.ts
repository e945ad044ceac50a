/*
 * Picks the largest transactions, with ties in order of merchant name, and calculates their share
 * of the spending in the whole list.
 */
import {
  calculateTotalSpend,
  merchantNameOf,
  type NamedSpend,
  shareOf,
  TOP_COUNT,
} from './spending';

export function getLargestTransactions<Spend extends NamedSpend>(transactions: readonly Spend[]) {
  const largest = [...transactions]
    .sort((a, b) => b.amount - a.amount || merchantNameOf(a).localeCompare(merchantNameOf(b)))
    .slice(0, TOP_COUNT);
  return {
    largest,
    share: shareOf(calculateTotalSpend(largest), calculateTotalSpend(transactions)),
  };
}
