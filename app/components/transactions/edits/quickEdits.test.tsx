import { gql } from '@urql/core';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Button, Toast } from '~/component-library';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { useQuery } from '~/graphql/useQuery';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import type { ApiAnswers } from '~/testing/scriptApi';
import { TransactionRow } from '../row/TransactionRow';
import {
  type TransactionRow_TransactionFragment,
  TransactionRow_TransactionFragmentDoc,
} from '../row/TransactionRow.generated';
import { useHandleIgnore } from './useHandleIgnore';
import { useHandleRename } from './useHandleRename';
import { useOnPressNoteRow } from './useOnPressNoteRow';
import { useTransactionTagApply } from './useTransactionTagApply';

// Skips the screen reader's announcement of a toast. It comes a second later, when the test is
// over.
jest.mock('~/component-library/accessibility/announceForAccessibility', () => ({
  announceForAccessibility: () => {},
}));

const TRANSACTION = gql<
  { node: FragmentType<typeof TransactionRow_TransactionFragmentDoc> },
  object
>`
  query OneTransaction {
    node(id: "t1") {
      __typename
      id
      ...TransactionRow_transaction
    }
  }
  ${TransactionRow_TransactionFragmentDoc}
`;

const colors = { __typename: 'Colors', base: '#3560D0', light: '#fff', faded: '#eee' };
const own = (id: string, tagName: string) => ({
  __typename: 'TransactionTag',
  id,
  tagName,
  ignoreFrom: null,
  canEdit: true,
  colors,
});
const deductible = {
  ...own('tax', 'Tax Deductible'),
  __typename: 'SyntheticTransactionTag',
  syntheticTagType: 'taxDeductible',
};
const transaction = {
  __typename: 'Transaction',
  id: 't1',
  name: 'SQ CORNERCAFE',
  shortName: 'Corner Cafe',
  longName: 'SQ CORNERCAFE',
  amount: 1234,
  date: '2020-03-05',
  posted_date: null,
  estimatedArrivalDate: null,
  pending: false,
  note: null as string | null,
  ignoredFrom: null,
  splitParentTransaction: null,
  subscription: null,
  service: null,
  category: {
    __typename: 'TransactionCategory',
    id: 'c1',
    iconKey: 'dining_drinks',
    label: 'Dining',
    colors,
  },
  transactionTags: [own('work', 'Work'), own('trip', 'Trip')],
  transactionRuleNodeIds: [] as string[],
};

function Edits({ transaction: row }: { transaction: TransactionRow_TransactionFragment }) {
  const edited = { transaction: row };
  const { handleIgnore } = useHandleIgnore({ ...edited, shortDescription: true });
  const handleTags = useTransactionTagApply({
    ...edited,
    openedFrom: 'Transaction Swipe Row',
    transactionTagApplicationSource: 'TransactionSwipeQuickEdit',
  });
  return (
    <>
      <Button label="Rename" onPress={useHandleRename(edited)} />
      <Button label="Note" onPress={useOnPressNoteRow(edited)} />
      <Button label="Tags" onPress={handleTags} />
      <Button label="Ignore" onPress={handleIgnore} />
    </>
  );
}

function Example() {
  const [{ data }] = useQuery({ query: TRANSACTION, variables: {} });
  if (!data) return null;
  return (
    <>
      <TransactionRow transaction={data.node} />
      <Edits transaction={getFragment(TransactionRow_TransactionFragmentDoc, data.node)} />
    </>
  );
}

/** Presses a button in `Example`, and returns the parameters of the sheet that opens. */
async function open(button: string, changes: object = {}, api: ApiAnswers = {}) {
  const view = await renderScreen(Example, {
    route: Route.Home_Transactions,
    api: { OneTransaction: { node: { ...transaction, ...changes } }, ...api },
  });
  await fireEvent.press(await screen.findByText(button));
  await waitFor(() => expect(view.opened).toHaveLength(1));
  // oxlint-disable-next-line typescript/no-explicit-any -- each sheet has its own parameters
  return { ...view, params: view.opened[0]?.params as any };
}

afterEach(() => act(() => Toast.dismissAll()));

/**
 * Presses the newest button with this label, because the previous test's toast may still be
 * disappearing.
 */
const pressNewest = (label: string) => fireEvent.press(screen.getAllByText(label).at(-1)!);

const changed = (field: string, fields: object) => ({
  [field]: {
    __typename: 'Payload',
    transaction: { __typename: 'Transaction', id: 't1', ...fields },
  },
});

const MATCHING = {
  NumMatchingTransactions: {
    viewer: {
      __typename: 'User',
      id: 'u1',
      ruleTransactions: { __typename: 'RuleTransactions', numMatchingTransactions: 7 },
    },
  },
};

const RENAMED = {
  RenameTransaction: changed('renameTransaction', {
    custom_name: 'Coffee',
    shortName: 'Coffee',
    longName: 'SQ CORNERCAFE',
    normalized_name: 'CORNERCAFE',
  }),
};

test('a renamed transaction shows its new name, and the user can create a rule from the change', async () => {
  const { params, opened, service } = await open('Rename', {}, RENAMED);
  expect(params.transactionNodeId).toBe('t1');
  await act(async () => expect(await params.onRename({ name: 'Coffee' })).toBe(true));
  expect(await screen.findByText('Coffee')).toBeOnTheScreen();

  service.answer(MATCHING);
  await fireEvent.press(await screen.findByText('+ Rule'));
  await waitFor(() => expect(opened).toHaveLength(2));
  expect(opened[1]).toMatchObject({
    name: Route.AppModal_TransactionRulesUnifiedFlow,
    params: {
      transactionId: 't1',
      rule: {
        numMatchingTransactions: 7,
        filter: { name: { val: 'SQ CORNERCAFE', op: 'LIKE' } },
        updates: { name: 'Coffee' },
      },
    },
  });
});

test('if renaming fails, the transaction keeps its name and an error appears', async () => {
  const { params } = await open('Rename', {}, { RenameTransaction: new Error('No') });
  await act(async () => expect(await params.onRename({ name: 'Coffee' })).toBe(false));
  expect(
    await screen.findByText('There was an error renaming this transaction.'),
  ).toBeOnTheScreen();
  await act(async () => expect(await params.onRename({ name: 'x'.repeat(255) })).toBe(false));
  expect(
    await screen.findByText('Transaction names must be less than 255 characters.'),
  ).toBeOnTheScreen();
  expect(screen.getByText('Corner Cafe')).toBeOnTheScreen();
});

test.each([
  [['r1'], '1 rule. Would you like to update it?'],
  [['r1', 'r2'], '2 rules. Would you like to update them?'],
])(
  'after renaming a transaction that the rules %j affect, the user can update these rules',
  async (ids, text) => {
    const { params, opened } = await open('Rename', { transactionRuleNodeIds: ids }, RENAMED);
    await act(() => params.onRename({ name: 'Coffee' }));
    expect(await screen.findByText(`This transaction is affected by ${text}`)).toBeOnTheScreen();
    await pressNewest('Update');
    await waitFor(() => expect(opened).toHaveLength(2));
    expect(opened[1]?.params).toEqual({ mode: 'rules', modeParams: { transactionRuleIds: ids } });
  },
);

test.each([
  [null, 'Lunch', 'Lunch', 'Note added'],
  [null, '', null, 'Note updated'],
  ['Lunch', null, null, 'Note removed'],
  ['Lunch', '  ', null, 'Note removed'],
  ['Lunch', 'Dinner', 'Dinner', 'Note updated'],
])(
  'changing a note from %j to %j saves the note and shows a message',
  async (initialNote, newNote, sent, text) => {
    const { params, service } = await open(
      'Note',
      { note: initialNote },
      { SetTransactionNote: changed('setTransactionNote', { note: sent }) },
    );
    expect(params.transactionNodeId).toBe('t1');
    const onRequestClose = jest.fn();
    await act(() => params.onChange({ initialNote, newNote, onRequestClose }));
    expect(service.requestsOf('SetTransactionNote')[0]?.variables).toEqual({
      input: { note: sent, transactionNodeId: 't1' },
    });
    expect(await screen.findByText(text)).toBeOnTheScreen();
    expect(onRequestClose).toHaveBeenCalledTimes(1);
  },
);

const record = (id: string, tagName: string, standard = false) => ({
  id,
  tagName,
  standard,
  canEdit: true,
  ignoreFrom: null,
  color: '#3560D0',
});
const work = record('work', 'Work');
const trip = record('trip', 'Trip');
const tax = record('tax', 'Tax Deductible', true);

test.each([
  ['Tag Added', [work, trip, tax]],
  ['Tag Removed', [work]],
  ['Tags Removed', []],
  ['Tags Updated', [work, tax]],
])(
  'changing the tags shows the toast “%s”, from which the user can create a rule',
  async (title, tags) => {
    const nodes = [own('work', 'Work'), own('trip', 'Trip'), deductible];
    const ids = tags.map(({ id }) => id);
    const { params, service, opened } = await open(
      'Tags',
      {},
      {
        ...MATCHING,
        SetTagsToTransaction: changed('setTransactionTagsForTransaction', {
          transactionTags: nodes.filter(({ id }) => ids.includes(id)),
        }),
      },
    );
    expect(params.transactionId).toBe('t1');
    const onRequestClose = jest.fn();
    await act(() => params.onSubmit({ transactionTags: [trip, work], tags, onRequestClose }));
    expect(service.requestsOf('SetTagsToTransaction')[0]?.variables).toEqual({
      input: { transactionId: 't1', transactionTagIds: ids },
    });
    expect(await screen.findByText(title)).toBeOnTheScreen();
    expect(onRequestClose).toHaveBeenCalledTimes(1);
    expect(screen.queryAllByText('Tax Deductible')).toHaveLength(tags.includes(tax) ? 1 : 0);
    await pressNewest('+ Rule');
    await waitFor(() => expect(opened).toHaveLength(2));
    expect(opened[1]?.params).toMatchObject({
      rule: {
        updates: {
          taxDeductible: tags.includes(tax),
          tags: tags.filter((tag) => tag !== tax).map(({ id }) => ({ id })),
        },
      },
    });
  },
);

test.each([
  ['Note', 'onChange', 'Failed to update note'],
  ['Tags', 'onSubmit', 'Failed to apply tags'],
])(
  'the sheet of the button “%s” stays open if saving its changes fails',
  async (button, callback, title) => {
    const { params } = await open(button);
    const onRequestClose = jest.fn();
    const before = { transactionTags: [], initialNote: null };
    await act(() => params[callback]({ ...before, tags: [], newNote: 'x', onRequestClose }));
    expect(await screen.findByText(title)).toBeOnTheScreen();
    expect(onRequestClose).not.toHaveBeenCalled();
  },
);

test('after the user ignores a transaction, its row says “Ignored”', async () => {
  const { params, service, opened } = await open(
    'Ignore',
    {},
    { SetTransactionIgnored: new Error('Not now') },
  );
  const onRequestClose = jest.fn();
  const select = () => act(() => params.onSelect({ ignoredFrom: 'budget', onRequestClose }));
  await select();
  await waitFor(() => expect(opened[1]?.params).toMatchObject({ message: 'Not now' }));
  expect(onRequestClose).not.toHaveBeenCalled();
  service.answer({
    SetTransactionIgnored: changed('setTransactionIgnored', { ignoredFrom: 'budget' }),
    OneTransaction: { node: { ...transaction, ignoredFrom: 'budget' } },
  });
  await select();
  expect(await screen.findByText('Ignored')).toBeOnTheScreen();
  expect(onRequestClose).toHaveBeenCalledTimes(1);
  await fireEvent.press(screen.getByText('Ignore'));
  await waitFor(() => expect(opened[2]?.params).toMatchObject({ ignoredFrom: 'budget' }));
});
