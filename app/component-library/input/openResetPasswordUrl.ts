/*
 * Opens the page for resetting a password and records the tap, without waiting for the link to
 * open.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';

export function openResetPasswordUrl(
  resetPasswordUrl: string,
  eventProps?: Record<string, string | number | boolean>,
): void {
  void openExternalLink(resetPasswordUrl);
  // The address comes last, so it overrides a property of the same name in `eventProps`.
  trackEvent('Forgot Password Tapped', { ...eventProps, resetPasswordUrl });
}
