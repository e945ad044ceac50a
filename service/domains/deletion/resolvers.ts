/*
 * Tells a user what blocks the deletion of their account and whether they have a company-wide
 * sign-in account, judging by the context, not the parent object.
 */
import { findVelmorAccountOfUser } from '../../auth/velmorAccounts.ts';
import { requirePerson } from '../../context.ts';
import type { Resolvers } from '../../schema.generated.ts';
import { selfDeleteIssues } from './deleteUser.ts';

const resolvers: Resolvers = {
  User: {
    selfDeleteIssues: (_, __, context) => selfDeleteIssues(context),
    isVXSClient: (_, __, context) =>
      findVelmorAccountOfUser(context.db, requirePerson(context)) !== undefined,
  },
};

export default resolvers;
