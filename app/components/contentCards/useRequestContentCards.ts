import { useEffect } from 'react';
import { messaging } from '~/platform/messaging/messaging';

const SECOND_REQUEST_MS = 3000;

/**
 * Requests the marketing cards twice. Opening a screen can trigger a campaign, which delivers its
 * card a moment later.
 */
export function useRequestContentCards(): void {
  useEffect(() => {
    messaging.requestContentCardsRefresh();
    const timer = setTimeout(() => messaging.requestContentCardsRefresh(), SECOND_REQUEST_MS);
    return () => clearTimeout(timer);
  }, []);
}
