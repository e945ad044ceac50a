/*
 * Shows the savings tile for a past month. A hook reads the month's earnings, spending and target
 * from the fragment, derives the savings and passes finished texts, a color and chart data to the
 * shared `SavingsTile`. Nothing is projected here, so there is no chip and no modal.
 */
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import {
  getPastMonthSavingsTileBodyText,
  getPastMonthSavingsTileTitleText,
} from '~/models/budget/pastMonthSavings';
import { getSavingsTargetTileValueColor } from '~/models/budget/savingsProjection';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { SavingsTile } from './SavingsTile';
import {
  PastMonthSavingsTileFragmentFragmentDoc as Document,
  type PastMonthSavingsTileFragmentFragment as Viewer,
} from './savingsTiles.generated';
import { useSavingsTileChartProps } from './useSavingsTargetTile';

function usePastMonthSavingsTile({ budgetPlan }: Pick<Viewer, 'budgetPlan'>) {
  // Missing amounts count as 0, so without a budget plan both the savings and the target are 0.
  const month = {
    amountEarned: budgetPlan?.earningsBudgetItem?.actualAmount ?? 0,
    amountSpent: budgetPlan?.amountSpent ?? 0,
    savingsTarget: budgetPlan?.savings_target ?? 0,
  };
  // Negative if more was spent than earned: 300,000 earned and 350,000 spent give -50,000.
  const savings = month.amountEarned - month.amountSpent;
  const { savingsTarget } = month;
  return {
    isCurrentMonth: false,
    savingsValue: formatWholeAmount(savings),
    savingsValueColor: getSavingsTargetTileValueColor(savings),
    savingsTarget: formatWholeAmount(savingsTarget),
    titleText: getPastMonthSavingsTileTitleText(month),
    bodyText: getPastMonthSavingsTileBodyText(month),
    chartProps: useSavingsTileChartProps({ savings, savingsTarget, isCurrentMonth: false }),
    chipProps: null,
  } as const;
}

export const PastMonthSavingsTileContainer = ({
  fragment,
}: {
  fragment: FragmentType<typeof Document>;
}) => <SavingsTile {...usePastMonthSavingsTile(getFragment(Document, fragment))} />;
