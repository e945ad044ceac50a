/*
 * Sends one failed sign-in step to both analytics and the log, with the same properties.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { logger } from '~/utilities/logger/logger';

interface Extra {
  auth0?: true;
}

/**
 * Accepts any thrown value, including null, and ignores properties that are not strings.
 */
const textOf = (error: unknown, name: string): string | undefined => {
  const value = (error as Record<string, unknown> | null | undefined)?.[name];
  return typeof value === 'string' ? value : undefined;
};

/**
 * Prefers `error` to `message`. For example, `new Error('invalid_grant')` gives `invalid_grant`
 * with the description `N/A`.
 */
export function reportCallbackError(error: unknown, codePath: string, extra: Extra = {}): void {
  const properties = {
    parsed: textOf(error, 'error') ?? textOf(error, 'message') ?? 'N/A',
    parsed_description: textOf(error, 'errorDescription') ?? 'N/A',
    codePath,
    ...extra,
  };
  trackEvent('Authentication Velmor Login Callback Error Auth0', properties);
  logger.error('Velmor accounts OAuth webview callback failure Auth0', properties);
}
