/*
 * Renders the steps of deleting a goal and checks the words and callbacks at each: the questions
 * before deletion, the confirmation after it, the survey with a typed reason, and a failed
 * request. The tests share one goal builder, one account and two mocks, "done" for going on and
 * "cancel" for closing. Server answers are supplied per test through the api option.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { SavingsGoal } from '~/models/goals/goalKinds';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { DeleteGoalAreYouSure } from './DeleteGoalAreYouSure';
import { DeleteGoalConfirmation } from './DeleteGoalConfirmation';
import { DeleteGoalConfirmationSheet } from './DeleteGoalConfirmationSheet';
import { DeleteGoalSurvey } from './DeleteGoalSurvey';
import { DeleteGoalSurveyOtherSheet } from './DeleteGoalSurveyOtherSheet';

const institution = { id: 'i1', name: 'Acme Bank' };
const goalWith = (currentCentsSaved: number) =>
  ({
    id: 7,
    name: 'Trip',
    currentCentsSaved,
    config: {
      __typename: 'CustomSavingsGoalConfig',
      sourceAccount: { id: 'a1', number: '1234', masterAccount: { institution } },
    },
  }) as SavingsGoal;
const account = { number: '1234', institution };
const route = Route.FinancialGoalsDetails_DeleteSurvey;
const [done, cancel] = [jest.fn(), jest.fn()];
// The mocks live for the whole module, so without this, calls from one test would count in the
// next.
beforeEach(() => jest.clearAllMocks());

test.each([
  [0, /^This goal will be permanently deleted\.$/, /^If you want to start saving again/],
  [
    12_345,
    /Your savings of \$123\.45 will be transferred to Acme Bank \(1234\)/,
    /remaining funds \(\$123\.45\) will be transferred back into your Acme Bank account ending in 1234/,
  ],
])(
  'before deleting a goal with savings of %s cents, the user is told what happens next',
  async (cents, first, second) => {
    // WithSourceAccount narrows the node to Account, so the answer needs this type name besides
    // the account's fields.
    const api = { SavingsGoalAccountForDeletion: { node: { __typename: 'Account', ...account } } };
    const question = { goal: goalWith(cents), onCancel: cancel, onDeleteGoal: done };
    await renderScreen(() => <DeleteGoalAreYouSure {...question} />, { route, api });
    expect(await screen.findByText(first)).toBeOnTheScreen();
    await fireEvent.press(screen.getByText('Delete Goal'));
    expect(done).toHaveBeenLastCalledWith(expect.objectContaining(account));
    await screen.unmount();
    await renderScreen(() => <DeleteGoalConfirmationSheet type="savings" {...question} />, {
      route,
      api,
    });
    expect(await screen.findByText(second)).toBeOnTheScreen();
    await fireEvent.press(screen.getByText('Yes, Delete This Goal'));
    // The count covers both dialogs, one press each, since the mocks are cleared between tests and
    // not within one.
    expect(done).toHaveBeenCalledTimes(2);
    expect(cancel).not.toHaveBeenCalled();
  },
);

// The end anchors in the patterns matter: with 0 cents the waiting sentence must stop after
// "closing your account", and with 12,345 cents it must go on to the checking account.
test.each([
  [0, 'closed', ['Your goal has been deleted']],
  [12_345, 'closed', [/as soon as your \$123\.45 is transferred/, '3-5 Business Days']],
  [0, 'marked_for_closure', [/finish closing your account\.$/]],
  [12_345, 'marked_for_closure', [/back to your checking account\.$/, '5-7 Business Days']],
] as const)(
  'after deleting a goal with savings of %s cents (status: %s), the user is told what happens next',
  async (cents, result, texts) => {
    await renderScreen(
      () => (
        <DeleteGoalConfirmation
          goal={goalWith(cents)}
          sourceAccount={account}
          closureResult={result}
          onContinue={done}
        />
      ),
      { route },
    );
    for (const text of texts) expect(screen.getByText(text)).toBeOnTheScreen();
  },
);

test.each([
  [null, 'closed'],
  ['2027-03-05T12:00:00Z', 'marked_for_closure'],
])('a goal can be deleted with a reason that the user types (case %#)', async (at, result) => {
  // The two goals carry opposite marks, so reading the wrong one would flip the result. With a
  // null date, goal 7 is unmarked and goal 6 is marked, and the expected result is "closed".
  const goals = [
    { id: 6, markedForClosureAt: at ? null : '2027-01-01T12:00:00Z' },
    { id: 7, markedForClosureAt: at },
  ];
  const { service, opened } = await renderScreen(
    () => <DeleteGoalSurvey goal={{ id: 7 }} onContinue={done} onCloseButtonPress={cancel} />,
    {
      route,
      api: {
        TryCloseFinancialGoalAndSubmitSurvey: {
          tryCloseFinancialGoalAndSubmitSurvey: { financialGoalFeature: { goals } },
        },
      },
    },
  );
  await fireEvent.press(screen.getByText('Other'));
  await waitFor(() => expect(opened).toHaveLength(1));
  // The survey hands its submit callback to the sheet through the navigation params, so the test
  // takes it from there and renders the sheet itself.
  const sheet = opened[0]!.params as { onSubmit: (text: string) => void };
  await render(<DeleteGoalSurveyOtherSheet {...sheet} onRequestClose={cancel} />);
  await fireEvent.changeText(screen.getByLabelText('Your reason'), 'A boat');
  await fireEvent.press(screen.getByText('Continue'));
  // The same mock serves both the survey and the sheet, so one call here means that just one of
  // them has asked to close.
  expect(cancel).toHaveBeenCalledTimes(1);
  await waitFor(() => expect(done).toHaveBeenCalledWith(result));
  expect(
    service.requestsOf('TryCloseFinancialGoalAndSubmitSurvey')[0]?.variables['input'],
  ).toMatchObject({
    goalId: 7,
    deletionReason: 'other',
    freeformDeletionFeedback: 'A boat',
  });
});

test('if deleting a goal fails, the survey closes and an error appears', async () => {
  await renderScreen(
    () => <DeleteGoalSurvey goal={{ id: 7 }} onContinue={done} onCloseButtonPress={cancel} />,
    { route, api: { TryCloseFinancialGoalAndSubmitSurvey: new Error('Not now') } },
  );
  await fireEvent.press(screen.getByText('Need the money sooner'));
  expect(await screen.findByText(/error deleting your goal/)).toBeOnTheScreen();
  expect(cancel).toHaveBeenCalledTimes(1);
  expect(done).not.toHaveBeenCalled();
});
