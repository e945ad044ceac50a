import { messaging } from '~/platform/messaging/messaging';
import { logger } from '~/utilities/logger/logger';

const reported = new Set<string>();

/** Reports that the user has seen a card, at most once per app launch. */
export function logContentCardImpression(id: string): void {
  if (reported.has(id)) return;
  reported.add(id);
  try {
    messaging.logContentCardImpression(id);
  } catch (error) {
    logger.error('error reporting content card impression', { error });
  }
}
