/*
 * Shows the spending of the current month as a dashboard card with a header, a chart and a footer.
 * Missing data ends the render early with an empty graph; otherwise one call to getChartData
 * supplies the totals for the rest. A cohort on the viewer then switches the header, chart, info
 * button, footer and press target together between the standard card and one that compares
 * spending with a limit.
 */
import { memo } from 'react';
import { Card, Icon, Pressable } from '~/component-library';
import type { ChartCardProps } from '~/components/dashboard/cardTypes';
import { ChartCardHeader } from '~/components/dashboard/chartCard/ChartCardHeader';
import { CARD_CONTENT_HEIGHT } from '~/components/dashboard/chartCard/chartCardSizes';
import { CurrentSpendGraphEmpty } from '~/components/dashboard/chartCard/CurrentSpendGraphEmpty';
import { SwipeyCardsFooter } from '~/components/dashboard/chartCard/SwipeyCardsFooter';
import { useCardPartHeight } from '~/components/dashboard/chartCard/useCardPartHeight';
import { useMissingSpending } from '~/components/spending/useMissingSpending';
import { getFragment } from '~/graphql/getFragment';
import { getSpendState } from '~/models/dashboard/currentSpend';
import { getChartData } from '~/models/spending/getChartData';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { CurrentSpendCard_ViewerFragmentDoc } from './CurrentSpendCard.generated';
import { CurrentSpendFooter } from './CurrentSpendFooter';
import { CurrentSpendFooterExperiment } from './CurrentSpendFooterExperiment';
import { handleCurrentSpendPress } from './handleCurrentSpendPress';
import { IncomeLimitInfoButton } from './IncomeLimitInfoButton';
import { MonthlySpendChart, MonthlySpendChartExperiment } from './MonthlySpendChart';

/**
 * Returns an info button to place outside the pressable part of the card, because a button cannot
 * contain another button.
 */
const getIncomeLimitIcon = (showIncomeLimitExperiment: boolean, hasBudgetPlan: boolean) =>
  showIncomeLimitExperiment && <IncomeLimitInfoButton hasBudgetPlan={hasBudgetPlan} />;

export const CurrentSpendCard = memo(function CurrentSpendCard(props: ChartCardProps) {
  const viewer = getFragment(CurrentSpendCard_ViewerFragmentDoc, props.viewer);
  // These hooks must stay above the early return below, because React needs the same hooks in the
  // same order on every render.
  const missing = useMissingSpending(viewer);
  const contentSize = useCardPartHeight(CARD_CONTENT_HEIGHT);
  // The value also carries the reason: 'bank' selects the variant of the empty graph for a missing
  // master account.
  if (missing) {
    return <Card slot={<CurrentSpendGraphEmpty isNoMasterAccount={missing === 'bank'} />} />;
  }

  const data = getChartData({ fragment: viewer });
  const { currentTotal, hasBudgetPlan } = data;
  const { icon, message } = getSpendState(currentTotal, data.previousCompareTotal);
  // Pass this flag to the press handler as well as to the visible parts, or a tap opens a screen
  // that does not fit the comparison on the card.
  const showIncomeLimitExperiment =
    viewer.incomeLimitOnDashboardCohort.slug === 'income-limit-on-dashboard-spending-card_on';
  // Only null or undefined falls back to the median, so custom earnings of 0 remain 0.
  const income = viewer.attributes.customEarningsCents ?? data.medianMonthlyIncome;
  // A budget plan takes precedence over income. With a budget of 300,000 and a current total of
  // 320,000, the footer gets 300,000 - 320,000 = -20,000 and reports the user as over budget.
  const limit = hasBudgetPlan
    ? { amount: data.budgetAmount, label: 'Budget' }
    : { amount: income, label: 'Avg Income' };

  // In the experiment, the chart gets the limit itself and the footer gets the limit minus the
  // current total, so both describe the same comparison. The standard chart and footer are not
  // given the limit.
  return (
    <Card>
      <Pressable
        {...contentSize}
        accessibilityRole="button"
        onPress={() => handleCurrentSpendPress({ showIncomeLimitExperiment, hasBudgetPlan })}
      >
        <ChartCardHeader
          label="Current spend this month"
          amount={formatWholeAmount(currentTotal)}
          icon={<Icon {...icon} />}
          subText={message}
          hideRightContent={showIncomeLimitExperiment}
          isIncomeLimitExperiment={showIncomeLimitExperiment}
        />
        {showIncomeLimitExperiment ? (
          <MonthlySpendChartExperiment data={data} limit={limit} />
        ) : (
          <MonthlySpendChart data={data} />
        )}
      </Pressable>
      {getIncomeLimitIcon(showIncomeLimitExperiment, hasBudgetPlan)}
      <SwipeyCardsFooter>
        {showIncomeLimitExperiment ? (
          <CurrentSpendFooterExperiment
            hasBudgetPlan={hasBudgetPlan}
            overUnderLimitAmount={limit.amount - currentTotal}
          />
        ) : (
          <CurrentSpendFooter viewer={viewer} />
        )}
      </SwipeyCardsFooter>
    </Card>
  );
});
