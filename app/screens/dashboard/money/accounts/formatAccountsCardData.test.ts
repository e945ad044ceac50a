/*
 * Checks the totals and the Apple Card flags that the accounts card is built from. The helpers
 * build a viewer whose account lists are empty, and each test replaces just the fields it is
 * about.
 */
import { DateTime } from 'luxon';
import { formatAccountsCardData } from './formatAccountsCardData';

/**
 * Wraps the nodes in the edges of a GraphQL connection, the shape in which the viewer holds its
 * accounts.
 */
const list = (...nodes: object[]) => ({ edges: nodes.map((node) => ({ node })) });
const balances = (...cents: (number | null)[]) =>
  list(...cents.map((displayedBalance) => ({ displayedBalance })));

const format = (fields: object) =>
  formatAccountsCardData({
    viewer: {
      applePlaidIntegrationCohort: { slug: 'apple-plaid-integration_off' },
      checkingAccounts: list(),
      creditAccounts: list(),
      savingsAccounts: list(),
      investmentAccounts: list(),
      investedCash: list(),
      appleCardAccounts: list(),
      ...fields,
    } as never,
  });

// Checking is 1049 + 1049, with null counting as 0. Credit is 3000 - 250 = 2750, so net cash is
// 2098 - 2750 = -652. Savings are 49 + 49 + 500 = 598: the high-yield account counts with its
// available balance, the goal with its displayed one. Investments include the invested cash: 7 + 5
// = 12.
test('the totals of the accounts are exact to the cent', () => {
  expect(
    format({
      checkingAccounts: balances(1049, 1049, null),
      creditAccounts: balances(3000, -250),
      savingsAccounts: balances(49),
      investmentAccounts: balances(7),
      investedCash: balances(5),
      // The row of a high-yield account leaves out money that has not yet arrived. The totals must
      // match the rows.
      savingsPlanAccounts: list(
        { savingsPlan: { type: 'high_yield' }, displayedBalance: 100_049, available_balance: 49 },
        { savingsPlan: { type: 'financial_goal' }, displayedBalance: 500, available_balance: 0 },
      ),
    }),
  ).toMatchObject({
    checkingBalance: 2098,
    netBalance: -652,
    netSavingsBalance: 598,
    investmentBalance: 12,
  });
});

test('on March 1, an Apple Card statement from February 28 counts as last month’s statement', () => {
  // Months count from 0 in `Date`, so 2 is March. Noon keeps the local day clear of midnight.
  jest.useFakeTimers({ now: new Date(2027, 2, 1, 12) });
  const appleCardAccounts = list({ enabled: true, balanceHistory: list({ date: '2027-02-28' }) });
  expect(format({ appleCardAccounts }).showImportAppleCardStatement).toBe(false);
  jest.useRealTimers();
});

test.each([
  [1, 'off', false, false],
  [13, 'off', true, false],
  [13, 'on', false, true],
])(
  'the accounts card asks for Apple Card data only if it is outdated (%i months old, linking %s)',
  (months, variant, toImport, toConnect) => {
    // Counted back from today, so that the statement's age stays the same whenever the test runs.
    const date = DateTime.local().minus({ months }).toISODate();
    expect(
      format({
        applePlaidIntegrationCohort: { slug: `apple-plaid-integration_${variant}` },
        appleCardAccounts: list({ enabled: true, balanceHistory: list({ date }) }),
      }),
    ).toMatchObject({
      showImportAppleCardStatement: toImport,
      showConnectPlaidAppleCard: toConnect,
    });
  },
);
