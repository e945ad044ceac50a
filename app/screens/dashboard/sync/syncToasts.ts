/*
 * Tells the user by toast how a sync of the accounts has gone. The success, up-to-date and timeout
 * toasts also send an analytics event; the failure toast only shows its message.
 */
import { Toast } from '~/component-library';
import { trackEvent } from '~/analytics/trackEvent';
import type { ToastVariant } from '~/component-library';
import { getAppName } from '~/config/getAppName';

/**
 * The variant is `success` unless the caller names another, so the timeout and the failure must
 * pass their own.
 */
const showSyncToast = (title: string, description: string, variant: ToastVariant = 'success') =>
  Toast.show({ title, description, variant });

export function showSyncSuccessToast(): void {
  trackEvent('Accounts Synced');
  showSyncToast(
    'Accounts Synced',
    `Your most recent transactions have been successfully added to ${getAppName()}.`,
  );
}

export function showUpToDateToast(): void {
  trackEvent('Accounts Synced (up to date)');
  showSyncToast(
    'You’re up to date',
    'You have the most recent information available for your accounts.',
  );
}

export function showSyncTimeoutToast(): void {
  trackEvent('Accounts Synced (timeout)');
  showSyncToast(
    'Still syncing',
    'We are waiting to hear back from your financial institution and will refresh your data soon.',
    'informational',
  );
}

export const showSyncFailedToast = (): void =>
  showSyncToast('Sync failed', 'We couldn’t sync your accounts. Please try again.', 'warning');
