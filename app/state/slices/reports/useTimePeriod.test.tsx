/*
 * Checks that the shared time period follows the calendar when the app returns to the foreground.
 * Each test freezes the clock one minute before February 2026, selects a period through the hook,
 * moves the clock to the new month and sends the app to the background and back.
 */
import { act, renderHook } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { createStandardTimePeriod } from '~/utilities/timePeriods/createStandardTimePeriod';
import { getTimePeriodByName } from '~/utilities/timePeriods/getTimePeriodByName';

import { getStore } from '../../store/getStore';
import { setAppState } from '../appState/setAppState';
import { useTimePeriod } from './useTimePeriod';

const withStore = ({ children }: { children: ReactNode }) => (
  <Provider store={getStore()}>{children}</Provider>
);

// January contains the frozen time and moves on to February; November 2025 has already ended, so
// it must stay.
test.each([
  ['the selected period changes from the current month to the next', '2026-01', '2026-02-01'],
  ['an earlier month stays selected', '2025-11', '2025-11-01'],
])('%s when a new month begins', async (_, chosen, shown) => {
  // Months count from 0 in `Date`, so this is 31 January, 23:59 local time. Luxon reads `Date.now`
  // by default and follows the mock.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(new Date(2026, 0, 31, 23, 59).getTime());
  const { result } = await renderHook(useTimePeriod, { wrapper: withStore });
  const dateParts = DateTime.fromISO(chosen);
  await act(() =>
    result.current.setTimePeriod(createStandardTimePeriod({ type: 'month', dateParts })),
  );
  expect(result.current.timePeriod.interval.start.toISODate()).toBe(`${chosen}-01`);
  clock.mockReturnValue(new Date(2026, 1, 1).getTime());
  await act(() => setAppState('background'));
  await act(() => setAppState('active'));
  expect(result.current.timePeriod.interval.start.toISODate()).toBe(shown);
  clock.mockRestore();
});

test('the period "last month" changes when the app returns to the foreground in a new month', async () => {
  const clock = jest.spyOn(Date, 'now').mockReturnValue(new Date(2026, 0, 31, 23, 59).getTime());
  const { result } = await renderHook(useTimePeriod, { wrapper: withStore });
  await act(() => result.current.setTimePeriod(getTimePeriodByName('lastMonth')!));
  const selected = result.current;
  expect(selected.timePeriod.interval.start.toISODate()).toBe('2025-12-01');

  await act(() => setAppState('background'));
  // Compares by reference: going to the background alone must not give the screens a new object.
  expect(result.current).toBe(selected);

  clock.mockReturnValue(new Date(2026, 1, 1).getTime());
  await act(() => setAppState('active'));
  const { interval } = result.current.timePeriod;
  // Seen from 1 February, last month is January, so its last day must lie inside the interval.
  expect(interval.contains(DateTime.local(2026, 1, 31))).toBe(true);
  expect(result.current.timePeriod).toBe(getTimePeriodByName('lastMonth'));
  clock.mockRestore();
});
