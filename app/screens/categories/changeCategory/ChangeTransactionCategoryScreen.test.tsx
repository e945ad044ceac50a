/*
 * Tests a change of a transaction's category as the user sees it. `open` renders the screen with a
 * sample transaction and scripted answers per operation, `choose` presses a row, and the tests
 * then check the requests sent, the routes opened and the calls of `onRequestClose`. Alerts are
 * checked as opened routes with their params, because the alert itself is not part of the rendered
 * screen. The store, the toasts and the `onRequestClose` mock are shared by the tests, so hooks
 * reset what a test changes in them.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Toast } from '~/component-library';
import type { AlertParams } from '~/navigation/helpers/alertParams';
import { Route } from '~/navigation/helpers/Route';
import { setCohorts } from '~/state/slices/abtests/setCohorts';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import type { ApiAnswers } from '~/testing/scriptApi';
import { ChangeTransactionCategoryScreen } from './ChangeTransactionCategoryScreen';

// The app announces toasts to screen readers after a delay. The tests end earlier, so the
// announcement is disabled here.
jest.mock('~/component-library/accessibility/announceForAccessibility', () => ({
  announceForAccessibility: () => {},
}));
// The app asks for a review some seconds after a change of category. The tests end earlier, so the
// request for a review is disabled here.
jest.mock('~/state/slices/nativeReview/maybePromptForReviewClick', () => ({
  maybePromptForReviewClick: () => {},
}));

/**
 * The include flags follow from `categoryType`: 'expense' counts as spending only, 'earning' as
 * earnings only, and 'ignored' as neither. The same field, together with the amount's sign,
 * decides whether a move needs a confirmation.
 */
const category = (id: string, label: string, categoryType: string) => ({
  __typename: 'TransactionCategory',
  id,
  label,
  categoryType,
  type: 'default',
  iconKey: id,
  colors: { __typename: 'Colors', base: '#3560D0', faded: '#eee', light: '#fff' },
  includeInSpending: categoryType === 'expense',
  includeInEarnings: categoryType === 'earning',
  taxDeductible: false,
});

const groceries = category('groceries', 'Groceries', 'expense');
const income = category('income', 'Income', 'earning');
const transfer = category('transfer', 'Transfers', 'ignored');

/**
 * The amount is in cents and positive for a purchase, so 7347 is $73.47. The icon key 'other'
 * marks the transaction as uncategorized, which `useRecommendedCategory` requires before it asks
 * for a recommendation. `name` and `shortName` differ so that a test can tell which of them a rule
 * uses.
 */
const transaction = {
  __typename: 'Transaction',
  id: 't1',
  name: 'SQ CORNERCAFE',
  shortName: 'Corner Cafe',
  amount: 7347,
  date: '2026-03-01',
  category: { __typename: 'TransactionCategory', id: 'other', iconKey: 'other', label: 'Other' },
  service: null,
  subscription: null,
  transactionRuleNodeIds: [],
};

/**
 * The answer to a successful change. `changeCategory` only checks that there is data, and does not
 * look into it.
 */
const changed = {
  setTransactionCategory: {
    __typename: 'SetTransactionCategoryPayload',
    updatedTransactions: [
      { __typename: 'Transaction', id: 't1', ignoredFrom: null, category: groceries },
    ],
  },
};

type Props = ComponentProps<typeof ChangeTransactionCategoryScreen>;

/**
 * Shared by the tests and cleared before each one, because they count its calls: a call left over
 * from an earlier test would break `toHaveBeenCalledTimes(1)`.
 */
const onRequestClose = jest.fn();
beforeEach(() => onRequestClose.mockClear());
afterEach(() => act(() => Toast.dismissAll()));

/**
 * `changes` replaces fields of the sample transaction. `api` is spread last, so a test can add an
 * answer or replace a default one with an error or a function that returns a promise.
 */
async function open(changes: object = {}, api: ApiAnswers = {}) {
  const params = {
    transaction: { ...transaction, ...changes },
    feedbackSource: 'transaction_row',
  };
  // `renderScreen` supplies the route, and this wrapper adds the mock that the screen calls when
  // it wants to close.
  const Screen = ({ route }: Pick<Props, 'route'>) => (
    <ChangeTransactionCategoryScreen route={route} onRequestClose={onRequestClose} />
  );
  const view = await renderScreen(Screen, {
    params,
    route: Route.AppModal_ChangeTransactionCategory,
    api: {
      UseCategoryList: {
        viewer: {
          __typename: 'User',
          id: 'u1',
          transactionCategories: [transfer, groceries, income],
        },
      },
      SetTransactionCategory: changed,
      ...api,
    },
  });
  // Waits until the list has replaced the spinner. 'Income' suits this because it occurs once in
  // each test, whereas 'Groceries' appears twice when it is also recommended, and `findByText`
  // fails on two matches.
  await screen.findByText('Income');
  // A function, so that each call reads the requests sent so far. Failed requests count too.
  const inputs = () =>
    view.service.requestsOf('SetTransactionCategory').map(({ variables }) => variables['input']);
  // The params of the route opened last. Despite the cast, this is undefined until a route has
  // been opened, so the tests write `alert()?.` while they wait.
  const alert = () => view.opened.at(-1)?.params as Required<AlertParams>;
  return { ...view, inputs, alert };
}

const choose = (label: string) => fireEvent.press(screen.getByText(label));

test('after a failed change of category, the user sees an error and can try again', async () => {
  const { inputs, alert, service } = await open({}, { SetTransactionCategory: new Error('No') });
  await choose('Groceries');
  await waitFor(() => expect(alert()?.title).toBe('Error'));
  expect(onRequestClose).not.toHaveBeenCalled();
  expect(screen.queryByText('Category updated')).not.toBeOnTheScreen();

  // Replaces the scripted error for later requests. The second press works because `DefaultTab`
  // clears `changingTo` after a failed change too.
  service.answer({ SetTransactionCategory: changed });
  await choose('Groceries');
  await waitFor(() => expect(onRequestClose).toHaveBeenCalledTimes(1));
  expect(inputs()).toHaveLength(2);
});

test('after changing a transaction’s category, the user can create a rule from this change', async () => {
  const { inputs, opened, service } = await open();
  await choose('Groceries');
  await waitFor(() => expect(onRequestClose).toHaveBeenCalledTimes(1));
  // The whole input is compared: `feedbackSource` comes unchanged from the route's params, and the
  // recommendation flag is false because an ordinary row was pressed.
  expect(inputs()).toEqual([
    {
      transactionNodeId: 't1',
      transactionCategoryNodeId: 'groceries',
      aiRecommendedCategory: false,
      feedbackSource: 'transaction_row',
    },
  ]);

  // The number 7 has to reappear in the params of the rule's route below.
  service.answer({
    NumMatchingTransactions: {
      viewer: {
        __typename: 'User',
        id: 'u1',
        ruleTransactions: { __typename: 'RuleTransactions', numMatchingTransactions: 7 },
      },
    },
  });
  expect(await screen.findByText('Category updated')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('+ Rule'));
  await waitFor(() => expect(opened).toHaveLength(1));
  // The rule's filter takes the transaction's `name`, 'SQ CORNERCAFE', and not the short name that
  // the screen displays.
  expect(opened[0]).toMatchObject({
    name: Route.AppModal_TransactionRulesUnifiedFlow,
    params: {
      transactionId: 't1',
      rule: {
        numMatchingTransactions: 7,
        filter: { name: { val: 'SQ CORNERCAFE', op: 'LIKE' } },
        updates: { category: { id: 'groceries', name: 'Groceries' } },
      },
    },
  });
});

test('while a transaction’s new category is being saved, pressing a category does nothing', async () => {
  // The promise's executor runs at once, so `arrive` is already the real resolver when it is
  // called below. The initial function only satisfies the compiler.
  let arrive = (_: object): void => {};
  const answer = new Promise<object>((resolve) => (arrive = resolve));
  const { inputs, opened } = await open({}, { SetTransactionCategory: () => answer });
  await choose('Groceries');
  // `changingTo` is now 'groceries', so this press and the next return early. Without that, the
  // first would send a second request, and 'Transfers' would open a confirmation, which the check
  // of `opened` would catch.
  await choose('Groceries');
  await choose('Transfers');
  await act(async () => arrive(changed));
  await waitFor(() => expect(onRequestClose).toHaveBeenCalledTimes(1));
  expect(inputs()).toHaveLength(1);
  expect(opened).toEqual([]);
});

// Amounts are in cents: -7347 is a refund of $73.47. The row with 0 shows that an ignored category
// needs a confirmation whatever the amount is.
test.each([
  [
    'a refund to the category “Groceries”',
    -7347,
    'Groceries',
    'This will subtract $73.47 from your Groceries spend for March',
  ],
  [
    'a purchase to the category “Income”',
    7347,
    'Income',
    'Income is in the Earnings category group',
  ],
  [
    'a purchase to the category “Transfers”',
    7347,
    'Transfers',
    'Transfers is in the Ignored category group',
  ],
  [
    'a transaction of $0 to the category “Transfers”',
    0,
    'Transfers',
    'Transfers is in the Ignored category group',
  ],
])('moving %s needs a confirmation', async (_, amount, label, warning) => {
  const { inputs, alert } = await open({ amount });
  await choose(label);
  await waitFor(() => expect(alert()?.title).toBe(`Move to the ${label} category?`));
  const { message, buttons } = alert();
  // The message is a React element, so it is rendered on its own to read its text. Each expected
  // warning is only part of a sentence, hence the inexact match.
  const question = await renderScreen(() => message, { route: Route.AppModal_Alert });
  expect(question.getByText(warning, { exact: false })).toBeOnTheScreen();
  expect(inputs()).toEqual([]);

  expect(buttons.map(({ text }) => text)).toEqual(['No, thanks', `Yes, move to ${label}`]);
});

test('a transaction moves to the selected category once the user confirms the move', async () => {
  const { inputs, alert } = await open();
  await choose('Transfers');
  await waitFor(() => expect(alert()?.buttons).toHaveLength(2));
  // Calls the second button's handler directly. It returns the promise of the change, so the
  // request and the callbacks are finished when `act` ends, and the checks below need no
  // `waitFor`.
  await act(async () => {
    await alert().buttons[1]?.onPress?.();
  });
  expect(inputs()).toMatchObject([{ transactionCategoryNodeId: 'transfer' }]);
  expect(onRequestClose).toHaveBeenCalledTimes(1);
});

// The opposite side of the conditions above: money received fits an earning category, and 0 is not
// below zero, so nothing would be subtracted from the spending.
test.each([
  ['a deposit to the category “Income”', -7347, 'Income'],
  ['a transaction of $0 to the category “Groceries”', 0, 'Groceries'],
])('moving %s needs no confirmation', async (_, amount, label) => {
  const { inputs, opened } = await open({ amount });
  await choose(label);
  await waitFor(() => expect(inputs()).toHaveLength(1));
  expect(opened).toEqual([]);
});

describe('recommended categories', () => {
  const recommend = (aiCategoryRecommendation: object | null) => ({
    AICategoryRecommendation: { transaction: { ...transaction, aiCategoryRecommendation } },
  });
  // Read once, before the tests of this group run, so that each of them can put the shared store
  // back to its original cohorts.
  const before = getStore().getState().abtests;
  beforeEach(() => act(() => setCohorts({ ...before, transactionCategoryAiRecommendation: true })));
  afterEach(() => act(() => setCohorts(before)));

  test('the service is told when the user chooses the recommended category', async () => {
    const { inputs } = await open({}, recommend(groceries));
    expect(await screen.findByText('Recommended')).toBeOnTheScreen();
    // The recommendation arrives separately from the list, so this waits until 'Groceries' appears
    // both as the recommendation and as an ordinary row. The first match is the recommended one.
    await waitFor(() => expect(screen.getAllByText('Groceries')).toHaveLength(2));
    await fireEvent.press(screen.getAllByText('Groceries')[0]!);
    await waitFor(() => expect(inputs()).toMatchObject([{ aiRecommendedCategory: true }]));
  });

  // Both cases leave the recommendation empty, so the list shows 'None'. A failed recommendation
  // must not block the ordinary rows.
  test.each([
    ['no category is recommended', recommend(null)],
    ['the recommended category cannot be loaded', { AICategoryRecommendation: new Error('No') }],
  ])('the user can choose a category for a transaction even if %s', async (_, api) => {
    const { inputs } = await open({}, api);
    expect(await screen.findByText('None')).toBeOnTheScreen();
    await choose('Groceries');
    await waitFor(() => expect(inputs()).toHaveLength(1));
  });

  // The cohort is enabled here, but the icon key is 'groceries' instead of 'other', so the query
  // stays paused and no request is sent.
  test('a transaction that already has a category gets no recommendation', async () => {
    const { service } = await open({ category: groceries });
    expect(screen.queryByText('Recommended')).not.toBeOnTheScreen();
    expect(service.requestsOf('AICategoryRecommendation')).toEqual([]);
  });
});
