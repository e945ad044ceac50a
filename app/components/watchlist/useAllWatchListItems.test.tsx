/*
 * Checks that pressing a watchlist card opens the right detail screen and sets the reports to the
 * current month. Each row gives an item type, its nested data, and the expected route and
 * parameters. Fake navigation refs capture the dispatched action, while the time period is read
 * from the store.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { navigationRefs } from '~/navigation/helpers/navigationRefs';
import { Route } from '~/navigation/helpers/Route';
import { setTimePeriod } from '~/state/slices/reports/setTimePeriod';
import { getStore } from '~/state/store/getStore';
import {
  getStandardLastMonthPeriod,
  getStandardThisMonthPeriod,
} from '~/utilities/timePeriods/getStandardMonthPeriods';
import { useAllWatchListItems } from './useAllWatchListItems';

const colors = { base: 'red500', light: 'red100', faded: 'red200' };

test.each([
  [
    'TransactionCategory',
    { transactionCategory: { id: 'pets', label: 'Pets', iconKey: 'paw', colors } },
    Route.HomeStack_TransactionCategoryV2,
    { transactionCategoryId: 'pets', title: 'Pets', iconKey: 'paw', colors },
  ],
  [
    'TransactionTag',
    { transactionTag: { id: 'trip', tagName: 'Trip', colors } },
    Route.HomeStack_TransactionTagDetails,
    { transactionTagId: 'trip' },
  ],
  [
    'Service',
    { service: { id: 'cafe', name: 'Cafe', square_logo: null } },
    Route.HomeStack_ServiceTransactionsList,
    { serviceId: 'cafe' },
  ],
])(
  'the watchlist card of a %s opens the details for the current month',
  async (type, item, name, params) => {
    const dispatch = jest.fn();
    navigationRefs.root.current = { dispatch } as never;
    navigationRefs.homeOrOnboarding.current = {} as never;
    // Starts at last month, so that the final check can pass only if the press changes the period.
    await act(async () => setTimePeriod(getStandardLastMonthPeriod()));
    // The entry's own id is `item`, unlike the ids in the rows. The expected parameters therefore
    // prove that the screen receives the id of the watched object.
    const watchListItems = [
      { __typename: `${type}WatchListItem`, id: 'item', currentMonthSpend: 1250, ...item },
    ];
    const { result } = await renderHook(() =>
      useAllWatchListItems({
        viewer: { watchListItems } as never,
        allowNavigationToDetailScreens: true,
      }),
    );
    const [card] = result.current as { handleCardPress: () => void }[];
    await act(async () => card!.handleCardPress());
    // The press handler does not return the navigation promise, so the test has to wait for the
    // dispatch.
    await waitFor(() => expect(dispatch).toHaveBeenCalledTimes(1));
    expect(dispatch.mock.lastCall[0].payload).toMatchObject({ name, params });
    const { interval } = getStore().getState().reports.timePeriod;
    // Compares ISO text, because `toBe` would reject two separate interval objects even for the
    // same month.
    expect(interval.toISODate()).toBe(getStandardThisMonthPeriod().interval.toISODate());
  },
);
