/*
 * Describes changes that cancel themselves out, for a comparison between a household where they
 * happen and one where they do not. Each entry looks up its objects through the twin and sends its
 * mutations in order. No entry sets `changes` or `seenBy`, so both people's data is compared and
 * no field may differ.
 */
import type { Event } from './Event.ts';
import { CREDIT_DETAILS } from './makeHousehold.ts';

/**
 * In each event, a user changes something and then changes it back. Nothing may differ afterwards,
 * not even in data that refers to the changed object.
 */
export const EVERYDAY_EVENTS: Record<string, Event> = {
  'a bill is taken off the list and put back': {
    async happens({ send, bill, wait }) {
      const subscriptionId = bill('highland', 'verizon');
      await send('deleteSubscription', { subscriptionId });
      wait();
      await send('changeSubscriptionCategory', { subscriptionId, service_type: 'bill' });
    },
  },
  'a bill is ended and then continued': {
    async happens({ send, bill, wait }) {
      const subscriptionId = bill('highland', 'verizon');
      await send('userCancelled', { subscriptionId });
      wait();
      await send('markSubscriptionActive', { subscriptionId });
    },
  },
  'a bill’s payments are removed from it and added again': {
    async happens({ send, bill, db }) {
      const subscriptionNodeId = bill('highland', 'yoga');
      // The ids are read before the removal, because this query finds payments by their link to
      // the bill. The prefix turns a stored 12 into `subscription_12`, the form that `bill`
      // returns.
      const transactionNodeIds = db
        .prepare("SELECT id FROM transactions WHERE 'subscription_' || subscription_id = ?")
        .all(subscriptionNodeId)
        .map(({ id }) => id);
      await send('removeTransactionsFromSubscription', { transactionNodeIds });
      await send('attachTransactionsToSubscription', { transactionNodeIds, subscriptionNodeId });
    },
  },
  'the budget is set up again': {
    // There is no step back here. These are the same amounts and the same bill that
    // `makeHousehold` saved, so saving them again must change nothing.
    happens: ({ send, bill, today }) =>
      send('saveBudgetPlanAndUpdateSubscriptionCategories', {
        month: today(),
        custom_income: 600_000,
        custom_bills: 100_000,
        subscriptionIdsBillsAndUtilities: [bill('highland', 'verizon')],
        subscriptionIdsUncategorized: [],
      }),
  },
  'a category is created and deleted': {
    async happens({ send, find }) {
      await send('createCustomTransactionCategoryWithCategoryTypes', {
        label: 'Boat',
        iconKey: 'ship',
        color: '#3560D0',
        categoryType: 'expense',
      });
      await send('deleteCustomTransactionCategory', {
        transactionCategoryNodeId: find("SELECT id FROM categories WHERE label = 'Boat'"),
      });
    },
  },
  'a card is changed to another type and back': {
    async happens({ send, account, pass }) {
      const accountId = account('highland', 'card');
      await send('updateAccount', { accountId, customType: 'saving' });
      // A week is simulated while the card has the other type, so the daily work of those days
      // runs on it too.
      pass(7);
      await send('updateAccount', { accountId, customType: 'credit' });
    },
  },
  'credit monitoring is canceled and started again': {
    async happens({ send }) {
      await send('disenrollVelmorExperianUser');
      await send('enrollVelmorExperianUser', CREDIT_DETAILS);
    },
  },
};
