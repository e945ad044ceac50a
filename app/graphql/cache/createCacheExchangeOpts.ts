import type { CacheExchangeOpts } from '@urql/exchange-graphcache';
import { createLookupTable } from './createLookupTable';
import { getLogger } from './getLogger';
import { getObjectKeyConfig } from './getObjectKeyConfig';
import { getPossibleTypesConfig } from './getPossibleTypesConfig';
import { mutationUpdateConfig } from './mutationUpdateConfig';
import { getOptimisticMutationConfig } from './optimistic/getOptimisticMutationConfig';
import { resolversConfig } from './resolversConfig';
import { MUTATION_ROOT, QUERY_ROOT, SUBSCRIPTION_ROOT } from './rootTypes';

/**
 * Returns the settings of the normalized cache. `isScrambled` means demo mode, which replaces the
 * user's names and amounts.
 */
export const createCacheExchangeOpts = (isScrambled: boolean): CacheExchangeOpts => ({
  keys: getObjectKeyConfig(),
  // Looks up each mutation on first use, so that the app starts without loading the code for
  // optimistic results.
  optimistic: createLookupTable((name) => getOptimisticMutationConfig()[name]),
  updates: { [MUTATION_ROOT]: mutationUpdateConfig },
  resolvers: resolversConfig(isScrambled),
  possibleTypes: getPossibleTypesConfig(),
  logger: getLogger(),
  // Contains only the root types. With the full schema of the API, the cache would return null for
  // optional fields that it has not loaded yet.
  schema: {
    __schema: {
      queryType: { name: QUERY_ROOT },
      mutationType: { name: MUTATION_ROOT },
      subscriptionType: { name: SUBSCRIPTION_ROOT },
    },
  },
});
