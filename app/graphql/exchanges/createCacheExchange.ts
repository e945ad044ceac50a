import type { Exchange } from '@urql/core';
import { cacheExchange } from '@urql/exchange-graphcache';
import { createCacheExchangeOpts } from '../cache/createCacheExchangeOpts';
import { mutationAnswersExchange } from './mutationAnswersExchange';
import { parkedQueriesExchange } from './parkedQueriesExchange';

/**
 * Creates the normalized cache, inside two exchanges that make sure that each query and mutation
 * gets its response.
 */
export const createCacheExchange = (isScrambled: boolean): Exchange =>
  parkedQueriesExchange(
    mutationAnswersExchange(cacheExchange(createCacheExchangeOpts(isScrambled))),
  );
