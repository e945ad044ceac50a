/*
 * Explains in an alert why an Apple Card cannot be linked directly, and tracks the reason before
 * the alert opens.
 */
import { trackPlaidEvent } from '~/analytics/trackPlaidEvent';
import { showAlert } from '~/navigation/helpers/showAlert';
import type { IncompatibilityReason } from './AppleCardPlaidCompatibility';

/**
 * The keys match the reasons that get past the early return below.
 */
const WORDS = {
  unsupported_device: {
    title: 'This account is not supported on this device, however...',
    message:
      'You may log in on an iPhone, as you are unable to link your Apple account on Android devices.',
  },
  unsupported_version: {
    title: 'This account is not supported with your iOS version, however...',
    message:
      'By updating to the latest version of iOS, you can get access to your Apple Card. Please update to continue.',
  },
};

export async function showApplePlaidIncompatibilityAlert(
  reason: IncompatibilityReason | undefined,
): Promise<void> {
  // These cases have no wording, so they end without an event or an alert. The check also narrows
  // `reason` to the keys of `WORDS`.
  if (!reason || reason === 'not_in_experiment_cohort') return;
  trackPlaidEvent('Apple Card via Plaid Incompatibility Error', { reason });
  await showAlert({ ...WORDS[reason], buttons: [{ text: 'Got it' }] });
}
