import { render, screen, userEvent } from '@testing-library/react-native';
import { Switch } from './Switch';

const press = () => userEvent.press(screen.getByRole('switch'));

test('a caller that keeps its value still hears alternating ones', async () => {
  const onToggle = jest.fn();
  await render(<Switch onToggle={onToggle} title="Reminder" />);
  await press();
  await press();
  await press();
  expect(onToggle.mock.calls).toEqual([[true], [false], [true]]);
});

test('a value that the caller changes is the one that the next press negates', async () => {
  const onToggle = jest.fn();
  await render(<Switch isToggled={false} onToggle={onToggle} title="Reminder" />);
  await press();
  await screen.rerender(<Switch isToggled onToggle={onToggle} title="Reminder" />);
  // Saving failed, so the caller takes the change back.
  await screen.rerender(<Switch isToggled={false} onToggle={onToggle} title="Reminder" />);
  await press();
  expect(onToggle.mock.calls).toEqual([[true], [true]]);
});

test('a disabled switch ignores presses', async () => {
  const onToggle = jest.fn();
  await render(<Switch testID="it" isDisabled onToggle={onToggle} />);
  await userEvent.press(screen.getByTestId('it'));
  expect(onToggle).not.toHaveBeenCalled();
});
