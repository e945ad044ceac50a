/*
 * Renders a button that syncs one bank connection or all of them and tells the user how it went. A
 * press runs `sync`, which keeps the button disabled and loading until the request settles.
 * Success shows a message and then notifies the caller, while failure records an event and shows a
 * warning.
 */
import { useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Button, type ButtonProps, Toast } from '~/component-library';
import { syncBalances } from '~/mutations/accounts/syncBalances';
import { syncMasterAccount } from '~/mutations/accounts/syncMasterAccount';
import { showBalanceSyncSuccess } from '../showBalanceSyncSuccess';

interface Props {
  text?: string | undefined;
  variant?: ButtonProps['variant'];
  disabled?: boolean | undefined;
  size?: ButtonProps['size'];
  /** The bank connection to sync. If missing, all connections are synced. */
  masterAccountNodeId?: string | undefined;
  onSyncSuccessful?: (() => void) | undefined;
}

const ABOVE_BOTTOM = 60;

function showSyncFailure(): void {
  trackEvent('Account Sync Failed', { is_error: true });
  Toast.show({
    variant: 'warning',
    title: 'Your account could not be synced.',
    description: 'Please try again in a little while.',
    offsetBottom: ABOVE_BOTTOM,
  });
}

/** A button that requests new data from one of the user's banks, or from all of them. */
export function SyncButton({
  text = 'Sync',
  variant = 'secondary',
  disabled = false,
  size = 'large',
  masterAccountNodeId,
  onSyncSuccessful,
}: Props) {
  const [isLoading, setIsLoading] = useState(false);

  async function sync(): Promise<void> {
    if (isLoading) return;
    setIsLoading(true);
    try {
      // The presence of an id chooses the request. Both branches are awaited together, so the
      // handling of success and failure is the same for one connection and for all.
      await (masterAccountNodeId ? syncMasterAccount({ masterAccountNodeId }) : syncBalances());
      showBalanceSyncSuccess();
      // Not awaited, so the button stops loading even if a reload started by the callback is still
      // running.
      onSyncSuccessful?.();
    } catch {
      showSyncFailure();
    } finally {
      // Runs after success and failure alike, so the user can try again after an error.
      setIsLoading(false);
    }
  }

  return (
    <Button
      iconLeft="sync"
      label={text}
      variant={variant}
      size={size}
      isDisabled={disabled || isLoading}
      isLoading={isLoading}
      onPress={() => void sync()}
    />
  );
}
