import { DateTime } from 'luxon';
import { useCallback, useState } from 'react';
import { useLatest } from '~/utilities/react/useLatest';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/ICONS';
import { Pressable } from '../pressable/Pressable';
import { Box } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { CalendarHeader } from './CalendarHeader';
import { CalendarMonth, type SpecialDate } from './CalendarMonth';
import { getDayBounds } from './monthDays';
import { CalendarMonthYearPicker } from './CalendarMonthYearPicker';
import { Legend } from './Legend';

export interface CalendarSheetProps {
  /** An ISO date. The calendar opens at this date and marks it with a ring. */
  date?: string | null | undefined;
  /** Receives the picked day as an ISO date. */
  onChange: (date: string) => void;
  /** Called after each pick. Use it to close the sheet, which does not close by itself. */
  onBlur?: (() => void) | undefined;
  minDate?: string | undefined;
  maxDate?: string | undefined;
  allowFutureDates?: boolean | undefined;
  /** Days with a colored dot. Their labels appear below the calendar. */
  specialDates?: readonly SpecialDate[] | undefined;
  /**
   * Whether pressing a day selects it. If false, the selection changes only when `date` changes.
   */
  isChangeable?: boolean | undefined;
  /** Whether `date` is selected when the calendar opens. If false, `date` only has a ring. */
  isDefaultSelected?: boolean | undefined;
}

interface ArrowProps {
  icon: IconName;
  label: string;
  isDisabled: boolean;
  onPress: () => void;
}

const Arrow = ({ icon, label, isDisabled, onPress }: ArrowProps) => (
  <Pressable
    accessibilityLabel={label}
    isDisabled={isDisabled}
    onPress={onPress}
    width={44}
    height={44}
    alignItems="center"
    justifyContent="center"
  >
    <Icon name={icon} color={isDisabled ? 'qz-color-icon-disabled' : 'qz-color-icon-default'} />
  </Pressable>
);

const NO_DATES: readonly SpecialDate[] = [];

function getFirstMonth(date: string | undefined, bounds: { first?: string; last?: string }) {
  const shown = date && DateTime.fromISO(date);
  if (shown && shown.isValid) return shown;
  const today = DateTime.now().toISODate();
  if (bounds.first && bounds.first > today) return DateTime.fromISO(bounds.first);
  if (bounds.last && bounds.last < today) return DateTime.fromISO(bounds.last);
  return DateTime.now();
}

/** A calendar that shows one month at a time and lets the user pick a day. */
export function CalendarSheet({
  date,
  onChange,
  onBlur,
  minDate,
  maxDate,
  allowFutureDates,
  specialDates = NO_DATES,
  isChangeable = false,
  isDefaultSelected = true,
}: CalendarSheetProps) {
  const today = DateTime.now().toISODate();
  const given = date ? date.slice(0, 10) : undefined;
  const bounds = getDayBounds({ minDate, maxDate, allowFutureDates, today });
  const [month, setMonth] = useState(() => getFirstMonth(given, bounds).startOf('month'));
  const [picked, setPicked] = useState<string>();
  const [isPickerShown, setShowMonthYearPicker] = useState(false);

  const latest = useLatest({ onChange, onBlur });
  const pick = useCallback(
    (day: string) => {
      setPicked(day);
      latest.current.onChange(day);
      latest.current.onBlur?.();
    },
    [latest],
  );

  if (isPickerShown) {
    return (
      <CalendarMonthYearPicker
        initialDate={month.toISODate()!}
        // Shows the chosen month, but does not pick a day.
        setDate={(start) => setMonth(DateTime.fromISO(start))}
        setShowMonthYearPicker={setShowMonthYearPicker}
        allowFutureDates={!bounds.last || bounds.last.slice(0, 4) > today.slice(0, 4)}
      />
    );
  }

  const own = isDefaultSelected ? given : undefined;
  const first = month.toISODate()!;
  const next = month.plus({ months: 1 });
  const legends = specialDates.filter(
    ({ label }, index) => specialDates.findIndex((other) => other.label === label) === index,
  );
  return (
    <Box ph={1} pt={2} pb={3}>
      <Row alignItems="center" justifyContent="space-between" mb={2}>
        <Arrow
          icon="chevronLeft"
          label="Previous month"
          isDisabled={bounds.first !== undefined && first <= bounds.first}
          onPress={() => setMonth(month.minus({ months: 1 }))}
        />
        <CalendarHeader dateTime={month} setShowMonthYearPicker={setShowMonthYearPicker} />
        <Arrow
          icon="chevronRight"
          label="Next month"
          isDisabled={bounds.last !== undefined && next.toISODate()! > bounds.last}
          onPress={() => setMonth(next)}
        />
      </Row>
      <CalendarMonth
        month={month}
        bounds={bounds}
        selected={isChangeable ? (picked ?? own) : own}
        ringed={given}
        today={today}
        specialDates={specialDates}
        onPress={pick}
      />
      {legends.length > 0 && (
        <Row wrap mt={2} rowGap={1}>
          {legends.map(({ label, color }) => (
            <Legend key={label} label={label} color={color} dot />
          ))}
        </Row>
      )}
    </Box>
  );
}
