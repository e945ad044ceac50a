import type { Resolvers } from '../../schema.generated.ts';

const resolvers: Resolvers = {
  Subscription: {
    negotiation(row, _, { db }) {
      const ticket = db
        .prepare('SELECT * FROM negotiation_tickets WHERE subscription_id = ?')
        .get(row._id);
      return (
        ticket && {
          __typename: 'NegotiationTicket',
          id: ticket['id'] as string,
          subscription: row,
          isActive: Boolean(ticket['is_active']),
          updatedAt: ticket['updated_at'] as string,
        }
      );
    },
  },
};

export default resolvers;
