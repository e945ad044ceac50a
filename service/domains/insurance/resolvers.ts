import { setTimeout as delay } from 'node:timers/promises';
import { viewerOf } from '../../context.ts';
import type { Resolvers } from '../../schema.generated.ts';
import { change } from '../../support/change.ts';
import { describeQuotes } from './describeQuotes.ts';
import { linkOf, linkPolicy, mailWhenReady, msUntilReady } from './links.ts';

/** The app asks again without a pause. */
const LONGEST_WAIT_MS = 3000;

const resolvers: Resolvers = {
  User: {
    async trellisQuotes(_, { waitForTrellis, urlTrackingParams }, context) {
      const left = msUntilReady(context, linkOf(context));
      if (waitForTrellis && left > 0) {
        await delay(Math.min(left + 1, LONGEST_WAIT_MS));
        mailWhenReady(context);
      }
      return describeQuotes(context, urlTrackingParams ?? '');
    },
  },
  Mutation: {
    getSearchResultsForTrellisAccount(_, { input }, context) {
      change(context, () => linkPolicy(context, input.accountReference));
      return { viewer: viewerOf(context) };
    },
  },
};

export default resolvers;
