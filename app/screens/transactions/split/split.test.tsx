/*
 * Tests the split screens through what the user sees and the requests that the app sends. Answers
 * are set when a screen is rendered, and service.answer changes them later, so a test can let a
 * request fail and then repeat it. The tests do not operate modals and alerts on screen. They wait
 * for a new entry in opened, take the callbacks from its params and call them inside act. The open
 * helper prepares the editor, while the two sheets are rendered directly.
 */
import { getAndroidField, renderEdits } from '~/testing/androidFields';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Toast } from '~/component-library';
import type { HeaderOptions } from '~/components/header/useHeaderOptions';
import type { SplitStatus } from '~/graphql/schema.generated';
import type { SplitParent } from '~/models/transactions/splits/EditedSplit';
import type { AlertParams } from '~/navigation/helpers/alertParams';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { useUserUiSettings } from '../useUserUiSettings';
import { EditSplitTransactionSheet } from './EditSplitTransactionSheet';
import { SplitTransactionScreen } from './SplitTransactionScreen';
import { SplitTransactionsSheet } from './SplitTransactionsSheet';

const dining = { id: 'c1', iconKey: 'dining_drinks', label: 'Dining & Drinks' };
/**
 * The amount is in cents. 10,001 divides evenly by neither two nor three, so the tests also show
 * where the odd cents go.
 */
const parentTransaction: SplitParent = {
  id: 't1',
  name: 'SQ *CORNERCAFE',
  shortName: 'Corner Cafe',
  amount: 10_001,
  category: dining,
  note: 'With Ana',
  ignoredFrom: null,
  pending: false,
  splitTransactions: [],
};

/** `preferred` is the method that the user chose for earlier splits. */
async function open(preferred: SplitStatus, changes: Partial<SplitParent> = {}) {
  // The changes go only into the faked answer, not into the prop below. A test that relies on them
  // therefore also proves that the editor works with the fetched transaction.
  const onSplitComplete = jest.fn();
  function Editor() {
    const [header, setHeader] = useState<HeaderOptions>({});
    // Waits for the user's settings. In the app, they have already loaded when the editor opens.
    if (!useUserUiSettings()) return null;
    // Renders the right side of the header above the screen, so that the tests can find and press
    // Save. The options arrive in several calls and are merged, because a later call would
    // otherwise drop the Save button.
    return (
      <>
        {header.headerRight?.({})}
        <SplitTransactionScreen
          parentTransaction={parentTransaction}
          onSplitComplete={onSplitComplete}
          setNavigationOptions={(options) => setHeader((before) => ({ ...before, ...options }))}
        />
      </>
    );
  }
  const view = await renderScreen(Editor, {
    route: Route.AppModal_SplitTransaction,
    api: {
      EditedTransaction: {
        transaction: { __typename: 'Transaction', ...parentTransaction, ...changes },
      },
      SplitTransaction: new Error('No'),
      UserUiSettings: { viewer: { userUiSettings: { split_transactions: preferred } } },
      CategoryInput: { viewer: { transactionCategories: [dining, { id: 'c2', label: 'Gifts' }] } },
    },
  });
  // Save appears only after the form has mounted and set the header, so the transaction has
  // arrived by then.
  await screen.findByRole('button', { name: 'Save' });
  // Chooses a split method as the select modal would. The pattern has to match the chip's label
  // for whichever method is current.
  const pick = async (method: string) => {
    // Counted before the press, because the modal opens asynchronously and earlier modals stay in
    // the list.
    const count = view.opened.length;
    await press(/amounts|Percentages/);
    await waitFor(() => expect(view.opened).toHaveLength(count + 1));
    const { onChange } = view.opened.at(-1)!.params as { onChange: (value: string) => void };
    await act(async () => onChange(method));
  };
  return { ...view, onSplitComplete, pick };
}

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * Reads the calculated amounts only, not the typed ones. With exact amounts that is the first row
 * alone. With percentages every row has one, formatted with a dollar sign.
 */
const amounts = () => screen.getAllByTestId('split_amount').map(({ children }) => children[0]);
const accepted = {
  splitTransaction: { transaction: { id: 't1', splitTransactions: [{ id: 'p1' }, { id: 'p2' }] } },
};

// Keeps a toast of one test from being found by the next.
afterEach(() => act(() => Toast.dismissAll()));

// Follows one transaction of $100.01 through all three methods, so each step starts from the rows
// that the step before it left.
test('a transaction can be split into equal parts, by amounts or by percentages', async () => {
  const { service, opened, onSplitComplete, pick } = await open('child_percent');
  screen.getByText('Percentages');
  await pick('child_equal');
  const save = () => screen.getByRole('button', { name: 'Save' });
  expect(save()).toBeDisabled();
  await press('Add a split');
  // Half of 10,001 cents is 5,000.5, and the first row gets the odd cent.
  expect(amounts()).toEqual(['50.01', '50.00']);
  expect(save()).toBeEnabled();
  await press('Add a split');
  // Three times 3,333 is 9,999. The two cents left over go to the first two rows.
  expect(amounts()).toEqual(['33.34', '33.34', '33.33']);
  // With equal parts, split 2 cannot be removed while there is a split 3. With exact amounts it
  // can, as the refund test below shows.
  expect(screen.queryByRole('button', { name: 'Remove split 2' })).toBeNull();
  await press('Remove split 3');
  expect(amounts()).toEqual(['50.01', '50.00']);

  await pick('child');
  const amount = () => screen.getByPlaceholderText('0.00');
  await fireEvent.changeText(amount(), '12.5');
  // 100.01 less 12.50 leaves 87.51 for the first row.
  expect(amounts()).toEqual(['87.51']);
  await fireEvent(amount(), 'blur');
  expect(amount()).toHaveDisplayValue('12.50');
  // On Android, `onChangeText` and `onBlur` may both be called before React renders again. Even
  // then, the field must keep the typed amount.
  const { onChangeText, onBlur } = amount().props;
  await act(() => {
    onChangeText('23');
    onBlur();
  });
  expect(amount()).toHaveDisplayValue('23.00');
  for (const text of ['1', '1,', '1.0', '1.00', '1.000'])
    await fireEvent.changeText(amount(), text);
  expect(amount()).toHaveDisplayValue('1000');
  await fireEvent.changeText(amount(), '12');
  // The 12 typed before leaves a remainder, so this long number is accepted. Save can still be
  // pressed, but it shows a toast and sends no request.
  await fireEvent.changeText(amount(), '9'.repeat(17));
  await press('Save');
  await screen.findByText('Please fix the invalid split amount');
  expect(service.requestsOf('SplitTransaction')).toEqual([]);
  // A lone point is accepted as the start of a number, but it is not yet an amount that can be
  // saved.
  await fireEvent.changeText(amount(), '.');
  expect(save()).toBeDisabled();
  // One cent more than the total, which shows the banner and disables Save.
  await fireEvent.changeText(amount(), '100.02');
  expect(screen.getByText(/must add up to less than \$100\.01/)).toBeOnTheScreen();
  expect(save()).toBeDisabled();
  await fireEvent.changeText(amount(), '25');

  await pick('child_percent');
  // Changing to percentages keeps the amounts: 25% of 10,001 cents is 2,500.25, which gives $25.00
  // again.
  expect(amounts()).toEqual(['$75.01', '$25.00']);
  expect(screen.getByPlaceholderText('0')).toHaveDisplayValue('25');
  await fireEvent.changeText(screen.getByPlaceholderText('0'), '33.3');
  // 33.3% of 10,001 cents is 3,330.333, so the part becomes 3,330 and the first row gets the
  // remaining 6,671.
  expect(amounts()).toEqual(['$66.71', '$33.30']);

  // Both rows start with the name of the parent, so the second match is the second row.
  await fireEvent.changeText(screen.getAllByDisplayValue('Corner Cafe')[1]!, 'Cake');
  const choose = async (field: string, value: string) => {
    const { length } = opened;
    await fireEvent.press(screen.getAllByLabelText(field)[1]!);
    await waitFor(() => expect(opened).toHaveLength(length + 1));
    const { onChange } = opened[length]!.params as { onChange: (chosen: string) => void };
    await act(async () => onChange(value));
  };
  await choose('Category', 'c2');
  await choose('Ignore', 'budget');
  await fireEvent.changeText(screen.getAllByLabelText('Note')[1]!, '');
  // The first save fails, since open sets an error as the answer. The user gets an alert, and the
  // editor must not report completion.
  const count = opened.length;
  await fireEvent.press(save());
  await waitFor(() => expect(opened).toHaveLength(count + 1));
  expect(onSplitComplete).not.toHaveBeenCalled();

  service.answer({ SplitTransaction: accepted });
  await fireEvent.press(save());
  expect(await screen.findByText('Successfully split Corner Cafe')).toBeOnTheScreen();
  // The id of the first part in the answer, not the id of the parent.
  expect(onSplitComplete).toHaveBeenCalledWith('p1');
  const part = { note: 'With Ana', transactionCategoryNodeId: 'c1', ignoredFrom: null };
  // Index 1 is the repeated save. The untouched first row keeps the parent's name, note and
  // category, the emptied note is sent as null, and the amounts add up to 10,001.
  expect(service.requestsOf('SplitTransaction')[1]?.variables['input']).toEqual({
    transactionNodeId: 't1',
    splitStatus: 'child_percent',
    splits: [
      { ...part, amount: 6671, customName: 'Corner Cafe' },
      {
        amount: 3330,
        customName: 'Cake',
        note: null,
        transactionCategoryNodeId: 'c2',
        ignoredFrom: 'budget',
      },
    ],
  });
});

test('the split editor keeps all edits, even if several arrive before React renders', async () => {
  await open('child');
  await press('Add a split');
  // In order: the amount of the second row, then the names of the first and second rows. The texts
  // below are typed in the same order.
  const fields = [
    screen.getByPlaceholderText('0.00'),
    ...screen.getAllByDisplayValue('Corner Cafe'),
  ].map(getAndroidField);
  for (const [index, text] of ['25', ' 1', ' 2'].entries()) {
    fields[index]!.tap();
    fields[index]!.type(text);
  }
  await renderEdits();
  expect(amounts()).toEqual(['75.01']);
  for (const text of ['25.00', 'Corner Cafe 1', 'Corner Cafe 2']) screen.getByDisplayValue(text);
});

test('saving a changed split of a pending refund asks for a confirmation only once', async () => {
  const part = { category: dining, note: null, ignoredFrom: null, splitStatus: 'child' as const };
  // The existing parts were split by exact amounts, and that method wins over the preferred
  // percentages.
  const { service, opened } = await open('child_percent', {
    amount: -6000,
    pending: true,
    splitTransactions: [
      { ...part, id: 'a', shortName: 'One', amount: -3000 },
      { ...part, id: 'b', shortName: 'Two', amount: -2000, note: 'With Ana' },
      { ...part, id: 'c', shortName: 'Three', amount: -1000 },
    ],
  });
  // Parts one and three have no note. The count stays at two after the removal, which shows that
  // the part with the note is the one that went.
  expect(screen.getAllByText('Add note or ignore')).toHaveLength(2);
  await press('Remove split 2');
  expect(screen.getAllByText('Add note or ignore')).toHaveLength(2);
  // The first row takes over the 20.00 of the removed part: 30.00 plus 20.00.
  expect(amounts()).toEqual(['50.00']);
  expect(screen.getByDisplayValue('Three')).toBeOnTheScreen();
  await press('Save');
  await waitFor(() => expect(opened).toHaveLength(1));
  // Nothing is sent until the user confirms the message about the pending transaction.
  expect(service.requestsOf('SplitTransaction')).toEqual([]);
  const [confirm] = (opened[0]!.params as Required<AlertParams>).buttons;
  await act(async () => {
    await confirm?.onPress?.();
  });
  await waitFor(() => expect(opened.at(-1)?.params).toMatchObject({ message: 'No' }));

  // The failed attempt does not bring the message back, so this press sends the second request
  // directly.
  service.answer({ SplitTransaction: accepted });
  await press('Save');
  await waitFor(() => expect(service.requestsOf('SplitTransaction')).toHaveLength(2));
  // The remaining parts keep their ids, and the amounts are negative again, as in the refund
  // itself.
  expect(service.requestsOf('SplitTransaction')[1]?.variables['input']).toMatchObject({
    splits: [
      { id: 'a', customName: 'One', amount: -5000 },
      { id: 'c', customName: 'Three', amount: -1000 },
    ],
  });
});

test('“Remove Split” returns to the original transaction only if the removal succeeds', async () => {
  const calls = { onSplitComplete: jest.fn(), onRequestClose: jest.fn() };
  const part = { ...parentTransaction, id: 'p1', splitStatus: 'child' as const };
  const whole = { ...parentTransaction, splitTransactions: [part] };
  const Sheet = () => <EditSplitTransactionSheet parentTransaction={whole} {...calls} />;
  const { opened, service } = await renderScreen(Sheet, {
    route: Route.AppModal_EditSplitTransaction,
    api: { UnsplitTransaction: new Error('No') },
  });
  await press('Update Split');
  await waitFor(() =>
    expect(opened).toMatchObject([
      {
        name: Route.AppModal_SplitTransaction,
        params: { parentTransaction: { id: 't1' }, onSplitComplete: calls.onSplitComplete },
      },
    ]),
  );
  // Opening the editor also closes this sheet.
  expect(calls.onRequestClose).toHaveBeenCalledTimes(1);
  await press('Remove Split');
  await waitFor(() => expect(opened).toHaveLength(2));
  // The press only opens an alert. Its first button starts the removal.
  expect(service.requests).toEqual([]);
  const [remove] = (opened[1]!.params as Required<AlertParams>).buttons;
  await act(async () => {
    await remove?.onPress?.();
  });
  expect(calls.onSplitComplete).not.toHaveBeenCalled();

  // The same button is pressed again, this time with an answer that succeeds, so the callback gets
  // the id of the whole transaction.
  service.answer({ UnsplitTransaction: { unsplitTransaction: { transaction: { id: 't1' } } } });
  await act(async () => {
    await remove?.onPress?.();
  });
  expect(calls.onSplitComplete).toHaveBeenCalledWith('t1');
  expect(service.requestsOf('UnsplitTransaction')[1]?.variables['input']).toEqual({
    transactionNodeId: 't1',
  });
});

test('the split editor opens even if the chosen method, such as “Percentages”, cannot be saved', async () => {
  const calls = { afterClose: jest.fn(), onRequestClose: jest.fn() };
  // No answer is set up for saving the setting.
  const { service } = await renderScreen(() => <SplitTransactionsSheet {...calls} />, {
    route: Route.AppModal_SetSplitTransaction,
  });
  await fireEvent.press(screen.getByText('Percentages'));
  // The sheet calls this a short time after it asks to be closed, so the test has to wait.
  await waitFor(() => expect(calls.afterClose).toHaveBeenCalledTimes(1));
  expect(calls.onRequestClose).toHaveBeenCalledTimes(1);
  expect(service.requests.map(({ variables }) => variables['input'])).toMatchObject([
    { splitTransactions: 'child_percent' },
  ]);
});
