import type { CacheExchangeOpts } from '@urql/exchange-graphcache';
import { createLookupTable } from './createLookupTable';
import { getLogger } from './getLogger';
import { getObjectKeyConfig } from './getObjectKeyConfig';
import { getPossibleTypesConfig } from './getPossibleTypesConfig';
import { mutationUpdateConfig } from './mutationUpdateConfig';
import { getOptimisticMutationConfig } from './optimistic/getOptimisticMutationConfig';
import { resolversConfig } from './resolversConfig';
import { MUTATION_ROOT, QUERY_ROOT, SUBSCRIPTION_ROOT } from './rootTypes';

/** What the normalized cache of one client has to know of this API. */
export const createCacheExchangeOpts = (isScrambled: boolean): CacheExchangeOpts => ({
  keys: getObjectKeyConfig(),
  // Their code is run by the first change, not by the start of the app.
  optimistic: createLookupTable((name) => getOptimisticMutationConfig()[name]),
  updates: { [MUTATION_ROOT]: mutationUpdateConfig },
  resolvers: resolversConfig(isScrambled),
  possibleTypes: getPossibleTypesConfig(),
  logger: getLogger(),
  // The names of the roots alone: a whole schema would turn missing fields into nulls.
  schema: {
    __schema: {
      queryType: { name: QUERY_ROOT },
      mutationType: { name: MUTATION_ROOT },
      subscriptionType: { name: SUBSCRIPTION_ROOT },
    },
  },
});
