/*
 * Handles the mutations that change bills and the transactions assigned to them. Most resolvers
 * look up the bill, do their work inside one change and return the result. The work itself is
 * mostly in `changes.ts`, while the code here decides which bills qualify and in which order the
 * steps run. Removed bills can still be found, so steps that need a visible bill check for that
 * themselves.
 */
import { requireHousehold, type ServiceContext } from '../../context.ts';
import type { Resolvers } from '../../schema.generated.ts';
import { change, requireFound } from '../../support/change.ts';
import { requireDay } from '../../validation.ts';
import { requireCategory } from '../categories/rows.ts';
import { forgetPayer } from '../manualIncome/fileDeposits.ts';
import { applyBillCategory } from '../transactions/billCategories.ts';
import { overrideTransactions } from '../transactions/overrides.ts';
import { findTransaction, requireRemaining } from '../transactions/rows.ts';
import {
  activate,
  changeSubscription,
  deactivate,
  hide,
  markPaid,
  restore,
  setCategory,
  write,
} from './changes.ts';
import { editSubscription } from './editSubscription.ts';
import { nextCharge } from './nextCharge.ts';
import { readServiceType } from './readInput.ts';
import { findSubscription, type SubscriptionRow } from './subscriptions.ts';

/**
 * Leaves out ids that match no transaction, so the result can be shorter than `ids`.
 */
const readTransactions = (context: ServiceContext, ids: string[]) =>
  ids.flatMap((id) => findTransaction(context, id) ?? []);

/**
 * Treats a removed bill like one that doesn't exist.
 */
function requireVisible(context: ServiceContext, id: string, field: string): SubscriptionRow {
  const row = findSubscription(context, id);
  return requireFound(row?.visible ? row : null, field);
}

/**
 * Assigns transactions to a bill, or takes them off their bill if `subscriptionId` is null. Both
 * lookups come before the first write.
 */
function attach(context: ServiceContext, transactionIds: string[], subscriptionId: string | null) {
  change(context, (householdId) => {
    const ids = requireRemaining(context, transactionIds).map(({ id }) => id);
    const row =
      subscriptionId === null
        ? null
        : requireVisible(context, subscriptionId, 'subscriptionNodeId');
    overrideTransactions(context.db, householdId, ids, { subscription_id: row?._id ?? null });
    // Passes the same bill number as the override above, so that the category follows the
    // assignment. With null, a purchase that the bill had moved to its category goes back to its
    // earlier one.
    applyBillCategory(context.db, ids, row?._id ?? null);
  });
  // Reads the transactions again after the change, so the answer has their new bill and category.
  return { transactions: readTransactions(context, transactionIds) };
}

/** Creates a mutation that needs only the subscription's id. */
const byId =
  (work: (context: ServiceContext, row: SubscriptionRow) => void) =>
  (_: unknown, { input }: { input: { subscriptionId: string } }, context: ServiceContext) =>
    changeSubscription(context, input.subscriptionId, (row) => work(context, row));

const resolvers: Resolvers = {
  Mutation: {
    attachTransactionsToSubscription: (_, { input }, context) =>
      attach(context, input.transactionNodeIds, input.subscriptionNodeId),
    removeTransactionsFromSubscription: (_, { input }, context) =>
      attach(context, input.transactionNodeIds, null),
    // Hides the bill instead of erasing it, which is why `changeSubscriptionCategory` can bring it
    // back.
    deleteSubscription(_, { input }, context) {
      changeSubscription(context, input.subscriptionId, (row) => hide(context, row));
      return { deletedId: input.subscriptionId };
    },
    markSubscriptionActive: byId((context, row) => {
      // A removed bill can't be reactivated this way. It has to be restored first.
      requireVisible(context, row.id, 'subscriptionId');
      activate(context, row);
    }),
    userCancelled: byId(deactivate),
    markSubscriptionUserNotRecognized: byId((context, row) => {
      hide(context, row);
      // Also drops the payer linked to this subscription, on top of hiding it.
      forgetPayer(context.db, requireHousehold(context), row._id);
    }),
    markSubscriptionPaid: (_, { input }, context) =>
      changeSubscription(context, input.subscriptionId, (row) => {
        // Without a date in the input, the mark goes on the next expected charge. If there is none
        // either, `requireDay` receives undefined.
        const day = input.chargeDate ?? nextCharge(context, row)?.chargeDate;
        markPaid(context, row, requireDay('chargeDate', day));
      }),
    setSubscriptionTransactionCategory(_, { input }, context) {
      const { subscriptionNodeId: id, transactionCategoryNodeId: category } = input;
      const moved = change(context, () => {
        requireCategory(context, category, 'transactionCategoryNodeId');
        const row = requireFound(findSubscription(context, id), 'subscriptionNodeId');
        // Records that the user chose this category, in the same change that moves the
        // transactions. Setting up the budget later is expected to leave such a bill where it is.
        write(context, row, { is_filed_by_user: 1 });
        return setCategory(context, row, category);
      });
      // Looks the bill up again, because `row` was read before the change.
      return {
        subscription: findSubscription(context, id),
        updatedTransactions: readTransactions(context, moved),
      };
    },
    // This input calls the bill's id `id`, so the field name is passed explicitly.
    updateSubscription: (_, { input }, context) =>
      changeSubscription(context, input.id, (row) => editSubscription(context, row, input), 'id'),
    changeSubscriptionCategory: (_, { input }, context) =>
      changeSubscription(context, input.subscriptionId, (row) => {
        // To restore a removed bill, the app sends this mutation with the type "subscription". That
        // type must not replace the bill's own.
        const type = row.visible || !row.service_type ? input.service_type : null;
        // A null type adds no column, so a removed bill of type "utility" keeps it when the app
        // sends "subscription". A visible bill, or one without a type, takes the type sent. The
        // custom type has no such protection: leaving it out of the input clears it.
        write(context, row, {
          ...(type && { service_type: readServiceType(type) }),
          custom_service_type: input.custom_service_type ?? null,
        });
        // Runs for visible bills too, since the same mutation serves both to change a type and to
        // restore.
        restore(context, row);
      }),
  },
};

export default resolvers;
