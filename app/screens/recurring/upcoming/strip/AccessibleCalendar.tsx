/*
 * Draws a row of weekday names above two rows of days. The calendar works out the dates and gives
 * each day the items whose `chargeDate` matches it, and the day component decides how to show
 * them. The weekday row is hidden from screen readers, because each day's own label includes its
 * weekday.
 */
import { DateTime } from 'luxon';
import { BAR_MAX_SCALE, Box, Row, Text } from '~/component-library';
import { getWeeks, WEEKDAYS } from '../../page/weeks';
import { AccessibleCalendarDay } from './AccessibleCalendarDay';
import type { StripItem } from './getCalendarDayAccessibilityLabel';

interface Props {
  items?: readonly StripItem[] | undefined;
  border?: boolean;
}

const FRAME = {
  b: 1,
  borderColor: 'qz-color-border-default',
  borderRadius: 'qz-dimension-border-radius-medium',
} as const;

/** Shows this week and the next, and marks the days with charges or income. */
export function AccessibleCalendar({ items, border = true }: Props) {
  // One reading of the clock serves both the weeks and `today`, so the two agree even if midnight
  // passes during the render.
  const now = DateTime.now();
  const today = now.toISODate();
  return (
    <Box {...(border && FRAME)}>
      <Row accessibilityElementsHidden importantForAccessibility="no-hide-descendants">
        {WEEKDAYS.map((name) => (
          <Box key={name} flex={1} height={25} justifyContent="center">
            <Text.CaptionRegular
              align="center"
              weight="medium"
              color="qz-color-text-subtle"
              maxFontSizeMultiplier={BAR_MAX_SCALE}
            >
              {name}
            </Text.CaptionRegular>
          </Box>
        ))}
      </Row>
      {getWeeks(now, 2).map((week, index) => (
        <Row key={index} mv={0.375}>
          {week.map((date) => {
            // ISO dates sort as text in date order, so plain string comparison works: '2025-03-09'
            // < '2025-03-10' marks the 9th as past on the 10th.
            const day = date.toISODate()!;
            return (
              <AccessibleCalendarDay
                key={day}
                flex={1}
                date={date}
                isToday={day === today}
                isPastDay={day < today}
                items={items?.filter(({ chargeDate }) => chargeDate === day)}
                fadePriorDays
              />
            );
          })}
        </Row>
      ))}
    </Box>
  );
}
