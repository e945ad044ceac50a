/*
 * Answers GraphQL queries about a household that two people may share, and lets them invite a
 * partner or end the sharing. A household goes by the id of its owner, so both people get the same
 * organization. The sharing row then decides whether a second person appears in it, and with which
 * status.
 */
import type { DatabaseSync } from 'node:sqlite';
import { findUser } from '../../auth/users.ts';
import { requireHousehold, requirePerson, viewerOf } from '../../context.ts';
import type { Resolvers } from '../../schema.generated.ts';
import { change } from '../../support/change.ts';
import { dissolve, invite, sharingOf } from './sharing.ts';

function member(db: DatabaseSync, userId: string) {
  const { name, email } = findUser(db, userId)!;
  return { name, email };
}

const resolvers: Resolvers = {
  User: {
    // The two ids are equal for the owner and differ for a partner who has joined the owner’s
    // household.
    secondary: (_, __, context) => requireHousehold(context) !== requirePerson(context),
    organization(_, __, context) {
      const { db } = context;
      const ownerId = requireHousehold(context);
      const sharing = sharingOf(db, ownerId);
      const organization = { id: `organization_${ownerId}`, primaryUser: member(db, ownerId) };
      if (!sharing) return organization;
      // Without a `partner_id`, nobody has accepted yet, so the name and email come from the
      // invitation.
      const { partner_id: partnerId, invited_name: name, email } = sharing;
      return partnerId
        ? {
            ...organization,
            secondaryUser: member(db, partnerId),
            secondaryInviteStatus: 'ACCEPTED',
          }
        : { ...organization, secondaryUser: { name, email }, secondaryInviteStatus: 'INVITED' };
    },
  },
  Mutation: {
    inviteToOrganization(_, { input }, context) {
      invite(context, input);
      return { viewer: viewerOf(context) };
    },
    dissolveOrganization(_, __, context) {
      change(context, () => dissolve(context));
      return { viewer: viewerOf(context) };
    },
  },
};

export default resolvers;
