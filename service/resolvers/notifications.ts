/*
 * Supplies the notification fields of a user. Only the badge has content; the cards and the feed
 * are empty.
 */
import type { ServiceContext } from '../context.ts';
import type { Resolvers } from '../schema.ts';
import { pageOf } from './support/connection.ts';
import { accounts, connections } from './support/rows.ts';

const resolvers: Resolvers = {
  User: {
    todoCards: () => [],
    badgeItems: (_: unknown, __: unknown, context: ServiceContext) => {
      // Counts accounts, not connections: two enabled accounts on one broken connection make a
      // total of 2. Once the error is dismissed, neither of them counts.
      const broken = [...accounts(context).values()].filter((account) => {
        const connection = connections(context).get(account.master_account_id);
        return (
          account.enabled &&
          connection?.meta_status === 'requires_attention' &&
          !(connection as unknown as { error_dismissed_at: string | null }).error_dismissed_at
        );
      });
      return { total: broken.length, accounts: broken, cancellationTickets: [] };
    },
    notificationFeedEvents: () => pageOf([]),
  },
};

export default resolvers;
