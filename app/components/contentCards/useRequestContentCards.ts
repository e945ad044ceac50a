import { useEffect } from 'react';
import { messaging } from '~/platform/messaging/messaging';

const SECOND_REQUEST_MS = 3000;

/** Asks twice: a campaign that this screen's own view sets off has its card only a moment later. */
export function useRequestContentCards(): void {
  useEffect(() => {
    messaging.requestContentCardsRefresh();
    const timer = setTimeout(() => messaging.requestContentCardsRefresh(), SECOND_REQUEST_MS);
    return () => clearTimeout(timer);
  }, []);
}
