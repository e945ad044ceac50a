import { useEffect } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { UNSCORABLE_REASONS } from '~/models/credit/unscorableCodes';

const PROCESSING_MESSAGE = 'We’re processing your credit score. Please check back again later.';

/**
 * Returns the reason for a missing credit score, based on the code that the credit bureau sends
 * instead. Also sends the code to analytics.
 */
export function useNoScoreMessage(
  code: string | undefined,
  screen?: string,
  otherwise = PROCESSING_MESSAGE,
): string {
  const message = UNSCORABLE_REASONS[code ?? ''] ?? otherwise;
  useEffect(() => {
    if (!code) return;
    trackEvent('Credit Scores User credit score never shown', {
      unscorableCode: code,
      message,
      ...(screen && { screen }),
    });
  }, [code, message, screen]);
  return message;
}
