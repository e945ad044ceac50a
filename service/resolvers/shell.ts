/*
 * Serves small account settings and notification choices, and saves the latter. The values live as
 * text under string keys, so each resolver turns them into booleans or numbers itself and decides
 * what a missing key means. Reading and writing a notification choice must build the same key from
 * id and medium.
 */
import { requireUser, type ServiceContext } from '../context.ts';
import type { Resolvers } from '../schema.ts';
import { change } from './support/change.ts';
import { saveSetting, settings } from './support/settings.ts';

const NOTIFICATIONS = ['credit_card_alerts', 'bill_reminders', 'weekly_summary', 'low_balance'];

const resolvers: Resolvers = {
  User: {
    attributes: ({ id }: { id: string }, _: unknown, context: ServiceContext) => {
      // The switches differ when off: the credit card one gives null and growActivated gives
      // false. Earnings saved as "125000" become the number 125000, and missing ones null.
      const values = settings(context);
      const earnings = values.get('custom_earnings');
      return {
        id: `attributes_${id}`,
        hasCreditCardExperienceEnabled: values.get('credit_card_experience') === 'on' || null,
        customEarningsCents: earnings ? Number(earnings) : null,
        isCarOwner: null,
        growActivated: values.get('grow_activated') === 'on',
      };
    },
    shouldShowNpsPrompt: () => false,
    postalCode: (_: unknown, __: unknown, context: ServiceContext) =>
      settings(context).get('postal_code') ?? null,
    individualNotificationPreferences: (_: unknown, __: unknown, context: ServiceContext) => {
      const values = settings(context);
      // Each id appears once per medium, so four ids give eight entries. A choice that was never
      // saved counts as enabled, since "off" alone disables it.
      return NOTIFICATIONS.flatMap((id) =>
        ['push', 'email'].map((medium) => ({
          id: `${id}_${medium}`,
          medium,
          enabled: values.get(`notify_${id}_${medium}`) !== 'off',
        })),
      );
    },
  },
  Mutation: {
    ping: () => true,
    recordOfferEvent: (_: unknown, __: unknown, context: ServiceContext) => {
      // The event itself isn't stored; the call just requires a user.
      requireUser(context);
      return {};
    },
    updateIndividualNotificationPreference: (
      _: unknown,
      { input }: { input: { notificationId: string; medium?: string | null; enabled: boolean } },
      context: ServiceContext,
    ) => {
      const { notificationId: id, enabled } = input;
      const medium = input.medium ?? 'push';
      // For "low_balance" and "email" this writes notify_low_balance_email, the key that the list
      // above reads.
      change(context, () => saveSetting(context, `notify_${id}_${medium}`, enabled ? 'on' : 'off'));
      return { individualNotificationPreference: { id, medium, enabled } };
    },
  },
};

export default resolvers;
