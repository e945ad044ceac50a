/*
 * Serves a user's content cards: the campaigns for that sample user, followed by the offers. The
 * signature must match the user id in the query.
 */
import { isSignedBy } from '../../auth/secrets.ts';
import { unauthorized } from '../../auth/unauthorized.ts';
import { sampleNameOf } from '../../sampleUsers.ts';
import type { Route } from '../../service.ts';
import { offerCards } from '../offers/offerCards.ts';
import { campaignCards } from './campaignCards.ts';

const routes: Route[] = [
  {
    method: 'GET',
    path: '/messaging/content-cards',
    handler({ service: { db }, query, headers, origin }) {
      const userId = query.get('user') ?? '';
      if (!isSignedBy(db, `messaging:${userId}`, String(headers['x-messaging-signature']))) {
        return unauthorized;
      }
      // A user without campaigns still gets the offers.
      const campaigns = campaignCards(origin)[sampleNameOf(db, userId) ?? ''];
      return { json: [...(campaigns ?? []), ...offerCards(origin)] };
    },
  },
];

export default routes;
