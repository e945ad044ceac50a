/*
 * Connects the debug menu's GraphQL fields to the functions that do the work. Every mutation
 * passes through `guarded`, which checks the caller, runs the work inside `change` and adds the
 * result fields they share. Those that touch bank data or transfers use `guardedMoney`, which adds
 * a check of the household.
 */
import {
  forbidden,
  mayDebug,
  requireDebugUser,
  requireHousehold,
  viewerOf,
  type ServiceContext,
} from '../../context.ts';
import type { Resolvers } from '../../schema.generated.ts';
import { change } from '../../support/change.ts';
import { forgetViews, overrideContentSet } from '../learning/contentSet.ts';
import { deleteFixtures, FIXTURE_NAMES, importFixtures } from './fixtures.ts';
import { joinCohort } from './joinCohort.ts';
import { syncTransfers } from './syncTransfers.ts';

/**
 * Whether the debug menu may change the household’s money. A tester who shares a customer’s
 * household must not change that customer’s money.
 */
const isTestMoney = (context: ServiceContext) => mayDebug(context.db, requireHousehold(context));

const guarded =
  <Input extends { clientMutationId?: string | null }, Result>(
    work: (context: ServiceContext, input: Input) => Result,
  ) =>
  (_: unknown, { input }: { input: Input }, context: ServiceContext) => {
    // Stands before `change`, so a caller who is refused never starts one.
    requireDebugUser(context);
    const result = change(context, () => work(context, input));
    return { ...result, clientMutationId: input.clientMutationId, viewer: viewerOf(context) };
  };

const guardedMoney: typeof guarded = (work) =>
  guarded((context, input) => {
    // A debug user may still belong to a household whose money is real. The throw comes before
    // `work`, so nothing has been changed by then.
    if (!isTestMoney(context)) throw forbidden();
    return work(context, input);
  });

const resolvers: Resolvers = {
  User: {
    availableFixtures(_, __, context) {
      requireDebugUser(context);
      // Gives an empty list instead of an error, so the query still succeeds for a debug user in a
      // customer's household.
      return isTestMoney(context) ? FIXTURE_NAMES : [];
    },
  },
  Mutation: {
    importFixtures: guardedMoney((context, { fixtures }) => {
      importFixtures(context, fixtures);
      return {};
    }),
    deleteFixtureData: guardedMoney((context) => {
      deleteFixtures(context);
      return {};
    }),
    debugSyncCoreproTransactions: guardedMoney(syncTransfers),
    joinCohortForTesting: guarded((context, input) => ({
      cohort: { slug: joinCohort(context, input) },
    })),
    resetViewedContentEvents: guarded((context) => {
      forgetViews(context);
      return {};
    }),
    overrideUserContentSet: guarded((context, { newContentSet }) => {
      overrideContentSet(context, newContentSet);
      return {};
    }),
    resetServerSideDismissibles: guarded((context, { stepNames }) => {
      const remove = context.db.prepare(
        'DELETE FROM dismissibles WHERE user_id = ? AND step_name = ?',
      );
      // Names without a stored row delete nothing, and an empty list leaves the table as it is.
      for (const stepName of stepNames) remove.run(viewerOf(context).id, stepName);
      return {};
    }),
  },
};

export default resolvers;
