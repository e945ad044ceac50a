import { DateTime } from 'luxon';
import { useRef, useState } from 'react';
import { type ScrollViewInstance, useWindowDimensions } from 'react-native';
import { Row, ScrollBoxIfNeeded, useCanSpecifySnapToInterval } from '~/component-library';
import type { BillCardLogoViewer } from '~/components/recurring/BillCardBadgeLogo';
import { useTimeout } from '~/utilities/react/useTimeout';
import { CalendarDay } from './CalendarDay';
import type { getCalendarData } from './getCalendarData';

interface Props extends ReturnType<typeof getCalendarData> {
  viewer: BillCardLogoViewer;
}

/**
 * The height that fits a logo, a payday mark and the totals of charges and income, at the default
 * font size.
 */
const SMALLEST_CELL_HEIGHT = 132;
const NUMBER_HEIGHT = 20;
const SCROLL_AFTER_MS = 500;
/**
 * After this day of the month, the grid scrolls to its end, because the current week may be out of
 * sight.
 */
const LAST_EARLY_DAY = 21;

/**
 * Shows one month as a grid. Without the month as `key`, the grid would keep the previous month's
 * scroll position.
 */
export function CalendarMonth({ days, monthStart, monthData, viewer }: Props) {
  const grid = useRef<ScrollViewInstance>(null);
  const canSnap = useCanSpecifySnapToInterval();
  const { fontScale } = useWindowDimensions();
  const [room, setRoom] = useState(0);
  const smallest = SMALLEST_CELL_HEIGHT + (fontScale - 1) * NUMBER_HEIGHT;
  // Divides the visible height among the weeks that fit, so that none is cut off after scrolling.
  const weeksInSight = Math.min(days.length, Math.max(1, Math.floor(room / smallest)));
  const height = Math.max(smallest, room / weeksInSight);

  const now = DateTime.now();
  const isLate = monthStart.hasSame(now, 'month') && now.day > LAST_EARLY_DAY;
  useTimeout(() => grid.current?.scrollToEnd({ animated: true }), isLate ? SCROLL_AFTER_MS : null);

  return (
    <ScrollBoxIfNeeded
      ref={grid}
      flexGrow={1}
      focusable
      // Stops scrolling at whole weeks. Both properties are necessary, because phones use
      // `snapToInterval` and browsers use `pagingEnabled`.
      pagingEnabled={canSnap}
      snapToInterval={canSnap ? height : undefined}
      decelerationRate="fast"
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
    >
      {days.map((week, index) => (
        <Row key={index} height={height}>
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
