/*
 * Tests the dynamic form from the conversion of its fields to the submitted values. The first
 * tests call the pure helpers directly. The later ones mostly render a real form through `show`,
 * which joins `useDynamicForm` and `DynamicFormInputs` as a screen would and records the modals
 * that are opened. Those modals are not operated on screen: a test takes the callbacks from their
 * params and calls them, as the modal would after a choice.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { Button } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { logger } from '~/utilities/logger/logger';
import type { FormField } from './DynamicField';
import { dynamicFieldsToInputs } from './dynamicFieldsToInputs';
import { DynamicFormInputs } from './DynamicFormInputs';
import { formatRecentAddressForInput } from './formatRecentAddressForInput';
import { getInputRows } from './getInputRows';
import type { InputProps } from './InputProps';
import { useDynamicForm } from './useDynamicForm';

// The last two rows hold values of the wrong kind: a string is no tick for a checkbox and no
// address for an address field.
test.each([
  ['FieldDateConfig', '1980-01-02', '01/02/1980'],
  ['FieldDateConfig', 'soon', 'soon'],
  ['FieldPhoneConfig', '+1 212 555 0123', '(212) 555 0123'],
  ['FieldTextConfig', 7, '7'],
  ['FieldCheckboxConfig', 'yes', false],
  ['FieldAddressConfig', 'Elm St', null],
])('a %s with the initial value %j shows %j', (type, initialValue, shown) => {
  const config = { __typename: type, type, initialValue, defaultValue: null };
  const field = { name: 'answer', label: 'Answer', required: false, config };
  expect(dynamicFieldsToInputs([field] as never)['answer']?.initialValue).toBe(shown);
});

test('the suggested address contains all parts of the user’s last address', () => {
  const address = {
    address_line1: '12 Elm St',
    address_line2: '4B',
    address_city: 'Racine',
    address_state: 'WI',
    address_zip: '53401',
    address_country: null,
  };
  expect(formatRecentAddressForInput(address as never)).toEqual({
    street: '12 Elm St',
    aptNo: '4B',
    city: 'Racine',
    state: 'WI',
    zip: '53401',
    country: '',
  });
});

// After 6 and 6 the row is full, so 4 starts a new one with 8 left, which is too little for 12.
// Then 3 leaves exactly 9 for the next field, and 1 needs a row of its own.
test('form fields share a row as long as they fit', () => {
  const rows = getInputRows([6, 6, 4, 12, 3, 9, 1].map((size) => ({ size })));
  expect(rows.map((row) => row.map(({ size }) => size))).toEqual([[6, 6], [4], [12], [3, 9], [1]]);
});

/**
 * Makes a required field with no value. `config` overrides the nulls inside the field's config,
 * and `more` overrides the outer properties, such as `required`.
 */
const field = (name: string, type: string, config = {}, more = {}) =>
  ({
    name,
    label: `The ${name}`,
    size: 12,
    required: true,
    config: { type, initialValue: null, defaultValue: null, info: null, ...config },
    ...more,
  }) as unknown as FormField;

/**
 * The value is the label in lower case, so a test can tell whether the form shows the label and
 * submits the value.
 */
const choices = (...labels: string[]) => ({
  options: labels.map((label) => ({ label, value: label.toLowerCase() })),
});
const elm = { street: '12 Elm St', city: 'Racine', state: 'WI', zip: '53401' };
const info = { title: 'Member number', content: 'It is on your card.' };
const charges = { title: 'Charges', content: 'A last month may be due.' };

/**
 * The fields cover the known types except e-mail, phone, date and password. The last one has an
 * unknown type and must not disturb the others.
 */
const fields = [
  field('name', 'FieldTextConfig', { defaultValue: 'Ann', initialValue: 'Bob' }),
  field('number', 'FieldNumberConfig', { preserveZeros: true, info }, { required: false }),
  field('notes', 'FieldTextareaConfig', { placeholder: 'Anything else?' }, { required: false }),
  field('plan', 'FieldSelectConfig', choices('Basic', 'Family')),
  field('reason', 'FieldRadioConfig', choices('Price', 'Moving')),
  field('home', 'FieldAddressConfig'),
  field('club', 'FieldMembershipAddressConfig'),
  field('terms', 'FieldCheckboxConfig', {
    subtitle: 'Important',
    description: 'I may be charged.',
    info: charges,
  }),
  field('future', 'FieldHologramConfig'),
];
/**
 * "Cid" must lose to the field's own values, whereas `home` has no value and must get this
 * address.
 */
const opts = { supplementaryDefaults: { name: 'Cid', home: elm } };

async function show(inputProps: InputProps) {
  // The field of unknown type is logged as an error, which is expected here.
  jest.spyOn(logger, 'error').mockImplementation();
  const onSubmit = jest.fn();
  function Form() {
    const form = useDynamicForm({ fields, opts, formName: 'Test', onSubmit });
    return (
      <>
        <DynamicFormInputs inputs={fields} formProps={form.formProps} inputProps={inputProps} />
        <Button label="Send" onPress={() => void form.handleSubmit()} />
      </>
    );
  }
  const { opened } = await renderScreen(Form, { route: Route.CancelSubscription_Form });
  const press = (text: string) => fireEvent.press(screen.getByText(text));
  // Reads the params of the screen that was opened last, so a test has to wait until the right one
  // is open.
  const readModal = <Params,>() => (opened.at(-1) as { params: Params }).params;
  return { onSubmit, opened, press, readModal };
}

const membershipAddress = {
  serviceName: 'Orange Gym',
  ids: { subscriptionId: 7 },
  navigateToCancelSubscriptionNotCancellable: jest.fn(),
};

test('a form checks and submits the values of all types of fields', async () => {
  const { onSubmit, opened, press, readModal } = await show({ membershipAddress });
  await press('Send');
  // `name` and `home` already have values, `number` and `notes` are optional, and the unknown
  // field is left out although it is marked as required. That leaves four errors.
  for (const name of ['plan', 'reason', 'club', 'terms'])
    screen.getByText(`The ${name} is required`);
  expect(screen.getAllByText(/is required/)).toHaveLength(4);
  expect(onSubmit).not.toHaveBeenCalled();

  // The buttons appear in the order of the fields: first that of `number`, then that of `terms`.
  for (const [index, { title, content: message }] of [info, charges].entries()) {
    await fireEvent.press(screen.getAllByLabelText('More information')[index]!);
    await waitFor(() => expect(opened.at(-1)).toMatchObject({ params: { title, message } }));
  }

  // The leading zeros must survive until the submit, because the field sets `preserveZeros`.
  await fireEvent.changeText(screen.getByLabelText('The number'), '0042');
  await fireEvent.changeText(screen.getByPlaceholderText('Anything else?'), 'No');
  await press('Moving');
  await press('The plan');
  await waitFor(() => expect(opened.at(-1)).toMatchObject({ params: { title: 'The plan' } }));
  // Stands in for a choice in the modal. It changes state outside a press event, so it needs
  // `act`.
  await act(async () => readModal<{ onChange: (value: string) => void }>().onChange('family'));
  screen.getByText('Family');

  await press('The club');
  await waitFor(() =>
    expect(opened.at(-1)).toMatchObject({
      name: Route.AppModal_MembershipAddressInput,
      params: membershipAddress,
    }),
  );
  // Differs from `elm`, so that mixing up the two address fields would show in the submitted
  // values.
  const club = { ...elm, street: '1 Lake St' };
  await act(async () =>
    readModal<{ submitAddress: (place: typeof elm) => void }>().submitAddress(club),
  );
  screen.getByText('1 Lake St\nRacine, WI 53401');

  const box = screen.getByLabelText('The terms I may be charged.');
  within(box).getByText('Important');
  await fireEvent.press(box);
  expect(box).toBeChecked();
  // Checked before the second submit: the errors must vanish when the values change, not when the
  // form is sent again.
  expect(screen.queryByText(/is required/)).toBeNull();
  await press('Send');
  await waitFor(() => expect(onSubmit).toHaveBeenCalledTimes(1));
  // Compares the whole argument list, so an extra argument or a key for the unknown field would
  // fail the test.
  expect(onSubmit.mock.calls[0]).toEqual([
    {
      name: 'Ann',
      number: '0042',
      notes: 'No',
      plan: 'family',
      reason: 'moving',
      home: elm,
      club,
      terms: true,
    },
  ]);
});

test('Android’s autofill ignores a password field for an account at another company', async () => {
  // The form props are written by hand, because this test needs just the rendered input and no
  // form state.
  const TheField = () => (
    <DynamicFormInputs
      inputs={[field('password', 'FieldPasswordConfig')]}
      formProps={{ password: { value: '', onChange: () => {} } } as never}
      inputProps={{}}
    />
  );
  await renderScreen(TheField, { route: Route.CancelSubscription_Form });
  // `TheInput` uses "off" only where `Platform.OS` is "android", so this test must run with the
  // Android platform.
  expect(screen.getByLabelText('The password').props.autoComplete).toBe('off');
});

test('a checkbox in the card layout shows its description, its information and its error', async () => {
  // The membership props have nothing to do with the card, but `fields` includes `club`, and
  // `TheInput` throws without them.
  const { opened, press } = await show({
    membershipAddress,
    checkbox: { useCardInsteadOfCheckboxInput: true },
  });
  await press('Send');
  screen.getByText('The terms is required');
  screen.getByText('I may be charged.');
  await press('Important');
  // The array pattern also checks the length: exactly one screen was opened.
  await waitFor(() => expect(opened).toMatchObject([{ params: { title: 'Charges' } }]));
  // If the press on "Important" had ticked the box too, this press would untick it and the last
  // check would fail.
  await press('The terms');
  expect(screen.queryByText('The terms is required')).toBeNull();
  expect(screen.getByRole('checkbox')).toBeChecked();
});
