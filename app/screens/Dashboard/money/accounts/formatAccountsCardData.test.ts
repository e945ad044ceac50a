/*
 * Checks the figures and prompts that the accounts card derives from the viewer. Each test
 * overrides a few fields of an otherwise empty viewer, so only the fields it names affect the
 * result.
 */
import { DateTime } from 'luxon';
import { formatAccountsCardData } from './formatAccountsCardData';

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
      appleCardAccounts: list(),
      ...fields,
    } as never,
  });

// A null balance counts as nothing: 1049 + 1049 = 2098. Credit comes to 3000 - 250 = 2750, so the
// net is 2098 - 2750 = -652, which leaves out the savings of 49 + 49 = 98.
test('totals are sums of cents', () => {
  expect(
    format({
      checkingAccounts: balances(1049, 1049, null),
      creditAccounts: balances(3000, -250),
      savingsAccounts: balances(49),
      savingsPlanBalance: 49,
    }),
  ).toMatchObject({
    checkingBalance: 2098,
    netBalance: -652,
    netSavingsBalance: 98,
    investmentBalance: 0,
  });
});

test.each([
  [1, 'off', false, false],
  [13, 'off', true, false],
  [13, 'on', false, true],
])(
  'a statement %i months old, linking %s: import %s, connect %s',
  (months, variant, toImport, toConnect) => {
    // Counted back from today, so the ages in the table hold on whatever day the test runs.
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
