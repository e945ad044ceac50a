import { isSignedBy } from '../../auth/secrets.ts';
import { sampleNameOf } from '../../sampleUsers.ts';
import type { Route } from '../../service.ts';
import { campaignCards } from './campaignCards.ts';

const routes: Route[] = [
  {
    method: 'GET',
    path: '/messaging/content-cards',
    handler({ service: { db }, query, headers, origin }) {
      const userId = query.get('user') ?? '';
      if (!isSignedBy(db, `messaging:${userId}`, String(headers['x-messaging-signature']))) {
        return { status: 401, json: { status: 'error', message: 'unauthorized' } };
      }
      return { json: sampleNameOf(db, userId) === 'sam' ? campaignCards(origin) : [] };
    },
  },
];

export default routes;
