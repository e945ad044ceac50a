/*
 * Checks that the Enter key of the Android keyboard submits the multiline note field. The
 * transaction starts without a note, so the text passed to `onChange` can only come from typing.
 */
import { getAndroidField, renderEdits } from '~/testing/androidFields';
import { screen } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { TransactionNoteSheet } from './TransactionNoteSheet';

test('the "Done" key of the keyboard saves the note', async () => {
  const handlers = { onChange: jest.fn(async () => {}), onRequestClose: () => {} };
  await renderScreen(() => <TransactionNoteSheet transactionNodeId="t1" {...handlers} />, {
    route: Route.AppModal_TransactionNote,
    api: {
      EditedTransaction: { transaction: { __typename: 'Transaction', id: 't1', note: null } },
    },
  });
  const note = getAndroidField(await screen.findByLabelText('Note'));
  note.type('Lunch');
  note.pressEnter();
  await renderEdits();
  // Compares `newNote` alone; the other fields of the change are left open.
  expect(handlers.onChange).toHaveBeenCalledWith(expect.objectContaining({ newNote: 'Lunch' }));
});
