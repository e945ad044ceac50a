import type { AppleCardPlaidCompatibility } from './AppleCardPlaidCompatibility';
import { showApplePlaidIncompatibilityAlert } from './showApplePlaidIncompatibilityAlert';

/**
 * Links an Apple Card directly if the device supports this. Otherwise, explains why not, or throws
 * an error if `alert` is not set.
 */
export async function onSelectPlaidAppleCard(
  { compatible, alert, reason }: AppleCardPlaidCompatibility,
  connect: () => Promise<void>,
): Promise<void> {
  if (compatible) await connect();
  else if (alert) await showApplePlaidIncompatibilityAlert(reason);
  else {
    throw new Error('Apple Card Plaid integration is not available for unknown reason.');
  }
}
