import type { Exchange } from '@urql/core';
import { createCacheExchange } from './createCacheExchange';
import { dedupExchange } from './dedupExchange';
import { featureFlagExchange } from './featureFlagExchange';
import { headersExchange } from './headersExchange';
import { lastChoiceExchange } from './lastChoiceExchange';
import { localAnswerExchange } from './localAnswerExchange';
import { networkRetryExchange } from './networkRetryExchange';
import { onCompletedExchange } from './onCompletedExchange';
import { persistedQueryExchange } from './persistedQueryExchange';
import { refusalExchange } from './refusalExchange';
import { requestPolicyExchange } from './requestPolicyExchange';
import { scrambledMutationBlockerExchange } from './scrambledMutationBlockerExchange';
import { secureMutationUrlExchange } from './secureMutationUrlExchange';
import { sessionExchange } from './sessionExchange';
import { timedFetchExchange } from './timedFetchExchange';

const CACHE_TTL_MS = 3_600_000;

/**
 * The way of every operation to the network, and of its answer back. The order matters: failures
 * are judged after the retries, with the headers that were really sent; each try takes the token of
 * its own moment; what demo mode blocks never meets anything below it; and the flags come from fresh
 * answers, not from the cache. The session may end while a token is awaited, with the request on its
 * way, or by an answer itself.
 */
export const getExchanges = (isScrambled: boolean): Exchange[] => [
  sessionExchange,
  dedupExchange,
  requestPolicyExchange({ ttl: CACHE_TTL_MS }),
  createCacheExchange(isScrambled),
  localAnswerExchange,
  onCompletedExchange,
  ...(isScrambled ? [scrambledMutationBlockerExchange] : []),
  featureFlagExchange,
  lastChoiceExchange,
  secureMutationUrlExchange,
  networkRetryExchange,
  headersExchange,
  refusalExchange,
  sessionExchange,
  persistedQueryExchange,
  timedFetchExchange,
];
