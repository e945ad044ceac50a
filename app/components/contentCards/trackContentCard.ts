/*
 * Sends a custom event about a card to the messaging service and logs a failure instead of
 * throwing it.
 */
import { messaging } from '~/platform/messaging/messaging';
import { logger } from '~/utilities/logger/logger';

/**
 * A press on a card opens its link after this call, so an error that escaped from here would keep
 * the link from opening.
 */
export function trackContentCard(eventName: string, inAppMessageId: string): void {
  try {
    messaging.logCustomEvent(eventName, { inAppMessageId });
  } catch (error) {
    logger.error('error in braze event log', { error });
  }
}
