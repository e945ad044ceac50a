/*
 * Renders the three kinds of button and checks their styles, what screen readers get and which
 * presses reach the caller. A table drives the cases of `Button`, all through one test body;
 * `ButtonIcon` and `ButtonToggle` have a test each.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Button, type ButtonProps } from './Button';
import { ButtonIcon } from './ButtonIcon';
import { ButtonToggle } from './ButtonToggle';

// Jest lifts this call above the imports, so the button modules already see the mocked flag when
// they load.
jest.mock('~/config/isMaestro', () => ({ isMaestro: () => true }));

/**
 * Without this option, queries skip elements that are hidden from screen readers, and a hidden
 * spinner would look like a missing one.
 */
const hidden = { includeHiddenElements: true };

// Each row holds a title, the props to add, the styles to expect, the expected hint and whether
// the button is busy.
test.each<[string, Partial<ButtonProps>, object, string | undefined, boolean]>([
  [
    'an enabled button reports presses and keeps the hint that its caller set',
    { accessibilityHint: 'Saves' },
    { opacity: 1, height: 48 },
    'Saves',
    false,
  ],
  [
    'a disabled button fades, ignores presses and says that it is disabled',
    { isDisabled: true, accessibilityHint: 'Saves' },
    { opacity: 0.38 },
    'Button is disabled and cannot be pressed',
    false,
  ],
  [
    'a loading button shows a spinner, ignores presses and says that it is loading',
    { isLoading: true },
    { opacity: 1 },
    'Button is loading and cannot be pressed',
    true,
  ],
  [
    'a button that is both disabled and loading does not fade, and says that it is disabled',
    { isDisabled: true, isLoading: true },
    { opacity: 1 },
    'Button is disabled and cannot be pressed',
    true,
  ],
  ['a medium button is 36 px high', { size: 'medium' }, { height: 36 }, undefined, false],
  [
    'a medium button with an icon is 40 px high',
    { size: 'medium', iconLeft: 'add' },
    { height: 40 },
    undefined,
    false,
  ],
  ['a wide button is 272 px wide', { width: 'wide' }, { width: 272 }, undefined, false],
  [
    'a button can grow if its label is too long for one line',
    { label: 'Save an alert for each of my accounts', testID: 'save_alert' },
    { minHeight: 48 },
    undefined,
    false,
  ],
])('the states and sizes of a button: %s', async (_, props, style, hint, isBusy) => {
  // The row's props are spread last, so a row can replace the default label.
  const onPress = jest.fn();
  await render(<Button label="Save alert" onPress={onPress} {...props} />);
  // The default label "Save alert" is found as `save_alert`. The row with the long label passes
  // this id itself, so that the same lookup works for it.
  const button = screen.getByTestId('save_alert');
  // Flattening merges nested style arrays into one object. `toMatchObject` then compares just the
  // keys that the row lists, so `{ height: 36 }` says nothing about the opacity.
  expect(StyleSheet.flatten(button.props.style)).toMatchObject(style);
  expect(button.props.accessibilityHint).toBe(hint);
  expect(button.props.accessibilityState).toMatchObject({ busy: isBusy });
  // The spinner must be there exactly when the button is busy, so a spinner in an idle button
  // fails too.
  expect(Boolean(screen.queryByLabelText('Loading', hidden))).toBe(isBusy);

  await userEvent.press(button);
  // Either flag alone is enough to block the press. The mock is new in each case, so its count
  // starts at 0.
  expect(onPress).toHaveBeenCalledTimes(props.isDisabled || props.isLoading ? 0 : 1);
});

test('a disabled icon button says that it cannot be pressed, and ignores presses', async () => {
  const onPress = jest.fn();
  await render(<ButtonIcon icon="close" accessibilityLabel="Close" isDisabled onPress={onPress} />);
  // A blocked icon button replaces its label "Close" with "Button is disabled", and the id follows
  // the replaced label.
  const button = screen.getByTestId('button_is_disabled');
  await userEvent.press(button);
  expect(onPress).not.toHaveBeenCalled();
  expect(button.props.accessibilityHint).toBe('Button cannot be pressed');
});

test('a toggle reports every press, even on the selected option', async () => {
  const onPress = jest.fn();
  const options = [
    { label: 'Week', value: 'week' },
    { label: 'Month', value: 'month' },
  ];
  const { rerender } = await render(
    <ButtonToggle options={options} selectedOption="week" onPress={onPress} />,
  );
  await userEvent.press(screen.getByText('Week'));
  await userEvent.press(screen.getByText('Month'));
  // "Week" was already selected when it was pressed, yet it is reported first.
  expect(onPress.mock.calls).toEqual([['week'], ['month']]);
  expect(screen.getByRole('button', { name: 'Week', selected: true })).toBeOnTheScreen();

  // Without options, nothing may be left on the screen, not even an empty track.
  await rerender(<ButtonToggle options={[]} onPress={onPress} />);
  expect(screen.toJSON()).toBeNull();
});
