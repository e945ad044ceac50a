import type { Resolvers } from '../../schema.generated.ts';
import { change } from '../../support/change.ts';
import { addDays } from '../../support/days.ts';
import { today } from '../budget/plans.ts';
import { filteredPage } from '../transactions/transactionPage.ts';
import { startSyncs, syncingIds } from './accountSync.ts';
import { creditOffers } from '../credit/offers.ts';
import { journeyOf } from './journey.ts';
import { offersOf } from './offers.ts';

const REVIEWED_DAYS = 7;

const resolvers: Resolvers = {
  User: {
    userJourney: (_, __, context) => journeyOf(context),
    offers: (_, { placement }, context) =>
      placement === 'creditScore' ? creditOffers(context) : offersOf(context),
    financialReview(_, page, context) {
      const { edges, pageInfo } = filteredPage(context, {
        ...page,
        metaCategory: 'spent',
        gteDate: addDays(today(context), -REVIEWED_DAYS),
        ltDate: addDays(today(context), 1),
      });
      return {
        pageInfo,
        edges: edges.map(({ cursor, node: transaction }) => ({
          cursor,
          node: { id: `review_${transaction.id}`, content: { transaction } },
        })),
      };
    },
  },
  MasterAccount: {
    syncStatus: ({ id }, _, context) => (syncingIds(context).has(id) ? 'syncing' : 'idle'),
  },
  Mutation: {
    syncAccounts: (_, __, context) => ({
      masterAccountNodeIds: change(context, (householdId) => startSyncs(context, householdId)),
    }),
  },
};

export default resolvers;
