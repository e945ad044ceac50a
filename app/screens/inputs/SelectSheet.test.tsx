/*
 * Checks which option is marked as selected, and that two quick taps count as one.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { SelectSheet } from './SelectSheet';

test('a list of options reports only the first option that the user taps, and then closes', async () => {
  // All three callbacks write to the same list, so it shows their order as well as their number.
  const calls: unknown[] = [];
  const options = [
    { value: 1, label: 'One', description: 'The first' },
    { value: 2, label: 'Two' },
  ];
  await render(
    <SelectSheet
      title="How many"
      options={options}
      selected={options[1]}
      onChange={(value) => calls.push(value)}
      onSubmitEditing={() => calls.push('submitted')}
      onRequestClose={() => calls.push('closed')}
    />,
  );
  const checked = screen.getAllByRole('radio').map((it) => it.props.accessibilityState.checked);
  expect(checked).toEqual([false, true]);
  await userEvent.press(screen.getByText('One'));
  // The sheet is still rendered, because onRequestClose only records the call. This tap must add
  // nothing.
  await userEvent.press(screen.getByText('Two'));
  expect(calls).toEqual([1, 'submitted', 'closed']);
});
