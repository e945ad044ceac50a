/*
 * Shows the form fields in three ways: connected to a live form, frozen in a given state, and as
 * the bare wrappers around other content. The live form prints its current values below the
 * fields, which makes visible what each kind of input reports while it is edited. The frozen
 * examples get their `formProps` from a small helper instead of a form. An autocomplete with its
 * own state completes the group.
 */
import { useState } from 'react';
import { Button } from '../button/Button';
import { Checkbox } from '../control/Checkbox';
import { Form } from '../form/Form';
import { InputGroup } from '../form/InputGroup';
import { InputWrapper } from '../form/InputWrapper';
import { useForm } from '../form/useForm';
import { Icon } from '../icons/Icon';
import { Autocomplete } from '../input/Autocomplete';
import { FauxInputWrapper } from '../input/FauxInputWrapper';
import { Input } from '../input/Input';
import { Box } from '../primitives/Box';
import { Text } from '../text/Text';
import type { GalleryFamily } from './GalleryFamily';

const ignore = () => {};
/**
 * Set once when the module loads, so the picker's upper limit is the same object on every render.
 */
const TODAY = new Date();
/**
 * Passed to the autocomplete as a whole, without filtering by the typed text. Each street is also
 * its own list key, so no street may appear twice.
 */
const STREETS = ['18 Harbor Street', '180 Harbor Street', '18 Harbor Lane'];

const OFTEN = [
  { value: 'weekly', label: 'Weekly' },
  { value: 'monthly', label: 'Monthly' },
];

/**
 * Puts all kinds of input into one form, so that validation, submitting and resetting can be tried
 * across them together.
 */
function EveryKind() {
  // The keys link three places: the `config` here, `formProps` for the field, and `values` for the
  // printed result. A new field needs an entry here and a component of the same kind below. The
  // options vary on purpose: `name` and `email` are required, `password` has a minimum length, and
  // `dollars` may be null. `amount` starts at 125,050, above its minimum of 500. `zip` sets
  // `preserveZeros`, since a code such as 02134 would lose its first digit as a number.
  const { formProps, values, handleSubmit, handleReset, isSubmitting } = useForm({
    inputs: {
      name: Input.Text.config({ required: 'Name is required' }),
      email: Input.Text.Email.config({ required: 'Email Address is required' }),
      password: Input.Text.Password.config({ minLength: 8 }),
      amount: Input.Text.Currency.config({ minimum: 500, initialValue: 125_050 }),
      dollars: Input.Text.Currency.config({ centsMode: 'never', allowNull: true }),
      phone: Input.Text.PhoneNumber.config(),
      date: Input.Text.Date.config(),
      ssn: Input.Text.Ssn.config({ maxLength: 11 }),
      rate: Input.Text.Decimal.config({ initialValue: 4.5 }),
      zip: Input.Text.Numeric.config({ preserveZeros: true }),
      notes: Input.Text.config(),
      often: Input.Select.config({ options: OFTEN }),
      frequency: Input.Radio.config({ options: OFTEN }),
      reminder: Input.Checkbox.config(),
      target: Input.Date.config(),
      paidOn: Input.DatePicker.config(),
      address: Input.Address.config(),
    },
    // Resolves after 1000 milliseconds and sends nothing. The delay keeps the submission pending
    // long enough for the loading state of the save button to be seen; a handler that returns at
    // once would end it almost immediately.
    onSubmit: () => new Promise<void>((resolve) => setTimeout(resolve, 1000)),
  });
  // `Checkbox` takes no `formProps`, so the value and the handler of `reminder` are passed on one
  // by one. The printed JSON leaves out entries that are undefined but keeps those that are null,
  // which helps to tell the two apart. `void` drops the promise from `handleSubmit`, so the press
  // handler returns nothing.
  return (
    <Form>
      <Input.Text label="Name" formProps={formProps.name} showClearButton />
      <Input.Text.Email label="Email Address" formProps={formProps.email} />
      <Input.Text.Password
        label="Password"
        formProps={formProps.password}
        resetPasswordUrl="https://example.com"
      />
      <Input.Text.Currency
        label="Amount"
        formProps={formProps.amount}
        fontSize={32}
        lineHeight={40}
        showClearButton
      />
      <Input.Text.Currency label="Whole dollars" formProps={formProps.dollars} />
      <InputGroup>
        <Input.Text.PhoneNumber size={7} label="Phone" formProps={formProps.phone} />
        <Input.Text.Numeric size={5} label="Zip" formProps={formProps.zip} />
        <Input.Text.Date size={7} label="Birth date" formProps={formProps.date} />
        <Input.Text.Decimal
          size={5}
          label="Rate"
          formProps={formProps.rate}
          indicator={{ element: '%', display: 'text' }}
        />
      </InputGroup>
      <Input.Text.Ssn
        label="Social Security Number"
        formProps={formProps.ssn}
        maskLeadingCharacters
      />
      <Input.Text label="Notes" formProps={formProps.notes} multiline minHeight={96} />
      <Input.Select label="How often" formProps={formProps.often} />
      <Input.Radio label="Frequency" formProps={formProps.frequency} />
      <Checkbox
        label="Remind me"
        isChecked={formProps.reminder.value}
        onChange={formProps.reminder.onChange}
      />
      <Input.Date label="Target date" formProps={formProps.target} />
      <Input.DatePicker label="Paid on" maxDate={TODAY} formProps={formProps.paidOn} />
      <Input.Address label="Address" formProps={formProps.address} />
      <Text.CaptionRegular testID="form-values" color="qz-color-text-subtle">
        {JSON.stringify(values, null, 1)}
      </Text.CaptionRegular>
      <Button label="Save" isLoading={isSubmitting} onPress={() => void handleSubmit()} />
      <Button label="Start again" variant="secondary" onPress={handleReset} />
    </Form>
  );
}

/**
 * Typing and pressing a result both end in `setStreet`, so the text box shows whichever came last:
 * pressing the third result replaces '18 Har' with '18 Harbor Lane'.
 */
function Streets() {
  // Starts with part of a street, so the field already has text to go with its results. Null is
  // allowed as well as text.
  const [street, setStreet] = useState<string | null>('18 Har');
  return (
    <Autocomplete
      label="Street"
      value={street}
      results={STREETS}
      keyExtractor={(result) => result}
      renderResult={(result) => (
        <Text.ParagraphRegular ph={2} pv={1}>
          {result}
        </Text.ParagraphRegular>
      )}
      onChange={setStreet}
      onPressResult={setStreet}
    />
  );
}

/**
 * Makes `formProps` for a field that stays in one state: the value never changes, because
 * `onChange` does nothing. `still('')` gives an empty field without an error, and `still('nora@',
 * 'Email is invalid')` gives one that shows the error at once, without validation.
 */
const still = (value: string, error: string | null = null) => ({ value, error, onChange: ignore });

/**
 * The first `InputWrapper` contains a single space, which JSX keeps because it stands on one line
 * with its tags. The wrapper thus holds a line of text although nothing is chosen, and can be
 * compared with the filled one below it. The `FauxInputWrapper` examples take `value` and
 * `onPress` directly instead of `formProps`, as they are not edited in place.
 */
export const family: GalleryFamily = {
  title: 'Forms',
  variants: {
    'every kind of field, and what the form reports': <EveryKind />,
    states: (
      <Form>
        <Input.Text label="Empty" formProps={still('')} />
        <Input.Text
          label="With a placeholder"
          placeholder="Up to 30 letters"
          formProps={still('')}
        />
        <Input.Text placeholder="Without a label" formProps={still('')} />
        <Input.Text label="Wrong" formProps={still('nora@', 'Email is invalid')} showClearButton />
        <Input.Text
          label="Locked"
          formProps={still('nora@example.com')}
          indicator={<Icon name="lock" />}
          disabled
        />
        <Input.Text
          label="Notes"
          formProps={still('Several lines of text,\nwith room for more of them.')}
          multiline
          minHeight={96}
        />
      </Form>
    ),
    'fields without a text box': (
      <Form>
        <InputWrapper label="How often" indicator={<Icon name="chevronDown" />} focusInput={ignore}>
          <Text.LabelRegular weight="regular"> </Text.LabelRegular>
        </InputWrapper>
        <InputWrapper
          label="From"
          shouldPositionAsLabel
          icon={
            <Box mr={1.5}>
              <Icon name="coffee" />
            </Box>
          }
          indicator={<Icon name="chevronDown" />}
          focusInput={ignore}
        >
          <Text.LabelRegular weight="regular">Checking •••4021</Text.LabelRegular>
        </InputWrapper>
      </Form>
    ),
    'edited on another screen': (
      <Box>
        <FauxInputWrapper label="Phone Number" value="(415) 555 0123" onPress={ignore} />
        <FauxInputWrapper label="Phone Number" placeholder="Add a number" onPress={ignore} />
        <FauxInputWrapper label="Phone Number" value="(415) 555 0123" disabled />
      </Box>
    ),
    autocomplete: <Streets />,
  },
};
