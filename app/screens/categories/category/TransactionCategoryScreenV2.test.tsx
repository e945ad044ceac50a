/*
 * Renders the pages of categories, category groups and tags, and the refund banner, then checks
 * what they show and request. Tests pass canned answers keyed by operation name to `renderScreen`,
 * read the sent variables back through `service.requestsOf`, and read the opened routes from
 * `opened`. `service.answer` swaps an answer in the middle of a test. The time period, cohorts,
 * filters and dismissed messages live in shared state outside the components, so tests set or
 * reset the parts they depend on.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { setTransactionsListFilterSort } from '~/components/transactions/filters/setTransactionsListFilterSort';
import { transactionsListFilterSort } from '~/components/transactions/filters/transactionsListFilterSort';
import { Route } from '~/navigation/helpers/Route';
import { resetDismissables } from '~/state/dismissibles/resetDismissables';
import { setTimePeriod } from '~/state/slices/reports/setTimePeriod';
import { setCohorts } from '~/state/slices/abtests/setCohorts';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import { getStandardThisMonthPeriod } from '~/utilities/timePeriods/getStandardMonthPeriods';
import { MetaCategoryScreenV2 } from '../metaCategory/MetaCategoryScreenV2';
import { CategoryRefundBanner } from '../refunds/CategoryRefundBanner';
import { TransactionTagDetailScreen } from '../tag/TransactionTagDetailScreen';
import { TransactionCategoryScreenV2 } from './TransactionCategoryScreenV2';

const VIEWER = { __typename: 'User', id: 'user' };
const COLORS = { __typename: 'Colors', base: 'red500', light: 'red100', faded: 'red200' };
/**
 * The two operation names serve both as keys of the canned answers and for finding the sent
 * requests.
 */
const FIGURES = 'transactionCategoryQueryV2';
const ROWS = 'TransactionCategoryTransactionListGraphQLQuery';

/**
 * Base answers for a category without rows, budget or refunds, but with a total of 165,100 cents.
 * The page shows this total as $1,651.00, and tests wait for that text to know that the figures
 * have arrived. Tests spread this object and override single fields.
 */
const API = {
  [FIGURES]: {
    transactionCategory: null,
    viewer: {
      ...VIEWER,
      transactionHistory: [],
      transactionsCount: 0,
      transactionAmountSum: 165_100,
      refundsByCategories: [],
      billsUtilitiesTransactionCategory: null,
      budgetPlan: null,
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
 * Adds the one prop that does not come from the route, so that `renderScreen` can mount the page
 * with route params alone.
 */
const Category = (props: { route: never }) => (
  <TransactionCategoryScreenV2 {...props} setNavigationOptions={jest.fn()} />
);

// The narrowing to `spent` needs both a listed icon key and the spending page as origin. The
// second row takes away the origin and the fourth uses an unlisted key, so both fall back to
// `all`.
test.each([
  ['credit_card_payment', true, 'spent'],
  ['credit_card_payment', false, 'all'],
  ['other', true, 'spent'],
  ['groceries', true, 'all'],
])(
  'the page of "%s" (opened from the spending page: %s) lists transactions of the type "%s"',
  async (iconKey, isSpending, shown) => {
    const { service } = await renderScreen(Category, {
      route: Route.HomeStack_TransactionCategoryV2,
      params: {
        transactionCategoryId: 'category',
        title: 'Category',
        iconKey,
        colors: COLORS,
        isSpending,
      },
      api: API,
    });
    await screen.findByText('$1,651.00');
    expect(service.requestsOf(FIGURES)[0]?.variables).toMatchObject({
      metaCategory: shown,
      ownMetaCategory: shown,
    });
    // The list request may leave out `metaCategory` if nothing is narrowed, so a missing value
    // counts as `all`.
    expect(service.requestsOf(ROWS)[0]?.variables['metaCategory'] ?? 'all').toBe(shown);
  },
);

// The columns are the group, the month's amount in cents, the expected number of refund banners,
// and whether the page is read-only. Earnings arrive as a negative amount, yet −20,000 and 20,000
// must both appear as $200. All rows receive the same refunds, but only the spending group may
// show a banner for them.
test.each([
  ['earned', -20_000, 0, false],
  ['spentExcludeBillsAndUtilities', 20_000, 1, true],
  ['ignored', 20_000, 0, false],
] as const)(
  'the page of the category group "%s" loads only the transactions of this group',
  async (metaCategory, amount, refundBanners, readOnly) => {
    getStore();
    // Spreads the current cohorts so that the others keep their values while the refund cohort is
    // turned on.
    setCohorts({ ...getStore().getState().abtests, refundSpendingVisualization: true });
    const { service } = await renderScreen(
      () => (
        <MetaCategoryScreenV2
          readOnly={readOnly}
          metaCategory={metaCategory}
          dates={{ from: '2027-02-01', to: '2027-02-28' }}
          setNavigationOptions={jest.fn()}
        />
      ),
      {
        route: Route.HomeStack_TransactionCategoryV2,
        api: {
          ...API,
          metaCategoryV2Query: {
            viewer: {
              ...VIEWER,
              transactionHistory: [{ date: '2027-02-01', amount }],
              transactionAmountSum: 165_100,
              refundsByCategories: [{ amount: -1200, transactionCount: 2 }],
            },
          },
          [ROWS]: {
            viewer: {
              ...VIEWER,
              transactions: { edges: [{ node: { id: 't1', shortName: 'Cafe' } }] },
            },
          },
        },
      },
    );
    await screen.findByText('$1,651.00');
    expect(screen.getByText('$200')).toBeOnTheScreen();
    // The refund of −1200 cents over two transactions becomes "2 refunds for $12." Counting the
    // matches covers both the groups with a banner and those without one.
    expect(screen.queryAllByText(/^Your spending includes 2 refunds for \$12\./)).toHaveLength(
      refundBanners,
    );
    // Comparing the whole list of names also proves that the group page does not request the
    // figures of a single category.
    expect(service.requests.map(({ operationName }) => operationName)).toEqual([
      'metaCategoryV2Query',
      ROWS,
    ]);
    // The `to` date is inclusive but `ltDate` is exclusive, so February 28 is sent as March 1.
    // Both requests must carry the same group and range, or the total would not match the rows.
    for (const { variables } of service.requests)
      expect(variables).toMatchObject({
        metaCategory,
        gteDate: '2027-02-01',
        ltDate: '2027-03-01',
      });
    // A transaction can be pressed only if the page is not read-only, so the read-only group must
    // render no button for it.
    expect(screen.queryAllByRole('button', { name: /at Cafe/ })).toHaveLength(readOnly ? 0 : 1);
  },
);

test('on a category’s page, selecting another month loads that month’s spending and budget', async () => {
  // Months count from 0 in `Date`, so this is noon on March 10, 2027. With `advanceTimers`, the
  // fake clock moves along with real time, and timers fire without being advanced by hand.
  jest.useFakeTimers({ now: new Date(2027, 2, 10, 12), advanceTimers: true });
  // Has to come after the clock is faked, because the period is computed from the current date.
  // Here it becomes March 2027.
  await act(async () => setTimePeriod(getStandardThisMonthPeriod()));
  // The amount spent depends on the position, so the card reveals which budget it uses. `pets` has
  // index 1 and therefore 11,000 cents spent, which leaves 39,000 of 50,000, the $390 expected
  // below.
  const budgetOf = (id: string, index: number) => ({
    id: `budget of ${id}`,
    amount: 50_000,
    amountSpent: 10_000 + 1000 * index,
    transactionCategory: { id, colors: COLORS },
  });
  const { opened, service } = await renderScreen(Category, {
    route: Route.HomeStack_TransactionCategoryV2,
    params: { transactionCategoryId: 'pets', title: 'Pets', iconKey: 'pets', colors: COLORS },
    api: {
      ...API,
      [FIGURES]: {
        transactionCategory: {
          __typename: 'TransactionCategory',
          id: 'pets',
          canCreateBudget: true,
          colors: COLORS,
        },
        viewer: {
          ...API[FIGURES].viewer,
          transactionHistory: [
            { date: '2027-02-01', amount: 20_000 },
            { date: '2027-03-01', amount: 30_000 },
          ],
          budgetPlan: { id: 'plan', budgetItems: ['travel', 'pets', 'auto'].map(budgetOf) },
        },
      },
    },
  });
  // Reads from the accessibility state whether a bar of the chart is selected. The label contains
  // the month and its amount, so finding the bar also checks both.
  const isShown = (name: string) =>
    screen.getByLabelText(name).props['accessibilityState'].selected as boolean;
  await fireEvent.press(await screen.findByText('Edit Budget'));
  await waitFor(() => expect(opened).toHaveLength(1));
  expect(opened[0]?.params).toMatchObject({ budgetItem: { id: 'budget of pets' } });
  expect([isShown('Feb 27, $200'), isShown('Mar 27, $300')]).toEqual([false, true]);
  expect(screen.getByText('$390')).toBeOnTheScreen();

  // The month's bar is highlighted at once, even though its amounts are still loading.
  service.answer({ [FIGURES]: () => new Promise(() => {}) });
  await fireEvent.press(screen.getByLabelText('Feb 27, $200'));
  // Selecting February must move the date range and the budget month together. Otherwise the page
  // would compare the spending of one month with the budget of another.
  await waitFor(() =>
    expect(service.requestsOf(FIGURES).at(-1)?.variables).toMatchObject({
      gteDate: '2027-02-01',
      ltDate: '2027-03-01',
      budgetMonth: '2027-02-01',
    }),
  );
  expect([isShown('Feb 27, $200'), isShown('Mar 27, $300')]).toEqual([true, false]);
  jest.useRealTimers();
});

// The columns are the button, the fields of the budget plan, the route it opens and the expected
// params. A plan whose income and bills are null counts as not set up, so the button starts the
// whole budget. Once both have amounts, the button adds a budget for this category alone, even
// though the plan already has one for `auto`.
test.each([
  [
    'Start a Budget',
    { custom_income: null, custom_bills: null },
    Route.AppModal_Budget,
    { isBudgetSetUp: false, conversionScreen: Route.HomeStack_TransactionCategoryV2 },
  ],
  [
    'Add a Budget',
    {
      custom_income: 500_000,
      custom_bills: 100_000,
      budgetItems: [{ id: 'b', transactionCategory: { id: 'auto' } }],
    },
    Route.AppModal_AddCategoryBudgetItem,
    { budgetPlan: { id: 'plan' }, transactionCategory: { id: 'pets' }, isInitialSetup: true },
  ],
])(
  'if a category has no budget, the button “%s” on its page lets the user create one',
  async (button, amounts, name, params) => {
    await act(async () => setTimePeriod(getStandardThisMonthPeriod()));
    const { opened } = await renderScreen(Category, {
      route: Route.HomeStack_TransactionCategoryV2,
      params: { transactionCategoryId: 'pets', title: 'Pets', iconKey: 'pets', colors: COLORS },
      api: {
        ...API,
        [FIGURES]: {
          transactionCategory: {
            __typename: 'TransactionCategory',
            id: 'pets',
            canCreateBudget: true,
            colors: COLORS,
          },
          viewer: { ...API[FIGURES].viewer, budgetPlan: { id: 'plan', ...amounts } },
        },
      },
    });
    await fireEvent.press(await screen.findByText(button));
    await waitFor(() => expect(opened).toMatchObject([{ name, params }]));
  },
);

test('a category opened with a start and end date shows only the transactions between them', async () => {
  type Navigation = { setParams: (params: object) => void };
  const setNavigation = jest.fn<void, [Navigation]>();
  // Records the `navigation` object of each render, so that the test can later change the params
  // of the open page the way a link would.
  const Linked = (props: { route: never; navigation: Navigation }) => {
    setNavigation(props.navigation);
    return <Category {...props} />;
  };
  const edges = ['a', 'b'].map((id) => ({ node: { id, date: '2024-01-01' } }));
  // The chart's only bar is the current month, which lies outside the linked range of January
  // 2024. This keeps the two sources of dates apart in the checks below.
  const thisMonth = DateTime.now().startOf('month');
  await act(async () => setTimePeriod(getStandardThisMonthPeriod()));
  const { service } = await renderScreen(Linked, {
    route: Route.HomeStack_TransactionCategoryV2,
    params: { transactionCategoryId: 'pets', dates: { from: '2024-01-01', to: '2024-01-31' } },
    api: {
      [FIGURES]: {
        ...API[FIGURES],
        viewer: {
          ...API[FIGURES].viewer,
          transactionsCount: 7,
          transactionHistory: [{ date: thisMonth.toISODate(), amount: 20_000 }],
        },
      },
      [ROWS]: {
        viewer: { transactions: { edges, pageInfo: { endCursor: 'b', hasNextPage: true } } },
      },
    },
  });
  // The figures count 7 transactions and the list has loaded 2, so 5 remain.
  const more = await screen.findByText('Load 5 more');
  expect(screen.queryByText('We couldn’t load more transactions.')).not.toBeOnTheScreen();
  // A failed request for the next page must show the message but keep the button, because pressing
  // it again is how the user retries.
  service.answer({ [ROWS]: new Error('down') });
  await fireEvent.press(more);
  expect(await screen.findByText('We couldn’t load more transactions.')).toBeOnTheScreen();
  service.answer({
    [ROWS]: { viewer: { transactions: { edges: [{ node: { id: 'c', shortName: 'Vet' } }] } } },
  });
  await fireEvent.press(screen.getByText('Load 5 more'));
  expect(await screen.findByText('Vet')).toBeOnTheScreen();
  // The retry continues after `b`, the last row received before the failure, so no rows are
  // skipped or repeated.
  expect(service.requestsOf(ROWS).at(-1)?.variables).toMatchObject({ cursor: 'b' });
  // The last answer announces no further page, so the button disappears although only 3 of the 7
  // counted rows have loaded.
  expect(screen.queryByText(/^Load/)).not.toBeOnTheScreen();
  // After the user clears the filters, the list must still show the month selected in the chart.
  // `reset` contains the filters for this case.
  await fireEvent.press(screen.getByLabelText(`${thisMonth.toFormat('MMM yy')}, $200`));
  const { reset } = transactionsListFilterSort.getState().categoryScreen;
  // Selecting the bar replaces the start of the linked range, January 1, 2024, in the filters that
  // clearing returns to.
  expect(reset.dates.from).toBe(thisMonth.toISODate());
  const dates = { from: '2024-01-01', to: '2024-02-29' };
  // Uses the object from the latest render. The new end date changes the `key` of the page, which
  // starts over with the new range. 2024 is a leap year, so the inclusive February 29 is sent as
  // an exclusive March 1.
  await act(async () => setNavigation.mock.lastCall?.[0].setParams({ dates }));
  await waitFor(() =>
    expect(service.requestsOf(ROWS).at(-1)?.variables).toMatchObject({
      gteDate: '2024-01-01',
      ltDate: '2024-03-01',
    }),
  );
});

// A synthetic tag is requested through its `syntheticTagType` as `metaCategory` and sends no tag
// id. An ordinary tag sends its id and leaves `metaCategory` at `all`.
test.each([
  ['SyntheticTransactionTag', { syntheticTagType: 'taxDeductible' }, null, 'taxDeductible'],
  ['TransactionTag', {}, ['tag'], 'all'],
])('the page of a %s lists the tag’s transactions', async (__typename, more, ids, metaCategory) => {
  const { service } = await renderScreen(TransactionTagDetailScreen, {
    route: Route.HomeStack_TransactionTagDetails,
    params: { transactionTagId: 'tag' },
    api: {
      TransactionTagDetails: { viewer: { transactionTag: { __typename, id: 'tag', ...more } } },
      [ROWS]: API[ROWS],
    },
  });
  // The list request has to wait for the tag's details, because only they tell which of the two
  // kinds the tag is.
  await waitFor(() => expect(service.requestsOf(ROWS)).not.toEqual([]));
  const { variables } = service.requestsOf(ROWS)[0]!;
  expect([variables['transactionTagIds'] ?? null, variables['metaCategory']]).toEqual([
    ids,
    metaCategory,
  ]);
});

// The banner takes its context from the category id: with an id it explains a category, without
// one a category group.
test.each([
  ['pets', 'category'],
  [undefined, 'metacategory'],
])(
  'the refund banner explains the refunds of the category or category group on the page (case %#)',
  async (transactionCategoryId, context) => {
    setCohorts({ ...getStore().getState().abtests, refundSpendingVisualization: true });
    const period = { gteDate: '2027-02-01', ltDate: '2027-03-01' };
    const banner = { refunds: [{ amount: -1500, transactionCount: 2 }], viewer: {}, period };
    const { opened } = await renderScreen(
      () => <CategoryRefundBanner {...banner} transactionCategoryId={transactionCategoryId} />,
      { route: Route.HomeStack_TransactionCategoryV2 },
    );
    await fireEvent.press(screen.getByLabelText(/^Learn more about refunds/));
    await waitFor(() => expect(opened).toHaveLength(1));
    expect(opened[0]?.params).toMatchObject({ context, transactionCategoryId, period });
    await fireEvent.press(screen.getByLabelText('Dismiss message'));
    expect(screen.queryByText(/refund/)).toBeNull();
    // The dismissal outlives the rendered banner, so without this reset the banner would be hidden
    // from the start in the next case.
    await act(async () => resetDismissables());
  },
);

test('filters on a category’s page apply to both the total and the list of transactions', async () => {
  const account = (id: string) => ({ node: { id, institution: { icon_url: `${id}.png` } } });
  const ids = ['a1', 'a2', 'a3', 'a4', 'a5', 'a6'];
  const { service } = await renderScreen(Category, {
    route: Route.HomeStack_TransactionCategoryV2,
    params: { transactionCategoryId: 'category', title: 'Groceries', iconKey: 'groceries' },
    api: {
      ...API,
      CategoryFilterAccounts: { viewer: { ...VIEWER, accounts: { edges: ids.map(account) } } },
    },
  });
  // Returns the variables of the newest request with this name, or `undefined` if there was none.
  const asked = (name: string) => service.requestsOf(name).at(-1)?.variables;
  // Applies the filters and waits until the list has sent one more request than before. The count
  // must be read before the change, or the wait could end on an older request and the checks would
  // read outdated variables.
  const narrow = async (filters: Parameters<typeof setTransactionsListFilterSort>[2]) => {
    const count = service.requestsOf(ROWS).length;
    await act(async () => setTransactionsListFilterSort('categoryScreen', 'applied', filters));
    await waitFor(() => expect(service.requestsOf(ROWS)).toHaveLength(count + 1));
  };
  await screen.findByText('$1,651.00');
  expect(screen.queryByText('Amounts')).not.toBeOnTheScreen();

  // A filter replaces the chart with a list of the filters, because the chart would show unfiltered
  // amounts.
  await narrow({ amount: { gteAmount: 1250 } });
  // A lower bound without an upper one is shown with a plus sign, so 1250 cents become `$12.50+`.
  expect(screen.getByText('$12.50+')).toBeOnTheScreen();

  await narrow({
    accountIds: ids.slice(1),
    amount: { gteAmount: 1250, ltAmount: 3075 },
    dates: { from: '2024-01-30', to: '2024-02-28' },
    datesFilter: 'custom',
    transactionType: 'debit',
    sort: 'amount',
  });
  // Five accounts are selected, and `+2` counts those that remain after the first three.
  for (const text of ['Jan 30, 2024 - Feb 28, 2024', '$12.50 - $30.75', '+2'])
    expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.getByLabelText('5 selected')).toBeOnTheScreen();
  const narrowed = {
    accountIds: ids.slice(1),
    gteDate: '2024-01-30',
    ltDate: '2024-02-29',
    gteAmount: 1251,
    ltAmount: 3075,
    transactionFilterType: 'debit',
  };
  expect(asked(ROWS)).toMatchObject({ ...narrowed, sort: 'amount' });
  // The total has to follow the same filters as the list, or it would describe other transactions
  // than the rows below it. The sort order is checked for the list only, since it cannot change a
  // sum.
  expect(asked(FIGURES)).toMatchObject(narrowed);

  await narrow({ accountIds: ids, amount: { eqAmount: 999 }, dates: { from: null, to: null } });
  expect(screen.getByText('$9.99')).toBeOnTheScreen();
  expect(screen.getAllByText('All')).toHaveLength(1);
  // A missing start date is not left out of the request but sent as January 1, 1900.
  expect(asked(ROWS)).toMatchObject({ eqAmount: 999, gteDate: '1900-01-01' });
});
