import type { Event } from './Event.ts';
import type { Twin } from './openTwin.ts';

/**
 * Fields with the day on which an account was linked. They may differ after the event, because
 * linking the account again changes them.
 */
const LINKED_ON = ['Account.firstSyncDate', 'Account.created_at'];

/**
 * Fields that may differ after the event, because users get other notifications and tasks while a
 * bank is unlinked or broken.
 */
const NOTIFICATION_FIELDS = [
  'NotificationFeedEvent.',
  'User.notificationFeedEvents',
  'User.badgeItems',
  // While a bank is unlinked, a task may be missing. The other tasks of that day then get different
  // ids, so all of their fields seem to differ.
  'GenericTodoCard.',
  'User.todoCards',
];

const unlink = ({ send, connection }: Twin, bank: string) =>
  send('unlinkMasterAccount', { id: connection(bank) });

export const BANK_EVENTS: Record<string, Event> = {
  'a bank is unlinked and linked again': {
    async happens(twin) {
      await unlink(twin, 'highland');
      await twin.link('highland');
    },
    changes: LINKED_ON,
  },
  'a bank with a hidden card is unlinked and linked again': {
    async first({ send, account, pass }) {
      pass(3);
      await send('requestDisableAccount', { accountId: account('highland', 'card') });
      pass(4);
    },
    async happens(twin) {
      await unlink(twin, 'highland');
      await twin.link('highland');
    },
    changes: LINKED_ON,
  },
  'a card with imported statements is unlinked and created again': {
    async happens(twin) {
      await unlink(twin, 'apple_card');
      twin.wait();
      await twin.send('createAppleCardAccount');
    },
    changes: LINKED_ON,
  },
  'a bank is linked again after two weeks': {
    async happens(twin) {
      await unlink(twin, 'highland');
      twin.pass(14);
      await twin.link('highland');
    },
    changes: [...LINKED_ON, ...NOTIFICATION_FIELDS],
  },
  'the bank that paid for savings is unlinked and linked again': {
    async first({ send, find, pass }) {
      await send('closeSavingsPlan', { savingsPlanNodeId: find('SELECT id FROM savings_plans') });
      pass(7);
    },
    async happens(twin) {
      await unlink(twin, 'lakeshore');
      await twin.link('lakeshore');
    },
    changes: LINKED_ON,
  },
  'another bank is linked and unlinked': {
    async happens(twin) {
      await twin.link('harborview');
      await unlink(twin, 'harborview');
    },
  },
  'a bank breaks and is repaired': {
    async happens(twin) {
      const id = twin.connection('highland');
      twin.db
        .prepare(
          `UPDATE master_accounts SET status = 'disconnected', meta_status = 'requires_attention'
           WHERE id = ?`,
        )
        .run(id);
      twin.pass(7);
      await twin.link('highland');
    },
    changes: NOTIFICATION_FIELDS,
  },
  'an account is hidden and shown again': {
    async happens({ send, account, pass }) {
      const accountId = account('highland', 'card');
      await send('requestDisableAccount', { accountId, deleteHistory: true });
      pass(7);
      await send('requestEnableAccount', { accountId });
    },
  },
};
