import { trackEvent } from '~/analytics/trackEvent';
import { addToWaitlist } from '~/mutations/savingsAccount/addToWaitlist';
import { dismiss } from '~/state/dismissibles/dismiss';
import { logger } from '~/utilities/logger/logger';

/** After a failure the dashboard's card stays, so the user can join another time. */
export async function joinWaitlist(cohort: string): Promise<void> {
  try {
    trackEvent('User Joined HYSA Vapor Waitlist', { cohort });
    await addToWaitlist({ waitlistType: 'hysaVapor' });
    dismiss('hysaPositioningVaporDashboardCard');
  } catch (error) {
    logger.error('Failed to add user to HYSA vapor waitlist', { error });
  }
}
