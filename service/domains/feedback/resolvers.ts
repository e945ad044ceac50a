/*
 * Gives each user a fixed referral code and stores feedback about the app. A code is computed on
 * request and needs no table. Feedback passes through `changeOnce`, so that a repeated request
 * does not store it twice.
 */
import { createHash } from 'node:crypto';
import { momentOf, requirePerson, type ServiceContext } from '../../context.ts';
import type { Resolvers } from '../../schema.generated.ts';
import { refuse } from '../../support/change.ts';
import { changeOnce } from '../../support/changeOnce.ts';
import { requireText } from '../../validation.ts';

/**
 * The `emoji` column accepts any text, so this list is the only limit on its values.
 */
const FACES = ['heart_eyes', 'smiley', 'unamused', 'angry'];

/**
 * Derives the code from the user's id, which never changes, so that links already sent keep
 * working.
 */
const referralCodeOf = (context: ServiceContext): string =>
  createHash('sha256')
    .update(`referral:${requirePerson(context)}`)
    .digest('hex')
    .slice(0, 12);

const resolvers: Resolvers = {
  User: {
    referralShareCodeAndIncentiveType: (_, __, context) => ({ shareCode: referralCodeOf(context) }),
  },
  Mutation: {
    SubmitFeedbackV2(_, { input }, context) {
      changeOnce(context, 'SubmitFeedbackV2', input, (__, personId) => {
        const emoji = input.emoji ?? null;
        if (emoji !== null && !FACES.includes(emoji)) refuse('emoji', 'Face is unknown');
        // With a face, the message may be empty and is then stored as null. Without one, it needs
        // at least one character.
        const message = requireText('message', input.message, { min: emoji ? 0 : 1, max: 5000 });
        context.db
          .prepare('INSERT INTO feedback VALUES (?, ?, ?, ?, ?, ?)')
          .run(
            personId,
            requireText('feature', input.feature),
            emoji,
            message || null,
            requireText('deviceType', input.deviceType),
            momentOf(context),
          );
      });
      return { clientMutationId: input.clientMutationId };
    },
  },
};

export default resolvers;
