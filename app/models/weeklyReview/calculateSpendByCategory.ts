/*
 * Ranks the categories by amount and gives the top ones their share of all spending, including the
 * categories that are cut off.
 */
import { calculateTotalSpend, shareOf, TOP_COUNT } from './spending';

interface CategoryEntry {
  transactionCategory: { id: string; label: string };
  amount: number;
}

export function calculateSpendByCategory<Entry extends CategoryEntry>(
  entries: readonly Entry[],
  counted: readonly { node: { category: { id: string } | null } }[],
) {
  const total = calculateTotalSpend(entries);
  const categories = [...entries]
    .sort(
      (a, b) =>
        b.amount - a.amount ||
        a.transactionCategory.label.localeCompare(b.transactionCategory.label),
    )
    .slice(0, TOP_COUNT)
    .map((entry) => ({ ...entry, share: shareOf(entry.amount, total) }));
  const [top] = categories;
  // Undefined if there are no entries. The count comes from `counted`, where transactions without
  // a category never match.
  const topCategory = top && {
    name: top.transactionCategory.label,
    amount: top.amount,
    transactionCount: counted.filter(({ node }) => node.category?.id === top.transactionCategory.id)
      .length,
  };
  return { categories, topCategory };
}
