/*
 * Tests the address field in two ways: rendered, for its text and the screen it opens, and without
 * rendering, for the validation from `config`.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { openModal } from '~/navigation/helpers/openModal';
import { AddressInput } from './AddressInput';

// Replaces navigation, so a press only records the route and its parameters.
jest.mock('~/navigation/helpers/openModal', () => ({ openModal: jest.fn() }));

/**
 * The zip has four digits, which the validation test below relies on for its error.
 */
const address = { street: '12 Elm St', aptNo: '4B', city: 'Springfield', state: 'IL', zip: '6270' };

test('an address field shows its address on two lines, and opens the address screen when pressed', async () => {
  const formProps = { value: address, onChange: () => {} };
  await render(<AddressInput label="Address" title="Your address" formProps={formProps} />);
  expect(screen.getByText('12 Elm St, 4B\nSpringfield, IL 6270')).toBeTruthy();
  await userEvent.press(screen.getByLabelText('Address'));
  // The title is undefined although one was passed, because the field already contains an address.
  expect(openModal).toHaveBeenCalledWith(
    'AppModal_AddressInput',
    expect.objectContaining({ value: address, title: undefined }),
  );
});

test.each([
  [undefined, 'Required'],
  [address, 'Please enter a 5 digit zip code'],
  [{ ...address, zip: '62701' }, null],
])('for the address %j, the error message is %j', (value, message) => {
  const { validate } = AddressInput.config({
    required: 'Required',
    require5DigitZip: 'Please enter a 5 digit zip code',
  });
  expect(validate(value, value)).toBe(message);
});
