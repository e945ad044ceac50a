import { logger } from '~/utilities/logger/logger';
import { ssoEventEmitter, type SsoEvent } from './ssoEventEmitter';
import type { SsoTokens } from './SsoTokens';

const FAILURES: ReadonlySet<SsoEvent['event']> = new Set([
  'Tokens Invalid',
  'Refresh Token Unknown Error',
  'Refresh TokenParseError',
  'Keychain Write Failure',
  'Local Storage Write Failure',
  'Keychain Read Failure',
  'Local Storage Read Failure',
  'Lock Error',
]);

const describeTokens = (tokens: SsoTokens | null | undefined) =>
  tokens && { expiresAt: tokens.expiresAt, originalTokenIssuedAt: tokens.originalTokenIssuedAt };

/**
 * Returns only those fields of an event that may be logged. They are listed one by one, so that a
 * new field can't reveal a token.
 */
function describe(event: SsoEvent): Record<string, unknown> {
  const fields = event as Partial<Record<string, unknown>>;
  const error = fields['error'];
  const tokens = fields['tokens'] ?? fields['newTokens'] ?? fields['cachedTokens'];
  return {
    tokens: describeTokens(tokens as SsoTokens | null | undefined),
    from: fields['from'],
    operationName: fields['operationName'],
    kind: fields['kind'],
    step: fields['step'],
    sleepCount: fields['sleepCount'],
    error: error instanceof Error ? error.name : error,
  };
}

let remove: (() => void) | undefined;

export const ssoEventListeners = {
  /** Only the first call has an effect. */
  initialize(): void {
    remove ??= ssoEventEmitter.addListener((event) => {
      const log = FAILURES.has(event.event) ? logger.warn : logger.info;
      log(`Single sign-on: ${event.event}`, describe(event));
    });
  },
};
