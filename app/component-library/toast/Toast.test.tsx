/*
 * Shows toasts through the public `Toast` object and checks what the overlay host renders as
 * simulated time passes. Each test gets a fresh host under fake timers, and the cleanup dismisses
 * what is left before real timers return. Announcements go to a mock, so a test can read their
 * text.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { endCurrentSession } from '~/utilities/session/currentSession';
import { announceForAccessibility } from '../accessibility/announceForAccessibility';
import { OverlayHost } from '../overlay/OverlayHost';
import { Text } from '../text/Text';
import { Toast } from './Toast';

jest.mock('../accessibility/announceForAccessibility', () => ({
  announceForAccessibility: jest.fn(),
}));

/**
 * Runs timers inside `act`, so that the state updates they cause are rendered before the next
 * check.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

beforeEach(async () => {
  jest.useFakeTimers();
  await render(
    <GestureHandlerRootView>
      <OverlayHost />
    </GestureHandlerRootView>,
  );
});
afterEach(async () => {
  await act(() => Toast.dismissAll());
  // Lets exit animations and pending announcements run out, so that they do not reach the next
  // test.
  await pass(1000);
  jest.useRealTimers();
});

test('a toast is announced by screen readers, and disappears after its duration', async () => {
  await act(() => Toast.show({ description: 'Saved', duration: 1500 }));
  expect(screen.getByLabelText('Informational notification')).toBeOnTheScreen();
  await pass(1000);
  // The toast has no title, so nothing stands between the comma and the colon.
  expect(announceForAccessibility).toHaveBeenLastCalledWith({
    announcement: 'informational alert, : Saved',
  });
  await pass(499);
  expect(screen.getByText('Saved')).toBeOnTheScreen();
  // After 1000 + 499 ms, the toast has 1 ms left. That last 1 ms starts the exit, and 350 ms is
  // enough for its 250 ms.
  await pass(1 + 350);
  expect(screen.queryByText('Saved')).toBeNull();
});

test.each([
  ['they are dismissed', Toast.dismissAll],
  ['the session ends', endCurrentSession],
])('several toasts are visible at once, and all disappear when %s', async (_, end) => {
  await act(() => {
    Toast.show({ variant: 'success', title: 'One', description: '' });
    Toast.show({ variant: 'warning', description: 'Two', icon: false });
  });
  expect(screen.getByText('One')).toBeOnTheScreen();
  expect(screen.getByText('Two')).toBeOnTheScreen();
  // Without an icon, the variant's label is missing, too, since the icon carries it.
  expect(screen.queryByLabelText('Warning notification')).toBeNull();
  await act(() => end());
  await pass(350);
  expect(screen.queryByText('One')).toBeNull();
  expect(screen.queryByText('Two')).toBeNull();
});

test('a toast can contain an action button, a close button or a custom element', async () => {
  const undo = jest.fn();
  await act(() => {
    Toast.show({
      description: 'Category changed',
      action: { actionType: 'button', button: { label: 'Undo', onPress: undo } },
    });
    Toast.show({ description: 'Other', action: { actionType: 'dismiss' } });
    Toast.show({ description: 'Third', action: <Text.LabelSmall>Ready-made</Text.LabelSmall> });
  });
  expect(screen.getByText('Ready-made')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('Undo'));
  expect(undo).toHaveBeenCalledTimes(1);
  await fireEvent.press(screen.getByLabelText('Close notification'));
  // The two presses have already closed their toasts, so this is for the third.
  await act(() => Toast.dismissAll());
  await pass(350);
  expect(screen.toJSON()).not.toHaveTextContent(/./);
});
