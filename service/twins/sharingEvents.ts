import { deleteUser } from '../domains/deletion/deleteUser.ts';
import type { Event } from './Event.ts';
import type { Twin } from './openTwin.ts';

/**
 * The fields of notifications. They may differ after an event, because an additional notification
 * for one person changes the ids of the other person's.
 */
const FEED = ['NotificationFeedEvent.', 'User.notificationFeedEvents'];

/**
 * The fields that may differ after the partner has left. They contain notifications, or show who
 * shares the household.
 */
const CHANGES = [...FEED, 'User.organization', 'Organization.'];

/** Gives Bea a bank of her own in the shared household. */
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
