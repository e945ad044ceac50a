/*
 * Checks when the first streak hint shows and hides, and what the streak sheet displays and
 * requests for a fixed day. The first test drives the hint through the focused route, the stored
 * dismissable values and a fake clock. The second pins Luxon's clock, so that the week boundaries
 * are predictable.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Settings } from 'luxon';
import { StreakTooltip } from '~/components/streaks/StreakTooltip';
import { setFocusedScreenRoute } from '~/navigation/frames/tracking/focusedScreenRoute';
import { Route } from '~/navigation/helpers/Route';
import { setDismissableValue } from '~/state/dismissibles/setDismissableValue';
import { renderScreen } from '~/testing/renderScreen';
import { StreaksDetailSheet } from './StreaksDetailSheet';

afterEach(() => {
  // Luxon's settings are global, so the pinned clock would otherwise carry over into later tests.
  Settings.now = () => Date.now();
});

test('the hint about a first streak disappears when dismissed, or five seconds after it appeared', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  setFocusedScreenRoute(Route.Home_Spending);
  await renderScreen(StreakTooltip, { route: Route.Home_Dashboard });
  const getHint = () => screen.queryByText(/^Streak started!/);
  const wait = () => act(async () => jest.advanceTimersByTime(5000));
  // Five seconds pass before the streak is completed, and the hint must still appear later. This
  // shows that the delay does not start when the component mounts.
  await wait();
  await act(async () => setDismissableValue('streakCompletedDate', '2025-03-12'));
  expect(getHint()).toBeNull();
  // The hint was held back while another route had the focus, and appears once its own screen is
  // focused.
  await act(async () => setFocusedScreenRoute(Route.Home_Dashboard));
  expect(getHint()).toBeOnTheScreen();
  await wait();
  expect(getHint()).toBeNull();
  // Brings the hint back after the timeout. `getByLabelText` throws if it is not there, so the
  // press also proves that it returned.
  await act(async () => setDismissableValue('streakTooltip', false));
  await fireEvent.press(screen.getByLabelText('Dismiss'));
  expect(getHint()).toBeNull();
  jest.useRealTimers();
});

test('the streak sheet marks each week in which the user finished a weekly review', async () => {
  // A Wednesday, at noon local time. Its week starts on Monday, March 10, and the previous one on
  // March 3, which gives the two query dates expected below.
  Settings.now = () => new Date('2025-03-12T12:00').getTime();
  const streak = {
    currentStreakCount: 1,
    longestStreakCount: 1,
    totalEntries: 9,
    hasCompletedStreakThisWeek: false,
    completedWeekStartDates: ['2025-03-03', '2024-03-11'],
  };
  const { service } = await renderScreen(() => <StreaksDetailSheet onRequestClose={jest.fn()} />, {
    route: Route.AppModal_StreaksDetailSheet,
    api: {
      StreakBadge: { viewer: { streak } },
      StreakDetail: { viewer: { streak, transactionsCheck: { edges: [] } } },
    },
  });
  await screen.findByLabelText('Longest streak: 1 week');
  await screen.findByText('1');
  expect(service.requestsOf('StreakDetail')[0]?.variables).toMatchObject({
    streaksPreviousWeekGteDate: '2025-03-03',
    streaksPreviousWeekLtDate: '2025-03-10',
  });
  screen.getByLabelText('Total reviews: 9');
  screen.getByLabelText('Week of March 11, streak completed');
  screen.getByLabelText('Week of March 3, streak completed');
  screen.getByLabelText('Week of March 10, streak not completed, current week');
  screen.getByLabelText('Week of March 17, streak not completed');
});
