/*
 * Tests `CalendarSheet` through its rendered output: which day is selected, which month the header
 * names and what the callbacks receive. The clock is fixed, because the first month, the default
 * limit and the picker of years depend on today. Many steps call `getByText` without `expect`,
 * which still checks something, because the query throws if the text is missing.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { CalendarSheet } from './CalendarSheet';

beforeEach(() => {
  // The month index 2 means March. At 23:30 local time, a date computed in UTC would already be
  // March 11 in a time zone some hours behind UTC, so the late hour reveals code that mixes up the
  // two.
  jest.useFakeTimers({ now: new Date(2026, 2, 10, 23, 30) });
});
afterEach(() => jest.useRealTimers());

const { press } = fireEvent;
const day = (date: string) => screen.getByTestId(`calendar-day-${date}`);
/**
 * Reads the state that screen readers get, so the tests do not depend on colors.
 */
const isSelected = (date: string) => day(date).props.accessibilityState.selected;

test('the calendar reports the picked day before it closes', async () => {
  const calls: unknown[] = [];
  await render(
    <CalendarSheet
      date="2026-03-05"
      onChange={(date) => calls.push(date)}
      onBlur={() => calls.push('done')}
    />,
  );
  expect(isSelected('2026-03-05')).toBe(true);
  await press(day('2026-03-11'));
  await press(day('2026-03-10'));
  // March 11 is tomorrow and leaves no trace, because future days are not allowed by default. The
  // order matters: `onBlur` may close the sheet, so the date has to arrive first.
  expect(calls).toEqual(['2026-03-10', 'done']);
});

test('with `isDefaultSelected` off, the calendar selects only the day that the user picked last', async () => {
  await render(
    <CalendarSheet date="2026-03-05" isChangeable isDefaultSelected={false} onChange={() => {}} />,
  );
  expect(isSelected('2026-03-05')).toBe(false);
  await press(day('2026-03-02'));
  await press(day('2026-03-03'));
  // The sheet keeps a single picked day, so the second press replaces the first.
  expect([isSelected('2026-03-02'), isSelected('2026-03-03')]).toEqual([false, true]);
});

test('the calendar opens at the selected date, or at the allowed day nearest to today', async () => {
  const { rerender } = await render(<CalendarSheet onChange={() => {}} />);
  screen.getByText('March 2026');
  for (const [month, options] of [
    ['December 2025', { date: '2025-12-31' }],
    ['November 2025', { maxDate: '2025-11-30' }],
    ['May 2026', { minDate: '2026-05-02' }],
  ] as const) {
    // The new `key` mounts a fresh calendar. The month is state that is computed once per mount,
    // so without the key the header would stay at March 2026.
    await rerender(<CalendarSheet key={month} onChange={() => {}} {...options} />);
    screen.getByText(month);
  }
});

test('choosing another month does not pick a day', async () => {
  const onChange = jest.fn();
  await render(<CalendarSheet date="" onChange={onChange} />);
  await press(screen.getByText('March 2026'));
  await press(screen.getByLabelText('Next year'));
  // The press on “Next year” had no effect, because 2026 is the current year. The next press
  // therefore leads to 2025, not back to 2026.
  expect(screen.getByText('2026')).toBeTruthy();
  await press(screen.getByLabelText('Previous year'));
  await press(screen.getByText('Feb'));
  await press(screen.getByText('Done'));
  expect(screen.getByText('February 2025')).toBeTruthy();
  expect(onChange).not.toHaveBeenCalled();
});

test('the calendar’s arrows move by one month, up to the first and the last allowed month', async () => {
  await render(
    <CalendarSheet
      date="2026-03-05"
      minDate="2026-02-01"
      maxDate="2027-01-31"
      onChange={jest.fn()}
    />,
  );
  const go = (label: string) => press(screen.getByLabelText(label));
  await go('Previous month');
  screen.getByText('February 2026');
  // The arrow is disabled once the first day of the shown month, 2026-02-01, is not after
  // `minDate`.
  expect(screen.getByLabelText('Previous month')).toBeDisabled();
  await go('Next month');
  await press(screen.getByText('March 2026'));
  // Works here although 2027 is in the future, because the year of `maxDate` is later than the
  // current one.
  await go('Next year');
  await press(screen.getByText('Jan'));
  await press(screen.getByText('Done'));
  screen.getByText('January 2027');
  // The following month would start on 2027-02-01, which is after `maxDate`.
  expect(screen.getByLabelText('Next month')).toBeDisabled();
  expect(screen.getByLabelText('Previous month')).toBeEnabled();
});
