/*
 * Checks that the hook renews its date when the app becomes active, without help from its interval
 * timer.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { useCurrentLocalDateTime } from './useCurrentLocalDateTime';

test('a user who opens the app in the morning does not see yesterday’s date', async () => {
  // The spy below replaces this with the listener that gets registered, so that the test can send
  // app states itself.
  let changeAppState: (state: AppStateStatus) => void = () => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    changeAppState = listener as typeof changeAppState;
    return { remove: () => {} } as ReturnType<typeof AppState.addEventListener>;
  });
  // Luxon reads `Date.now`, so this sets the hook's clock. Months count from 0: `(2026, 0, 31,
  // 23)` is 31 January at 23:00.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(new Date(2026, 0, 31, 23).getTime());
  const { result } = await renderHook(() => useCurrentLocalDateTime());
  expect(result.current.toISODate()).toBe('2026-01-31');

  clock.mockReturnValue(new Date(2026, 1, 1, 7).getTime());
  await act(() => changeAppState('active'));
  expect(result.current.toISODate()).toBe('2026-02-01');
  clock.mockRestore();
});
