/*
 * Renders the summary card of the spending overview, with rows for income, total spend and, unless
 * the period is a week, net income. The card does no arithmetic itself: it hands the viewer
 * fragment to useSpendingSummaryCard and places the formatted values, flags and handlers that come
 * back. Total Spend expands into bills and other spending, and these two parts add up to it. Two
 * flags from the hook decide which rows follow.
 */
import { memo } from 'react';
import { Box, Card, ContentRow, ContentRowExpandable, Text } from '~/component-library';
import { BudgetEntryPoint } from '~/models/budget/BudgetEntryPoint';
import { navigateToManageBudget } from '~/navigation/helpers/budget/navigateToManageBudget';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import { toContainedIcon } from '../../toContainedIcon';
import { useSpendingSummaryCard, type SummaryViewer } from './useSpendingSummaryCard';

/**
 * Passes isBudgetSetUp as a fixed false, which holds because the card renders this row only when
 * showStartBudget is true, and the hook requires a missing budget for that. Showing the row under
 * another condition would mean passing the real state.
 */
const StartABudgetRow = () => (
  <ContentRow
    icon={toContainedIcon('budget')}
    label="Start a Budget"
    description="Control your spend"
    value="Begin"
    indicator="chevronRight"
    onPress={() =>
      navigateToManageBudget({
        entryPoint: BudgetEntryPoint.spendingSummary,
        conversionScreen: Route.Home_Spending,
        isBudgetSetUp: false,
        skipEntry: false,
      })
    }
  />
);

const SpendingSummaryDescription = ({ text }: { text: string }) => (
  <Box backgroundColor="qz-color-fill-subtle" pv={1.5} ph={2}>
    <Text.CaptionRegular align="center" color="qz-color-text-subtle">
      {text}
    </Text.CaptionRegular>
  </Box>
);

/** Shows the income, the total spending and the difference between them. */
export const SpendingSummaryCard = memo(function SpendingSummaryCard(props: {
  viewer: SummaryViewer;
}) {
  // For a week, the net income row and its description both disappear, and Total Spend drops its
  // border because no row comes after it. The budget row cannot turn up there either, since
  // showStartBudget requires a monthly period.
  const { isWeeklyTimePeriod, showStartBudget, ...summary } = useSpendingSummaryCard(props.viewer);
  return (
    <Card mh={2} mt={3} mb={2} testID="spending-summary">
      <ContentRow
        border
        icon={toContainedIcon('moneyBag')}
        label="Income"
        value={summary.currentEarnedFormatted}
        indicator="chevronRight"
        onPress={() => void navigateHomeStack(Route.HomeStack_EarningsMetaCategoryV2)}
      />
      <ContentRowExpandable
        border={!isWeeklyTimePeriod}
        icon={toContainedIcon('moneyStack')}
        label="Total Spend"
        value={summary.totalSpendFormatted}
      >
        <Box backgroundColor="qz-color-fill-subtle">
          <ContentRow
            border
            icon="billsUtilities"
            label="Bills & Utilities"
            value={summary.billsUtilitiesSpendFormatted}
            indicator="chevronRight"
            onPress={summary.navigateToBillsAndUtilities}
          />
          <ContentRow
            icon="wallet"
            label="Spending"
            value={summary.discretionarySpendFormatted}
            indicator="chevronRight"
            onPress={() => void navigateHomeStack(Route.HomeStack_SpendingMetaCategoryV2)}
          />
        </Box>
      </ContentRowExpandable>
      {!isWeeklyTimePeriod && (
        <ContentRow
          border={showStartBudget}
          icon={toContainedIcon('circleEqual')}
          label="Net Income"
          value={summary.netIncomeValueConfig}
          indicator={{ name: 'info', color: 'qz-color-icon-subtle' }}
          onPress={summary.onPressNetIncome}
        />
      )}
      {showStartBudget && <StartABudgetRow />}
      {!isWeeklyTimePeriod && summary.netIncomeDescription && (
        <SpendingSummaryDescription text={summary.netIncomeDescription} />
      )}
    </Card>
  );
});
