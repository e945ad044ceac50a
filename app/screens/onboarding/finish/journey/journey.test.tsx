/*
 * Plays the whole journey part of onboarding through its real navigator, from the loading page
 * over the four explained steps to the final button, and then checks the store. The clock is
 * faked, so the fixed waits of the screens cost little real time.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { Route } from '~/navigation/helpers/Route';
import { returnToHome } from '~/navigation/helpers/returnToHome';
import { UserJourneyNavigator } from '~/navigation/navigators/onboarding/UserJourneyNavigator';
import { setDismissableValue } from '~/state/dismissibles/setDismissableValue';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';

// The module is replaced by an automatic mock, so the test can count calls without leaving the
// screen.
jest.mock('~/navigation/helpers/returnToHome');

// With `advanceTimers`, the fake clock also follows real time, so code that polls or waits does
// not hang between the manual jumps.
beforeEach(() => jest.useFakeTimers({ advanceTimers: true }));
afterEach(() => jest.useRealTimers());

/**
 * The async variant lets promises settle between timers, which chained timeouts and renders need.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const press = (text: string) => fireEvent.press(screen.getByText(text));

test('a press on “Go to my dashboard” ends onboarding and opens the dashboard', async () => {
  // Without reduced motion, the test would take as long as the animations.
  jest.spyOn(AccessibilityInfo, 'isReduceMotionEnabled').mockResolvedValue(true);
  // Starting from false shows that the true at the end comes from finishing.
  setDismissableValue('dashboardWelcome', false);
  await renderScreen(UserJourneyNavigator, {
    route: Route.Onboarding_UserJourney,
    api: { UserJourneyReveal: { viewer: { userJourney: null } } },
  });
  screen.getByText('Setting up your dashboard');
  await wait(2500);
  // Longer than the intro delays of 800 and 300 ms.
  await wait(3000);
  for (const title of [
    "Here's an example of how this works",
    'At the top are your financial highlights',
    'Accounts let you see everything in one place',
    'The next step in your financial journey lives here',
  ]) {
    screen.getByText(title);
    await press('Continue');
    await wait(500);
  }
  // The answer contains no journey, so no card can open and the button has to wait for the 7000 ms
  // limit.
  expect(screen.queryByText('Go to my dashboard')).toBeNull();
  await wait(7000);
  await press('Go to my dashboard');
  await waitFor(() => expect(returnToHome).toHaveBeenCalledTimes(1));
  const { onboarding, dismissables } = getStore().getState();
  expect(onboarding.completedOnboardingSteps).toEqual(['userJourney', 'complete']);
  expect(dismissables.dashboardWelcome).toBe(true);
});
