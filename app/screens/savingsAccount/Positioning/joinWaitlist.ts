import { trackEvent } from '~/analytics/trackEvent';
import { addToWaitlist } from '~/mutations/savingsAccount/addToWaitlist';
import { dismiss } from '~/state/dismissibles/dismiss';
import { logger } from '~/utilities/logger/logger';

/**
 * Adds the user to the waitlist. If that fails, the invitation stays on the dashboard, so that the
 * user can try again.
 */
export async function joinWaitlist(cohort: string): Promise<void> {
  try {
    trackEvent('User Joined HYSA Vapor Waitlist', { cohort });
    await addToWaitlist({ waitlistType: 'hysaVapor' });
    dismiss('hysaPositioningVaporDashboardCard');
  } catch (error) {
    logger.error('Failed to add user to HYSA vapor waitlist', { error });
  }
}
