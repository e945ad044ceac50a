/*
 * Renders `Checkbox` and `Radio` and checks what users and screen readers notice: the reported
 * value, the accessibility state and the gap under a title. The controls get their state from
 * properties, so the effect of a press is read from a mock function.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Checkbox } from './Checkbox';
import { Radio } from './Radio';

// Each row holds the value passed in, the value that `onChange` must report and the state for
// screen readers. An indeterminate checkbox reports false, just as a checked one does.
test.each([
  [true, false, 'true'],
  [false, true, 'false'],
  ['indeterminate', false, 'mixed'],
] as const)(
  'pressing a checkbox with the value %s reports %s',
  async (isChecked, wanted, spoken) => {
    const onChange = jest.fn();
    await render(<Checkbox isChecked={isChecked} onChange={onChange} label="Email" />);
    const checkbox = screen.getByRole('checkbox');
    // The state is a boolean or the text `mixed`, so `String` lets one column cover both.
    expect(String(checkbox.props.accessibilityState.checked)).toBe(spoken);
    await userEvent.press(checkbox);
    // Comparing the whole list of calls also proves that one press reports exactly once.
    expect(onChange.mock.calls).toEqual([[wanted]]);
    // The checkbox does not change until the caller passes another value.
    expect(String(screen.getByRole('checkbox').props.accessibilityState.checked)).toBe(spoken);
  },
);

test('a disabled control ignores presses and says that it is disabled', async () => {
  const onPress = jest.fn();
  await render(<Radio testID="it" isSelected isDisabled onPress={onPress} label="Weekly" />);
  await userEvent.press(screen.getByTestId('it'));
  expect(onPress).not.toHaveBeenCalled();
  expect(screen.getByTestId('it').props.accessibilityState).toEqual({
    checked: true,
    disabled: true,
  });
});

test('screen readers skip a control with the role `none`, because its row describes it', async () => {
  await render(<Radio testID="it" accessibilityRole="none" />);
  const control = screen.getByTestId('it', { includeHiddenElements: true });
  expect(control.props).toMatchObject({ accessible: false, importantForAccessibility: 'no' });
});

test('a radio button with an empty title has no gap above its label', async () => {
  await render(<Radio title="" label="Weekly" inlineLinks={[]} />);
  // Even an empty text element would bring the title's margin with it, so none may be rendered.
  expect(screen.queryAllByText('')).toHaveLength(0);
  await screen.rerender(<Radio title="Pay" label="Weekly" />);
  expect(StyleSheet.flatten(screen.getByText('Pay').props.style).marginBottom).toBe(6);
});
