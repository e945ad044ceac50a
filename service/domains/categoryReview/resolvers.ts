/*
 * Serves the category review page by page and records approvals. A review item has no row of its
 * own: its id is the transaction id with the prefix `review_`, and its content is the transaction
 * itself.
 */
import type { Resolvers } from '../../schema.generated.ts';
import { change } from '../../support/change.ts';
import { requireRemaining } from '../transactions/rows.ts';
import { approve, pageToReview } from './categoryReview.ts';

const resolvers: Resolvers = {
  User: {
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
    // Manual transactions and transfers get null, even if they have a `clean_name`.
    merchantShortName: (row) => (row.manual || row.type === 'transfer' ? null : row.clean_name),
  },
  Mutation: {
    approveTransactions(_, { input }, context) {
      change(context, () => approve(context, requireRemaining(context, input.transactionNodeIds)));
      return { clientMutationId: input.clientMutationId };
    },
  },
};

export default resolvers;
