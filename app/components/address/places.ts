import { z } from 'zod';
import { placeAutocomplete } from './placeAutocomplete';

const predictionSchema = z.object({
  place_id: z.string(),
  structured_formatting: z.object({
    main_text: z.string(),
    secondary_text: z.string().optional(),
  }),
});

const searchSchema = z.object({ predictions: z.array(predictionSchema) });

export type PlacePrediction = z.infer<typeof predictionSchema>;

/** The key is the API's own business; the search refuses to run without one. */
const SHARED = { language: 'en', key: 'PLACEHOLDER' };

async function request(path: string, query: Record<string, string>): Promise<unknown> {
  const search = Object.entries({ ...query, ...SHARED })
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&');
  const response = await placeAutocomplete(`${path}/json?${search}`);
  if (!response.ok) throw new Error(`The place search answered ${response.status}`);
  return response.json();
}

export async function findPlaces(input: string, types: string): Promise<PlacePrediction[]> {
  return searchSchema.parse(await request('autocomplete', { input, types })).predictions;
}

export const getPlaceDetails = (placeId: string): Promise<unknown> =>
  request('details', { place_id: placeId });
