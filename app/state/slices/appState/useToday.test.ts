/*
 * Tests `useToday` across midnight with a fake clock.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useToday } from './useToday';

test('a page that stays open past midnight renders once more, with the new date', async () => {
  jest.useFakeTimers({ now: new Date(2026, 0, 31, 23, 55) });
  const dates: string[] = [];
  await renderHook(() => dates.push(useToday()));
  // Ten checks run. The fifth, at 00:00, finds the new date; the others return an unchanged string
  // and cause no render.
  await act(() => jest.advanceTimersByTime(10 * 60_000));
  expect(dates).toEqual(['2026-01-31', '2026-02-01']);
});
