/*
 * Connects the dashboard's GraphQL fields to the functions that compute the journey, the offers
 * and the sync status.
 */
import type { Resolvers } from '../../schema.generated.ts';
import { change } from '../../support/change.ts';
import { startSyncs, syncingIds } from './accountSync.ts';
import { creditOffers } from '../credit/offers.ts';
import { journeyOf } from './journey.ts';
import { offersOf } from './offers.ts';

const resolvers: Resolvers = {
  User: {
    userJourney: (_, __, context) => journeyOf(context),
    offers: (_, { placement }, context) =>
      placement === 'creditScore' ? creditOffers(context) : offersOf(context),
  },
  MasterAccount: {
    // A bank counts as syncing until `finishDueSyncs` deletes its row.
    syncStatus: ({ id }, _, context) => (syncingIds(context).has(id) ? 'syncing' : 'idle'),
  },
  Mutation: {
    syncAccounts: (_, __, context) => ({
      masterAccountNodeIds: change(context, (householdId) => startSyncs(context, householdId)),
    }),
  },
};

export default resolvers;
