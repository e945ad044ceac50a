import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { AlertParams } from '~/navigation/helpers/alertParams';
import { closeAlertModal } from '~/navigation/helpers/closeAlertModal';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { Alert } from './Alert';

jest.mock('~/navigation/helpers/closeAlertModal', () => ({ closeAlertModal: jest.fn() }));

const close = jest.mocked(closeAlertModal);
const onDismiss = jest.fn();

const open = (params: AlertParams) =>
  renderScreen(Alert, {
    route: Route.AppModal_Alert,
    params: { onDismiss, uniqueId: 'one', ...params },
  });

beforeEach(() => jest.clearAllMocks());

test('an alert without buttons offers OK, which closes it once', async () => {
  await open({ title: 'Saved', message: 'Your changes are kept.' });
  await fireEvent.press(screen.getByRole('button', { name: 'OK' }));
  expect(close).toHaveBeenCalledTimes(1);
  expect(close).toHaveBeenCalledWith('one');
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

test('whoever waits for an alert’s end learns of it where the user has gone back', async () => {
  const { unmount } = await open({ title: 'Go on?' });
  await unmount();
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

test('an alert that may not be closed has neither control nor default button', async () => {
  await open({ title: 'Wait', canClose: false });
  expect(screen.queryAllByRole('button')).toHaveLength(0);
});

test('a waited action keeps the alert busy, then closes it', async () => {
  let finish = (): void => undefined;
  const onPress = jest.fn(() => new Promise<void>((resolve) => (finish = resolve)));
  await open({ title: 'Delete?', buttons: [{ text: 'Delete', onPress }, { text: 'Keep' }] });
  await fireEvent.press(screen.getByRole('button', { name: 'Delete' }));
  expect(screen.getByLabelText('Keep')).toBeDisabled();
  await fireEvent.press(screen.getByLabelText('Keep'));
  expect(close).not.toHaveBeenCalled();
  await act(async () => finish());
  await waitFor(() => expect(close).toHaveBeenCalledTimes(1));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a waited action that fails gives the buttons back', async () => {
  const onPress = jest.fn().mockRejectedValueOnce(new Error('no connection'));
  await open({ title: 'Delete?', buttons: [{ text: 'Delete', onPress }] });
  await fireEvent.press(screen.getByRole('button', { name: 'Delete' }));
  expect(close).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByRole('button', { name: 'Delete' }));
  await waitFor(() => expect(close).toHaveBeenCalledTimes(1));
});

test('a button that does not wait closes first, then acts', async () => {
  const onPress = jest.fn(() => expect(close).toHaveBeenCalled());
  await open({ title: 'Go', buttons: [{ text: 'Go', shouldWait: false, onPress }] });
  await fireEvent.press(screen.getByRole('button', { name: 'Go' }));
  expect(onPress).toHaveBeenCalledTimes(1);
});
