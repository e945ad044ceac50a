import type { UpdateResolver } from '@urql/exchange-graphcache';
import { createLookupTable } from './createLookupTable';
import { getUpdaterForMutation } from './getUpdaterForMutation';
import { invalidate, type InvalidationGroup } from './invalidate';

const markStaleUpdater: UpdateResolver = (_result, { groups }, cache) =>
  invalidate(cache, ...(groups as InvalidationGroup[]));

/** Has an updater for every mutation, because nearly every mutation can change the to-do cards. */
export const mutationUpdateConfig: Record<string, UpdateResolver> = createLookupTable((name) =>
  name === 'markStale' ? markStaleUpdater : getUpdaterForMutation(name),
);
