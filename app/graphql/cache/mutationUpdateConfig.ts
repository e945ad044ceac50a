import type { UpdateResolver } from '@urql/exchange-graphcache';
import { createLookupTable } from './createLookupTable';
import { getUpdaterForMutation } from './getUpdaterForMutation';

/** Every mutation has an updater, also those that no list edit or group is known for. */
export const mutationUpdateConfig: Record<string, UpdateResolver> =
  createLookupTable(getUpdaterForMutation);
