/*
 * Renders the merchant and tag screens against mocked GraphQL answers and checks what they request
 * and show. The first table checks the filter sent with the list query, the second the highlighted
 * month while a new total is pending, and the third the number of messages after a failed refresh.
 * The total and the rows come from separate queries, so a test can delay or fail one without the
 * other by calling `service.answer` after the first load.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Toast } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { setTimePeriod } from '~/state/slices/reports/setTimePeriod';
import { getStandardThisMonthPeriod } from '~/utilities/timePeriods/getStandardMonthPeriods';
import { sleep } from '~/utilities/timing/sleep';
import { TransactionTagDetailScreen } from '../tag/TransactionTagDetailScreen';
import { ServiceTransactionsListScreen } from './ServiceTransactionsListScreen';

const VIEWER = { __typename: 'User', id: 'user' };
const FIGURES = 'ServiceTransactionsList';
const ROWS = 'TransactionCategoryTransactionListGraphQLQuery';

/**
 * Amounts are in cents: 4200 appears as “$42.00”. The empty history leaves the chart without
 * labels, so no bars are drawn in tests that use this answer as it is.
 */
const API = {
  [FIGURES]: {
    service: { __typename: 'Service', id: 'grocer', name: 'Grocer', square_logo: null },
    viewer: {
      ...VIEWER,
      transactionHistory: [],
      transactionsCount: 0,
      transactionAmountSum: 4200,
      watchListItems: [],
      watchListItemsPreview: [],
    },
  },
  [ROWS]: {
    viewer: {
      ...VIEWER,
      transactions: {
        __typename: 'TransactionConnection',
        edges: [],
        pageInfo: { __typename: 'PageInfo', endCursor: null, hasNextPage: false },
      },
    },
  },
};

/**
 * The tag screen has its own query for the total but shares the list query, so the rows' answer is
 * reused.
 */
const TAG = {
  TransactionTagDetails: {
    viewer: {
      ...VIEWER,
      transactionTag: { __typename: 'TransactionTag', id: 'trip', transactionAmountSum: 4200 },
    },
  },
  [ROWS]: API[ROWS],
};

// The last two columns name the list query's variable and the one id it must hold. `toEqual([id])`
// also fails if a further id is sent.
test.each([
  ['merchant', ServiceTransactionsListScreen, { serviceId: 'grocer' }, API, 'serviceIds', 'grocer'],
  [
    'tag',
    TransactionTagDetailScreen,
    { transactionTagId: 'trip' },
    TAG,
    'transactionTagIds',
    'trip',
  ],
])(
  'the page of a %s lists only its own transactions',
  async (_, Screen, params, api, field, id) => {
    const { service } = await renderScreen(Screen, {
      route: Route.HomeStack_ServiceTransactionsList,
      params,
      api,
    });
    await screen.findByText('$42.00');
    expect(service.requestsOf(ROWS)[0]?.variables[field]).toEqual([id]);
  },
);

/**
 * A bar is highlighted only if its date equals the first day of the selected month, so these dates
 * are month starts. The 20,000 cents of February give the label “Feb 24, $200”.
 */
const HISTORY = {
  transactionAmountSum: 4200,
  transactionHistory: ['2024-02-01', '2024-03-01'].map((date) => ({ date, amount: 20_000 })),
};

test.each([
  [
    'merchant',
    ServiceTransactionsListScreen,
    { serviceId: 'grocer' },
    { ...API, [FIGURES]: { ...API[FIGURES], viewer: { ...VIEWER, ...HISTORY } } },
  ],
  [
    'tag',
    TransactionTagDetailScreen,
    { transactionTagId: 'trip' },
    {
      ...TAG,
      TransactionTagDetails: {
        viewer: {
          ...VIEWER,
          transactionTag: { __typename: 'TransactionTag', id: 'trip', ...HISTORY },
        },
      },
    },
  ],
])(
  'on the page of a %s, the selected month is highlighted while its total loads',
  async (_, Screen, params, api) => {
    // Pressing a bar changes the selected period through `setTimePeriod`. Selecting the current
    // month first keeps February 2024 unselected at the start, whatever ran before.
    await act(async () => setTimePeriod(getStandardThisMonthPeriod()));
    const { service } = await renderScreen(Screen, {
      route: Route.HomeStack_ServiceTransactionsList,
      params,
      api,
    });
    const february = await screen.findByLabelText('Feb 24, $200');
    expect(february).not.toBeSelected();
    screen.getByText('$42.00');
    // A promise that never settles keeps the query loading, so the state between the press and the
    // new total can be checked without a race.
    const pending = () => new Promise(() => {});
    service.answer({ [FIGURES]: pending, TransactionTagDetails: pending });
    await fireEvent.press(february);
    // The bar has to be looked up again and still exist: the history of the previous response
    // stays on screen while the new period loads.
    expect(screen.getByLabelText('Feb 24, $200')).toBeSelected();
    // The previous month's total must not appear for the selected month.
    expect(screen.queryByText('$42.00')).not.toBeOnTheScreen();
    screen.getByLabelText('Loading total');
  },
);

/**
 * The outer call fixes the delay and the inner function starts a new wait when it is called. The
 * promise resolves to an `Error` instead of rejecting.
 */
const failAfter = (milliseconds: number) => () => sleep(milliseconds).then(() => new Error('down'));

/**
 * Refreshes the list. In tests, pulling the list has no effect, so this calls the handler directly.
 */
async function pullDown() {
  const [list] = screen.container.queryAll(({ props }) => Boolean(props['refreshControl']));
  await act(() => list!.props['refreshControl'].props.onRefresh());
}

test.each([
  ['the total', { [FIGURES]: failAfter(0) }],
  ['the list', { [ROWS]: failAfter(0) }],
  ['the total and then for the list', { [FIGURES]: failAfter(0), [ROWS]: failAfter(50) }],
  ['the list and then for the total', { [FIGURES]: failAfter(50), [ROWS]: failAfter(0) }],
])(
  'if refreshing a merchant’s page fails for %s, only one message appears',
  async (_, failures) => {
    // `mockClear` drops calls recorded in earlier cases, because the counts below start from zero.
    const toast = jest.spyOn(Toast, 'show').mockImplementation().mockClear();
    const { service } = await renderScreen(ServiceTransactionsListScreen, {
      route: Route.HomeStack_ServiceTransactionsList,
      params: { serviceId: 'grocer' },
      api: API,
    });
    await screen.findByText('$42.00');
    // Set only after the first load has succeeded, so that the failures hit a page that already
    // shows a total.
    service.answer(failures);
    // The second round proves that the limit of one message applies to a single refresh: a later
    // failed refresh must show a message again, which makes two in total.
    for (const times of [1, 2]) {
      await pullDown();
      await waitFor(() => expect(toast).toHaveBeenCalledTimes(times));
      // `waitFor` returns at the first message. Waiting 100 ms outlasts the slower failure at 50
      // ms, so a second message would be counted by the next line.
      await act(() => sleep(100));
      expect(toast).toHaveBeenCalledTimes(times);
    }
    expect(toast).toHaveBeenLastCalledWith({
      variant: 'warning',
      description: 'We couldn’t refresh this page. Please try again.',
    });
    expect(screen.getByText('$42.00')).toBeTruthy();
  },
);
