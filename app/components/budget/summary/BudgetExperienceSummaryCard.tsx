/*
 * Turns a budget fragment into the summary chart: `getSummaryChartData` derives the chart's data
 * from the earnings and the spending, and the budget month supplies the header's label. Without a
 * plan, nothing is rendered.
 */
import { memo } from 'react';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { getSummaryChartData } from '~/models/budget/getSummaryChartData';
import { getPeriodLabel } from '../getPeriodLabel';
import { useBudgetMonth } from '../useBudgetMonth';
import { BudgetSummaryCardFragmentDoc as Document } from './BudgetSummaryCard.generated';
import { SummaryChart } from './SummaryChart';

export function BudgetExperienceSummaryCard({
  fragment,
}: {
  fragment: FragmentType<typeof Document>;
}) {
  const { budgetPlan } = getFragment(Document, fragment);
  const month = useBudgetMonth();
  // Has to stay below `useBudgetMonth`, since hooks must not be skipped on some renders.
  if (!budgetPlan) return null;

  const chart = getSummaryChartData({
    earned: budgetPlan.earningsBudgetItem?.actualAmount ?? 0,
    spent: budgetPlan.amountSpent,
  });
  return <SummaryChart headerLabel={getPeriodLabel(month)} {...chart} />;
}

export const MemoizedBudgetExperienceSummaryCard = memo(BudgetExperienceSummaryCard);
