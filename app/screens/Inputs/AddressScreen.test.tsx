/*
 * Checks when the address screen lets an address be saved, and how it asks for the missing parts.
 * Both tests work through the visible fields and buttons, with navigation and the place search
 * mocked.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { AddressScreen } from './AddressScreen';

jest.mock('~/navigation/helpers/closeAppModal', () => ({ closeAppModal: async () => {} }));
// No places are found, so the typed street is the only one there is to keep.
jest.mock('~/components/address/places', () => ({ findPlaces: async () => [] }));

const address = {
  street: '12 Elm St',
  aptNo: '4B',
  city: 'Springfield',
  state: 'IL',
  zip: '62701',
};
const save = () => userEvent.press(screen.getByText('Save'));

test('only a changed, complete address can be saved, with the street that was typed', async () => {
  const onChange = jest.fn();
  const onBlur = jest.fn();
  await render(
    <AddressScreen
      value={address}
      onChange={onChange}
      onBlur={onBlur}
      setNavigationOptions={() => {}}
    />,
  );
  // Nothing has changed yet, so this press must not save. The check for it comes after the second
  // press and covers both.
  await save();
  const apartment = screen.getByDisplayValue('4B');
  await fireEvent.changeText(apartment, '');
  // The address is now changed but has no zip, which must block saving too.
  await fireEvent.changeText(screen.getByDisplayValue('62701'), '');
  await save();
  expect(onChange).not.toHaveBeenCalled();

  // The field is empty by now, so it is found by its placeholder and no longer by its value.
  await fireEvent.changeText(screen.getByPlaceholderText('00000'), '62702');
  await save();
  // The apartment is saved as an empty string: unlike the zip, it may be left blank.
  expect(onChange).toHaveBeenCalledWith({ ...address, aptNo: '', zip: '62702' });
  expect(onBlur).toHaveBeenCalled();

  await fireEvent.changeText(screen.getByDisplayValue(address.street), '9 Oak Rd');
  await save();
  expect(onChange).toHaveBeenLastCalledWith(expect.objectContaining({ street: '9 Oak Rd' }));
});

test('keeping the typed street asks for the other parts, each until it is there', async () => {
  await render(<AddressScreen onChange={() => {}} setNavigationOptions={() => {}} />);
  await fireEvent.changeText(screen.getByPlaceholderText('Start typing address'), '9 Oak Rd');
  await userEvent.press(screen.getByLabelText('Add option'));
  // City, state and zip are missing, which makes three; filling in the zip leaves two.
  expect(screen.getAllByText('Required')).toHaveLength(3);
  await fireEvent.changeText(screen.getByPlaceholderText('00000'), '62701');
  expect(screen.getAllByText('Required')).toHaveLength(2);
});
