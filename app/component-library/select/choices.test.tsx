/*
 * Covers select, radio and checkbox fields at two levels. Some tests render a field and press it,
 * with `openModal` mocked so that no options sheet appears, while others call `validate` of a
 * field's config directly. `Field` connects a select field to `useForm` and prints the stored
 * value, so a test can follow a choice from the press through the form and back to the screen. The
 * mock is shared by the tests and is cleared before each one.
 */
import { act, render, renderHook, screen, userEvent } from '@testing-library/react-native';
import { openModal } from '~/navigation/helpers/openModal';
import type { FieldSpecification } from '../form/FieldSpecification';
import { useForm } from '../form/useForm';
import { Text } from '../text/Text';
import { CheckboxInput } from './CheckboxInput';
import { RadioInput } from './RadioInput';
import { SelectInput, type SelectInputProps } from './SelectInput';

// Jest hoists this call above the imports, so `SelectInput` is loaded with the mocked `openModal`.
jest.mock('~/navigation/helpers/openModal', () => ({ openModal: jest.fn() }));
const opened = jest.mocked(openModal);
// Without this, `mock.calls[0]` could come from an earlier test, and `not.toHaveBeenCalled` could
// fail because of one.
beforeEach(() => opened.mockClear());

const OPTIONS = [
  { value: 'w', label: 'Weekly' },
  { value: 'm', label: 'Monthly' },
];

/**
 * `required` is the error message for the config here, not the boolean that the field receives in
 * `formProps`.
 */
interface Props extends Partial<SelectInputProps<string>> {
  required?: string;
  start?: string;
}

/**
 * `required` and `start` go into the config, and the other props go straight to `SelectInput`. The
 * printed text makes an empty value visible as `value: null`.
 */
function Field({ required, start, ...props }: Props) {
  const { formProps, values } = useForm({
    inputs: { often: SelectInput.config({ options: OPTIONS, required, initialValue: start }) },
    onSubmit: () => {},
  });
  return (
    <>
      <SelectInput label="How often" title="How often" formProps={formProps.often} {...props} />
      <Text.LabelSmall>{`value: ${values.often}`}</Text.LabelSmall>
    </>
  );
}

const field = () => screen.getByText('How often');
/**
 * Uses `queryBy`, which returns null instead of throwing, because some tests expect that there is
 * no button.
 */
const clearButton = () => screen.queryByLabelText('Clear How often input');

test('choosing an option updates the form, and clearing the field removes the value', async () => {
  const onChange = jest.fn();
  await render(<Field onChange={onChange} />);
  expect(clearButton()).toBeNull();

  await userEvent.press(field());
  // The mock keeps the parameters meant for the options sheet. Calling their `onChange` below
  // stands for the user's choice.
  const [route, params] = opened.mock.calls[0]!;
  expect(route).toBe('AppModal_Select');
  expect(params).toMatchObject({ title: 'How often', options: OPTIONS, selected: undefined });
  await act(() => (params as { onChange: (value: string) => void }).onChange('m'));
  expect(screen.getByText('value: m')).toBeTruthy();
  expect(screen.getByText('Monthly')).toBeTruthy();

  // Clearing takes the same path as choosing, but with null, so the `onChange` of the field is
  // called a second time.
  await userEvent.press(clearButton()!);
  expect(screen.getByText('value: null')).toBeTruthy();
  expect(onChange.mock.calls).toEqual([['m'], [null]]);
});

// Each case starts with the value `m`, so the button is missing because of the tested prop and not
// because there is nothing to clear.
test.each<[string, Props]>([
  ['it is required', { required: 'Required', start: 'm' }],
  ['it is disabled', { disabled: true, start: 'm' }],
  ['clearing is turned off', { disableClearingOfField: true, start: 'm' }],
])('a select field has no clear button if %s', async (_, props) => {
  await render(<Field {...props} />);
  expect(screen.getByText('Monthly')).toBeTruthy();
  expect(clearButton()).toBeNull();
});

// The function passed to `onFocus` is the `done` callback, with which the other screen would end
// the focus.
test('a select field with its own `onFocus` does not open the options sheet', async () => {
  const onFocus = jest.fn();
  await render(<Field onFocus={onFocus} />);
  await userEvent.press(field());
  expect(onFocus).toHaveBeenCalledWith(expect.any(Function));
  expect(opened).not.toHaveBeenCalled();
});

// `x` matches no option, so the field has no label to show even though the form holds a value.
test('a select field shows its placeholder if its value is not among the options', async () => {
  await render(<Field start="x" placeholder="Choose one" />);
  expect(screen.getByText('Choose one')).toBeTruthy();
});

/**
 * 0 is falsy, and `validate` checks whether the value is truthy. A required field therefore treats
 * 0 as no choice, even though it is listed here.
 */
const numbers = [{ value: 0, label: 'None' }];
/**
 * Compares with a string because the select config converts the value first: the number 7 arrives
 * as `'7'`.
 */
const extraValidate = (value: string) => (value === '7' ? 'Not seven' : null);

/**
 * Picks only `validate`, so that the configs of different kinds of fields fit into one table. The
 * columns are the test name, the config, the value and the expected message, where null means
 * valid.
 */
type Checked = Pick<FieldSpecification<unknown>, 'validate'>;

test.each<[string, Checked, unknown, string | null]>([
  [
    'a required select field rejects the value 0',
    SelectInput.config({ options: numbers, required: 'Required' }),
    0,
    'Required',
  ],
  ['an optional select field may stay empty', SelectInput.config({ options: numbers }), null, null],
  [
    'a select field rejects a value that fails its extra check',
    SelectInput.config({ options: numbers, extraValidate }),
    7,
    'Not seven',
  ],
  [
    'a required radio field rejects a missing value',
    RadioInput.config({ options: numbers, required: 'Required' }),
    null,
    'Required',
  ],
  [
    'a required radio field accepts a value',
    RadioInput.config({ options: numbers, required: 'Required' }),
    4,
    null,
  ],
  [
    'a required checkbox field rejects an unchecked box',
    CheckboxInput.config({ required: 'Required' }),
    false,
    'Required',
  ],
  [
    'a required checkbox field accepts a checked box',
    CheckboxInput.config({ required: 'Required' }),
    true,
    null,
  ],
])('the validation of fields with choices: %s', (_, specification, value, message) => {
  // The select and radio configs look only at the first argument and don't compare it with the
  // options, which is why the radio field accepts 4.
  expect(specification.validate(value, value)).toBe(message);
});

// Nothing is submitted here, so the message has to come from the second toggle itself.
// `result.current` is read again after each `act`, because a render replaces it.
test('a required checkbox field shows its message as soon as the box is unchecked again', async () => {
  const inputs = { terms: CheckboxInput.config({ required: 'Confirmation is required' }) };
  const { result } = await renderHook(() => useForm({ inputs, onSubmit: () => {} }));
  await act(() => result.current.formProps.terms.onToggle());
  expect(result.current.values.terms).toBe(true);
  await act(() => result.current.formProps.terms.onToggle());
  expect(result.current.values.terms).toBe(false);
  expect(result.current.errors.terms).toBe('Confirmation is required');
});

// The form value stays null throughout, because `onChange` is a mock that stores nothing. The
// second button is checked only through `initialValue`.
test('radio buttons show the initial value until the form has a value', async () => {
  const onChange = jest.fn();
  const formProps = { value: null, options: OPTIONS, onChange };
  await render(<RadioInput formProps={formProps} initialValue="m" />);
  const checked = screen.getAllByRole('radio').map((it) => it.props.accessibilityState.checked);
  expect(checked).toEqual([false, true]);
  await userEvent.press(screen.getByText('Weekly'));
  expect(onChange).toHaveBeenCalledWith('w');
});
