import '@shopify/flash-list/jestSetup';
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react-native/pure';
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { getDigestedText } from '~/__mocks__/expo-crypto';
import { movesChildren } from '~/testing/flattening';
import { frontOf, isAtHome, type State } from '../tour/frontOf.ts';
import type { Step } from '../tour/Stop.ts';
import { PASSWORD, realFetch, urlOf } from './household.ts';
import { isAnythingDue, pause } from './timers.ts';

type Element = ReturnType<typeof screen.getByText>;
type Name = string | RegExp;
type Props = Element['props'];
interface HostView {
  type: string;
  props: Props;
  children: (HostView | { text: string })[];
}
interface Fiber {
  type: string | { name?: string } | null;
  return: Fiber | null;
}
interface Host {
  scheduleTimeout?: (run: () => void) => unknown;
  resetAfterCommit: (container: unknown) => void;
  commitUpdate: (view: HostView, type: string, before: Props, now: Props, fiber: Fiber) => void;
}
interface Scheduler {
  unstable_scheduleCallback: (priority: number, run: () => void) => void;
  unstable_IdlePriority: number;
}
type CreateRenderer = (host: Host) => unknown;

const LOOK_MS = 15;
const PATIENCE_LOOKS = 1000;
/**
 * The screen counts as still after this many checks without a change. A time limit would run out
 * while a screen's code loads, because that blocks the checks.
 */
const STILL_LOOKS = 24;
/**
 * If no timer is due in the app, a single check counts as this many. The screen is then unlikely to
 * change, so fewer checks are enough.
 */
const RESTFUL = 8;
const WIDTH = 360;

/**
 * The error with which mutations are refused while the tests only try out the controls of a screen.
 */
export const REFUSAL = 'Nothing is changed now';

/**
 * The start of the error message for a view that Android would remove and add again. Removing the
 * view would interrupt the user's typing, scrolling or swipe in it.
 */
export const MOVED = 'A view leaves the window and returns';

/**
 * Matches errors to ignore. They occur only in these tests, because native code is missing or all
 * mutations are refused.
 */
const OF_THE_RUNNER = new RegExp(`Screen native module hasn't been linked|${REFUSAL}`);

// Shortens stack traces to 10 lines. The logger reads one for each message, and finding the source
// of every line takes long.
Error.stackTraceLimit = 10;

// The first test takes long, because it also compiles the whole app.
jest.setTimeout(300_000);

let mockRoot: ComponentType;
jest.mock('expo', () => ({
  ...jest.requireActual<object>('expo'),
  registerRootComponent: (root: ComponentType) => (mockRoot = root),
}));

interface DrawerProps {
  open: boolean;
  onTransitionEnd?: (isClosing: boolean) => void;
  renderDrawerContent: () => ReactNode;
  children: ReactNode;
}

// Opens the drawer at once. The real one slides natively, and screen queries do not find its
// content before it has arrived.
jest.mock('react-native-drawer-layout', () => {
  const actual = jest.requireActual<typeof import('react-native-drawer-layout')>(
    'react-native-drawer-layout',
  );
  const { useEffect } = jest.requireActual<typeof import('react')>('react');
  const { View } = jest.requireActual<typeof import('react-native')>('react-native');
  const { useSharedValue } =
    jest.requireActual<typeof import('react-native-reanimated')>('react-native-reanimated');

  function Drawer({ open, onTransitionEnd, renderDrawerContent, children }: DrawerProps) {
    const progress = useSharedValue(0);
    useEffect(() => {
      progress.value = open ? 1 : 0;
      onTransitionEnd?.(!open);
    }, [open, progress, onTransitionEnd]);
    return (
      <actual.DrawerProgressContext.Provider value={progress}>
        <View collapsable={false} importantForAccessibility={open ? 'no-hide-descendants' : 'auto'}>
          {children}
        </View>
        {open && renderDrawerContent()}
      </actual.DrawerProgressContext.Provider>
    );
  }
  return { ...actual, Drawer };
});

/**
 * Whether the dashboard is rendered. Tests that do not need it can leave it out, because rendering
 * it is most of the work of a start.
 */
let mockHasDashboard = true;
const mockDashboardListeners = new Set<() => void>();
jest.mock('~/screens/dashboard/DashboardScreen', () => {
  const { DashboardScreen } = jest.requireActual<{ DashboardScreen: ComponentType }>(
    '~/screens/dashboard/DashboardScreen',
  );
  const { useSyncExternalStore } = jest.requireActual<typeof import('react')>('react');
  const subscribe = (listener: () => void) => {
    mockDashboardListeners.add(listener);
    return () => void mockDashboardListeners.delete(listener);
  };
  return {
    DashboardScreen: () =>
      useSyncExternalStore(subscribe, () => mockHasDashboard) && <DashboardScreen />,
  };
});

/** Returns the names of the components around a view, the innermost first. */
function getOwners(fiber: Fiber | null, count = 6): string[] {
  if (!fiber || count === 0) return [];
  const name = typeof fiber.type === 'string' ? undefined : fiber.type?.name;
  return [...(name ? [name] : []), ...getOwners(fiber.return, name ? count - 1 : count)];
}

/**
 * Returns whether the view is a text field, scrolls or handles gestures. If it left the window, the
 * user's typing or gesture would end.
 */
const isInUse = ({ type, props }: HostView): boolean =>
  type === 'TextInput' || type === 'RCTScrollView' || props.handlerTags !== undefined;

const holdsUse = (view: HostView): boolean =>
  view.children.some((child) => 'type' in child && (isInUse(child) || holdsUse(child)));

let mockReport: (error: string) => void = () => {};
const mockWatchMoves: Host['commitUpdate'] = (view, type, before, now, fiber) => {
  if (type !== 'View' || !movesChildren(before, now) || !holdsUse(view)) return;
  // Ignores the rows of a list that are invisible until the list knows their height. Nobody can use
  // them yet.
  if (StyleSheet.flatten(before.style)?.opacity === 0) return;
  const owners = getOwners(fiber).slice(1).join(' in ');
  mockReport(
    `${MOVED}, because Android removes views without a style of their own. Set collapsable={false} on the view in ${owners}.`,
  );
};

let mockDraws = 0;
jest.mock('react-reconciler', () => {
  const createRenderer = jest.requireActual<CreateRenderer>('react-reconciler');
  return (host: Host) =>
    createRenderer({
      ...host,
      // Shows loaded content at once. React would delay it a little, so that pages do not flicker.
      scheduleTimeout: (run: () => void) => setTimeout(run, 0),
      commitUpdate(...update) {
        host.commitUpdate(...update);
        mockWatchMoves(...update);
      },
      resetAfterCommit(container) {
        mockDraws += 1;
        host.resetAfterCommit(container);
      },
    });
});

// Limits the frame rate. Otherwise, the test runner would compute the frames of animations without
// a pause, and keep the processor busy.
jest.mock('react-native-worklets/src/runLoop/uiRuntime/mockedRequestAnimationFrame', () => ({
  mockedRequestAnimationFrame: (draw: (now: number) => void) =>
    setTimeout(() => draw(performance.now()), 30),
}));

/** Waits until React has finished. On a busy machine, it renders a page in many short steps. */
export function whenDrawn(): Promise<void> {
  const { unstable_scheduleCallback: schedule, unstable_IdlePriority: whenIdle } =
    require('scheduler') as Scheduler;
  return new Promise((resolve) => schedule(whenIdle, resolve));
}

/**
 * Returns all rendered elements. The library's own search is slower, because it copies its results
 * at every level.
 */
const elementsIn = (element: Element, found: Element[] = []): Element[] => {
  for (const child of element.children) {
    if (typeof child === 'string') continue;
    found.push(child);
    elementsIn(child, found);
  }
  return found;
};

/**
 * Returns the number of screen updates so far. If it is the same as before, the screen has not
 * changed.
 */
export const countDraws = (): number => mockDraws;

/**
 * Returns the routes that lead to the visible page, from the outermost navigator to the innermost.
 */
function inFront(state: State | undefined): State['routes'] {
  const page = state?.routes[state.index ?? 0];
  return page ? [page, ...inFront(page.state)] : [];
}

let lastChange: Promise<unknown> = Promise.resolve();

/**
 * Sends the app's mutations one after another, so that their results in the snapshots do not vary.
 */
function send(address: RequestInfo | URL, options?: RequestInit): Promise<Response> {
  const { extensions } = JSON.parse(typeof options?.body === 'string' ? options.body : '{}') as {
    extensions?: { persistedQuery: { sha256Hash: string } };
  };
  const text = extensions && getDigestedText(extensions.persistedQuery.sha256Hash);
  if (!text?.startsWith('mutation')) return realFetch(address, options);
  const answer = lastChange.then(async () => {
    const response = await realFetch(address, options);
    await response.clone().text();
    return response;
  });
  lastChange = answer.catch(() => undefined);
  return answer;
}

/**
 * Loads the whole Android app in the test runner. `url` is the address of the service. Returns
 * functions that start the app and operate it like a user.
 */
export function openPhone(url: string) {
  process.env.EXPO_PUBLIC_SERVICE_ORIGIN = url;
  let pending = 0;
  let stillLooks = 0;
  let size = 0;
  let measuredDraws = 0;
  globalThis.fetch = async (address, options) => {
    if (urlOf(address).includes('/events/')) return realFetch(address, options);
    pending += 1;
    try {
      const response = await send(address, options);
      // Counts the request as pending until its body has arrived. On a busy machine, this may be
      // well after the headers.
      await response.clone().arrayBuffer();
      return response;
    } finally {
      pending -= 1;
      stillLooks = 0;
    }
  };

  // Loads the app only now, after `EXPO_PUBLIC_SERVICE_ORIGIN` is set. The app reads this address
  // while it loads.
  require('~/startup/startup');
  const { navigationRefs } =
    require('~/navigation/helpers/navigationRefs') as typeof import('~/navigation/helpers/navigationRefs');
  const { addLogSink } =
    require('~/utilities/logger/logger') as typeof import('~/utilities/logger/logger');

  const { localFiles } =
    require('~/platform/localFiles/localFiles') as typeof import('~/platform/localFiles/localFiles');
  localFiles.toFormPart = async ({ uri, name, type }) =>
    new File([await (await realFetch(uri)).text()], name, { type });

  const errors: string[] = [];
  mockReport = (error) => errors.push(error);
  // Collects errors from the log, because error boundaries catch what screens throw.
  addLogSink(({ level, message, context }) => {
    if (level !== 'error') return;
    const { error } = context as { error?: Error };
    const text = `${message} ${error?.stack ?? JSON.stringify(context)}`;
    if (!OF_THE_RUNNER.test(text)) errors.push(text.slice(0, 1500));
  });

  function rootState(): State | undefined {
    const root = navigationRefs.root.current;
    return root?.isReady() ? (root.getRootState() as State) : undefined;
  }
  const routes = () => inFront(rootState()).map(({ name }) => name);

  /**
   * Elements that have received a size. The test runner measures nothing, but charts and pagers
   * render only with a size.
   */
  const measured = new WeakSet<Element>();
  function measure(elements: Element[]): void {
    const layout = { x: 0, y: 0, width: WIDTH, height: 200 };
    for (const element of elements) {
      if (measured.has(element) || !element.props.onLayout) continue;
      measured.add(element);
      element.props.onLayout({ nativeEvent: { layout }, persist() {} });
    }
  }

  /** The routes of all pages that were visible since the set was last cleared. */
  const passed = new Set<string | undefined>();

  async function waitUntilStill(isWanted: () => unknown = () => true): Promise<boolean> {
    for (let look = 0; look < PATIENCE_LOOKS; look += 1) {
      await pause(LOOK_MS);
      await whenDrawn();
      passed.add(routes().at(-1));
      const isRestful = mockDraws === measuredDraws && !isAnythingDue();
      stillLooks = pending > 0 ? 0 : stillLooks + (isRestful ? RESTFUL : 1);
      if (mockDraws !== measuredDraws) {
        measuredDraws = mockDraws;
        const elements = elementsIn(screen.container);
        measure(elements);
        if (elements.length !== size) stillLooks = 0;
        size = elements.length;
      }
      if (stillLooks < STILL_LOOKS) continue;
      if (errors.length > 0 || isWanted()) return true;
    }
    return false;
  }

  /**
   * Waits until the screen has stopped changing, and either `isWanted` returns true or an error
   * occurs. Returns false if that does not happen in time.
   */
  function settle(isWanted?: () => unknown): Promise<boolean> {
    stillLooks = 0;
    return waitUntilStill(isWanted);
  }

  type Test = (element: Element) => boolean;

  /**
   * Finds an element by its text or label. Prefers the last match, because elements on top are
   * rendered last.
   */
  const lookFor = (name: Name, isWanted: Test = () => true): Element | undefined =>
    [...screen.queryAllByText(name), ...screen.queryAllByLabelText(name)].findLast(isWanted) ??
    screen.queryAllByRole('button', { name }).findLast(isWanted);

  async function find(name: Name, isWanted?: Test) {
    const look = () => lookFor(name, isWanted);
    await waitUntilStill(look);
    const found = look();
    if (!found)
      throw new Error(`There is no text or control "${String(name)}" on ${routes().at(-1)}`);
    return found;
  }

  let arrivals = 0;

  async function take(step: Step): Promise<void> {
    if ('open' in step) {
      await waitUntilStill();
      const payload = { name: step.open, params: step.params };
      await act(() => navigationRefs.root.current?.dispatch({ type: 'NAVIGATE', payload }));
    } else if ('press' in step) await fireEvent.press(await find(step.press));
    else if ('hold' in step) await fireEvent(await find(step.hold), 'longPress');
    else if ('see' in step) await find(step.see);
    // Elements have no position here, so these gestures only check that the row exists.
    else if ('swipe' in step) await find(step.swipe);
    else if ('drag' in step) await find(step.drag);
    else if ('fill' in step) {
      const field = await find(step.fill, ({ type }) => type === 'TextInput');
      await fireEvent.changeText(field, step.text);
    } else {
      const { incomingLinks } = await import('~/platform/externalLinks/incomingLinks');
      // The app ignores a link that arrives twice in a row, so each link gets its own number.
      arrivals += 1;
      const query = `${step.link.includes('?') ? '&' : '?'}visit=${arrivals}`;
      await act(() => incomingLinks.deliver(`velmormoney://${step.link}${query}`));
    }
    // Makes the next step wait until the screen is still again, because the effect of this step may
    // take a moment to begin.
    stillLooks = 0;
  }

  /**
   * Resets what the app remembers while it runs, such as dismissed tips, the spending quiz, the
   * selected time period and selected transactions.
   */
  async function forget(): Promise<void> {
    const { resetDismissables } = await import('~/state/dismissibles/resetDismissables');
    const { dismiss } = await import('~/state/dismissibles/dismiss');
    const { resetSpendingQuiz } = await import('~/state/slices/spendingQuiz/spendingQuizReducer');
    const { clearViewedInterstitials } =
      await import('~/components/onboarding/interstitials/viewedInterstitials');
    const { getStore } = await import('~/state/store/getStore');
    const { resetAllBulkEdit } =
      await import('~/components/transactions/bulkEdit/useBulkEditTransactionsStore');
    const { setTimePeriod } = await import('~/state/slices/reports/setTimePeriod');
    const { getThisMonthRelativeTimePeriod } =
      await import('~/utilities/timePeriods/relativeTimePeriods');
    const { setSignUpAfterLogout } = await import('~/components/authentication/signUpAfterLogout');
    setSignUpAfterLogout(false);
    setTimePeriod(getThisMonthRelativeTimePeriod());
    resetAllBulkEdit();
    resetDismissables();
    // Dismisses the tip about a list's gestures. It appears after a moment, so a test could read
    // the list with or without it.
    dismiss('swipeEditTooltip');
    await clearViewedInterstitials();
    getStore().dispatch(resetSpendingQuiz());
  }

  let home: State | undefined;

  /**
   * Goes back to the first screen without a restart. Returns false if only a restart can do that.
   */
  async function goToStart(): Promise<boolean> {
    const start = home;
    if (!start || !isAtHome(start)) return false;
    if (routes().includes('HomeDrawer_Main')) {
      // Waits first, because the tabs' menu ignores the request to close while it still moves.
      await settle();
      const { closeMoreMenu } = await import('~/navigation/helpers/closeMoreMenu');
      await act(closeMoreMenu);
    }
    // Passes a new copy of the first screen's state each time. A tab that receives the same object
    // again would not be reset.
    const goBack = () => act(() => navigationRefs.root.current?.resetRoot(frontOf(start) as never));
    await goBack();
    // After the app's start, the first reset does not reach the inner navigators, which still show
    // the opened page. So it is repeated.
    if (inFront(rootState()).at(-1)?.key !== inFront(start).at(-1)?.key) await goBack();
    await act(forget);
    stillLooks = 0;
    return true;
  }

  /** Goes back one page. Returns false if there is no page to go back to. */
  async function goBack(): Promise<boolean> {
    const root = navigationRefs.root.current;
    if (!root?.canGoBack()) return false;
    await act(() => root.goBack());
    await settle();
    return true;
  }

  /** Closes the pages that greet a user, because they would cover the screen to test. */
  async function dismissGreetings(): Promise<void> {
    const modals = navigationRefs.appModal.current;
    if (modals?.getState().index) await act(() => modals.dispatch({ type: 'POP_TO_TOP' }));
    home = frontOf(rootState()!);
  }

  /** Renders the dashboard if the app has started without it. */
  async function showDashboard(): Promise<void> {
    if (mockHasDashboard) return;
    mockHasDashboard = true;
    for (const listener of mockDashboardListeners) listener();
    await settle();
    await dismissGreetings();
  }

  /**
   * Starts the app and signs in with `email`. If `email` is null, the app stays signed out. If
   * `hasDashboard` is false, the dashboard stays empty, because rendering it takes long.
   */
  async function start(email: string | null, hasDashboard = true): Promise<void> {
    mockHasDashboard = hasDashboard;
    const { loginEmail } = await import('~/state/slices/session/loginEmail');
    const { waitForBaseAsynchronousLoaders } = await import('~/startup/appInit');
    const Root = mockRoot;
    errors.length = 0;
    await render(<Root />);
    await waitForBaseAsynchronousLoaders();
    if (email) await loginEmail({ email, password: PASSWORD });
    await settle(() => routes().length > 2 && routes().includes('AppModal_Main') === !!email);
    if (email) await dismissGreetings();
    else home = frontOf(rootState()!);
  }

  async function stop(): Promise<void> {
    const { endSession } = await import('~/state/slices/session/endSession');
    await cleanup();
    endSession('logout');
    await forget();
    while (pending > 0) await pause(20);
  }

  return {
    errors,
    routes,
    passed,
    settle,
    lookFor,
    take,
    start,
    showDashboard,
    goToStart,
    goBack,
    stop,
  };
}
