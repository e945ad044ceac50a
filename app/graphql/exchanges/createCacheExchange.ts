import type { Exchange } from '@urql/core';
import { cacheExchange } from '@urql/exchange-graphcache';
import { createCacheExchangeOpts } from '../cache/createCacheExchangeOpts';
import { mutationAnswersExchange } from './mutationAnswersExchange';
import { parkedQueriesExchange } from './parkedQueriesExchange';

/** The normalized cache of one client. */
export const createCacheExchange = (isScrambled: boolean): Exchange =>
  parkedQueriesExchange(
    mutationAnswersExchange(cacheExchange(createCacheExchangeOpts(isScrambled))),
  );
