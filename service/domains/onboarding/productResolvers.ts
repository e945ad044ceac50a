/*
 * Answers questions about declined data sharing and linking banks again from settings and step
 * marks, and records accepted product terms.
 */
import { momentOf, viewerOf } from '../../context.ts';
import type { Resolvers } from '../../schema.generated.ts';
import { change, refuse } from '../../support/change.ts';
import { settings } from '../../support/settings.ts';
import { marksOf } from '../session/marksOf.ts';

const resolvers: Resolvers = {
  User: {
    declinedDataSharingTypes: (_, __, context) =>
      JSON.parse(settings(context).get('declined_data_sharing') ?? '[]'),
    // Any mark for this step ends the request, whatever its outcome.
    shouldEnterLegacyCvReonboarding: (_, __, context) =>
      settings(context).has('used_former_app') &&
      !marksOf(context).some(({ stepName }) => stepName === 'legacy_cv_reonboarding'),
  },
  Mutation: {
    activateProduct(_, { input }, context) {
      // The terms are accepted by the person, not by the whole household.
      change(context, (_household, personId) => {
        if (input.productName !== 'velmor_money') refuse('productName', 'Product is unknown');
        // Accepting again keeps the time of the first acceptance.
        context.db
          .prepare(
            'UPDATE users SET terms_accepted_at = coalesce(terms_accepted_at, ?) WHERE id = ?',
          )
          .run(momentOf(context), personId);
      });
      return { clientMutationId: input.clientMutationId ?? null, viewer: viewerOf(context) };
    },
  },
};

export default resolvers;
