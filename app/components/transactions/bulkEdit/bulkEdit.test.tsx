/*
 * Tests bulk editing in two parts: the hook that controls the mode and the selection, and the menu
 * with the requests, toasts and undo steps that follow from it. The menu tests put a selection
 * into the store, press a button, and then play the part of the opened sheet by calling the
 * handler it received. The selection, the flags and the dismissed hints live in shared stores, so
 * they are reset before each test. Results are read from the stores, the recorded requests and the
 * arguments of the toast spy.
 */
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { gql } from '@urql/core';
import { Provider } from 'react-redux';
import { trackEvent } from '~/analytics/trackEvent';
import { Toast } from '~/component-library';
import { createClientForSessionCacheKey } from '~/graphql/createClientForSessionCacheKey';
import { getClient } from '~/graphql/getClient';
import { Route } from '~/navigation/helpers/Route';
import { dismiss } from '~/state/dismissibles/dismiss';
import { resetDismissables } from '~/state/dismissibles/resetDismissables';
import { setDismissableValue } from '~/state/dismissibles/setDismissableValue';
import { setCohorts } from '~/state/slices/abtests/setCohorts';
import type { CohortFlags } from '~/state/slices/abtests/abtestsReducer';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import { BulkEditAnimationProvider } from './BulkEditAnimationProvider';
import { BulkEditMenu } from './BulkEditMenu';
import type { BulkEditHandler, BulkEditType, BulkEditUpdates } from './BulkEditRequest';
import type { BulkEditTransaction } from './BulkEditTransaction';
import { useBulkEdit } from './useBulkEdit';
import {
  resetAllBulkEdit,
  setIsInBulkEditMode,
  setSelectedTransactions,
  useBulkEditTransactionsStore,
} from './useBulkEditTransactionsStore';

// Jest moves this call above the imports, so the modules under test get the mock as well.
jest.mock('~/analytics/trackEvent', () => ({ trackEvent: jest.fn() }));

const toTransaction = (id: string): BulkEditTransaction => ({
  id,
  shortName: id,
  date: '2026-03-05',
  ignoredFrom: null,
  category: null,
});
const cafe = toTransaction('cafe');
const market = toTransaction('market');

/**
 * The current flags are spread first because setCohorts is given a whole set, and a test should
 * change only the flags it names.
 */
const setFlags = (flags: Partial<CohortFlags>) =>
  act(() => setCohorts({ ...getStore().getState().abtests, ...flags }));

// Clearing the mocks forgets their calls but keeps their implementations, so the toast spy below
// stays a stub. The flags start with bulk edit and undo turned on, and tests that need something
// else change them afterwards.
beforeEach(async () => {
  jest.clearAllMocks();
  await setFlags({ bulkEdit: 'bulk-edit_on', bulkEditUndoAction: true });
  await act(() => {
    resetDismissables();
    resetAllBulkEdit();
  });
});

const showToast = jest.spyOn(Toast, 'show').mockReturnValue();

/** Returns the texts of the latest toast, and the function that its "Undo" button calls. */
function getToast() {
  // Without any toast so far, lastCall is undefined and all three results are undefined too.
  const { title, description, action } = showToast.mock.lastCall?.[0] ?? {};
  const button = action && 'button' in action ? action.button : undefined;
  return { title, description, undo: button?.onPress };
}

describe('bulk edit mode', () => {
  const use = async () => {
    const { result } = await renderHook(useBulkEdit, {
      wrapper: ({ children }) => (
        <Provider store={getStore()}>
          <BulkEditAnimationProvider>{children}</BulkEditAnimationProvider>
        </Provider>
      ),
    });
    return {
      // A getter, because each act can replace result.current. A copy taken once would keep
      // showing the old state.
      get now() {
        // The selection is a Map, which keeps insertion order, so tests can compare a plain list
        // of ids.
        const { selectedTransactions, ...mode } = result.current;
        return { ...mode, selected: [...selectedTransactions.keys()] };
      },
    };
  };

  test('a long press on a transaction starts bulk edit mode with only this transaction selected', async () => {
    const bulkEdit = await use();
    // Selected beforehand to show that entering the mode replaces an earlier selection instead of
    // adding to it.
    await act(() => bulkEdit.now.selectTransaction(market));
    await act(() => bulkEdit.now.enterBulkEditMode(cafe));
    expect(bulkEdit.now).toMatchObject({ isInBulkEditMode: true, selected: ['cafe'] });
    expect(trackEvent).toHaveBeenCalledWith('Bulk Edit Mode Entered', {
      entryPoint: 'press and hold',
    });

    await act(() => bulkEdit.now.selectTransaction(market));
    // Selecting works as a toggle: cafe is selected already, so this call removes it and leaves
    // market. The id of the last transaction touched is still cafe, even though it is no longer
    // selected.
    await act(() => bulkEdit.now.selectTransaction(cafe));
    expect(bulkEdit.now).toMatchObject({ selected: ['market'], justSelectedTransactionId: 'cafe' });
    await act(() => bulkEdit.now.exitBulkEditMode());
    expect(bulkEdit.now).toMatchObject({ isInBulkEditMode: false, selected: [] });
  });

  test('users whose variant of the bulk edit experiment is “off” cannot start bulk edit mode', async () => {
    await setFlags({ bulkEdit: 'bulk-edit_off' });
    const bulkEdit = await use();
    await act(() => bulkEdit.now.enterBulkEditMode(cafe));
    await act(() => bulkEdit.now.selectTransaction(market));
    expect(bulkEdit.now).toMatchObject({ isInBulkEditMode: false, selected: [] });
    // Looks into the store as well, since the hook could report an empty selection while the store
    // still held one.
    expect(useBulkEditTransactionsStore.getState().selectedTransactions.size).toBe(0);
  });

  test('after two edits and the swipe tutorial, a hint explains bulk edit mode until it is dismissed', async () => {
    const bulkEdit = await use();
    await act(() => dismiss('swipeEditTooltip'));
    // One edit is still too few, even with the tutorial dismissed. The hint needs the second edit.
    await act(() => setDismissableValue('transactionEditCount', 1));
    expect(bulkEdit.now.showBulkEditEducation).toBe(false);
    await act(() => setDismissableValue('transactionEditCount', 2));
    expect(bulkEdit.now.showBulkEditEducation).toBe(true);
    await act(() => bulkEdit.now.dismissBulkEditEducation());
    expect(bulkEdit.now.showBulkEditEducation).toBe(false);
  });
});

describe('the bulk edit menu', () => {
  const overrides = { transactionOverrideIds: ['override_1'] };
  // Builds the service's answer to an edit. The ids are the transactions that were really changed,
  // which can be fewer than those selected.
  const changed = (ids: string[]) => ({
    transactions: ids.map((id) => ({ __typename: 'Transaction', id })),
    ...overrides,
  });

  async function open(selected: BulkEditTransaction[], api: object = {}) {
    const view = await renderScreen(BulkEditMenu, {
      route: Route.Home_Transactions,
      api: { ...api },
    });
    // Fills the store directly, so these tests do not depend on the checks in the hook. Both
    // changes happen in one act, and the menu appears only now because the mode was off at the
    // first render.
    await act(() => {
      setSelectedTransactions(new Map(selected.map((one) => [one.id, one])));
      setIsInBulkEditMode(true);
    });
    return view;
  }

  // Plays a whole edit: presses the button, waits for its sheet to open, and submits the given
  // change in the sheet's place. Returns what the handler returns, which tells the sheet whether
  // it may close.
  async function run<Type extends BulkEditType>(
    view: Awaited<ReturnType<typeof open>>,
    button: string,
    type: Type,
    updates: BulkEditUpdates[Type],
  ): Promise<boolean> {
    await fireEvent.press(screen.getByLabelText(button));
    // Expects exactly one opened screen, so this helper can run only once per view, and only
    // before anything else has been opened.
    await waitFor(() => expect(view.opened).toHaveLength(1));
    // Takes the first parameter whatever its name, as the sheets may name their handlers
    // differently. A sheet must therefore receive its handler as the first parameter.
    const [handler] = Object.values(view.opened[0]!.params as Record<string, unknown>);
    // Read before the handler runs, because a successful edit ends the mode and may change the
    // selection.
    const transactions = [...useBulkEditTransactionsStore.getState().selectedTransactions.values()];
    let isDone = false;
    await act(async () => {
      isDone = await (handler as BulkEditHandler<Type>)({ type, updates, transactions });
    });
    return isDone;
  }

  test('a bulk edit button without selected transactions only shows “No transactions selected”', async () => {
    const { opened } = await open([]);
    // The label includes the spoken suffix that the button has only while nothing is selected. The
    // press opens the alert and not the tag sheet.
    await fireEvent.press(screen.getByLabelText('Apply Tags, No transactions selected'));
    await waitFor(() => expect(opened).toHaveLength(1));
    expect(opened[0]).toMatchObject({
      name: Route.AppModal_Alert,
      params: { title: 'No transactions selected' },
    });
  });

  // Each row pairs what a sheet submits with the input the service must get and the text the user
  // must see. An ignoredFrom of null is a real choice and is sent as null, not left out. The day
  // 2026-03-05 must show as 3/5/2026 in every time zone, so it may not shift by being read as a
  // moment in UTC.
  test.each([
    {
      button: 'Rename Transactions',
      type: 'rename' as const,
      updates: { name: 'Lunch' },
      operation: 'RenameTransactions',
      field: 'renameTransactions',
      input: { transactionNodeIds: ['cafe'], customName: 'Lunch' },
      says: 'Renamed 1 transaction to "Lunch"',
    },
    {
      button: 'Change Category',
      type: 'category' as const,
      updates: { category_id: 'category_1', label: 'Groceries' },
      operation: 'SetTransactionsCategory',
      field: 'setTransactionsCategory',
      input: { transactionNodeIds: ['cafe'], transactionCategoryNodeId: 'category_1' },
      says: 'Changed category to "Groceries" for 1 transaction',
    },
    {
      button: 'Ignore Transactions',
      type: 'ignore' as const,
      updates: { ignoredFrom: null },
      operation: 'SetTransactionsIgnored',
      field: 'setTransactionsIgnored',
      input: { transactionNodeIds: ['cafe'], setIgnored: null },
      says: 'Set 1 transaction to "Don\'t Ignore"',
    },
    {
      button: 'Change Date',
      type: 'date' as const,
      updates: { date: '2026-03-05' },
      operation: 'ChangeTransactionDates',
      field: 'changeTransactionDates',
      input: { transactionNodeIds: ['cafe'], date: '2026-03-05' },
      says: 'Changed date to 3/5/2026 for 1 transaction',
    },
  ])(
    'the button “$button” sends one request, shows a toast and ends bulk edit mode',
    async (action) => {
      // The menu has room for either Date or Rename, and Date appears only in this variant. The
      // flag has to be set before the menu is rendered.
      if (action.type === 'date') await setFlags({ bulkEdit: 'bulk-edit_date' });
      const view = await open([cafe], {
        [action.operation]: { [action.field]: changed(['cafe']) },
      });
      expect(await run(view, action.button, action.type, action.updates)).toBe(true);
      // Matching against a list with one element also fixes the number of requests at one.
      expect(view.service.requestsOf(action.operation)).toMatchObject([
        { variables: { input: action.input } },
      ]);
      // Undo is offered here because the flag is on and the answer names an override that can be
      // undone.
      expect(getToast()).toMatchObject({ description: action.says, undo: expect.any(Function) });
      expect(useBulkEditTransactionsStore.getState().isInBulkEditMode).toBe(false);
    },
  );

  test('bulk edit mode stays on if the user changes the selection before the response arrives', async () => {
    const view = await open([cafe], {
      // The answer is a function, so the selection changes after the request has been sent and
      // before its response arrives. Ending the mode at that point would throw away the user's new
      // selection.
      RenameTransactions: () => {
        setSelectedTransactions(new Map([cafe, market].map((one) => [one.id, one])));
        return { renameTransactions: changed(['cafe']) };
      },
    });
    // The edit itself still counts as done, so the sheet may close.
    expect(await run(view, 'Rename Transactions', 'rename', { name: 'Lunch' })).toBe(true);
    const { isInBulkEditMode, selectedTransactions } = useBulkEditTransactionsStore.getState();
    expect([isInBulkEditMode, selectedTransactions.size]).toEqual([true, 2]);
  });

  test('the toast of a bulk edit does not count a selected transaction that no longer exists', async () => {
    // Two transactions are selected, but the service reports only cafe as changed, and the toast
    // must count the report.
    const view = await open([cafe, market], {
      RenameTransactions: { renameTransactions: changed(['cafe']) },
      List: { viewer: { transactions: { edges: [] } } },
    });
    const list = gql('query List { viewer { id transactions { edges { node { id } } } } }');
    // A urql query is sent only when something subscribes to it. The subscription stays open, so
    // the list counts as in use when the edit finishes.
    await act(
      async () =>
        void getClient()
          .query(list, {})
          .subscribe(() => {}),
    );
    await run(view, 'Rename Transactions', 'rename', { name: 'Lunch' });
    expect(getToast().description).toBe('Renamed 1 transaction to "Lunch"');
    // One request comes from the subscription and one from the edit, which makes the list load
    // again so that the missing transaction can disappear.
    await waitFor(() => expect(view.service.requestsOf('List')).toHaveLength(2));
  });

  test('bulk changes of tags can be undone even if undoing other bulk edits is turned off', async () => {
    await setFlags({ bulkEditUndoAction: false });
    // Tag changes carry a batch reference, and their undo goes through an operation of its own,
    // which is why the flag does not affect them.
    const tagged = { ...changed(['cafe', 'market']), batchReference: 'batch_1' };
    const view = await open([cafe, market], {
      SetTransactionTagsForTransactions: { setTransactionTagsForTransactions: tagged },
      UndoRecentTransactionTagBatch: { undoRecentTransactionTagBatch: {} },
    });
    await run(view, 'Apply Tags', 'tags', { tagIds: ['tag_1'] });
    expect(getToast().description).toBe('Applied 1 tag to 2 transactions');
    await act(async () => getToast().undo?.());
    expect(getToast().description).toBe('Reverted tags change for 2 transactions');
    // The undo must send back both the batch reference and the override ids from the answer to the
    // edit.
    expect(view.service.requestsOf('UndoRecentTransactionTagBatch')[0]?.variables).toMatchObject({
      input: { batchReference: 'batch_1', transactionOverrideIds: ['override_1'] },
    });
  });

  test('a failed undo can be tried again, unless the service has refused it', async () => {
    const view = await open([cafe], {
      RenameTransactions: { renameTransactions: changed(['cafe']) },
    });
    await run(view, 'Rename Transactions', 'rename', { name: 'Lunch' });
    // The service has no answer for the undo operation yet, so this attempt fails in a way that
    // may be temporary, and the error toast keeps its button.
    await act(async () => getToast().undo?.());
    expect(getToast()).toMatchObject({
      title: 'Error Undoing Transactions Changes',
      undo: expect.any(Function),
    });
    // The name of the error marks it as a refusal. Trying again could not succeed, so the next
    // toast must come without a button.
    const refusal = Object.assign(new Error('Undone already'), { name: 'VALIDATION_FAILED' });
    view.service.answer({ UndoRecentBulkTransactionOverrides: refusal });
    // Presses the button of the error toast, not that of the first toast, since getToast reads the
    // latest call.
    await act(async () => getToast().undo?.());
    expect(getToast()).toMatchObject({
      title: 'Error Undoing Transactions Changes',
      undo: undefined,
    });
  });

  test('pressing “Undo” in demo mode asks the user to exit demo mode, and shows no toast', async () => {
    const view = await open([cafe], {
      RenameTransactions: { renameTransactions: changed(['cafe']) },
    });
    await run(view, 'Rename Transactions', 'rename', { name: 'Lunch' });
    // Taken before the spy is cleared, because getToast reads the recorded calls and would find
    // none afterwards.
    const { undo } = getToast();
    // Forgets the toast of the edit, so the last check sees only toasts caused by the undo.
    showToast.mockClear();
    createClientForSessionCacheKey('demo', true);
    await act(async () => undo?.());
    // Leaves demo mode again before the checks, so that the demo client does not carry over into
    // later tests.
    createClientForSessionCacheKey('own', false);
    await waitFor(() =>
      expect(view.opened.at(-1)?.params).toMatchObject({ title: 'Please exit Demo Mode' }),
    );
    expect(showToast).not.toHaveBeenCalled();
  });

  test('after a bulk edit that changed nothing, the toast has no “Undo” button', async () => {
    // The flag allows undo, but with no changed transactions and no overrides there is nothing to
    // revert.
    const view = await open([cafe], {
      RenameTransactions: { renameTransactions: { transactions: [], transactionOverrideIds: [] } },
    });
    await run(view, 'Rename Transactions', 'rename', { name: 'Lunch' });
    expect(getToast().undo).toBeUndefined();
  });

  test('if a bulk edit fails, an error appears and the transactions stay selected', async () => {
    const view = await open([cafe, market], { RenameTransactions: new Error('No way') });
    // The result false keeps the sheet and its input open, and the selection has to survive so
    // that the user can try again.
    expect(await run(view, 'Rename Transactions', 'rename', { name: 'Lunch' })).toBe(false);
    expect(getToast().description).toBe('There was an error renaming these transactions.');
    const { isInBulkEditMode, selectedTransactions } = useBulkEditTransactionsStore.getState();
    expect([isInBulkEditMode, selectedTransactions.size]).toEqual([true, 2]);
    // The event counts the selected transactions, 2 here, since a failed request reports none as
    // changed.
    expect(trackEvent).toHaveBeenCalledWith(
      'Bulk Edit Transactions Error renaming',
      expect.objectContaining({ transactionCount: 2, newName: 'Lunch', is_error: true }),
    );
  });

  // The two tag rows differ only in their ids: an empty list means removing tags and a filled one
  // means applying them. They share a button name, so the index in the title tells them apart.
  test.each([
    ['Apply Tags', 'tags', { tagIds: [] }, 'Error Removing Tags', 'removing tags from'],
    ['Apply Tags', 'tags', { tagIds: ['a'] }, 'Error Applying Tags', 'applying tags to'],
    [
      'Change Category',
      'category',
      { category_id: 'c', label: 'Gas' },
      'Error Changing Transaction Categories',
      'changing the category for',
    ],
    [
      'Ignore Transactions',
      'ignore',
      { ignoredFrom: 'budget' },
      'Error Changing Transaction Ignore Status',
      'changing ignore status for',
    ],
  ] as const)(
    'if “%s” fails, the error message names the change that was tried (%#)',
    async (button, type, updates, title, text) => {
      // No answer is prepared for any operation, which makes each edit fail. With one transaction
      // selected, the message ends in “this transaction”, while the test above with two expects
      // “these transactions”.
      const view = await open([cafe]);
      expect(await run(view, button, type, updates as never)).toBe(false);
      expect(getToast()).toMatchObject({
        title,
        description: `There was an error ${text} this transaction.`,
      });
    },
  );

  test('if the transactions have no tags after a change, the toast says that tags were removed', async () => {
    const view = await open([cafe, market], {
      SetTransactionTagsForTransactions: {
        setTransactionTagsForTransactions: changed(['cafe', 'market']),
      },
    });
    // An empty list replaces all current tags with none, so it is a valid change and is reported
    // as a success for both transactions.
    expect(await run(view, 'Apply Tags', 'tags', { tagIds: [] })).toBe(true);
    expect(getToast().description).toBe('Removed tags from 2 transactions');
  });
});
