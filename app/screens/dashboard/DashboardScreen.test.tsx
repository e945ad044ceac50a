import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Toast } from '~/component-library';
import { setDashboardCards } from '~/components/dashboard/setDashboardCards';
import { Route } from '~/navigation/helpers/Route';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import { DashboardConfigScreen } from './customize/DashboardConfigScreen';
import { DashboardScreen } from './DashboardScreen';

const SLOW = { timeout: 8000 };
const COHORTS = {
  DashboardScreenQuery: { viewer: {} },
  SimpleSpendMonitorActivationCohort: { viewer: {} },
  CashManagementCohort: { viewer: {} },
};

const ORDER = ['recentTransactions', 'upcomingSubscriptions', 'accounts'];

const getCards = () =>
  screen
    .queryAllByTestId(/^dashboard_card_/)
    .map(({ props }) => props.testID.replace('dashboard_card_', ''));

const layOut = (cardType: string, height: number) =>
  fireEvent(screen.getByTestId(`dashboard_card_${cardType}`), 'layout', {
    nativeEvent: { layout: { width: 300, height } },
  });

afterEach(() => act(() => Toast.dismissAll()));

test('the cards come with their answer, in the user’s order, and stay when a refresh fails', async () => {
  getStore();
  setDashboardCards(
    ORDER.map((cardType) => ({
      cardType,
      isEnabled: cardType !== 'upcomingSubscriptions',
      hasRendered: true,
    })),
  );
  let answer = (_: object) => {};
  const { service } = await renderScreen(DashboardScreen, {
    route: Route.Home_Dashboard,
    api: { ...COHORTS, DashboardQuery: () => new Promise<object>((resolve) => (answer = resolve)) },
  });
  await waitFor(() => expect(service.requestsOf('DashboardQuery')).toHaveLength(1), SLOW);
  expect(getCards()).toEqual([]);
  expect(screen.getByTestId('dashboard_scroll').props.scrollEnabled).toBe(false);

  await act(async () => answer({ viewer: {} }));
  await waitFor(() => expect(getCards().length).toBeGreaterThan(2), SLOW);
  const cards = getCards();
  expect(cards.filter((card) => ORDER.includes(card))).toEqual(['recentTransactions', 'accounts']);
  await layOut('recentTransactions', 200);
  await layOut('accounts', 0);
  expect(getStore().getState().dashboard.userDashboardCardsConfig).toMatchObject({
    recentTransactions: { hasRendered: true },
    accounts: { hasRendered: false },
  });

  const dots = screen.getByRole('adjustable', { name: 'Instant Insights' });
  await fireEvent(dots, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  await waitFor(() => expect(getStore().getState().dashboard.currentSwipeyCardIndex).toBe(1));

  service.answer({ DashboardQuery: new Error('Down') });
  await act(async () =>
    screen.getByTestId('dashboard_scroll').props.refreshControl.props.onRefresh(),
  );
  await screen.findByText('We couldn’t refresh your dashboard. Please try again.', {}, SLOW);
  expect(getCards()).toEqual(cards);
}, 20_000);

test('an edit of the cards that ends as it began is none', async () => {
  const { service, unmount } = await renderScreen(DashboardConfigScreen, {
    route: Route.AppModal_CustomizeDashboard,
    api: { ...COHORTS, DashboardConfigScreen: { viewer: {} } },
  });
  for (const isOn of [false, true]) {
    await fireEvent.press(await screen.findByRole('switch', { name: 'Net Worth' }, SLOW));
    expect(screen.getByRole('switch', { name: 'Net Worth', checked: isOn })).toBeOnTheScreen();
  }
  await unmount();
  expect(service.requestsOf('UpdateUserAttributes')).toEqual([]);
}, 20_000);
