/*
 * Supplies date fields, calendar sheets and a month picker. Most dates are computed relative to
 * today, so the examples keep showing past, present and future days whenever the gallery is
 * opened. The fields run in a real form, while the sheets get a fixed date and ignore changes.
 */
import { DateTime } from 'luxon';
import { useState } from 'react';
import { CalendarMonthYearPicker } from '../calendar/CalendarMonthYearPicker';
import { CalendarSheet, type CalendarSheetProps } from '../calendar/CalendarSheet';
import { Form } from '../form/Form';
import { useForm } from '../form/useForm';
import { Input } from '../input/Input';
import { Box } from '../primitives/Box';
import type { GalleryFamily } from './GalleryFamily';

const ignore = () => {};

/**
 * Returns the local calendar date as ISO text without a time: `day(-1)` is yesterday and `day(3)`
 * is three days ahead. Calls inside `family` run once, when the module loads.
 */
const day = (offset: number) => DateTime.now().plus({ days: offset }).toISODate();

/**
 * Adds the background and corners around the calendar. `props` comes last, so an example can
 * replace today's date or the handler.
 */
const Sheet = (props: Partial<CalendarSheetProps>) => (
  <Box backgroundColor="qz-color-fill-default" borderRadius="qz-dimension-border-radius-large">
    <CalendarSheet date={day(0)} onChange={ignore} {...props} />
  </Box>
);

function Fields() {
  // The two kinds of field expect different text: `Input.Date` starts from year-month-day,
  // `Input.DatePicker` from month/day/year. The birth date is a leap day, which exists in 1984.
  const { formProps } = useForm({
    inputs: {
      date: Input.Date.config({ initialValue: '2024-03-05' }),
      noDate: Input.Date.config(),
      birth: Input.DatePicker.config({ initialValue: '02/29/1984' }),
      noBirth: Input.DatePicker.config(),
    },
    onSubmit: ignore,
  });
  // The function passed to `useState` runs once per mount, so both pickers get the same `Date`
  // object on every render. `new Date()` in the markup would create a new one each time.
  const [maxDate] = useState(() => new Date());
  return (
    <Form>
      <Input.Date label="Target date" formProps={formProps.date} />
      <Input.Date label="Target date" formProps={formProps.noDate} />
      <Input.DatePicker label="Date of birth" maxDate={maxDate} formProps={formProps.birth} />
      <Input.DatePicker
        label="Date of birth"
        placeholder="MM/DD/YYYY"
        maxDate={maxDate}
        formProps={formProps.noBirth}
      />
    </Form>
  );
}

/**
 * The sheets differ in which days they open up: the first keeps the defaults, the second allows
 * future dates and marks tomorrow and the day after its own date, and the third ends today with
 * yesterday as its date.
 */
export const family: GalleryFamily = {
  title: 'Dates',
  variants: {
    fields: <Fields />,
    'up to today': <Sheet />,
    'marked days, future open': (
      <Sheet
        date={day(2)}
        allowFutureDates
        specialDates={[
          { date: day(1), label: 'Payday', color: 'qz-color-fill-semantic-success' },
          { date: day(3), label: 'Rent is due', color: 'qz-color-fill-bold' },
        ]}
      />
    ),
    'shown, not picked': (
      <Sheet date={day(-1)} maxDate={day(0)} isChangeable isDefaultSelected={false} />
    ),
    'month and year': (
      <Box backgroundColor="qz-color-fill-default" borderRadius="qz-dimension-border-radius-large">
        <CalendarMonthYearPicker
          initialDate={day(0)}
          setDate={ignore}
          setShowMonthYearPicker={ignore}
        />
      </Box>
    ),
  },
};
