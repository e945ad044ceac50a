/*
 * Holds the selected month and builds the screen around it. The month determines the query's date
 * range, the grid's days and the header's title, while the header's buttons change it. Each change
 * therefore runs through the query again, and the loader replaces the grid and the footer until
 * there is data.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { Box, Row, ScreenLoader, Text } from '~/component-library';
import { createCalendarTitle } from '~/models/recurring/createCalendarTitle';
import { WEEKDAYS } from '../page/weeks';
import { CalendarFooter } from './CalendarFooter';
import { CalendarMonth } from './CalendarMonth';
import { CalendarNavigation } from './CalendarNavigation';
import { getCalendarData, getMonthStart } from './getCalendarData';
import { useRecurringCalendar } from './useRecurringCalendar';

interface Props {
  setNavigationOptions: (options: NativeStackNavigationOptions) => void;
}

/** Shows the charges and paydays of one month, with buttons to change the month. */
export function RecurringCalendar({ setNavigationOptions }: Props) {
  // The offset from the current month: 0 is the current month and -1 the one before.
  const [month, setMonth] = useState(0);
  const startDate = getMonthStart(month);
  const { data, fetching } = useRecurringCalendar({ startDate, endDate: startDate.endOf('month') });
  const calendar = getCalendarData(month, data);

  // Lets the effect call the latest `setNavigationOptions` without depending on it. Otherwise, a
  // parent that passes a new function on each render would make the effect set the options again
  // each time.
  const setOptions = useEffectEvent(setNavigationOptions);
  useLayoutEffect(() => {
    setOptions({
      headerTitle: createCalendarTitle(month),
      // The updater functions start from the latest month, so two quick presses move two months.
      headerRight: () => (
        <CalendarNavigation
          onDecreaseMonth={() => setMonth((shown) => shown - 1)}
          onIncreaseMonth={() => setMonth((shown) => shown + 1)}
        />
      ),
    });
  }, [month]);

  return (
    <Box flex={1} backgroundColor="qz-color-surface-default">
      {fetching || !data?.viewer ? (
        <ScreenLoader loading />
      ) : (
        <>
          <Row pv={1}>
            {WEEKDAYS.map((name) => (
              <Text.CaptionRegular key={name} flex={1} align="center" color="qz-color-text-subtle">
                {name}
              </Text.CaptionRegular>
            ))}
          </Row>
          <CalendarMonth key={month} viewer={data.viewer} {...calendar} />
          <CalendarFooter month={month} subscriptionCalendarItems={calendar.monthData} />
        </>
      )}
    </Box>
  );
}
