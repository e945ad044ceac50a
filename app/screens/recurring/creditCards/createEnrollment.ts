import { enableCreditCardExperience } from '~/mutations/recurring/enableCreditCardExperience';
import { enrollInLiabilityEntitlement } from '~/mutations/recurring/enrollInLiabilityEntitlement';
import { updateIndividualNotificationPreference } from '~/mutations/notifications/updateIndividualNotificationPreference';
import { logger } from '~/utilities/logger/logger';

/**
 * Returns a function that turns on the credit card features, and one that turns their alerts on or
 * off. If a function fails, it can be called again and skips the requests that have succeeded.
 */
export function createEnrollment() {
  const sent = new Map<string, { value: boolean; answer: Promise<unknown> }>();

  async function send(name: string, value: boolean, request: () => Promise<unknown>) {
    const known = sent.get(name);
    const answer = known?.value === value ? known.answer : request();
    sent.set(name, { value, answer });
    try {
      await answer;
    } catch (error) {
      sent.delete(name);
      throw error;
    }
  }

  return {
    async enroll(): Promise<void> {
      try {
        await send('experience', true, () => enableCreditCardExperience({ enabled: true }));
        await send('entitlement', true, () => enrollInLiabilityEntitlement({}));
      } catch (error) {
        logger.error('Failed to enable credit card experience on screen load', { error });
        throw error;
      }
    },
    async chooseAlerts(enabled: boolean): Promise<void> {
      try {
        for (const medium of ['push', 'email']) {
          const preference = { notificationId: 'credit_card_alerts', medium };
          await send(medium, enabled, () =>
            updateIndividualNotificationPreference({ preference, enabled }),
          );
        }
      } catch (error) {
        logger.error('Failed to update notification preferences', { error });
        throw error;
      }
    },
  };
}
