/*
 * Tests the credit factor pages, the account page and the history views against reports written
 * straight into the store. Each page reads its data from there or from props, so a test changes
 * the outcome by storing another report before rendering. The stored report carries over from one
 * test to the next, and most replacements spread the shared report to keep its other lists. The
 * tests check what the user can read or press, and follow presses through mock callbacks.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AccountClassification, AccountStatus } from '~/models/credit/bureauValues';
import type { BureauAccount } from '~/models/credit/CreditReport';
import { getAssessments } from '~/models/credit/grades/getAssessments';
import { Route } from '~/navigation/helpers/Route';
import { setFullCreditReportData } from '~/state/slices/reports/creditActions';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import { AccountDetailScreen } from '../account/AccountDetailScreen';
import { BalanceProgressPanel } from '../account/BalanceProgressPanel';
import { LongTermLoansCard } from '../overview/LongTermLoansCard';
import { aggregatePaymentStatusesByMonth } from '~/models/credit/aggregatePaymentStatusesByMonth';
import { AccountAgeScreen } from './age/AccountAgeScreen';
import { YearlyAccountsView } from './age/YearlyAccountsView';
import { HardInquiriesScreen } from './inquiries/HardInquiriesScreen';
import { DerogatoryMarksScreen } from './marks/DerogatoryMarksScreen';
import { AccountMixScreen } from './mix/AccountMixScreen';
import { groupAccountsByType } from './mix/groupAccountsByType';
import { MonthlyPaymentStatusView } from './payments/MonthlyPaymentStatusView';
import { PaymentHistoryScreen } from './payments/PaymentHistoryScreen';
import { CardUsageScreen } from './usage/CardUsageScreen';

/**
 * Fields in more come last and win over the defaults, so a test can pass limit: null to get a card
 * with an unknown limit. In the shared report, the open cards use 200 of 4,000, which is 5%, while
 * all cards together would use 3,800 of 8,000, which is 47.5%. That gap is what exposes a page
 * that counts the wrong accounts.
 */
const account = (open_closed: AccountStatus, more: BureauAccount) => ({
  classification: AccountClassification.Revolving,
  open_closed,
  limit: 1000,
  ...more,
});

// Contains open and closed accounts, because some grades count only the open ones. A page that
// counted all accounts would show a wrong grade.
const report = {
  accounts: [
    ...Array.from({ length: 4 }, () =>
      account(AccountStatus.Open, { balance: 50, date_opened: '2026-01-01' }),
    ),
    ...Array.from({ length: 4 }, () =>
      account(AccountStatus.Closed, {
        balance: 900,
        date_opened: '2001-01-01',
        status_date: '2021-01-01',
        payment_histories: [{ calendar_year: '2020', April: '30Late', May: '60Late' }],
      }),
    ),
  ].map((entry, originalIndex) => ({
    ...entry,
    originalIndex,
    identifyingHash: String(originalIndex),
  })),
  inquiries: [{ date_of_inquiry: '2026-01-01' }, { date_of_inquiry: '2025-03-01' }],
  public_records: [{ filed_date: '2026-01-01' }, { filed_date: '2001-01-01' }],
};

// Runs once, not before each test, so a test that needs certain accounts must store its own
// report.
beforeAll(() => {
  getStore();
  setFullCreditReportData(report);
});

const nothing = () => {};
/**
 * Holds the callbacks of all the pages together, so that one object can be spread into any of
 * them. A test that watches a callback passes its mock after the spread, where it overrides the
 * empty one.
 */
const LINKS = {
  setNavigationOptions: nothing,
  navigateToCreditScoreHelpArticle: nothing,
  navigateToCreditScoreAccountDetail: nothing,
  onOpenMonthlyPaymentStatus: nothing,
  onPressTimelineItem: nothing,
};

// The "as const" keeps each factor name a literal type, which lets it index the result of
// getAssessments below.
test.each([
  ['utilization', CardUsageScreen],
  ['paymentHistory', PaymentHistoryScreen],
  ['age', AccountAgeScreen],
  ['mix', AccountMixScreen],
  ['inquiry', HardInquiriesScreen],
  ['derogatoryMarks', DerogatoryMarksScreen],
] as const)(
  'the page of the credit factor "%s" shows the same grade as the credit report card',
  async (factor, Screen) => {
    await renderScreen(() => <Screen {...LINKS} />, {
      route: Route.HomeStack_CreditScoreAccountMix,
    });
    const { grade } = getAssessments(report)![factor];
    // getByRole throws if there is no match or more than one, so the page must show exactly one
    // rating with this grade.
    expect(screen.getByRole('image', { name: `Rating ${grade}` })).toBeTruthy();
  },
);

test('credit cards are sorted by utilization, and pressing a card opens the account of this card', async () => {
  // The input order differs from the expected order on purpose: HIGH CARD comes last here and gets
  // originalIndex 2, but must be shown first.
  const cards = [
    { name: 'LOW CARD', balance: 100 },
    { name: 'UNKNOWN CARD', limit: null, balance: 900 },
    { name: 'HIGH CARD', balance: 950, limit: 2000 },
  ].map((card, originalIndex) => ({
    ...account(AccountStatus.Open, card),
    originalIndex,
    identifyingHash: card.name,
  }));
  setFullCreditReportData({ ...report, accounts: cards });
  const openAccount = jest.fn();
  await renderScreen(
    () => <CardUsageScreen {...LINKS} navigateToCreditScoreAccountDetail={openAccount} />,
    { route: Route.HomeStack_CreditScoreAccountMix },
  );
  const rows = screen.getAllByLabelText('See Account Usage Details');
  // 950 of 2,000 is 47.5%, shown as 48%, and 100 of the default 1,000 is 10%. The card without a
  // limit has no percentage and comes last, despite its balance of 900.
  expect(rows.map(({ props }) => props['accessibilityHint'] as string)).toEqual([
    'High Card, 48%',
    'Low Card, 10%',
    'Unknown Card',
  ]);
  for (const text of ['$950 Balance', '$2,000 Limit', 'Unknown Limit'])
    expect(screen.getByText(text)).toBeOnTheScreen();
  await fireEvent.press(rows[0]!);
  // The pressed row is the first on the page, yet the account index is 2. An index taken from the
  // sorted list would be 0 and would fail here.
  expect(openAccount).toHaveBeenCalledWith({ accountIndex: 2 });
});

test('a user who does not use their credit cards reads that a little usage would be better', async () => {
  const unused = { ...account(AccountStatus.Open, { balance: 0 }), originalIndex: 0 };
  setFullCreditReportData({ ...report, accounts: [{ ...unused, identifyingHash: 'unused' }] });
  await renderScreen(() => <CardUsageScreen {...LINKS} />, {
    route: Route.HomeStack_CreditScoreAccountMix,
  });
  expect(screen.getByText(/^Creditors like to see utilization/)).toBeOnTheScreen();
  // Replaces the report while the page stays mounted, so this also checks that the page follows
  // the store. The act call lets the resulting render finish before the next query. A balance of
  // 90 without a limit must read as unknown usage, not as the 0% of the first case.
  await act(async () =>
    setFullCreditReportData({
      ...report,
      accounts: [{ ...unused, identifyingHash: '', balance: 90, limit: null }],
    }),
  );
  expect(screen.getByText(/^The credit limit across your accounts is unknown/)).toBeOnTheScreen();
});

test('accounts are grouped by type, and sorted by balance and then by name', () => {
  const entry = (name: string, balance: number | null, type = 'Credit Card') => ({
    ...account(AccountStatus.Open, { name, balance, type }),
    originalIndex: 0,
    identifyingHash: name,
  });
  // Oak is given before Elm with the same balance of 100, so only the sort by name can put Elm
  // first. The null balance must come after all known ones. Every entry has originalIndex 0, which
  // therefore can't influence the order.
  const groups = groupAccountsByType([
    entry('Oak', 100),
    entry('Unknown', null),
    entry('Elm', 100),
    entry('Ash', 900),
    entry('Power', 50, 'Utility Company'),
  ]);
  // Compares just the first two groups, so the test doesn't depend on what may follow them.
  expect(
    groups
      .slice(0, 2)
      .map(({ label, categoryAccounts }) => [label, ...categoryAccounts.map(({ name }) => name)]),
  ).toEqual([
    ['Credit Cards', 'Ash', 'Elm', 'Oak', 'Unknown'],
    ['Other Accounts', 'Power'],
  ]);
});

// The inquiry sentence is matched by a pattern because its relative wording changes with the day
// on which the test runs, while the date in parentheses stays fixed. No report is stored here: the
// dates come from the shared report, whose inquiries and public records the earlier tests keep.
test.each([
  [DerogatoryMarksScreen, 'Your most recent derogatory mark was on January 1, 2026.'],
  [HardInquiriesScreen, /^Your most recent hard inquiry was .* \(January 1, 2026\)\.$/],
])(
  'the date of the newest derogatory mark or hard inquiry is shown (case %#)',
  async (Screen, text) => {
    await renderScreen(() => <Screen {...LINKS} />, {
      route: Route.HomeStack_CreditScoreDerogatoryMarks,
    });
    screen.getByText(text);
  },
);

test('an open loan shows how much of it is paid, but a closed loan does not', async () => {
  // The classification follows the spread because it must replace the Revolving default. Both
  // loans have the same amounts, so nothing but their status can make them look different.
  const loan = (open_closed: AccountStatus, name: string) => ({
    ...account(open_closed, { name, original_amount: 15_000, balance: 8250 }),
    type: 'Education Loan',
    classification: AccountClassification.Installment,
    originalIndex: 0,
    identifyingHash: name,
  });
  const accounts = [loan(AccountStatus.Open, 'OAK LENDING'), loan(AccountStatus.Closed, 'ELM')];
  await renderScreen(
    () => (
      <>
        <LongTermLoansCard report={{ ...report, accounts }} />
        <BalanceProgressPanel account={accounts[0]!} />
      </>
    ),
    { route: Route.Home_CreditReport },
  );
  // 15,000 less 8,250 leaves 6,750 paid, which is 45%. Each getByText call accepts a single match,
  // so the test would fail if the closed loan showed its progress as well.
  for (const text of ['Oak Lending', '45% Paid', 'Total: $15,000', 'Remaining: $8,250'])
    expect(screen.getByText(text)).toBeOnTheScreen();
  // A string must match a whole text by default, so "Paid" and "$8,250" don't match "45% Paid" or
  // "Remaining: $8,250" from the card. They have to come from the panel.
  for (const text of ['Balance', '$8,250', 'Loan Amount', '$15,000', 'Paid'])
    expect(screen.getByText(text)).toBeOnTheScreen();
});

test('an account’s page shows its creditor, its late payments and its negative marks', async () => {
  const late = {
    ...account(AccountStatus.Open, {
      number: '4321',
      balance: 450,
      date_opened: '2020-01-01',
      status_date: '2025-09-01',
      payment_histories: [
        { calendar_year: '2025', March: '30Late', April: '60Late', June: 'ChargeOff', July: 'OK' },
      ],
    }),
    originalIndex: 1,
    identifyingHash: 'late',
    creditor: {
      name: 'Oak Bank',
      address: '1 Elm St',
      city: 'Racine',
      state: 'WI',
      zipcode: '53401',
      phone: '2625550123',
    },
  };
  // Gives these accounts the original indexes 0 and 2. Together with 1 and 3 from the other two,
  // each index then equals the account's position in the stored array. Their later opening dates
  // also make the 2020 account the oldest of the three open ones.
  const others = ['2021-01-01', '2022-01-01'].map((date_opened, index) => ({
    ...account(AccountStatus.Open, { date_opened }),
    originalIndex: 2 * index,
    identifyingHash: date_opened,
  }));
  // Starts from the late account, then overrides its status, dates and balance. The new creditor
  // replaces the old one as a whole, so it has no street, city or zip code, which the last check
  // of this test needs.
  const ended = {
    ...late,
    ...account(AccountStatus.Closed, { status_date: '2024-12-01', balance: 0 }),
    payment_histories: [],
    originalIndex: 3,
    creditor: { name: 'Elm Bank', state: 'WI', phone: '2625550177' },
  };
  setFullCreditReportData({ ...report, accounts: [others[0]!, late, others[1]!, ended] });
  const { opened, unmount } = await renderScreen(
    () => <AccountDetailScreen {...LINKS} accountIndex={1} />,
    {
      route: Route.HomeStack_CreditScoreAccountMix,
    },
  );
  // The report month is expected to be July 2025, the last month in the payment history, although
  // status_date lies in September.
  for (const text of [
    '4321',
    '$450',
    '$1,000',
    'Limit',
    /is one of your older accounts/,
    'July 2025',
    'Reported on July 2025',
    'Oak Bank',
    /^Racine, WI 53401$/,
    /\(262\) 555 0123/,
  ])
    expect(screen.getByText(text)).toBeOnTheScreen();
  // A function, so that the page is queried anew after each press. July is left out of the pattern
  // because its payment was on time and the page shows that month elsewhere.
  const months = () =>
    screen
      .queryAllByText(/^(March|April|June) 2025$/)
      .map(({ props }) => props['children'] as string);
  await fireEvent.press(screen.getByText('Negative Marks'));
  // Of the three bad months, only the charge-off in June counts as a negative mark; March and
  // April are merely late.
  expect(months()).toEqual(['June 2025']);
  expect(screen.getByText('Charge-Off')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('Late/Missed Payments'));
  expect(months()).toHaveLength(3);
  await fireEvent.press(screen.getByLabelText('What Revolving means'));
  // The message is awaited because it may open after the press has returned. toMatchObject also
  // compares the length of the array, so exactly one screen must have opened.
  await waitFor(() =>
    expect(opened).toMatchObject([
      { params: { title: 'Revolving', message: expect.stringContaining('Credit cards') } },
    ]),
  );
  await unmount();

  await renderScreen(() => <AccountDetailScreen {...LINKS} accountIndex={3} />, {
    route: Route.HomeStack_CreditScoreAccountMix,
  });
  screen.getByText('Closed on December 2024');
  // A closed account with a balance of 0 shows no balance at all.
  expect(screen.queryByText('Balance')).toBeNull();
  // If a part of the address is missing, the page does not show the creditor's contact details.
  expect(screen.queryByText(/Elm Bank|WI|555/)).toBeNull();
});

test.each([
  [DerogatoryMarksScreen, 'Nice work! You have no derogatory marks.'],
  [HardInquiriesScreen, "You've had no hard inquiries in the past 2 years."],
])(
  'a user with no negative entries is praised only if there is a credit report (case %#)',
  async (Screen, praise) => {
    // Renders whatever report is in the store at the time of the call, so each call must follow
    // its store write. The failing request keeps a fetched report from replacing the stored one.
    const open = () =>
      renderScreen(() => <Screen {...LINKS} />, {
        route: Route.HomeStack_CreditScoreDerogatoryMarks,
        api: { CreditReport: new Error('Down') },
      });
    // Leaves out the inquiries and public records altogether. A report without these lists counts
    // as one with no negative entries.
    setFullCreditReportData({ accounts: report.accounts });
    const { unmount } = await open();
    screen.getByText(praise);
    await unmount();
    setFullCreditReportData(null);
    await open();
    // Waiting for this message must come before the two checks for absence, which would otherwise
    // pass on a page that hasn't settled yet.
    await screen.findByText(/^We're having trouble preparing your latest credit report/);
    expect(screen.queryByText(praise)).toBeNull();
    expect(screen.queryByRole('image', { name: /^Rating/ })).toBeNull();
  },
);

test('in the credit history, the “Earlier” button skips years and months without events', async () => {
  // Something happened in 2010, 2019, 2021, 2022 and 2024. In 2022 there is just the closing of
  // FIG, so that step also proves that closings count as events. The entries are not in date
  // order, so the views can't rely on the order of the report.
  const accounts = [
    { name: 'FIR', date_opened: '2024-01-01' },
    { name: 'ELM', date_opened: '2019-01-01' },
    { name: 'OAK', date_opened: '2021-01-01' },
    { name: 'ASH', date_opened: '2021-05-01' },
    { name: 'FIG', date_opened: '2010-01-01', status_date: '2022-03-04' },
  ].map((entry, originalIndex) => ({
    ...account('status_date' in entry ? AccountStatus.Closed : AccountStatus.Open, {
      ...entry,
      payment_histories: [
        { calendar_year: '2025', April: 'OK', May: originalIndex === 3 ? '30Late' : 'OK' },
        { calendar_year: '2024', December: originalIndex === 2 ? '60Late' : 'OK' },
      ],
    }),
    originalIndex,
    identifyingHash: entry.name,
  }));
  setFullCreditReportData({ ...report, accounts });
  const select = jest.fn();
  // Only May 2025, with ASH late, and December 2024, with OAK late, contain a late payment. April
  // 2025 is on time for everyone and must be skipped.
  const months = aggregatePaymentStatusesByMonth(accounts);
  const route = Route.HomeStack_CreditScoreAccountMix;
  const years = await renderScreen(
    () => <YearlyAccountsView initialYear={2024} onSelectAccount={select} />,
    { route },
  );
  await fireEvent.press(screen.getByLabelText('Earlier'));
  expect(screen.getByTestId('credit-period')).toHaveTextContent('2022');
  expect(screen.getByText('Closed on Mar 4')).toBeOnTheScreen();
  await fireEvent.press(screen.getByLabelText('Earlier'));
  expect(screen.getByTestId('credit-period')).toHaveTextContent('2021');
  await fireEvent.press(screen.getByText('Ash'));
  await years.unmount();

  await renderScreen(
    () => (
      <MonthlyPaymentStatusView
        aggregatePaymentStatuses={months}
        initialStatusIndex={months.length - 1}
        onSelectAccount={select}
      />
    ),
    { route },
  );
  // The view opens on the last month, May 2025, in which OAK paid on time and so must not be
  // listed.
  expect(screen.queryByText('Oak')).toBeNull();
  await fireEvent.press(screen.getByText('Ash'));
  // "Earlier" skips months in which all payments were on time.
  await fireEvent.press(screen.getByLabelText('Earlier'));
  expect(screen.getByTestId('credit-period')).toHaveTextContent('December 2024');
  await fireEvent.press(screen.getByText('Oak'));
  // Both views share one mock: ASH was pressed once in each, giving 3 twice, and then OAK, giving
  // 2. These are original indexes, not row positions.
  expect(select.mock.calls).toEqual([[3], [3], [2]]);
});
