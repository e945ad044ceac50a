/*
 * Runs the navigation helpers against real navigators with empty pages, nested as the helpers
 * expect them. The screens register their `navigation` in `navigationRefs`, which is how the
 * helpers reach each navigator. A rendering test opens a tree, performs its steps through `run`,
 * and then reads the stacks back from the refs. Time is simulated, so delays pass only when a test
 * advances the clock.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { Keyboard, Platform } from 'react-native';
import { trackEvent } from '~/analytics/trackEvent';
import { openAnyModal } from '~/testing/openAnyModal';
import { addLogSink } from '~/utilities/logger/logger';
import {
  setIsScrambled,
  useScrambledDemoModeStore,
} from '~/state/stores/scrambledDemoMode/scrambledDemoMode';
import { sendDeeplinkEvent } from '~/navigation/links/sendDeeplinkEvent';
import type { AlertParams } from './alertParams';
import { showAuthenticationAlert } from './authenticationModal';
import { closeAlertModal } from './closeAlertModal';
import { closeAppModal } from './closeAppModal';
import { dismissKeyboard } from './dismissKeyboard';
import { getActiveRoute } from './getActiveRoute';
import { getRefValue } from './getRefValue';
import { getRecurringTabRouteFromMode, jumpToHomeScreen } from './jumpToHomeScreen';
import { navigateHomeStack } from './navigate';
import { navigateToAccountScreen } from './navigateToAccountScreen';
import { navigationRefs, type AppNavigation } from './navigationRefs';
import { returnToHome, setExitOnboarding } from './returnToHome';
import { Route } from './Route';
import { showAlert } from './showAlert';
import { showSplash } from './showSplash';
import { useNavigationPropSyncedToGlobalRef } from './useNavigationPropSyncedToGlobalRef';

jest.mock('~/analytics/trackEvent');

/**
 * The navigators are created once, outside the components. One created during a render would be a
 * new component type each time, and React would discard its screens and their state.
 */
const Startup = createNativeStackNavigator();
const AppModal = createNativeStackNavigator();
const BudgetSetUp = createNativeStackNavigator();
const HomeStack = createNativeStackNavigator();
const HomeOrOnboarding = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();
const NetWorthTabs = createBottomTabNavigator();

interface Hosted {
  navigation: AppNavigation;
}

const Page = () => null;

/**
 * Both tabs use this page, because the `navigation` of either one can address the tab navigator
 * that holds them.
 */
function NetWorthPage({ navigation }: Hosted) {
  useNavigationPropSyncedToGlobalRef('netWorthTab', navigation);
  return null;
}

const NetWorth = () => (
  <NetWorthTabs.Navigator>
    <NetWorthTabs.Screen name={Route.Grow_Summary} component={NetWorthPage} />
    <NetWorthTabs.Screen name={Route.Grow_Debt} component={NetWorthPage} />
  </NetWorthTabs.Navigator>
);

/**
 * A screen receives the `navigation` of the navigator that contains it, not of the one that it
 * renders. `Home` therefore registers `homeOrOnboarding`, although it renders the tabs. In the
 * same way, `HomeMain` registers `homeStack`, `Main` registers `appModal` and `Splash` registers
 * `startup`.
 */
function Home({ navigation }: Hosted) {
  useNavigationPropSyncedToGlobalRef('homeOrOnboarding', navigation);
  return (
    <Tabs.Navigator>
      <Tabs.Screen name={Route.Home_Dashboard} component={Page} />
      <Tabs.Screen name={Route.Home_NetWorth} component={NetWorth} />
    </Tabs.Navigator>
  );
}

function HomeMain({ navigation }: Hosted) {
  useNavigationPropSyncedToGlobalRef('homeStack', navigation);
  return (
    <HomeOrOnboarding.Navigator>
      <HomeOrOnboarding.Screen name={Route.HomeOrOnboarding_Main} component={Home} />
      <HomeOrOnboarding.Screen name={Route.HomeOrOnboarding_Onboarding} component={Page} />
    </HomeOrOnboarding.Navigator>
  );
}

function Main({ navigation }: Hosted) {
  useNavigationPropSyncedToGlobalRef('appModal', navigation);
  return (
    <HomeStack.Navigator>
      <HomeStack.Screen name={Route.HomeStack_Main} component={HomeMain} />
      <HomeStack.Screen name={Route.HomeStack_Subscription} component={Page} />
      <HomeStack.Screen name={Route.HomeStack_AccountScreen} component={Page} />
    </HomeStack.Navigator>
  );
}

/**
 * A test that opens another modal must add its route here, because React Navigation can't open a
 * screen that isn't defined.
 */
const MODALS = [
  Route.AppModal_Alert,
  Route.AppModal_BillNegotiation,
  Route.AppModal_SelectBankSheet,
  Route.AppModal_TransactionDetail,
];

/**
 * The budget needs a nested stack and not an empty page, because `findRunningSetUp` recognizes a
 * running setup by the first screen inside the modal.
 */
const SetUp = () => (
  <BudgetSetUp.Navigator>
    <BudgetSetUp.Screen name={Route.Budget_WorkFlow_Entry} component={Page} />
  </BudgetSetUp.Navigator>
);

const App = () => (
  <AppModal.Navigator>
    <AppModal.Screen name={Route.AppModal_Main} component={Main} />
    <AppModal.Screen name={Route.AppModal_Budget} component={SetUp} />
    {MODALS.map((name) => (
      <AppModal.Screen key={name} name={name} component={Page} />
    ))}
  </AppModal.Navigator>
);

function Splash({ navigation }: Hosted) {
  useNavigationPropSyncedToGlobalRef('startup', navigation);
  return null;
}

/**
 * The splash screen comes first, which makes it the initial screen of this tree.
 */
const StartUp = () => (
  <Startup.Navigator>
    <Startup.Screen name={Route.Startup_Splash} component={Splash} />
    <Startup.Screen name={Route.Startup_App} component={App} />
  </Startup.Navigator>
);

let logged: string[] = [];
// The sink stays registered for all tests and reads the variable again for each message, so
// assigning a new array is enough to start over.
addLogSink(({ level, message }) => level !== 'error' && logged.push(message));

/**
 * Runs a navigation until it is finished, including the timers that it waits for and the renders
 * that it causes.
 */
const run = (work: () => unknown) =>
  act(async () => {
    // The work must not be awaited yet. If it waits for a fake timer, it can finish only after the
    // next line has advanced the clock.
    const done = work();
    await jest.advanceTimersByTimeAsync(50);
    await done;
  });

/**
 * `navigationInChildEnabled` lets `navigate` find a screen inside a child navigator that is
 * already mounted.
 */
const open = (Root: typeof App) =>
  render(
    <NavigationContainer
      navigationInChildEnabled
      ref={(container) => {
        navigationRefs.root.current = container;
      }}
    >
      <Root />
    </NavigationContainer>,
  );

const entries = (ref: 'appModal' | 'homeStack' | 'startup') =>
  navigationRefs[ref].current!.getState().routes;
/**
 * Removes the prefix up to the first underscore, so 'AppModal_Alert' becomes 'Alert'.
 */
const names = (ref: 'appModal' | 'homeStack' | 'startup') =>
  entries(ref).map(({ name }) => name.replace(/^\w+?_/, ''));
const activeRoute = () => getActiveRoute(navigationRefs.root.current!.getRootState()!)?.name;

beforeEach(() => {
  jest.useFakeTimers();
  // Restoring undoes the spies and replaced properties of the previous test, such as
  // `Platform.OS`. Clearing also empties the recorded calls of module mocks, such as `trackEvent`.
  jest.restoreAllMocks();
  jest.clearAllMocks();
  // The refs outlive a rendered tree. With an old value left in place, `getRefValue` would return
  // a navigator that is gone instead of waiting for the new one.
  for (const ref of Object.values(navigationRefs)) ref.current = null;
  setIsScrambled(false);
  logged = [];
});

describe('modals', () => {
  beforeEach(async () => {
    await open(App);
    // Lets the timers of the first render run out, so that they don't fire in the middle of a
    // test.
    await act(() => jest.advanceTimersByTimeAsync(1000));
  });

  test('a double tap opens a modal once, and a later tap opens it a second time', async () => {
    const open = () => openAnyModal(Route.AppModal_BillNegotiation);
    // Both calls start before either has changed the stack.
    await run(() => Promise.all([open(), open()]));
    // With the 50 ms in `run`, 550 ms lie between the double tap and the next tap, which is enough
    // for that one to count as new.
    await act(() => jest.advanceTimersByTimeAsync(500));
    await run(() => openAnyModal(Route.AppModal_BillNegotiation));
    expect(names('appModal')).toEqual(['Main', 'BillNegotiation', 'BillNegotiation']);
  });

  test.each(['before', 'while'])(
    'if a user taps again %s a slow phone renders a modal, the modal opens only once',
    async (moment) => {
      const tap = () => void openAnyModal(Route.AppModal_BillNegotiation);
      tap();
      // Lets the promises of the first tap settle while the timers stand still.
      await act(async () => {});
      setTimeout(() => {
        // Moves the clock without firing timers, like a render that blocks the phone for two
        // seconds. The second tap then comes later than the 550 ms that suffice in the test above,
        // so elapsed time alone can't identify it as a repeat.
        jest.setSystemTime(Date.now() + 2000);
        if (moment === 'while') tap();
      }, 0);
      if (moment === 'before') tap();
      await run(() => undefined);
      expect(names('appModal')).toEqual(['Main', 'BillNegotiation']);
    },
  );

  test.each([
    ['a modal', () => openAnyModal(Route.AppModal_TransactionDetail)],
    ['an alert', () => showAlert({ title: 'Oops' })],
    ['an alert over the sign-in screens', () => showAuthenticationAlert({ title: 'Oops' })],
  ])('on Android, opening %s takes the focus away from the covered field', async (_, open) => {
    // Hides the error that React Navigation logs because this test renders no sign-in navigator.
    jest.spyOn(console, 'error').mockImplementation();
    // Simulates a physical keyboard. It types into the focused field, but React Native does not
    // consider it visible.
    jest.spyOn(Keyboard, 'isVisible').mockReturnValue(false);
    const dismiss = jest.spyOn(Keyboard, 'dismiss').mockImplementation();
    await run(open);
    // An opener that builds on another one must not dismiss the keyboard a second time.
    expect(dismiss).toHaveBeenCalledTimes(1);
  });

  test('in a browser, `dismissKeyboard` does nothing, because `useInertRef` moves and restores the focus', () => {
    jest.replaceProperty(Platform, 'OS', 'web');
    const dismiss = jest.spyOn(Keyboard, 'dismiss').mockImplementation();
    dismissKeyboard();
    expect(dismiss).not.toHaveBeenCalled();
  });

  test('opening the bank search while it is already open only changes its parameters', async () => {
    await run(() => openAnyModal(Route.AppModal_SelectBankSheet, { query: 'a' }));
    await run(() => openAnyModal(Route.AppModal_SelectBankSheet, { query: 'b' }));
    // Leaves out the main screen. The single remaining entry shows that the second call pushed
    // nothing.
    expect(
      entries('appModal')
        .slice(1)
        .map(({ params }) => params),
    ).toEqual([{ query: 'b' }]);
  });

  test('opening the budget’s setup again returns to the open one instead of starting a second one', async () => {
    await run(() => openAnyModal(Route.AppModal_Budget));
    const [, setUp] = entries('appModal');
    await run(() => openAnyModal(Route.AppModal_TransactionDetail));
    await run(() => openAnyModal(Route.AppModal_Budget, { isBudgetSetUp: false }));
    // The same key means that it is the same screen with its progress intact. The transaction that
    // covered it is gone.
    expect(entries('appModal').slice(1)).toMatchObject([{ key: setUp!.key }]);
  });

  test('closeAppModal closes the topmost modal of a route, even if modals of other routes cover it', async () => {
    for (const route of [
      Route.AppModal_BillNegotiation,
      Route.AppModal_TransactionDetail,
      Route.AppModal_BillNegotiation,
      Route.AppModal_SelectBankSheet,
    ]) {
      await run(() => openAnyModal(route));
    }
    // The stack holds the main screen and four modals, and the topmost match is at position 3,
    // below the bank search at 4. It is removed from the middle, while the match at position 1
    // stays.
    await run(() => closeAppModal(Route.AppModal_BillNegotiation));
    expect(names('appModal')).toEqual([
      'Main',
      'BillNegotiation',
      'TransactionDetail',
      'SelectBankSheet',
    ]);
    // This modal and the next are each on top when they are closed, which covers the path that
    // pops a screen.
    await run(() => closeAppModal(Route.AppModal_SelectBankSheet));
    await run(() => closeAppModal(Route.AppModal_TransactionDetail));
    expect(names('appModal')).toEqual(['Main', 'BillNegotiation']);
    // Drops the messages of the earlier steps, so that the last check sees only the warning about
    // the missing modal.
    logged = [];
    await run(() => closeAppModal(Route.AppModal_TransactionDetail));
    expect(names('appModal')).toEqual(['Main', 'BillNegotiation']);
    expect(logged).toEqual(['closeAppModal: AppModal_TransactionDetail not found in stack']);
  });

  test('closing an alert also closes identical alerts, but no others', async () => {
    for (const title of ['Oops', 'Oops', 'Done']) await run(() => showAlert({ title }));
    const ids = entries('appModal').map(
      ({ params }) => (params as { uniqueId?: string })?.uniqueId,
    );
    // Alerts with the same content share an ID. Position 0 is the main screen, which has none.
    expect(ids[1]).toBe(ids[2]);
    await run(() => closeAlertModal(ids[1]!));
    // One call has removed both 'Oops' alerts. The undefined title belongs to the main screen.
    expect(entries('appModal').map(({ params }) => (params as AlertParams)?.title)).toEqual([
      undefined,
      'Done',
    ]);
    // Closing them again finds nothing, which is logged but isn't an error.
    await run(() => closeAlertModal(ids[1]!));
    expect(logged).toContain(`Removing ${ids[1]} was a no-op`);
  });

  test('demo mode opens only screens that are safe to show, and otherwise offers to exit demo mode', async () => {
    // Hides React Navigation's warning about parameters that can't be stored, such as the functions
    // of an alert's buttons.
    jest.spyOn(console, 'warn').mockImplementation();
    setIsScrambled(true);
    await run(() => openAnyModal(Route.AppModal_TransactionDetail));
    await run(() => openAnyModal(Route.AppModal_BillNegotiation));
    await run(() => jumpToHomeScreen(Route.Home_NetWorth));
    // Only the transaction may open. The bill negotiation and the jump to a tab are both refused,
    // and each refusal shows its own alert.
    expect(names('appModal')).toEqual(['Main', 'TransactionDetail', 'Alert', 'Alert']);
    const { title, message, buttons } = entries('appModal')[2]!.params as AlertParams;
    expect(title).toBe('Please exit Demo Mode');
    expect(message).toMatch(
      /^This feature is not available in Demo Mode\. {2}Please exit Demo Mode to make changes to your data in .+\.$/,
    );
    expect(buttons?.map(({ text }) => text)).toEqual(['Exit Demo Mode']);
    // Calls the button's handler directly, because the empty page draws no button to press.
    buttons?.[0]?.onPress?.();
    expect(jest.mocked(trackEvent).mock.calls).toEqual([['Data Unscrambled']]);
    expect(useScrambledDemoModeStore.getState().isScrambled).toBe(false);
  });

  test('jumping to a home tab closes all pages and modals that cover it', async () => {
    await run(() =>
      navigateHomeStack(Route.HomeStack_Subscription, { title: null, subscriptionId: '1' }),
    );
    expect(activeRoute()).toBe('HomeStack_Subscription');
    await run(() => openAnyModal(Route.AppModal_BillNegotiation));
    await run(() => jumpToHomeScreen(Route.Home_NetWorth));
    // The net worth tab holds tabs of its own, so the innermost route is the first of those.
    expect(activeRoute()).toBe('Grow_Summary');
    expect([names('appModal'), names('homeStack')]).toEqual([['Main'], ['Main']]);
    await run(() => jumpToHomeScreen(Route.Home_NetWorth, { mode: 'debt' }));
    expect(activeRoute()).toBe('Grow_Debt');
    // A missing mode counts as 'upcoming'.
    expect(['all', 'upcoming', undefined].map(getRecurringTabRouteFromMode)).toEqual([
      Route.Recurring_All,
      Route.Recurring_Upcoming,
      Route.Recurring_Upcoming,
    ]);
  });

  test('returnToHome closes modals, pages and onboarding, and changes nothing if home is already open', async () => {
    const exitOnboarding = jest.fn();
    setExitOnboarding(exitOnboarding);
    await run(() => navigateToAccountScreen({ id: 'a1' }, { edit: true }));
    // Position 1 is the account page, above the main screen of the home stack.
    expect(entries('homeStack')[1]?.params).toMatchObject({
      accountNodeId: 'a1',
      screen: 'AccountScreen_Edit',
    });
    await run(() => openAnyModal(Route.AppModal_TransactionDetail));
    await run(() => openAnyModal(Route.AppModal_BillNegotiation));
    await run(returnToHome);
    expect(activeRoute()).toBe('Home_Dashboard');
    const before = navigationRefs.root.current!.getRootState();
    await run(returnToHome);
    // Compares the entire state, including the keys, so even a reset to the same screens would be
    // noticed.
    expect(navigationRefs.root.current!.getRootState()).toEqual(before);

    // Now only a modal is open, with no page below it to close.
    await run(() => openAnyModal(Route.AppModal_BillNegotiation));
    await run(returnToHome);
    expect(activeRoute()).toBe('Home_Dashboard');
    expect(exitOnboarding).not.toHaveBeenCalled();

    await run(() =>
      navigationRefs.homeOrOnboarding.current!.navigate(Route.HomeOrOnboarding_Onboarding),
    );
    await run(returnToHome);
    // Leaving onboarding is left to the registered function, which is a mock here, so the test
    // checks the call and not the screen.
    expect(exitOnboarding).toHaveBeenCalledTimes(1);
  });
});

test('the splash screen covers the app and leaves its state unchanged', async () => {
  await open(StartUp);
  await run(() => showSplash(false));
  expect(names('startup')).toEqual(['App']);
  const [app] = entries('startup');
  await run(() => showSplash(true));
  // The repeated call is deliberate: a second request must not add a second splash screen.
  await run(() => showSplash(true));
  expect(names('startup')).toEqual(['App', 'Splash']);
  await run(() => showSplash(false));
  // The unchanged key shows that the app's screen stayed mounted under the splash screen and
  // wasn't created again.
  expect(entries('startup').map(({ key }) => key)).toEqual([app!.key]);
});

test('getActiveRoute ignores a state that its navigator has not applied yet', () => {
  // Has no `key`, which is how `getActiveRoute` recognizes a state that isn't applied yet.
  const wish = { routes: [{ name: 'Later' }] };
  expect(getActiveRoute({ routes: [{ name: 'Now', state: wish }] })?.name).toBe('Now');
  expect(getActiveRoute({ routes: [] })).toBeUndefined();
});

describe('waiting for a navigator', () => {
  // An empty object is enough, because `getRefValue` only compares the value with null and returns
  // it.
  const navigation = {} as AppNavigation;

  test.each([
    ['mounts at once', 0, navigation, []],
    [
      'mounts after 3 s',
      3000,
      navigation,
      ['navigationRefs.appModal was not available until try 30'],
    ],
    ['never mounts', Infinity, null, ['navigationRefs.appModal is unexpectedly missing']],
  ])(
    'getRefValue waits up to ten seconds for a navigator that %s',
    async (_, delay, value, warnings) => {
      if (delay === 0) navigationRefs.appModal.current = navigation;
      else if (delay < Infinity) {
        // Sets the ref at 2,999 ms, just before the check at 3,000 ms. That check follows the 30th
        // wait, so the warning names try 30.
        setTimeout(() => (navigationRefs.appModal.current = navigation), delay - 1);
      }
      // Isn't awaited here, because the waits inside it end only when the next line advances the
      // clock. Those 10,000 ms cover all 100 tries of 100 ms.
      const answer = getRefValue('appModal');
      await jest.advanceTimersByTimeAsync(10_000);
      expect(await answer).toBe(value);
      expect(logged).toEqual(warnings);
    },
  );
});

// The fragment '#top' must not become part of the event name, and an empty `eventName` is treated
// like a missing one.
test.each([
  ['/dashboard?eventName=Opened#top', [['Deeplink Event Triggered', { eventName: 'Opened' }]]],
  ['/dashboard?eventName=', []],
  ['/dashboard', []],
])('the link %s tracks the event that it names, if any', (url, events) => {
  sendDeeplinkEvent(url);
  expect(jest.mocked(trackEvent).mock.calls).toEqual(events);
});
