/*
 * Answers two GET routes over the made-up places: one suggests places for typed text, the other
 * returns one place by its id. The `place_id` of a suggestion is what the details route expects
 * back. Both refuse a request without a user before they read the query.
 */
import type { Answer, RestRequest, Route } from '../../service.ts';
import { PLACES, searchPlaces, type Place } from './places.ts';

/**
 * A business shows its name first and its street in the second line, as in '400 State Street,
 * Madison, WI, USA'. An address has its street first, so the second line starts at the city.
 */
const toPrediction = ({ id, name, number, street, city, state }: Place) => ({
  place_id: id,
  structured_formatting: {
    main_text: name ?? `${number} ${street}`,
    secondary_text: `${name ? `${number} ${street}, ` : ''}${city}, ${state}, USA`,
  },
});

const component = (type: string, long: string, short = long) => ({
  long_name: long,
  short_name: short,
  types: [type],
});

const toDetails = ({ name, phone, number, street, city, state, zip }: Place) => ({
  name: name ?? `${number} ${street}`,
  formatted_phone_number: phone,
  address_components: [
    component('street_number', number),
    component('route', street),
    component('locality', city),
    component('administrative_area_level_1', state),
    component('postal_code', zip),
    component('country', 'United States', 'US'),
  ],
});

function autocomplete(query: URLSearchParams): Answer {
  const found = searchPlaces(query.get('input') ?? '', query.get('types') === 'establishment');
  return { json: { predictions: found.map(toPrediction) } };
}

function details(query: URLSearchParams): Answer {
  // A missing `place_id` reads as null, which equals no id, so it also ends in the 404.
  const place = PLACES.find(({ id }) => id === query.get('place_id'));
  return place
    ? { json: { result: toDetails(place) } }
    : { status: 404, json: { status: 'NOT_FOUND' } };
}

/**
 * The function names become part of the paths, so renaming a function changes its public path.
 */
const routes = Object.entries({ autocomplete, details }).map(([name, answer]): Route => ({
  method: 'GET',
  path: `/client-api/api/place-autocomplete/${name}/json`,
  handler: ({ identity, query }: RestRequest) =>
    identity.userId ? answer(query) : { status: 401, json: { status: 'REQUEST_DENIED' } },
}));

export default routes;
