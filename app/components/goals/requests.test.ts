import { act, renderHook } from '@testing-library/react-native';
import { useFreshData } from './useFreshData';
import { useSetUpRequest } from './useSetUpRequest';

test('a balance is shown once it is fresh, and stays while it is asked for again', async () => {
  const { result, rerender } = await renderHook(useFreshData<string>, {
    initialProps: { data: 'from the cache', fetching: false, stale: true },
  });
  expect(result.current).toBeUndefined();
  await rerender({ data: 'fresh', fetching: false, stale: false });
  expect(result.current).toBe('fresh');
  await rerender({ data: undefined, fetching: true, stale: false });
  expect(result.current).toBe('fresh');
});

test.each([
  ['leads on', false, 1],
  ['leads nowhere once its page has gone', true, 0],
])('an account that has been made %s', async (_, hasLeft, count) => {
  const { promise, resolve } = Promise.withResolvers<{ isRepeat: boolean }>();
  const onSuccess = jest.fn();
  const { unmount } = await renderHook(() =>
    useSetUpRequest({ send: () => promise, onSuccess, onFailure: jest.fn() }),
  );
  if (hasLeft) await unmount();
  await act(async () => resolve({ isRepeat: false }));
  expect(onSuccess).toHaveBeenCalledTimes(count);
});
