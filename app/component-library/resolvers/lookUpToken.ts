import { logger } from '~/utilities/logger/logger';

/**
 * Returns the value of a token. If the table does not contain the token, logs an error and returns
 * the fallback.
 */
export function lookUpToken<Value>(
  table: Readonly<Record<string, unknown>> | undefined,
  token: string,
  fallback: Value,
): Value {
  if (table && Object.hasOwn(table, token)) return table[token] as Value;
  logger.error('Unknown design token', { token });
  return fallback;
}
