/*
 * Records an analytics event and shows a toast. It starts no sync, so call it after one has
 * succeeded.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Toast } from '~/component-library';

export function showBalanceSyncSuccess(): void {
  trackEvent('Accounts Synced');
  Toast.show({
    variant: 'success',
    title: 'Accounts Synced',
    description: 'Your account balance has been successfully updated.',
  });
}
