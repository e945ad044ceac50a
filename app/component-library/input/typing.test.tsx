/*
 * Types into simulated Android fields and compares their text and caret, written as `|`, with the
 * expected result. Formatting happens when `renderEdits` runs, so each test decides which keys
 * arrive before, during or after a render. Fixed cases cover several field types, pasted and
 * autofilled texts, hidden digits and the keyboard. The last test types random but repeatable keys
 * and checks that formatting keeps the digits and the caret's place among them.
 */
import { cleanup, render, screen, userEvent } from '@testing-library/react-native';
import { createRef, useState } from 'react';
import {
  type AndroidField,
  closeKeyboardWithBack,
  getAndroidField,
  isKeyboardShown,
  renderEdits,
} from '~/testing/androidFields';
import { Input } from './Input';
import type { TextFieldHandle } from './TextInputBase';
import type { TextInputType } from './TextInputType';

/** Opens a field with its caret at the `|`. */
async function openField(type: TextInputType, start: string, maxLength?: number) {
  const Field = () => {
    const [value, onChange] = useState(start.replace('|', ''));
    return <Input.Text label="Field" type={type} formProps={{ value, onChange, maxLength }} />;
  };
  await render(<Field />);
  const field = getAndroidField(screen.getByLabelText('Field'));
  // `start` must contain a `|`. Removing it moves nothing in front of it, so its index is also the
  // caret's position in the value.
  field.moveCaret(start.indexOf('|'));
  return field;
}

const BACKSPACE = '<';

/**
 * Sends each key as an edit of its own and does not render in between, so the caller decides when
 * the field may format its text.
 */
function press(field: AndroidField, keys: string): void {
  for (const key of keys) {
    if (key === BACKSPACE) field.pressBackspace();
    else field.type(key);
  }
}

test('a digit that is typed before the field has formatted the previous one is not lost', async () => {
  const field = await openField('currency', '$1,234|');
  press(field, '5');
  // The check inside the callback proves that `6` arrived while the field still showed the
  // unformatted `$1,2345`. Without it, the test could pass although the two keys never overlapped.
  await renderEdits(() => {
    press(field, '6');
    expect(String(field)).toBe('$1,23456|');
  });
  expect(String(field)).toBe('$123,456|');
});

// The keys in one string arrive together, and a render follows each string. In `$5|,000`, `<7`
// deletes the 5 and types the 7 without formatting in between, but `8` and `9` each meet a
// formatted text.
test.each([
  ['currency', '$1,|234', ['90'], '$190|,234'],
  ['currency', '$5|,000', ['<7', '8', '9'], '$789|,000'],
  ['currency', '$|', ['12,50'], '$12.50|'],
  ['currency', '$12,|349.17', ['.'], '$12,|349.17'],
  ['currency', '$12,|349.17', ['.<8'], '$128|,349.17'],
  ['currency', '$|1,234', ['.', '<'], '$|1,234'],
  ['currency', '$12|50', ['.'], '$12.|50'],
  ['currency', '$12|50', [','], '$12.|50'],
  ['currency', '$1|,250', [','], '$1|,250'],
  ['phone', '|(415) 555 0123', ['1'], '|(415) 555 0123'],
  ['ssn', '686|-12-348', ['73'], '686-7|1-2348'],
  ['dateText', '12|/25/20', ['24'], '12/24|/2520'],
  ['dateText', '12/|25/2026', ['<'], '12|/25/2026'],
  ['dateText', '|', ['125/2026'], '12/05/2026|'],
  ['email', '|a.b@example.com', [' '], '|a.b@example.com'],
] as const)(
  'in a field of the type %s with the text %j, the keys %j result in %j',
  async (type, start, keys, end) => {
    // Nine digits and two hyphens make 11 characters. `686-12-348` has room for one more digit, so
    // the 7 is kept and the 3 is dropped.
    const field = await openField(type, start, type === 'ssn' ? 11 : undefined);
    for (const arrivingTogether of keys) {
      press(field, arrivingTogether);
      await renderEdits();
    }
    expect(String(field)).toBe(end);
  },
);

test('a line break pasted into a field with one line becomes a space', async () => {
  const field = await openField('text', '|');
  field.type('Corner\nCafe\n');
  await renderEdits();
  expect(String(field)).toBe('Corner Cafe|');
});

test('after Android has filled in a phone number, the caret is behind the last digit', async () => {
  const field = await openField('phone', '|');
  field.autofill('4155550123');
  await renderEdits();
  expect(String(field)).toBe('(415) 555 0123|');
  // The caret is now behind the bracket. Deleting the bracket removes no digit, so formatting
  // restores it and puts the caret behind it again.
  field.moveCaret(1);
  press(field, '<<');
  await renderEdits();
  expect(String(field)).toBe('(|415) 555 0123');
});

test('keys typed before a Social Security number is revealed do not change its hidden digits', async () => {
  const Field = () => {
    const [value, onChange] = useState('666-12-3456');
    const formProps = { value, onChange, maxLength: 11 };
    return <Input.Text.Ssn label="SSN" formProps={formProps} maskLeadingCharacters />;
  };
  await render(<Field />);
  const field = getAndroidField(screen.getByLabelText('SSN'));
  field.tap();
  press(field, '<7');
  // The field still shows dots here, so the new text has to be combined with the real digits
  // behind them. Only the last digit may change.
  expect(String(field)).toBe('•••-••-3457|');
  await renderEdits();
  expect(String(field)).toBe('666-12-3457|');
});

test('a tap on the label opens the keyboard again after the Back button has closed it', async () => {
  await openField('text', '|');
  await userEvent.press(screen.getByText('Field'));
  await renderEdits();
  expect(isKeyboardShown()).toBe(true);
  // On Android, the Back button hides the keyboard but leaves the focus in the field. The second
  // press must therefore open the keyboard for a field that is already focused.
  closeKeyboardWithBack();
  await userEvent.press(screen.getByText('Field'));
  await renderEdits();
  expect(isKeyboardShown()).toBe(true);
});

test('the keyboard stays open when its Enter key moves to the next field', async () => {
  const last = createRef<TextFieldHandle>();
  const formProps = { value: '', onChange: jest.fn() };
  await render(
    <>
      <Input.Text
        label="First"
        formProps={{ ...formProps, onSubmitEditing: () => last.current?.focus() }}
        returnKeyType="next"
      />
      <Input.Text label="Last" formProps={formProps} inputRefProp={last} returnKeyType="done" />
    </>,
  );
  const [first, second] = ['First', 'Last'].map((label) =>
    getAndroidField(screen.getByLabelText(label)),
  );
  first?.tap();
  await renderEdits();
  first?.pressEnter();
  // Checks before the next render, so that a keyboard that closes and opens again would be
  // noticed.
  expect(isKeyboardShown()).toBe(true);
  await renderEdits();
  second?.pressEnter();
  expect(isKeyboardShown()).toBe(false);
});

/** Creates a random number generator that returns the same numbers on each run. */
function startRandom(seed: number) {
  let state = seed;
  return (limit: number) => {
    // The product stays far below 2 ** 53, so the arithmetic is exact. The seed must not be a
    // multiple of the modulus, or the state would stay 0. With the seed 7919, the state becomes
    // 382258049, and a limit of 7 gives 5.
    state = (state * 48_271) % 2_147_483_647;
    return state % limit;
  };
}

/**
 * Keeps the caret too, so a comparison also shows whether it stayed between the same digits:
 * `$1,23|4` becomes `123|4`.
 */
const pickDigits = (text: string) => text.replace(/[^\d|]/g, '');

test.each([
  ['currency', '$1,234'],
  ['decimal', '51.23'],
  ['numeric', '5123'],
  ['phone', '(415) 2'],
] as const)(
  'formatting a field of the type %s never changes its digits, however fast the user types',
  async (type, start) => {
    for (let seed = 1; seed <= 40; seed += 1) {
      const random = startRandom(seed * 7919);
      const field = await openField(type, `${start}|`);
      const steps = [String(field)];
      const edit = () => {
        for (let count = random(4); count > 0; count -= 1) {
          // Leaves out 0 and 1, because a mask may rightly remove them at the front, such as the 1
          // of a phone number.
          press(field, `${BACKSPACE}23456789`[random(9)]!);
          steps.push(String(field));
        }
      };
      for (let pause = 0; pause < 4; pause += 1) {
        field.moveCaret(random(field.text.length + 1));
        steps.push(String(field));
        edit();
        // Types up to three more keys during the render, after up to three before it.
        await renderEdits(edit);
        const seen = pickDigits(steps.at(-1)!);
        // Puts the steps on both sides, so they cannot cause a failure themselves, but a failure
        // prints the whole history of the field.
        expect([...steps, pickDigits(String(field))]).toEqual([...steps, seen]);
      }
      // The automatic cleanup runs only after the whole test, so the fields of earlier seeds would
      // otherwise stay mounted.
      await cleanup();
    }
  },
);
