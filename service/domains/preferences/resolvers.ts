/*
 * Connects the notification preferences to the schema: a list on the user and a mutation that
 * changes one entry. A change without a medium applies to 'push'.
 */
import type { Resolvers } from '../../schema.generated.ts';
import { preferences, setPreference } from './preferences.ts';

const resolvers: Resolvers = {
  User: { individualNotificationPreferences: (_, __, context) => preferences(context) },
  Mutation: {
    updateIndividualNotificationPreference: (_, { input }, context) => ({
      individualNotificationPreference: setPreference(
        context,
        input.notificationId,
        input.medium ?? 'push',
        input.enabled,
      ),
    }),
  },
};

export default resolvers;
