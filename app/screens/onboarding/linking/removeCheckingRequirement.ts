/*
 * Marks the checking requirement as skipped without making the caller wait; a rejected request is
 * logged, not passed on.
 */
import { markDismissibleAsync } from '~/state/dismissibles/markDismissibleAsync';
import { logger } from '~/utilities/logger/logger';

export function removeCheckingRequirement(): void {
  markDismissibleAsync({ stepName: 'checking_requirement', outcome: 'skipped' }).catch(
    (error: unknown) => logger.error('Failed to remove checking requirement', { error }),
  );
}
