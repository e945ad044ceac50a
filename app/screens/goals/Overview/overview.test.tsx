/*
 * Tests the goals overview, the Goals tab and the deposit prompt shown after a paycheck, with
 * canned API answers keyed by operation name. Results are checked in three places: the text on
 * screen, the opened list of modals with their params, and the requests recorded by the service.
 * The builders at the top return new objects on each call, so a test can alter its goals without
 * affecting another.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { Toast } from '~/component-library';
import { HYSAVaporTestExperiment } from '~/components/savingsAccount/hysaVaporTestExperiment';
import { createClientForSessionCacheKey } from '~/graphql/createClientForSessionCacheKey';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { PromptDepositBasedOnTransaction } from '../PromptDepositBasedOnTransaction/PromptDepositBasedOnTransaction';
import { GoalOverview } from './GoalOverview';
import { GoalsTab } from './GoalsTab';

// Replaces the navigation helpers with mocks, so that a press is recorded and can be asserted
// without a real stack.
jest.mock('~/navigation/helpers/navigate');

const milestone = (progressPercent: number, left: object = {}) => ({ progressPercent, ...left });
/**
 * The id drives the numbers: goal 4 has $400 saved of $1,000 and stands at 80 percent of its
 * halfway milestone. The changes are merged at the top level, so passing config replaces all of
 * it, including accounts and milestones.
 */
const goal = (id: number, name: string, changes: object = {}) => ({
  id,
  name,
  currentCentsSaved: 10_000 * id,
  totalCentsToSave: 100_000,
  config: {
    __typename: 'CustomSavingsGoalConfig',
    sourceAccount: {
      id: `source ${id}`,
      name: `Bank ${id}`,
      available_balance: 50_000,
      displayedBalance: 100,
    },
    destinationAccount: { id: `savings ${id}`, savingsPlan: { id: `plan ${id}` } },
    milestones: {
      madeFirstContribution: milestone(100),
      madeTenthContribution: milestone(20, { depositsToAchieve: 1 }),
      saved50Percent: milestone(20 * id, { centsToAchieve: 10_099 }),
    },
  },
  ...changes,
});
const when = '2027-01-05T12:00:00Z';
const highlights = {
  depositStreak: 3,
  savedLast30DaysCents: 12_300,
  lastDepositAmountCents: 123_456,
};

/**
 * Renders the overview by itself, without the tab around it. The same highlights are used each
 * time, so the streak is always 3.
 */
const showGoals = (goals: object[], onZeroGoals?: () => void) =>
  renderScreen(
    () => (
      <GoalOverview
        headerLeft={null}
        navigateToCreateNewGoal={jest.fn()}
        navigateToGoalDeposit={jest.fn()}
        onZeroGoals={onZeroGoals}
      />
    ),
    {
      route: Route.Home_Goals,
      api: { GoalOverview: { viewer: { financialGoalFeature: { goals, highlights } } } },
    },
  );

// The goals go in out of order, so the expected order can't come from the input. The debt goal
// matches the name pattern too; its absence from the result shows that the overview leaves it out.
test('in the goals overview, goals that still need money come first', async () => {
  const { opened } = await showGoals([
    goal(6, 'Card debt', { config: { __typename: 'DebtGoalConfig' } }),
    goal(1, 'Unfinished', { config: { __typename: 'IncompleteSetupGoalConfig' } }),
    goal(2, 'Closing', { markedForClosureAt: when }),
    goal(3, 'Reached', { isComplete: true, currentCentsSaved: 100_000 }),
    goal(4, 'Paused', { pausedAt: when }),
    goal(5, 'Running'),
  ]);
  await screen.findByText('Your goals');
  const names = screen
    .getAllByText(/^(Card debt|Unfinished|Closing|Reached|Paused|Running)$/)
    .map(({ props }) => props['children'] as string);
  expect(names).toEqual([
    'Running',
    'Paused',
    'Reached',
    'Closing',
    'Unfinished',
    // These two names appear on the page twice: in the list of goals, and above the goal's next
    // milestone.
    'Running',
    'Paused',
  ]);
  // getByText fails on no match and on several, so each text must appear exactly once. $123 is the
  // 30-day total and $500 is what goal 5 has saved.
  for (const text of ['$123', '$1234.56', 'Keep up the savings!', '$500', 'You saved $1,000!'])
    expect(screen.getByText(text)).toBeOnTheScreen();
  expect(
    screen
      .getAllByLabelText('Goal Milestone')
      .map(({ props }) => props['accessibilityHint'] as string),
  ).toEqual(['Running: 1 deposit left to next milestone.', 'Paused: $100 left to next milestone.']);
  // Checks which milestone is picked. For goal 4 the halfway milestone is at 80 and the tenth
  // deposit at 20, and the former is shown. For goal 5 the halfway milestone is at 5 × 20 = 100,
  // already reached, which leaves the tenth deposit.
  const nextOnes = screen
    .getAllByLabelText('Goal Milestone')
    .map(
      (card) =>
        within(card).getByRole('image', { name: /reached/ }).props['accessibilityLabel'] as string,
    );
  expect(nextOnes).toEqual(['10th Deposit, not reached yet', '50% of Goal, not reached yet']);
  await fireEvent.press(screen.getByText('Open a savings account'));
  await waitFor(() =>
    expect(opened).toEqual([
      {
        name: Route.AppModal_HYSAOnboarding,
        params: { cohort: HYSAVaporTestExperiment.highInterestRate },
      },
    ]),
  );
});

// The closing goal also has pausedAt set, so this pins down that closure outranks a pause: the
// usual streak text stays and there is no Resume button.
test.each([
  ['Closing', { markedForClosureAt: when, pausedAt: when }, 'Keep up the savings!'],
  ['Paused', { pausedAt: when }, 'Deposits are on hold while your goals are paused!'],
])(
  'the goals overview says that deposits are on hold only if a goal is paused (state: %s)',
  async (name, changes, text) => {
    await showGoals([goal(1, name, changes)]);
    expect(await screen.findByText(text)).toBeOnTheScreen();
    expect(screen.queryAllByText('Resume')).toHaveLength(name === 'Paused' ? 1 : 0);
  },
);

test('the Goals tab shows an introduction until the user has finished setting up a goal', async () => {
  // Having a goal is not enough to leave the introduction: this one exists, but its setup is
  // incomplete.
  const begun = { id: 1, config: { __typename: 'IncompleteSetupGoalConfig' } };
  await renderScreen(GoalsTab, {
    route: Route.Home_Goals,
    api: {
      FinancialGoalsTab: { viewer: { financialGoalFeature: { goals: [begun] } } },
      GoalFeatureActivation: { viewer: {} },
    },
  });
  expect(await screen.findByText('Continue')).toBeOnTheScreen();
});

test('the goals overview closes if the user has no goals', async () => {
  const leave = jest.fn();
  await showGoals([], leave);
  await waitFor(() => expect(leave).toHaveBeenCalledTimes(1));
});

// The tab and the overview run separate queries. The single finished goal in the first answer gets
// the tab past its introduction; the second supplies the goals that are pressed.
test('pressing a goal in the Goals tab opens the screen that fits the goal’s status', async () => {
  const { service, opened } = await renderScreen(GoalsTab, {
    route: Route.Home_Goals,
    api: {
      FinancialGoalsTab: { viewer: { financialGoalFeature: { goals: [goal(4, 'Paused')] } } },
      GoalOverview: {
        viewer: {
          hysa: { account: { id: 'high', name: 'High yield', available_balance: 65_432 } },
          financialGoalFeature: {
            goals: [
              goal(1, 'Unfinished', { config: { __typename: 'IncompleteSetupGoalConfig' } }),
              goal(2, 'Closing', { markedForClosureAt: when }),
              goal(3, 'Running'),
              goal(4, 'Paused', { pausedAt: when }),
            ],
            highlights,
          },
        },
      },
      SetSavingsGoalPaused: {},
      DeleteFinancialGoal: {},
    },
  });
  // Presses the first match, since a goal's name can also stand above its milestone, and returns
  // the params of the modal this opened. Waiting for a length of exactly one more than before
  // keeps an earlier modal from being mistaken for the new one.
  const open = async (text: string): Promise<unknown> => {
    const { length } = opened;
    await fireEvent.press((await screen.findAllByText(text))[0]!);
    await waitFor(() => expect(opened).toHaveLength(length + 1));
    return opened[length];
  };
  const setUp = Route.AppModal_FinancialGoalsGoalSetup;
  // toMatchObject compares just the listed fields, so an id is enough to identify the goal that
  // was passed on.
  for (const [text, name, params] of [
    ['Running', Route.AppModal_FinancialGoalDetails, { mode: 'details', goal: { id: 3 } }],
    [
      'Goal closure in progress',
      Route.AppModal_FinancialGoalsGoalClosureInProgress,
      { goal: { id: 2 } },
    ],
    [
      'Unfinished',
      setUp,
      { currentState: { creationModeDetail: { creationMode: 'complete', goal: { id: 1 } } } },
    ],
    ['Create a New Goal', setUp, { mode: 'createNewGoal', entryPoint: 'GoalOverview' }],
  ] as const)
    expect(await open(text)).toMatchObject({ name, params });
  // The high-yield account is reached through the home stack and not as a modal, so the mock is
  // checked instead of the opened list. Its 65,432 cents read $654.32.
  await fireEvent.press(screen.getByText('High yield'));
  expect(screen.getByText('$654.32')).toBeOnTheScreen();
  expect(navigateHomeStack).toHaveBeenLastCalledWith(Route.HomeStack_HYSAOverview, {
    accountNodeId: 'high',
  });

  await fireEvent.press(screen.getByText('Resume'));
  // Delete belongs to the unfinished goal, id 1. The test stands in for the sheet by calling the
  // callback from its params; opening the sheet sends no deletion.
  const { params } = (await open('Delete')) as { params: { onDeleteGoal: () => unknown } };
  await act(async () => params.onDeleteGoal());
  const changes = ['SetSavingsGoalPaused', 'DeleteFinancialGoal'].map(
    (name) => service.requestsOf(name)[0]?.variables['input'],
  );
  expect(changes).toMatchObject([{ goalId: 4, pause: false }, { goalId: 1 }]);

  // Runs the same deletion again under two clients. The toast count adds up across the loop, so
  // the demo client has to come first: 0 calls after it, then 1 after the other.
  const show = jest.spyOn(Toast, 'show').mockImplementation();
  for (const [cacheKey, isDemo] of [
    ['demo', true],
    ['own', false],
  ] as const) {
    createClientForSessionCacheKey(cacheKey, isDemo);
    await act(async () => params.onDeleteGoal());
    expect(show).toHaveBeenCalledTimes(isDemo ? 0 : 1);
  }
  await waitFor(() => expect(opened.at(-1)?.name).toBe(Route.AppModal_Alert));
  // Gives later tests the real Toast.show back.
  show.mockRestore();
});

const PaycheckPrompt = () => (
  <PromptDepositBasedOnTransaction
    transactionId="t1"
    promptCategory="paycheck"
    onError={jest.fn()}
    onClose={jest.fn()}
  />
);

// Follows a deposit from the preselected goal, through a change of goal and amount, to the request
// and the closing message.
test('after a paycheck, the chosen amount is deposited into the chosen goal', async () => {
  const running = goal(3, 'Running');
  // One cent short of the $5 that is preselected, which triggers the warning and disables the
  // button.
  running.config.sourceAccount.available_balance = 499;
  const open = goal(6, 'Open');
  open.config.__typename = 'CustomOpenSavingsGoalConfig';
  const { service, opened } = await renderScreen(PaycheckPrompt, {
    route: Route.AppModal_FinancialGoalsPromptDepositBasedOnTransaction,
    api: {
      PromptDepositBasedOnTransaction: {
        transaction: { __typename: 'Transaction', id: 't1', amount: -123_456, shortName: 'Job' },
        viewer: {
          financialGoalFeature: {
            goals: [
              goal(1, 'Closing', { markedForClosureAt: when }),
              goal(2, 'Reached', { isComplete: true }),
              goal(5, 'Paused', { pausedAt: when }),
              open,
              running,
              goal(4, 'Second'),
            ],
          },
        },
      },
      DepositToSavingsPlan: {
        depositToSavingsPlan: { savingsPlan: {}, transaction: { id: 't2', _id: '2' } },
      },
    },
  });
  expect(await screen.findByText('Running')).toBeOnTheScreen();
  // The paycheck arrives as a negative amount, -123,456 cents, and is shown as a positive one.
  expect(screen.getByLabelText('$1,234.56')).toBeOnTheScreen();
  expect(screen.getByText('This number cannot exceed your available balance.')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Deposit $5' })).toBeDisabled();
  await fireEvent.press(screen.getByText('Running'));
  await waitFor(() => expect(opened).toHaveLength(1));
  // The goal picker is a modal of its own, so its choices and its callback are read from the
  // params.
  const { options, onChange } = opened[0]!.params as {
    options: { label: string; description: string }[];
    onChange: (id: number) => void;
  };
  expect(opened[0]!.params).toMatchObject({ selected: { label: 'Running' } });
  // Closing and open-ended goals can't be chosen, while reached and paused ones can. Those two
  // come first here, yet Running is preselected, so they are passed over as the default.
  expect(options.map(({ label, description }) => `${label}, ${description}`)).toEqual([
    'Reached, $200 balance',
    'Paused, $500 balance',
    'Running, $300 balance',
    'Second, $400 balance',
  ]);
  await act(async () => onChange(4));
  expect(screen.getByText('Second')).toBeOnTheScreen();
  await fireEvent.press(screen.getByRole('radio', { name: '$20' }));
  // Picks the deposit button by position, as the last button on the screen, because its label
  // changes with the amount.
  await fireEvent.press(screen.getAllByRole('button').at(-1)!);
  await waitFor(() => expect(service.requestsOf('DepositToSavingsPlan')).toHaveLength(1));
  // Shows that both choices took effect: the plan belongs to goal 4 and $20 is sent as 2000 cents.
  expect(service.requestsOf('DepositToSavingsPlan')[0]?.variables['input']).toMatchObject({
    savingsPlanNodeId: 'plan 4',
    amount: 2000,
  });
  expect(await screen.findByText(/\$20/)).toBeOnTheScreen();
  // The goal's name is gone, so the form has been replaced and not merely joined by a message.
  expect(screen.queryByText('Second')).not.toBeOnTheScreen();
});

test('a paycheck deposit whose response was lost can be repeated, even if the balance is now too low', async () => {
  // Runs the prompt once from a fresh render up to the sent request, with the given balance and
  // API answer.
  const deposit = async (available_balance: number, answer: object) => {
    const running = goal(3, 'Running');
    running.config.sourceAccount.available_balance = available_balance;
    const view = await renderScreen(PaycheckPrompt, {
      route: Route.AppModal_FinancialGoalsPromptDepositBasedOnTransaction,
      api: {
        PromptDepositBasedOnTransaction: {
          transaction: { __typename: 'Transaction', id: 't1', amount: -9000, shortName: 'Job' },
          viewer: { financialGoalFeature: { goals: [running] } },
        },
        DepositToSavingsPlan: answer,
      },
    });
    await fireEvent.press(await screen.findByRole('button', { name: 'Deposit $5' }));
    await waitFor(() => expect(view.service.requestsOf('DepositToSavingsPlan')).toHaveLength(1));
    return view;
  };
  // A balance of 500 cents is exactly $5, which is still allowed. The rejected promise plays a
  // connection that broke before the answer came.
  const first = await deposit(500, () => Promise.reject(new TypeError('Connection lost')));
  await waitFor(() => expect(first.opened).toHaveLength(1));
  // Removing the first screen means that whatever the retry reuses must outlive the component.
  await first.unmount();
  // With a balance of 0 the button would normally be disabled; the repeated deposit must still go
  // through.
  const { service } = await deposit(0, { depositToSavingsPlan: { transaction: { _id: '2' } } });
  // The requests must be equal in full, so a retry whose input held a newly generated value would
  // fail here.
  expect(service.requestsOf('DepositToSavingsPlan')).toEqual(
    first.service.requestsOf('DepositToSavingsPlan'),
  );
});

// The one goal is being closed, so there is nothing to deposit into. The prompt is written out
// here because the test needs its own onError to count the calls.
test('if no goal accepts deposits, the deposit prompt after a paycheck shows an error', async () => {
  const onError = jest.fn();
  await renderScreen(
    () => (
      <PromptDepositBasedOnTransaction
        transactionId="t1"
        promptCategory="paycheck"
        onError={onError}
        onClose={jest.fn()}
      />
    ),
    {
      route: Route.AppModal_FinancialGoalsPromptDepositBasedOnTransaction,
      api: {
        PromptDepositBasedOnTransaction: {
          transaction: { __typename: 'Transaction', id: 't1' },
          viewer: {
            financialGoalFeature: { goals: [goal(1, 'Closing', { markedForClosureAt: when })] },
          },
        },
      },
    },
  );
  expect(await screen.findByText(/^Sorry! We ran into an error/)).toBeOnTheScreen();
  expect(onError).toHaveBeenCalledTimes(1);
});
