/*
 * Saves the spending limit and the projection switch as text settings of the household. Both
 * mutations go through `saveForViewer`, which writes within `change` and returns the viewer.
 */
import { viewerOf, type ServiceContext } from '../../context.ts';
import type { Resolvers } from '../../schema.generated.ts';
import { change } from '../../support/change.ts';
import { saveHouseholdSetting } from '../../support/settings.ts';
import { requireCents } from '../../validation.ts';

function saveForViewer(context: ServiceContext, name: string, value: string) {
  return change(context, () => {
    saveHouseholdSetting(context, name, value);
    return { viewer: viewerOf(context) };
  });
}

const resolvers: Resolvers = {
  Mutation: {
    setSpendLimit: (_, { input }, context) => {
      // Checked before the change begins. The upper bound of 99,999,900 cents is 999,999 in whole
      // currency units.
      const amount = requireCents('amountCents', input.amountCents, { min: 0, max: 99_999_900 });
      return saveForViewer(context, 'spend_limit', String(amount));
    },
    setSpendProjectionEnabled: (_, { input }, context) =>
      saveForViewer(context, 'spend_projection', input.spendProjectionEnabled ? 'on' : 'off'),
  },
};

export default resolvers;
