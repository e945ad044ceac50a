import { logger } from '~/utilities/logger/logger';

import { markDismissibleAsync, type ServerDismissible } from './markDismissibleAsync';

/** Like `markDismissibleAsync`, but does not wait and only logs a failure. */
export function markDismissible(step: ServerDismissible): void {
  markDismissibleAsync(step).catch((error: unknown) =>
    logger.error('Failed to mark dismissible', { error, stepName: step.stepName }),
  );
}
