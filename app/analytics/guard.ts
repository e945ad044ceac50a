import { logger } from '~/utilities/logger/logger';

/** Runs one service's call: its failure is logged and stops neither the next service nor the caller. */
export async function guard(failureMessage: string, call: () => unknown): Promise<void> {
  try {
    await call();
  } catch (error) {
    logger.error(failureMessage, { error });
  }
}
