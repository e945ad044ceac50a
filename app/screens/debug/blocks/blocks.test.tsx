/*
 * Tests two building blocks of the debug menu: sorting with fixed positions, and polling that
 * pauses in the background.
 */
import { act, renderHook } from '@testing-library/react-native';
import { createElement } from 'react';
import { AppState } from 'react-native';
import { Alphabetize } from './Alphabetize';
import { useUpdateOnInterval } from './useUpdateOnInterval';

test('`Alphabetize` sorts its elements, except for those with a fixed position', () => {
  // `tabIndex` records the original place, so the result shows whether it was reassigned.
  const entry = (id: string, place: number) => createElement('div', { id, tabIndex: place });
  const sorted = Alphabetize({
    by: ({ props }) => props['id'],
    children: [entry('C', 0), false, entry('Z', 1), entry('b', 2), null, entry('A', 3)],
    staticallyPositioned: ['Z'],
    transferProps: ['tabIndex'],
  });
  // Z keeps second place while A, b and C fill the rest. A moves from place 3 to 0 and takes over
  // `tabIndex` 0. The lowercase b sorts between A and C, not after them.
  expect(sorted.map(({ key, props }) => [key, props['tabIndex']])).toEqual([
    ['alphabetized-A', 0],
    ['alphabetized-Z', 1],
    ['alphabetized-b', 2],
    ['alphabetized-C', 3],
  ]);
});

test('a polled value is updated only in the foreground, and only if it has changed', async () => {
  jest.useFakeTimers();
  Object.assign(AppState, { currentState: 'background' });
  const listen = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove: jest.fn() });
  // Calls the handler registered last, standing in for a real app state change.
  const turn = (state: 'active' | 'background') => act(() => listen.mock.lastCall![1](state));
  const wait = () => act(() => jest.advanceTimersByTime(250));
  let count = 0;
  const read = jest.fn(() => ({ count }));
  const { result, unmount } = await renderHook(() => useUpdateOnInterval(read, 100));

  count = 1;
  await wait();
  expect(result.current).toEqual({ count: 0 });
  await turn('active');
  const shown = result.current;
  await wait();
  // `read` returns a new object each time, so identity shows that an equal value did not replace
  // the old one.
  expect([shown, result.current === shown]).toEqual([{ count: 1 }, true]);
  await turn('background');
  await wait();
  await turn('active');
  await unmount();
  await wait();
  // One read on mount, one on activation, two during the 250 ms wait, and one on the second
  // activation; none in the background or after unmounting.
  expect(read).toHaveBeenCalledTimes(5);
  jest.useRealTimers();
});
