/*
 * Tests both date fields, `DateInput` with its calendar and `DatePickerInput` with its wheels, as
 * well as the validation that their `config` functions provide. One test runs the configurations
 * inside a real `useForm`, and another calls `validate` directly. The remaining tests render a
 * field and check what it shows or passes to `onChange`. The wheels are moved through
 * accessibility actions or scroll events, since the test environment has no real scrolling.
 */
import {
  act,
  fireEvent,
  render,
  renderHook,
  screen,
  userEvent,
  within,
} from '@testing-library/react-native';
import { useForm } from '../form/useForm';
import { DateInput } from './DateInput';
import { DatePickerInput } from './DatePickerInput';

// Replaces the helper that `DateDisplayAndSelector` calls on focus, so that no test needs
// navigation. Jest moves this call above the imports, which is why it takes effect although it
// stands below them.
jest.mock('~/navigation/helpers/openModal', () => ({ openModal: jest.fn() }));

test('a date field shows a short date, but screen readers announce the full date', async () => {
  const onChange = jest.fn();
  await render(<DateInput label="Target date" formProps={{ value: '2024-03-05', onChange }} />);
  expect(screen.getByText('Mar. 5 2024')).toBeTruthy();
  // The field shows an abbreviated month, but its accessibility value comes from `toWords`.
  expect(screen.getByLabelText('Target date').props.accessibilityValue).toEqual({
    text: 'March 5, 2024',
  });
  await userEvent.press(screen.getByLabelText('Clear input'));
  expect(onChange).toHaveBeenCalledWith('');
});

test('date fields show errors at submission, or at each change with `validateBeforeSubmit`', async () => {
  // Shared by `late` and `eager`, so that the two fields differ only in `validateBeforeSubmit`.
  const limits = { required: 'Required', maxDate: '2026-03-10', validateMaxDate: true };
  const onSubmit = jest.fn();
  const inputs = {
    late: DateInput.config(limits),
    eager: DateInput.config({ ...limits, validateBeforeSubmit: true }),
    birth: DatePickerInput.config({
      maxDate: '2026-03-10',
      // Receives the date in ISO form, where comparing strings also compares dates: `2012-02-29`
      // is greater than `2008-01-01`.
      extraValidate: (date) => (date > '2008-01-01' ? 'Too young' : null),
    }),
  };
  const { result } = await renderHook(() => useForm({ inputs, onSubmit }));
  await act(() => {
    result.current.formProps.late.onChange('2026-03-11');
    result.current.formProps.eager.onChange('2026-03-11');
    result.current.formProps.birth.onChange('02/29/2012');
  });
  // The field reports `02/29/2012`, but the form stores the ISO date.
  expect(result.current.values.birth).toBe('2012-02-29');
  const tooLate = 'Must be before 2026-03-10';
  // Both values are one day too late, yet only `eager` has an error, because `late` reports null
  // at each change.
  expect(result.current.errors).toEqual({ late: null, eager: tooLate, birth: null });
  await act(() => result.current.handleSubmit());
  // Submitting validates the fields that have shown no error so far, and a single error is enough
  // to keep `onSubmit` from being called.
  expect(result.current.errors).toEqual({ late: tooLate, eager: tooLate, birth: 'Too young' });
  expect(onSubmit).not.toHaveBeenCalled();
  await act(() => {
    result.current.formProps.late.onChange('2026-03-10');
    result.current.formProps.eager.onChange('2026-03-10');
  });
  // March 10 is the limit itself and counts as allowed. For `late`, any change would remove the
  // error until the next submission.
  expect(result.current.errors).toMatchObject({ late: null, eager: null });
});

test('the date picker reports `MM/DD/YYYY`, even if its field shows the date in another format', async () => {
  const onChange = jest.fn();
  await render(
    <DatePickerInput
      label="Date of birth"
      format="d MMM yyyy"
      maxDate={new Date(2008, 1, 29)}
      formProps={{ value: null, onChange }}
    />,
  );
  await userEvent.press(screen.getByText('Date of birth'));
  // Without a value or an `initialPickerDate`, the picker opens at `maxDate`, which is February
  // 29, 2008.
  expect(screen.getByLabelText('Year').props.accessibilityValue).toMatchObject({ text: '2008' });
  const turn = (label: string, actionName: string) =>
    act(() =>
      screen.getByLabelText(label).props.onAccessibilityAction({ nativeEvent: { actionName } }),
    );
  await turn('Month', 'increment');
  // The month does not move, because February is the last month offered in 2008 and the wheel
  // stops at its last item.
  expect(screen.getByLabelText('Month').props.accessibilityValue).toMatchObject({ text: 'Feb' });
  await turn('Year', 'decrement');
  await userEvent.press(screen.getByText('Confirm'));
  // The day changes from 29 to 28, because 2007 has no February 29.
  expect(onChange).toHaveBeenCalledWith('02/28/2007');
});

// The first case has no value and falls back to the initial date. In the second case the value
// wins. Confirming without turning a wheel reveals where the picker opened.
test.each([
  [null, '06/15/1990'],
  ['02/03/2001', '02/03/2001'],
])(
  'for the value %s and the initial date 06/15/1990, the date picker opens at %s',
  async (value, shown) => {
    const onChange = jest.fn();
    await render(
      <DatePickerInput
        label="Born"
        maxDate={new Date(2008, 2, 10)}
        initialPickerDate={new Date(1990, 5, 15)}
        formProps={{ value, onChange }}
      />,
    );
    await userEvent.press(screen.getByText('Born'));
    await userEvent.press(screen.getByText('Confirm'));
    expect(onChange).toHaveBeenCalledWith(shown);
  },
);

test('the date picker offers only the months and days between the first and the last allowed date', async () => {
  await render(
    <DatePickerInput
      label="Born"
      minDate={new Date(2006, 10, 29)}
      maxDate={new Date(2008, 2, 10)}
      formProps={{ value: null, onChange: () => {} }}
    />,
  );
  await userEvent.press(screen.getByText('Born'));
  // Returns the first and the last text of a wheel. The pattern matches any text that is not
  // empty.
  const offered = (label: string) => {
    const texts = within(screen.getByLabelText(label)).getAllByText(/./);
    return [texts[0], texts.at(-1)].map((text) => text?.props.children);
  };
  const goBackAYear = () =>
    act(() =>
      screen
        .getByLabelText('Year')
        .props.onAccessibilityAction({ nativeEvent: { actionName: 'decrement' } }),
    );
  // The picker opens at March 10, 2008, the last allowed date, so both wheels end there.
  expect([offered('Month'), offered('Day')]).toEqual([
    ['Jan', 'Mar'],
    ['1', '10'],
  ]);
  await goBackAYear();
  // 2007 lies entirely within the range. The month is still March, which explains the 31 days.
  expect([offered('Month'), offered('Day')]).toEqual([
    ['Jan', 'Dec'],
    ['1', '31'],
  ]);
  await goBackAYear();
  // March 2006 is before the first allowed date, so the choice moves to November. That month
  // offers just the days from 29 to its end.
  expect([offered('Month'), offered('Day')]).toEqual([
    ['Nov', 'Dec'],
    ['29', '30'],
  ]);
});

test('pressing “Confirm” while the date picker still scrolls picks the date shown at that moment', async () => {
  const onChange = jest.fn();
  await render(
    <DatePickerInput
      label="Born"
      minDate={new Date(1900, 0, 1)}
      maxDate={new Date(2008, 2, 31)}
      formProps={{ value: null, onChange }}
    />,
  );
  await userEvent.press(screen.getByText('Born'));
  // Imitates a scroll that brings the item at `index` to the middle. The factor 44 has to equal
  // `ITEM_HEIGHT` in `Wheel`, which divides the offset by it.
  const spin = async (label: string, index: number) => {
    const [wheel] = screen.getByLabelText(label).queryAll(({ type }) => type === 'RCTScrollView');
    await fireEvent(wheel!, 'scroll', { nativeEvent: { contentOffset: { y: index * 44 } } });
  };
  // The years start at 1900, so index 90 is 1990. Index 1 of the months is February. `Wheel` waits
  // 150 ms after the last scroll event before it calls `onChange`, so the confirmation has to use
  // the values noted by `onTurn`.
  await spin('Year', 90);
  await spin('Month', 1);
  await fireEvent.press(screen.getByText('Confirm'));
  // The day changes from 31 to 28, because February 1990 has only 28 days.
  expect(onChange).toHaveBeenCalledWith('02/28/1990');
});

test.each([
  ['2026-03-10', null],
  ['2026-03-11', 'Must be before 2026-03-10'],
  [null, 'Required'],
])(
  'a required date picker accepts only a date up to 2026-03-10 (picked date: %s)',
  (date, message) => {
    // Calls the validation without a form. The limit is inclusive, and a missing date gives the
    // text passed as `required`.
    const { validate } = DatePickerInput.config({ required: 'Required', maxDate: '2026-03-10' });
    expect(validate(date, date)).toBe(message);
  },
);
