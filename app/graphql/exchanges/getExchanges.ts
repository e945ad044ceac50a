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
 * Returns the exchanges that an operation passes on its way to the service. The response passes
 * them in reverse. The order matters:
 * - `sessionExchange` appears twice, because the session may end while a request waits for its
 *   token.
 * - `onCompletedExchange` comes before the retries, so that it handles only the last error.
 * - `scrambledMutationBlockerExchange` comes after `localAnswerExchange`, because demo mode allows
 *   mutations that only change the cache.
 * - `featureFlagExchange` comes after the cache, so that it reads only new responses.
 * - `headersExchange` comes after the retries, so that each try gets the current token.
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
