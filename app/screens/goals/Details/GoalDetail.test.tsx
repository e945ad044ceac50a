/*
 * Tests a goal's page together with the sheets it opens, against mocked GraphQL answers. Opened
 * modals are recorded by the test renderer, not drawn, so a test that needs a sheet takes the
 * recorded params and renders the sheet with them. This also checks that the page passes the right
 * values. The fixtures at the top are the shared base, and each test spreads them and overrides
 * the fields it is about.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import type { ComponentProps } from 'react';
import { transactionsListFilterSort } from '~/components/transactions/filters/transactionsListFilterSort';
import { Route } from '~/navigation/helpers/Route';
import { FinancialGoalsDetailsNavigator } from '~/navigation/navigators/goals/FinancialGoalsDetailsNavigator';
import { renderScreen } from '~/testing/renderScreen';
import { GoalBonusesEarnedSheet } from './GoalBonusesEarnedSheet';
import { GoalDetail } from './GoalDetail';
import { MilestoneDetailsSheet } from './MilestoneDetailsSheet';
import { UpcomingMilestoneBlock } from './UpcomingMilestoneBlock';

/**
 * An unreached milestone that needs one deposit, which its sheet shows as "0 / 1 deposits".
 */
const milestone = {
  __typename: 'GoalMilestone',
  achievedDate: null,
  progressPercent: 0,
  depositsToAchieve: 1,
  centsToAchieve: null,
};

const bank = {
  __typename: 'Institution',
  id: 'bank',
  name: 'Harbor',
  icon_url: null,
  light_color: null,
  primary_color: null,
  short_name: null,
};

/**
 * An active goal of $500 with nothing saved. It has neither a closure date nor a next bonus date;
 * tests add these where they matter.
 */
const goal = {
  __typename: 'FinancialGoal',
  id: 1,
  name: 'Trip',
  currentCentsSaved: 0,
  totalCentsToSave: 50_000,
  desiredAchievedDate: null,
  isComplete: false,
  pausedAt: null,
  createdAt: '2026-01-05T12:00:00Z',
  monthlySavings: { __typename: 'SavingsRange', minSavingsCents: 0, maxSavingsCents: 5000 },
  template: null,
  bonusInfo: { totalAmountEarnedCents: 0 },
  config: {
    __typename: 'AutomatedSavingsGoalConfig',
    riskTolerance: 'comfy',
    sourceAccount: {
      __typename: 'Account',
      id: 'checking',
      name: 'Checking',
      number: '4821',
      displayedBalance: 90_000,
      available_balance: 90_000,
      masterAccount: { __typename: 'MasterAccount', id: 'connection', institution: bank },
    },
    destinationAccount: {
      __typename: 'Account',
      id: 'savings',
      name: 'Savings',
      savingsPlan: null,
      balanceHistoryFast: [],
      sixMonthDailyHistory: [],
      allWeeklyHistory: [],
    },
    milestones: {
      __typename: 'GoalMilestones',
      goalCreated: null,
      madeFirstContribution: milestone,
      madeSecondContribution: null,
      madeTenthContribution: null,
      saved25Percent: null,
      saved50Percent: null,
      saved75Percent: null,
      completedGoal: null,
    },
  },
};

/**
 * Matches the texts that invite a deposit: three exact button labels, sentences such as "Make …
 * deposit", and the headline for the next milestone. It has no global flag, so repeated matching
 * keeps no position between texts.
 */
const OFFERS = /^(Deposit|Add Cash|Make a Deposit)$|^Make .* deposit|^Next milestone is/;

// The two numbers are how many such texts to expect, first on the page and then on the milestone's
// sheet.
test.each([
  ['offers deposits if the goal is not being closed', null, 4, 2],
  ['offers no deposits if the goal is being closed', '2027-03-05T12:00:00Z', 0, 0],
])('a goal’s page %s', async (_, markedForClosureAt, onPage, onMilestone) => {
  // A goal being closed is also paused here, so the test covers the case where both states hold
  // and expects the closure message.
  const viewer = {
    __typename: 'User',
    id: 'me',
    financialGoalFeature: {
      __typename: 'FinancialGoalFeature',
      goal: {
        ...goal,
        markedForClosureAt,
        pausedAt: markedForClosureAt,
        desiredAchievedDate: DateTime.now().plus({ years: 1 }).toISODate(),
      },
    },
    transactions: { __typename: 'TransactionConnection', edges: [] },
  };
  const actions = {
    onClose: jest.fn(),
    navigateToSavingsGoalEdit: jest.fn(),
    navigateToGoalDeposit: jest.fn(),
    navigateToGoalWithdraw: jest.fn(),
    navigateToDeleteGoal: jest.fn(),
  };
  const Page = () => <GoalDetail goalId={1} accountId="savings" {...actions} />;
  const page = await renderScreen(Page, {
    route: Route.FinancialGoalsDetails_Goal,
    api: { GoalDetail: { viewer } },
  });
  // Waits for the loaded page first; otherwise the checks for absent texts would pass while the
  // loader is still showing.
  await screen.findByText('Milestones');
  expect(screen.queryAllByText(OFFERS)).toHaveLength(onPage);
  // Turns the count into presence: 4 becomes 1 and 0 stays 0, so the completion date can be edited
  // just when deposits are offered.
  expect(screen.queryAllByHintText('Edit your completion date')).toHaveLength(Math.min(1, onPage));
  expect(screen.queryAllByText('Goal closure in progress')).toHaveLength(
    markedForClosureAt ? 1 : 0,
  );
  // Milestones can still be opened while the goal is being closed.
  await fireEvent.press(screen.getByText('1st Deposit'));
  await waitFor(() => expect(page.opened).toHaveLength(1));
  const sheet = page.opened[0]!.params as ComponentProps<typeof MilestoneDetailsSheet>;
  // The page has to go before its sheet is rendered, or its deposit texts could be counted with
  // the sheet's.
  await page.unmount();

  await renderScreen(() => <MilestoneDetailsSheet {...sheet} />, {
    route: Route.AppModal_FinancialGoalsMilestoneDetailsSheet,
  });
  await screen.findByText('0 / 1 deposits');
  expect(screen.queryAllByText(OFFERS)).toHaveLength(onMilestone);
});

// Covers both sides of 100 percent: a finished goal offers a new goal, an unfinished ordinary
// milestone offers a deposit, and the other two cases leave just "Close".
test.each([
  ['completedGoal', 100, ['Create a New Goal', 'Close']],
  ['completedGoal', 99, ['Close']],
  ['saved50Percent', 99, ['Make a Deposit', 'Close']],
  ['saved50Percent', 100, ['Close']],
] as const)(
  'the details of the milestone %s at %i percent offer the buttons %j',
  async (key, progressPercent, offers) => {
    // The order of these keys matters, because the call counts are compared by position below.
    const on = {
      onCreateNewGoalRequest: jest.fn(),
      onMakeDepositRequest: jest.fn(),
      onRequestClose: jest.fn(),
    };
    await renderScreen(
      () => (
        <MilestoneDetailsSheet
          milestone={{ ...milestone, progressPercent }}
          milestoneKey={key}
          caption="Milestone"
          goalTargetCents={50_000}
          {...on}
        />
      ),
      { route: Route.AppModal_FinancialGoalsMilestoneDetailsSheet },
    );
    const buttons = screen.getAllByText(/^(Create a New Goal|Make a Deposit|Close)$/);
    // Compares the labels in rendered order, so a swapped pair of buttons fails as well.
    expect(buttons.map(({ children }) => children[0])).toEqual(offers);
    for (const button of buttons) await fireEvent.press(button);
    // Each offered button must call its own handler once and no other: "saved50Percent" at 99
    // gives [0, 1, 1].
    expect(Object.values(on).map((call) => call.mock.calls.length)).toEqual([
      Number(offers[0] === 'Create a New Goal'),
      Number(offers[0] === 'Make a Deposit'),
      1,
    ]);
  },
);

// 23 and 25 hours lie on either side of a day, after which the new-goal headline gives way. The
// last case is just one hour old but shows an amount, 12,300 cents as $123, so the age doesn't
// decide the headline for that milestone.
test.each([
  [23, 'madeFirstContribution', null, 'Goal Created milestone unlocked!'],
  [25, 'madeFirstContribution', null, 'Next milestone is This One!'],
  [1, 'saved50Percent', 12_300, '$123 more to unlock This One!'],
] as const)(
  'the headline for the next milestone depends on the goal’s age (%i hours) and the milestone (%s)',
  async (hours, key, amount, text) => {
    await renderScreen(
      () => (
        <UpcomingMilestoneBlock
          goal={{ createdAt: DateTime.now().minus({ hours }).toISO() }}
          nextMilestoneKey={key}
          nextMilestoneLabel="This One"
          amountToNextMilestone={amount}
          progressToNextMilestone={40}
        />
      ),
      { route: Route.FinancialGoalsDetails_Goal },
    );
    expect(screen.getByText(text)).toBeOnTheScreen();
  },
);

test('the user can resume a paused goal on the goal’s page', async () => {
  // Relative to now, so that the completion date lies ahead whenever the test runs.
  const date = DateTime.now().plus({ years: 9 });
  const paused = {
    ...goal,
    pausedAt: '2026-03-05T12:00:00Z',
    markedForClosureAt: null,
    desiredAchievedDate: date.toISODate(),
  };
  const transaction = { __typename: 'Transaction', id: 't1', amount: -2500, shortName: 'Saved' };
  const viewer = {
    __typename: 'User',
    id: 'me',
    financialGoalFeature: { __typename: 'FinancialGoalFeature', goal: paused },
    transactions: { __typename: 'TransactionConnection', edges: [{ node: transaction }] },
  };
  // Renders the navigator and not the page alone, to check how the route's goal becomes the page's
  // props.
  const { service } = await renderScreen(FinancialGoalsDetailsNavigator, {
    route: Route.AppModal_FinancialGoalDetails,
    params: { goal: paused },
    api: { GoalDetail: { viewer }, SetSavingsGoalPaused: {} },
  });
  expect(await screen.findByText('Paused')).toBeOnTheScreen();
  expect(screen.getByText(date.toFormat('MMM d, yyyy'))).toBeOnTheScreen();
  expect(screen.getByHintText('Edit your completion date')).toBeOnTheScreen();
  // The account in the query is the goal's destination account, taken from the route's goal.
  expect(service.requestsOf('GoalDetail')[0]?.variables).toMatchObject({ accountId: 'savings' });
  await fireEvent.press(screen.getByText('View All'));
  // "View All" works through shared filter state, so the test reads the store directly: the list
  // must be limited to this account.
  expect(transactionsListFilterSort.getState().transactionDetails.applied).toMatchObject({
    accountIds: ['savings'],
  });
  await fireEvent.press(screen.getByText(/Tap to resume/));
  // The goal is paused, so the press must ask for the opposite, pause: false. The request is sent
  // asynchronously, hence the wait.
  await waitFor(() =>
    expect(service.requestsOf('SetSavingsGoalPaused')[0]?.variables['input']).toMatchObject({
      goalId: 1,
      pause: false,
    }),
  );
  expect(await screen.findByText('Your savings goal has resumed.')).toBeOnTheScreen();
});

test('the page of a goal that no longer exists says so and can be closed', async () => {
  const onClose = jest.fn();
  // Leaves out the navigation callbacks, which the closed-goal view doesn't use; the cast below
  // allows the incomplete props.
  const props = { goalId: 1, accountId: 'savings', onClose };
  await renderScreen(
    () => <GoalDetail {...(props as unknown as ComponentProps<typeof GoalDetail>)} />,
    {
      route: Route.FinancialGoalsDetails_Goal,
      api: { GoalDetail: { viewer: { financialGoalFeature: { goal: null } } } },
    },
  );
  await screen.findByText('This goal is closed');
  await fireEvent.press(screen.getByText('Close'));
  expect(onClose).toHaveBeenCalledTimes(1);
});

/**
 * Removes the risk tolerance from the base config, so that the custom case doesn't inherit a field
 * of the automated one.
 */
const { riskTolerance, ...anyConfig } = goal.config;

// Each case has the config fields to add and the exact texts expected between the settings heading
// and the source account.
test.each([
  [{ riskTolerance }, ['Smart Savings', 'On', 'Total Goal', '$500', 'Monthly Savings', '$20-50']],
  [
    {
      __typename: 'CustomOpenSavingsGoalConfig',
      transferConfig: { transferCadence: 'weekly' },
      destinationAccount: {
        ...goal.config.destinationAccount,
        sixMonthDailyHistory: [
          { date: DateTime.now().minus({ days: 31 }).toISODate(), balanceCents: 20_000 },
        ],
      },
    },
    ['Custom Savings', 'Weekly', 'Monthly Savings', '$20-50'],
  ],
])(
  'a goal’s page shows its bonuses and the settings of its savings method (case %#)',
  async (config, settings) => {
    // The case's config is spread last, so it can replace the type name and the destination
    // account.
    const shown = {
      ...goal,
      currentCentsSaved: 12_300,
      monthlySavings: { minSavingsCents: 2000, maxSavingsCents: 5000 },
      bonusInfo: { totalAmountEarnedCents: 1234, nextBonusDate: '2027-02-05' },
      config: { ...anyConfig, ...config },
    };
    const { opened } = await renderScreen(FinancialGoalsDetailsNavigator, {
      route: Route.AppModal_FinancialGoalDetails,
      params: { goal: shown },
      api: { GoalDetail: { viewer: { financialGoalFeature: { goal: shown } } } },
    });
    await fireEvent.press(await screen.findByText('Bonuses earned'));
    // The custom case had 20,000 cents 31 days ago and has 12,300 now, a change of -7,700 cents or
    // -$77. The other case has an empty history, so no change is shown.
    expect(screen.queryAllByText('-$77 last 30 days')).toHaveLength(
      'transferConfig' in config ? 1 : 0,
    );
    // Collects the texts in rendered order, which makes the position of each row testable.
    const texts = screen.getAllByText(/./).map(({ props }) => props['children'] as string);
    const [start, end] = ['Bonuses earned', 'Transfers from'].map((text) => texts.indexOf(text));
    // The end of a slice is exclusive, so adding 2 includes both "Transfers from" and the account
    // after it. A missing, extra or misplaced row in this range fails the test.
    expect(texts.slice(start, end! + 2)).toEqual([
      'Bonuses earned',
      '$12.34',
      'Settings',
      ...settings,
      'Transfers from',
      'Checking ···4821',
    ]);
    await waitFor(() => expect(opened).toHaveLength(1));
    const sheet = opened[0]!.params as ComponentProps<typeof GoalBonusesEarnedSheet>;
    // Renders the sheet with the params recorded from the page, so a wrong amount or date passed
    // by the page shows up here.
    await renderScreen(() => <GoalBonusesEarnedSheet {...sheet} />, {
      route: Route.AppModal_FinancialGoalBonusesEarnedSheet,
    });
    for (const text of ['$12.34', 'Feb 05']) expect(screen.getByText(text)).toBeOnTheScreen();
  },
);
