/*
 * Answers GraphQL queries and mutations about notifications and to-do cards. The feed returns
 * stored rows, and the field resolvers turn each row into its read flag, parsed data and linked
 * records. Mutations hand their work to the card and feed modules.
 */
import { requirePerson, viewerOf } from '../../context.ts';
import type { Resolvers } from '../../schema.generated.ts';
import { change } from '../../support/change.ts';
import { accounts, connections } from '../accounts/rows.ts';
import { isRefundable } from '../feeRefunds/refundableFees.ts';
import { findSubscription } from '../recurring/subscriptions.ts';
import { findTransaction } from '../transactions/rows.ts';
import { actionNeeded } from './actionNeeded.ts';
import { LAST_MONTH_LINK } from './cardKinds.ts';
import { countUnread, feedPage, markFeedRead, readThrough } from './feed.ts';
import { dismissCard, finishMonthlyReview, openCards, snoozeCard, todoCards } from './todoCards.ts';

const resolvers: Resolvers = {
  User: {
    todoCards: (_, __, context) => todoCards(context),
    badgeItems(_, __, context) {
      const stuck = actionNeeded(context);
      // Flattens the lists, so two accounts and one ticket add 3 to the total.
      const rows = Object.values(stuck).flat().length;
      return { ...stuck, total: rows + openCards(context).length + countUnread(context) };
    },
    notificationFeedEvents: (_, page, context) => feedPage(context, page),
  },
  NotificationFeedEvent: {
    // One mark covers the whole feed: at 40, row 40 is read and row 41 is not.
    is_read: (row, _, context) => row.sequence <= readThrough(context),
    data(row, _, context) {
      const data = JSON.parse(row.data) as { kind: string };
      if (data.kind !== 'bank_fee') return data;
      // Worked out on each read, because a fee can stop being refundable after its event is
      // stored.
      return { ...data, isRefundable: isRefundable(context, row.transaction_id) };
    },
    account: (row, _, context) => accounts(context).get(row.account_id ?? ''),
    master_account: (row, _, context) => connections(context).get(row.master_account_id ?? ''),
    subscription(row, _, context) {
      const bill = findSubscription(context, row.subscription_id);
      // The event stays in the feed, but without a link to a suspended bill.
      return bill?.suspended ? null : bill;
    },
    transaction: (row, _, context) => findTransaction(context, row.transaction_id),
  },
  Mutation: {
    snoozeTodoCard(_, { input }, context) {
      snoozeCard(context, input.todoCardNodeId);
      return { viewer: viewerOf(context) };
    },
    dismissTodoCard(_, { input }, context) {
      dismissCard(context, input.todoCardNodeId);
      return { viewer: viewerOf(context) };
    },
    markNotificationFeedEventsRead(_, { input }, context) {
      change(context, () => markFeedRead(context));
      return { clientMutationId: input.clientMutationId };
    },
    followDeepLink: (_, { input }, context) => {
      requirePerson(context);
      // Searches within the address, so the scheme before the link does not matter. Other links
      // change nothing.
      if (input.url.includes(LAST_MONTH_LINK)) finishMonthlyReview(context);
      return {};
    },
  },
};

export default resolvers;
