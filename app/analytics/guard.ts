import { logger } from '~/utilities/logger/logger';

/**
 * Runs a call to an analytics service. Logs its failure instead of throwing, so that the caller and
 * the other services continue.
 */
export async function guard(failureMessage: string, call: () => unknown): Promise<void> {
  try {
    await call();
  } catch (error) {
    logger.error(failureMessage, { error });
  }
}
