/*
 * Answers queries for an email suggestion and the stored address; both need a person, although the
 * suggestion depends on the email alone.
 */
import { requirePerson } from '../../context.ts';
import type { Resolvers } from '../../schema.generated.ts';
import { recentAddress } from './recentAddress.ts';
import { suggestEmail } from './suggestEmail.ts';

const resolvers: Resolvers = {
  RootQueryType: {
    isEmailValid(_, { email }, context) {
      requirePerson(context);
      return { suggestion: suggestEmail(email) };
    },
  },
  User: { recentAddress: (_, __, context) => recentAddress(context) },
};

export default resolvers;
