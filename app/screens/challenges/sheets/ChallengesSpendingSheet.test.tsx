/*
 * Renders the challenge screens and sheets against canned service answers and checks what the user
 * sees, which requests go out and which routes open. renderScreen takes the answers by operation
 * name and returns service, which records requests, and opened, which collects the opened routes.
 * Several tests follow one order: let a mutation fail, check that nothing has closed, then supply
 * a good answer with service.answer and press again.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { Toast } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import { ChallengesNavigator } from '~/navigation/navigators/challenges/ChallengesNavigator';
import { answerAlert } from '~/testing/answerAlert';
import { renderScreen } from '~/testing/renderScreen';
import { ChallengesFeedbackWeeklySnapshot } from '../feedback/ChallengesFeedbackWeeklySnapshot';
import { WeeklySnapshotContent } from '../snapshot/WeeklySnapshotContent';
import { Challenges } from '../flow/Challenges';
import { ChallengeSheet } from './ChallengeSheet';
import { ChallengesSpendingSheet } from './ChallengesSpendingSheet';
import { JoinChallengeSheet } from './JoinChallengeSheet';

const CONFIRM = 'Confirm & start challenge';

// The end date is yesterday and 1000 of the limit of 2000 is spent, so the sheet shows Completed
// although the stored status is active.
test('the user can claim the badge of an ended challenge that the service still considers active', async () => {
  const onRequestClose = jest.fn();
  const { opened, service } = await renderScreen(
    () => <ChallengeSheet onRequestClose={onRequestClose} />,
    {
      route: Route.AppModal_ChallengesSpendingSheet,
      api: {
        UpdateChallenge: new Error('down'),
        CurrentChallenge: {
          viewer: {
            challenges: [
              {
                id: 'c',
                type: 'bad_habit_breaker',
                status: 'active',
                dismissed: false,
                startDate: DateTime.local().minus({ days: 31 }).toISODate(),
                endDate: DateTime.local().minus({ days: 1 }).toISODate(),
                data: { spend: 1000, spend_limit: 2000 },
              },
            ],
          },
        },
      },
    },
  );
  expect(await screen.findByText('Completed')).toBeOnTheScreen();
  await fireEvent.press(await screen.findByText('Claim your badge'));
  // The failure opens an alert, and the sheet must stay open so that the user can try again.
  await waitFor(() => expect(opened).toMatchObject([{ name: Route.AppModal_Alert }]));
  expect(onRequestClose).not.toHaveBeenCalled();
  service.answer({ UpdateChallenge: { updateChallenge: {} } });
  await fireEvent.press(await screen.findByText('Claim your badge'));
  await waitFor(() => expect(onRequestClose).toHaveBeenCalledTimes(1));
  // The first entry is the alert from the failed attempt.
  expect(opened.slice(1)).toMatchObject([{ name: Route.AppModal_ChallengeCompleted }]);
  // The failed attempt sent one request, because its error stopped the claim before the second
  // mutation. slice(1) drops it and leaves the two requests of the successful claim, whose order
  // matters.
  const sent = service.requestsOf('UpdateChallenge').map(({ variables }) => variables['input']);
  expect(sent.slice(1)).toMatchObject([
    { status: 'completed' },
    { status: 'claimed', dismissed: true },
  ]);
});

test('a challenge that has ended shows its end date and its final result', async () => {
  // Both dates lie in the past on whatever day the test runs, while the stored status is still
  // active. The days left must therefore stop at 0 and not turn negative.
  const challenge = {
    id: 'c',
    type: 'financial_pulse',
    status: 'active',
    startDate: '2024-02-22',
    endDate: '2024-03-03',
    updatedAt: '2024-03-01',
    data: { logins: 1 },
  };
  await renderScreen(() => <ChallengeSheet onRequestClose={jest.fn()} />, {
    route: Route.AppModal_ChallengeSheet,
    api: { CurrentChallenge: { viewer: { challenges: [challenge] } } },
  });
  await screen.findByText('Your challenge ended on March 3rd');
  screen.getByText('1/3 logins');
  screen.getByText('0 days left');
});

// Amounts are in cents. A positive sum becomes the limit unchanged, while a negative one of -500
// must give 0.
test.each([
  [12_345, 12_345],
  [-500, 0],
])(
  'if the recent spending is %i cents, the challenge suggests a limit of %i cents',
  async (spent, limit) => {
    const onContinue = jest.fn();
    const { service, opened } = await renderScreen(
      () => (
        <ChallengesSpendingSheet
          entryPoint="dashboard"
          onContinue={onContinue}
          onRequestClose={jest.fn()}
        />
      ),
      {
        route: Route.AppModal_ChallengesSpendingSheet,
        api: {
          ChallengesSpend: { viewer: { __typename: 'User', id: 'u', transactionAmountSum: spent } },
          CategoryInput: { viewer: { __typename: 'User', id: 'u', transactionCategories: [] } },
        },
      },
    );
    // fireEvent.press has no effect on a disabled button, so the test waits until the button is
    // enabled.
    await waitFor(() => expect(screen.getByRole('button', { name: CONFIRM })).toBeEnabled());
    // The category option without a selected category must be refused with a message.
    await fireEvent.press(screen.getByText('Spending Category'));
    await fireEvent.press(screen.getByText(CONFIRM));
    await screen.findByText('Category is required');

    await fireEvent.press(screen.getByText('Total Spend'));
    // The count of 1 after the first press also proves that the refused confirmation above sent no
    // CreateChallenge. No answer is configured for this mutation, so each attempt fails and opens
    // one more route, and the sheet must remain usable for the second attempt.
    for (const count of [1, 2]) {
      await fireEvent.press(screen.getByText(CONFIRM));
      await waitFor(() => expect(service.requestsOf('CreateChallenge')).toHaveLength(count));
      await waitFor(() => expect(opened).toHaveLength(count));
    }
    const [first, second] = service.requestsOf('CreateChallenge');
    expect(first?.variables).toEqual({
      input: {
        type: 'bad_habit_breaker',
        data: { spend_limit: limit },
        clientMutationId: expect.any(String),
      },
    });
    // The comparison includes clientMutationId, so a retry must reuse the id of the first attempt.
    expect(second).toEqual(first);
    // The suggested limit is based on a window that starts 30 days ago, with today as its ltDate.
    expect(service.requestsOf('ChallengesSpend')[0]?.variables).toMatchObject({
      gteDate: DateTime.local().minus({ days: 30 }).toISODate(),
      ltDate: DateTime.local().toISODate(),
    });
    // Neither attempt succeeded, so the flow must not move on.
    expect(onContinue).not.toHaveBeenCalled();
  },
  30_000,
);

// Total and category spending get different amounts here, so the limit on screen tells which of
// the two was used.
test('the limit of a new challenge is the recent spending in the selected category', async () => {
  const [onContinue, onRequestClose] = [jest.fn(), jest.fn()];
  const { service, opened } = await renderScreen(
    () => <ChallengesSpendingSheet entryPoint="onboarding" {...{ onContinue, onRequestClose }} />,
    {
      route: Route.AppModal_ChallengesSpendingSheet,
      api: {
        // The answer depends on the request: 4321 cents if it names categories, 98,765 cents
        // otherwise.
        ChallengesSpend: ({ categoryIds }) => ({
          viewer: { transactionAmountSum: categoryIds ? 4321 : 98_765 },
        }),
        CategoryInput: { viewer: { transactionCategories: [{ id: 'c', label: 'Shopping' }] } },
      },
    },
  );
  await screen.findByDisplayValue('$987.65');
  await fireEvent.press(screen.getByText('Spending Category'));
  await fireEvent.press(await screen.findByText('Select a category...'));
  await waitFor(() => expect(opened).toMatchObject([{ name: Route.AppModal_Select }]));
  // The test does not operate the select modal itself. It takes onChange from the route parameters
  // and calls it inside act, because the call updates the state of the mounted sheet.
  const { onChange } = opened[0]!.params as { onChange: (id: string) => void };
  await act(async () => onChange('c'));
  // Waits for the limit that belongs to the chosen kind before it presses the button; otherwise
  // the request could carry the limit of the previous kind.
  const confirm = async (kind: string, limit: string) => {
    await fireEvent.press(screen.getByText(kind));
    await screen.findByDisplayValue(limit);
    await waitFor(() => expect(screen.getByRole('button', { name: CONFIRM })).toBeEnabled());
    await fireEvent.press(screen.getByText(CONFIRM));
  };
  // CreateChallenge has no answer yet, so this attempt fails. Category c stays selected from
  // before, which is what makes the check of the first request below meaningful.
  await confirm('Total Spend', '$987.65');
  // The empty object matches the select modal opened earlier; the alert comes after it.
  await waitFor(() => expect(opened).toMatchObject([{}, { name: Route.AppModal_Alert }]));
  expect(onRequestClose).not.toHaveBeenCalled();

  service.answer({ CreateChallenge: { createChallenge: { challenge: { id: 'challenge_1' } } } });
  // The same sheet is used again after the failure, now with the category's sum of 4321 cents.
  await confirm('Spending Category', '$43.21');
  await waitFor(() => expect(onRequestClose).toHaveBeenCalledTimes(1));
  expect(onContinue).toHaveBeenCalledTimes(1);
  const sent = service.requestsOf('CreateChallenge').map(({ variables }) => variables.input);
  // The first request is for the total spending and must not carry the category selected earlier;
  // the second must have both the category and its own limit.
  expect(sent).toMatchObject([
    { data: expect.not.objectContaining({ transaction_category_id: 'c' }) },
    { data: { spend_limit: 4321, transaction_category_id: 'c' } },
  ]);
});

// The columns are the days left, the weeks already reviewed, the row to press, the status expected
// in the update and the final toast. Reviewing the second week completes a running challenge. In
// the last row the challenge ended yesterday, so the update carries no status and no praise
// follows.
test.each([
  [8, 0, 'Week 1', undefined, 'Woohoo! One week down, one to go'],
  [2, 1, 'Week 2', 'completed', 'Challenge complete!'],
  [-1, 1, 'Week 2', undefined, null],
])(
  'in a challenge (days left: %i, weeks reviewed: %i), the user can mark %s as reviewed',
  async (days, reviews, week, status, praise) => {
    // spyOn returns the existing spy if there is one, so mockReset is needed to drop the calls of
    // earlier tests and rows. The empty implementation keeps real toasts away.
    const show = jest.spyOn(Toast, 'show').mockReset().mockImplementation();
    const today = DateTime.local();
    // The challenge spans 20 days in each row: with 8 days left it started 12 days ago, with -1 it
    // started 21 days ago.
    const challenge = {
      id: 'challenge_1',
      type: 'weekly_snapshot',
      status: 'active',
      startDate: today.minus({ days: 20 - days }).toISODate(),
      endDate: today.plus({ days }).toISODate(),
      data: { reviews },
    };
    const { opened, service } = await renderScreen(
      () => <ChallengeSheet onRequestClose={jest.fn()} />,
      {
        route: Route.AppModal_ChallengeSheet,
        api: { CurrentChallenge: { viewer: { challenges: [challenge] } } },
      },
    );
    await fireEvent.press(await screen.findByText(week));
    // UpdateChallenge has no answer yet, so the first confirmation fails and must show the warning
    // toast.
    await answerAlert(opened, 'Mark as reviewed');
    expect(show.mock.lastCall?.[0]).toEqual({
      variant: 'warning',
      description: 'Something went wrong. Please try again later.',
    });
    service.answer({ UpdateChallenge: { updateChallenge: { challenge: { id: 'challenge_1' } } } });
    // Answers the alert a second time, which must send a new request.
    await answerAlert(opened, 'Mark as reviewed');
    await waitFor(() => expect(service.requestsOf('UpdateChallenge')).toHaveLength(2));
    // Without praise, the warning from the failed attempt must remain the only toast.
    if (praise) await waitFor(() => expect(show.mock.lastCall?.[0].description).toBe(praise));
    else expect(show).toHaveBeenCalledTimes(1);
    // Index 1 is the successful request. It must raise the count by one from the stored value, so
    // 0 becomes 1 and 1 becomes 2, and the failed attempt must not count.
    const sent = service.requestsOf('UpdateChallenge')[1]!.variables.input as { status?: string };
    expect(sent).toMatchObject({ challengeId: 'challenge_1', data: { reviews: reviews + 1 } });
    expect(sent.status).toBe(status);
  },
);

// Index 1 stands for the second week. From February 24, 2027, seven days lead to March 3 and
// fourteen to March 10.
test('the weekly snapshot compares the second week of the challenge with the first one', async () => {
  const sum = (totalAmount: number) => ({
    id: 'spent',
    spendingSummary: { totalAmount, totalNumTransactions: 3 },
  });
  const { service } = await renderScreen(
    () => <WeeklySnapshotContent startDate="2027-02-24" index={1} />,
    {
      route: Route.AppModal_Alert,
      api: { WeeklySnapshotReview: { viewer: { reviewWeek: sum(5000), previousWeek: sum(9900) } } },
    },
  );
  await screen.findByText('March 3 - March 10');
  // Amounts arrive in cents: 5000 is shown as $50, and 9900 - 5000 = 4900 as $49 less.
  screen.getByText('$50');
  screen.getByText('$49 less than the last 7 days');
  // The end of the previous week equals the start of the reviewed week, so the two periods adjoin
  // without a gap.
  expect(service.requestsOf('WeeklySnapshotReview')[0]?.variables).toEqual({
    previousWeekStart: '2027-02-24',
    previousWeekEnd: '2027-03-03',
    reviewWeekStart: '2027-03-03',
    reviewWeekEnd: '2027-03-10',
  });
});

// The same button is pressed three times: with no answer configured, with a null challenge and
// with a created one. Only the last press may close the sheet.
test('if joining a challenge fails, its sheet stays open', async () => {
  const show = jest.spyOn(Toast, 'show').mockReset().mockImplementation();
  const [onJoinChallenge, onRequestClose] = [jest.fn(), jest.fn()];
  const { opened, service } = await renderScreen(
    () => (
      <JoinChallengeSheet
        challengeType="financial_pulse"
        {...{ onJoinChallenge, onRequestClose }}
      />
    ),
    { route: Route.AppModal_Challenges },
  );
  await fireEvent.press(screen.getByText('Join challenge'));
  await waitFor(() => expect(opened).toMatchObject([{ name: Route.AppModal_Alert }]));
  // A null challenge is not an error of the request; it must be reported as an existing challenge,
  // through a toast and not an alert.
  service.answer({ CreateChallenge: { createChallenge: { challenge: null } } });
  await fireEvent.press(screen.getByText('Join challenge'));
  await waitFor(() =>
    expect(show).toHaveBeenLastCalledWith(
      expect.objectContaining({ description: 'Already joined a challenge' }),
    ),
  );
  // Covers both failures above, since the sheet has not been rendered anew in between.
  expect(onRequestClose).not.toHaveBeenCalled();
  const challenge = {
    id: 'challenge_1',
    type: 'financial_pulse',
    status: 'active',
    data: { logins: 1 },
  };
  service.answer({ CreateChallenge: { createChallenge: { challenge } } });
  await fireEvent.press(screen.getByText('Join challenge'));
  await waitFor(() => expect(onRequestClose).toHaveBeenCalledTimes(1));
  expect(onJoinChallenge).toHaveBeenCalledTimes(1);
});

// This type cannot be joined directly: the button must open the spending sheet, and the join sheet
// waits for that one to continue.
test('the user must set a spending limit before joining the habit challenge', async () => {
  const onRequestClose = jest.fn();
  const { opened, service } = await renderScreen(
    () => (
      <JoinChallengeSheet
        challengeType="bad_habit_breaker"
        onJoinChallenge={jest.fn()}
        onRequestClose={onRequestClose}
      />
    ),
    { route: Route.AppModal_Challenges },
  );
  await fireEvent.press(screen.getByText('Join challenge'));
  await waitFor(() =>
    expect(opened).toMatchObject([{ name: Route.AppModal_ChallengesSpendingSheet }]),
  );
  // Comparing both lists at once shows that so far nothing was sent and nothing was closed.
  expect([service.requests, onRequestClose.mock.calls]).toEqual([[], []]);
  // Stands in for a finished spending sheet by calling the callback it was given; this must close
  // the join sheet.
  (opened[0]!.params as { onContinue: () => void }).onContinue();
  expect(onRequestClose).toHaveBeenCalledTimes(1);
});

test('in the feedback form of a challenge, the user can select only one feeling at a time', async () => {
  const onRequestClose = jest.fn();
  await renderScreen(() => <ChallengesFeedbackWeeklySnapshot onRequestClose={onRequestClose} />, {
    route: Route.AppModal_Challenges,
  });
  // Submit stays disabled until a feeling is selected.
  expect(screen.getByRole('button', { name: 'Submit' })).toBeDisabled();
  for (const name of ['Great', 'Okay']) await fireEvent.press(screen.getByText(name));
  // getByRole throws if several elements match, so this also proves that pressing Okay has
  // deselected Great.
  expect(screen.getByRole('button', { selected: true })).toHaveTextContent('Okay');
  await fireEvent.press(screen.getByText('Submit'));
  expect(onRequestClose).toHaveBeenCalledTimes(1);
});

// Both ways out are tried in one render. onContinue is a mock, so the carousel is still there
// after Skip.
test('the onboarding continues after the user skips the challenges or joins one', async () => {
  const onContinue = jest.fn();
  const { service } = await renderScreen(
    () => <ChallengesNavigator entryPoint="onboarding" onContinue={onContinue} />,
    {
      route: Route.Challenges,
      api: {
        ChallengesCohort: { viewer: { challengesCohort: { slug: 'challenges-2025-08_ctf' } } },
        CreateChallenge: { createChallenge: { challenge: { id: 'challenge_1' } } },
      },
    },
  );
  await fireEvent.press(await screen.findByText('Skip'));
  expect(onContinue).toHaveBeenCalledTimes(1);
  await screen.findByLabelText('Next challenge');
  // The dots and the right-hand press area each move one card on, so together they lead from the
  // first card to the third.
  for (const turn of [
    screen.getByTestId('carousel_dots'),
    screen.getByLabelText('Next challenge'),
  ]) {
    await fireEvent.press(turn);
    // The button is disabled while the carousel moves; pressing it or turning again too early
    // would act on the wrong index.
    await waitFor(() =>
      expect(screen.getByRole('button', { name: 'Join challenge' })).toBeEnabled(),
    );
  }
  await fireEvent.press(screen.getByText('Join challenge'));
  await screen.findByText('Challenge accepted');
  // The type of the third card in this cohort proves that both turns were counted.
  expect(service.requestsOf('CreateChallenge')[0]?.variables.input).toMatchObject({
    type: 'financial_pulse',
  });
  // The first call came from Skip. Nothing is pressed for the second one, because
  // ChallengeAccepted continues by itself after its delay.
  await waitFor(() => expect(onContinue).toHaveBeenCalledTimes(2));
});

// Covers two rules: the index of the settled card selects the challenge to join, and the user's
// own join must not bring up AlreadyJoined.
test('"Join challenge" joins the challenge that the carousel shows', async () => {
  const onContinue = jest.fn();
  const { service } = await renderScreen(
    () => (
      <Challenges entryPoint="onboarding" onContinue={onContinue} onSkipConfirmation={jest.fn()} />
    ),
    {
      route: Route.Challenges,
      api: {
        ChallengesCohort: { viewer: { challenges: [], challengesCohort: { slug: 'on' } } },
        CreateChallenge: { createChallenge: { challenge: { id: 'challenge_1' } } },
      },
    },
  );
  await screen.findByLabelText('Next challenge');
  const challenges = [{ id: 'challenge_1' }];
  // Replaced after the first load, so that the carousel appears at first and the next
  // ChallengesCohort request then returns the joined challenge.
  service.answer({
    ChallengesCohort: { viewer: { challenges, challengesCohort: { slug: 'on' } } },
  });
  await fireEvent.press(screen.getByLabelText('Next challenge'));
  await waitFor(() => expect(screen.getByRole('button', { name: 'Join challenge' })).toBeEnabled());
  await fireEvent.press(screen.getByText('Join challenge'));
  await waitFor(() => expect(onContinue).toHaveBeenCalledTimes(1));
  // One turn from the first card leads to the second, which is the weekly snapshot in this cohort.
  expect(service.requestsOf('CreateChallenge')[0]?.variables.input).toMatchObject({
    type: 'weekly_snapshot',
  });
  // The user has just joined the challenge, so the message “You’ve already joined a challenge” must
  // not appear.
  await waitFor(() => expect(service.requestsOf('ChallengesCohort')).toHaveLength(2));
  // The heading belongs to the carousel screen, so finding it shows that AlreadyJoined has not
  // taken its place.
  expect(screen.getByText('Rise to the challenge')).toBeOnTheScreen();
});
