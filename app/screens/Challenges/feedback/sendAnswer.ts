import { trackEvent } from '~/analytics/trackEvent';
import { Toast } from '~/component-library';

export function sendAnswer(close: () => void, ...event: Parameters<typeof trackEvent>): void {
  trackEvent(...event);
  Toast.show({ variant: 'success', description: 'Thanks for your feedback!' });
  close();
}
