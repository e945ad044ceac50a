import type { Resolvers } from '../../schema.generated.ts';
import { change, refuse, requireFound } from '../../support/change.ts';
import { findSubscription, subscriptions } from '../subscriptions/subscriptions.ts';

const resolvers: Resolvers = {
  Mutation: {
    requestCancelAbort: (_, { input }, context) => {
      change(context, () => {
        requireFound(subscriptions(context).get(input.subscriptionId), 'subscriptionId');
        const { changes } = context.db
          .prepare(
            `DELETE FROM cancellation_tickets
             WHERE subscription_id = ? AND (can_abort = 1 OR status = 'needs_more_info')`,
          )
          .run(Number(input.subscriptionId));
        if (!changes) refuse('subscriptionId', 'This cancellation can’t be stopped any more');
      });
      return { subscription: findSubscription(context, input.subscriptionId) };
    },
    submitBilledAfterConfirmedOption: (_, { input }, context) => {
      change(context, () => {
        requireFound(findSubscription(context, input.subscriptionId), 'subscriptionId');
        const id = Number(input.subscriptionId);
        if (input.choice === 'recancel') {
          context.db
            .prepare(
              `UPDATE cancellation_tickets SET status = 'requested' WHERE subscription_id = ?`,
            )
            .run(id);
        } else {
          context.db.prepare('DELETE FROM cancellation_tickets WHERE subscription_id = ?').run(id);
        }
      });
      return { subscription: findSubscription(context, input.subscriptionId) };
    },
  },
};

export default resolvers;
