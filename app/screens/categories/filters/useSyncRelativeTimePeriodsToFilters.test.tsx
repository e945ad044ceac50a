/*
 * Tests how stacked screens share one set of filters in the store, and how a range of dates gets
 * its name. The first test keeps two hooks mounted at once, as if one screen were open above
 * another, and checks that each keeps its own filters.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { setTransactionsListFilterSort } from '~/components/transactions/filters/setTransactionsListFilterSort';
import { transactionsListFilterSort } from '~/components/transactions/filters/transactionsListFilterSort';
import { setTimePeriod } from '~/state/slices/reports/setTimePeriod';
import { getStore } from '~/state/store/getStore';
import { createStandardTimePeriod } from '~/utilities/timePeriods/createStandardTimePeriod';
import { nameDates } from './getDatesOfPeriod';
import { useSyncRelativeTimePeriodsToFilters } from './useSyncRelativeTimePeriodsToFilters';

test('a screen gets its own filters back when the screen above it closes', async () => {
  const open = (categoryId: string) =>
    renderHook(
      () =>
        useSyncRelativeTimePeriodsToFilters({ additionalFilters: { categoryIds: [categoryId] } }),
      { wrapper: ({ children }) => <Provider store={getStore()}>{children}</Provider> },
    );
  // Writes to the shared store, so the choice belongs to whichever screen is on top at that
  // moment.
  const choose = (accountId: string) =>
    act(async () =>
      setTransactionsListFilterSort('categoryScreen', 'applied', { accountIds: [accountId] }),
    );
  const pets = await open('pets');
  await choose('a1');
  const october = { year: 2026, month: 10 };
  // Only 'pets' is open now, so its dates move to October while its category and account remain.
  await act(async () =>
    setTimePeriod(createStandardTimePeriod({ type: 'month', dateParts: october })),
  );
  const travel = await open('travel');
  expect(travel.result.current).toMatchObject({ categoryIds: ['travel'], accountIds: [] });
  await choose('a2');
  expect(travel.result.current.accountIds).toEqual(['a2']);
  // The store now holds the filters of 'travel'. 'pets' ignores such updates while it is not the
  // last holder.
  expect(pets.result.current.accountIds).toEqual(['a1']);

  // Closing the top screen puts the filters of the one below back into the store.
  await travel.unmount();
  const own = { categoryIds: ['pets'], accountIds: ['a1'] };
  expect(pets.result.current).toMatchObject(own);
  const { applied, reset } = transactionsListFilterSort.getState().categoryScreen;
  expect(applied).toMatchObject(own);
  // The filters to return to on a reset follow the period as well, but do not include the account
  // that the user chose.
  expect(reset).toMatchObject({ categoryIds: ['pets'], accountIds: [], dates: applied.dates });
  expect(reset.dates.from).toBe('2026-10-01');
});

// February 2024 has 29 days, so only the last row is a whole month. It is converted to a period
// and back, and must keep its last day.
test.each([
  [null, null, 'all-dates'],
  ['2024-02-01', null, 'custom'],
  ['2024-02-01', '2024-02-28', 'custom'],
  ['2024-02-01', '2024-02-29', 'custom'],
])('a date filter from %s to %s is named "%s"', (from, to, datesFilter) => {
  expect(nameDates({ from, to })).toEqual({ dates: { from, to }, datesFilter });
});
