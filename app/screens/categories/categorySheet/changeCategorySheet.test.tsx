/*
 * Tests the sheet through the rendered screen, with scripted API answers in place of a server.
 * `open` renders the sheet and waits for its list. The tests then press tiles and chips or type a
 * search, and check the requests sent, the screens opened, the tracked events and the calls of
 * `onRequestClose`.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { trackEvent } from '~/analytics/trackEvent';
import type { AlertParams } from '~/navigation/helpers/alertParams';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import type { ApiAnswers } from '~/testing/scriptApi';
import { MemoizedChangeTransactionCategoryBottomSheet } from './MemoizedChangeTransactionCategoryBottomSheet';

jest.mock('~/analytics/trackEvent', () => ({ trackEvent: jest.fn() }));

/**
 * The id is the label in lower case, so "Groceries" has the id `groceries`, which the checks below
 * expect in the request and the event.
 */
const category = (label: string, categoryType: string) => ({
  __typename: 'TransactionCategory',
  id: label.toLowerCase(),
  label,
  categoryType,
  type: 'default',
  iconKey: 'other',
  colors: { __typename: 'Colors', base: '#3560D0' },
});

const changed = {
  setTransactionCategory: {
    __typename: 'SetTransactionCategoryPayload',
    updatedTransactions: [],
  },
};

const onRequestClose = jest.fn();
// The mocks are shared by all tests. Without this, calls from one test would count in the next.
beforeEach(() => jest.clearAllMocks());

/**
 * `api` is spread last, so a test can replace single answers, such as making the change fail.
 */
async function open(api: ApiAnswers = {}) {
  const Sheet = () => (
    <MemoizedChangeTransactionCategoryBottomSheet
      transaction={{
        id: 't1',
        name: 'Corner Cafe',
        amount: 1234,
        date: '2026-03-01',
        category: { label: 'Dining', iconKey: 'other', color: '#3560D0' },
      }}
      feedbackSource="transaction_review"
      categoryReviewEventData={{ cohort: 'on' }}
      onRequestClose={onRequestClose}
    />
  );
  const view = await renderScreen(Sheet, {
    route: Route.AppModal_ChangeTransactionCategoryBottomSheet,
    api: {
      ChangeTransactionCategoryBottomSheet: {
        viewer: {
          __typename: 'User',
          id: 'u1',
          transactionCategories: [
            category('Groceries', 'expense'),
            category('Uncategorized', 'no_category_type'),
            category('Income', 'earning'),
            category('Transfers', 'ignored'),
          ],
        },
      },
      SetTransactionCategory: changed,
      ...api,
    },
  });
  // The sheet renders nothing until its query is answered, so a test that went on at once would
  // find no tiles.
  await screen.findByText('Groceries');
  return view;
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * Picks out one event by name, so that other tracked events do not affect the checks.
 */
const overrides = () =>
  jest.mocked(trackEvent).mock.calls.filter(([name]) => name === 'Category Review Overridden');

test('pressing a category assigns it to the transaction and closes the list of categories', async () => {
  const { service } = await open();
  await press('Groceries');
  await waitFor(() => expect(onRequestClose).toHaveBeenCalledTimes(1));
  expect(service.requestsOf('SetTransactionCategory')[0]?.variables['input']).toMatchObject({
    transactionCategoryNodeId: 'groceries',
    feedbackSource: 'transaction_review',
  });
  // The entry `cohort` comes from `categoryReviewEventData`, whose fields are placed beside the
  // event's own properties.
  expect(overrides()[0]?.[1]).toEqual({
    transactionId: 't1',
    oldCategoryLabel: 'Dining',
    newCategoryLabel: 'Groceries',
    newCategoryId: 'groceries',
    cohort: 'on',
  });
});

test('if changing a transaction’s category fails, the user can press the category again', async () => {
  const { service, opened } = await open({ SetTransactionCategory: new Error('No') });
  await press('Groceries');
  // A failed change opens one screen on top and leaves the sheet open.
  await waitFor(() => expect(opened).toHaveLength(1));
  expect(onRequestClose).not.toHaveBeenCalled();
  // From here on the same request succeeds, so the second press can complete.
  service.answer({ SetTransactionCategory: changed });
  // A busy tile shows a spinner in place of its label. The label's return shows that the tile
  // accepts presses again.
  await screen.findByText('Groceries');
  await press('Groceries');
  await waitFor(() => expect(onRequestClose).toHaveBeenCalledTimes(1));
});

test('if the user dismisses the confirmation, the category does not change', async () => {
  const { service, opened } = await open();
  await press('Transfers');
  // Pressing "Transfers" leads to a confirmation first, unlike "Groceries" in the first test.
  await waitFor(() => expect(opened).toHaveLength(1));
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen();
  // Calls the alert's callback directly, as dismissing it would. This has to reach the tile and
  // end its busy state.
  await act(() => (opened[0]!.params as AlertParams).onDismiss?.());
  expect(screen.queryByLabelText('Loading')).not.toBeOnTheScreen();
  expect(service.requestsOf('SetTransactionCategory')).toEqual([]);
  expect(overrides()).toEqual([]);
});

test('the filter “Expenses” lists only expense categories, but a search finds all types of categories', async () => {
  await open();
  // Even without a filter, the sections leave out the category of type `no_category_type`. Only
  // the search further down finds it.
  expect(screen.queryByText('Uncategorized')).not.toBeOnTheScreen();
  for (const [chip, shown] of [
    ['Expenses', 'Groceries'],
    ['Ignored', 'Transfers'],
    ['Earnings', 'Income'],
  ] as const) {
    await press(chip);
    // The pattern matches whole labels of the three categories that have a section, so a tile left
    // over from another section would make the list too long.
    const tiles = screen.getAllByText(/^(Groceries|Transfers|Income)$/);
    expect(tiles.map(({ children }) => children[0])).toEqual([shown]);
  }
  // The filter "Earnings" is still selected here, and the tile for a new category belongs to the
  // unfiltered list.
  expect(screen.queryByText('Create Category')).not.toBeOnTheScreen();

  const field = screen.getByLabelText('Search');
  // The capitals and the trailing space check that the search ignores both. The search also has to
  // look beyond the section "Earnings", which is still selected.
  await fireEvent.changeText(field, 'CATEG ');
  expect(await screen.findByText('Uncategorized')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Earnings' })).not.toBeOnTheScreen();

  await fireEvent.changeText(field, 'Yacht');
  expect(
    await screen.findByLabelText('Not seeing the category you’re looking for?'),
  ).toBeOnTheScreen();
});

test('“Create A New Category” empties the field that searches for categories', async () => {
  const { opened } = await open();
  // The same field is checked again at the end, so it must stay mounted while the list below it
  // changes.
  const field = screen.getByLabelText('Search');
  await fireEvent.changeText(field, 'Yacht');
  await fireEvent.press(await screen.findByText('Create A New Category'));
  await waitFor(() => expect(opened).toMatchObject([{ name: Route.AppModal_SettingsNewCategory }]));
  // The list returns only after the delayed reset has emptied the search, since "Yacht" matches no
  // category.
  expect(await screen.findByText('Groceries')).toBeOnTheScreen();
  // Checks the visible text as well, because the field keeps its own text and is cleared
  // separately from the sheet's state.
  await waitFor(() => expect(field).toHaveDisplayValue(''));
});
