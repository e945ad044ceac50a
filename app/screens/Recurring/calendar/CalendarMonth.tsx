import { DateTime } from 'luxon';
import { useRef } from 'react';
import { type ScrollViewInstance, useWindowDimensions } from 'react-native';
import { Row, ScrollBoxIfNeeded, useHeaderHeight } from '~/component-library';
import type { BillCardLogoViewer } from '~/components/subscriptions/BillCardBadgeLogo';
import { useTimeout } from '~/utilities/react/useTimeout';
import { CalendarDay } from './CalendarDay';
import type { getCalendarData } from './getCalendarData';

interface Props extends ReturnType<typeof getCalendarData> {
  viewer: BillCardLogoViewer;
}

const SMALLEST_CELL_HEIGHT = 132;
/** The weekdays above the grid and the band under it. */
const AROUND_GRID = 175;
const SCROLL_AFTER_MS = 500;
/** After this day of the month, today lies in the rows that are out of sight. */
const LAST_EARLY_DAY = 21;

/** Give it the month as key: it scrolls to today once. */
export function CalendarMonth({ days, monthStart, monthData, viewer }: Props) {
  const grid = useRef<ScrollViewInstance>(null);
  const room = useWindowDimensions().height - useHeaderHeight() - AROUND_GRID;
  const minHeight = Math.max(SMALLEST_CELL_HEIGHT, room / Math.ceil(monthStart.daysInMonth! / 7));

  const now = DateTime.now();
  const isLate = monthStart.hasSame(now, 'month') && now.day > LAST_EARLY_DAY;
  useTimeout(() => grid.current?.scrollToEnd({ animated: true }), isLate ? SCROLL_AFTER_MS : null);

  return (
    <ScrollBoxIfNeeded ref={grid} flexGrow={1} focusable>
      {days.map((week, index) => (
        <Row key={index} minHeight={minHeight}>
          {week.map((day) => (
            <CalendarDay
              key={day.weekday}
              viewer={viewer}
              day={day}
              monthStart={monthStart}
              subscriptionCalendarItems={monthData}
            />
          ))}
        </Row>
      ))}
    </ScrollBoxIfNeeded>
  );
}
