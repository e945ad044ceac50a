/*
 * Exposes the viewer's weekly streak and lets a mutation add an entry for today's week. The answer
 * is read after the write, so it includes that entry; other action types are refused before
 * anything is stored.
 */
import { todayOf } from '../../context.ts';
import type { Resolvers } from '../../schema.generated.ts';
import { change, refuse } from '../../support/change.ts';
import { addStreakEntry, streakOf } from './streak.ts';

const resolvers: Resolvers = {
  User: { streak: (_, __, context) => streakOf(context) },
  Mutation: {
    addStreakEntry(_, { input }, context) {
      if (input.actionType !== 'weekly_replay') refuse('actionType', 'Action is unknown');
      change(context, () => addStreakEntry(context, todayOf(context)));
      return { streak: streakOf(context) };
    },
  },
};

export default resolvers;
