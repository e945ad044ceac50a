/*
 * Asks the messaging service for new content cards a limited number of times while `enabled` is
 * true. The first request goes out after 5 seconds, the sixth and last after 30.
 */
import { useEffect } from 'react';
import { messaging } from '~/platform/messaging/messaging';
import { logger } from '~/utilities/logger/logger';

const INTERVAL_MS = 5000;
const REQUESTS = 6;

export function usePollForContentCards(enabled: boolean): void {
  useEffect(() => {
    if (!enabled) return undefined;
    // Belongs to one run of the effect, so turning `enabled` off and on again allows six new
    // requests.
    let count = 0;
    const timer = setInterval(() => {
      messaging.requestContentCardsRefresh();
      count += 1;
      logger.info(`Polled for content cards ${count} times`);
      if (count === REQUESTS) clearInterval(timer);
    }, INTERVAL_MS);
    return () => clearInterval(timer);
  }, [enabled]);
}
