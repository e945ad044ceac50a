/*
 * Checks how an intro page opens, ends, gets skipped and is remembered. The first four tests mount
 * InterstitialHost directly through `play`, on fake timers, with separate mocks for opening the
 * next screen (`on`) and for removing the page (`onGone`). The last two go through
 * InterstitialProvider and the context or hook, with a button as the page below, so they also
 * cover the end of a session and the record of viewed pages.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { use } from 'react';
import { LOGIN_EMAIL_COMPLETE, RESET_SESSION } from '~/api/sessionConstants';
import { Button } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import { getStore } from '~/state/store/getStore';
import { notePlace } from '~/testing/flattening';
import { renderScreen } from '~/testing/renderScreen';
import { endCurrentSession } from '~/utilities/session/currentSession';
import { InterstitialContext, type Playing } from './InterstitialContext';
import { InterstitialHost } from './InterstitialHost';
import { InterstitialProvider } from './InterstitialProvider';
import { useInterstitial } from './useInterstitial';
import { useInterstitialsEnabled } from './useInterstitialsEnabled';
import { viewedInterstitials } from './viewedInterstitials';

/**
 * Mounts the host with mocks that are spread after `playing`. The cohort slug ends in `_on`, which
 * is the value the host compares with, so animated pages get their skip button here.
 */
async function play(playing: Omit<Playing, 'on'>) {
  // Must come before the render, because timers that start at mount would otherwise be real and
  // `wait` could not advance them.
  jest.useFakeTimers();
  const calls = { on: jest.fn(), onGone: jest.fn() };
  const slug = 'onboarding-skippable-animations_on';
  await renderScreen(() => <InterstitialHost {...playing} {...calls} />, {
    route: Route.Authentication_Welcome,
    api: { DeviceCohort: { deviceCohort: { __typename: 'Cohort', slug } } },
  });
  return calls;
}

/**
 * React applies state updates when `act` ends, so a timeout that depends on a new render starts
 * counting only in the next `wait`. Two short waits are therefore not the same as one long wait.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

afterEach(() => jest.useRealTimers());

test('the screen after the welcome logo opens only once, and before the logo’s animation ends', async () => {
  const { on, onGone } = await play({ rive: 'welcome-logo', isStill: false, proceed: 'during' });
  // 400 ms is past the entrance of 300 ms, after which `proceed: 'during'` opens the next screen.
  // The logo is still playing, so `onGone` has no call yet.
  await wait(400);
  expect([on.mock.calls.length, onGone.mock.calls.length]).toEqual([1, 0]);
  // After 2400 ms in total, even the longest logo sequence of 2150 ms is over and the exit begins.
  // The separate wait below then covers the 300 ms of the exit.
  await wait(2000);
  await wait(400);
  expect([on.mock.calls.length, onGone.mock.calls.length]).toEqual([1, 1]);
});

test('skipping an animated intro page opens the next screen immediately, and only once', async () => {
  const { on } = await play({ rive: 'feedback', isStill: false });
  await wait(500);
  await fireEvent.press(screen.getByLabelText('Skip animation'));
  expect(on).toHaveBeenCalledTimes(1);
  // Lets time run on after the skip, so that a late end of the page would show up as a second
  // call.
  await wait(5000);
  expect(on).toHaveBeenCalledTimes(1);
});

// The time is the share of one slide: 21,000 ms for three explainer slides gives 7000 ms each.
test.each([
  ['FLA-explainer', 7000, [/^Let’s Link All/, /^It’s Easy/, /^Find Unwanted/]],
  ['feature-highlight', 4200, ['Money-Saving Tools', 'Track Bills & Earnings', /^Treat Yourself/]],
] as const)(
  'the intro page "%s" shows all its slides before the next screen opens',
  async (rive, ms, titles) => {
    const { on } = await play({ rive, isStill: false });
    for (const title of titles) {
      expect(on).not.toHaveBeenCalled();
      // Comparing the whole list proves that the previous slide has gone and that the next one has
      // not come too early.
      expect(titles.filter((one) => screen.queryByText(one))).toEqual([title]);
      await wait(ms);
    }
    expect(on).toHaveBeenCalledTimes(1);
  },
);

test('an intro page without animation stays open until the user presses “Continue”', async () => {
  const { on } = await play({ rive: 'feedback', isStill: true });
  await wait(10_000);
  expect(on).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByText('Continue'));
  expect(on).toHaveBeenCalledTimes(1);
});

test('an intro page closes at the end of the session without opening the next screen', async () => {
  const on = jest.fn();
  const Step = () => {
    const play = use(InterstitialContext);
    return (
      <Button label="Next" onPress={() => void play({ rive: 'feedback', isStill: true, on })} />
    );
  };
  const Steps = () => (
    <InterstitialProvider>
      <Step />
    </InterstitialProvider>
  );
  await renderScreen(Steps, { route: Route.Authentication_Welcome });
  // The query includes hidden elements, because the provider hides this page from accessibility
  // while an interstitial covers it.
  const isInPlace = notePlace(() => screen.getByText('Next', { includeHiddenElements: true }));
  await fireEvent.press(screen.getByText('Next'));
  await screen.findByText('Continue');
  // The page below the interstitial must not be recreated, because a text field on it would lose
  // the focus.
  expect(isInPlace()).toBe(true);
  await act(endCurrentSession);
  expect(screen.queryByText('Continue')).toBeNull();
  expect(on).not.toHaveBeenCalled();
});

test('each user sees an intro page only once, even after a restart of the app', async () => {
  const on = jest.fn();
  const Step = () => {
    const [goOn] = useInterstitial({ on, rive: 'feedback' });
    // Plays the same page under another `animationName`. The end of the test shows that having
    // viewed one does not count as having viewed the other.
    const [goElsewhere] = useInterstitial({ on, rive: 'feedback', animationName: 'another' });
    const { animationType } = useInterstitialsEnabled('feedback');
    return (
      <>
        <Button label={`Next, ${animationType}`} onPress={() => void goOn()} />
        <Button label="Elsewhere" onPress={() => void goElsewhere()} />
      </>
    );
  };
  const Steps = () => (
    <InterstitialProvider>
      <Step />
    </InterstitialProvider>
  );
  await renderScreen(Steps, {
    route: Route.Authentication_Welcome,
    api: {
      // Answers with the `_off` cohort for whichever experiment is asked for. Together with the
      // disabled animations this leads to the type `static`, which the button's label makes
      // visible.
      DeviceCohort: ({ experimentSlug: experiment }) => ({
        deviceCohort: { slug: `${experiment as string}_off` },
      }),
      RiveAnimationsEnabled: { riveAnimationsEnabled: false },
    },
  });
  const { dispatch } = getStore();
  // Finding the button by its full label also waits until the animation type has settled on
  // `static`.
  const goOn = async () => fireEvent.press(await screen.findByText('Next, static'));
  await goOn();
  await fireEvent.press(await screen.findByText('Continue'));
  await waitFor(() => expect(screen.queryByText('Continue')).toBeNull());
  expect(on).toHaveBeenCalledTimes(1);
  await goOn();
  await waitFor(() => expect(on).toHaveBeenCalledTimes(2));
  // Simulates a restart of the app.
  viewedInterstitials.clear();
  // The in-memory record is empty now, so `on` can run without a page only if the view was also
  // stored elsewhere.
  await goOn();
  await waitFor(() => expect(on).toHaveBeenCalledTimes(3));
  expect(screen.queryByText('Continue')).toBeNull();

  await act(() => dispatch({ type: LOGIN_EMAIL_COMPLETE, payload: { session: 's', userId: 1 } }));
  // Needs its own `act` after the login. The provider reacts to a change from signed in to signed
  // out, so it must have rendered the signed-in state first.
  await act(async () => dispatch({ type: RESET_SESSION }));
  await goOn();
  await fireEvent.press(await screen.findByText('Continue'));
  await waitFor(() => expect(screen.queryByText('Continue')).toBeNull());
  expect(on).toHaveBeenCalledTimes(4);
  await fireEvent.press(screen.getByText('Elsewhere'));
  await screen.findByText('Continue');
});
