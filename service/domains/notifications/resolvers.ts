import type { Resolvers } from '../../schema.generated.ts';
import { pageOf } from '../../support/connection.ts';
import { accounts, connections } from '../accounts/rows.ts';

const resolvers: Resolvers = {
  User: {
    todoCards: () => [],
    badgeItems: (_, __, context) => {
      const broken = [...accounts(context).values()].filter((account) => {
        const connection = connections(context).get(account.master_account_id);
        return (
          account.enabled &&
          connection?.meta_status === 'requires_attention' &&
          !connection.error_dismissed_at
        );
      });
      return { total: broken.length, accounts: broken, cancellationTickets: [] };
    },
    notificationFeedEvents: () => pageOf([]),
  },
};

export default resolvers;
