/*
 * Shows a bar chart of monthly spending with the total and the transactions of one selected month.
 * Pressing a bar stores its month in `pressed`, from which `shown` is derived; `shown` then drives
 * the heading, the highlighted bar and the query in `MonthExpenses`. The chart's totals come from
 * the monthly query, while the transactions below are loaded separately for each month.
 */
import { useMemo, useState } from 'react';
import { Box, Link, Row, ScreenLoader, ScrollBox, Text } from '~/component-library';
import type { BarChartData } from '~/components/barChart/BarChartData';
import { useQuery } from '~/graphql/useQuery';
import { formatDate } from '~/utilities/dates/formatDate';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { formatScaledAmount } from '~/utilities/money/formatScaledAmount';
import { getFiveMonths } from '../page/getFiveMonths';
import { SPEND_SERIES, SpendLegend } from '../page/SpendLegend';
import { MonthExpenses } from './MonthExpenses';
import { openIncorrectDataAlertModal } from './openIncorrectDataAlertModal';
import { RecurringExpensesByMonthDocument } from './RecurringExpenses.generated';
import { RecurringExpensesBarChart } from './RecurringExpensesBarChart';

const BAR_WIDTH = 32;

/** Shows the cost of subscriptions and bills in each of the last five months. */
export function RecurringExpensesScreen() {
  const [{ data }] = useQuery({
    query: RecurringExpensesByMonthDocument,
    variables: getFiveMonths(),
    isEssential: true,
  });
  // Holds the month's string rather than its entry, so the selection survives a refetch that
  // replaces the objects.
  const [pressed, setPressed] = useState<string>();
  const months = data?.viewer?.monthlyBillsSubscriptionsSpending;
  // Falls back to the last entry before any press, or when the pressed month is no longer in the
  // data. An empty list leaves `shown` undefined, which keeps the loader on screen.
  const shown = months?.find(({ month }) => month === pressed) ?? months?.at(-1);

  // Each series has one value per month, in the order of `labels`, and `onPressTouches` follows
  // the same order, so an index means the same month throughout. `shown` is itself an element of
  // `months`, which is why the identity check finds it: with five months and no press,
  // `activeIndexes` is `[4]`. Memoizing keeps the memoized chart from redrawing when neither input
  // changed.
  const chart = useMemo(
    (): BarChartData | undefined =>
      months && {
        labels: months.map(({ month }) => formatDate(month, 'MMM')),
        datasets: SPEND_SERIES.map(({ key, color }, position) => ({
          key,
          color,
          width: BAR_WIDTH,
          data: months.map((entry) => ({
            value: entry[key],
            // Only the upper bar of a column has a label, with the column's total.
            outerLabel:
              position === 0 ? formatScaledAmount(entry.bills + entry.subscriptions) : undefined,
          })),
        })),
        activeIndexes: [months.findIndex((entry) => entry === shown)],
        onPressTouches: months.map((entry) => () => setPressed(entry.month)),
      },
    [months, shown],
  );

  return (
    <Box flex={1} backgroundColor="qz-color-surface-default">
      {shown && chart ? (
        <ScrollBox>
          <Row wrap p={2.5} gap={1} alignItems="center" justifyContent="space-between">
            <Box accessible>
              <Text.ParagraphRegular color="qz-color-text-subtle">
                {`Charged in ${formatDate(shown.month, 'MMMM', 'MMMM yyyy')}`}
              </Text.ParagraphRegular>
              <Text.HeadingLarge testID="expenses_total">
                {formatCurrency({ amount: shown.bills + shown.subscriptions })}
              </Text.HeadingLarge>
            </Box>
            <SpendLegend />
          </Row>
          <RecurringExpensesBarChart data={chart} chartLabel="Last 5 months" />
          <Box mt={3}>
            <MonthExpenses month={shown.month} />
          </Box>
          <Row pt={3} pb={6} justifyContent="center">
            <Link label="Something missing?" onPress={openIncorrectDataAlertModal} />
          </Row>
        </ScrollBox>
      ) : (
        <ScreenLoader loading />
      )}
    </Box>
  );
}
