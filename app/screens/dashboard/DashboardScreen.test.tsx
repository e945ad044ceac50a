/*
 * Renders the dashboard and its settings against a mocked service, and checks what users see, what
 * the store keeps and what the service receives. The dashboard tests hold back the answer to
 * `DashboardQuery` and resolve it by hand, so that they can also check the state before it. A mock
 * of the button below the cards reports when that button loads.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useLayoutEffect } from 'react';
import { Toast } from '~/component-library';
import { setDashboardCards } from '~/components/dashboard/setDashboardCards';
import { SwipeyCardsType } from '~/models/dashboard/SwipeyCardsType';
import { Route } from '~/navigation/helpers/Route';
import { setCohorts } from '~/state/slices/abtests/setCohorts';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import { DashboardConfigScreen } from './customize/DashboardConfigScreen';
import { DashboardScreen } from './DashboardScreen';

/**
 * A single wait may take 8 seconds, which is more than Jest's default limit of 5 seconds for a
 * whole test. This is why the tests here set a limit of 20 seconds.
 */
const SLOW = { timeout: 8000 };
/**
 * The empty viewer of `DashboardScreenQuery` leaves its cohorts undefined, which the dashboard
 * treats as switched off.
 */
const COHORTS = {
  DashboardScreenQuery: { viewer: {} },
  SimpleSpendMonitorActivationCohort: { viewer: {} },
  CashManagementCohort: { viewer: {} },
};

const ORDER = ['recentTransactions', 'upcomingSubscriptions', 'accounts'];

/**
 * Lists the card types in the order of the rendered tree: the test ID `dashboard_card_accounts`
 * gives `accounts`.
 */
const getCards = () =>
  screen
    .queryAllByTestId(/^dashboard_card_/)
    .map(({ props }) => props.testID.replace('dashboard_card_', ''));

/**
 * The test renderer computes no layout, so the event is sent by hand. A height of 0 imitates a
 * card that draws nothing.
 */
const layOut = (cardType: string, height: number) =>
  fireEvent(screen.getByTestId(`dashboard_card_${cardType}`), 'layout', {
    nativeEvent: { layout: { width: 300, height } },
  });

const noteEnd = jest.fn();
function MockEnd({ hasLoaded }: { hasLoaded: boolean }) {
  // A layout effect runs in the commit that brings the loaded button. `noteEnd` therefore sees
  // just the cards that are mounted by then, and a card that arrives later is missing from its
  // list.
  useLayoutEffect(() => {
    if (hasLoaded) noteEnd();
  }, [hasLoaded]);
  return null;
}
// Jest moves this call above the imports. The factory may still refer to `MockEnd`, because Jest
// permits outside names that start with "mock" in any case, and the name is read only when the
// button renders.
jest.mock('./around/CustomizeDashboardButton', () => ({
  CustomizeDashboardButton: (props: { hasLoaded: boolean }) => <MockEnd {...props} />,
}));

// The failed refresh below shows a message. Dismissing toasts after each test keeps it from
// reaching the next one.
afterEach(() => act(() => Toast.dismissAll()));

test('the dashboard cards appear all at once, in the order that the user has chosen', async () => {
  getStore();
  setDashboardCards(
    ORDER.map((cardType) => ({
      cardType,
      isEnabled: cardType !== 'upcomingSubscriptions',
      hasRendered: true,
    })),
  );
  let cardsAboveEnd: string[] = [];
  // Records the cards at the first report from the button. They are compared later with the full
  // list.
  noteEnd.mockImplementationOnce(() => (cardsAboveEnd = getCards()));
  // Does nothing until the query runs and replaces it with the promise's `resolve`. Therefore the
  // test must wait for the request before it calls `answer`.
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
  // All cards appear before the buttons below them. Otherwise, a late card could push a button away
  // while the user presses it.
  expect(cardsAboveEnd).toEqual(cards);
  // `upcomingSubscriptions` is disabled above, so just two of the three remain. The filter ignores
  // cards for which the test sets no order.
  expect(cards.filter((card) => ORDER.includes(card))).toEqual(['recentTransactions', 'accounts']);
  // The card with a height of 200 must stay marked as rendered, and the card with a height of 0
  // must lose that mark.
  await layOut('recentTransactions', 200);
  await layOut('accounts', 0);
  expect(getStore().getState().dashboard.userDashboardCardsConfig).toMatchObject({
    recentTransactions: { hasRendered: true },
    accounts: { hasRendered: false },
  });

  const dots = screen.getByRole('adjustable', { name: 'Instant Insights' });
  await fireEvent(dots, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  await waitFor(() => expect(getStore().getState().dashboard.currentSwipeyCardIndex).toBe(1));

  // From here on, the query fails. The refresh must show a message and leave the earlier cards in
  // place.
  service.answer({ DashboardQuery: new Error('Down') });
  await act(async () =>
    screen.getByTestId('dashboard_scroll').props.refreshControl.props.onRefresh(),
  );
  await screen.findByText('We couldn’t refresh your dashboard. Please try again.', {}, SLOW);
  expect(getCards()).toEqual(cards);
}, 20_000);

// The same three charts are expected in both cases, and only the one in front differs: the second
// with a transaction last week, the first without.
test.each([
  ['transactions', [{ node: { id: 't' } }], 'Weekly replay, 2 of 3'],
  ['no transactions', [], 'Current Spend, 1 of 3'],
])(
  'the dashboard shows its charts only once it knows which one to show first (last week: %s)',
  async (_, edges, inFront) => {
    // Spreads the current cohorts first, so that only `streaks` changes.
    setCohorts({ ...getStore().getState().abtests, streaks: true });
    let answer = (_: object) => {};
    const { service } = await renderScreen(DashboardScreen, {
      route: Route.Home_Dashboard,
      api: {
        ...COHORTS,
        DashboardQuery: () => new Promise<object>((resolve) => (answer = resolve)),
      },
    });
    await waitFor(() => expect(service.requestsOf('DashboardQuery')).toHaveLength(1), SLOW);
    // The request is out but has no answer yet, so the charts must still be absent.
    expect(screen.queryByRole('adjustable', { name: 'Instant Insights' })).toBeNull();
    const streak = { currentStreakCount: 0, hasCompletedStreakThisWeek: false };
    await act(async () => answer({ viewer: { streak, transactionsCheck: { edges } } }));
    const dots = await screen.findByRole('adjustable', { name: 'Instant Insights' }, SLOW);
    expect(dots).toHaveAccessibilityValue({ text: inFront });
  },
  20_000,
);

test('switching a dashboard card off and on again sends no change to the service', async () => {
  const { service, unmount } = await renderScreen(DashboardConfigScreen, {
    route: Route.AppModal_CustomizeDashboard,
    api: { ...COHORTS, DashboardConfigScreen: { viewer: {} } },
  });
  // Holds the expected state after each press: the switch starts on, so the first press turns it
  // off and the second turns it on again.
  for (const isOn of [false, true]) {
    await fireEvent.press(await screen.findByRole('switch', { name: 'Net Worth' }, SLOW));
    expect(screen.getByRole('switch', { name: 'Net Worth', checked: isOn })).toBeOnTheScreen();
  }
  // The settings send their changes when they close, so checking the requests before this would
  // prove nothing.
  await unmount();
  expect(service.requestsOf('UpdateUserAttributes')).toEqual([]);
}, 20_000);

test('changes in the dashboard’s settings apply at once and reach the service when the settings close', async () => {
  // Each card starts with `hasRendered: false`, so that the test can tell a cleared value from one
  // that was left alone.
  setDashboardCards(ORDER.map((cardType) => ({ cardType, isEnabled: true, hasRendered: false })));
  const { service, unmount } = await renderScreen(DashboardConfigScreen, {
    route: Route.AppModal_CustomizeDashboard,
    api: {
      ...COHORTS,
      DashboardConfigScreen: { viewer: { products: { aiAgent: { termsAccepted: true } } } },
      UpdateUserAttributes: {},
    },
  });
  // Read before the presses, because the test sets no starting value and expects the opposite
  // after one press.
  const isChatBotOn = getStore().getState().chatBot.chatBotEnabled;
  for (const name of ['Recent Transactions', 'Net Worth', 'Toggle AI Companion'])
    await fireEvent.press(await screen.findByRole('switch', { name }, SLOW));
  const { dashboard, chatBot } = getStore().getState();
  expect(dashboard.userDashboardCardsConfig).toMatchObject({
    // If a disabled card kept `hasRendered: false`, the dashboard would enable it again.
    recentTransactions: { isEnabled: false, hasRendered: undefined, position: 0 },
    accounts: { isEnabled: true, hasRendered: false },
  });
  // "Net Worth" is one of the swipeable charts, so its switch changes this config and not the one
  // for the cards.
  expect(dashboard.userSwipeyCardsConfig).toMatchObject({
    [SwipeyCardsType.netWorth]: { isEnabled: false },
  });
  expect(chatBot.chatBotEnabled).toBe(!isChatBotOn);
  await unmount();
  // `recentTransactions` was first but is now disabled, so the next card, `upcomingSubscriptions`,
  // must be reported as the first.
  await waitFor(() =>
    expect(service.requestsOf('UpdateUserAttributes')[0]?.variables['input']).toMatchObject({
      firstDashboardCard: 'upcomingSubscriptions',
    }),
  );
}, 20_000);
