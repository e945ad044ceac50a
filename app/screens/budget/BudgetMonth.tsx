/*
 * Lays out the budget of one month that has a plan: tiles for spending, bills and earnings, a
 * summary, savings, category budgets and the FAQ. The parts receive the same `viewer` and read
 * their own fragment from it. Which month is shown comes from `useBudgetMonth`, so `viewer` must
 * hold the data of that month.
 */
import { Box, Row } from '~/component-library';
import { PastMonthSavingsTileContainer } from '~/components/budget/savings/PastMonthSavingsTileContainer';
import { ProjectedSavingsTargetTileContainer } from '~/components/budget/savings/ProjectedSavingsTargetTileContainer';
import { MemoizedBudgetExperienceSummaryCard } from '~/components/budget/summary/BudgetExperienceSummaryCard';
import { useBudgetMonth } from '~/components/budget/useBudgetMonth';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { isInThisMonth } from '~/models/budget/budgetPeriods';
import { SavingTargetTileVariablesDebug } from './SavingTargetTileVariablesDebug';
import { BudgetExperienceFAQ } from './BudgetExperienceFAQ';
import { MemoizedCategoryBudgets } from './categories/CategoryBudgets';
import {
  IsInDebugBudgetsUiFragmentFragmentDoc as DebugDocument,
  type SavingsBudgetExperienceContainerQuery,
} from './SavingsBudgetExperienceContainer.generated';
import {
  MemoizedBillsBudgetTile,
  MemoizedEarningsBudgetTile,
  MemoizedSpendingBudgetTile,
} from './tiles/budgetTiles';
import { useSetSavingsTargetStateUserTrait } from './useSetSavingsTargetStateUserTrait';

/**
 * A viewer without the experiment yields `undefined` here, which does not equal the slug, so the
 * debug card stays hidden.
 */
const useIsInDebugBudgetsUI = (viewer: FragmentType<typeof DebugDocument>): boolean =>
  getFragment(DebugDocument, viewer).isInDebugBudgetsUIExperiment?.slug === 'debug-budgets-ui_on';

interface Props {
  /**
   * Null is excluded, so the caller has to handle the loading state before it renders this
   * component.
   */
  viewer: NonNullable<SavingsBudgetExperienceContainerQuery['viewer']>;
}

export function BudgetMonth({ viewer }: Props) {
  const isShowingCurrentMonth = isInThisMonth(useBudgetMonth().interval.start);
  // The loose comparison covers null and a missing plan. A target of 0 still counts as a target,
  // so its tile is shown; a truthiness check would hide it.
  const hasSavingsTarget = viewer.budgetExperienceBudgetPlan?.savings_target != null;
  const isDebugging = useIsInDebugBudgetsUI(viewer);
  // The current month gets a projection, because it can still change, and other months get the
  // tile for past results.
  const SavingsTile = isShowingCurrentMonth
    ? ProjectedSavingsTargetTileContainer
    : PastMonthSavingsTileContainer;

  useSetSavingsTargetStateUserTrait({ viewer, isShowingCurrentMonth, hasSavingsTarget });

  return (
    <>
      <Box gap={2}>
        <MemoizedSpendingBudgetTile fragment={viewer} />
        <Row gap={2}>
          <MemoizedBillsBudgetTile fragment={viewer} />
          <MemoizedEarningsBudgetTile fragment={viewer} />
        </Row>
        <MemoizedBudgetExperienceSummaryCard fragment={viewer} />
      </Box>
      {hasSavingsTarget && <SavingsTile fragment={viewer} />}
      {isDebugging && <SavingTargetTileVariablesDebug fragment={viewer} />}
      <MemoizedCategoryBudgets fragment={viewer} />
      <BudgetExperienceFAQ showSavingsTarget={hasSavingsTarget} />
    </>
  );
}
