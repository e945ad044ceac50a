/*
 * Tests the setup card, sheet and list against an imitated service that remembers the marks. Each
 * test picks the starting marks with keepMarks, renders one component with renderScreen and then
 * acts through visible texts and accessibility labels. Two tests swap the service's answers
 * midway, to check that a failed request changes nothing and that a second try works.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { CompleteSetupValueProp } from './CompleteSetupValueProp';
import { jumpToHomeScreen } from '~/navigation/helpers/jumpToHomeScreen';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { CompleteSetupValuePropSheet } from './CompleteSetupValuePropSheet';
import { CompleteSetupValuePropList } from './CompleteSetupValuePropList';
import { VALUE_PROP_TASKS } from './valuePropTasks';

// The tasks' own actions run for real, and only the navigation at their end is replaced, so that
// the tests can check the destination.
jest.mock('~/navigation/helpers/jumpToHomeScreen');
jest.mock('~/navigation/helpers/navigate');
jest.mock('~/analytics/trackEvent', () => ({ trackEvent: jest.fn() }));

/**
 * This user has no budget and no savings account, so neither feature makes its task complete by
 * itself.
 */
const viewer = { id: 'u', budgetPlan: null, savingsPlanAccounts: { edges: [] } } as never;
const PRAISE = 'You completed all your tasks! Way to go';

/**
 * Imitates the service, which stores an outcome for each setup task, such as `completed`. The first
 * tasks start with the given `outcomes`.
 */
function keepMarks(outcomes: string[]) {
  // Marks are only appended, so a step that is removed and then restored has two entries.
  const marks: object[] = [];
  const mark = (stepName: string, outcome: string) =>
    marks.push({
      __typename: 'Dismissible',
      id: `${marks.length}`,
      stepName,
      outcome,
      platformCompletedOn: null,
      timestamp: '2026-01-01T00:00:00Z',
    });
  // Outcomes are matched to tasks by position, so the order of VALUE_PROP_TASKS matters to the
  // tests: index 0 is subscriptions, 1 is bills, and 4 is the savings goal.
  outcomes.forEach((outcome, index) => mark(VALUE_PROP_TASKS[index]!.stepName, outcome));
  // Copies the array, so that an answer already given doesn't change when a later mark is added.
  const user = () => ({ viewer: { __typename: 'User', id: 'u', dismissibles: [...marks] } });
  return {
    Dismissibles: user,
    // Answers with the user's full list of marks, including the new one, so that the app can
    // update what it shows.
    MarkDismissible: ({ input }: { input?: { stepName: string; outcome: string } }) => {
      mark(input!.stepName, input!.outcome);
      return {
        markDismissible: {
          __typename: 'MarkDismissiblePayload',
          clientMutationId: null,
          ...user(),
        },
      };
    },
  };
}

// The five outcomes cover all five tasks. In the first case no task is left to count, and in the
// second the only one left is completed.
test.each([
  ['without congratulations once every task is removed', Array(5).fill('dismissed'), false],
  [
    'with congratulations once every task is completed or removed',
    ['completed', ...Array(4).fill('dismissed')],
    true,
  ],
])('the setup card closes %s', async (_, outcomes, isPraised) => {
  await renderScreen(() => <CompleteSetupValueProp viewer={viewer} variant="list" />, {
    route: Route.Home_Dashboard,
    api: keepMarks(outcomes),
  });
  await waitFor(() => expect(screen.queryByText('Get more from Velmor Money')).toBeNull());
  // The card's title is gone in both cases, so the congratulations are what tells them apart.
  expect(screen.queryByText(PRAISE) !== null).toBe(isPraised);
});

test('a task counts as completed in the setup progress if the user already uses the feature', async () => {
  const saver = { ...(viewer as object), savingsPlanAccounts: { edges: [{ node: { id: 'a' } }] } };
  await renderScreen(() => <CompleteSetupValueProp viewer={saver as never} variant="list" />, {
    route: Route.Home_Dashboard,
    api: keepMarks(['completed', 'dismissed']),
  });
  // Removing the bills task leaves four. Subscriptions has a `completed` mark and the savings
  // account completes the goal, which makes two.
  await screen.findByLabelText('Setup progress: 2 of 4 tasks completed');
});

test('a task that the user removes from the setup sheet can be restored', async () => {
  const close = jest.fn();
  // Subscriptions is already completed, so the sheet starts with the bills task.
  const marks = keepMarks(['completed']);
  // Marks can be read from the start, but storing one fails until the answers are replaced below.
  const { service } = await renderScreen(
    () => <CompleteSetupValuePropSheet viewer={viewer} onRequestClose={close} />,
    {
      route: Route.AppModal_CompleteSetupValuePropSheet,
      api: { ...marks, MarkDismissible: new Error('Down') },
    },
  );
  const remove = () => fireEvent.press(screen.getByText('Remove from list'));
  const marked = () =>
    service.requestsOf('MarkDismissible').map(({ variables }) => variables['input']);
  await screen.findByText('See Upcoming Bills');
  await remove();
  await screen.findByText('We couldn’t remove this task. Please try again.');
  // The task must still be there after the failed removal.
  screen.getByText('See Upcoming Bills');

  service.answer(marks);
  await remove();
  // The next task moves to the front, because the index stays 0 while the list gets shorter.
  await screen.findByText('See Payday View');
  await fireEvent.press(await screen.findByLabelText('Undo task removal'));
  // The restored task is back in its old place before payday, since the hook filters the tasks
  // without reordering them.
  await fireEvent.press(await screen.findByText('See Upcoming Bills'));
  expect(close).toHaveBeenCalledTimes(1);
  expect(navigateHomeStack).toHaveBeenCalledWith(Route.HomeStack_RecurringCalendar);
  await fireEvent.press(await screen.findByText('See Payday View'));
  expect(jumpToHomeScreen).toHaveBeenCalledWith(Route.Home_Recurring, { mode: 'upcoming' });
  await screen.findByText('Start your Budget');
  const mark = (stepName: string, outcome: string) => ({ stepName, outcome });
  // `dismissed` appears twice because the failed first request is recorded, too. The last two
  // marks come from the tasks' own actions.
  expect(marked()).toMatchObject([
    mark('complete_setup_bills', 'dismissed'),
    mark('complete_setup_bills', 'dismissed'),
    mark('complete_setup_bills', 'skipped'),
    mark('complete_setup_bills', 'completed'),
    mark('complete_setup_payday', 'completed'),
  ]);
});

test('removing the last setup task closes the list only once the removal can no longer be undone', async () => {
  const close = jest.fn();
  // Leaves just the last task, the savings goal, so that a single removal empties the list.
  const marks = keepMarks(Array(4).fill('dismissed'));
  const { service } = await renderScreen(
    () => <CompleteSetupValuePropList viewer={viewer} close={close} />,
    { route: Route.AppModal_CompleteSetupValuePropList, api: marks },
  );
  const { label } = VALUE_PROP_TASKS[4]!;
  // Waits until the stored marks have arrived, because without them more tasks would be listed.
  await waitFor(() => expect(screen.getAllByLabelText(/^Remove .* from list$/)).toHaveLength(1));
  const remove = () => fireEvent.press(screen.getByLabelText(`Remove ${label} from list`));

  await remove();
  await screen.findByText('Task removed');
  // Makes the undo fail once. The banner has to stay, as the next press on “Undo” depends on it.
  service.answer({ MarkDismissible: new Error('Down') });
  await fireEvent.press(screen.getByLabelText('Undo task removal'));
  await screen.findByText('We couldn’t bring this task back. Please try again.');
  service.answer(marks);
  await fireEvent.press(screen.getByLabelText('Undo task removal'));
  await screen.findByText(label);
  await waitFor(() => expect(screen.queryByText('Task removed')).toBeNull());

  await remove();
  await screen.findByText('Task removed');
  // The list is empty at this point, but the banner still offers “Undo”, so the list must not
  // close yet.
  expect(close).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByLabelText('Dismiss message'));
  await waitFor(() => expect(close).toHaveBeenCalledTimes(1));
});
