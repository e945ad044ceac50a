import { DateTime } from 'luxon';
import type { BalanceEntry } from './BalanceEntry';
import { describeBalanceChange } from './describeBalanceChange';
import { describeInstitutionStatus } from './describeInstitutionStatus';
import { formatHoldingAmount } from './formatHoldingAmount';
import { generateSortedHistoryRecord } from './generateSortedHistoryRecord';
import { getGraphPoints } from './getGraphPoints';
import { mergeBalanceHistories } from './mergeBalanceHistories';

const entry = (date: string, balanceCents: number): BalanceEntry => ({ date, balanceCents });
const brief = ({ date, balanceCents }: BalanceEntry) => `${date.slice(5)} ${balanceCents}`;

describe('the points of a chart from 1 to 30 June', () => {
  const old = entry('2024-05-20', 50);
  const mid = entry('2024-06-10', 200);
  const late = (day: number) => entry(`2024-06-${day}`, 300);

  test.each<[string, BalanceEntry[], BalanceEntry[], string[]]>([
    ['nothing is known', [], [], ['06-01 0', '06-30 0']],
    ['the range is empty', [], [old, entry('2024-04-01', 9)], ['06-01 50', '06-30 50']],
    ['there is one entry', [mid], [], ['06-01 200', '06-10 200', '06-30 200']],
    ['the bank was asked lately', [late(28), mid], [], ['06-10 200', '06-28 300', '06-30 300']],
    ['the latest is of today', [mid, late(30)], [], ['06-10 200', '06-30 300']],
    ['the bank is silent', [mid, late(27)], [], ['06-10 200', '06-27 300']],
    [
      'balances are older',
      [mid, late(27)],
      [entry('2024-04-01', 9), old],
      ['05-20 50', '06-10 200', '06-27 300'],
    ],
    [
      'an older balance lies below the chart',
      [mid, late(27)],
      [entry('2024-05-20', 5)],
      ['06-01 20', '06-10 200', '06-27 300'],
    ],
  ])('when %s', (_, relevantHistory, older, expected) => {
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

test.each<[string, Partial<Parameters<typeof describeBalanceChange>[0]>, string, string | null]>([
  ['a fall', { displayedBalance: 100_000 }, '$100 since March 5, 2024', 'arrowDownward'],
  [
    'an investment',
    { displayedBalance: 121_000, customType: 'investment' },
    '10% since March 5, 2024',
    'arrowUpward',
  ],
  [
    'an investment that was empty',
    {
      displayedBalance: 5000,
      customType: 'investment',
      balanceHistory: [entry('2024-03-05', 0), entry('2024-03-06', 0)],
    },
    '$50 since March 5, 2024',
    'arrowUpward',
  ],
  ['savings', { isSmartSavings: true }, '$40 saved since March 5, 2024', 'arrowUpward'],
  ['a finger', { touchedEntry: entry('2024-03-06', 1) }, 'as of March 6, 2024', null],
  ['no change', { displayedBalance: 110_000 }, 'No Change', null],
  ['one entry', { balanceHistory: [entry('2024-03-05', 1)] }, 'No Change', null],
  ['no entry', { balanceHistory: [] }, 'No data for this range', null],
  ['no entry by hand', { balanceHistory: [], isManual: true }, 'No Change', null],
])('the change of %s', (_, options, label, icon) => {
  const balanceHistory = [entry('2024-03-05', 110_000), entry('2024-03-06', 1)];
  const change = describeBalanceChange({
    displayedBalance: 114_000,
    balanceHistory,
    touchedEntry: null,
    isManual: false,
    isSmartSavings: false,
    ...options,
  });
  expect(change).toEqual({ label, ...(icon && { icon }) });
});

test('each balance tells how it differs from the one before', () => {
  const record = (month: number, balanceCents: number, source?: string) => ({
    id: `${month}`,
    date: `2024-0${month}-01`,
    balanceCents,
    source,
  });
  const records = [
    record(3, 110_000),
    record(1, 100_000, 'manual'),
    record(2, 110_000, 'manual'),
    record(4, 0),
    record(5, -50_000),
    record(6, -55_000),
  ];
  const described = generateSortedHistoryRecord(records, 'balance', 'percent');
  expect(described.map(({ description }) => description)).toEqual([
    'Initial balance',
    '10% Increase | Manual',
    'No change',
    '100% Decrease',
    '',
    '10% Decrease',
  ]);
});

test('days and weeks make one history, a line for each balance a month had', () => {
  const daily = [entry('2024-06-02', 1), entry('2024-06-01', 1), entry('2024-05-31', 1)];
  const weekly = [
    entry('2023-05-28', 2),
    { ...entry('2024-04-28', 3), isReckoned: true },
    entry('2024-05-05', 2),
    entry('2024-05-12', 2),
    entry('2024-05-31', 1),
  ];
  expect(mergeBalanceHistories(daily, weekly).map(brief)).toEqual([
    '06-02 1',
    '05-31 1',
    '05-12 2',
    '05-28 2',
  ]);
  expect(mergeBalanceHistories([], weekly)).toHaveLength(3);
});

test.each([
  [1, 'equity', '1 share'],
  [12_000.5, 'etf', '12,000.5 shares'],
  [0.000_000_01, 'crypto', '0.00000001 shares'],
  [2, 'derivative', '2 contracts'],
  [1234, 'other', '1,234'],
  [5, 'cash', 'Cash'],
  [5, 'fixed income', ''],
  [null, 'equity', ''],
])('%s of %s reads "%s"', (quantity, type, text) =>
  expect(formatHoldingAmount(quantity, type)).toBe(text),
);

test.each([
  ['ok', 'requires_attention', 'down', 'Action Required'],
  ['ok', 'ok', 'down', 'Temporary Issue'],
  ['deprecated', 'ok', 'degraded', 'Delayed'],
  ['deprecated', 'ok', null, 'Unsupported'],
  ['ok', 'ok', 'unsupported', 'Unsupported'],
  ['ok', 'ok', null, 'Healthy'],
])('a connection that is %s, %s and %s reads "%s"', (status, metaStatus, updateStatus, title) => {
  const bank = { appName: 'App', institutionName: 'Bank', status, metaStatus, updateStatus };
  expect(describeInstitutionStatus(bank).title).toBe(title);
});
