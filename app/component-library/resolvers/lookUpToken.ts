import { logger } from '~/utilities/logger/logger';

/** A token's value. One that the table lacks is logged, and answered with the fallback. */
export function lookUpToken<Value>(
  table: Readonly<Record<string, unknown>> | undefined,
  token: string,
  fallback: Value,
): Value {
  if (table && Object.hasOwn(table, token)) return table[token] as Value;
  logger.error('Unknown design token', { token });
  return fallback;
}
