import type { CombinedError } from '@urql/core';
import { retryExchange } from '@urql/exchange-retry';
import { isInMaintenanceMode } from '~/api/isInMaintenanceMode';

/** The service has refused the request or is closed: asking again would only delay the answer. */
function isFinal({ response }: CombinedError): boolean {
  const { status = 0 } = (response ?? {}) as { status?: number };
  return (status >= 400 && status < 500) || isInMaintenanceMode(response);
}

/**
 * Asks again after a network failure. A mutation whose answer was lost may have been carried out,
 * so it is never sent again: that would pay or save twice.
 */
export const networkRetryExchange = retryExchange({
  initialDelayMs: 1000,
  maxDelayMs: 5000,
  randomDelay: true,
  maxNumberAttempts: 3,
  retryIf: (error, operation) =>
    operation.kind === 'query' && !!error.networkError && !isFinal(error),
});
