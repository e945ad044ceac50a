import { logger } from '~/utilities/logger/logger';

import { markDismissibleAsync, type ServerDismissible } from './markDismissibleAsync';

/** For callers who have nothing to do with the outcome. */
export function markDismissible(step: ServerDismissible): void {
  markDismissibleAsync(step).catch((error: unknown) =>
    logger.error('Failed to mark dismissible', { error, stepName: step.stepName }),
  );
}
