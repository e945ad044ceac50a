/*
 * Renders the dashboard's money, savings, offer and setup cards and checks what a user sees, what
 * a screen reader is told and where a press leads. Tests hand the cards small hand-built objects,
 * cast to never so that the type checker accepts the missing fields, and answer queries through
 * the api option of renderScreen. Navigation is observed in two ways: through mocked helpers, and
 * through the opened list that renderScreen returns. Cohort flags, card settings and demo mode
 * live outside a render, so tests set the ones they depend on themselves.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import type { ReactElement } from 'react';
import { CreditScoreCard } from '~/components/credit/chartCard/CreditScoreCard';
import { Box, Icon } from '~/component-library';
import { NetWorthCard } from '~/components/netWorth/dashboardCard/NetWorthCard';
import { SimpleSpendLimitCardFooter } from '~/components/spending/dashboardCard/SimpleSpendLimitCardFooter';
import { Route } from '~/navigation/helpers/Route';
import { setDashboardCards } from '~/components/dashboard/setDashboardCards';
import { DashboardCardType } from '~/models/dashboard/DashboardCardType';
import { jumpToHomeScreen } from '~/navigation/helpers/jumpToHomeScreen';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { openLink } from '~/navigation/helpers/openLink';
import type { CohortFlags } from '~/state/slices/abtests/abtestsReducer';
import { setCohorts } from '~/state/slices/abtests/setCohorts';
import { setDismissableValue } from '~/state/dismissibles/setDismissableValue';
import { undismiss } from '~/state/dismissibles/undismiss';
import { getStore } from '~/state/store/getStore';
import { useTransactionReviewStore } from '~/state/stores/transactionReview/useTransactionReviewStore';
import { setIsScrambled } from '~/state/stores/scrambledDemoMode/scrambledDemoMode';
import { openAnyModal } from '~/testing/openAnyModal';
import { renderScreen } from '~/testing/renderScreen';
import { BillNegotiationOfferCard } from '../features/offers/BillNegotiationOfferCard';
import { FinancialGoalsBYOACard } from '../features/FinancialGoalsBYOACard';
import { OffersSection } from '../features/offers/OffersSection';
import { DashboardWatchListCard } from '../features/watchlist/DashboardWatchListCard';
import { SmartRecommendationCard } from '../features/recommendation/SmartRecommendationCard';
import { CompleteSetupCard } from '../setup/CompleteSetupCard';
import { AccountsCard } from './accounts/AccountsCard';
import { AutopilotAccountRow } from './accounts/AutopilotAccountRow';
import { SyncRow } from './accounts/SyncRow';
import { CashManagementCard } from './cashManagement/CashManagementCard';
import {
  GOOD_CARD_DATA,
  LOW_BALANCE_CARD_DATA,
  OVERDRAFT_CARD_DATA,
  OVERDRAFT_CARD_DATA_WITH_BALANCE_ALERT,
} from './cashManagement/cashManagementData';
import { CurrentSpendCard } from './currentSpend/CurrentSpendCard';
import { CurrentSpendFooter } from './currentSpend/CurrentSpendFooter';
import { CurrentSpendFooterExperiment } from './currentSpend/CurrentSpendFooterExperiment';
import { CategoryReviewEntry } from './recent/CategoryReviewEntry';
import { UpcomingCardItem } from './upcoming/UpcomingCardItem';

// Jest's Babel transform moves these calls above the imports, so the components get the mocks too.
// Without a factory, Jest derives the mock from the real module and turns its functions into stubs
// that record their calls and return undefined.
jest.mock('~/navigation/helpers/jumpToHomeScreen');
jest.mock('~/navigation/helpers/navigate');
jest.mock('~/navigation/helpers/openLink', () => ({ openLink: jest.fn() }));

/**
 * 1,234,500 cents show as $12,345. The history is empty, so a test that needs a trend has to add
 * its own points.
 */
const wealthy = {
  id: 'u',
  attributes: { id: 'a', growActivated: true },
  netWorth: {
    netWorthHistory: [],
    assets: [{ id: 'cash', type: 'cash', includeInNetWorth: true, valueCents: 1_234_500 }],
    debts: [],
  },
};

/**
 * The charge is due tomorrow, which gives the button the name "Gym tomorrow" as long as
 * paymentStatus is null. 1,549 cents show as ~$15.49, where the tilde marks an amount that
 * fluctuates.
 */
const charge = {
  id: 'c',
  paymentStatus: null,
  chargeAmount: 1549,
  chargeDate: DateTime.now().plus({ days: 1 }).toISODate(),
  chargeAmountFluctuates: true,
  subscription: {
    id: 's',
    custom_name: 'Gym',
    isIncome: false,
    active: true,
    colors: { base: 'green500', faded: 'green500', light: 'green500' },
  },
};

// Demo mode and fake timers outlast the test that turns them on. Resetting them here, even after a
// failed test, keeps sample data and a fake clock out of the tests that follow.
afterEach(() => {
  setIsScrambled(false);
  jest.useRealTimers();
});

/**
 * The status is spread last, so it replaces the null in charge while the rest of the charge stays
 * the same.
 */
const upcoming = (paymentStatus: string | null) => (
  <UpcomingCardItem viewer={{ id: 'u' } as never} item={{ ...charge, paymentStatus } as never} />
);

// Screen readers skip the text inside a button with a label, so the amount must also be the
// button's value.
test.each<[string, string, ReactElement]>([
  ['Net Worth Card', '$12,345', <NetWorthCard key="" viewer={wealthy as never} />],
  ['Credit Score', '678', <CreditScoreCard key="" />],
  ['Gym tomorrow', '~$15.49', upcoming(null)],
  ['Gym Paid', '~$15.49', upcoming('paid')],
  ['Gym Failed', '~$15.49', upcoming('payment_failed')],
])('the button "%s" tells screen readers its amount of %s', async (name, amount, card) => {
  // Turns on demo mode, because its sample data includes the credit score that the “Credit Score”
  // card shows.
  setIsScrambled(true);
  const viewer = { __typename: 'User', id: 'u', experianSubscription: null };
  await renderScreen(() => card, {
    route: Route.Home_Dashboard,
    api: { VelmorCreditScoresExperienceStatus: { viewer } },
  });
  // Query results arrive after the first render, so the button is awaited rather than read at
  // once.
  const button = await screen.findByRole('button', { name });
  expect(within(button).getByText(amount)).toBeOnTheScreen();
  expect(button).toHaveAccessibilityValue({ text: amount });
});

test('pressing an upcoming charge opens its subscription', async () => {
  await renderScreen(() => upcoming(null), { route: Route.Home_Dashboard });
  await fireEvent.press(screen.getByRole('button', { name: 'Gym tomorrow' }));
  // objectContaining leaves room for further parameters, so just the id and the title are fixed
  // here.
  expect(navigateHomeStack).toHaveBeenLastCalledWith(
    Route.HomeStack_Subscription,
    expect.objectContaining({ subscriptionId: 's', title: 'Gym' }),
  );
});

test.each([
  ['up', 1_000_000, 1_234_500],
  ['down', 1_300_000, 1_234_500],
])(
  'the arrow on the net worth card points %s after a change from %i to %i cents',
  async (way, ...totals) => {
    // The rest parameter collects the two amounts of a row. Index 0 lies 20 days back and index 1
    // lies 19 days back, so the list runs from old to new.
    const netWorthHistory = totals.map((total, index) => ({
      date: DateTime.now()
        .minus({ days: 20 - index })
        .toISODate(),
      total,
    }));
    const viewer = { ...wealthy, netWorth: { ...wealthy.netWorth, netWorthHistory } };
    await renderScreen(
      () => (
        <>
          <NetWorthCard viewer={viewer as never} />
          <Box testID="up">
            <Icon name="arrowCircleUp" />
          </Box>
          <Box testID="down">
            <Icon name="arrowCircleDown" />
          </Box>
        </>
      ),
      { route: Route.Home_Dashboard },
    );
    // An icon has no text to search for, so it is recognized by the shape it draws, the d property
    // of an SVG path. The two boxes beside the card supply the shapes of both arrows, which spares
    // the test a copied path string.
    const getPaths = (frame: ReturnType<typeof screen.getByTestId>) =>
      frame.queryAll(({ props }) => typeof props['d'] === 'string').map(({ props }) => props['d']);
    const card = getPaths(screen.getByRole('button', { name: 'Net Worth Card' }));
    // Comparing with a list of one checks two things: the expected arrow is on the card, and the
    // opposite one is not.
    expect(
      ['up', 'down'].filter((one) => card.includes(getPaths(screen.getByTestId(one))[0])),
    ).toEqual([way]);
  },
);

// The default balance of 123,456 cents shows as $1,235, rounded to a whole dollar. The high-yield
// row shows 100,049 cents as $1,000.49 instead, because getPlanBalance picks available_balance for
// that type.
test.each([
  [{ closed: true }, '$1,235', /and \$1,235 will be withdrawn to your bank account\./],
  [{ closed: true, displayedBalance: 0 }, '$0', 'Active'],
  [{ savingsPlan: { hasPendingWithdrawal: true } }, '$1,235', 'Withdrawal in progress'],
  [{ savingsPlan: { hasPendingDeposit: true } }, '$1,235', 'Deposit in progress'],
  [{ savingsPlan: { paused: true } }, '$1,235', 'Paused until I resume myself'],
  [{ savingsPlan: { type: 'high_yield' } }, '$1,000.49', null],
])(
  'a savings account with %j shows the balance %s, and its status if there is one',
  async (more, balance, status) => {
    // The fields of the row come last and replace the defaults. savingsPlan has no default, so the
    // rows without it test an account that has no plan data.
    const account = {
      id: 'a',
      name: 'Trip',
      closed: false,
      displayedBalance: 123_456,
      available_balance: 100_049,
      financialGoal: { id: 7 },
      ...more,
    };
    const { opened } = await renderScreen(
      () => <AutopilotAccountRow account={account as never} hasBorder={false} />,
      { route: Route.Home_Dashboard },
    );
    screen.getByText(balance);
    // The high-yield row has no status to look for and ends here. Closed accounts end two lines
    // further down, so the press is tested for open accounts that show a status.
    if (!status) return;
    screen.getByText(status);
    if (account.closed) return;
    await fireEvent.press(screen.getByText('Trip'));
    await waitFor(() => expect(opened).toMatchObject([{ params: { accountId: 'a', goalId: 7 } }]));
  },
);

test.each([
  [3, '3 hours ago', false],
  [5, '5 hours ago | ', true],
])(
  'the dashboard offers a new sync only if the last one was long ago (%i hours ago)',
  async (...row) => {
    const [newest, caption, isOld] = row;
    // The three accounts were fetched a few hours ago, 50 hours ago and never. The caption names 3
    // or 5 hours, so the row has to pick the latest fetch and cope with a missing one. The &&
    // passes null on instead of computing a date from it.
    const accounts = [newest, 50, null].map((hours) => ({
      masterAccount: { last_fetch: hours && DateTime.now().minus({ hours }).toISO() },
    }));
    const onSync = jest.fn();
    await renderScreen(
      () => (
        <SyncRow
          accountsFragment={accounts as never}
          refreshing={false}
          updatedSyncButtonExperience
          onSync={onSync}
        />
      ),
      { route: Route.Home_Dashboard },
    );
    screen.getByText(caption);
    // Pressing the link only if it exists lets one assertion cover both rows: an unexpected link
    // raises the count to 1, and a missing link leaves it at 0.
    const link = screen.queryByText('Sync now');
    if (link) await fireEvent.press(link);
    expect(onSync).toHaveBeenCalledTimes(isOld ? 1 : 0);
  },
);

// The sign of the amount becomes a word: -12,300 cents read as "$123 over budget". Exactly zero
// counts as under. Without a budget plan, the text refers to the average income instead.
test.each([
  [true, -12_300, '$123 over budget'],
  [true, 0, '$0 under budget'],
  [false, 12_300, '$123 under average income'],
])(
  'the footer of the spending card (budget plan: %s, cents left: %i) says "%s"',
  async (hasBudgetPlan, left, text) => {
    await renderScreen(
      () => <CurrentSpendFooterExperiment {...{ hasBudgetPlan }} overUnderLimitAmount={left} />,
      { route: Route.Home_Dashboard },
    );
    screen.getByText(text);
  },
);

test('bills that could be lowered are sorted by price, highest first', async () => {
  // The price comes from the last two characters of the name, so "Cable 90" costs 9,000 cents. The
  // starting order of 50, 90, 70 is neither ascending nor descending, so a list that is left as it
  // is or merely reversed fails the test.
  const bills = ['Phone 50', 'Cable 90', 'Power 70'].map((name) => ({
    id: name,
    custom_name: name,
    colors: { base: 'green500' },
    lastTransaction: { amount: Number(name.slice(-2)) * 100 },
  }));
  await renderScreen(
    () => (
      <BillNegotiationOfferCard
        subscriptions={bills as never}
        onHandlePress={jest.fn()}
        onManagePress={jest.fn()}
      />
    ),
    { route: Route.Home_Dashboard },
  );
  // Matches come in the order of the rendered tree, which is the order of the bills on the card.
  const names = screen.getAllByText(/^(Phone|Cable|Power)/).map(({ props }) => props.children);
  expect(names).toEqual(['Cable 90', 'Power 70', 'Phone 50']);
});

// Each row has a single reason to hide the card. The first user could save 2,500 cents but has a
// goal already; the second has no goal, but a minimum of 0.
test.each([
  ['a user with a savings goal', 2500, [{ config: { __typename: 'CustomSavingsGoalConfig' } }]],
  ['a user with no money left over', 0, []],
])('%s gets no savings recommendation', async (_, minSavingsCents, smartRecommendationGoals) => {
  const moderate = { minSavingsCents, maxSavingsCents: 5000 };
  const financialInfo = { estimatedAutomatedSavings: { moderate } };
  const financialGoalFeature = { financialInfo, smartRecommendationGoals };
  const viewer = { id: 'u', name: null, financialGoalFeature };
  await renderScreen(() => <SmartRecommendationCard viewer={viewer as never} />, {
    route: Route.Home_Dashboard,
  });
  expect(screen.queryByText('Smart Recommendation')).toBeNull();
});

test('the button of the savings recommendation is disabled while the recommendation is being created', async () => {
  // The fake clock has to be in place before the card mounts. Otherwise, the card would set real
  // timers, which the steps below could not move.
  jest.useFakeTimers();
  const viewer = {
    id: 'u',
    name: 'Sam Rivers',
    financialGoalFeature: {
      financialInfo: {
        estimatedAutomatedSavings: { moderate: { minSavingsCents: 6100, maxSavingsCents: 12_345 } },
      },
      smartRecommendationGoals: [{ config: { __typename: 'IncompleteSetupGoalConfig' } }],
    },
  };
  await renderScreen(
    () => (
      <SmartRecommendationCard
        viewer={viewer as never}
        props={{ isCardVisible: true, cardRef: { current: null } }}
      />
    ),
    { route: Route.Home_Dashboard },
  );
  screen.getByText('Creating Your Recommendation...');
  // The async variant also lets promises settle between timers. After these two seconds the button
  // has a new name but is still disabled.
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(screen.getByRole('button', { name: 'Creating Recommendation...' })).toBeDisabled();
  // Each millisecond gets its own act, so React applies updates and runs effects before the clock
  // moves on. A timer that an effect sets after one tick can then fire in a later one, which a
  // single jump of 100 ms inside one act would not allow.
  for (let character = 0; character < 100; character += 1)
    await act(() => jest.advanceTimersByTime(1));
  // Twelve times the maximum of 12,345 cents is 148,140 cents, which shows as $1,481 without the
  // remaining cents.
  screen.getByText('$1,481 ');
  expect(screen.getByRole('button', { name: 'Start Saving With Goals' })).toBeEnabled();
  await fireEvent.press(screen.getByText('Dismiss'));
  expect(screen.queryByText('Smart Recommendation')).toBeNull();
});

// A payday that is tomorrow or today has a text of its own. An unknown payday and a past one both
// fall back to "View Spending", which opens no modal, so their route is null.
test.each([
  ['Track Payday', Route.AppModal_ManualIncome, true, null],
  ['Payday in 1 day', Route.AppModal_PaycheckList_Details, false, 1],
  ['Payday is today!', Route.AppModal_PaycheckList_Details, false, 0],
  ['View Spending', null, false, null],
  // The paycheck is late.
  ['View Spending', null, false, -1],
])(
  'depending on the next payday, the button below the month’s spending says "%s"',
  async (text, route, isManual, days) => {
    // The explicit comparison with null matters, because 0 is a valid number of days and means
    // today.
    const payday = days === null ? null : DateTime.now().plus({ days }).toISODate();
    const viewer = {
      shouldShowManualIncome: isManual,
      upcomingSubscriptionCharges: { nextIncomeItem: payday && { chargeDate: payday } },
    };
    const { opened } = await renderScreen(() => <CurrentSpendFooter viewer={viewer as never} />, {
      route: Route.Home_Dashboard,
    });
    await fireEvent.press(screen.getByText(text));
    // toMatchObject also compares the length of arrays, so the empty list demands that nothing was
    // opened.
    await waitFor(() => expect(opened).toMatchObject(route ? [{ name: route }] : []));
  },
);

// Finds texts inside a chart, too, although they are hidden from screen readers.
const HIDDEN = { includeHiddenElements: true };

describe('the spending of the month', () => {
  test('this month’s spending is compared with last month’s spending up to the same day', async () => {
    // Months count from 0, so this is noon on March 10, 2027. The day has to be fixed because the
    // amounts below belong to fixed dates. With advanceTimers, the fake clock moves along with
    // real time, so code that waits for a timer does not hang.
    jest.useFakeTimers({ now: new Date(2027, 2, 10, 12), advanceTimers: true });
    // spending is declared further down in this block. That works because Jest runs the test after
    // the whole describe callback has finished.
    const viewer = {
      ...spending,
      current: [{ date: '2027-03-10', amount: 30_000 }],
      previous: [
        { date: '2027-02-10', amount: 10_000 },
        { date: '2027-02-11', amount: 90_000 },
      ],
    };
    await renderScreen(() => <CurrentSpendCard viewer={viewer as never} />, {
      route: Route.Home_Dashboard,
    });
    // $300 up to March 10 minus $100 up to February 10 gives $200. If February 11 counted too,
    // last month would stand at $1,000 and the difference would change direction.
    screen.getByText('$200 above\nlast month');
    screen.getByText('Feb', HIDDEN);
  });

  const today = DateTime.now().toISODate();
  // The budget that counts is amountBudgetedWithRecurring: 200,000 minus the 30,000 spent leaves
  // the "$1,700 under budget" below. Measured against the earnings target, the result would be
  // $4,700.
  const budgetPlan = {
    custom_income: 1,
    custom_bills: 1,
    budgetItems: [],
    earningsBudgetItem: { targetAmount: 500_000 },
    amountBudgetedWithRecurring: 200_000,
  };
  // These defaults describe $300 spent today and earnings of 500,000 cents, which carry a negative
  // sign in the history. The difference of 470,000 cents is the "$4,700 under average income"
  // below.
  const spending = {
    incomeLimitOnDashboardCohort: { slug: 'off' },
    masterAccounts: { edges: [{ node: { metaStatus: 'ok' } }] },
    current: [{ date: today, amount: 30_000 }],
    previous: [],
    earningsHistory: [{ amount: -500_000 }],
    budgetPlan: null,
    attributes: { customEarningsCents: null },
    upcomingSubscriptionCharges: { nextIncomeItem: null },
  };
  const thisMonth = {
    mode: 'summary',
    forTimeRange: 'thisMonth',
    // Each press sends a new timestamp. Otherwise, a second press would not return the Spending tab
    // to the current month.
    timestamp: expect.any(Number),
  };

  // A custom income takes the place of the earnings history: 30,000 spent against 20,000 earned is
  // $100 over. With the cohort on, a budget plan changes both the wording and the page that a
  // press leads to.
  test.each([
    ['off', {}, 'View Spending', null, [Route.Home_Spending, thisMonth]],
    ['on', {}, '$4,700 under average income', 'income', [Route.HomeStack_SpendToIncomeL2]],
    [
      'on',
      { attributes: { customEarningsCents: 20_000 } },
      '$100 over average income',
      'income',
      [Route.HomeStack_SpendToIncomeL2],
    ],
    [
      'on',
      { budgetPlan },
      '$1,700 under budget',
      'budget',
      [Route.HomeStack_BudgetExperienceL2, expect.objectContaining({ forPeriod: 'month' })],
    ],
  ])(
    'the spending card (income limit: %s, user’s data: %j) says "%s"',
    async (variant, more, footer, subject, page) => {
      const viewer = {
        ...spending,
        incomeLimitOnDashboardCohort: {
          slug: `income-limit-on-dashboard-spending-card_${variant}`,
        },
        ...more,
      };
      const { opened } = await renderScreen(() => <CurrentSpendCard viewer={viewer as never} />, {
        route: Route.Home_Dashboard,
      });
      screen.getByText(footer);
      await fireEvent.press(screen.getByText('$300'));
      // The two variants navigate through different helpers. The page of a row holds the complete
      // argument list of the call, in order.
      const jump = variant === 'on' ? navigateHomeStack : jumpToHomeScreen;
      expect(jest.mocked(jump).mock.lastCall).toEqual(page);
      // The "off" row names no subject, so the chart's label and the explanation of the difference
      // are checked for the other rows alone.
      if (!subject) return;
      screen.getByText(subject === 'budget' ? 'Budget' : 'Avg Income', HIDDEN);
      await fireEvent.press(screen.getByLabelText('Information on spending calculations'));
      const title = `How is my spend to ${subject} difference calculated?`;
      await waitFor(() => expect(opened).toMatchObject([{ params: { title } }]));
    },
  );
});

// In each row, the first amount is the second minus the third: 500 - 200 = 300, 200 - 50 = 150 and
// 100 - 300 = -200. The last two rows expect the same result from different fixtures.
test.each([
  [GOOD_CARD_DATA, ['~$300', '$500', '$200'], 'All bills are covered for the next 30 days.'],
  [LOW_BALANCE_CARD_DATA, ['~$150', '$200', '$50'], /^Your cash buffer is low/],
  [OVERDRAFT_CARD_DATA, ['~-$200', '$100', '$300'], /^Your account may overdraft/],
  [
    OVERDRAFT_CARD_DATA_WITH_BALANCE_ALERT,
    ['~-$200', '$100', '$300'],
    /^Your account may overdraft/,
  ],
])(
  'the cash management card says whether the money covers the next bills (case %#)',
  async (data, amounts, sentence) => {
    // Three accounts belong to two institutions. The caption counts accounts, while the logos
    // count institutions, so the two North accounts must share one logo.
    const nodes = ['North', 'North', 'South'].map((id, index) => ({
      node: { id: `${index}`, institution: { id, name: id } },
    }));
    await renderScreen(() => <CashManagementCard cashManagementDataFixture={data} />, {
      route: Route.Home_Dashboard,
      api: { ListCashManagementAccounts: { viewer: { cashManagementAccounts: { edges: nodes } } } },
    });
    await screen.findByText('3 accounts');
    // The pattern matches any text with a dollar sign, so an extra amount, a missing one or a
    // different order fails the test.
    expect(screen.getAllByText(/\$/).map(({ props }) => props.children)).toEqual(amounts);
    screen.getByText(sentence);
    expect(screen.getAllByLabelText(/logo/)).toHaveLength(2);
  },
);

describe('the accounts card', () => {
  // Wraps nodes in the nesting of a GraphQL connection. Without arguments, it gives an empty
  // connection.
  const connection = (...nodes: object[]) => ({ edges: nodes.map((node) => ({ node })) });
  // The name doubles as the id, so the accounts of one test need different names.
  const account = (name: string, displayedBalance: number) => ({
    id: name,
    name,
    displayedBalance,
    number: '1000',
    masterAccount: { institution: { id: 'north', name: 'Northline' }, last_fetch: null },
  });
  // Begins with a user who has no accounts, and lets a test replace whole connections.
  // savingsPlanAccounts has no default; formatAccountsCardData then works with an empty list of
  // plans.
  const show = (fields: object) => {
    const viewer = {
      applePlaidIntegrationCohort: { slug: 'apple-plaid-integration_off' },
      masterAccounts: connection({ metaStatus: 'ok' }),
      checkingAccounts: connection(),
      creditAccounts: connection(),
      savingsAccounts: connection(),
      investmentAccounts: connection(),
      investedCash: connection(),
      appleCardAccounts: connection(),
      ...fields,
    };
    return renderScreen(() => <AccountsCard viewer={viewer as never} />, {
      route: Route.Home_Dashboard,
    });
  };

  test('the accounts card shows a total for each type of account, and pressing a total lists its accounts', async () => {
    const goal = { savingsPlan: { type: 'financial_goal' }, financialGoal: { id: 7 } };
    const { opened } = await show({
      checkingAccounts: connection(account('Everyday', 100_000), account('Bills', 20_000)),
      creditAccounts: connection(account('Card', 50_000)),
      savingsPlanAccounts: connection({ ...account('Trip', 30_000), ...goal }),
    });
    // The labels carry the totals: 100,000 and 20,000 cents in checking make $1,200, and credit is
    // shown with a minus sign. The goal alone makes up the $300 of savings. After the three
    // presses, the names of all four accounts are on the screen.
    for (const name of ['Checking, $1,200', 'Credit Cards, -$500', 'Savings, $300'])
      await fireEvent.press(screen.getByLabelText(name));
    expect(screen.getAllByText(/^(Everyday|Bills|Card|Trip)$/)).toHaveLength(4);
    // $1,200 in checking minus $500 of credit gives $700. The savings stay out of this figure.
    within(screen.getByTestId('net_cash')).getByText('$700');
    expect(screen.queryByText('Investments')).toBeNull();
    await fireEvent.press(screen.getByText('Start Saving'));
    await waitFor(() => expect(opened).toMatchObject([{ params: { mode: 'createNewGoal' } }]));
  });

  test('the accounts card counts a savings goal as savings, even if the user has no other account', async () => {
    // The goal has no savingsPlan, so getPlanBalance falls back to displayedBalance. The Apple
    // Card is enabled with an empty history, which counts as a missing statement, and the cohort
    // is off by default, so the card offers the import.
    await show({
      savingsPlanAccounts: connection(account('Trip', 30_000)),
      appleCardAccounts: connection({ enabled: true, balanceHistory: connection() }),
    });
    screen.getByLabelText('Savings, $300');
    screen.getByText('Import Apple Card statement');
  });

  test('the accounts card invites a user without a goal to start saving', async () => {
    const { opened } = await show({ checkingAccounts: connection(account('Everyday', 100_000)) });
    // Net cash depends on having a credit account, so checking alone does not bring it up.
    expect(screen.queryByTestId('net_cash')).toBeNull();
    // The same button leads to createNewGoal for a user with a goal, and to featureActivation
    // here.
    await fireEvent.press(screen.getByText('Start Saving'));
    await waitFor(() => expect(opened).toMatchObject([{ params: { mode: 'featureActivation' } }]));
  });

  test.each([
    ['ok', 'Link your bank to see your balances here.'],
    ['waiting', /^Once your bank is done/],
  ])(
    'the accounts card explains why it is empty if the user’s bank has the status "%s"',
    async (metaStatus, text) => {
      await show({ masterAccounts: connection({ metaStatus }) });
      screen.getByText(text);
    },
  );
});

test.each([
  [{}, "You're projected to spend $40 below your avg income of $900."],
  [
    { isOverLimit: true, spendLimitType: 'spendLimit' },
    "You're projected to spend $40 above your limit of $900.",
  ],
  [{ isIncomeUnknown: true }, "You're projected to spend $860."],
  [{ isProjectionAvailable: false }, 'In progress, check back tomorrow'],
  [{ spendLimitStatus: 'NotEnabled' }, 'Enable your Spend Projection to stay on track.'],
] as const)(
  'given the default values and %j, the text below the spend limit is "%s"',
  async (more, text) => {
    // The amounts arrive as finished text, so the footer just chooses the sentence: $40 reads as
    // "below" or "above" depending on isOverLimit. The const assertion keeps the literal types of
    // values such as 'Good', which would otherwise widen to string.
    const limit = {
      spendLimitStatus: 'Good',
      spendLimitType: 'income',
      isOverLimit: false,
      isProjectionAvailable: true,
      deltaFormattedAmount: '$40',
      spendLimitFormattedAmount: '$900',
      projectionFormattedAmount: '$860',
      isIncomeUnknown: false,
      ...more,
    } as const;
    const emitAnalyticsEvent = jest.fn();
    const handlers = { handlePress: jest.fn(), handleEnablePress: jest.fn(), emitAnalyticsEvent };
    await renderScreen(() => <SimpleSpendLimitCardFooter {...limit} {...handlers} />, {
      route: Route.Home_Dashboard,
    });
    expect(screen.getByText(text)).toBeOnTheScreen();
    // The gauge reports an event only if it shows a projection.
    expect(emitAnalyticsEvent).toHaveBeenCalledTimes(limit.isProjectionAvailable ? 1 : 0);
  },
);

/**
 * The current flags are spread first, so changing one does not drop the others. act lets mounted
 * cards render again before the next assertion.
 */
const setFlags = (flags: Partial<CohortFlags>) =>
  act(() => setCohorts({ ...getStore().getState().abtests, ...flags }));

test('the user can dismiss the dashboard cards that introduce savings goals and the watchlist', async () => {
  await setFlags({ watchListItemsRc1: true });
  // Clears any stored dismissal, which would otherwise hide the savings card from the start.
  undismiss('financialGoalsBYOADashboardCard');
  const { watchLists } = DashboardCardType;
  // The dismissal of the watchlist is checked in the stored configuration, so its entry begins as
  // enabled and has to turn to false.
  setDashboardCards([{ cardType: watchLists, isEnabled: true, hasRendered: true }]);
  const viewer = { watchlistReorderCohort: { slug: 'watchlist-reorder_on' }, watchListItems: [] };
  const { opened } = await renderScreen(
    () => (
      <>
        <FinancialGoalsBYOACard />
        <DashboardWatchListCard viewer={viewer as never} />
      </>
    ),
    { route: Route.Home_Dashboard },
  );
  await fireEvent.press(screen.getByText('Get started'));
  await waitFor(() =>
    expect(opened).toMatchObject([{ name: Route.AppModal_FinancialGoalsBringOwnAccountChoice }]),
  );
  // The buttons come in render order, so the savings card's button is first.
  const [savings, watchlist] = screen.getAllByText('Dismiss');
  await fireEvent.press(watchlist!);
  expect(getStore().getState().dashboard.userDashboardCardsConfig).toMatchObject({
    [watchLists]: { isEnabled: false },
  });
  await fireEvent.press(savings!);
  expect(screen.queryByText('Get started')).toBeNull();
  // This text belongs to the watchlist card, which stays on the screen when rendered directly: its
  // dismissal changes the stored configuration. The flags below do hide it.
  screen.getByText('Learn more');
  for (const flag of ['hideWatchListDashboardCard', 'hideExperimentDashboardCardsForQ5'] as const) {
    await setFlags({ [flag]: true });
    expect(screen.queryByText('Learn more')).toBeNull();
    // Switching the flag off again makes the second flag hide the card by itself.
    await setFlags({ [flag]: false });
  }
});

// The two signals disagree in each row. With the flag off, the last reviewed id decides, so
// "newest" means caught up even if there are review items. With the flag on, hasItems decides and
// the id has no say. An entry that followed the wrong signal would fail in all four rows.
test.each([
  [false, 'newest', true, true],
  [false, 'older', false, false],
  [true, 'newest', true, false],
  [true, 'older', false, true],
])(
  'the dashboard says "all caught up" only if there is nothing left to review (case %#)',
  async (financialReviewSwipeyCards, lastReviewedTransactionId, hasItems, isCaughtUp) => {
    await setFlags({ financialReviewSwipeyCards });
    useTransactionReviewStore.setState({ lastReviewedTransactionId });
    const { opened } = await renderScreen(
      () => (
        <CategoryReviewEntry
          lastTransactionId="newest"
          hasFinancialReviewItems={hasItems}
          isVisible
          margin={{}}
        />
      ),
      { route: Route.Home_Dashboard },
    );
    const text = isCaughtUp ? 'You’re all caught up!' : 'Review Latest Transactions';
    await fireEvent.press(screen.getByText(text));
    // Opening a known modal afterwards gives the list a fixed end. For a user who is caught up, it
    // shows that the press opened nothing before it, which an empty list could not tell apart from
    // a modal that is still on its way.
    await openAnyModal(Route.AppModal_Notifications);
    const review = isCaughtUp ? [] : [Route.AppModal_ReviewCategories];
    expect(opened.map(({ name }) => name)).toEqual([...review, Route.AppModal_Notifications]);
  },
);

test.each([1, 2])(
  'each offer from another company opens the company’s website (number of offers: %i)',
  async (count) => {
    // slice keeps the first one or two names. The texts and the link are built from the name, so
    // each offer can be told apart on the screen.
    const offers = ['Arbor', 'Insurify'].slice(0, count).map((name) => ({
      __typename: 'DashboardCardPlacementOffer',
      name,
      title: `${name} title`,
      description: `${name} description`,
      cta: `Go to ${name}`,
      link: `https://${name}.test`,
      subscription: null,
    }));
    // The list also holds a credit score offer without a title or link, so the section has to cope
    // with a mix of offer types.
    const viewer = {
      dashboardCardOffers: [{ __typename: 'CreditScorePlacementOffer' }, ...offers],
      billNegotiationSubscriptions: { edges: [] },
    };
    // The flag changes together with the number of offers: the entry to the offers screen is
    // expected for two offers with the flag on, and not for one offer with it off.
    await setFlags({ partnershipOffersScreenIsOn: count === 2 });
    const { opened } = await renderScreen(() => <OffersSection viewer={viewer as never} />, {
      route: Route.Home_Dashboard,
    });
    screen.getByText('Lower bills');
    const entry = screen.queryByText(/ for you$/);
    if (count === 1) expect(entry).toBeNull();
    else await fireEvent.press(entry!);
    for (const { title, description, cta, link } of offers) {
      screen.getByText(title);
      screen.getByText(description);
      await fireEvent.press(screen.getByText(cta));
      // This has to be checked inside the loop, because the next press replaces the last call.
      expect(openLink).toHaveBeenLastCalledWith(link);
    }
    // The buttons of the offers go through openLink and add no screen, so the list may hold
    // nothing but the entry's screen.
    const pages = count === 1 ? [] : [{ name: Route.AppModal_PartnershipOffers }];
    await waitFor(() => expect(opened).toMatchObject(pages));
  },
);

describe('the setup card', () => {
  // One switch moves the data of the tasks from untouched to started. For the budget, an income
  // alone is not enough: custom_bills stays null until the user has begun. The dismissible value
  // is written in both cases, so neither test depends on what the other one stored.
  const show = async (hasBegun: boolean) => {
    setDismissableValue('completeSetupReviewSubscriptions', hasBegun);
    const viewer = {
      experianSubscription: { isVerifiedWithExperian: hasBegun, supportPhoneNumber: '555' },
      budgetPlan: { custom_income: 1, custom_bills: hasBegun ? 1 : null, budgetItems: [] },
      savingsPlanAccounts: { edges: hasBegun ? [{}] : [] },
      attributes: { growActivated: hasBegun },
      creditAccounts: { edges: [] },
      debtPaydownDebtSignal: { hasSignal: true, hasCreatedAtLeastOnePlan: hasBegun },
      creditCardDebtPaydownPlan: {
        slug: 'credit-card-debt-paydown-plan-new-users-mar-2026_ctas-and-more-menu',
      },
    };
    const creditScoreEligibility = 'eligible_for_velmor_credit_score';
    return renderScreen(() => <CompleteSetupCard viewer={viewer as never} />, {
      route: Route.Home_Dashboard,
      api: { VelmorCreditScoreEligibility: { viewer: { creditScoreEligibility } } },
    });
  };

  test('the setup card lists all features that the user has not started to use', async () => {
    const { opened } = await show(false);
    // Six tasks are still open: the four listed below and the two that are pressed after them. One
    // of the seven therefore counts as done from the start.
    await screen.findByText('Complete Setup (1/7)');
    for (const task of [
      'Review your Subscriptions',
      'Set up Budgeting',
      'Start saving with Goals',
      'Activate Net Worth',
    ])
      screen.getByText(task);
    await fireEvent.press(screen.getByText('Track your Credit Score'));
    await fireEvent.press(screen.getByText('Start Debt Pay Down Plan'));
    // The list keeps the order of the presses and must hold exactly these two screens.
    await waitFor(() =>
      expect(opened).toMatchObject([
        { name: Route.AppModal_CreditScoreEnroll, params: { supportPhoneNumber: '555' } },
        { name: Route.AppModal_DebtPaydownPlan_Onboarding },
      ]),
    );
  });

  test('the setup card can be dismissed for good once all its tasks are completed', async () => {
    const { activation } = DashboardCardType;
    // The card needs an enabled entry in the stored configuration, because that is where the
    // dismissal shows.
    setDashboardCards([{ cardType: activation, isEnabled: true, hasRendered: true }]);
    await show(true);
    await screen.findByText('Complete Setup (7/7)');
    await fireEvent.press(screen.getByText('Dismiss'));
    expect(getStore().getState().dashboard.userDashboardCardsConfig).toMatchObject({
      [activation]: { isEnabled: false },
    });
  });
});
