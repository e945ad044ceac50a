/*
 * Lays out one month as a row of weekday names above rows of days. `getMonthWeeks` supplies the
 * weeks, with gaps for slots outside the month, and each day string is compared with the selected,
 * ringed and current days to set the flags of its `CalendarDay`. Presses go straight through to
 * the caller.
 */
import type { DateTime } from 'luxon';
import { useMemo } from 'react';
import { Box } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { Text } from '../text/Text';
import type { ColorName } from '../tokens/ColorName';
import { CalendarDay, DAY_HEIGHT } from './CalendarDay';
import { type DayBounds, getMonthWeeks, isWithinBounds } from './monthDays';

export interface SpecialDate {
  /**
   * Must be written exactly like the strings from `getMonthWeeks`, because the two are compared as
   * text.
   */
  date: string;
  /**
   * Becomes the accessibility hint of the day; it is not drawn in the grid.
   */
  label: string;
  color: ColorName;
}

interface Props {
  month: DateTime;
  /**
   * Days outside these bounds are still drawn, but disabled.
   */
  bounds: DayBounds;
  selected: string | undefined;
  /** The day with a ring, which marks the `date` property of `CalendarSheet`. */
  ringed: string | undefined;
  today: string;
  specialDates: readonly SpecialDate[];
  /**
   * Pass a stable function, or the memoized days all render again.
   */
  onPress: (day: string) => void;
}

/**
 * Starts on Sunday and must match the order of the slots in each week. Screen readers skip these
 * names, because the label of each day already contains its weekday.
 */
const WEEKDAYS = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];

export function CalendarMonth({ month, bounds, specialDates, onPress, ...days }: Props) {
  const { year, month: number } = month;
  // oxlint-disable-next-line react/exhaustive-deps -- the weeks depend only on the year and month, not on the day and time of `month`
  const weeks = useMemo(() => getMonthWeeks(month), [year, number]);
  return (
    <Box>
      <Row accessibilityElementsHidden importantForAccessibility="no-hide-descendants" mb={0.5}>
        {WEEKDAYS.map((name) => (
          <Box key={name} flex={1}>
            <Text.CaptionRegular
              align="center"
              color="qz-color-text-subtle"
              maxFontSizeMultiplier={1.4}
            >
              {name}
            </Text.CaptionRegular>
          </Box>
        ))}
      </Row>
      {weeks.map((week, index) => (
        <Row key={index} height={DAY_HEIGHT}>
          {week.map((day, weekday) => {
            // An empty box takes up a seventh of the row, which keeps the other days under their
            // weekday names.
            if (!day) return <Box key={weekday} flex={1} />;
            // If several entries share a date, the first one supplies the dot and the note.
            const special = specialDates.find(({ date }) => date === day);
            return (
              <CalendarDay
                key={day}
                day={day}
                isSelected={day === days.selected}
                isRinged={day === days.ringed}
                isToday={day === days.today}
                isDisabled={!isWithinBounds(day, bounds)}
                dotColor={special?.color}
                note={special?.label}
                onPress={onPress}
              />
            );
          })}
        </Row>
      ))}
    </Box>
  );
}
