/*
 * Tests which value a switch reports when it is pressed. The tests render it with a mock
 * `onToggle`, press it and compare the recorded calls in order.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { Switch } from './Switch';

/**
 * Looks the switch up again for each press, and fails unless exactly one is on the screen.
 */
const press = () => userEvent.press(screen.getByRole('switch'));

test('a switch alternates between true and false, even if the caller does not change `isToggled`', async () => {
  const onToggle = jest.fn();
  await render(<Switch onToggle={onToggle} title="Reminder" />);
  await press();
  await press();
  await press();
  // Without `isToggled` the switch starts at false, and it holds each reported value for the next
  // press.
  expect(onToggle.mock.calls).toEqual([[true], [false], [true]]);
});

test('pressing a switch reports the opposite of `isToggled`, even after its caller has undone a change', async () => {
  const onToggle = jest.fn();
  await render(<Switch isToggled={false} onToggle={onToggle} title="Reminder" />);
  await press();
  await screen.rerender(<Switch isToggled onToggle={onToggle} title="Reminder" />);
  // The caller undoes the change, for example because it could not be saved.
  await screen.rerender(<Switch isToggled={false} onToggle={onToggle} title="Reminder" />);
  await press();
  // The rerenders replace the held value with true and then false, so the second press reports
  // true. A value kept from the first press would give false.
  expect(onToggle.mock.calls).toEqual([[true], [true]]);
});

test('a disabled switch ignores presses', async () => {
  const onToggle = jest.fn();
  await render(<Switch testID="it" isDisabled onToggle={onToggle} />);
  await userEvent.press(screen.getByTestId('it'));
  expect(onToggle).not.toHaveBeenCalled();
});
