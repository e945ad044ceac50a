/*
 * Opens the same page three times with fake timers. The openings share the store of last variants,
 * so each starts with what the one before it saved, and their order matters.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useVariantInTime } from './useVariantInTime';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a page waits one second for its experiment’s variant, and then uses the last known one', async () => {
  type State = Parameters<typeof useVariantInTime>[2];
  const open = () =>
    renderHook(
      ({ answer, state }: { answer?: string; state: State }) =>
        useVariantInTime('tabs', answer, state),
      { initialProps: { state: { fetching: true } } },
    );
  const first = await open();
  expect(first.result.current).toEqual({ slug: undefined, fetching: true });
  await act(() => jest.advanceTimersByTime(1000));
  expect(first.result.current).toEqual({ slug: undefined, fetching: false });
  // An answer after the deadline is still shown, and it is saved for the next opening.
  await first.rerender({ answer: 'tabs_on', state: { data: {}, fetching: false } });
  expect(first.result.current).toEqual({ slug: 'tabs_on', fetching: false });

  const second = await open();
  // The saved `tabs_on` is held back at first, so that a timely answer can still win.
  expect(second.result.current.fetching).toBe(true);
  await act(() => jest.advanceTimersByTime(1000));
  expect(second.result.current).toEqual({ slug: 'tabs_on', fetching: false });
  // Once there is data, a query that runs again doesn't restart the wait.
  await second.rerender({ answer: 'tabs_off', state: { data: {}, fetching: true } });
  expect(second.result.current).toEqual({ slug: 'tabs_off', fetching: false });

  const third = await open();
  const error = new Error('Offline') as never;
  // An error ends the wait without the timer, so the saved `tabs_off` appears at once.
  for (const fetching of [false, true]) {
    await third.rerender({ state: { fetching, error } });
    expect(third.result.current).toEqual({ slug: 'tabs_off', fetching: false });
  }
});
