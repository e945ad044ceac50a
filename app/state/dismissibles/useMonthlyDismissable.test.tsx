/*
 * Tests how stored outcomes and dismissal times are read back. One test renders a screen with a
 * scripted API answer, the other moves a fake clock past the end of a month.
 */
import { act, renderHook, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { Text } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import { useDismissible } from './useDismissible';
import { useMonthlyDismissable } from './useMonthlyDismissable';

afterEach(() => jest.useRealTimers());

test('useDismissible returns the first outcome of a step, or the last one with `latest`', async () => {
  const dismissibles = ['skipped', 'completed'].map((outcome) => ({
    id: outcome,
    stepName: 'tour',
    outcome,
  }));
  // Calls the hook without and with `latest`, so that one text shows both results. Until the data
  // arrives, both are undefined and the text is a lone comma.
  const Outcomes = () => (
    <Text.LabelRegular>
      {[useDismissible('tour'), useDismissible('tour', true)]
        .map(({ result }) => result?.outcome)
        .join()}
    </Text.LabelRegular>
  );
  await renderScreen(Outcomes, {
    route: Route.Home_Dashboard,
    api: { Dismissibles: { viewer: { dismissibles } } },
  });
  expect(await screen.findByText('skipped,completed')).toBeOnTheScreen();
});

test('a banner that is dismissed on the last day of a month returns the next day', async () => {
  // Months count from zero, so this is noon on 31 January 2027 in local time.
  jest.useFakeTimers({ now: new Date(2027, 0, 31, 12) });
  const { result, rerender } = await renderHook(
    () => useMonthlyDismissable('refundBannerDismissedAt'),
    { wrapper: ({ children }) => <Provider store={getStore()}>{children}</Provider> },
  );
  expect(result.current.shouldShow).toBe(true);
  await act(async () => result.current.dismiss());
  expect(result.current.shouldShow).toBe(false);
  // The first date is only one day later but in a new month. The second is in January again, a
  // year later, and would fail if only the month number were compared.
  for (const later of [new Date(2027, 1, 1, 12), new Date(2028, 0, 31, 12)]) {
    jest.setSystemTime(later);
    // The hook reads the clock while it renders, so the new time has no effect before this.
    await rerender(undefined);
    expect(result.current.shouldShow).toBe(true);
  }
});
