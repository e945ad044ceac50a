/*
 * Builds the rows of the category list from the categories with spending and those without. Bills
 * are removed before the list is sorted and cut, so a hidden bills category does not take up one
 * of the top places. The share of each row comes from the percentage that matches the
 * `includeBills` choice.
 */
import { isBills } from './categoryShares';

export const TOP_CATEGORIES = 5;

interface Entry<Category> {
  transactionCategory: Category;
  amount: number;
  percentSpend: number;
  percentSpendExcludingBills: number;
}

interface Options<Category> {
  entries: readonly Entry<Category>[];
  /**
   * All categories, not only those in `entries`, because the screen also lists categories in which
   * nothing was spent.
   */
  categories: readonly (Category & { includeInSpending: boolean; categoryType: string })[];
  includeBills: boolean;
  showAll: boolean;
}

/**
 * An amount above 0 whose share is given as 0 is shown as `< 1`, so that it does not look unspent.
 * A negative share, such as -4, becomes 0.
 */
const toShownPercent = (percent: number, amount: number): number | '< 1' =>
  percent === 0 && amount > 0 ? '< 1' : Math.max(0, percent);

/** Returns the rows of the category list, starting with the highest spending. */
export function getCategoryRollups<Category extends { id: string; iconKey: string }>({
  entries,
  categories,
  includeBills,
  showAll,
}: Options<Category>) {
  // Keeps a category from being listed twice, once with its amount and once with 0.
  const spentIn = new Set(entries.map(({ transactionCategory }) => transactionCategory.id));
  const unused = categories
    .filter(
      (category) => category.includeInSpending || category.categoryType === 'no_category_type',
    )
    .filter(({ id }) => !spentIn.has(id))
    .map((transactionCategory): Entry<Category> => ({
      transactionCategory,
      amount: 0,
      percentSpend: 0,
      percentSpendExcludingBills: 0,
    }));
  // The new array protects the caller's `entries` from being sorted in place. An entry with a
  // negative amount ends up below the unused categories, whose amount is 0.
  return [...entries, ...unused]
    .filter((entry) => includeBills || !isBills(entry))
    .sort((a, b) => b.amount - a.amount)
    .slice(0, showAll ? undefined : TOP_CATEGORIES)
    .map(({ transactionCategory, amount, ...shares }) => ({
      transactionCategory,
      amount,
      percentSpend: toShownPercent(
        includeBills ? shares.percentSpend : shares.percentSpendExcludingBills,
        amount,
      ),
    }));
}
