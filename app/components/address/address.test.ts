/*
 * Checks the address helpers with fixed input and runs `useGooglePlaces` against a mocked
 * `placeAutocomplete`. The hook's tests hold back each response until they release it, so they can
 * type while a request is pending or answer searches in the wrong order.
 */
import { act, renderHook } from '@testing-library/react-native';
import { addressFormConfig } from './addressFormConfig';
import { googleResponseToAddress } from './googleResponseToAddress';
import { mergeAddress } from './mergeAddress';
import { placeAutocomplete } from './placeAutocomplete';
import { stateOptions } from './stateOptions';
import { useGooglePlaces } from './useGooglePlaces';

// Jest hoists this call above the imports, so the hook gets the mock too. The mock returns
// undefined until a test sets its behavior.
jest.mock('./placeAutocomplete', () => ({ placeAutocomplete: jest.fn() }));

const home = { street: '12 Elm St', city: 'Springfield', state: 'IL', zip: '62701', country: 'US' };

// The apartment follows the first comma-separated piece of the street, so "A, B" becomes "A Apt
// $&, B, ". It is left out if there is no street. `$&` has a special meaning in the replacement
// text of `String.replace`, so these rows require that it is inserted literally.
test.each([
  [{ ...home, aptNo: '4B' }, '12 Elm St Apt 4B, Springfield, IL 62701, US'],
  [home, '12 Elm St, Springfield, IL 62701, US'],
  [{ street: '12 Elm St' }, '12 Elm St, '],
  [{ state: 'IL', aptNo: '$&' }, 'IL '],
  [{ street: 'A, B', aptNo: '$&' }, 'A Apt $&, B, '],
])('the address %j is written as "%s" on one line', (address, full) => {
  expect(mergeAddress({}, address).full).toBe(full);
});

test('updating an address clears the parts that are set to an empty text, and keeps all others', () => {
  // The two kinds of "no value" differ: the empty city replaces "Springfield", but the undefined
  // zip leaves "62701" in place.
  const merged = mergeAddress({ ...home, aptNo: '4B' }, { city: '', zip: undefined });
  expect(merged).toMatchObject({ city: '', zip: '62701', aptNo: '4B' });
});

test('required parts of an address cannot be blank', () => {
  const { address_line_1, address_line_2, city, zip } = addressFormConfig();
  // Two spaces are not an empty text. Only the `trim` in `textField` turns them into the
  // "Required" error.
  expect([address_line_1, city, zip].map((field) => field.validate('  ', '  '))).toEqual(
    Array(3).fill('Required'),
  );
  // This field has no `required` message, so the same spaces are accepted.
  expect(address_line_2.validate('  ', '  ')).toBeNull();
});

test('the list of states includes the regions of the armed forces only on request', () => {
  const plain = stateOptions({ includeAPOFPO: false });
  const all = stateOptions({ includeAPOFPO: true });
  expect([plain.length, all.length]).toEqual([51, 54]);
  // The three regions account for the difference between 51 and 54. They stand between AR and CA
  // instead of at the end of the list.
  expect(all.slice(3, 8).map(({ value }) => value)).toEqual(['AR', 'AA', 'AE', 'AP', 'CA']);
});

/**
 * The short name defaults to the long one, so only the state below has a separate code. The second
 * type ensures that parts are recognized even if they have several types.
 */
const part = (type: string, long_name: string, short_name = long_name) => ({
  long_name,
  short_name,
  types: [type, 'political'],
});
const address_components = [
  part('route', 'Elm Street'),
  part('street_number', '12'),
  part('administrative_area_level_1', 'Illinois', 'IL'),
];

test('an apartment number typed while an address suggestion loads becomes part of the address', async () => {
  const { promise, resolve } = Promise.withResolvers<Response>();
  jest.mocked(placeAutocomplete).mockReturnValue(promise);
  const onAddressChosen = jest.fn();
  const { result } = await renderHook(() => useGooglePlaces({ onAddressChosen }));
  // Not awaited yet, because the request stays pending until `resolve` is called below. Awaiting
  // it here would block the test.
  const chosen = result.current.handleResultChosen({
    place_id: 'elm',
    structured_formatting: { main_text: '12 Elm Street' },
  });
  await act(async () => result.current.handleFieldChange.aptNo('4B'));
  await act(async () => {
    // The response contains no apartment, so "4B" in the result can only come from the typing.
    resolve({ ok: true, json: async () => ({ result: { address_components } }) } as Response);
    await chosen;
  });
  const address = { street: '12 Elm Street', state: 'IL', aptNo: '4B' };
  expect(onAddressChosen).toHaveBeenCalledWith(expect.objectContaining(address));
});

test('address suggestions belong to the latest search, and disappear once the street is cleared', async () => {
  jest.useFakeTimers();
  // Holds one resolver for each search in the order of their start, so `answer(0, …)` belongs to
  // "12 Elm".
  const answers: ((response: Response) => void)[] = [];
  jest
    .mocked(placeAutocomplete)
    .mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const { result } = await renderHook(() => useGooglePlaces({ onAddressChosen: jest.fn() }));
  const type = (street: string) =>
    act(async () => {
      result.current.handleFieldChange.street(street);
      // Moves the fake clock forward, so that the search for this text starts before the next text
      // is typed.
      jest.advanceTimersByTime(500);
    });
  const answer = (search: number, place_id: string) =>
    act(async () => {
      const predictions = [{ place_id, structured_formatting: { main_text: place_id } }];
      answers[search]!({ ok: true, json: async () => ({ predictions }) } as Response);
    });
  const readPlaces = () =>
    result.current.googlePlacesAutocompletePredictions.map(({ place_id }) => place_id);
  await type('12 Elm');
  await type('9 Oak');
  await answer(1, 'oak');
  // The older search answers last and must not replace the newer suggestions.
  await answer(0, 'elm');
  expect(readPlaces()).toEqual(['oak']);
  await type('9 Oak R');
  await type('');
  // This search started before the street was cleared, so its late answer must be dropped.
  await answer(2, 'oak road');
  expect(readPlaces()).toEqual([]);
  jest.useRealTimers();
});

test('an address contains only those parts that the place search returns', () => {
  // The route precedes the number in the input, yet the street reads "12 Elm Street". City and zip
  // are not returned, so they are absent rather than empty.
  expect(googleResponseToAddress({ result: { address_components } })).toEqual({
    streetNumber: '12',
    route: 'Elm Street',
    street: '12 Elm Street',
    state: 'IL',
  });
  // A response without the list of parts is an error, not an empty address.
  expect(() => googleResponseToAddress({ result: {} })).toThrow('address_components');
});
