import type { UpdateResolver } from '@urql/exchange-graphcache';
import { createLookupTable } from './createLookupTable';
import { getUpdaterForMutation } from './getUpdaterForMutation';
import { invalidate, type InvalidationGroup } from './invalidate';

const markStaleUpdater: UpdateResolver = (_result, { groups }, cache) =>
  invalidate(cache, ...(groups as InvalidationGroup[]));

/** Every mutation has an updater, also those that no list edit or group is known for. */
export const mutationUpdateConfig: Record<string, UpdateResolver> = createLookupTable((name) =>
  name === 'markStale' ? markStaleUpdater : getUpdaterForMutation(name),
);
