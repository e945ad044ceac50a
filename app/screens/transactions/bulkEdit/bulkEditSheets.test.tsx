/*
 * Tests the bulk edit sheets through what the user sees and presses. Each test stores a selection,
 * renders one sheet, works its controls and checks the request that reaches `onApply`. The
 * selection has to be stored before the sheet is shown, because `useBulkEditSheet` copies it once,
 * when the sheet opens. The result of `onApply` decides whether the sheet asks to be closed. The
 * store and the mocks are shared by the tests, so both are reset before each one.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import type { BulkEditTransaction } from '~/components/transactions/bulkEdit/BulkEditTransaction';
import {
  resetAllBulkEdit,
  setSelectedTransactions,
} from '~/components/transactions/bulkEdit/useBulkEditTransactionsStore';
import { Route } from '~/navigation/helpers/Route';
import { type ApiAnswers } from '~/testing/scriptApi';
import { renderScreen } from '~/testing/renderScreen';
import { sleep } from '~/utilities/timing/sleep';
import { BulkEditApplyTagsSheet } from './BulkEditApplyTagsSheet';
import { BulkEditChangeCategorySheet } from './BulkEditChangeCategorySheet';
import { BulkEditChangeDateSheet } from './BulkEditChangeDateSheet';
import { BulkEditIgnoreSheet } from './BulkEditIgnoreSheet';
import { BulkEditRenameSheet } from './BulkEditRenameSheet';

/**
 * Builds a tag that can stand both in a selected transaction and in a scripted API answer, so that
 * the two match by id.
 */
const toTag = (id: string, tagName = id) => ({
  __typename: 'TransactionTag',
  id,
  tagName,
  ignoreFrom: null,
  canEdit: true,
  colors: { __typename: 'Colors', base: '#7695C5' },
});

/**
 * Replaces the whole selection with one transaction per argument. Each argument holds only the
 * fields that matter to the test.
 */
const select = (...changes: object[]) =>
  act(() => {
    // The defaults give each transaction its own name and date, so a shared value exists only
    // where a test asks for one. `change` is spread last to override them. The date pattern yields
    // valid dates for up to nine transactions, from 2026-03-01 to 2026-03-09.
    const transactions = changes.map((change, index): BulkEditTransaction => ({
      id: `transaction_${index}`,
      shortName: `Shop ${index}`,
      date: `2026-03-0${index + 1}`,
      ignoredFrom: null,
      category: null,
      ...change,
    }));
    // A Map keeps insertion order, so `transaction_0` comes before `transaction_1` in the request.
    setSelectedTransactions(new Map(transactions.map((one) => [one.id, one])));
  });

const onApply = jest.fn();
const onRequestClose = jest.fn();

/**
 * Renders a sheet with the mocks as its handlers. `api` is needed only by sheets that load data.
 */
async function show(
  // oxlint-disable-next-line typescript/no-explicit-any -- each sheet names its handler differently
  Sheet: ComponentType<any>,
  api: ApiAnswers = {},
) {
  // All five handler names lead to the same mock, so a test can check `onApply` without knowing
  // which prop its sheet calls.
  const handlers = Object.fromEntries(
    ['onChangeDate', 'onIgnore', 'onRename', 'onChangeCategory', 'onApplyTags'].map((name) => [
      name,
      onApply,
    ]),
  );
  const Shown = () => <Sheet {...handlers} onRequestClose={onRequestClose} />;
  return renderScreen(Shown, { route: Route.AppModal_BulkEditTransactionsRename, api });
}

/**
 * A string has to equal the whole label, while a pattern may match part of it. Thus
 * `press('Apply')` does not find “Apply to 1 transaction”, but `apply()` does.
 */
const press = (label: string | RegExp) => fireEvent.press(screen.getByLabelText(label));
const apply = () => press(/^Apply/);
/**
 * A button without an accessibility state counts as enabled.
 */
const isApplyEnabled = () =>
  screen.getByLabelText(/^Apply/).props.accessibilityState?.disabled !== true;

beforeEach(async () => {
  // Forgets the recorded calls, so that the call counts in each test start at zero.
  jest.clearAllMocks();
  // By default the change succeeds, which makes the sheet request to be closed.
  onApply.mockResolvedValue(true);
  await act(() => resetAllBulkEdit());
});

test('if renaming several transactions fails, the rename sheet keeps the new name', async () => {
  await select({ shortName: 'Cafe' }, { shortName: 'Cafe' });
  await show(BulkEditRenameSheet);
  expect(screen.getByDisplayValue('Cafe')).toBeOnTheScreen();
  // The shared name is filled in, but applying it unchanged would do nothing.
  expect(isApplyEnabled()).toBe(false);
  await fireEvent.changeText(screen.getByDisplayValue('Cafe'), 'Lunch');

  // Only the next call fails. The second `apply()` gets the default `true` again, so the same
  // press then closes the sheet.
  onApply.mockResolvedValueOnce(false);
  await apply();
  expect(onRequestClose).not.toHaveBeenCalled();
  expect(screen.getByDisplayValue('Lunch')).toBeOnTheScreen();
  await apply();
  expect(onApply).toHaveBeenCalledTimes(2);
  expect(onApply).toHaveBeenLastCalledWith({
    type: 'rename',
    updates: { name: 'Lunch' },
    transactions: [
      expect.objectContaining({ id: 'transaction_0' }),
      expect.objectContaining({ id: 'transaction_1' }),
    ],
  });
  expect(onRequestClose).toHaveBeenCalledTimes(1);
});

// Each row holds the end of the test's title, the selection, the option to press and the expected
// `ignoredFrom`. In the second row the values are 'budget' and null, so the transactions have no
// value in common.
test.each([
  ['that are ignored from the budget', [{ ignoredFrom: 'budget' }], "Don't Ignore", null],
  ['of which only some are ignored', [{ ignoredFrom: 'budget' }, {}], "Don't Ignore", null],
  ['that are not ignored', [{}], 'Ignore from Everything', 'everything'],
])(
  'bulk edit can change the “Ignore” option of transactions %s',
  async (_, transactions, choice, ignoredFrom) => {
    await select(...transactions);
    await show(BulkEditIgnoreSheet);
    expect(isApplyEnabled()).toBe(false);
    await fireEvent.press(screen.getByText(choice));
    await apply();
    expect(onApply).toHaveBeenCalledWith(expect.objectContaining({ updates: { ignoredFrom } }));
  },
);

test('the date sheet accepts neither the transactions’ current date nor a date in the future', async () => {
  const date = '2026-03-05';
  // Months count from 0, so this is 22:00 on March 9 in local time. Two or more hours behind UTC,
  // it is already March 10 in UTC, so a sheet that took today's date from UTC would wrongly accept
  // March 10 there.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(new Date(2026, 2, 9, 22).getTime());
  await select({ date }, { date });
  await show(BulkEditChangeDateSheet);
  expect(screen.getByText('March 2026')).toBeOnTheScreen();
  await press(/March 5/);
  expect(isApplyEnabled()).toBe(false);
  // March 10 is tomorrow by the mocked clock, so choosing it must not enable the button.
  await press(/March 10/);
  expect(isApplyEnabled()).toBe(false);
  await press(/March 9/);
  await apply();
  expect(onApply).toHaveBeenCalledWith(
    expect.objectContaining({ updates: { date: '2026-03-09' } }),
  );
  // `clearAllMocks` keeps mocked return values, so without this the clock would stand still in the
  // tests that follow.
  clock.mockRestore();
});

test('bulk edit marks the category that the selected transactions have in common', async () => {
  const toCategory = (id: string, label: string) => ({
    __typename: 'TransactionCategory',
    id,
    label,
    iconKey: 'groceries',
    type: 'spending',
    categoryType: 'spending',
    colors: { __typename: 'Colors', base: '#71925C' },
  });
  const transactionCategories = [toCategory('food', 'Groceries'), toCategory('fees', 'Fees')];
  // The id alone has to be enough to find the category among the loaded ones.
  await select({ category: { id: 'food' } });
  await show(BulkEditChangeCategorySheet, {
    BulkEditChangeCategorySheet: {
      viewer: { __typename: 'User', id: 'user_1', transactionCategories },
    },
  });
  // Waits for the scripted categories to arrive. After that, the other controls can be looked up
  // at once.
  const groceries = await screen.findByLabelText('Groceries');
  expect(groceries.props.accessibilityState).toMatchObject({ selected: true });
  expect(isApplyEnabled()).toBe(false);
  await press('Fees');
  // The exact label also checks the count and the singular form.
  await press('Apply to 1 transaction');
  expect(onApply).toHaveBeenCalledWith(
    expect.objectContaining({ updates: { category_id: 'fees', label: 'Fees' } }),
  );
  // The selection is cleared while the sheet closes, but the sheet's text must not change.
  await act(() => resetAllBulkEdit());
  // `getByText` throws if the text is missing, so this line is a check without `expect`.
  screen.getByText('Apply to 1 transaction');
});

describe('the tag sheet', () => {
  const kids = toTag('kids', 'Kids');
  const rent = toTag('rent', 'Rent');
  // Contains “ren” in the middle of a word, which the search test relies on.
  const leave = toTag('leave', 'Parental leave');
  const toEdges = (tags: object[]) => ({
    __typename: 'TransactionTagNodeConnection',
    edges: tags.map((node) => ({ __typename: 'TransactionTagNodeEdge', node })),
  });
  // Kids is answered as recently used, the other two tags as not recently used, so the sheet has
  // both groups to show.
  const api = {
    TransactionTagsCohortCheck: {
      viewer: {
        __typename: 'User',
        id: 'user_1',
        improvedManageTags: { __typename: 'Cohort', slug: 'improved-tags-management_on' },
      },
    },
    ApplyTransactionTagsData: {
      viewer: {
        __typename: 'User',
        id: 'user_1',
        recentlyUsedTags: toEdges([kids]),
        notRecentlyUsedTags: toEdges([rent, leave]),
      },
    },
  };

  /** Waits longer than the pause after which the sheet submits or searches. */
  const settle = () => act(() => sleep(550));

  test('removing the tags that all transactions share sends one request, even after several presses', async () => {
    // The tags are the same but in a different order, which must still count as shared.
    await select({ transactionTags: [kids, rent] }, { transactionTags: [rent, kids] });
    await show(BulkEditApplyTagsSheet, api);
    expect(await screen.findByText('Recently used tags')).toBeOnTheScreen();
    expect(screen.getByLabelText('Kids').props.accessibilityState).toMatchObject({ checked: true });
    expect(isApplyEnabled()).toBe(false);
    await press('Kids');
    await press('Rent');
    await press('Apply');
    // The second press comes before the pause is over, and must not lead to a second request.
    await press('Apply');
    await settle();
    expect(onApply).toHaveBeenCalledTimes(1);
    // An empty list is a real change here: applying tags replaces the existing ones, so it removes
    // them all.
    expect(onApply).toHaveBeenCalledWith(expect.objectContaining({ updates: { tagIds: [] } }));
    expect(onRequestClose).toHaveBeenCalledTimes(1);
  });

  test('if the selected transactions have different tags, the tag sheet starts without a selection', async () => {
    // Kids is on both transactions, yet it must start unchecked because the full sets differ.
    await select({ transactionTags: [kids] }, { transactionTags: [kids, rent] });
    const { opened } = await show(BulkEditApplyTagsSheet, api);
    const row = await screen.findByLabelText('Kids');
    expect(row.props.accessibilityState).toMatchObject({ checked: false });

    // The spaces around the text must be ignored: both the search and the proposed tag name use
    // “ren”.
    await fireEvent.changeText(screen.getByPlaceholderText('Search'), ' ren ');
    await settle();
    expect(screen.queryByLabelText('Kids')).toBeNull();
    expect(screen.getByLabelText('Parental leave')).toBeOnTheScreen();
    await fireEvent.press(screen.getByText('Create "ren" tag'));
    await settle();
    expect(opened).toMatchObject([
      { name: Route.AppModal_TransactionTagCreateModal, params: { proposedTagName: 'ren' } },
    ]);
  });
});
