/*
 * Tests the dashboard's components, hooks and helper functions through what they leave behind:
 * texts on the screen, opened modals, requests to the fake service and values in the stores.
 * Tables of cases cover most of the rules, with the expected result as the last column. The stores
 * are shared state, so tests set the values they depend on before they render. Hooks without
 * output run inside a small page component that returns null, or through renderHook.
 */
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { Dimensions } from 'react-native';
import type Animated from 'react-native-reanimated';
import { useAnimatedRef } from 'react-native-reanimated';
import { messaging } from '~/platform/messaging/messaging.fake';
import { Route } from '~/navigation/helpers/Route';
import { SSOSuccessModal } from '~/screens/authentication/SSOSuccessModal';
import { setDismissableValue } from '~/state/dismissibles/setDismissableValue';
import { setCohorts } from '~/state/slices/abtests/setCohorts';
import { undismiss } from '~/state/dismissibles/undismiss';
import { useThemeStore } from '~/state/stores/theme/useThemeStore';
import { setRefreshing } from '~/state/slices/dashboard/setRefreshing';
import { getStore } from '~/state/store/getStore';
import { openAnyModal } from '~/testing/openAnyModal';
import { renderScreen } from '~/testing/renderScreen';
import { logger } from '~/utilities/logger/logger';
import { ConfirmPhoneBanner } from './around/ConfirmPhoneBanner';
import { useHandleDeepLinks } from './around/useHandleDeepLinks';
import { useIsCardMidpointVisible } from './cardList/useIsCardMidpointVisible';
import { HomeScreenHeader } from './HomeScreenHeader';
import { CardList } from './customize/CardList';
import { customizeDashboardEventTracking } from './customize/customizeDashboardEventTracking';
import { useColorSchemeSync } from './useColorSchemeSync';
import { usePollForContentCards } from './usePollForContentCards';
import { CommitmentModal } from './popups/CommitmentModal';
import { querySyncingIds } from './sync/querySyncingIds';
import { useRefreshDashboardControl } from './sync/useRefreshDashboardControl';

/**
 * The index pairs each status with an id, so only "second" and "third" are still syncing.
 */
const BANKS = ['synced', 'syncing', 'syncing'].map((syncStatus, index) => ({
  node: { id: ['first', 'second', 'third'][index], syncStatus },
}));
/**
 * The visibility cases are relative to this height, so they hold for whatever window size the test
 * environment reports.
 */
const HEIGHT = Dimensions.get('window').height;

// Puts back spied functions such as Math.random and Date.now, so that a fixed value does not leak
// into the next test.
afterEach(() => {
  jest.restoreAllMocks();
});

test('the user can reorder the dashboard’s charts, but cannot switch off all of them', async () => {
  // The mock stores nothing, so the list passed to the component stays the same and each action
  // below starts from the original order: Spend, Credit, Worth.
  const onChange = jest.fn();
  // Only Credit is enabled, which makes it the last card that the user may not switch off.
  const cards = ['Spend', 'Credit', 'Worth'].map((label) => ({
    cardType: label,
    label,
    isEnabled: label === 'Credit',
  }));
  const { opened } = await renderScreen(
    function Page() {
      // useAnimatedRef is a hook, so the props have to be built inside a component.
      const list = { cards, onChange, scrollableRef: useAnimatedRef<Animated.ScrollView>() };
      return <CardList title="Charts" requireOneCard {...list} />;
    },
    { route: Route.Home_Dashboard },
  );
  // Moves go through accessibility actions on the switch: increment moves a card up the list and
  // decrement moves it down.
  const move = (label: string, actionName: string) =>
    fireEvent(screen.getByRole('switch', { name: label }), 'accessibilityAction', {
      nativeEvent: { actionName },
    });
  // Turns the last reported list into short labels, with disabled cards in parentheses. It gives
  // undefined if nothing was reported yet.
  const last = () =>
    onChange.mock.lastCall?.[0].map((card: { label: string; isEnabled: boolean }) =>
      card.isEnabled ? card.label : `(${card.label})`,
    );
  // Spend is already at the top, so moving it up must not report a change.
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
  // Credit is the only enabled card in the original list, so this press opens the alert. The count
  // stays at 4: three moves and the switching of Worth.
  await fireEvent.press(screen.getByRole('switch', { name: 'Credit' }));
  await waitFor(() => expect(opened).toMatchObject([{ name: Route.AppModal_Alert }]));
  expect(onChange).toHaveBeenCalledTimes(4);
});

// Each row holds the new cards and the attribute values that must be sent; parentheses mark a
// disabled card. The first row switches cards, the second only moves watchLists to the end, and
// the third equals the previous state, so it sends nothing.
test.each([
  [['(watchLists)', 'recentTransactions', 'upcoming'], ['recentTransactions']],
  [['recentTransactions', '(upcoming)', 'watchLists'], ['recentTransactions']],
  [['watchLists', 'recentTransactions', '(upcoming)'], []],
])(
  'the service receives the first visible dashboard card only if the cards have changed (now: %j)',
  async (after, told) => {
    const toCards = (names: string[]) =>
      names.map((name) => {
        // A name counts as enabled if removing the parentheses changes nothing: "(upcoming)"
        // becomes "upcoming" and is disabled.
        const cardType = name.replace(/[()]/g, '');
        return { cardType, label: cardType, isEnabled: cardType === name };
      });
    // The empty page is rendered only to set up the fake service that records the requests.
    const { service } = await renderScreen(() => null, {
      route: Route.AppModal_CustomizeDashboard,
    });
    customizeDashboardEventTracking({
      previousCardState: toCards(['watchLists', 'recentTransactions', '(upcoming)']),
      newCardState: toCards(after),
    });
    await waitFor(() =>
      expect(service.requests.map(({ variables }) => variables['input'])).toEqual(
        told.map((firstDashboardCard) => ({ firstDashboardCard })),
      ),
    );
  },
);

// The second column replaces the random number. Both rows with two days differ only in that
// number, 0 or 0.5, and get different titles.
test.each([
  [{ hours: 1 }, 0, 'Look at you go!'],
  [{ days: 2 }, 0, 'Hey again, Sam!'],
  [{ days: 2 }, 0.5, 'It’s so nice to see you again, Sam.'],
])(
  'the title of the encouraging pop-up depends on how long ago the new user started (%j)',
  async (ago, random, header) => {
    jest.spyOn(Math, 'random').mockReturnValue(random);
    // Counted back from the current time, so the cases do not age.
    const startDate = DateTime.local().minus(ago).toISO();
    await renderScreen(
      () => <CommitmentModal startDate={startDate} name="Sam Rivers" onRequestClose={jest.fn()} />,
      { route: Route.AppModal_Commitment },
    );
    screen.getByText(header);
  },
);

// The columns are the user flag, the phone flag, the setting before and the setting after. An
// unset setting becomes light although the user flag is on, and an existing dark setting is
// cleared only when both flags are off. A missing flag, undefined or null, leaves the setting
// alone.
test.each([
  ['dark-mode_on', 'dark-mode-device_off', 'unset', 'light-mode'],
  ['dark-mode_on', 'dark-mode-device_off', 'dark-mode', 'dark-mode'],
  ['dark-mode_off', 'dark-mode-device_on', 'dark-mode', 'dark-mode'],
  ['dark-mode_off', 'dark-mode-device_off', 'dark-mode', 'unset'],
  [undefined, 'dark-mode-device_off', 'dark-mode', 'dark-mode'],
  ['dark-mode_off', null, 'dark-mode', 'dark-mode'],
] as const)(
  'with the dark mode flags %s (user) and %s (phone), the appearance setting "%s" becomes "%s"',
  async (user, device, from, to) => {
    useThemeStore.setState({ colorScheme: from });
    // The comma expression runs the hook and then gives null, so the page renders nothing.
    const Page = () => (useColorSchemeSync(user, device), null);
    await renderScreen(Page, { route: Route.Home_Dashboard });
    expect(useThemeStore.getState().colorScheme).toBe(to);
  },
);

// Each case changes one default. Without a name, without the welcome or with streaks, only the
// date remains; while fetching, there is a single empty text.
test.each([
  [{}, ['Good Morning, Sam', 'Welcome Back', 'Tue, Jun 15']],
  [{ name: null }, ['Tue, Jun 15']],
  [{ isWelcome: false }, ['Tue, Jun 15']],
  [{ streaks: true }, ['Tue, Jun 15']],
  [{ fetching: true }, ['']],
])(
  'given the default values and %j, the dashboard’s header shows the texts %j',
  async (given, texts) => {
    // The string has no time zone, so it is read as local time. It is therefore nine in the
    // morning on a Tuesday wherever the test runs.
    const now = DateTime.fromISO('2027-06-15T09:00').toMillis();
    jest.spyOn(Date, 'now').mockReturnValue(now);
    // Destructuring defaults replace only undefined, so the null name of the second case reaches
    // the header as null.
    const {
      name = 'Sam Rivers',
      isWelcome = true,
      streaks = false,
      fetching = false,
    } = given as {
      name?: string | null;
      isWelcome?: boolean;
      streaks?: boolean;
      fetching?: boolean;
    };
    setDismissableValue('dashboardWelcome', isWelcome);
    // Spreads the current cohorts first, so only streaks differs from what the store holds.
    setCohorts({ ...getStore().getState().abtests, streaks });
    await renderScreen(() => <HomeScreenHeader name={name} fetching={fetching} />, {
      route: Route.Home_Dashboard,
    });
    // The pattern matches any string, even an empty one, so this collects all texts in order. An
    // unexpected extra text would fail the test.
    expect(screen.getAllByText(/^/).map(({ props }) => props.children)).toEqual(texts);
  },
);

// The second value is the phone number to confirm. It is undefined if no number is stored, and null
// if the banner does not appear.
test.each([
  [{ didVerifyMobilePhone: false, mobile_phone_number: '+12125550123' }, '+12125550123'],
  [{ didVerifyMobilePhone: true, products: { aiAgent: null } }, undefined],
  [{ didVerifyMobilePhone: true, products: { aiAgent: { termsAccepted: true } } }, null],
])(
  'the dashboard asks the user to confirm the phone number only if that is still needed (%j)',
  async (fields, phoneNumber) => {
    // The spread comes last, so the number in the first case wins over the null default.
    const viewer = { mobile_phone_number: null, ...fields };
    const { opened } = await renderScreen(() => <ConfirmPhoneBanner viewer={viewer as never} />, {
      route: Route.Home_Dashboard,
    });
    // The query returns null instead of throwing, because the last case expects no banner. The
    // press is then skipped and the list of opened modals has to stay empty.
    const banner = screen.queryByText(/^Confirm your phone number/);
    if (banner) await fireEvent.press(banner);
    await waitFor(() =>
      expect(opened).toMatchObject(
        phoneNumber === null
          ? []
          : [{ name: Route.AppModal_AgentPhoneNumberOnboarding, params: { phoneNumber } }],
      ),
    );
  },
);

// The last column is the number of times that the app asks. A dismissed prompt stays away even if
// linking is needed.
test.each([
  [true, false, 1],
  [true, true, 0],
  [false, false, 0],
])(
  'the app asks the user to link a checking account only if needed (needed: %s, dismissed: %s)',
  async (...row) => {
    const [shouldEncourageToLinkChecking, isDismissed, times] = row;
    setDismissableValue('encourageToLinkAccount', isDismissed);
    const viewer = { shouldEncourageToLinkChecking } as never;
    const { opened } = await renderScreen(() => (useHandleDeepLinks(viewer), null), {
      route: Route.Home_Dashboard,
    });
    // Opens one more modal on purpose, which accounts for the added 1 below: a prompt gives two
    // entries, no prompt gives one.
    await openAnyModal(Route.AppModal_Notifications);
    expect(opened).toHaveLength(times + 1);
  },
);

test('if polling is enabled, the dashboard requests new promotional cards six times and then stops', async () => {
  // The fake clock has to be in place before the hook mounts, or its timers would run in real
  // time.
  jest.useFakeTimers();
  messaging.reset();
  const { rerender } = await renderHook(usePollForContentCards, { initialProps: false });
  // Lets one minute pass and returns the total number of calls since the reset, not those of that
  // minute alone. The asynchronous variant also lets promise callbacks run between timers.
  const asked = async () => {
    await act(() => jest.advanceTimersByTimeAsync(60_000));
    return messaging.calls.length;
  };
  // Polling is off during the first minute, so the six calls below all come after it is switched
  // on.
  expect(await asked()).toBe(0);
  await rerender(true);
  expect(await asked()).toBe(6);
  // Later tests wait for real time to pass, so the fake clock must not outlive this test.
  jest.useRealTimers();
});

// The center is 100 px below the top. A top of -110 puts it at -10, above the screen, and -90 puts
// it at 10, inside. At the lower edge, HEIGHT - 110 gives HEIGHT - 10, inside, and HEIGHT - 90
// gives HEIGHT + 10, outside.
test.each([
  [-110, false],
  [-90, true],
  [HEIGHT - 110, true],
  [HEIGHT - 90, false],
])(
  'a card of 200 px whose top is at %i px counts as visible only if its center is on the screen',
  async (top, isInSight) => {
    // Replaces the native measurement and answers at once with x, y, width and height.
    const measureInWindow = (tell: (...frame: number[]) => void) => tell(0, top, 300, 200);
    const { result } = await renderHook(useIsCardMidpointVisible);
    result.current.cardRef.current = { measureInWindow } as never;
    // The check changes the hook's state, so it runs in act and the result is read only after the
    // update.
    await act(() => result.current.checkIsCardVisible());
    expect(result.current.isCardVisible).toBe(isInSight);
  },
);

test('the user is told only once that the same login works for all products', async () => {
  // Clears the flag first, so the value found below can only come from showing the modal.
  undismiss('ssoSuccessModal');
  const close = jest.fn();
  await renderScreen(() => <SSOSuccessModal name="Ann" onRequestClose={close} />, {
    route: Route.AppModal_SSOSuccess,
  });
  // The flag is set before the button is pressed, so showing the modal is enough to mark it as
  // seen.
  expect(getStore().getState().dismissables.ssoSuccessModal).toBe(true);
  await fireEvent.press(screen.getByText('Continue to Dashboard'));
  expect(close).toHaveBeenCalledTimes(1);
});

// The synced bank is left out of the ids. A null viewer and a failed request both give null, which
// keeps "unknown" apart from an empty list.
test.each([
  [{ viewer: { masterAccounts: { edges: BANKS } } }, ['second', 'third']],
  [{ viewer: null }, null],
  [new Error('Down'), null],
])(
  'the app knows which banks are still syncing, unless the response has no data (case %#)',
  async (answer, ids) => {
    // Keeps the warnings of the failing cases out of the test output.
    jest.spyOn(logger, 'warn').mockImplementation();
    await renderScreen(() => null, {
      route: Route.Home_Dashboard,
      api: { MasterAccountSyncStatus: answer },
    });
    expect(await querySyncingIds()).toEqual(ids);
  },
);

test('pulling the dashboard down reloads the cards, syncs the banks, and then reloads the cards again', async () => {
  jest.spyOn(logger, 'warn').mockImplementation();
  const refetchCards = jest.fn();
  // A placeholder until the sync request starts and replaces it. Calling it later lets the test
  // decide when the sync ends.
  let end = () => {};
  function Page() {
    useRefreshDashboardControl({ viewer: { id: 'u' } as never, refetchCards });
    return null;
  }
  const { service } = await renderScreen(Page, {
    route: Route.Home_Dashboard,
    api: {
      UseNotificationsProvider: { viewer: { badgeItems: { total: 3 } } },
      // The request stays pending until end is called and then answers with an error, so the
      // second reload is shown to follow even a failed sync.
      SyncAccounts: () => new Promise((resolve) => (end = () => resolve(new Error('Down')))),
    },
  });
  // Waits for the request made on mounting, so the later counts of 2 and 3 belong to the refresh.
  await waitFor(() => expect(service.requestsOf('UseNotificationsProvider')).toHaveLength(1));
  await act(async () => void setRefreshing('pull-down'));
  expect(refetchCards).toHaveBeenCalledTimes(1);
  // The refreshing state is cleared while the bank sync is still pending, so the user does not
  // wait for the banks.
  expect(getStore().getState().dashboard.refreshing).toBeNull();
  await waitFor(() => expect(service.requestsOf('SyncAccounts')).toHaveLength(1));
  await waitFor(() => expect(service.requestsOf('UseNotificationsProvider')).toHaveLength(2));
  // Ends the sync only now. Up to this point the cards were reloaded once.
  await act(async () => end());
  await waitFor(() => expect(refetchCards).toHaveBeenCalledTimes(2));
  await waitFor(() => expect(service.requestsOf('UseNotificationsProvider')).toHaveLength(3));
});
