/*
 * Tests the rows, cards, prompts and sheets of the net worth pages: the amounts they derive from
 * the data and the place a press leads to. Most tests render one component with handmade data,
 * while those of whole pages let a simulated API answer the queries. Navigation is checked in two
 * ways: through the mocked `navigateHomeStack`, or for modals through the `opened` list that
 * `renderScreen` returns. Tests that change the shared store set it back at the end, because it
 * outlives a single render.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import type { ComponentType } from 'react';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import { useNetWorthTabStore } from '~/state/stores/netWorthTab/useNetWorthTabStore';
import { renderScreen } from '~/testing/renderScreen';
import { NetWorthAssets } from '../assets/NetWorthAssets';
import { AssetRow } from '../assets/AssetRow';
import { DebtManager } from '../debtManager/DebtManager';
import { NewCreditReportAccountPrompt } from '../debts/creditReportRows';
import { DebtRow } from '../debts/DebtRow';
import { NetWorthDebt } from '../debts/NetWorthDebt';
import { AssetBackedLoanScreen } from '../details/AssetBackedLoanScreen';
import { SummaryCard } from '../summary/SummaryCard';
import { NetWorthChooseNewCreditReportDebtSheet } from '../sheets/NetWorthChooseNewCreditReportDebtSheet';
import { NetWorthChartHeader } from './NetWorthChartHeader';
import { TouchedDataPointBoxWrapper } from '../tabs/TouchedDataPointBox';

// Replaces the module's functions with mocks that do nothing, so a press records its target and
// the row stays on screen.
jest.mock('~/navigation/helpers/navigate');

const counted = { includeInNetWorth: true, source: 'plaid' };
/**
 * Builds the whole argument list of the expected call, ready to be spread into the assertion.
 */
const toAccount = (accountNodeId: string) => [Route.HomeStack_AccountScreen, { accountNodeId }];

// Each case lists the kind of row, its amounts in cents, the texts to find and the arguments of
// the navigation call. The derived texts follow from the amounts: 500,000 of 900,000 is 56% owned
// after rounding, 30,000 of a limit of 120,000 is 25% used, a loan of 1,000,000 with 400,000 left
// is 60% paid, and 800,000 minus 600,000 leaves $2,000 paid. An asset with a loan and a loan with
// an asset open the same page, but in different modes.
test.each([
  [
    {
      __typename: 'AccountNetWorthAsset',
      accountNodeId: 'checking',
      institution: { id: 'i', name: 'Harbor' },
    },
    { valueCents: 340_000 },
    ['$3,400', 'Harbor'],
    toAccount('checking'),
  ],
  [
    { __typename: 'ManualNetWorthAsset', assetType: 'other', assetNodeId: 'boat' },
    { valueCents: 120_000 },
    ['$1,200'],
    [Route.HomeStack_AssetScreen, { assetNodeId: 'boat' }],
  ],
  [
    {
      __typename: 'AssetWithLoanNetWorthAsset',
      assetType: 'property',
      assetNodeId: 'home',
      loanAccounts: [{ id: 'mortgage' }],
    },
    { valueCents: 900_000, equityAmountCents: 500_000 },
    ['$9,000', '56% Owned', 'Equity: $5,000'],
    [
      Route.HomeStack_AssetBackedLoanScreen,
      { accountNodeId: 'mortgage', assetNodeId: 'home', mode: 'value' },
    ],
  ],
  [
    {
      __typename: 'SmartSavingsNetWorthAsset',
      savingsPlan: { destinationAccount: { id: 'savings', closed: false } },
    },
    { valueCents: 11_700 },
    ['$117'],
    [Route.HomeStack_HYSAOverview, { accountNodeId: 'savings' }],
  ],
  [
    { __typename: 'CreditCardAccountNetWorthDebt', type: 'credit', accountNodeId: 'card' },
    { balanceCents: 30_000, limitCents: 120_000, apr: 19.9 },
    ['$300', '25% Used', '19.9% APR'],
    toAccount('card'),
  ],
  [
    {
      __typename: 'CreditCardAccountNetWorthDebt',
      type: 'credit',
      source: 'manual',
      accountNodeId: 'card',
    },
    { balanceCents: 30_000 },
    ['$300', 'Link account to track automatically'],
    toAccount('card'),
  ],
  [
    { __typename: 'LoanAccountNetWorthDebt', type: 'student', accountNodeId: 'loan' },
    { balanceCents: 400_000, originalAmountCents: 1_000_000, apr: 5.25 },
    ['$4,000', '60% of $10,000 paid', 'APR: 5.25%'],
    toAccount('loan'),
  ],
  [
    {
      __typename: 'AssetBackedLoanNetWorthDebt',
      type: 'auto',
      accountNodeId: 'auto',
      assets: [{ id: 'car' }],
    },
    { balanceCents: 600_000, originalAmountCents: 800_000 },
    ['$6,000', 'Paid: $2,000', 'Loan Amount: $8,000'],
    [
      Route.HomeStack_AssetBackedLoanScreen,
      { accountNodeId: 'auto', assetNodeId: 'car', mode: 'loan' },
    ],
  ],
])(
  'a row in the net worth tab shows the amounts and opens the page of its asset or debt: %j',
  async (kind, figures, texts, page) => {
    // `kind` comes after `counted`, so that the manual card can replace the source `plaid` with
    // its own.
    const row = { id: 'row', name: 'Mine', ...counted, ...kind, ...figures } as never;
    // Only debts have a `balanceCents`; assets have a `valueCents`. This decides which row
    // component is rendered.
    const isDebt = 'balanceCents' in figures;
    await renderScreen(
      () => (isDebt ? <DebtRow isLast debt={row} /> : <AssetRow isLast asset={row} />),
      { route: Route.Grow_Summary },
    );
    for (const text of texts) expect(screen.getByText(text)).toBeOnTheScreen();
    await fireEvent.press(screen.getByText('Mine'));
    expect(navigateHomeStack).toHaveBeenLastCalledWith(...page);
  },
);

test('if equity values are turned on, a home’s row and its page show the equity first', async () => {
  // Has to happen before the render, so that the row starts out with equity as its main amount and
  // the value as its second one.
  useNetWorthTabStore.setState({ useEquity: true });
  const home = {
    __typename: 'AssetWithLoanNetWorthAsset',
    name: 'Mine',
    assetType: 'property',
    loanAccounts: [{ id: 'mortgage' }],
    valueCents: 900_000,
    equityAmountCents: 500_000,
    ...counted,
  };
  await renderScreen(() => <AssetRow isLast asset={home as never} />, {
    route: Route.Grow_Summary,
  });
  for (const text of ['$5,000', 'Value: $9,000']) expect(screen.getByText(text)).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('Mine'));
  // The home above has no `assetNodeId`, so only the loan's id and the mode are compared.
  expect(navigateHomeStack).toHaveBeenLastCalledWith(
    Route.HomeStack_AssetBackedLoanScreen,
    expect.objectContaining({ accountNodeId: 'mortgage', mode: 'equity' }),
  );
  // The store is shared by the tests, and later ones expect amounts by value. `act` is needed
  // because the mounted row reacts to the change.
  await act(async () => useNetWorthTabStore.setState({ useEquity: false }));
});

test('the row of a savings account shows the progress toward its goal, and opens the goal', async () => {
  // The percentage is part of the data and agrees with the amounts: 120,000 of 300,000 cents is
  // 40%. The linked `financialGoal` supplies the `goalId` expected below; the savings row without
  // a goal in the table above leads to the account's overview instead.
  const savings = {
    __typename: 'SmartSavingsNetWorthAsset',
    id: 'row',
    name: 'Trip',
    valueCents: 120_000,
    savingsPlan: {
      percentOfGoalReached: 40,
      target_balance: 300_000,
      destinationAccount: { id: 'savings', closed: false },
    },
    financialGoal: { id: 'goal' },
  };
  const { opened } = await renderScreen(() => <AssetRow isLast asset={savings as never} />, {
    route: Route.Grow_Summary,
  });
  for (const text of ['$1,200', '40% Complete', 'Goal: $3,000'])
    expect(screen.getByText(text)).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('Trip'));
  // The modal may open only after the press has been handled, so the check is repeated until it
  // passes.
  await waitFor(() =>
    expect(opened).toMatchObject([
      {
        name: Route.AppModal_FinancialGoalDetails,
        params: { accountId: 'savings', goalId: 'goal' },
      },
    ]),
  );
});

// The change is the distance between the first and the last total, shown without a sign: 100,000
// and 150,000 cents differ by $500 in either direction. The dip to 900 in the third case must not
// count, since the series ends where it began.
test.each([
  [[100_000, 150_000], '$500 in the\nlast month', 'down'],
  [[150_000, 100_000], '$500 in the\nlast month', 'up'],
  [[100_000, 900, 100_000], 'No change in the \nlast month', 'up'],
])(
  'for the past totals %j, the chart’s header shows the change “%s”',
  async (totals, text, goalDirection) => {
    // All points share one date, so their order in the array decides which is first and last.
    // `totalAmount` appears as $1,234 and takes no part in the change; measured against it, the
    // first case would give $234.
    await renderScreen(
      () => (
        <NetWorthChartHeader
          totalAmount={123_400}
          relevantHistory={totals.map((total) => ({ date: '2026-03-02', total })) as never}
          graphRange={1}
          subText="Total Debt"
          goalDirection={goalDirection as never}
        />
      ),
      { route: Route.Grow_Debt },
    );
    for (const words of ['Total Debt', '$1,234', text])
      expect(screen.getByText(words)).toBeOnTheScreen();
  },
);

test('touching the net worth chart lists that day’s amounts, with the highest `stackOrder` first', async () => {
  // The bands are stored with the lowest `stackOrder` first, so the expected order can only result
  // from sorting.
  const band = (label: string, value: number, stackOrder: number) => ({ label, value, stackOrder });
  // Puts the store into the state of a touch directly, without a chart.
  useNetWorthTabStore.setState({
    touchedXPosition: 40,
    touchPointDisplayData: {
      date: '2026-03-05',
      total: 270_000,
      groups: [band('Cash', 120_000, 1), band('Homes', 150_000, 2)],
      chartTopPosition: 0,
    },
  });
  await renderScreen(TouchedDataPointBoxWrapper, { route: Route.Grow_Summary });
  // The pattern matches any text that is not empty, in the order of the tree. The comparison
  // therefore covers the order of the lines and also fails on an unexpected extra one.
  const texts = screen.getAllByText(/./).map(({ props }) => props['children'] as string);
  expect(texts).toEqual(['Mar 05, 2026', '$2.7K', 'Homes', '$1.5K', 'Cash', '$1.2K']);
  // The point's data stays in the store; the missing touch position alone must hide the box.
  await act(async () => useNetWorthTabStore.setState({ touchedXPosition: null }));
  expect(screen.queryByText('Homes')).toBeNull();
});

test('the net worth summary shows how much net worth, assets and debt have each changed in percent', async () => {
  // Separate mocks show that each line of the card calls its own handler.
  const [openAssets, openDebts] = [jest.fn(), jest.fn()];
  // The current totals are compared with the history's only entry. Assets go from 1000 to 1500
  // cents, up 50%, and debt from 400 to 300, down 25%. Net worth is not passed in: 1500 - 300 =
  // 1200 cents, or $12, which is twice the earlier 600 and so up 100%.
  await renderScreen(
    () => (
      <SummaryCard
        relevantHistory={[{ date: '2026-03-02', asset: 1000, debt: 400, total: 600 }]}
        navigateToGrowAssets={openAssets}
        navigateToGrowDebts={openDebts}
        homeAssets={[]}
        assetTotal={1500}
        debtTotal={300}
        isRecounting={false}
        runChange={jest.fn()}
      />
    ),
    { route: Route.Grow_Summary },
  );
  expect(screen.getByLabelText('Net Worth, $12, up 100%')).toBeOnTheScreen();
  await fireEvent.press(screen.getByLabelText('Assets, $15, up 50%'));
  expect(openAssets).toHaveBeenCalledTimes(1);
  await fireEvent.press(screen.getByLabelText('Debt, $3, down 25%'));
  expect(openDebts).toHaveBeenCalledTimes(1);
});

// The three amounts belong together: a value of $9,000 minus a loan of $4,000 leaves the equity of
// $5,000. Each mode must bring its own amount to the screen.
test.each([
  ['equity', '$5,000'],
  ['value', '$9,000'],
  ['loan', '$4,000'],
])('a home’s page can open with its %s shown first', async (mode, amount) => {
  // The page combines two queries, one for the home with its value and equity, the other for the
  // loan account with its balance.
  await renderScreen(
    () => (
      <AssetBackedLoanScreen
        accountNodeId="mortgage"
        assetNodeId="home"
        mode={mode}
        setNavigationOptions={jest.fn()}
        navigateToEditAssetBackedLoan={jest.fn()}
        navigateToAssetBackedLoanHelpArticle={jest.fn()}
      />
    ),
    {
      route: Route.HomeStack_AssetBackedLoanScreen,
      api: {
        AssetScreen: {
          asset: { id: 'home', valueCents: 900_000, equityAmountCents: 500_000 },
        },
        AccountScreen: {
          viewer: {},
          account: { __typename: 'Account', id: 'mortgage', displayedBalance: 400_000 },
        },
      },
    },
  );
  expect(await screen.findByText(amount)).toBeOnTheScreen();
  // No date appears, because the home and its loan have never been synced.
  expect(screen.queryByText(/^Last synced/)).toBeNull();
});

test('the debt overview lists the accounts of each type with the largest balance first', async () => {
  // Account `a` has a `manualDebtType` and `b` has none, which makes `a` the one entered by hand.
  // Both have an institution, so a missing bank name cannot be due to missing data.
  const account = (id: string, currentBalance: number) => ({
    account: {
      id,
      name: `Card ${id}`,
      currentBalance,
      institution: { id: 'i', short_name: `Bank of ${id}` },
      manualDebtType: id === 'a' ? 'credit' : null,
    },
  });
  await renderScreen(DebtManager, {
    route: Route.Grow_Debt,
    api: {
      DebtManagerDashboard: {
        viewer: {
          debt: {
            summaries: [{ type: 'credit', accounts: [account('a', 20_000), account('b', 90_000)] }],
          },
        },
      },
    },
  });
  // The summary is grouped by type, and the press on the group comes before the accounts are read.
  await fireEvent.press(await screen.findByText('Credit Card'));
  const names = screen.getAllByText(/^Card /);
  // The API lists `a` with 20,000 before `b` with 90,000, so the page itself has to put the larger
  // balance first.
  expect(names.map(({ children }) => children[0])).toEqual(['Card b', 'Card a']);
  // `getByText` throws on more than one match, so this also proves that the manual account shows
  // no bank name.
  expect(screen.getByText(/Bank of/)).toHaveTextContent(/b$/);
  // Pressing the first name checks that sorting moved the whole row and not just its label: the
  // page that opens must be that of `b`.
  await fireEvent.press(names[0]!);
  expect(navigateHomeStack).toHaveBeenLastCalledWith(...toAccount('b'));
});

test.each([
  [['a'], '1 new account detected', 'it', Route.AppModal_GrowAddCreditReportDebt],
  [['a', 'b'], '2 new accounts detected', 'them', Route.AppModal_GrowChooseNewCreditReportDebt],
])(
  'tapping the prompt about new loans opens the form for one loan, or a list of several loans (case %#)',
  async (ids, text, them, name) => {
    // The hash is the only field the prompt gets here; the count, the wording and the target
    // depend on the number of accounts.
    const accounts = ids.map((identifyingHash) => ({ identifyingHash })) as never;
    const { opened } = await renderScreen(
      () => <NewCreditReportAccountPrompt accounts={accounts} />,
      { route: Route.Grow_Debt },
    );
    // Needs no `expect`, because `getByText` throws if the sentence is missing.
    screen.getByText(`Tap to add ${them}.`);
    await fireEvent.press(screen.getByText(text));
    await waitFor(() => expect(opened).toMatchObject([{ name }]));
  },
);

test('the user can choose which of several new loans to add', async () => {
  // The name doubles as the hash, which keeps the two entries distinct.
  const accounts = ['Oak', 'Elm'].map((name) => ({ name, identifyingHash: name })) as never[];
  const [onSelect, onRequestClose] = [jest.fn(), jest.fn()];
  await renderScreen(
    () => <NetWorthChooseNewCreditReportDebtSheet {...{ accounts, onSelect, onRequestClose }} />,
    { route: Route.AppModal_GrowChooseNewCreditReportDebt },
  );
  await fireEvent.press(screen.getByText('Elm'));
  // Compares the full list of calls: one call, with the pressed account as its only argument.
  expect(onSelect.mock.calls).toEqual([[accounts[1]]]);
});

// The last column holds the page's overall total by value and by equity. Loans of 600,000 and
// 100,000 make $7,000, and a card of 30,000 raises the whole to $7,300; by equity the backed loans
// drop out and $300 remains. Investments of 120,000 and 30,000 make $1,500, and 5000 of other
// assets bring $1,550, which equity leaves alone because no asset has a loan.
test.each([
  ['Asset-Backed Loans', NetWorthDebt, '$7,000', ['$7,300', '$300']],
  ['Investments', NetWorthAssets, '$1,500', ['$1,550', '$1,550']],
])(
  'the net worth tab shows a separate total for %s',
  async (group, Page, total, [all, inEquity]) => {
    const sixMonthDailyHistory = [{ date: DateTime.now().toISODate(), total: 1 }];
    // Adds the fields that the rows have in common. The index serves as the id, which makes ids
    // unique within one list only.
    const entries = (...rows: object[]) =>
      rows.map((row, index) => ({
        id: String(index),
        name: 'Mine',
        includeInNetWorth: true,
        ...row,
      }));
    const loan = { __typename: 'AssetBackedLoanNetWorthDebt' };
    const debts = entries(
      { ...loan, type: 'mortgage', balanceCents: 600_000 },
      { ...loan, type: 'auto', balanceCents: 100_000 },
      { __typename: 'CreditCardAccountNetWorthDebt', type: 'credit', balanceCents: 30_000 },
    );
    const manual = { __typename: 'ManualNetWorthAsset', type: 'manual', assetType: 'other' };
    // Investments come in two shapes, a manual asset with that category and an account of its own
    // type; the group's total must include both.
    const assets = entries(
      { ...manual, assetCategory: 'investments', valueCents: 120_000 },
      { __typename: 'NetWorthInvestment', type: 'investment', valueCents: 30_000 },
      { ...manual, assetCategory: 'other', valueCents: 5000 },
    );
    // Both queries get an answer, so the same setup works for either page.
    await renderScreen(Page as ComponentType, {
      route: Route.Grow_Debt,
      api: {
        GrowDebts: { viewer: { netWorth: { debts, sixMonthDailyHistory } } },
        GrowAssets: { viewer: { netWorth: { assets, sixMonthDailyHistory } } },
      },
    });
    await screen.findByText(group);
    expect(screen.getByText(total)).toBeOnTheScreen();
    // A string given to `toHaveTextContent` only has to occur within the text, so other words
    // beside the amount do no harm.
    expect(screen.getByTestId(/^total of/)).toHaveTextContent(all!);
    // Switches the mounted page over, so the new total must come from an update and not from a
    // fresh render.
    await act(async () => useNetWorthTabStore.setState({ useEquity: true }));
    expect(await screen.findByTestId(/^total of/)).toHaveTextContent(inEquity!);
    // Even without loans, the assets page shows the switch while it is on, so that the user can
    // turn it off.
    expect(screen.queryAllByRole('switch', { name: 'Use equity values in charts' })).toHaveLength(
      Number(Page === NetWorthAssets),
    );
    // Without this, the next case would start in equity mode and its first total could be wrong.
    await act(async () => useNetWorthTabStore.setState({ useEquity: false }));
  },
);
