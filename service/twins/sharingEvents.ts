import { deleteUser } from '../domains/deletion/deleteUser.ts';
import type { Event } from './Event.ts';
import type { Twin } from './openTwin.ts';

/** The feed numbers its messages through, whoever gets them. */
const FEED = ['NotificationFeedEvent.', 'User.notificationFeedEvents'];

/** With whom one shares. */
const CHANGES = [...FEED, 'User.organization', 'Organization.'];

/** Bea has a bank of her own in the household, until she goes. */
async function bringOwnBank(twin: Twin) {
  await twin.link('pinecrest', 'bea');
  twin.pass(3);
}

export const SHARING_EVENTS: Record<string, Event> = {
  'the partner leaves': {
    seenBy: ['ada'],
    async happens(twin) {
      await bringOwnBank(twin);
      await twin.send('dissolveOrganization', {}, { by: 'bea' });
    },
    changes: CHANGES,
  },
  'the owner removes the partner': {
    seenBy: ['ada'],
    async happens(twin) {
      await bringOwnBank(twin);
      await twin.send('dissolveOrganization');
    },
    changes: CHANGES,
  },
  'the partner leaves, and deletes their account': {
    seenBy: ['ada'],
    async happens(twin) {
      await bringOwnBank(twin);
      await twin.send('dissolveOrganization', {}, { by: 'bea' });
      deleteUser(twin.contextOf('bea'));
    },
    changes: CHANGES,
  },
  'the owner deletes their account': {
    seenBy: ['bea'],
    async first(twin) {
      await bringOwnBank(twin);
      await twin.send('dissolveOrganization', {}, { by: 'bea' });
      await twin.link('pinecrest', 'bea', 'bea');
    },
    happens: async ({ contextOf }) => deleteUser(contextOf('ada')),
    changes: FEED,
  },
};
