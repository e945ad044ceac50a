/*
 * Shows a year with an arrow on each side, a grid of months and a “Done” button. The chosen year
 * and month live in `useCalendarMonthYearPicker`, not here: this component draws what the hook
 * returns and passes presses back through `setActiveYear`, `setActiveMonth` and `handleClose`.
 * `CalendarSheet` renders it in place of the days and supplies a `setDate` that moves the calendar
 * to another month without picking a day.
 */
import { DateTime } from 'luxon';
import { Button } from '../button/Button';
import { Icon } from '../icons/Icon';
import { Pressable } from '../pressable/Pressable';
import { Box } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { Text } from '../text/Text';
import {
  type MonthYearPickerOptions,
  useCalendarMonthYearPicker,
} from './useCalendarMonthYearPicker';

interface Props extends MonthYearPickerOptions {
  /**
   * Whether the user may go past the current year. The component takes this option out of the
   * props, so the hook receives only the remaining options.
   */
  allowFutureDates?: boolean | undefined;
}

const HIT_SLOP = 12;
/**
 * Enlarges the touch area of a month only upwards and downwards. The sides stay at 0, because the
 * months stand next to each other in a row and wider areas would reach towards the neighbors.
 */
const MONTH_HIT_SLOP = { top: 4, bottom: 4, left: 0, right: 0 };

/** Replaces the calendar while the user chooses another month and year. */
export function CalendarMonthYearPicker({ allowFutureDates = false, ...options }: Props) {
  const picker = useCalendarMonthYearPicker(options);
  const { activeYear, activeMonth } = picker;
  // Compares years only. If today is in 2026, the arrow works at 2025 and is disabled at 2026,
  // while the months of 2026 remain pressable. The `>=` also disables the arrow if the picker
  // opens at a year after the current one.
  const isLastYear = !allowFutureDates && activeYear >= DateTime.now().year;
  return (
    <Box pb={3}>
      <Row
        p={2}
        bb={1}
        borderColor="qz-color-border-default"
        alignItems="center"
        justifyContent="center"
      >
        <Pressable
          accessibilityLabel="Previous year"
          hitSlop={HIT_SLOP}
          onPress={() => picker.setActiveYear(activeYear - 1)}
        >
          <Icon name="arrowBack" />
        </Pressable>
        <Text.HeadingXSmall align="center" mh={3} accessibilityLiveRegion="polite">
          {activeYear}
        </Text.HeadingXSmall>
        <Pressable
          accessibilityLabel="Next year"
          hitSlop={HIT_SLOP}
          isDisabled={isLastYear}
          onPress={() => picker.setActiveYear(activeYear + 1)}
        >
          <Icon
            name="arrowForward"
            color={isLastYear ? 'qz-color-icon-disabled' : 'qz-color-icon-default'}
          />
        </Pressable>
      </Row>
      <Box mv={2} mh={3}>
        {picker.uiConfig.map((months) => (
          <Row key={months[0].numVal} mv={1} justifyContent="center">
            {months.map(({ label, numVal }) => {
              // Drives both the colors and `accessibilityState`, so that what screen readers
              // announce matches what is visible.
              const isActive = numVal === activeMonth;
              return (
                <Pressable
                  key={numVal}
                  accessibilityState={{ selected: isActive }}
                  hitSlop={MONTH_HIT_SLOP}
                  onPress={() => picker.setActiveMonth(numVal)}
                  width={100}
                  // Lets the buttons shrink, because three of them side by side are wider than a
                  // small phone.
                  flexShrink={1}
                  mh={1}
                  pv={1}
                  b={1}
                  borderColor={isActive ? 'qz-color-border-bold' : 'qz-color-border-default'}
                  borderRadius={8}
                  backgroundColor={isActive ? 'qz-color-fill-bold' : undefined}
                >
                  <Text.LabelRegular
                    align="center"
                    color={isActive ? 'qz-color-text-inverse' : 'qz-color-text-default'}
                  >
                    {label}
                  </Text.LabelRegular>
                </Pressable>
              );
            })}
          </Row>
        ))}
      </Box>
      <Button label="Done" mh={3} onPress={picker.handleClose} />
    </Box>
  );
}
