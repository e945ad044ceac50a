/*
 * Renders the strip below the month grid that sums up one month's recurring charges, with a column
 * for each bucket that has any. The month offset becomes a first and last date, the calendar items
 * are flattened for `getRecurringRoundup`, and the groups it returns become labels and amounts.
 * The items come from the parent, so the footer sends no query of its own.
 */
import { Box, SafeAreaBox, Text } from '~/component-library';
import { getLabelForRecurringBucket } from '~/models/recurring/getLabelForRecurringBucket';
import { getRecurringRoundup } from '~/models/recurring/getRecurringRoundup';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { getMonthStart } from './getCalendarData';
import type { CalendarChargeFragment } from './RecurringCalendarMonitored.generated';

interface Props {
  /** The number of months after the current one. Negative for past months. */
  month: number;
  /**
   * `RecurringCalendar` passes the same list to the grid, with refunds already left out.
   */
  subscriptionCalendarItems: readonly CalendarChargeFragment[];
}

export function CalendarFooter({ month, subscriptionCalendarItems }: Props) {
  const start = getMonthStart(month);
  // Lifts two subscription fields to the top level of each item. The range covers whole months:
  // with `month` 1 in mid-January, it runs from February 1 to the last day of February.
  const { groups } = getRecurringRoundup(
    subscriptionCalendarItems.map(({ subscription, ...item }) => ({
      ...item,
      isIncome: subscription.isIncome,
      serviceType: subscription.service_type,
    })),
    start.toISODate()!,
    start.endOf('month').toISODate()!,
  );
  // Leaves out credit card payments and transfers, because they only move money between the user's
  // own accounts.
  const shown = [groups.bill, groups.subscription, groups.other].filter(
    (group) => group.recurringCount > 0,
  );

  // A tilde marks totals that are estimates.
  return (
    <SafeAreaBox
      edges={['bottom']}
      flexDirection="row"
      minHeight={60}
      ph={1}
      pt={2}
      pb={2}
      bt={2}
      borderColor="qz-color-border-bold"
      backgroundColor="qz-color-surface-default"
    >
      {shown.map(
        ({
          recurringBucket: bucket,
          recurringCount,
          recurringAmountTotal: amount,
          isAmountTotalAnEstimate,
        }) => (
          <Box key={bucket} accessible flex={1} alignItems="center" gap={0.5}>
            <Text.CaptionRegular align="center" color="qz-color-text-subtle">
              {getLabelForRecurringBucket(recurringCount, bucket)}
            </Text.CaptionRegular>
            <Text.HeadingXXSmall>
              {`${isAmountTotalAnEstimate ? '~ ' : ''}${formatWholeAmount(amount)}`}
            </Text.HeadingXXSmall>
          </Box>
        ),
      )}
    </SafeAreaBox>
  );
}
