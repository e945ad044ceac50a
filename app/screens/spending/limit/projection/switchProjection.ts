/*
 * Turns the spending projection on or off through one mutation and tells the user how it went.
 * Both directions take the same path: wait for the mutation, then track an event and show a toast
 * for the outcome, and after a success ask the screen to close. The caller supplies the analytics
 * properties and the closing callback in one object, which is handed on to the toast functions.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Toast } from '~/component-library';
import type {
  DisableProjectionEventProps,
  EnableProjectionEventProps,
} from '~/models/spending/ProjectionEventProps';
import { setSpendProjectionEnabled } from '~/mutations/spending/setSpendProjectionEnabled';

export interface Enabling {
  enableProjectionEventProps: EnableProjectionEventProps;
  onRequestClose: () => void;
}

export interface Disabling {
  disableProjectionEventProps: DisableProjectionEventProps;
  onRequestClose: () => void;
}

function showEnableProjectionSuccessToast({ enableProjectionEventProps }: Enabling): void {
  trackEvent('Spend Projection Enabled', enableProjectionEventProps);
  Toast.show({ variant: 'success', description: 'Successfully enabled your Spend Projection.' });
}

function showEnableProjectionFailureToast({ enableProjectionEventProps }: Enabling): void {
  trackEvent('Spend Projection Failed to Enable', {
    is_error: true,
    ...enableProjectionEventProps,
  });
  Toast.show({
    variant: 'warning',
    description: 'Something went wrong, and your Spend Projection was not enabled.',
  });
}

function showDisableProjectionSuccessToast({ disableProjectionEventProps }: Disabling): void {
  trackEvent('Spend Projection Disabled', disableProjectionEventProps);
  Toast.show({
    variant: 'success',
    description: 'Successfully disabled your Spend Projection.',
  });
}

function showDisableProjectionFailureToast({ disableProjectionEventProps }: Disabling): void {
  trackEvent('Spend Projection Failed to Disable', {
    is_error: true,
    ...disableProjectionEventProps,
  });
  Toast.show({
    variant: 'warning',
    description: 'Something went wrong, and your Spend Projection was not disabled.',
  });
}

// The next two functions show errors instead of throwing them. After a failure, the screen stays
// open for another attempt.

export async function handleEnableProjection(screen: Enabling): Promise<void> {
  // Only the mutation is inside the try block. An error thrown later, by the tracking, the toast
  // or onRequestClose, is thus not reported as a failure to enable a projection that is already
  // on.
  try {
    await setSpendProjectionEnabled({ spendProjectionEnabled: true });
  } catch {
    showEnableProjectionFailureToast(screen);
    return;
  }
  showEnableProjectionSuccessToast(screen);
  screen.onRequestClose();
}

export async function handleDisableProjection(screen: Disabling): Promise<void> {
  try {
    await setSpendProjectionEnabled({ spendProjectionEnabled: false });
  } catch {
    showDisableProjectionFailureToast(screen);
    // Without this return, the message about the failure would be followed by the success toast,
    // and the screen would close.
    return;
  }
  showDisableProjectionSuccessToast(screen);
  screen.onRequestClose();
}
