import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { AppliedTransactionRulesSheet } from './AppliedTransactionRulesSheet';
import { TransactionNoteSheet } from './TransactionNoteSheet';
import { TransactionRenameSheet } from './TransactionRenameSheet';

const save = () => userEvent.press(screen.getByText('Save'));

function showRename(onRename: jest.Mock) {
  const onRequestClose = jest.fn();
  const Sheet = () => (
    <TransactionRenameSheet
      transactionShortName="Corner Cafe"
      onRename={onRename}
      onRequestClose={onRequestClose}
    />
  );
  return renderScreen(Sheet, { route: Route.AppModal_TransactionRename }).then(() => ({
    onRequestClose,
  }));
}

test('a name is sent once it has changed, and stays when it was not saved', async () => {
  const onRename = jest.fn().mockResolvedValueOnce(false).mockResolvedValueOnce(true);
  const { onRequestClose } = await showRename(onRename);
  await save();
  expect(onRename).not.toHaveBeenCalled();

  await fireEvent.changeText(screen.getByDisplayValue('Corner Cafe'), '');
  await save();
  expect(screen.getByText('Transaction name is required')).toBeOnTheScreen();
  expect(onRename).not.toHaveBeenCalled();

  await fireEvent.changeText(screen.getByDisplayValue(''), 'Corner Cafe ');
  await save();
  expect(onRename).toHaveBeenCalledWith({ name: 'Corner Cafe ' });
  expect(screen.getByDisplayValue('Corner Cafe ')).toBeOnTheScreen();
  expect(onRequestClose).not.toHaveBeenCalled();

  await save();
  await waitFor(() => expect(onRequestClose).toHaveBeenCalledTimes(1));
});

test.each([
  ['', null, 'Save', null],
  ['', null, 'Save', 'Lunch'],
  ['Dinner', 'Dinner', 'Save', 'Lunch'],
  ['Dinner', 'Dinner', 'Remove', null],
])('a note that reads %j', async (shown, initialNote, button, newNote) => {
  const onChange = jest.fn(async () => {});
  const onRequestClose = jest.fn();
  const Sheet = () => <TransactionNoteSheet {...{ initialNote, onChange, onRequestClose }} />;
  await renderScreen(Sheet, { route: Route.AppModal_TransactionNote });
  expect(screen.queryAllByText('Remove')).toHaveLength(initialNote ? 1 : 0);
  if (newNote || initialNote) {
    await fireEvent.changeText(screen.getByDisplayValue(shown), 'Lunch');
  }
  await userEvent.press(screen.getByText(button));
  expect(onChange).toHaveBeenCalledWith({ initialNote, newNote, onRequestClose });
  expect(onRequestClose).not.toHaveBeenCalled();
  // What was not saved can be sent again.
  await userEvent.press(screen.getByText(button));
  expect(onChange).toHaveBeenCalledTimes(2);
});

test('a rule opens for editing', async () => {
  const rule = {
    id: 'r1',
    numberMatchingTransactions: 5,
    matchRules: { v1: { transactionNameContains: 'CAFE', amountIs: null } },
    operation: { customName: { title: 'Rename to Coffee', value: 'Coffee' }, ignoredFrom: null },
  };
  const Sheet = () => <AppliedTransactionRulesSheet transactionRules={[rule] as never} />;
  const { opened } = await renderScreen(Sheet, { route: Route.AppModal_TransactionAppliedRules });
  expect(screen.getByText('Edit Rule')).toBeOnTheScreen();
  expect(screen.getByText('5 Matching')).toBeOnTheScreen();
  await userEvent.press(screen.getByText('Rename to Coffee'));
  await waitFor(() => expect(opened).toHaveLength(1));
  expect(opened[0]).toMatchObject({
    name: Route.AppModal_TransactionRulesUnifiedFlow,
    params: {
      rule: {
        id: 'r1',
        filter: { name: { val: 'CAFE', op: 'LIKE' } },
        updates: { name: 'Coffee' },
      },
    },
  });
});
