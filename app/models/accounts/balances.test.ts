/*
 * Checks the helpers behind an account's balance: the chart's points, the label for its change,
 * the history list, the text for a holding and the status of a bank connection. Most cases are
 * table rows that go through one shared test body, with defaults that a row can override. Balances
 * are in cents and days are ISO dates. The chart gets a fixed day as `today`, so its expected
 * points do not depend on the clock.
 */
import { DateTime } from 'luxon';
import type { BalanceEntry } from './BalanceEntry';
import { describeBalanceChange } from './describeBalanceChange';
import { describeInstitutionStatus } from './describeInstitutionStatus';
import { formatHoldingAmount } from './formatHoldingAmount';
import { generateSortedHistoryRecord } from './generateSortedHistoryRecord';
import { getGraphPoints } from './getGraphPoints';
import { mergeBalanceHistories } from './mergeBalanceHistories';

const entry = (date: string, balanceCents: number): BalanceEntry => ({ date, balanceCents });
/**
 * Shortens a balance for comparison: 200 cents on 2024-06-10 become `06-10 200`. The year is lost,
 * so entries from different years can look alike.
 */
const brief = ({ date, balanceCents }: BalanceEntry) => `${date.slice(5)} ${balanceCents}`;

describe('getGraphPoints', () => {
  const old = entry('2024-05-20', 50);
  const mid = entry('2024-06-10', 200);
  // `day` needs two digits, because it is put into the ISO date without padding.
  const late = (day: number) => entry(`2024-06-${day}`, 300);

  // The columns are the title, the balances in June, the older balances and the expected points.
  // Some inputs are newest first and others oldest first, while the points are expected oldest
  // first.
  test.each<[string, BalanceEntry[], BalanceEntry[], string[]]>([
    ['stays at 0 when no balance is known', [], [], ['06-01 0', '06-30 0']],
    [
      'shows the last balance from before June when June has none',
      [],
      [old, entry('2024-04-01', 9)],
      ['06-01 50', '06-30 50'],
    ],
    [
      'extends a single balance to both edges of the chart',
      [mid],
      [],
      ['06-01 200', '06-10 200', '06-30 200'],
    ],
    [
      'continues to today when the last balance is two days old',
      [late(28), mid],
      [],
      ['06-10 200', '06-28 300', '06-30 300'],
    ],
    [
      'ends at the last balance when it is from today',
      [mid, late(30)],
      [],
      ['06-10 200', '06-30 300'],
    ],
    [
      'ends at the last balance when it is three days old',
      [mid, late(27)],
      [],
      ['06-10 200', '06-27 300'],
    ],
    [
      'starts with the last balance from before June',
      [mid, late(27)],
      [entry('2024-04-01', 9), old],
      ['05-20 50', '06-10 200', '06-27 300'],
    ],
    [
      'starts at the chart’s minimum when the last balance from before June is lower',
      [mid, late(27)],
      [entry('2024-05-20', 5)],
      ['06-01 20', '06-10 200', '06-27 300'],
    ],
  ])('a balance chart from June 1 to 30 %s', (_, relevantHistory, older, expected) => {
    // With `yMin` at 20, an older balance of 50 is expected on its own day, May 20, but one of 5
    // is expected as 20 on June 1. `ensureEndingExtentIsNow` is off in all rows, so the point
    // added on June 30 after a balance from June 28 comes without its help.
    const points = getGraphPoints({
      relevantHistory,
      allEntries: [...older, ...relevantHistory],
      startDate: '2024-06-01',
      today: DateTime.fromISO('2024-06-30'),
      ensureEndingExtentIsNow: false,
      yMin: 20,
    });
    expect(points.map(brief)).toEqual(expected);
  });
});

// Each row overrides some of the default options below and gives the expected label and icon. For
// the investment, 121,000 against 110,000 is a change of 11,000, which is 10%.
test.each<[string, Partial<Parameters<typeof describeBalanceChange>[0]>, string, string | null]>([
  [
    'shows a fall in dollars with a down arrow',
    { displayedBalance: 100_000 },
    '$100 since March 5, 2024',
    'arrowDownward',
  ],
  [
    'shows the growth of an investment in percent',
    { displayedBalance: 121_000, customType: 'investment' },
    '10% since March 5, 2024',
    'arrowUpward',
  ],
  [
    'shows the growth of an investment in dollars if it was empty before',
    {
      displayedBalance: 5000,
      customType: 'investment',
      balanceHistory: [entry('2024-03-05', 0), entry('2024-03-06', 0)],
    },
    '$50 since March 5, 2024',
    'arrowUpward',
  ],
  [
    'says how much was saved',
    { isSmartSavings: true },
    '$40 saved since March 5, 2024',
    'arrowUpward',
  ],
  [
    'shows only the day that the user touches in the chart',
    { touchedEntry: entry('2024-03-06', 1) },
    'as of March 6, 2024',
    null,
  ],
  [
    'says “No Change” when the balance equals the first balance in the range',
    { displayedBalance: 110_000 },
    'No Change',
    null,
  ],
  [
    'says “No Change” when only one balance is known',
    { balanceHistory: [entry('2024-03-05', 1)] },
    'No Change',
    null,
  ],
  [
    'says that there is no data when no balance is known',
    { balanceHistory: [] },
    'No data for this range',
    null,
  ],
  [
    'says “No Change” when a manual account has no balances',
    { balanceHistory: [], isManual: true },
    'No Change',
    null,
  ],
])('the balance change label %s', (_, options, label, icon) => {
  // The second balance is 1 cent, so a change measured from the wrong end of the range would give
  // a different amount.
  const balanceHistory = [entry('2024-03-05', 110_000), entry('2024-03-06', 1)];
  // By default, the balance is 4,000 cents above the first one, which gives the `$40` in the
  // savings row.
  const change = describeBalanceChange({
    displayedBalance: 114_000,
    balanceHistory,
    touchedEntry: null,
    isManual: false,
    isSmartSavings: false,
    ...options,
  });
  // Spreading null adds nothing, so a row without an icon expects an object with just a label.
  expect(change).toEqual({ label, ...(icon && { icon }) });
});

test('each balance in the history shows its change since the previous balance', () => {
  const record = (month: number, balanceCents: number, source?: string) => ({
    id: `${month}`,
    date: `2024-0${month}-01`,
    balanceCents,
    source,
  });
  // The records are out of order on purpose: the result is expected from January to June. January
  // is manual, but its text stays `Initial balance`.
  const records = [
    record(3, 110_000),
    record(1, 100_000, 'manual'),
    record(2, 110_000, 'manual'),
    record(4, 0),
    record(5, -50_000),
    record(6, -55_000),
  ];
  const described = generateSortedHistoryRecord(records, 'balance', 'percent');
  // After a balance of 0 there is no percentage, hence the empty text for May. From -50,000 to
  // -55,000 is 5,000 of 50,000, so a growing debt counts as a 10% decrease.
  expect(described.map(({ description }) => description)).toEqual([
    'Initial balance',
    '10% Increase | Manual',
    'No change',
    '100% Decrease',
    '',
    '10% Decrease',
  ]);
});

test('the balance history lists an unchanged balance only once a month', () => {
  const daily = [entry('2024-06-02', 1), entry('2024-06-01', 1), entry('2024-05-31', 1)];
  // May 31 is also in the daily list but is expected once, and the estimated balance is left out.
  // The entry from 2023 has the same balance and month number as those from May 2024, so it shows
  // that the year counts, too.
  const weekly = [
    entry('2023-05-28', 2),
    { ...entry('2024-04-28', 3), isReckoned: true },
    entry('2024-05-05', 2),
    entry('2024-05-12', 2),
    entry('2024-05-31', 1),
  ];
  // Of equal balances in a month, the latest day stays: June 2 replaces June 1, and May 12
  // replaces May 5.
  expect(mergeBalanceHistories(daily, weekly).map(brief)).toEqual([
    '06-02 1',
    '05-31 1',
    '05-12 2',
    '05-28 2',
  ]);
  expect(mergeBalanceHistories([], weekly)).toHaveLength(3);
});

// The smallest quantity guards against exponent notation, because JavaScript turns it into `1e-8`
// by default.
test.each([
  [1, 'equity', '1 share'],
  [12_000.5, 'etf', '12,000.5 shares'],
  [0.000_000_01, 'crypto', '0.00000001 shares'],
  [2, 'derivative', '2 contracts'],
  [1234, 'other', '1,234'],
  [5, 'cash', 'Cash'],
  [5, 'fixed income', ''],
  [null, 'equity', ''],
])('a holding of %s with the type "%s" is shown as "%s"', (quantity, type, text) =>
  expect(formatHoldingAmount(quantity, type)).toBe(text),
);

// Rows with two problems fix the priority: required attention wins over an outage, and a delay
// wins over a deprecated status.
test.each([
  ['ok', 'requires_attention', 'down', 'Action Required'],
  ['ok', 'ok', 'down', 'Temporary Issue'],
  ['deprecated', 'ok', 'degraded', 'Delayed'],
  ['deprecated', 'ok', null, 'Unsupported'],
  ['ok', 'ok', 'unsupported', 'Unsupported'],
  ['ok', 'ok', null, 'Healthy'],
])(
  'a connection with status "%s", meta status "%s" and update status "%s" is called "%s"',
  (status, metaStatus, updateStatus, title) => {
    const bank = { appName: 'App', institutionName: 'Bank', status, metaStatus, updateStatus };
    expect(describeInstitutionStatus(bank).title).toBe(title);
  },
);
