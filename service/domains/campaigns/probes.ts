/*
 * Supplies a probe address for the content card route, signed for its user.
 */
import { sign } from '../../auth/secrets.ts';
import type { Probes } from '../../domain.ts';

export default {
  addresses: ({ db }) => ({
    '/messaging/content-cards?user=user_sam': {
      'x-messaging-signature': sign(db, 'messaging:user_sam'),
    },
  }),
} satisfies Probes;
