/*
 * Tests when, how often and for which user an incoming link is opened. `openLink` is mocked, so
 * the tests check which links were handed to it, and the link sources are fakes that a test can
 * script. `start` renders the listener with a given state and returns two helpers: `deliver` sends
 * a link to the running app, and `set` replaces the state. Scripts for launch links must be in
 * place before `start`, because the listener asks its sources as soon as it mounts.
 */
import { configureStore } from '@reduxjs/toolkit';
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { trackEvent } from '~/analytics/trackEvent';
import { openLaunchTab, setLaunchTab } from '~/navigation/helpers/launchTab';
import { externalLinks } from '~/platform/externalLinks/externalLinks.fake';
import { incomingLinks } from '~/platform/externalLinks/incomingLinks';
import { messaging } from '~/platform/messaging/messaging.fake';
import { CarvolinManager } from '~/platform/nativeModule/CarvolinManager.fake';
import { InitialDeeplinkListener } from './InitialDeeplinkListener';
import { openLink } from './openLink';
import { parseLink } from './parseLink';

jest.mock('./openLink', () => ({ openLink: jest.fn() }));
jest.mock('~/analytics/trackEvent');

/**
 * Meets each condition for opening a link. It has no `userId`, so links that arrive in this state
 * are not tied to a user.
 */
const READY = {
  session: { sessionId: 's1', hasDeterminedIfOnboardingNeeded: true },
  onboarding: { isOnboarding: false },
  appState: { state: 'active', touchIdStatus: 'none' },
};
const SIGNED_OUT = {
  ...READY,
  session: { sessionId: null, hasDeterminedIfOnboardingNeeded: false },
};
const LINK = '/dashboard/recurring';

const opened = () => jest.mocked(openLink).mock.calls.map(([url]) => url);
const received = () =>
  jest
    .mocked(trackEvent)
    .mock.calls.flatMap(([name, properties]) => (name === 'Deeplink Received' ? [properties] : []));
/**
 * Runs pending promises and timers that are already due, without moving the clock forward.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(0));

async function start(initial: object) {
  const store = configureStore({
    // A `set` action replaces the whole state and does not merge it, so tests must pass complete
    // states.
    reducer: (state: object = initial, action: { type: string; state?: object }) =>
      action.type === 'set' ? (action.state ?? state) : state,
  });
  await render(
    <Provider store={store}>
      <InitialDeeplinkListener />
    </Provider>,
  );
  // Lets the sources answer with their launch links before the test goes on.
  await settle();
  const deliver = async (url: string) => {
    await act(() => incomingLinks.deliver(url));
    await settle();
  };
  const set = async (state: object) => {
    await act(() => void store.dispatch({ type: 'set', state }));
    await settle();
  };
  return { deliver, set };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  for (const kit of [externalLinks, messaging, CarvolinManager]) kit.reset();
});

test.each([
  ['while signed out', SIGNED_OUT],
  ['before the app knows whether onboarding is needed', { ...READY, session: { sessionId: 's1' } }],
  ['during maintenance', { ...READY, session: { ...READY.session, isInMaintenanceMode: true } }],
  ['during onboarding', { ...READY, onboarding: { isOnboarding: true } }],
  [
    'while the app is in the background',
    { ...READY, appState: { state: 'background', touchIdStatus: 'none' } },
  ],
  [
    'while the app is locked',
    { ...READY, appState: { state: 'active', touchIdStatus: 'presented' } },
  ],
])(
  'a link that arrives %s opens as soon as the app is ready, and does not open again',
  async (_, blocked) => {
    const { deliver, set } = await start(blocked);
    await deliver(LINK);
    // A waiting link has no time limit: it is still held after a minute.
    await act(() => jest.advanceTimersByTimeAsync(60_000));
    expect(opened()).toEqual([]);
    await set(READY);
    // Blocking the app and making it ready again reruns the effect that opens links. The link must
    // already have been released by then, or it would open twice.
    await set(blocked);
    await set(READY);
    expect(opened()).toEqual([LINK]);
  },
);

test.each([
  ['opens when the same user signs in again', 7, [LINK]],
  ['does not open when another user signs in', 8, []],
])('a link that is waiting when the user logs out %s', async (_, userId, links) => {
  const as = (id: number) => ({ ...READY, session: { ...READY.session, userId: id } });
  // The failed unlock keeps the link waiting, and the link remembers user 7, who was signed in
  // when it arrived.
  const { deliver, set } = await start({ ...as(7), appState: { touchIdStatus: 'failed' } });
  await deliver(LINK);
  // Signing out does not discard the link. The users are compared only once the app is ready
  // again, so user 7 gets the link and for user 8 it is dropped.
  await set(SIGNED_OUT);
  await set(as(userId));
  expect(opened()).toEqual(links);
});

// Both sources report the same link within five seconds, so the second report is ignored and only
// one event is tracked, with count 0.
test('the link that launched the app opens once, even if several sources report it', async () => {
  messaging.script({ getInitialUrl: async () => LINK });
  externalLinks.script({ getInitialUrl: async () => LINK });
  await start(READY);
  expect(opened()).toEqual([LINK]);
  expect(received()).toEqual([
    expect.objectContaining({ eventCount: 0, deeplinkUrl: LINK, analyticsSource: 'no-manager' }),
  ]);
});

test('a link selects its tab, unless the link launched the app, which then starts on that tab anyway', async () => {
  const link = '/dashboard/grow';
  // Imitates an app start in which the tab navigator has already opened the tab that the link asks
  // for.
  setLaunchTab(parseLink(link));
  openLaunchTab();
  externalLinks.script({ getInitialUrl: async () => link });
  const { deliver } = await start(READY);
  // Without this wait, the second delivery would count as a repeat of the launch link and be
  // ignored.
  await act(() => jest.advanceTimersByTimeAsync(5000));
  await deliver(link);
  // The second argument tells `openLink` that the tab is already open. It holds for the launch
  // link only, because the launch tab is forgotten once that link is released.
  expect(jest.mocked(openLink).mock.calls).toEqual([
    [link, true],
    [link, false],
  ]);
});

// The sources are asked independently, each with its own error handler, so a rejection from two of
// them does not hold back the third.
test('if one source of links fails, such as a third-party SDK, links from the other sources still open', async () => {
  CarvolinManager.script({ getInitialURL: () => Promise.reject(new Error('no module')) });
  messaging.script({ getInitialUrl: () => Promise.reject(new Error('no kit')) });
  externalLinks.script({ getInitialUrl: async () => LINK });
  await start(READY);
  expect(opened()).toEqual([LINK]);
});

test('a different link opens at once, but the same link opens again only after five seconds', async () => {
  const { deliver } = await start(READY);
  await deliver(LINK);
  await deliver(LINK);
  await deliver('/dashboard');
  // The limit itself counts as a new arrival: a repeat is ignored only if less than 5000 ms have
  // passed.
  await act(() => jest.advanceTimersByTimeAsync(5000));
  await deliver('/dashboard');
  expect(opened()).toEqual([LINK, '/dashboard', '/dashboard']);
  // The ignored repeat does not use up a number, so the three opened links are counted 0, 1 and 2.
  expect(received().map((event) => event?.['eventCount'])).toEqual([0, 1, 2]);
});

test('the later of two waiting links opens, even if the first takes longer to resolve', async () => {
  const { promise: first, resolve: resolveFirst } = Promise.withResolvers<string>();
  // Keeps the target of the first link open until the test supplies it, after the second link has
  // arrived.
  CarvolinManager.script({ getAndTrackBrazeDeeplink: () => first });
  const { deliver, set } = await start(SIGNED_OUT);
  await deliver('https://click.email.velmormoney.com/x');
  await deliver(LINK);
  // The first link has arrival number 1, but number 2 is already being held, so this late target
  // is discarded.
  resolveFirst('/dashboard');
  await settle();
  await set(READY);
  expect(opened()).toEqual([LINK]);
});

test.each([
  ['/auth-callback?code=1', true],
  ['velmormoney:///auth-callback', false],
  ['/auth-callback/../dashboard/spending', false],
  ['/auth-callback/%2e%2e/dashboard/spending', false],
  ['/auth-callbacks', false],
  ['/test/set-theme/dark', true],
  ['velmormoney://test/set-theme/dark', true],
  ['/dashboard?next=/test/set-theme/dark', false],
  ['https://example.org/test/set-theme/dark', false],
  ['https://app.velmormoney.com/dashboard', false],
  ['https://app.velmormoney.com/sso/reset-password?token=1', true],
])(
  'a signed-out user’s link waits for the sign-in, unless the link needs none: %s',
  async (url, opensAtOnce) => {
    const { deliver } = await start(SIGNED_OUT);
    await deliver(url);
    expect(opened()).toEqual(opensAtOnce ? [url] : []);
  },
);

describe('tracked links', () => {
  const TRACKED = 'https://click.email.velmormoney.com/x';

  test('a tracked link opens its target', async () => {
    CarvolinManager.script({ getAndTrackBrazeDeeplink: async () => '/dashboard' });
    const { deliver } = await start(READY);
    await deliver(TRACKED);
    expect(opened()).toEqual(['/dashboard']);
    // The event keeps the tracked link as `initialUrl`, although the target is what opens.
    expect(received()[0]).toMatchObject({ initialUrl: TRACKED, analyticsSource: 'manager' });
  });

  test.each([
    ['can’t be found', () => Promise.reject(new Error('offline'))],
    ['never arrives', () => new Promise<never>(() => undefined)],
  ])(
    'a tracked link opens in its original form if its target %s',
    async (_, getAndTrackBrazeDeeplink) => {
      CarvolinManager.script({ getAndTrackBrazeDeeplink });
      const { deliver } = await start(READY);
      await deliver(TRACKED);
      // Reaches the ten-second limit, which ends the wait for a target that never arrives. A
      // rejected request has fallen back to the original link before that.
      await act(() => jest.advanceTimersByTimeAsync(10_000));
      expect(opened()).toEqual([TRACKED]);
      expect(received()[0]).toMatchObject({ analyticsSource: 'manager-error' });
    },
  );

  test('a link that mentions the tracking host only in its query is not treated as a tracked link', async () => {
    const { deliver } = await start(READY);
    await deliver('https://example.org/?from=click.email.velmormoney.com');
    // The one call is the question for the launch link at mount. Only the host is compared with
    // the tracking hosts, so no target was requested.
    expect(CarvolinManager.calls.map(({ method }) => method)).toEqual(['getInitialURL']);
  });

  // The report ends after the analytics event, so the link is never held and cannot replace one
  // that is waiting.
  test('a link from an ad campaign is reported to analytics, but opens nothing', async () => {
    const { deliver } = await start(READY);
    await deliver('https://carvolin.sng.link/abc');
    expect(trackEvent).toHaveBeenCalledWith('MMP Link Received', {
      initialUrl: 'https://carvolin.sng.link/abc',
    });
    expect(opened()).toEqual([]);
  });
});
