/*
 * Tracks the given event, confirms it to the user with a toast, then closes.
 */
import { Toast } from '~/component-library';
import { trackEvent } from '~/analytics/trackEvent';

export function sendAnswer(close: () => void, ...event: Parameters<typeof trackEvent>): void {
  trackEvent(...event);
  Toast.show({ variant: 'success', description: 'Thanks for your feedback!' });
  close();
}
