/*
 * Feeds made-up scroll events for a viewport 500 px high to the hook's handler and counts the
 * calls of a mocked `trackEvent`.
 */
import { renderHook } from '@testing-library/react-native';
import { trackEvent } from '~/analytics/trackEvent';
import { Route } from '~/navigation/helpers/Route';
import { useBottomOfScreenTracking } from './useBottomOfScreenTracking';

jest.mock('~/analytics/trackEvent');

const scroll = (offset: number, contentHeight: number) =>
  ({
    nativeEvent: {
      layoutMeasurement: { height: 500 },
      contentOffset: { y: offset },
      contentSize: { height: contentHeight },
    },
  }) as never;

it('reaching the bottom of a screen is tracked only once', async () => {
  const { result } = await renderHook(() => useBottomOfScreenTracking(Route.Home_Dashboard));
  // The threshold is 1000 - 20 = 980, so 500 + 479 = 979 is one pixel short.
  result.current(scroll(479, 1000));
  expect(trackEvent).not.toHaveBeenCalled();
  result.current(scroll(480, 1000));
  // Content shorter than the viewport counts as seen too, but the bottom was already tracked.
  result.current(scroll(0, 300));
  expect(trackEvent).toHaveBeenCalledTimes(1);
});
