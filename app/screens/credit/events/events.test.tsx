/*
 * Renders the recent events screen against a fake API, first with nothing to report and then with
 * scores and eight alerts. The second test follows three batches in order: one with a broken file,
 * one with the remaining alerts and one that retries the broken file. Each step relies on the
 * state left by the one before it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { fetchCreditReportAlert } from '~/api/credit/bureauFiles';
import { RESET_SESSION } from '~/api/sessionConstants';
import { Toast } from '~/component-library';
import { mapBasicCreditDataToRecentEvents } from '~/models/credit/mapBasicCreditDataToRecentEvents';
import { Route } from '~/navigation/helpers/Route';
import { appendCreditRecentEvents } from '~/state/slices/reports/creditActions';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import { RecentEventsScreen } from './RecentEventsScreen';

jest.mock('~/api/credit/bureauFiles');
// Keeps the screen from loading scores itself; the second test puts its own into the store.
jest.mock('~/state/credit/useBasicCreditScoreData');

/**
 * Eight alerts, newest first, from 9 March down to 2 March. Only the second is already read.
 */
const alerts = [9, 8, 7, 6, 5, 4, 3, 2].map((day, index) => ({
  id: `${index}`,
  nodeId: `node${index}`,
  date: `2026-03-0${day}`,
  displayUrl: `file${index}`,
  isRead: index === 1,
}));

// Removes the warning toast, so that it can't carry over into another test.
afterEach(() => act(() => Toast.dismissAll()));

test('without recent credit events, the page says that there are none', async () => {
  getStore().dispatch({ type: RESET_SESSION });
  await renderScreen(RecentEventsScreen, {
    route: Route.HomeStack_CreditScoreRecentEvents,
    api: { VelmorRecentEventsScreen: { viewer: { experianSubscription: { creditAlerts: [] } } } },
  });
  await screen.findByText(/^You have no recent events to report\./);
});

test('the recent credit events include both score changes and the credit bureau’s alerts', async () => {
  getStore();
  appendCreditRecentEvents(
    mapBasicCreditDataToRecentEvents([
      { score: '701', score_date: '2026-03-08' },
      { score: '715', score_date: '2026-03-02' },
      { score: '690', score_date: '2026-02-01' },
    ]),
  );
  // Read at each call of the mock below, so changing it later lets the same file load.
  let broken = 'file0';
  jest.mocked(fetchCreditReportAlert).mockImplementation(async (url) => {
    if (url === broken) throw new Error('Gone');
    return {
      alert_sub_type: url === 'file1' ? 'AddressChange' : 'NewAccount',
      alert_details: { subscriber: { name: `BANK ${url.at(-1)}` }, balance_amount: 1200 },
    } as never;
  });
  const { service } = await renderScreen(RecentEventsScreen, {
    route: Route.HomeStack_CreditScoreRecentEvents,
    api: {
      VelmorRecentEventsScreen: { viewer: { experianSubscription: { creditAlerts: alerts } } },
      MarkExperianAlertsRead: {},
    },
  });
  await screen.findByText('Address Change');
  await screen.findByText(/^We couldn’t load some of your alerts/);
  const days = () =>
    screen.getAllByText(/^[A-Z][a-z]{2} \d, 2026$/).map(({ props }) => props['children'] as string);
  const march = (...daysOfMarch: number[]) => daysOfMarch.map((day) => `Mar ${day}, 2026`);
  // The batch covers 9 to 6 March, but the alert of the 9th failed. The score of 2 March waits, as
  // it lies before the 6th.
  expect(days()).toEqual(march(8, 7, 6));
  expect(screen.getByText('Your score decreased by 14 points')).toBeOnTheScreen();
  expect(screen.getAllByText('$1,200')).not.toHaveLength(0);
  await fireEvent.press(screen.getByText('Show More'));
  await screen.findByText('Bank 4');
  // Untried alerts went first, so the 9th is still missing.
  expect(days()).toEqual(march(8, 7, 6, 5, 4, 3, 2));
  broken = '';
  await fireEvent.press(screen.getByText('Show More'));
  await screen.findByText('Bank 0');
  expect(days()).toEqual(march(9, 8, 7, 6, 5, 4, 3, 2));
  // 715 on 2 March minus 690 in February.
  expect(screen.getByText('Your score increased by 25 points')).toBeOnTheScreen();
  expect(screen.queryByText('Show More')).not.toBeOnTheScreen();
  // One request for each batch. The scores alone cause none.
  await waitFor(() => expect(service.requestsOf('MarkExperianAlertsRead')).toHaveLength(3));
  // From the first batch, `node0` failed to load and `node1` was already read.
  expect(service.requestsOf('MarkExperianAlertsRead')[0]?.variables).toMatchObject({
    input: { alertNodeIds: ['node2', 'node3'] },
  });
});
