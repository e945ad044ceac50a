import { act, fireEvent, screen } from '@testing-library/react-native';
import { use } from 'react';
import { Button } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { endCurrentSession } from '~/utilities/session/currentSession';
import { InterstitialContext, type Playing } from './InterstitialContext';
import { InterstitialHost } from './InterstitialHost';
import { InterstitialProvider } from './InterstitialProvider';

async function play(playing: Omit<Playing, 'on'>) {
  jest.useFakeTimers();
  const calls = { on: jest.fn(), onGone: jest.fn() };
  const slug = 'onboarding-skippable-animations_on';
  await renderScreen(() => <InterstitialHost {...playing} {...calls} />, {
    route: Route.Authentication_Welcome,
    api: { DeviceCohort: { deviceCohort: { __typename: 'Cohort', slug } } },
  });
  return calls;
}

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

afterEach(() => jest.useRealTimers());

test('the logo moves on beneath itself, and not again at its end', async () => {
  const { on, onGone } = await play({ rive: 'welcome-logo', isStill: false, proceed: 'during' });
  await wait(400);
  expect([on.mock.calls.length, onGone.mock.calls.length]).toEqual([1, 0]);
  await wait(2000);
  await wait(400);
  expect([on.mock.calls.length, onGone.mock.calls.length]).toEqual([1, 1]);
});

test('a tap ends an animation, whose own end then does nothing', async () => {
  const { on } = await play({ rive: 'feedback', isStill: false });
  await wait(500);
  await fireEvent.press(screen.getByLabelText('Skip animation'));
  expect(on).toHaveBeenCalledTimes(1);
  await wait(5000);
  expect(on).toHaveBeenCalledTimes(1);
});

test('the still form waits for its button', async () => {
  const { on } = await play({ rive: 'feedback', isStill: true });
  await wait(10_000);
  expect(on).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByText('Continue'));
  expect(on).toHaveBeenCalledTimes(1);
});

test('none covers the app once the session has ended', async () => {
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
  await fireEvent.press(screen.getByText('Next'));
  await screen.findByText('Continue');
  await act(endCurrentSession);
  expect(screen.queryByText('Continue')).toBeNull();
  expect(on).not.toHaveBeenCalled();
});
