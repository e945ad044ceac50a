/*
 * Tests the sheets that rename a transaction, edit its note, choose its tags and list its rules.
 * The sheets run against fake API answers, and the tests check what reaches the callbacks or which
 * screen opens. Several tests change an answer while a sheet is in use, to check that the user's
 * input survives, or that fresh data is used. One test drives the selection hook directly, without
 * a sheet.
 */
import {
  act,
  fireEvent,
  renderHook,
  screen,
  userEvent,
  waitFor,
} from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { useState } from 'react';
import { Text } from 'react-native';
import type { TransactionTag } from '~/components/transactions/tags/TransactionTag';
import { Route } from '~/navigation/helpers/Route';
import { useLastVariantsStore } from '~/state/stores/lastVariants/useLastVariantsStore';
import { renderScreen } from '~/testing/renderScreen';
import { ApplyTagsSheetSectioned } from '../applyTags/ApplyTagsSheetSectioned';
import { TransactionTagsApplicationSheet } from '../applyTags/TransactionTagsApplicationSheet';
import { useTagSelection } from '../applyTags/useTagSelection';
import { AppliedTransactionRulesSheet } from './AppliedTransactionRulesSheet';
import { TransactionNoteSheet } from './TransactionNoteSheet';
import { TransactionRenameSheet } from './TransactionRenameSheet';
import { TransactionTagsSheet } from './TransactionTagsSheet';

const save = () => userEvent.press(screen.getByText('Save'));

/** Returns a fake response that contains the transaction to edit. */
const now = (fields: object) => ({
  EditedTransaction: { transaction: { __typename: 'Transaction', id: 't1', ...fields } },
});

/**
 * Waits for the "Save" button before it returns, because the form appears only after the
 * transaction has loaded.
 */
async function showRename(onRename: jest.Mock) {
  const onRequestClose = jest.fn();
  const Sheet = () => (
    <TransactionRenameSheet
      transactionNodeId="t1"
      onRename={onRename}
      onRequestClose={onRequestClose}
    />
  );
  await renderScreen(Sheet, {
    route: Route.AppModal_TransactionRename,
    api: now({ shortName: 'Corner Cafe' }),
  });
  await screen.findByText('Save');
  return { onRequestClose };
}

test('the rename sheet saves only a changed name, and stays open if saving fails', async () => {
  // The first save reports false, which means not saved, and the second reports true.
  const onRename = jest.fn().mockResolvedValueOnce(false).mockResolvedValueOnce(true);
  const { onRequestClose } = await showRename(onRename);
  // The name is still the loaded one and nothing has been sent yet, so the form skips the request.
  await save();
  expect(onRename).not.toHaveBeenCalled();

  await fireEvent.changeText(screen.getByDisplayValue('Corner Cafe'), '');
  await save();
  expect(screen.getByText('Transaction name is required')).toBeOnTheScreen();
  expect(onRename).not.toHaveBeenCalled();

  // The trailing space makes this a different name, since the comparison is exact. This save uses
  // up the false answer, so the sheet has to stay open with the text intact.
  await fireEvent.changeText(screen.getByDisplayValue(''), 'Corner Cafe ');
  await save();
  expect(onRename).toHaveBeenCalledWith({ name: 'Corner Cafe ' });
  expect(screen.getByDisplayValue('Corner Cafe ')).toBeOnTheScreen();
  expect(onRequestClose).not.toHaveBeenCalled();

  // The failed request may still have changed the stored name. So the user must be able to save the
  // original name again.
  await fireEvent.changeText(screen.getByDisplayValue('Corner Cafe '), 'Corner Cafe');
  // Goes back to the loaded name. It is sent this time only because an attempt came before it;
  // otherwise the form would treat it as unchanged.
  await save();
  expect(onRename).toHaveBeenLastCalledWith({ name: 'Corner Cafe' });
  await waitFor(() => expect(onRequestClose).toHaveBeenCalledTimes(1));
});

// The columns are the text shown at first, the stored note, the button to press and the note that
// `onChange` should get.
test.each([
  ['', null, 'Save', null],
  ['', null, 'Save', 'Lunch'],
  ['Dinner', 'Dinner', 'Save', 'Lunch'],
  ['Dinner', 'Dinner', 'Remove', null],
])(
  'if a transaction’s note cannot be saved or removed, the user can try again (case %#)',
  async (shown, initialNote, button, newNote) => {
    // Never calls the `onRequestClose` it is given, which is how a failed save looks to the sheet.
    const onChange = jest.fn(async () => {});
    const onRequestClose = jest.fn();
    const Sheet = () => (
      <TransactionNoteSheet transactionNodeId="t1" {...{ onChange, onRequestClose }} />
    );
    await renderScreen(Sheet, {
      route: Route.AppModal_TransactionNote,
      api: now({ note: initialNote }),
    });
    await screen.findByText('Save');
    // Skipped only in the first case, which saves an untouched form and expects null. In the
    // "Remove" case the text is changed to "Lunch" as well, which shows that removing ignores the
    // typed text.
    if (newNote || initialNote) {
      await fireEvent.changeText(screen.getByDisplayValue(shown), 'Lunch');
    }
    // Only a saved note can be removed.
    expect(screen.queryAllByText('Remove')).toHaveLength(initialNote ? 1 : 0);
    await userEvent.press(screen.getByText(button));
    expect(onChange).toHaveBeenCalledWith({ initialNote, newNote, onRequestClose });
    expect(onRequestClose).not.toHaveBeenCalled();
    // The second press gets through only if the form left its saving state after the first one.
    await userEvent.press(screen.getByText(button));
    expect(onChange).toHaveBeenCalledTimes(2);
  },
);

test('a tag that the user creates while tagging a transaction is selected automatically', async () => {
  const onSubmit = jest.fn();
  const tag = (id: string) => ({ __typename: 'TransactionTag', id, tagName: id });
  // The names passed in become the recently used tags, in that order. "Gift" is in the other group
  // each time.
  const tags = (...names: string[]) => ({
    ApplyTransactionTagsData: {
      viewer: {
        recentlyUsedTags: { edges: names.map((id) => ({ node: tag(id) })) },
        notRecentlyUsedTags: { edges: [{ node: tag('Gift') }] },
      },
    },
  });
  const { opened, service, unmount } = await renderScreen(
    () => (
      <ApplyTagsSheetSectioned
        transactionTags={[{ id: 'Trip' }]}
        onSubmit={onSubmit}
        onRequestClose={() => {}}
      />
    ),
    { route: Route.AppModal_TransactionTagsApplicationSheet, api: tags('Trip') },
  );
  await screen.findByText('Trip');
  // Calculated from the current day, because the sheet asks for tags used in the last 30 days.
  expect(service.requests[0]?.variables).toEqual({
    endOfRecencyPeriod: DateTime.now().minus({ days: 30 }).toISODate(),
  });
  await fireEvent.changeText(screen.getByPlaceholderText('Search'), 'Cake');
  await fireEvent.press(await screen.findByText('Create "Cake" tag'));
  await waitFor(() => expect(opened).toHaveLength(1));
  // The screen that creates the tag is not run here. The test takes the callback from the route
  // parameters and calls it in place of that screen.
  const { proposedTagName, onNewTransactionTagCreated: onCreated } = opened[0]!.params as {
    proposedTagName: string;
    onNewTransactionTagCreated: (id: string) => void;
  };
  expect(proposedTagName).toBe('Cake');
  // Set before the callback runs, so that tags loaded after it already include "Cake".
  service.answer(tags('Cake', 'Trip'));
  await act(async () => onCreated('Cake'));
  await waitFor(() => expect(screen.getByRole('button', { name: 'Apply' })).toBeEnabled());
  await fireEvent.press(screen.getByText('Apply'));
  await waitFor(() => expect(onSubmit).toHaveBeenCalledTimes(1));
  // "Cake" comes first although "Trip" was selected earlier, which matches the order of the latest
  // answer.
  expect(onSubmit.mock.lastCall[0].tags).toMatchObject([{ id: 'Cake' }, { id: 'Trip' }]);
  // The tags are also submitted if the user goes back right after the press.
  await fireEvent.press(screen.getByText('Apply'));
  // Unmounts without waiting for anything after the press, so the second submission must not
  // depend on the sheet staying mounted.
  await unmount();
  expect(onSubmit).toHaveBeenCalledTimes(2);
});

// Runs once for either variant of the A/B test, since both versions of the sheet have to keep the
// partner's tag.
test.each(['on', 'off'])(
  'applying tags keeps a tag that a partner has just added to the transaction (case %#)',
  async (variant) => {
    const tag = (id: string) => ({ __typename: 'TransactionTag', id, tagName: id });
    // `names` are the tags that exist and `given` those on the transaction. The answers cover the
    // list queries of both variants, so the same data suits either one.
    const answers = (names: string[], given: string[]) => {
      const all = { edges: names.map((id) => ({ node: tag(id) })) };
      return {
        ...now({ transactionTags: given.map(tag) }),
        ApplyTransactionTagsData: { viewer: { recentlyUsedTags: all } },
        TransactionTagApplyListV1: { viewer: { transactionTags: all } },
      };
    };
    const onSubmit = jest.fn();
    // A new `key` makes React discard the sheet and mount a fresh one, as if the user had closed
    // it and opened it again.
    const Sheet = () => {
      const [opening, setOpening] = useState(0);
      const open = () => setOpening(opening + 1);
      return (
        <>
          <Text onPress={open}>Open again</Text>
          <TransactionTagsSheet
            key={opening}
            transactionId="t1"
            onSubmit={onSubmit}
            onRequestClose={() => {}}
          />
        </>
      );
    };
    const { service } = await renderScreen(Sheet, {
      route: Route.AppModal_TransactionTagsApplicationSheet,
      api: {
        TransactionTagsCohortCheck: {
          viewer: { improvedManageTags: { slug: `improved-tags-management_${variant}` } },
        },
        ...answers(['Gift'], []),
      },
    });
    // Waits until the first opening has loaded the transaction without tags. The older state is
    // then known before the answer changes.
    await screen.findByLabelText('Gift');
    // From here on the transaction has the tag "Trip", which the first opening did not see.
    service.answer(answers(['Gift', 'Trip'], ['Trip']));
    await fireEvent.press(screen.getByText('Open again'));
    await fireEvent.press(await screen.findByLabelText('Gift'));
    await fireEvent.press(screen.getByText('Apply'));
    await waitFor(() => expect(onSubmit).toHaveBeenCalledTimes(1));
    // The user pressed only "Gift". "Trip" can be here only if the second opening used the new
    // answer; with the older one, applying would drop the partner's tag.
    expect(onSubmit.mock.lastCall[0].tags).toMatchObject([{ id: 'Gift' }, { id: 'Trip' }]);
  },
);

test('if the result of an A/B test arrives late, an open tag sheet keeps the user’s selection', async () => {
  // A placeholder until the cohort query runs and puts the resolver of its promise here.
  let answerVariant = (_: object): void => undefined;
  const trip = { node: { id: 'Trip', tagName: 'Trip' } };
  await renderScreen(
    () => (
      <TransactionTagsApplicationSheet
        transactionTags={[]}
        onSubmit={() => {}}
        onRequestClose={() => {}}
      />
    ),
    {
      route: Route.AppModal_TransactionTagsApplicationSheet,
      api: {
        // Leaves the query pending until the test resolves it, so the sheet has to work without
        // knowing the variant.
        TransactionTagsCohortCheck: () =>
          new Promise<object>((resolve) => {
            answerVariant = resolve;
          }),
        TransactionTagApplyListV1: { viewer: { transactionTags: { edges: [trip] } } },
      },
    },
  );
  // Selects the tag while the variant is still unknown. This is the selection that must survive.
  await fireEvent.press(await screen.findByLabelText('Trip'));
  const slug = 'improved-tags-management_on';
  await act(async () => answerVariant({ viewer: { improvedManageTags: { slug } } }));
  // Waits until the late answer has reached the store. Without this, the last check could pass
  // before the answer had any effect.
  await waitFor(() =>
    expect(useLastVariantsStore.getState().slugs).toMatchObject({
      'improved-tags-management': slug,
    }),
  );
  expect(screen.getByLabelText('Trip')).toBeChecked();
});

test('the tag sheet applies exactly the tags that the user selects, including “Tax Deductible”', async () => {
  const onSubmit = jest.fn();
  // Makes ids that differ from the names, so that mixing up the two would fail the test.
  const toEdges = (...names: string[]) => ({
    edges: names.map((tagName) => ({ node: { id: `id of ${tagName}`, tagName } })),
  });
  await renderScreen(
    () => (
      <TransactionTagsApplicationSheet
        transactionTags={[{ id: 'id of Trip' }]}
        onSubmit={onSubmit}
        onRequestClose={() => {}}
      />
    ),
    {
      route: Route.AppModal_TransactionTagsApplicationSheet,
      api: {
        TransactionTagsCohortCheck: { viewer: { improvedManageTags: { slug: 'off' } } },
        TransactionTagApplyListV1: {
          viewer: {
            syntheticTransactionTags: toEdges('Tax Deductible'),
            transactionTags: toEdges('Gift', 'Trip'),
          },
        },
      },
    },
  );
  expect(await screen.findByLabelText('Trip')).toBeChecked();
  // "Trip" is preselected, so pressing it clears it, while the other two presses select their
  // tags.
  for (const name of ['Trip', 'Gift', 'Tax Deductible'])
    await fireEvent.press(screen.getByLabelText(name));
  await fireEvent.press(screen.getByText('Apply'));
  await waitFor(() => expect(onSubmit).toHaveBeenCalledTimes(1));
  // `toMatchObject` also compares the length of an array, so this proves that "Trip" is gone. "Tax
  // Deductible" comes first although it was pressed last.
  expect(onSubmit.mock.lastCall[0].tags).toMatchObject([
    { id: 'id of Tax Deductible' },
    { id: 'id of Gift' },
  ]);
});

test('if a transaction’s tags change while the tag sheet is open, the sheet selects the new tags', async () => {
  // The cast is needed because these tags have only an id and a name.
  const allTags = ['Trip', 'Gift', 'Cake'].map((id) => ({ id, tagName: id }) as TransactionTag);
  const { result, rerender } = await renderHook(useTagSelection, {
    initialProps: { allTags, preselectedIds: ['Trip'] },
  });
  const getChosen = () => result.current.selectedTags.map(({ id }) => id);
  await act(async () => result.current.toggle('Gift', true));
  // Passes a new array with the same id. The selection must depend on the content and not on the
  // identity of the array, or this render would drop "Gift".
  await rerender({ allTags, preselectedIds: ['Trip'] });
  expect(getChosen()).toEqual(['Trip', 'Gift']);
  // Now the ids really differ, so the new preselection replaces everything, including the "Gift"
  // that the user chose.
  await rerender({ allTags, preselectedIds: ['Cake'] });
  expect(getChosen()).toEqual(['Cake']);
});

test('pressing a rule of a transaction opens the editor for that rule', async () => {
  // Builds a rule that matches names containing `contains` and renames the transactions to `name`.
  const toRule = (id: string, count: number, contains: string, name: string) => ({
    id,
    numberMatchingTransactions: count,
    matchRules: { v1: { transactionNameContains: contains, amountIs: null } },
    operation: { customName: { title: `Rename to ${name}`, value: name }, ignoredFrom: null },
  });
  const rules = [toRule('r1', 7, 'BAR', 'Tea'), toRule('r2', 5, 'CAFE', 'Coffee')];
  // `never` lets the shortened rules pass the type check of the prop.
  const Sheet = () => <AppliedTransactionRulesSheet transactionRules={rules as never} />;
  const { opened } = await renderScreen(Sheet, { route: Route.AppModal_TransactionAppliedRules });
  for (const text of ['Edit Rules', '7 Matching', '5 Matching', 'Rename to Tea'])
    expect(screen.getByText(text)).toBeOnTheScreen();
  // Presses the second rule, so a sheet that opened the first one regardless would fail.
  await userEvent.press(screen.getByText('Rename to Coffee'));
  await waitFor(() => expect(opened).toHaveLength(1));
  // The editor gets the rule in another shape: the text "CAFE" becomes a `LIKE` filter on the
  // name, and the custom name "Coffee" becomes an update.
  expect(opened[0]).toMatchObject({
    name: Route.AppModal_TransactionRulesUnifiedFlow,
    params: {
      rule: {
        id: 'r2',
        filter: { name: { val: 'CAFE', op: 'LIKE' } },
        updates: { name: 'Coffee' },
      },
    },
  });
});
