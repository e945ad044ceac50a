/*
 * Lets the user choose a date with wheels inside an allowed range. The state `date` is the last
 * settled choice, and `getChoices` derives from it which months and days the wheels offer. A wheel
 * reports twice: `onTurn` while it moves, which only notes the value in a ref, and `onChange` once
 * it stops, which updates the state. Both paths end in `turnDate`, which keeps the result a real
 * date within the range.
 */
import { DateTime, Info } from 'luxon';
import { useRef, useState } from 'react';
import { Button } from '../button/Button';
import { OwnWindow } from '../overlay/OwnWindow';
import { Box } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { Text } from '../text/Text';
import { clampDate, type DateParts, getChoices, toDateRange, turnDate } from './dateWheels';
import { Wheel } from './Wheel';

interface Props {
  title: string | undefined;
  /** The date at which the wheels start. Defaults to today. */
  date: Date | undefined;
  minimumDate: Date;
  maximumDate: Date | undefined;
  /**
   * Also called when the system asks to close the window, for example with the back button on
   * Android.
   */
  onCancel: () => void;
  onConfirm: (date: Date) => void;
}

/**
 * The names are always English, whatever the language of the device. January has index 0 but month
 * number 1, hence the `firstMonth - 1` where the list is cut.
 */
const MONTHS = Info.months('short', { locale: 'en-US' });

/**
 * Includes both ends: `count(29, 30)` gives `29` and `30`.
 */
const count = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, index) => String(first + index));

/** Lets the user pick a date with three wheels: month, day and year. */
export function DatePickerModal(props: Props) {
  const range = toDateRange(props.minimumDate, props.maximumDate);
  // Runs only when the modal mounts, so a later change of `props.date` does not move the wheels.
  // Clamping matters from the start, because an index computed from a date outside the range would
  // not match any item.
  const [date, setDate] = useState(() =>
    clampDate(DateTime.fromJSDate(props.date ?? new Date()).startOf('day'), range),
  );
  const firstYear = range.minimum.year;
  // Changes with the chosen date. With a range from 2006-11-29 to 2008-03-10, a date in March 2008
  // offers January to March and the days 1 to 10. Wheel indexes count from these first values, so
  // index 1 means December if `firstMonth` is 11.
  const { firstMonth, lastMonth, firstDay, lastDay } = getChoices(date, range);

  // Values of wheels that are still turning. If the user confirms before the wheels stop, the date
  // contains these values.
  const turning = useRef<DateParts>({});
  // Merges the parts, because several wheels can turn at once. A ref suffices, since nothing on
  // the screen depends on these values, and it spares a render for each scroll event.
  const show = (part: DateParts) => {
    turning.current = { ...turning.current, ...part };
  };
  // Empties the notes first, so that an old value cannot override the settled date at
  // confirmation. A wheel that is still turning notes its value again at its next scroll event.
  const turn = (part: DateParts) => {
    turning.current = {};
    setDate(turnDate(date, part, range));
  };
  // With March 31, 2008 settled and the wheels passing 1990 and February, the result is February
  // 28, 1990. If no wheel is turning, the settled date is used.
  const confirm = () => props.onConfirm(turnDate(date, turning.current, range).toJSDate());
  return (
    <OwnWindow
      transparent
      animationType="fade"
      aria-label={props.title ?? 'Choose a date'}
      onRequestClose={props.onCancel}
    >
      <Box flex={1} p={3} justifyContent="center" alignItems="center" style={BACKDROP}>
        <Box
          width="100%"
          maxWidth={360}
          p={3}
          backgroundColor="qz-color-fill-default"
          borderRadius="qz-dimension-border-radius-large"
        >
          {props.title ? (
            <Text.HeadingXXSmall accessibilityRole="header" align="center" mb={2}>
              {props.title}
            </Text.HeadingXXSmall>
          ) : null}
          <Row mb={3}>
            <Wheel
              label="Month"
              items={MONTHS.slice(firstMonth - 1, lastMonth)}
              index={date.month - firstMonth}
              onTurn={(index) => show({ month: firstMonth + index })}
              onChange={(index) => turn({ month: firstMonth + index })}
            />
            <Wheel
              label="Day"
              items={count(firstDay, lastDay)}
              index={date.day - firstDay}
              onTurn={(index) => show({ day: firstDay + index })}
              onChange={(index) => turn({ day: firstDay + index })}
            />
            <Wheel
              label="Year"
              items={count(firstYear, range.maximum.year)}
              index={date.year - firstYear}
              onTurn={(index) => show({ year: firstYear + index })}
              onChange={(index) => turn({ year: firstYear + index })}
            />
          </Row>
          <Row gap={1.5}>
            <Button flex={1} label="Cancel" variant="secondary" onPress={props.onCancel} />
            <Button flex={1} label="Confirm" onPress={confirm} />
          </Row>
        </Box>
      </Box>
    </OwnWindow>
  );
}

/**
 * May stand below the component, because it is read only when the modal renders, after the module
 * has loaded.
 */
const BACKDROP = { backgroundColor: 'rgba(0,0,0,0.7)' };
