import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import type Animated from 'react-native-reanimated';
import { useAnimatedRef } from 'react-native-reanimated';
import { Route } from '~/navigation/helpers/Route';
import { SSOSuccessModal } from '~/screens/authentication/SSOSuccessModal';
import { undismiss } from '~/state/dismissibles/undismiss';
import { useThemeStore } from '~/state/stores/theme/useThemeStore';
import { setRefreshing } from '~/state/slices/dashboard/setRefreshing';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import { logger } from '~/utilities/logger/logger';
import { CardList } from './customize/CardList';
import { customizeDashboardEventTracking } from './customize/customizeDashboardEventTracking';
import { useColorSchemeSync } from './useColorSchemeSync';
import { CommitmentModal } from './popups/CommitmentModal';
import { useRefreshDashboardControl } from './sync/useRefreshDashboardControl';

afterEach(() => {
  jest.restoreAllMocks();
});

test('cards move by one place within their list, and the last chart can’t be switched off', async () => {
  const onChange = jest.fn();
  const cards = ['Spend', 'Credit', 'Worth'].map((label) => ({
    cardType: label,
    label,
    isEnabled: label === 'Credit',
  }));
  const { opened } = await renderScreen(
    function Page() {
      const list = { cards, onChange, scrollableRef: useAnimatedRef<Animated.ScrollView>() };
      return <CardList title="Charts" requireOneCard {...list} />;
    },
    { route: Route.Home_Dashboard },
  );
  const move = (label: string, actionName: string) =>
    fireEvent(screen.getByRole('switch', { name: label }), 'accessibilityAction', {
      nativeEvent: { actionName },
    });
  const last = () =>
    onChange.mock.lastCall?.[0].map((card: { label: string; isEnabled: boolean }) =>
      card.isEnabled ? card.label : `(${card.label})`,
    );
  await move('Spend', 'increment');
  expect(onChange).not.toHaveBeenCalled();
  await move('Spend', 'decrement');
  expect(last()).toEqual(['Credit', '(Spend)', '(Worth)']);
  await move('Worth', 'increment');
  expect(last()).toEqual(['(Spend)', '(Worth)', 'Credit']);
  await fireEvent.press(screen.getByRole('switch', { name: 'Worth' }));
  expect(last()).toEqual(['(Spend)', 'Credit', 'Worth']);
  await move('Credit', 'decrement');
  expect(last()).toEqual(['(Spend)', '(Worth)', 'Credit']);
  await fireEvent.press(screen.getByRole('switch', { name: 'Credit' }));
  await waitFor(() => expect(opened).toMatchObject([{ name: Route.AppModal_Alert }]));
  expect(onChange).toHaveBeenCalledTimes(4);
});

test.each([
  [['(watchLists)', 'recentTransactions', 'upcoming'], ['recentTransactions']],
  [['recentTransactions', '(upcoming)', 'watchLists'], ['recentTransactions']],
  [['watchLists', 'recentTransactions', '(upcoming)'], []],
])('an edit that leaves the cards %j tells the service of the first: %j', async (after, told) => {
  const toCards = (names: string[]) =>
    names.map((name) => {
      const cardType = name.replace(/[()]/g, '');
      return { cardType, label: cardType, isEnabled: cardType === name };
    });
  const { service } = await renderScreen(() => null, { route: Route.AppModal_CustomizeDashboard });
  customizeDashboardEventTracking({
    previousCardState: toCards(['watchLists', 'recentTransactions', '(upcoming)']),
    newCardState: toCards(after),
  });
  await waitFor(() =>
    expect(service.requests.map(({ variables }) => variables['input'])).toEqual(
      told.map((firstDashboardCard) => ({ firstDashboardCard })),
    ),
  );
});

test.each([
  [{ hours: 1 }, 0, 'Look at you go!'],
  [{ days: 2 }, 0, 'Hey again, Sam!'],
  [{ days: 2 }, 0.5, 'It’s so nice to see you again, Sam.'],
])('a commitment made %j ago is praised', async (ago, random, header) => {
  jest.spyOn(Math, 'random').mockReturnValue(random);
  const startDate = DateTime.local().minus(ago).toISO();
  await renderScreen(
    () => <CommitmentModal startDate={startDate} name="Sam Rivers" onRequestClose={jest.fn()} />,
    { route: Route.AppModal_Commitment },
  );
  screen.getByText(header);
});

test.each([
  ['dark-mode_on', 'dark-mode-device_off', 'unset', 'light-mode'],
  ['dark-mode_on', 'dark-mode-device_off', 'dark-mode', 'dark-mode'],
  ['dark-mode_off', 'dark-mode-device_on', 'dark-mode', 'dark-mode'],
  ['dark-mode_off', 'dark-mode-device_off', 'dark-mode', 'unset'],
  [undefined, 'dark-mode-device_off', 'dark-mode', 'dark-mode'],
  ['dark-mode_off', null, 'dark-mode', 'dark-mode'],
] as const)('of %s on %s the appearance "%s" becomes "%s"', async (user, device, from, to) => {
  useThemeStore.setState({ colorScheme: from });
  const Page = () => (useColorSchemeSync(user, device), null);
  await renderScreen(Page, { route: Route.Home_Dashboard });
  expect(useThemeStore.getState().colorScheme).toBe(to);
});

test('who was greeted after the join of two accounts is so once', async () => {
  undismiss('ssoSuccessModal');
  const close = jest.fn();
  await renderScreen(() => <SSOSuccessModal name="Ann" onRequestClose={close} />, {
    route: Route.AppModal_SSOSuccess,
  });
  expect(getStore().getState().dismissables.ssoSuccessModal).toBe(true);
  await fireEvent.press(screen.getByText('Continue to Dashboard'));
  expect(close).toHaveBeenCalledTimes(1);
});

test('a pull reads the cards anew and syncs the banks once, and again when the sync has ended', async () => {
  jest.spyOn(logger, 'warn').mockImplementation();
  const refetchCards = jest.fn();
  let end = () => {};
  function Page() {
    useRefreshDashboardControl({ viewer: { id: 'u' } as never, refetchCards });
    return null;
  }
  const { service } = await renderScreen(Page, {
    route: Route.Home_Dashboard,
    api: {
      UseNotificationsProvider: { viewer: { badgeItems: { total: 3 } } },
      SyncAccounts: () => new Promise((resolve) => (end = () => resolve(new Error('Down')))),
    },
  });
  await waitFor(() => expect(service.requestsOf('UseNotificationsProvider')).toHaveLength(1));
  await act(async () => void setRefreshing('pull-down'));
  expect(refetchCards).toHaveBeenCalledTimes(1);
  expect(getStore().getState().dashboard.refreshing).toBeNull();
  await waitFor(() => expect(service.requestsOf('SyncAccounts')).toHaveLength(1));
  await waitFor(() => expect(service.requestsOf('UseNotificationsProvider')).toHaveLength(2));
  await act(async () => end());
  await waitFor(() => expect(refetchCards).toHaveBeenCalledTimes(2));
  await waitFor(() => expect(service.requestsOf('UseNotificationsProvider')).toHaveLength(3));
});
