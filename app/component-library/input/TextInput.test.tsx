/*
 * Renders text fields and checks what they show and report after edits, focus changes and presses.
 * Many tests wrap the field in a small component with state, because an edit makes a full circle:
 * the field masks the typed text, reports it through `onChange`, and gets it back as its value.
 * One helper sends only the new text, and another also sends the caret's position before it. The
 * function that moves the caret is a mock, so its calls show where the caret would go.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';
import { Form } from '../form/Form';
import { useForm } from '../form/useForm';
import { setMaxFontSizeMultiplier } from '../text/maxFontSizeMultiplier';
import { Autocomplete } from './Autocomplete';
import { Input } from './Input';
import { moveCaret } from './moveCaret';

jest.mock('./moveCaret');
// Keeps the password test from opening a real page, and records the address instead.
jest.mock('~/navigation/helpers/openExternalLink', () => ({ openExternalLink: jest.fn() }));

const typeInto = (label: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);
/**
 * Edits a field as on Android, where the event also contains the caret's position after the edit.
 */
async function typeAt(place: number, label: string, text: string) {
  const selection = { start: place, end: place };
  // This event must come first. Its handler stores how many characters are behind the caret, and
  // the handler of `changeText` then uses that count. The count also stays in force for later
  // calls of `typeInto`, until the next `change` event.
  await fireEvent(screen.getByLabelText(label), 'change', { nativeEvent: { text, selection } });
  await typeInto(label, text);
}
const valueOf = (label: string) => screen.getByLabelText(label).props.value as string;

test('a form submits a phone number in the format that its field shows', async () => {
  const onSubmit = jest.fn((_: object) => {});
  const onUpdate = jest.fn();
  const Screen = () => {
    const { formProps, handleSubmit } = useForm({
      inputs: {
        phone: Input.Text.PhoneNumber.config({ required: 'Please enter a phone number' }),
        city: Input.Text.config({ onSubmitEditing: () => void handleSubmit() }),
      },
      onSubmit,
    });
    return (
      <Form>
        <Input.Text.PhoneNumber label="Phone" formProps={formProps.phone} onUpdate={onUpdate} />
        <Input.Text label="City" formProps={formProps.city} showClearButton />
      </Form>
    );
  };
  await render(<Screen />);
  // Leaving the empty required field brings up its message, which the number typed next must
  // remove.
  await fireEvent(screen.getByLabelText('Phone'), 'focus');
  await fireEvent(screen.getByLabelText('Phone'), 'blur');
  expect(screen.getByText('Please enter a phone number')).toBeOnTheScreen();

  await typeInto('Phone', '4155550123');
  expect(valueOf('Phone')).toBe('(415) 555 0123');
  expect(onUpdate).toHaveBeenLastCalledWith('(415) 555 0123');
  expect(screen.queryByText('Please enter a phone number')).toBeNull();

  // After the user deletes a digit in the middle, the caret stays there instead of jumping to the
  // end.
  await typeAt('(415) 55'.length, 'Phone', '(415) 55 0123');
  // The nine remaining digits are grouped again, so a digit moves across the space behind the
  // caret. The caret itself keeps its place, 8.
  expect(valueOf('Phone')).toBe('(415) 550 123');
  expect(moveCaret).toHaveBeenLastCalledWith(expect.anything(), '(415) 55'.length);
  await typeInto('Phone', '(415) 555 0123');

  await typeInto('City', 'Duluth 🏔️');
  await userEvent.press(screen.getByLabelText('Clear City input'));
  expect(valueOf('City')).toBe('');
  // The configuration of this field passes `handleSubmit` as `onSubmitEditing`, so the keyboard's
  // submit key sends the whole form.
  await fireEvent(screen.getByLabelText('City'), 'submitEditing');
  expect(onSubmit).toHaveBeenCalledWith({ phone: '(415) 555 0123', city: '' });
});

test('typing a letter into an amount field reports no change, because the field drops the letter', async () => {
  const onChange = jest.fn();
  // The mock does not store the new text, so the value stays `$6` and both edits start from it.
  const formProps = { value: '$6', centsMode: 'never' as const, onChange };
  await render(<Input.Text.Currency label="Amount" formProps={formProps} />);
  await typeInto('Amount', '$6x');
  expect(onChange).not.toHaveBeenCalled();
  await typeInto('Amount', '$65');
  expect(onChange).toHaveBeenCalledWith('$65');
});

test('after typing over a selected amount, the caret is behind the new digit', async () => {
  // Other tests move the caret too, and their calls would make `not.toHaveBeenCalled` fail if the
  // mock still held them.
  jest.mocked(moveCaret).mockClear();
  const Field = () => {
    const [value, onChange] = useState('$205');
    return <Input.Text.Currency label="Amount" formProps={{ value, onChange }} />;
  };
  await render(<Field />);
  await typeAt(1, 'Amount', '5');
  expect(valueOf('Amount')).toBe('$5');
  // The caret is at the end both of the typed `5` and of the masked `$5`, so the field has no
  // reason to move it.
  expect(moveCaret).not.toHaveBeenCalled();
  // If the user instead deletes "$20" from "$205", the caret must be in front of the 5.
  await typeInto('Amount', '$205');
  await typeAt(0, 'Amount', '5');
  // One character is behind the caret, and `$5` has two, so the place is 2 - 1 = 1.
  expect(moveCaret).toHaveBeenLastCalledWith(expect.anything(), '$'.length);
});

// Each row contains a title, the type of the field, the text before the edit, the text as the edit
// leaves it, and the masked result. A `|` marks the caret in the last two and is removed before
// use. In the row for the maximum length, the 9 typed at the caret is one digit too many, so the
// caret goes back from 9 to 8.
test.each([
  [
    'a digit typed between the two digits of the cents removes the last digit',
    'currency',
    '$12.34',
    '$12.35|4',
    '$12.35|',
  ],
  ['a comma in a pasted amount becomes the decimal point', 'currency', '$7', '$50,25|7', '$50.25|'],
  [
    'a digit that exceeds the maximum length is dropped',
    'ssn',
    '666-12-3456',
    '666-12-39|456',
    '666-12-3|456',
  ],
  [
    'a space in a pasted number is dropped',
    'numeric',
    '12345678901',
    ' 9|8765432101',
    '9|8765432101',
  ],
  ['the month of a date without a year can be typed again', 'dateText', '11/22', '0|/22', '0|/22'],
] as const)('an edit in the middle of a text: %s', async (_, type, before, typed, after) => {
  // The last check reads the latest call, and in a row without a move it must find none.
  jest.mocked(moveCaret).mockClear();
  const Field = () => {
    const [value, onChange] = useState<string>(before);
    // All rows share this limit of 11. The pasted number has 12 characters with its space but 11
    // without it, so it keeps its last digit only if the space is dropped before the length is
    // limited.
    const formProps = { value, onChange, maxLength: '666-12-3456'.length };
    return <Input.Text label="Field" type={type} formProps={formProps} />;
  };
  await render(<Field />);
  await typeAt(typed.indexOf('|'), 'Field', typed.replace('|', ''));
  expect(valueOf('Field')).toBe(after.replace('|', ''));
  // If the mask leaves the edited text as it is, the caret is already right and no call is
  // expected. This is the case for the date.
  const place = after === typed ? undefined : after.indexOf('|');
  expect(jest.mocked(moveCaret).mock.lastCall?.[1]).toBe(place);
});

/**
 * An edit is a function from the text now in the field to the text after a key press or paste.
 * This one adds each letter to what the field shows by then, including any `$` or separator from
 * the mask.
 */
const typedIn = (text: string) => Array.from(text, (letter) => (now: string) => now + letter);
const pasted = (text: string) => [() => text];
/** Types all keys before the field shows the masked text, as happens on a slow phone. */
const typedAhead = (text: string) => Array.from(text, (_, index) => () => text.slice(0, index + 1));
/**
 * Acts like the backspace key at the end of the text.
 */
const lessOne = [(now: string) => now.slice(0, -1)];

// Each row starts with an empty field and applies its edits in order. Many rows are about a typed
// comma, whose meaning depends on what follows: `12,50` ends as `$12.50`, but a third digit makes
// `5,000` end as `$5,000`. A typed point stays a decimal point, so `5.000` ends as `$5.00`. The
// type `decimal` keeps three decimals, as in `6.125`.
test.each([
  ['currency', typedIn('12,50'), '$12.50'],
  ['currency', typedIn(',5'), '$0.5'],
  ['currency', typedIn('1234,5,6'), '$1,234.56'],
  ['currency', pasted('1,234.56'), '$1,234.56'],
  ['currency', [...pasted('$1,234'), ...lessOne], '$123'],
  ['currency', [...pasted('$1,234'), () => '$1,'], '$1'],
  ['currency', [...pasted('$1234'), () => '$1,234'], '$1,234'],
  ['currency', typedIn('5,000'), '$5,000'],
  ['currency', typedIn('1,234.56'), '$1,234.56'],
  ['currencyAlwaysCents', typedIn('1,234,567'), '$1,234,567'],
  ['currency', [...typedIn('5,000'), ...lessOne], '$500'],
  ['currency', [...typedIn('5,00'), ...lessOne, ...typedIn('00')], '$5,000'],
  ['currency', typedIn('5.000'), '$5.00'],
  ['currency', [...typedIn('5,'), ...lessOne, ...typedIn('.000')], '$5.00'],
  ['currency', [...typedIn('5,00'), ...pasted('7.25'), ...typedIn('1')], '$7.25'],
  ['currency', typedIn('0,505'), '$0.50'],
  ['currency', typedIn('5.00,0'), '$5.00'],
  ['currency', typedAhead('12,50'), '$12.50'],
  ['currency', typedAhead('1,234.56'), '$1,234.56'],
  ['currency', [...typedAhead('12,5'), () => '12,', () => '12,7'], '$12.7'],
  ['currency', [...typedAhead('5'), ...pasted(''), ...typedAhead('12,50')], '$12.50'],
  ['currency', [...typedIn('.'), ...pasted('')], ''],
  ['currency', [...pasted('$7.33'), () => '$7.335', () => '$7.33'], '$7.33'],
  ['decimal', typedAhead('6,125'), '6.125'],
  ['currencyDollars', typedIn('12,50'), '$12.50'],
  ['decimal', typedIn('6,125'), '6.125'],
] as const)(
  'a field of the type %s formats the amount after each edit, case %#',
  async (type, edits, shown) => {
    const Field = () => {
      const [value, onChange] = useState('');
      return <Input.Text label="Amount" type={type} formProps={{ value, onChange }} />;
    };
    await render(<Field />);
    // Reads the field again before each edit and waits for each one to finish, so that the next
    // edit can build on the masked text.
    for (const edit of edits) await typeInto('Amount', edit(valueOf('Amount')));
    expect(valueOf('Amount')).toBe(shown);
  },
);

test('“2,00” stays $2.00 if the user adds a 0 in its middle, or at its end after leaving the field', async () => {
  const Field = () => {
    const [value, onChange] = useState('');
    return <Input.Text.Currency label="Amount" formProps={{ value, onChange }} />;
  };
  await render(<Field />);
  // These are the contents after each key press. The user types a comma, which the field then
  // shows as a point.
  for (const text of ['2', '$2,', '$2.0', '$2.00']) await typeInto('Amount', text);
  // The caret is at 5 in a text of 6 characters, so the new 0 counts as typed in the middle. Typed
  // at the end, it could turn the comma into a thousands separator.
  await typeAt('$2.00'.length, 'Amount', '$2.000');
  expect(valueOf('Amount')).toBe('$2.00');
  // Leaving the field makes it forget that the point was typed as a comma. The 0 added at the end
  // is then just a third decimal, and is dropped.
  await fireEvent(screen.getByLabelText('Amount'), 'blur');
  await typeAt('$2.000'.length, 'Amount', '$2.000');
  expect(valueOf('Amount')).toBe('$2.00');
});

test('the text of a field with several lines starts at the top of its box', async () => {
  const formProps = { value: '', onChange: jest.fn() };
  await render(<Input.Text label="Notes" formProps={formProps} multiline minHeight={96} />);
  expect(screen.getByLabelText('Notes').props.textAlignVertical).toBe('top');
});

test('the line height of a field grows with its letters, up to the maximum text size', async () => {
  // Sets a maximum that is lower than the system's text scale, which is 2 in tests.
  setMaxFontSizeMultiplier(1.5);
  const formProps = { value: '', onChange: jest.fn() };
  await render(<Input.Text label="Notes" formProps={formProps} multiline />);
  const { props } = screen.getByLabelText('Notes');
  const { fontSize, lineHeight } = StyleSheet.flatten(props.style);
  // The default sizes are 16 for letters and 24 for lines, so a scale of 1.5 gives 24 and 36. The
  // platform must not scale them again, hence the false.
  expect([fontSize, lineHeight, props.allowFontScaling]).toEqual([24, 36, false]);
  // The maximum applies beyond this one field, so it would also change the sizes in later tests.
  setMaxFontSizeMultiplier(undefined);
});

test('the handles of a selection have the color of the caret', async () => {
  await render(<Input.Text label="Name" formProps={{ value: '', onChange: jest.fn() }} />);
  const { selectionHandleColor, selectionColor, cursorColor } = screen.getByLabelText('Name').props;
  expect(selectionHandleColor).toBe(cursorColor);
  // Without this line, the test would also pass if all three colors were the same.
  expect(selectionHandleColor).not.toBe(selectionColor);
});

test('a Social Security number shows only its last digits while its field is not focused', async () => {
  const formProps = { value: '123-45-6789', onChange: jest.fn(), maxLength: 11 };
  await render(<Input.Text.Ssn label="SSN" formProps={formProps} maskLeadingCharacters />);
  // Dots replace the digits but not the dashes, and the value in the form keeps its digits.
  expect(valueOf('SSN')).toBe('•••-••-6789');
  await fireEvent(screen.getByLabelText('SSN'), 'focus');
  expect(valueOf('SSN')).toBe('123-45-6789');
});

test('a password field can show its text, and links to the page that resets the password', async () => {
  const formProps = { value: 'secret', onChange: jest.fn() };
  const url = 'https://example.com/reset';
  await render(
    <Input.Text.Password label="Password" formProps={formProps} resetPasswordUrl={url} />,
  );
  // Looks the field up anew on each call, because every press renders it with other props.
  const isHidden = () => screen.getByLabelText('Password').props.secureTextEntry as boolean;
  expect(isHidden()).toBe(true);
  await userEvent.press(screen.getByLabelText('Show password'));
  expect(isHidden()).toBe(false);
  await userEvent.press(screen.getByLabelText('Hide password'));
  expect(isHidden()).toBe(true);
  await userEvent.press(screen.getByText('Forgot password?'));
  expect(openExternalLink).toHaveBeenCalledWith(url);
});

test('suggestions appear while the user types, and disappear when the user chooses one', async () => {
  // All callbacks write to one list, so the last check covers their order as well as their
  // arguments. The word `own` marks text that the user kept instead of choosing a result.
  const calls: unknown[] = [];
  const show = (value: string) => (
    <Autocomplete
      value={value}
      label="Street"
      results={['1 Main St', '2 Main St']}
      renderResult={(result) => <Text>{result}</Text>}
      keyExtractor={(result) => result}
      onChange={(text) => calls.push(text)}
      onPressResult={(result) => calls.push(result)}
      onPressEmptyResult={(text) => calls.push(['own', text])}
    />
  );
  // Matches the field but not its button, whose label begins with "Clear".
  const field = /^Street/;
  const { rerender } = await render(show(''));
  await fireEvent.changeText(screen.getByLabelText(field), 'Ma');
  // The edit was reported, but `value` is still empty until `rerender`, so there are no
  // suggestions yet and nothing to clear.
  expect(screen.queryByText('1 Main St')).toBeNull();
  expect(screen.queryByLabelText('Clear Street input')).toBeNull();

  await rerender(show('Ma'));
  await userEvent.press(screen.getByText('2 Main St'));
  expect(screen.queryByText('1 Main St')).toBeNull();
  // Typing opens the list again after a choice. `value` remains `Ma`, which is why the option
  // pressed next reports `Ma` and not `Mai`.
  await fireEvent.changeText(screen.getByLabelText(field), 'Mai');
  await userEvent.press(screen.getByLabelText('Add option'));
  expect(screen.queryByText('1 Main St')).toBeNull();
  await userEvent.press(screen.getByLabelText('Clear Street input'));
  // The null at the end comes from the button that clears the field.
  expect(calls).toEqual(['Ma', '2 Main St', 'Mai', ['own', 'Ma'], null]);
});
