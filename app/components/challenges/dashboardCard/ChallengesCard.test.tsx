import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { AppState, type AppStateStatus } from 'react-native';
import { trackEvent } from '~/analytics/trackEvent';
import { Route } from '~/navigation/helpers/Route';
import { setIsScrambled } from '~/state/stores/scrambledDemoMode/scrambledDemoMode';
import { renderScreen } from '~/testing/renderScreen';
import { ChallengesCard } from './ChallengesCard';

jest.mock('~/analytics/trackEvent');

const day = (days: number) => DateTime.local().plus({ days }).toISODate();
const pulse = {
  __typename: 'Challenge',
  id: 'c',
  type: 'financial_pulse',
  status: 'active',
  dismissed: false,
  startDate: day(-3),
  endDate: day(7),
  updatedAt: day(-1),
  completedDate: null,
  data: { logins: 2 },
};

function show(challenge: object) {
  const viewer = {
    id: 'u',
    challengesCohort: { slug: 'challenges-2025-08_on' },
    challenges: [challenge],
  };
  return renderScreen(() => <ChallengesCard viewer={viewer as never} />, {
    route: Route.Home_Dashboard,
    api: { UpdateChallenge: new Error('down') },
  });
}

test('a completion that failed goes again at the next showing, and its event once', async () => {
  const listeners: ((state: AppStateStatus) => void)[] = [];
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.push(listener as (typeof listeners)[number]);
    return { remove: () => {} } as never;
  });
  const { service } = await show(pulse);
  await screen.findByText('Claim your badge');
  await waitFor(() => expect(service.requestsOf('UpdateChallenge')).toHaveLength(1));

  service.answer({
    UpdateChallenge: {
      updateChallenge: { __typename: 'UpdateChallengePayload', challenge: pulse },
    },
  });
  for (const state of ['background', 'active'] as const)
    await act(async () => listeners.forEach((listener) => listener(state)));
  const completions = () =>
    jest.mocked(trackEvent).mock.calls.filter(([name]) => name === 'Challenge Completed');
  await waitFor(() => expect(completions()).toEqual([['Challenge Completed', { finished: true }]]));
  const input = {
    challengeId: 'c',
    status: 'completed',
    data: { logins: 3 },
    completedDate: day(0),
  };
  expect(service.requestsOf('UpdateChallenge').map(({ variables }) => variables)).toEqual([
    { input },
    { input },
  ]);
}, 30_000);

test('a change that is due waits for the end of demo mode', async () => {
  setIsScrambled(true);
  const { service } = await show(pulse);
  await screen.findByText('Claim your badge');
  expect(service.requestsOf('UpdateChallenge')).toEqual([]);
  await act(async () => setIsScrambled(false));
  await waitFor(() => expect(service.requestsOf('UpdateChallenge')).toHaveLength(1));
}, 30_000);

test('a card whose dismissal failed comes back', async () => {
  const { service } = await show({ ...pulse, status: 'failed', updatedAt: day(0) });
  await fireEvent.press(await screen.findByText('Dismiss'));
  await waitFor(() => expect(service.requestsOf('UpdateChallenge')).toHaveLength(1));
  await screen.findByText('Challenge ended');
}, 30_000);
