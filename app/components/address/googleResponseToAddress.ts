import { array, object, optional, string } from 'zod/mini';
import type { AddressValue } from './AddressValue';

const schema = object({
  result: object({
    name: optional(string()),
    formatted_phone_number: optional(string()),
    address_components: array(
      object({ long_name: string(), short_name: string(), types: array(string()) }),
    ),
  }),
});

// The parts of a place that can be its city, in order of preference. Some places have no
// `locality`.
const CITY = ['locality', 'postal_town', 'sublocality_level_1', 'administrative_area_level_3'];

/** Converts the details of a place, as the place search returns them, to an address. */
export function googleResponseToAddress(response: unknown): AddressValue {
  const { name, formatted_phone_number, address_components } = schema.parse(response).result;
  const find = (type: string) => address_components.find(({ types }) => types.includes(type));

  const streetNumber = find('street_number')?.long_name;
  const route = find('route')?.long_name;
  const country = find('country');
  const address: AddressValue = {
    placeName: name,
    phoneNumber: formatted_phone_number,
    streetNumber,
    route,
    street: [streetNumber, route].filter(Boolean).join(' ') || undefined,
    aptNo: find('subpremise')?.long_name,
    city: CITY.map(find).find(Boolean)?.long_name,
    state: find('administrative_area_level_1')?.short_name,
    zip: find('postal_code')?.long_name,
    country: country?.long_name,
    countryCode: country?.short_name,
  };
  return Object.fromEntries(Object.entries(address).filter(([, value]) => value !== undefined));
}
