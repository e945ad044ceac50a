/*
 * Connects the profile fields of the user and two mutations to the schema. The fields are read
 * from the roles, the settings and the linked Velmor account of the person in the context. Both
 * mutations act on that same person, so their input never names a user.
 */
import { sendPasswordReset } from '../../auth/passwordReset.ts';
import { findUser } from '../../auth/users.ts';
import { findVelmorAccountOfUser } from '../../auth/velmorAccounts.ts';
import { requirePerson, viewerOf } from '../../context.ts';
import type { Resolvers } from '../../schema.generated.ts';
import { settings } from '../../support/settings.ts';
import { quoteOfTheDay } from './quoteOfTheDay.ts';
import { rolesOf } from './rolesOf.ts';
import { updateProfile } from './updateProfile.ts';

const resolvers: Resolvers = {
  User: {
    _id: (_, __, context) => rolesOf(context).number,
    admin: (_, __, context) => rolesOf(context).isAdmin,
    isTestUser: (_, __, context) => rolesOf(context).isTestUser,
    // Gives null both when no postal code was ever saved and after it was cleared.
    postalCode: (_, __, context) => settings(context).get('postal_code') ?? null,
    isAttachedToVelmorAccount: (_, __, context) =>
      findVelmorAccountOfUser(context.db, requirePerson(context)) !== undefined,
    motivationalQuote: (_, __, context) => quoteOfTheDay(context.now()),
  },
  Mutation: {
    // The viewer is built after the update, so the response shows the new values.
    updateUser(_, { input }, context) {
      updateProfile(context, input);
      return { viewer: viewerOf(context) };
    },
    sendPasswordResetEmail(_, { input }, context) {
      // Takes the address from the stored user, so a client can't choose where the reset goes.
      sendPasswordReset(context, findUser(context.db, requirePerson(context))!.email);
      return { clientMutationId: input.clientMutationId };
    },
  },
};

export default resolvers;
