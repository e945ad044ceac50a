/*
 * Resolves the GraphQL fields for streaks, the referral code and the review of transactions, and
 * the mutations that belong to them. Adding a streak entry and approving transactions write inside
 * change, while the fields of User only read through helpers.
 */
import { createHash } from 'node:crypto';
import { requirePerson, type ServiceContext, todayOf } from '../../context.ts';
import type { Resolvers } from '../../schema.generated.ts';
import { change, refuse } from '../../support/change.ts';
import { LAST_MONTH_LINK } from '../notifications/cardKinds.ts';
import { finishMonthlyReview } from '../notifications/todoCards.ts';
import { requireTransactions } from '../transactions/rows.ts';
import { approve, pageToReview } from './categoryReview.ts';
import { addStreakEntry, streakOf } from './streak.ts';

/** Made of the user's id, which never changes: links that were sent out stay good. */
const referralCodeOf = (context: ServiceContext): string =>
  createHash('sha256')
    .update(`referral:${requirePerson(context)}`)
    .digest('hex')
    .slice(0, 12);

const resolvers: Resolvers = {
  User: {
    streak: (_, __, context) => streakOf(context),
    referralShareCodeAndIncentiveType: (_, __, context) => ({ shareCode: referralCodeOf(context) }),
    // The prefix gives the review item an id of its own, distinct from the transaction it
    // contains: “t1” becomes “review_t1”.
    financialReview(_, page, context) {
      const { edges, pageInfo } = pageToReview(context, page);
      return {
        pageInfo,
        edges: edges.map(({ cursor, node: transaction }) => ({
          cursor,
          node: { id: `review_${transaction.id}`, content: { transaction } },
        })),
      };
    },
  },
  Transaction: {
    // Manual entries and transfers get null instead of a merchant name.
    merchantShortName: (row) => (row.manual || row.type === 'transfer' ? null : row.clean_name),
  },
  Mutation: {
    addStreakEntry(_, { input }, context) {
      // Refused before change starts, so an unknown action writes nothing.
      if (input.actionType !== 'weekly_replay') refuse('actionType', 'Action is unknown');
      change(context, () => addStreakEntry(context, todayOf(context)));
      // Read after the change, so the answer already includes the new entry.
      return { streak: streakOf(context) };
    },
    approveTransactions(_, { input }, context) {
      change(context, () =>
        approve(context, requireTransactions(context, input.transactionNodeIds)),
      );
      return { clientMutationId: input.clientMutationId };
    },
    followDeepLink: (_, { input }, context) => {
      requirePerson(context);
      // The link may stand anywhere in the address. Other addresses change nothing, but still need
      // a logged-in person.
      if (input.url.includes(LAST_MONTH_LINK)) finishMonthlyReview(context);
      return {};
    },
  },
};

export default resolvers;
