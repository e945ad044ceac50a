import { setTimeout as delay } from 'node:timers/promises';
import { viewerOf } from '../../context.ts';
import type { Resolvers } from '../../schema.generated.ts';
import { change } from '../../support/change.ts';
import { describeQuotes } from './describeQuotes.ts';
import { linkOf, linkPolicy, mailWhenReady, msUntilReady } from './links.ts';

/**
 * The longest time that a response waits for the quotes. If they take longer, the app sends another
 * request at once.
 */
const LONGEST_WAIT_MS = 3000;

const resolvers: Resolvers = {
  User: {
    async trellisQuotes(_, { waitForTrellis, urlTrackingParams }, context) {
      const describe = () => {
        const described = describeQuotes(context, urlTrackingParams ?? '');
        mailWhenReady(context);
        return described;
      };
      const quotes = describe();
      if (!waitForTrellis || !quotes.shouldRetry) return quotes;
      await delay(Math.min(msUntilReady(context, linkOf(context)) + 1, LONGEST_WAIT_MS));
      // Checks that the database is still open, because the service may have stopped during the
      // delay.
      return context.db.isOpen ? describe() : quotes;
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
