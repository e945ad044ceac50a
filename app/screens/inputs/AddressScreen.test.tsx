/*
 * Tests the two address screens through what a user types and taps, and checks what their
 * callbacks receive. Place lookups, alerts and the closing of the modal are mocked, while the
 * forms themselves are real. A suggested place takes two lookups: findPlaces lists suggestions for
 * the typed text, and getPlaceDetails then returns the address parts of the chosen one.
 */
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { findPlaces, getPlaceDetails } from '~/components/address/places';
import { MembershipAddressScreen } from '../membershipAddress/MembershipAddressScreen';
import { AddressScreen } from './AddressScreen';

jest.mock('~/navigation/helpers/closeAppModal', () => ({ closeAppModal: async () => {} }));
// By default there are no suggestions, so typed text stays as it is. Tests that need suggestions
// set their own results.
jest.mock('~/components/address/places', () => ({
  findPlaces: jest.fn(async () => []),
  getPlaceDetails: jest.fn(),
}));
jest.mock('~/navigation/helpers/showAlert', () => ({ showAlert: jest.fn() }));

const address = {
  street: '12 Elm St',
  aptNo: '4B',
  city: 'Springfield',
  state: 'IL',
  zip: '62701',
};
const save = () => userEvent.press(screen.getByText('Save'));

test('an address can be saved only if it is complete and has changed', async () => {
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
  // Nothing has changed yet, so this press must have no effect.
  await save();
  expect(onChange).not.toHaveBeenCalled();
  const apartment = screen.getByDisplayValue('4B');
  await fireEvent.changeText(apartment, '5C');
  await save();
  // Comparing the whole list of calls also proves that the address was reported just once.
  expect(onChange.mock.calls).toEqual([[{ ...address, aptNo: '5C' }]]);
  onChange.mockClear();
  // The address now differs from the saved one, so only the missing ZIP code can prevent saving.
  await fireEvent.changeText(apartment, '');
  await fireEvent.changeText(screen.getByDisplayValue('62701'), '');
  await save();
  expect(onChange).not.toHaveBeenCalled();

  await fireEvent.changeText(screen.getByPlaceholderText('00000'), '62702');
  await save();
  // An empty apartment is accepted, unlike an empty ZIP code.
  expect(onChange).toHaveBeenCalledWith({ ...address, aptNo: '', zip: '62702' });
  expect(onBlur).toHaveBeenCalled();

  // The value prop is still the original address, because the test never passes the saved one
  // back. Changes are therefore still compared with the original.
  await fireEvent.changeText(screen.getByDisplayValue(address.street), '9 Oak Rd');
  await save();
  expect(onChange).toHaveBeenLastCalledWith(expect.objectContaining({ street: '9 Oak Rd' }));
});

test('if the user types only a street, the address form marks the missing fields as required', async () => {
  await render(<AddressScreen onChange={() => {}} setNavigationOptions={() => {}} />);
  await fireEvent.changeText(screen.getByPlaceholderText('Start typing address'), '9 Oak Rd');
  await userEvent.press(screen.getByLabelText('Add option'));
  // The three fields are city, state and ZIP code. The apartment is optional and gets no mark.
  expect(screen.getAllByText('Required')).toHaveLength(3);
  await fireEvent.changeText(screen.getByPlaceholderText('00000'), '62701');
  expect(screen.getAllByText('Required')).toHaveLength(2);
});

test('choosing a suggested street fills in the whole address, or only the typed street after an error', async () => {
  const oak = { place_id: 'oak', structured_formatting: { main_text: '9 Oak Road' } };
  jest.mocked(findPlaces).mockResolvedValue([oak]);
  // Holds the resolve function of each details request in the order of the calls, so the test
  // decides when a lookup ends: answers[0] belongs to the first choice and answers[1] to the
  // second.
  const answers: ((details: unknown) => void)[] = [];
  jest
    .mocked(getPlaceDetails)
    .mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const onChange = jest.fn();
  await render(
    <AddressScreen value={address} onChange={onChange} setNavigationOptions={() => {}} />,
  );
  const choose = async (typed: string) => {
    await fireEvent.changeText(screen.getByPlaceholderText('Start typing address'), typed);
    await userEvent.press(await screen.findByText('9 Oak Road'));
  };

  await choose('9 Oak');
  // The details are still on their way, so saving now must not report a half-filled address.
  await save();
  expect(onChange).not.toHaveBeenCalled();
  // This answer has no address parts. The form then keeps the typed "9 Oak" rather than the
  // suggested "9 Oak Road", and the other fields stay as they were.
  await act(async () => answers[0]!('no address'));
  await save();
  expect(onChange).toHaveBeenLastCalledWith({ ...address, street: '9 Oak' });

  await choose('9 Oak R');
  const part = (type: string, name: string) => ({
    long_name: name,
    short_name: name,
    types: [type],
  });
  // The number and the route arrive as separate parts and are expected back as one street, "9 Oak
  // Road".
  const address_components = [
    part('street_number', '9'),
    part('route', 'Oak Road'),
    part('locality', 'Duluth'),
    part('administrative_area_level_1', 'MN'),
    part('postal_code', '55802'),
  ];
  await act(async () => answers[1]!({ result: { address_components } }));
  await save();
  // The details contain no apartment, so the 4B from before stays.
  expect(onChange).toHaveBeenLastCalledWith({
    street: '9 Oak Road',
    aptNo: '4B',
    city: 'Duluth',
    state: 'MN',
    zip: '55802',
  });
});

test('a user who cancels a membership can choose only a location of the same company', async () => {
  const place = (place_id: string, main_text: string) => ({
    place_id,
    structured_formatting: { main_text },
  });
  jest.mocked(findPlaces).mockResolvedValue([place('1', '1 Lake St'), place('2', '2 Lake St')]);
  // The name in the details decides whether a location is accepted. "ORANGE GYM" must match the
  // service name "Orange Gym", so the comparison has to ignore case.
  jest.mocked(getPlaceDetails).mockImplementation(async (id) => ({
    result: {
      name: id === '1' ? 'Lake Cinema' : 'ORANGE GYM',
      address_components: [
        { long_name: `${id} Lake St`, short_name: `${id} Lake St`, types: ['route'] },
      ],
    },
  }));
  const submitAddress = jest.fn();
  const [giveUp, close] = [jest.fn(), jest.fn()];
  await render(
    <MembershipAddressScreen
      serviceName="Orange Gym"
      ids={{ subscriptionId: 7 }}
      submitAddress={submitAddress}
      navigateToCancelSubscriptionNotCancellable={giveUp}
      onRequestClose={close}
    />,
  );
  const choose = async (text: string) => {
    await fireEvent.changeText(screen.getByPlaceholderText('City/State'), 'Duluth');
    await userEvent.press(await screen.findByText(text));
  };
  await choose('1 Lake St');
  expect(await screen.findByText('Location must be an Orange Gym')).toBeTruthy();
  expect(submitAddress).not.toHaveBeenCalled();
  // The search text joins the service name and the typed city, so the user types only the place.
  expect(findPlaces).toHaveBeenLastCalledWith('Orange Gym near Duluth', 'establishment');
  await choose('2 Lake St');
  expect(submitAddress).toHaveBeenCalledWith(expect.objectContaining({ street: '2 Lake St' }));
  // A valid choice also removes the error left by the wrong one.
  expect(screen.queryByText(/^Location must be/)).toBeNull();
  // Submitting an address does not close the screen by itself. Only giving up does, as the last
  // lines check.
  expect(close).not.toHaveBeenCalled();
  await userEvent.press(screen.getByText('I don’t see my location'));
  expect(giveUp).toHaveBeenCalledWith({
    type: 'unsupportedSubscriptionOrService',
    subscriptionId: 7,
  });
  expect(close).toHaveBeenCalledTimes(1);
});
