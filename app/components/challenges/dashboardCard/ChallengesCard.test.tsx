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

const withChallenges = (challenges: object[], cohort = 'on') => (
  <ChallengesCard
    viewer={
      { id: 'u', challengesCohort: { slug: `challenges-2025-08_${cohort}` }, challenges } as never
    }
  />
);

const show = (...challenges: object[]) =>
  renderScreen(() => withChallenges(challenges), {
    route: Route.Home_Dashboard,
    api: { UpdateChallenge: new Error('down') },
  });

test('a challenge card shows the challenge’s task, remaining days and progress', async () => {
  const snapshot = { ...pulse, type: 'weekly_snapshot', updatedAt: day(0), data: { reviews: 0 } };
  const habit = { spend: 4550, spend_limit: 20_000 };
  const { opened } = await renderScreen(
    () => (
      <>
        {withChallenges([
          { ...pulse, type: 'challenge_accepted' },
          { ...pulse, updatedAt: day(0) },
        ])}
        {withChallenges([{ ...snapshot, startDate: '2027-02-25', endDate: day(15) }])}
        {withChallenges([{ ...snapshot, endDate: day(13) }])}
        {withChallenges([{ ...snapshot, data: { reviews: 1 } }])}
        {withChallenges([{ ...pulse, type: 'bad_habit_breaker', endDate: day(1), data: habit }])}
        {withChallenges([{ ...pulse, dismissed: true }])}
        {withChallenges([], 'off')}
      </>
    ),
    { route: Route.Home_Dashboard },
  );
  await fireEvent.press(screen.getByText('See your review'));
  await waitFor(() => expect(opened).toMatchObject([{ name: Route.AppModal_ChallengeSheet }]));
  const texts = screen.getAllByText(/./).map(({ props }) => props.children as string);
  const cards = texts.join('\n').split('Challenges').slice(1);
  expect(cards.map((card) => card.trim().split('\n'))).toEqual([
    ['Financial Pulse', 'Check in on your finances', '7 days left', '2/3 logins'],
    [
      'Weekly Snapshot',
      'Review spending insights',
      '15 days left',
      'Your review will be ready March 4',
    ],
    ['Weekly Snapshot', 'Review spending insights', '13 days left', 'See your review'],
    ['Weekly Snapshot', 'Review spending insights', '7 days left', '1/2 reviews'],
    ['Bad Habit Breaker', 'Reduce your spending', '1 day left', '$46 of $200'],
  ]);
});

test('a completed challenge that could not be saved is saved when the user returns to the app', async () => {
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

test('if the service refuses to update a challenge, the challenge is loaded again', async () => {
  setIsScrambled(true);
  const { service } = await show(pulse);
  await screen.findByText('Claim your badge');
  expect(service.requestsOf('UpdateChallenge')).toEqual([]);
  const refusal = Object.assign(new Error('It is over'), { name: 'REFUSED' });
  service.answer({ UpdateChallenge: refusal });
  await act(async () => setIsScrambled(false));
  await waitFor(() => expect(service.requestsOf('UpdateChallenge')).toHaveLength(1));
  await waitFor(() => expect(service.requestsOf('CurrentChallenge')).toHaveLength(1));
}, 30_000);

test('a challenge card reappears if its dismissal fails', async () => {
  const { opened, service } = await show({ ...pulse, status: 'failed', updatedAt: day(0) });
  await fireEvent.press(await screen.findByText('Dismiss'));
  await waitFor(() => expect(service.requestsOf('UpdateChallenge')).toHaveLength(1));
  await screen.findByText('Challenge ended');
  await fireEvent.press(screen.getByText('Submit feedback'));
  await waitFor(() => expect(opened).toMatchObject([{ name: Route.AppModal_ChallengesFeedback }]));
  await waitFor(() => expect(service.requestsOf('UpdateChallenge')).toHaveLength(2));
  expect(service.requestsOf('UpdateChallenge')[1]?.variables.input).toMatchObject({
    challengeId: 'c',
    dismissed: true,
  });
}, 30_000);

test('a challenge that the user joins on the dashboard replaces the offered challenges', async () => {
  const { opened, service } = await show();
  for (const label of ['Join Bad Habit Breaker', 'About Weekly Snapshot', 'Join Weekly Snapshot']) {
    const before = opened.length;
    await fireEvent.press(screen.getByLabelText(label));
    await waitFor(() => expect(opened).toHaveLength(before + 1));
  }
  expect(opened).toMatchObject([
    { name: Route.AppModal_ChallengesSpendingSheet },
    { name: Route.AppModal_JoinChallengeSheet, params: { challengeType: 'weekly_snapshot' } },
    { name: Route.AppModal_Alert },
  ]);
  const challenge = { ...pulse, type: 'weekly_snapshot', updatedAt: day(0), data: { reviews: 0 } };
  service.answer({ CreateChallenge: { createChallenge: { challenge } } });
  await fireEvent.press(screen.getByLabelText('Join Weekly Snapshot'));
  await screen.findByText('Review spending insights');
  expect(screen.queryByLabelText('Join Financial Pulse')).toBeNull();
  expect(opened[3]).toMatchObject({
    name: Route.AppModal_Challenges,
    params: { initialRouteName: Route.ChallengesConfirmation },
  });
  expect(service.requestsOf('CreateChallenge').map(({ variables }) => variables.input)).toEqual(
    Array(2).fill({ type: 'weekly_snapshot', clientMutationId: expect.any(String) }),
  );
  const [habits, sheet] = opened.map(
    ({ params }) => params as Record<string, (by?: object) => void>,
  );
  await act(async () => sheet!.onJoinChallenge!({ ...pulse, logins: 1 }));
  screen.getByText('Check in on your finances');
  await act(async () => habits!.onContinue!());
  await waitFor(() => expect(opened[4]).toEqual(opened[3]));
});
