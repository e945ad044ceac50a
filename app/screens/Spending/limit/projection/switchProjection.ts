/*
 * Switches the spend projection on or off along one shared path: write the setting, track the
 * outcome, show a toast, and close the screen on success. ENABLE and DISABLE hold what differs
 * between the directions, and the two exported handlers pick one and unpack their screen's props.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Toast } from '~/component-library';
import type {
  DisableProjectionEventProps,
  EnableProjectionEventProps,
} from '~/models/spending/ProjectionEventProps';
import { setSpendProjectionEnabled } from '~/mutations/spendProjection/setSpendProjectionEnabled';

/**
 * Its type is also the parameter type of switchProjection, so DISABLE needs the same fields. The
 * word in done is put into both the success and the failure sentence and must read well in each.
 */
const ENABLE = {
  spendProjectionEnabled: true,
  done: 'enabled',
  event: 'Spend Projection Enabled',
  failureEvent: 'Spend Projection Failed to Enable',
};

const DISABLE = {
  spendProjectionEnabled: false,
  done: 'disabled',
  event: 'Spend Projection Disabled',
  failureEvent: 'Spend Projection Failed to Disable',
};

/** Tells the user how it went, and closes their screen only if it went well. Never throws. */
async function switchProjection(
  { spendProjectionEnabled, done, event, failureEvent }: typeof ENABLE,
  properties: EnableProjectionEventProps | DisableProjectionEventProps,
  onRequestClose: () => void,
): Promise<void> {
  // Only the write is inside the try, so the failure event and the warning stand for a failed
  // write and nothing else.
  try {
    await setSpendProjectionEnabled({ spendProjectionEnabled });
  } catch {
    trackEvent(failureEvent, { is_error: true, ...properties });
    Toast.show({
      variant: 'warning',
      description: `Something went wrong, and your Spend Projection was not ${done}.`,
    });
    // Skips the success steps and leaves the screen open, so the user can try again.
    return;
  }
  trackEvent(event, properties);
  Toast.show({ variant: 'success', description: `Successfully ${done} your Spend Projection.` });
  onRequestClose();
}

export interface Enabling {
  enableProjectionEventProps: EnableProjectionEventProps;
  onRequestClose: () => void;
}

export interface Disabling {
  disableProjectionEventProps: DisableProjectionEventProps;
  onRequestClose: () => void;
}

export const handleEnableProjection = (screen: Enabling) =>
  switchProjection(ENABLE, screen.enableProjectionEventProps, screen.onRequestClose);

export const handleDisableProjection = (screen: Disabling) =>
  switchProjection(DISABLE, screen.disableProjectionEventProps, screen.onRequestClose);
