import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { getStore } from '~/state/store/getStore';
import { useMonthlyDismissable } from './useMonthlyDismissable';

afterEach(() => jest.useRealTimers());

test('what is dismissed on the last day of a month is back the day after', async () => {
  jest.useFakeTimers({ now: new Date(2027, 0, 31, 12) });
  const { result, rerender } = await renderHook(
    () => useMonthlyDismissable('refundBannerDismissedAt'),
    { wrapper: ({ children }) => <Provider store={getStore()}>{children}</Provider> },
  );
  expect(result.current.shouldShow).toBe(true);
  await act(async () => result.current.dismiss());
  expect(result.current.shouldShow).toBe(false);
  jest.setSystemTime(new Date(2027, 1, 1, 12));
  await rerender(undefined);
  expect(result.current.shouldShow).toBe(true);
});
