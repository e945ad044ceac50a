import { retryExchange } from '@urql/exchange-retry';

/**
 * Asks again after a network failure. A mutation whose answer was lost may have been carried out,
 * so it is never sent again: that would pay or save twice.
 */
export const networkRetryExchange = retryExchange({
  initialDelayMs: 1000,
  maxDelayMs: 5000,
  randomDelay: true,
  maxNumberAttempts: 3,
  retryIf: (error, operation) => operation.kind === 'query' && !!error.networkError,
});
