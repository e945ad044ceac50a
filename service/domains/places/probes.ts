/*
 * Lists example requests for the place routes: a search and a lookup by id for both addresses and
 * businesses.
 */
import type { Probes } from '../../domain.ts';

const PATH = '/client-api/api/place-autocomplete';

export default {
  addresses: () => ({
    [`${PATH}/autocomplete/json?input=elm`]: {},
    [`${PATH}/autocomplete/json?input=a&types=establishment`]: {},
    [`${PATH}/details/json?place_id=place_2150_53726`]: {},
    [`${PATH}/details/json?place_id=place_12_53703`]: {},
  }),
} satisfies Probes;
