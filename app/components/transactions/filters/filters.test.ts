/*
 * Tests the transaction filters from the store to the analytics events. The tests cover the
 * separate copies of the filters, their conversion to query variables, the filter counts, the
 * naming of time periods and the events for a change. Most cases are table rows that state only
 * the fields that differ from an empty filter. The store and the `trackEvent` mock are shared
 * between tests, so some tests reset them or set their own starting state.
 */
import { renderHook } from '@testing-library/react-native';
import { DateTime, Settings } from 'luxon';
import { trackEvent } from '~/analytics/trackEvent';
import { resetStoresOnLogout } from '~/state/stores/resetStoresOnLogout';
import { getDatesFilterForTimePeriod } from './getDatesFilterForTimePeriod';
import { getTransactionListVariables } from './getTransactionListVariables';
import { initializeEmptyTransactionListFilters } from './initializeEmptyTransactionListFilters';
import { isFilteredView } from './isFilteredView';
import { setTransactionsListFilterSort } from './setTransactionsListFilterSort';
import { shouldUseDateFilter } from './shouldUseDateFilter';
import type { TransactionListFilters } from './TransactionListFilters';
import { transactionsListFilterSort } from './transactionsListFilterSort';
import { trackTransactionListSortFilteredUpdated } from './trackTransactionListSortFilteredUpdated';
import { getAppliedFilterCount } from './useAppliedFilterCount';
import { useSetFilteredAccountIdsAndNavigate } from './useSetFilteredAccountIdsAndNavigate';

// Jest's Babel transform hoists these mocks above the imports, so the modules under test already
// receive the fakes. No event is sent and no navigation takes place.
jest.mock('~/analytics/trackEvent', () => ({ trackEvent: jest.fn() }));
jest.mock('~/navigation/helpers/jumpToHomeScreen', () => ({ jumpToHomeScreen: jest.fn() }));

/**
 * Completes partial fields with the empty filters, so a table row names only what it is about.
 */
const filter = (fields: Partial<TransactionListFilters>): TransactionListFilters => ({
  ...initializeEmptyTransactionListFilters(),
  ...fields,
});

test('filters that are still being edited do not change the list, and a logout discards them', () => {
  const before = transactionsListFilterSort.getState();
  setTransactionsListFilterSort('transactionDetails', 'temporary', { sort: 'amount' });
  const { transactionDetails, categoryScreen } = transactionsListFilterSort.getState();
  expect(transactionDetails.temporary).toEqual(filter({ sort: 'amount' }));
  // `toBe` compares identity: editing the temporary copy must leave the applied object itself in
  // place, not replace it with an equal one. The same holds for the other area below.
  expect(transactionDetails.applied).toBe(before.transactionDetails.applied);
  expect(categoryScreen).toBe(before.categoryScreen);
  resetStoresOnLogout();
  expect(transactionsListFilterSort.getState()).toEqual(before);
});

test('opening an account’s transactions removes all other filters from the transactions tab', async () => {
  // Both copies start with a query and a category, so the test fails if the hook merely adds the
  // account or resets just one copy.
  for (const copy of ['applied', 'temporary'] as const)
    setTransactionsListFilterSort('transactionDetails', copy, {
      query: 'cafe',
      categoryIds: ['c'],
    });
  const { result } = await renderHook(useSetFilteredAccountIdsAndNavigate);
  result.current(['a']);
  const { applied, temporary } = transactionsListFilterSort.getState().transactionDetails;
  expect([applied, temporary]).toEqual(Array(2).fill(filter({ accountIds: ['a'] })));
});

// The filters and the query use different bounds. The last day is inclusive in the filter but
// exclusive in `ltDate`, so May 31 becomes June 1. A lower amount matches only larger amounts, so
// 1000 cents become `gteAmount` 1001, while the upper bound of 2000 is passed on unchanged.
test.each<[Partial<TransactionListFilters>, object]>([
  [{}, { order: 'reverse:date', gteDate: null, ltDate: undefined, transactionFilterType: null }],
  [{ dates: { from: '2024-05-01', to: '2024-05-31' } }, { ltDate: '2024-06-01' }],
  [{ amount: { gteAmount: 1000 } }, { gteAmount: 1001 }],
  [{ amount: { gteAmount: 1000, ltAmount: 2000 } }, { gteAmount: 1001, ltAmount: 2000 }],
  [{ amount: { eqAmount: 1000 } }, { eqAmount: 1000 }],
  [{ transactionType: 'debit' }, { transactionFilterType: 'debit' }],
  [
    { accountIds: ['a'], categoryIds: ['c'], transactionTagIds: ['t'] },
    { accountIds: ['a'], transactionCategoryIds: ['c'], transactionTagIds: ['t'] },
  ],
  [
    { query: 'cafe', sort: 'amount', metaCategory: 'ignored' },
    { query: 'cafe', order: 'amount', metaCategory: 'ignored' },
  ],
])('the filters %j become the query variables %j', (fields, expected) => {
  const variables = getTransactionListVariables(filter(fields));
  expect(variables).toMatchObject(expected);
  // `toMatchObject` ignores additional properties, so the absence of `allAmounts` needs its own
  // check.
  expect(variables).not.toHaveProperty('allAmounts');
});

/**
 * A whole calendar month and a part of one, because the date filter counts differently for them:
 * `MARCH` counts in the transactions tab but not on a category's screen, while `HALF` counts in
 * both.
 */
const MARCH = { from: '2024-03-01', to: '2024-03-31' };
const HALF = { from: '2024-03-01', to: '2024-03-15' };

// The columns are:
// - the filters
// - the filter count in the transactions tab
// - the filter count on a category's screen
// - the result of `isFilteredView`
test.each<[Partial<TransactionListFilters>, number, number, boolean]>([
  [{}, 0, 0, false],
  [{ sort: 'amount', query: 'cafe' }, 0, 0, false],
  [{ accountIds: ['a', 'b'], transactionTagIds: ['t'] }, 2, 2, true],
  [{ categoryIds: ['c'] }, 1, 0, false],
  [{ dates: MARCH }, 1, 0, false],
  [{ dates: HALF, datesFilter: 'custom' }, 1, 1, true],
  [{ dates: { from: '2024-03-15', to: null }, datesFilter: 'custom' }, 1, 1, true],
  [{ dates: { from: null, to: '2024-03-15' }, datesFilter: 'custom' }, 1, 1, true],
  [{ amount: { eqAmount: 0 } }, 0, 0, false],
  [{ amount: { gteAmount: 100, ltAmount: 500 } }, 1, 1, true],
  [{ transactionType: 'credit' }, 1, 1, true],
])(
  'the filter count for %j is %i in the transactions tab, and %i on a category’s screen',
  (fields, onTab, onCategory, isFiltered) => {
    const appliedFilterSort = filter(fields);
    // Counts kinds of filters, not chosen values: two accounts and one tag make 2, and an amount
    // with both bounds makes 1. Whether the dates count is worked out anew for each area, as the
    // chip does.
    const count = (formArea: 'transactionDetails' | 'categoryScreen') =>
      getAppliedFilterCount({
        appliedFilterSort,
        formArea,
        useDateFilterInCount: shouldUseDateFilter({ appliedFilterSort, formArea }),
      });
    expect([count('transactionDetails'), count('categoryScreen')]).toEqual([onTab, onCategory]);
    expect(isFilteredView(appliedFilterSort)).toBe(isFiltered);
  },
);

test.each([
  ['month', 0, 'this-month'],
  ['month', 1, 'last-month'],
  ['month', 2, 'custom'],
  ['year', 1, 'last-year'],
  ['quarter', 0, 'custom'],
] as const)('the date filter for “this %s minus %i” is “%s”', (unit, count, expected) => {
  // Goes to the start of the unit first and then back by whole units, so the result is the start
  // of an earlier period. Using the current time keeps the expected names right on whatever day
  // the test runs.
  const timePeriodStart = DateTime.now()
    .startOf(unit)
    .minus({ [unit]: count });
  expect(getDatesFilterForTimePeriod({ timePeriodStart, timePeriodName: unit })).toBe(expected);
});

test('the date filter recognizes last month even if this month began at 1 a.m. (daylight saving time)', () => {
  // The zone must be set before the dates below are created, because Luxon reads the default zone
  // at creation. In this zone, October 1, 2023 has no midnight, so the month starts an hour late,
  // and an exact comparison with September's start plus a month could miss.
  Settings.defaultZone = 'America/Asuncion';
  jest.useFakeTimers({ now: DateTime.local(2023, 10, 15).toMillis() });
  const timePeriodStart = DateTime.local(2023, 9, 1);
  const found = getDatesFilterForTimePeriod({ timePeriodStart, timePeriodName: 'month' });
  // The clock and the zone are restored before the assertion, so a failure does not leave them
  // changed for the tests that follow.
  jest.useRealTimers();
  Settings.defaultZone = 'system';
  expect(found).toBe('last-month');
});

test.each<[string, Partial<TransactionListFilters>, string[]]>([
  ['no filter', {}, []],
  ['the sort order', { sort: 'amount' }, ['Transaction List Sorted']],
  [
    'the sort order and the filters',
    { sort: 'date', accountIds: ['a'] },
    ['Transaction List Sorted', 'Transaction List Filtered'],
  ],
  ['only the tags', { transactionTagIds: ['t'] }, []],
])(
  'analytics events report a changed sort order or filter, but not changed tags (%s)',
  (_, fields, events) => {
    // The mock keeps its calls from earlier rows and tests, and the exact comparison below would
    // include them.
    jest.mocked(trackEvent).mockClear();
    trackTransactionListSortFilteredUpdated({
      listType: 'masterList',
      listName: 'transactions',
      currentFiltersAndSort: filter({}),
      filtersAndSortToApply: filter(fields),
    });
    // Compares only the event names, but also their order and number: the sort event comes before
    // the filter event, and a row with an empty list demands that nothing was sent.
    expect(jest.mocked(trackEvent).mock.calls.map(([name]) => name)).toEqual(events);
  },
);
