/*
 * Checks how the sheet of ignore options behaves while a choice is being saved, using a promise
 * that the test settles itself.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { TransactionIgnoreSheet } from './TransactionIgnoreSheet';

/**
 * This mock does not close anything, so the sheet stays rendered after saving and can be pressed
 * again.
 */
const onRequestClose = jest.fn();

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('while an “Ignore” option is being saved, the user cannot choose another one', async () => {
  let finish = (): void => undefined;
  const onSelect = jest.fn(() => new Promise<void>((resolve) => (finish = resolve)));
  await renderScreen(
    () => <TransactionIgnoreSheet ignoredFrom="budget" {...{ onSelect, onRequestClose }} />,
    { route: Route.AppModal_TransactionIgnore },
  );
  // This option is already set, so pressing it must not save anything.
  await press('Ignore from Budgets');
  expect(onSelect).not.toHaveBeenCalled();

  await press("Don't Ignore");
  await fireEvent.press(screen.getByText('Ignore from Everything'));
  expect(onSelect).toHaveBeenCalledTimes(1);
  expect(onSelect).toHaveBeenCalledWith({ ignoredFrom: null, onRequestClose });
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen();
  // The selected row still matches the value from the opening, although another one is being
  // saved.
  expect(screen.getByRole('button', { selected: true })).toHaveTextContent('Ignore from Budgets');

  await act(async () => finish());
  expect(screen.queryByLabelText('Loading')).not.toBeOnTheScreen();
  // Once the promise has settled, the options accept presses again.
  await press('Ignore from Everything');
  expect(onSelect).toHaveBeenCalledTimes(2);
});
