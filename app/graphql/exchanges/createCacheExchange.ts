import type { Exchange } from '@urql/core';
import { cacheExchange } from '@urql/exchange-graphcache';
import { createCacheExchangeOpts } from '../cache/createCacheExchangeOpts';
import { mutationAnswersExchange } from './mutationAnswersExchange';
import { parkedQueriesExchange } from './parkedQueriesExchange';

/**
 * Creates the normalized cache, inside two exchanges that correct how it treats mutations and
 * waiting queries.
 */
export const createCacheExchange = (isScrambled: boolean): Exchange =>
  parkedQueriesExchange(
    mutationAnswersExchange(cacheExchange(createCacheExchangeOpts(isScrambled))),
  );
