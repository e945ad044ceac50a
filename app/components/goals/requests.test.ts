/*
 * Tests two hooks that stand between a request and the screen: `useFreshData` withholds stale data
 * until a request has ended, and `useSetUpRequest` reports a success only while its screen is
 * mounted.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useFreshData } from './useFreshData';
import { useSetUpRequest } from './useSetUpRequest';

test('a balance appears only after it is freshly loaded, and stays visible while it is reloaded', async () => {
  const { result, rerender } = await renderHook(useFreshData<string>, {
    initialProps: { data: 'from the cache', fetching: false, stale: true },
  });
  expect(result.current).toBeUndefined();
  await rerender({ data: 'fresh', fetching: false, stale: false });
  expect(result.current).toBe('fresh');
  // A reload passes no data, yet the hook must still return the last fresh value.
  await rerender({ data: undefined, fetching: true, stale: false });
  expect(result.current).toBe('fresh');
});

test.each([
  ['continues to the next page', false, 1],
  ['does not continue if the user has left the page', true, 0],
])('after an account is created, the app %s', async (_, hasLeft, count) => {
  // The test holds the response back, so that the unmount can come before it.
  const { promise, resolve } = Promise.withResolvers<{ isRepeat: boolean }>();
  const onSuccess = jest.fn();
  const { unmount } = await renderHook(() =>
    useSetUpRequest({ send: () => promise, onSuccess, onFailure: jest.fn() }),
  );
  if (hasLeft) await unmount();
  await act(async () => resolve({ isRepeat: false }));
  expect(onSuccess).toHaveBeenCalledTimes(count);
});
