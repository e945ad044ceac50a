import type { CombinedError } from '@urql/core';
import { retryExchange } from '@urql/exchange-retry';
import { isInMaintenanceMode } from '~/api/isInMaintenanceMode';

/**
 * Whether the service refused the request or is in maintenance. Another try would only delay the
 * error.
 */
function isFinal({ response }: CombinedError): boolean {
  const { status = 0 } = (response ?? {}) as { status?: number };
  return (status >= 400 && status < 500) || isInMaintenanceMode(response);
}

/**
 * Sends queries again after a network failure, but never mutations. If only the response was lost,
 * a second mutation would make the user pay or save twice.
 */
export const networkRetryExchange = retryExchange({
  initialDelayMs: 1000,
  maxDelayMs: 5000,
  randomDelay: true,
  maxNumberAttempts: 3,
  retryIf: (error, operation) =>
    operation.kind === 'query' && !!error.networkError && !isFinal(error),
});
