import { logger } from '~/utilities/logger/logger';

interface Options {
  shouldLog?: boolean;
  logPrefix?: string;
}

/**
 * Rounds the listed fields to whole numbers, because the API rejects fractions of a cent. Missing
 * fields stay missing.
 */
export function ensureIntegerFields<Input extends object>(
  input: Input,
  fields: readonly (keyof Input & string)[],
  { shouldLog = false, logPrefix = 'ensureIntegerFields' }: Options = {},
): Input {
  const corrected = { ...input };
  for (const field of fields) {
    const value = input[field];
    if (typeof value !== 'number' || Number.isInteger(value)) continue;
    Object.assign(corrected, { [field]: Math.round(value) });
    if (shouldLog) logger.warn(`${logPrefix}: rounded a field to a whole number`, { field });
  }
  return corrected;
}
