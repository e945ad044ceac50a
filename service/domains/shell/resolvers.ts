import { requirePerson } from '../../context.ts';
import type { Resolvers } from '../../schema.generated.ts';
import { change } from '../../support/change.ts';
import { householdSettings, saveSetting, settings } from '../../support/settings.ts';

const NOTIFICATIONS = ['credit_card_alerts', 'bill_reminders', 'weekly_summary', 'low_balance'];

const resolvers: Resolvers = {
  User: {
    attributes: ({ id }, _, context) => {
      const values = settings(context);
      const earnings = values.get('custom_earnings');
      return {
        id: `attributes_${id}`,
        hasCreditCardExperienceEnabled:
          householdSettings(context).get('credit_card_experience') === 'on' || null,
        customEarningsCents: earnings ? Number(earnings) : null,
        isCarOwner: null,
        growActivated: values.get('grow_activated') === 'on',
      };
    },
    shouldShowNpsPrompt: () => false,
    postalCode: (_, __, context) => settings(context).get('postal_code') ?? null,
    individualNotificationPreferences: (_, __, context) => {
      const values = settings(context);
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
    recordOfferEvent: (_, __, context) => {
      requirePerson(context);
      return {};
    },
    updateIndividualNotificationPreference: (_, { input }, context) => {
      const { notificationId: id, enabled } = input;
      const medium = input.medium ?? 'push';
      change(context, () => saveSetting(context, `notify_${id}_${medium}`, enabled ? 'on' : 'off'));
      return { individualNotificationPreference: { id, medium, enabled } };
    },
  },
};

export default resolvers;
