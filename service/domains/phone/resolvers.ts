/*
 * Connects the two steps of phone verification to the API: one mutation sends a code, the other
 * confirms it. A user counts as verified while a verified number matches the phone on their
 * account.
 */
import { viewerOf } from '../../context.ts';
import type { Resolvers } from '../../schema.generated.ts';
import { requireText } from '../../validation.ts';
import { confirmCode, sendCode } from './phoneCodes.ts';
import { verifiedNumber } from './phoneNumbers.ts';

const resolvers: Resolvers = {
  User: { didVerifyMobilePhone: (_, __, context) => verifiedNumber(context) !== null },
  Mutation: {
    verifyPhoneNumberAttempt(_, { input }, context) {
      sendCode(context, input.phoneNumber);
      return {};
    },
    verifyPhoneNumberConfirm(_, { input }, context) {
      // The category may be empty, and is then stored as NULL.
      const category = requireText('verificationCategory', input.verificationCategory, { min: 0 });
      confirmCode(context, input, category || null);
      return { viewer: viewerOf(context) };
    },
  },
};

export default resolvers;
