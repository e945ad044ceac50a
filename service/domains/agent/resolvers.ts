/*
 * Handles the two mutations that enroll a user in a text product. Both start from the verified
 * number, then look for a sample refusal, and only then call `enrol`, so a refused request stores
 * and sends nothing. Failures are returned as a `result` with a message.
 */
import { findUser } from '../../auth/users.ts';
import { requirePerson } from '../../context.ts';
import type { Resolvers } from '../../schema.generated.ts';
import { requireText } from '../../validation.ts';
import { readPhoneNumber, verifiedNumber } from '../phone/phoneNumbers.ts';
import { enrol } from './enrolments.ts';
import { AGENT_REFUSALS, COMPANION_REFUSALS } from './refusals.ts';

const VERIFY_FIRST = 'Please verify your phone number first.';

const resolvers: Resolvers = {
  Mutation: {
    chatBotEnrollUser(_, { input }, context) {
      const number = verifiedNumber(context);
      const channel = requireText('channelName', input.channelName);
      const entryPoint = requireText('entryPoint', input.entryPoint, { min: 0 });
      // The companion asks for the number again. It is normalized before the comparison, so (212)
      // 555 0123 matches +12125550123.
      if (!number || number !== readPhoneNumber(input.mobilePhoneNumber)) {
        return { result: 'ClientSideError', message: VERIFY_FIRST };
      }
      if (COMPANION_REFUSALS[number]) return COMPANION_REFUSALS[number];
      // The return value is ignored: a repeated request also gets `Enrolled`.
      enrol(context, 'companion', number, { channel, entryPoint });
      return { result: 'Enrolled' };
    },
    aiAgentEnrollUser(_, __, context) {
      const number = verifiedNumber(context);
      if (!number) {
        // Without a verified number, the stored one decides whether the user must add a number or
        // only verify it.
        const hasNumber = findUser(context.db, requirePerson(context))?.phone;
        return {
          result: hasNumber ? 'PhoneNumberNotVerified' : 'PhoneNumberNotSet',
          message: VERIFY_FIRST,
        };
      }
      if (AGENT_REFUSALS[number]) return AGENT_REFUSALS[number];
      return { result: enrol(context, 'agent', number) ? 'Success' : 'AlreadyOnboarded' };
    },
  },
};

export default resolvers;
