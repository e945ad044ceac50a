/*
 * Shows the recurring spend per month as a card that opens the detailed expenses page. The
 * headline amount is given by the caller, while the chart and the share of income are both based
 * on the list of months. The chart and the income line each disappear when there is nothing to
 * show for them.
 */
import { Box, CardClickable, Icon, Row, Text } from '~/component-library';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import { getShareOfIncome } from '~/models/spending/getShareOfIncome';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { SpendLegend } from '../page/SpendLegend';
import { getMonthTotal, MonthChart, type MonthSpend } from './MonthChart';

interface Props {
  /**
   * Shown as it is; it is not the sum or the average of the months below.
   */
  totalMonthlySpendCents: number;
  billsSubsSpendByMonth: readonly MonthSpend[];
  /**
   * Compared with the sum of all the months passed in, so both have to cover the same period for
   * the percentage to make sense.
   */
  fiveMonthIncomeCents: number;
}

export function SubsBillsMonthlySpend({
  totalMonthlySpendCents,
  billsSubsSpendByMonth: months,
  fiveMonthIncomeCents,
}: Props) {
  // Adds bills and subscriptions over all months. Two months of 10,000 + 5,000 and 20,000 + 5,000
  // cents give 40,000. An empty list gives 0.
  const spent = months.reduce((sum, month) => sum + getMonthTotal(month), 0);
  // A null share hides the sentence about income. Otherwise it is rounded to a whole percentage,
  // so 12.6 is shown as 13%.
  const share = getShareOfIncome(spent, fiveMonthIncomeCents);
  return (
    <CardClickable
      accessibilityHint="Press to see your recurring expenses by month"
      onPress={() => void navigateHomeStack(Route.HomeStack_RecurringExpenses)}
    >
      <Box p={2.5} gap={2}>
        <Row wrap justifyContent="space-between" gap={1}>
          <Box>
            <Text.ParagraphRegular color="qz-color-text-subtle">
              Recurring Monthly Spend
            </Text.ParagraphRegular>
            <Text.HeadingRegular>
              {formatCurrency({ amount: totalMonthlySpendCents })}
            </Text.HeadingRegular>
          </Box>
          <SpendLegend />
        </Row>
        {months.length > 0 && <MonthChart months={months} />}
        {share !== null && (
          <Row pt={2} gap={1} bt={1} borderColor="qz-color-border-default" alignItems="center">
            <Icon name="helpOutline" color="qz-color-icon-subtle" />
            <Text.ParagraphRegular flex={1} color="qz-color-text-subtle">
              {`Did you know? You are spending ${Math.round(share)}% of your income on subscriptions, bills, and utilities`}
            </Text.ParagraphRegular>
          </Row>
        )}
      </Box>
    </CardClickable>
  );
}
