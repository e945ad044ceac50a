import { screen } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { TransactionCategoryScreenV2 } from './TransactionCategoryScreenV2';

const VIEWER = { __typename: 'User', id: 'user' };
const COLORS = { __typename: 'Colors', base: 'red500', light: 'red100', faded: 'red200' };
const FIGURES = 'transactionCategoryQueryV2';
const ROWS = 'TransactionCategoryTransactionListGraphQLQuery';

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

const Category = (props: { route: never }) => (
  <TransactionCategoryScreenV2 {...props} setNavigationOptions={jest.fn()} />
);

test.each([
  ['credit_card_payment', true, 'spent'],
  ['credit_card_payment', false, 'all'],
  ['groceries', true, 'all'],
])('the page of %s, opened from spending: %s, shows %s', async (iconKey, isSpending, shown) => {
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
  expect(service.requestsOf(ROWS)[0]?.variables['metaCategory'] ?? 'all').toBe(shown);
});
