/*
 * Shows offers on a subscription and keeps track of the ones a household has dismissed. A
 * dismissal is stored per offer, bill and placement, and `dismissedOffers` reads these rows back.
 * `alerts` doesn't consult them, so a dismissed offer is still returned there.
 */
import { requireHousehold, viewerOf } from '../../context.ts';
import type { DismissedOffer, Resolvers } from '../../schema.generated.ts';
import { change, requireFound } from '../../support/change.ts';
import { pageOf } from '../../support/connection.ts';
import { requireText } from '../../validation.ts';
import { findOffer, offersFor } from './offers.ts';
import { findSubscription } from './subscriptions.ts';

const resolvers: Resolvers = {
  User: {
    // Sorts by `rowid` descending, so the latest dismissals come first.
    dismissedOffers: (_, args, context) =>
      pageOf(
        context.db
          .prepare('SELECT * FROM dismissed_offers WHERE user_id = ? ORDER BY rowid DESC')
          .all(requireHousehold(context)) as unknown as DismissedOffer[],
        args,
      ),
  },
  Subscription: { alerts: (row, _, context) => offersFor(context, row) },
  Mutation: {
    dismissOffer: (_, { input }, context) =>
      change(context, (householdId) => {
        const offer = requireFound(findOffer(input.serviceOfferId), 'serviceOfferId');
        const placement = requireText('placement', input.placement);
        // Null stands for a dismissal that isn't tied to a bill, and skips the subscription
        // lookup. In the id below, `join` turns it into an empty part, which leaves two
        // underscores in a row.
        const number = input.subscriptionId ?? null;
        if (number !== null) requireFound(findSubscription(context, number), 'subscriptionId');
        // The id consists of the offer, the bill and the place, so a repeated request adds no
        // second dismissal.
        const id = ['dismissal', householdId, offer.id, number, placement].join('_');
        context.db
          .prepare(
            `INSERT OR IGNORE INTO dismissed_offers
               (id, user_id, service_offer_id, subscription_id, placement) VALUES (?, ?, ?, ?, ?)`,
          )
          .run(id, householdId, offer.id, number, placement);
        return { viewer: viewerOf(context) };
      }),
  },
};

export default resolvers;
