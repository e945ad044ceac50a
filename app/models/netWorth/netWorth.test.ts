/*
 * Checks the net worth rules with small tables and hand-made records: totals, sorting, debt
 * groups, matching of debts, loans from the credit report, changes, time ranges, chart padding and
 * address conversion. The amounts and names are chosen so that a wrong result shows which record
 * or rule caused it. Dates are passed in where the result depends on the current day.
 */
import { DateTime } from 'luxon';
import { AccountClassification, AccountStatus } from '~/models/credit/bureauValues';
import type { CreditAccount } from '~/models/credit/CreditReport';
import { mapAddressToPropertyAddress, mapPropertyAddressToAddress } from './addresses';
import { describeRange, getPercentChange, isChangeMeaningful } from './changes';
import { findLoansToReview } from './creditReportLoans';
import { findReplacements, getDebtGroup, shouldPromptAccountLink } from './debtRules';
import { padHistory } from './padHistory';
import { getSortAccountFunc } from './rowOrder';
import { getAssetsTotal, getDebtsTotal } from './totals';

test.each([
  [false, 1110, 111],
  [true, 410, 1],
])(
  'with only the equity of homes and vehicles, the net worth leaves out their loans (equity only: %s)',
  (useEquity, owned, owed) => {
    const included = { includeInNetWorth: true };
    // With equity only, the sum is 10 + 400 + 0 = 410: a missing equity falls back to the value,
    // but a null one counts as 0. Otherwise it is 10 + 1000 + 100 = 1110. The excluded 5 would
    // show up in either sum.
    const assets = [
      { ...included, valueCents: 10 },
      { ...included, valueCents: 1000, equityAmountCents: 400 },
      { ...included, valueCents: 100, equityAmountCents: null },
      { includeInNetWorth: false, valueCents: 5 },
    ];
    // Each included balance is a different power of ten, so the total tells which debts were
    // counted: 111 is all three, and 1 is the student loan alone.
    const debts = [
      { ...included, type: 'student', balanceCents: 1 },
      { ...included, type: 'auto', balanceCents: 10 },
      { ...included, type: 'mortgage', balanceCents: 100 },
      { includeInNetWorth: false, type: 'credit', balanceCents: 5 },
    ];
    expect([getAssetsTotal(assets, useEquity), getDebtsTotal(debts, useEquity)]).toEqual([
      owned,
      owed,
    ]);
  },
);

test('accounts are sorted by type, amount and name, with manual accounts last', () => {
  const rows = [
    { name: 'e', type: 'manual', valueCents: 9 },
    { name: 'd', type: 'checking', valueCents: 1 },
    { name: 'c', type: 'checking', valueCents: 1 },
    { name: 'b', type: 'checking', valueCents: 2 },
    { name: 'a', type: 'saving', valueCents: 0 },
  ];
  const order = (isDescending: boolean) =>
    rows
      .toSorted(getSortAccountFunc(isDescending))
      .map(({ name }) => name)
      .join('');
  // The direction affects only the amounts. In both orders, `saving` comes before `checking`, `c`
  // comes before `d` because their amounts tie, and the manual `e` stays last despite having the
  // largest amount.
  expect([order(true), order(false)]).toEqual(['abcde', 'acdbe']);
});

test.each([
  ['personal', 'plaid', 'other'],
  ['other', 'plaid', 'longTerm'],
  ['other', 'manual', 'other'],
  ['auto', 'manual', 'assetBacked'],
])('a debt with the type "%s" and the source "%s" is in the group "%s"', (type, source, group) => {
  expect(getDebtGroup({ type, source })).toBe(group);
});

test('a linked debt can replace a similar manual debt, unless the credit report lists both', () => {
  const debt = (type: string, source: string, customType: string, creditAccountUid?: string) => ({
    type,
    source,
    creditAccountUid,
    account: { customType },
  });
  const manual = debt('student', 'manual', 'loan');
  // The first debt matches `manual` only by type, the second only by custom type. Either is
  // enough.
  const fitting = [debt('student', 'plaid', 'mortgage'), debt('auto', 'plaid', 'loan')];
  const reported = debt('student', 'plaid', 'loan', 'report');
  // The first has the right type but is manual itself; the second shares neither type nor custom
  // type.
  const others = [debt('student', 'manual', 'loan'), debt('mortgage', 'plaid', 'mortgage')];
  const all = [...others, reported, ...fitting];
  expect(findReplacements(manual, all)).toEqual([reported, ...fitting]);
  // If the credit report lists `manual` and `reported` separately, they are different debts.
  expect(findReplacements({ ...manual, creditAccountUid: 'other' }, all)).toEqual(fitting);

  // The type `other` alone gives no reason to prompt, but a credit report id does. The last debt
  // in the list is not manual, so it never prompts.
  const unclear = debt('other', 'manual', 'loan');
  expect(
    [manual, unclear, { ...unclear, creditAccountUid: 'report' }, fitting[0]!].map(
      shouldPromptAccountLink,
    ),
  ).toEqual([true, false, true, false]);
});

test('the app offers to add open loans of the credit report that are neither added nor ignored', () => {
  // The defaults pass the loan filter, with an amount just above the limit of 100, so a case only
  // has to change the field that should exclude it.
  const loan = (identifyingHash: string, more: Partial<CreditAccount> = {}): CreditAccount => ({
    identifyingHash,
    originalIndex: 0,
    open_closed: AccountStatus.Open,
    original_amount: 101,
    ...more,
  });
  const skipped = { isIgnored: false, isSkippedInOnboarding: true };
  const found = findLoansToReview(
    [
      loan('new'),
      loan('small', { original_amount: 100 }),
      loan('closed', { open_closed: AccountStatus.Closed }),
      loan('card', { classification: AccountClassification.Revolving }),
      loan('phone', { type: 'Cellular Phone' }),
      loan('skipped', { date_opened: '2019-01-01' }),
      loan('skipped'),
      loan('skipped later', { date_opened: '2021-01-01' }),
      loan('ignored'),
      loan('added'),
    ],
    [
      { ...skipped, creditAccountUid: 'skipped' },
      { ...skipped, creditAccountUid: 'skipped later' },
      { ...skipped, creditAccountUid: 'ignored', isIgnored: true },
      { ...skipped, creditAccountUid: 'added', account: {} },
    ],
  );
  // The second `skipped` loan repeats a hash and is dropped, so the dated first one remains.
  // Skipped loans are listed with the newest first. The ignored and the added loan have
  // associations, so they are not new either.
  expect(found).toEqual({
    newCreditReportDebts: [loan('new')],
    skippedCreditReportAccounts: [
      loan('skipped later', { date_opened: '2021-01-01' }),
      loan('skipped', { date_opened: '2019-01-01' }),
    ],
  });
});

// From 800 to 1000 is a rise of 200 / 800 = 25 percent. The two results have different limits:
// from 100 to 600 is exactly 500 percent, which has no chip but still counts as meaningful, while
// 601 does not.
test.each([
  [1000, [0, -5, 800], { percent: 25, isRise: true }, true],
  [240, [300], { percent: 20, isRise: false }, true],
  [600, [100], null, true],
  [601, [100], null, false],
  [100, [0], null, false],
])(
  'a change in net worth is shown unless it exceeds 500 percent (%d after %j)',
  (current, history, chip, isTold) => {
    expect([
      getPercentChange(current, history),
      isChangeMeaningful(current, history.at(-1)!),
    ]).toEqual([chip, isTold]);
  },
);

test('time ranges of more than a year are rounded up to half years', () => {
  expect([1, 3, 12, 13, 24].map(describeRange)).toEqual([
    'last month',
    'last 3 months',
    'last year',
    'last 1.5 years',
    'last 2 years',
  ]);
});

test('a balance history gets points at the start of the time range and today, even without data', () => {
  // One month before March 31 is February 28, because Luxon moves a day that does not exist to the
  // end of the month.
  const now = DateTime.fromISO('2027-03-31') as DateTime<true>;
  const point = (date: string, balanceCents: number) => ({ date, balanceCents });
  // The daily points are listed newest first, so the expected order also depends on the sorting in
  // `padHistory`.
  const histories = {
    sixMonthDailyHistory: [point('2027-03-21', 3), point('2027-02-19', 2)],
    allWeeklyHistory: [point('2025-01-01', 1)],
  };
  // The start point copies the balance 2 of February 19 and goes to the front of the list, even
  // ahead of that older point.
  expect(padHistory(histories, 1, now).sixMonthDailyHistory).toEqual([
    point('2027-02-28', 2),
    point('2027-02-19', 2),
    point('2027-03-21', 3),
    point('2027-03-31', 3),
  ]);
  // The start point takes its balance from the weekly history, but today’s point repeats the
  // latest daily balance, 3.
  expect(padHistory(histories, 12, now).allWeeklyHistory).toEqual([
    point('2026-03-31', 1),
    point('2025-01-01', 1),
    point('2027-03-31', 3),
  ]);
});

test('an address does not change when it is converted for a form and back', () => {
  // All values differ, so a field that is lost or mixed up in one direction is noticed.
  const address = {
    address_line_1: '18 Elm Ave',
    address_line_2: 'Unit 2',
    city: 'Madison',
    state_province: 'WI',
    postal_code: '53703',
    country: 'US',
  };
  expect(mapAddressToPropertyAddress(mapPropertyAddressToAddress(address))).toEqual(address);
});
