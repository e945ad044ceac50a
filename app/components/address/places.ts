/*
 * Sends place queries through `placeAutocomplete`, validating predictions here but handing details
 * on as `unknown` for the caller to check.
 */
import { array, object, optional, string, type infer as Infer } from 'zod/mini';
import { placeAutocomplete } from './placeAutocomplete';

const predictionSchema = object({
  place_id: string(),
  structured_formatting: object({
    main_text: string(),
    secondary_text: optional(string()),
  }),
});

const searchSchema = object({ predictions: array(predictionSchema) });

export type PlacePrediction = Infer<typeof predictionSchema>;

/** The parameters of all requests. `key` can be any text, because the API ignores it. */
const SHARED = { language: 'en', key: 'PLACEHOLDER' };

async function request(path: string, query: Record<string, string>): Promise<unknown> {
  // `SHARED` comes last, so it wins over a query entry of the same name. Values are encoded, names
  // are not: `1 Main St` becomes `input=1%20Main%20St`.
  const search = Object.entries({ ...query, ...SHARED })
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&');
  const response = await placeAutocomplete(`${path}/json?${search}`);
  // An error status throws before the body is read, so callers get a rejection with the status.
  if (!response.ok) throw new Error(`The place search answered ${response.status}`);
  return response.json();
}

export async function findPlaces(input: string, types: string): Promise<PlacePrediction[]> {
  return searchSchema.parse(await request('autocomplete', { input, types })).predictions;
}

export const getPlaceDetails = (placeId: string): Promise<unknown> =>
  request('details', { place_id: placeId });
