/*
 * Draws one day of the calendar month. useDay works out the day's items, totals and colors from
 * the month's charges. A day without items is a plain box with its number; other days can be
 * pressed, show badges and totals, and open a sheet with the day's charges.
 */
import type { DateTime } from 'luxon';
import { Box, Pressable, Text } from '~/component-library';
import type { BillCardLogoViewer } from '~/components/recurring/BillCardBadgeLogo';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { readSubscription } from '../page/readSubscription';
import { getCalendarDayAccessibilityLabel } from '../upcoming/strip/getCalendarDayAccessibilityLabel';
import { DayBadges } from './DayBadges';
import { DayTotal } from './DayTotal';
import type { CalendarChargeFragment } from './RecurringCalendarMonitored.generated';
import { useDay } from './useDay';

interface Props {
  viewer: BillCardLogoViewer;
  day: DateTime;
  monthStart: DateTime;
  subscriptionCalendarItems: readonly CalendarChargeFragment[];
}

export function CalendarDay({ viewer, day, monthStart, subscriptionCalendarItems }: Props) {
  // The rest, look, holds the colors of the cell and of the number.
  const { date, items, isToday, isFuture, chargeTotals, payrollTotals, ...look } = useDay(
    day,
    monthStart,
    subscriptionCalendarItems,
  );
  // Compares with 0 instead of testing for a positive number, so a negative payroll total counts
  // as a payday too.
  const isPayday = payrollTotals !== 0;
  // Shared by the plain box and the pressable one, so that days with and without charges line up.
  const cell = {
    flex: 1,
    pv: 0.25,
    ph: 0.125,
    bl: 0.5,
    bt: 0.5,
    borderColor: 'qz-color-border-default',
    backgroundColor: look.cellColor,
  } as const;
  const number = (
    <Text.LabelSmall
      mv={0.5}
      align="center"
      weight={isToday ? 'demibold' : 'regular'}
      color={look.numberColor}
    >
      {day.day}
    </Text.LabelSmall>
  );
  if (items.length === 0) return <Box {...cell}>{number}</Box>;

  // The sheet receives the charge total alone, and learns of payroll through isPayday. With
  // charges of 91,500 cents and no payroll, it gets 91,500 and false.
  const open = (): void =>
    void openModal(Route.AppModal_RecurringCalendarDetailView, {
      viewer,
      calendarItems: items,
      date,
      totalBillAmount: chargeTotals,
      isPayday,
    });
  // Only the spoken label needs subscriptions that went through readSubscription. The sheet gets
  // the unread items, because it calls readSubscription itself.
  const spoken = items.map((item) => ({
    ...item,
    subscription: readSubscription(item.subscription),
  }));
  // A day can show both totals, one, or neither: a total of 0 is left out, while the badges still
  // appear.
  return (
    <Pressable
      {...cell}
      accessibilityRole="button"
      accessibilityLabel={getCalendarDayAccessibilityLabel({
        isToday,
        isPayday,
        date: day,
        items: spoken,
      })}
      onPress={open}
    >
      {number}
      <Box flexGrow={1} gap={0.25}>
        <DayBadges items={items} hasPayroll={isPayday} />
        {chargeTotals !== 0 && (
          <DayTotal total={chargeTotals} totalType="charge" isFuture={isFuture} />
        )}
        {isPayday && <DayTotal total={payrollTotals} totalType="payroll" isFuture={isFuture} />}
      </Box>
    </Pressable>
  );
}
