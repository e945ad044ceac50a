/*
 * Answers queries for what a person entered about themselves, and saves changes to it. Reads
 * combine the person's own settings with those of the household.
 */
import { viewerOf } from '../../context.ts';
import type { Resolvers } from '../../schema.generated.ts';
import { change } from '../../support/change.ts';
import { householdSettings, settings } from '../../support/settings.ts';
import { enteredEarnings, saveAttributes, enteredAttributes } from './userAttributes.ts';

const resolvers: Resolvers = {
  User: {
    attributes: ({ id }, _, context) => {
      const values = settings(context);
      // The spread must come before `customEarningsCents`, so that the household's income replaces
      // one that older data left among the person's attributes. The credit card field is true or
      // null, not false.
      return {
        id: `attributes_${id}`,
        hasCreditCardExperienceEnabled:
          householdSettings(context).get('credit_card_experience') === 'on' || null,
        ...enteredAttributes(context),
        customEarningsCents: enteredEarnings(context),
        growActivated: values.get('grow_activated') === 'on',
      };
    },
  },
  Mutation: {
    ping: () => true,
    updateUserAttributes: (_, { input }, context) => {
      change(context, () => saveAttributes(context, input));
      return { viewer: viewerOf(context) };
    },
  },
};

export default resolvers;
