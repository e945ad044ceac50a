/*
 * Connects the spending, bills and earnings tiles to their GraphQL fragments. Each component
 * unmasks its fragment, turns one budget item into tile amounts through `useLine`, and supplies
 * the label, the icon and the screen to open. `memo` skips a render while the fragment reference
 * is unchanged, but a new value from a hook inside, such as the budget month, still renders the
 * tile.
 */
import { memo } from 'react';
import { useBudgetMonth } from '~/components/budget/useBudgetMonth';
import { useNavigateToTransactionCategoryScreen } from '~/components/categories/useNavigateToTransactionCategoryScreen';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { BudgetTileLabel } from '~/models/budget/budgetConstants';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import { BudgetTile } from './BudgetTile';
import {
  BillsUtilitiesTileFragmentDoc as Bills,
  EarningsTileFragmentDoc as Earnings,
  SpendingTileFragmentDoc as Spending,
} from './budgetTiles.generated';

/**
 * Accepts a missing item as well as missing amounts, so callers can pass the result of an optional
 * chain directly.
 */
type Line = { actualAmount: number | null; targetAmount: number | null } | null | undefined;

/**
 * This is a hook, because it calls `useBudgetMonth`, so each tile must call it on every render and
 * never behind a condition. Missing values become 0: a viewer without a plan gets a tile with 0
 * used of 0.
 */
const useLine = (line: Line) => ({
  amount: line?.actualAmount ?? 0,
  totalAmount: line?.targetAmount ?? 0,
  selectedTimePeriod: useBudgetMonth(),
});

export const MemoizedSpendingBudgetTile = memo(function SpendingBudgetTile(props: {
  fragment: FragmentType<typeof Spending>;
}) {
  const { budgetPlan } = getFragment(Spending, props.fragment);
  return (
    <BudgetTile
      {...useLine(budgetPlan?.discretionarySpendBudgetItem)}
      label={BudgetTileLabel.SPENDING}
      icon="wallet"
      fullWidth
      navigateToCategoryScreen={() =>
        void navigateHomeStack(Route.HomeStack_SpendingMetaCategoryV2)
      }
    />
  );
});

export const MemoizedBillsBudgetTile = memo(function BillsBudgetTile(props: {
  fragment: FragmentType<typeof Bills>;
}) {
  // The bills tile opens an ordinary transaction category, so its fragment also carries that
  // category. The other two tiles go to fixed routes.
  const { budgetPlan, billsUtilitiesTransactionCategory: category } = getFragment(
    Bills,
    props.fragment,
  );
  // Runs even when the category is missing, since a hook may not be skipped; its fields are then
  // undefined.
  const { navigateToCategory } = useNavigateToTransactionCategoryScreen({
    transactionCategoryId: category?.id,
    title: category?.label,
    iconKey: category?.iconKey,
    colors: category?.colors,
  });
  return (
    <BudgetTile
      {...useLine(budgetPlan?.billsAndUtilitiesBudgetItem)}
      label={BudgetTileLabel.BILLS}
      icon="billsUtilities"
      navigateToCategoryScreen={navigateToCategory}
    />
  );
});

export const MemoizedEarningsBudgetTile = memo(function EarningsBudgetTile(props: {
  fragment: FragmentType<typeof Earnings>;
}) {
  const { budgetPlan } = getFragment(Earnings, props.fragment);
  return (
    <BudgetTile
      {...useLine(budgetPlan?.earningsBudgetItem)}
      label={BudgetTileLabel.EARNINGS}
      icon="moneyBag"
      navigateToCategoryScreen={() =>
        void navigateHomeStack(Route.HomeStack_EarningsMetaCategoryV2)
      }
    />
  );
});
