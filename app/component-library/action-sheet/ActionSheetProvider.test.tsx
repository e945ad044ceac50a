/*
 * Tests the action sheet through its real provider, context and UI: a button opens the sheet, a
 * press or a logout follows, and the tests check the callback and whether the sheet is gone.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { endCurrentSession } from '~/utilities/session/currentSession';
import { Button } from '../button/Button';
import type { ActionSheet } from './ActionSheetContext';
import { ActionSheetProvider } from './ActionSheetProvider';
import { connectActionSheet } from './connectActionSheet';

const answer = jest.fn();
/**
 * The backdrop must report 2, the index of `Cancel`, while index 1 makes `Delete` unpressable.
 */
const options = {
  options: ['Rename', 'Delete', 'Cancel'],
  cancelButtonIndex: 2,
  disabledButtonIndices: [1],
};

const Opener = connectActionSheet(({ showActionSheetWithOptions }: ActionSheet) => (
  <Button label="Open" onPress={() => showActionSheetWithOptions(options, answer)} />
));

// The last column lists the expected calls by their arguments: `[[0]]` is one call with 0, and
// `[]` is no call.
test.each([
  [
    'an option reports its index and closes the sheet',
    () => fireEvent.press(screen.getByText('Rename')),
    [[0]],
  ],
  [
    'the backdrop reports the cancel button and closes the sheet',
    () => fireEvent.press(screen.getByLabelText('Close menu')),
    [[2]],
  ],
  ['a disabled option does nothing', () => fireEvent.press(screen.getByText('Delete')), []],
])('in an action sheet, pressing %s', async (_name, press, calls) => {
  // The rows share one mock, so calls from the previous row would otherwise be counted.
  answer.mockClear();
  await render(
    <ActionSheetProvider>
      <Opener />
    </ActionSheetProvider>,
  );
  await fireEvent.press(screen.getByText('Open'));
  await press();
  expect(answer.mock.calls).toEqual(calls);
  // The sheet must be gone exactly in the rows that expect an answer.
  expect(screen.queryByText('Rename') === null).toBe(calls.length > 0);
});

test('an open action sheet closes at logout, so the next user does not see it', async () => {
  await render(
    <ActionSheetProvider>
      <Opener />
    </ActionSheetProvider>,
  );
  await fireEvent.press(screen.getByText('Open'));
  await act(() => endCurrentSession());
  expect(screen.queryByText('Rename')).toBeNull();
});
