/*
 * Checks the order of linked banks and the months that are listed for uploaded statements. The
 * months depend on the current date, so those cases set the clock.
 */
import { DateTime } from 'luxon';
import { getHistoricalMonths } from './appleStatements/getHistoricalMonths';
import { sortMasterAccounts } from './list/sortMasterAccounts';

test('linked banks are sorted by name, but those that require attention come first', () => {
  const connection = (name: string, metaStatus = 'ok', source = 'plaid') => ({
    institution: { name },
    metaStatus,
    source,
  });
  const sorted = sortMasterAccounts([
    connection('Pine'),
    connection('Elm', 'waiting'),
    connection('Oak', 'requires_attention'),
    connection('By hand', 'ok', 'manual'),
    connection('Our own', 'requires_attention', 'corepro'),
    connection('Ash', 'requires_attention'),
  ]);
  // Connections with the sources `manual` and `corepro` are left out, even if they require
  // attention. `waiting` comes after `requires_attention` but before `ok`.
  expect(sorted.map(({ institution }) => institution.name)).toEqual(['Ash', 'Oak', 'Elm', 'Pine']);
});

// Keeps the fixed clock from reaching other tests.
afterEach(() => jest.useRealTimers());

test.each([
  // The list must include February, although it has no 31st day.
  ['2026-03-31', ['2026-02-10', '2025-12-31'], ['February 2026', 'January 2026', 'December 2025']],
  ['2026-03-01', ['2026-02-28'], ['February 2026']],
  ['2026-03-31', ['2026-03-01'], []],
  ['2026-03-15', [null], []],
  ['2026-03-15', [], []],
])('on %s, an account with statements from %j lists the months %j', (today, dates, labels) => {
  // At 23:00 in a zone behind UTC, the UTC date is already the next day, so March 31 would become
  // April if months were taken from UTC.
  jest.useFakeTimers({ now: DateTime.fromISO(today).set({ hour: 23 }).toJSDate() });
  const months = getHistoricalMonths(dates.map((date) => ({ date })));
  expect(months.map(({ label }) => label)).toEqual(labels);
  // Leaves out null and the current month, which is not listed. In the first case three months are
  // listed, but January has no statement, so 2 are expected.
  const stored = dates.filter((date) => date && !date.startsWith(today.slice(0, 7)));
  expect(months.filter(({ balance }) => balance)).toHaveLength(stored.length);
});
