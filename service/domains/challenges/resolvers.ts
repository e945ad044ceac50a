/*
 * Connects the challenge fields of the schema to the functions that do the work. Both mutations
 * write first and then read the challenge again, so the response shows the stored state with
 * current spending.
 */
import type { Resolvers } from '../../schema.generated.ts';
import { change } from '../../support/change.ts';
import { changeOnce } from '../../support/changeOnce.ts';
import { challengesOf, findChallenge } from './challenges.ts';
import { createChallenge } from './createChallenge.ts';
import { updateChallenge } from './updateChallenge.ts';

const resolvers: Resolvers = {
  User: {
    challenges: (_, { id }, context) =>
      challengesOf(context).filter((challenge) => !id || challenge.id === id),
  },
  Mutation: {
    createChallenge(_, { input }, context) {
      const { result } = changeOnce(context, 'createChallenge', input, () =>
        createChallenge(context, input),
      );
      // If the user already had a challenge, the id is null and no challenge is found.
      return { challenge: findChallenge(context, result) };
    },
    updateChallenge(_, { input }, context) {
      change(context, () => updateChallenge(context, input));
      // The challenge exists here, because updateChallenge refuses an unknown id.
      return { challenge: findChallenge(context, input.challengeId)! };
    },
  },
};

export default resolvers;
