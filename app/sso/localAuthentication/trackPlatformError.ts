/*
 * Sends a caught value to analytics as text, whether or not it is an `Error`.
 */
import { trackEvent } from '~/analytics/trackEvent';

export function trackPlatformError(method: string, error: unknown): void {
  const message = error instanceof Error ? error.message : String(error);
  trackEvent('Local Authentication Platform Error', { method, message });
}
