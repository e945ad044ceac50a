/*
 * Checks how an alert's buttons, its closing and its `onDismiss` callback work together. `open`
 * renders the alert with shared default parameters, and `closeAlertModal` is mocked, so the tests
 * see requests to close without real navigation. Several tests hold back or fail a button's action
 * to check the order of action and closing.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { AlertParams } from '~/navigation/helpers/alertParams';
import { closeAlertModal } from '~/navigation/helpers/closeAlertModal';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { Alert } from './Alert';

jest.mock('~/navigation/helpers/closeAlertModal', () => ({ closeAlertModal: jest.fn() }));

const close = jest.mocked(closeAlertModal);
const onDismiss = jest.fn();

/**
 * `params` comes last, so a test can replace the default `onDismiss` and `uniqueId`.
 */
const open = (params: AlertParams) =>
  renderScreen(Alert, {
    route: Route.AppModal_Alert,
    params: { onDismiss, uniqueId: 'one', ...params },
  });

// The mocks are shared, and leftover calls would break the exact call counts below.
beforeEach(() => jest.clearAllMocks());

test('an alert without buttons gets an OK button that closes the alert', async () => {
  await open({ title: 'Saved', message: 'Your changes are kept.' });
  await fireEvent.press(screen.getByRole('button', { name: 'OK' }));
  expect(close).toHaveBeenCalledTimes(1);
  // The alert closes by its `uniqueId`, which `open` sets to `one`.
  expect(close).toHaveBeenCalledWith('one');
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

test('an alert calls `onDismiss` when the user leaves it with the back button', async () => {
  const { unmount } = await open({ title: 'Go on?' });
  // Unmounting stands in for the back button, which removes the screen without pressing any of the
  // alert's buttons.
  await unmount();
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

test('an alert that the user may not close has neither a close button nor an OK button', async () => {
  await open({ title: 'Wait', canClose: false });
  expect(screen.queryAllByRole('button')).toHaveLength(0);
});

test('an alert stays open and disables its other buttons until the pressed button’s action finishes', async () => {
  // Replaced by the promise's `resolve` once the button is pressed, so the test decides when the
  // action ends.
  let finish = (): void => undefined;
  const onPress = jest.fn(() => new Promise<void>((resolve) => (finish = resolve)));
  await open({ title: 'Delete?', buttons: [{ text: 'Delete', onPress }, { text: 'Keep' }] });
  await fireEvent.press(screen.getByRole('button', { name: 'Delete' }));
  expect(screen.getByLabelText('Keep')).toBeDisabled();
  // Presses the disabled button as well, to prove that it can't close the alert while the action
  // runs.
  await fireEvent.press(screen.getByLabelText('Keep'));
  expect(close).not.toHaveBeenCalled();
  // Resolving updates the component's state, so it has to happen inside `act`.
  await act(async () => finish());
  await waitFor(() => expect(close).toHaveBeenCalledTimes(1));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('after a button’s action has failed, the buttons of an alert can be pressed again', async () => {
  // Only the first call rejects. The second returns undefined, so the retry succeeds and closes
  // the alert.
  const onPress = jest.fn().mockRejectedValueOnce(new Error('no connection'));
  await open({ title: 'Delete?', buttons: [{ text: 'Delete', onPress }] });
  await fireEvent.press(screen.getByRole('button', { name: 'Delete' }));
  expect(close).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByRole('button', { name: 'Delete' }));
  await waitFor(() => expect(close).toHaveBeenCalledTimes(1));
});

test('a button with `shouldWait: false` closes the alert before its action starts', async () => {
  // The check runs inside the action, because afterwards the order of closing and action could no
  // longer be seen.
  const onPress = jest.fn(() => expect(close).toHaveBeenCalled());
  await open({ title: 'Go', buttons: [{ text: 'Go', shouldWait: false, onPress }] });
  await fireEvent.press(screen.getByRole('button', { name: 'Go' }));
  // Proves that the action ran, since otherwise the check inside it would be skipped unnoticed.
  expect(onPress).toHaveBeenCalledTimes(1);
});
