/*
 * Records a feedback event, thanks the user with a toast and then runs the caller's `close`.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { showHomeToast } from '~/components/toast/showHomeToast';

export function sendAnswer(close: () => void, ...event: Parameters<typeof trackEvent>): void {
  trackEvent(...event);
  showHomeToast({ variant: 'success', description: 'Thanks for your feedback!' });
  close();
}
