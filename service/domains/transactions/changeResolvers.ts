/*
 * Resolves the mutations that edit, add, split, delete and report transactions, and the one that
 * saves interface settings. Edits of a field mostly go through `changeOne` or `changeSeveral`,
 * which pass the ids through `withParts` and store the changes as overrides, so that a bulk edit
 * can be undone with the ids it returns. Single edits run in `change`, while bulk edits and the
 * manual, report and undo mutations run in `changeOnce`, which deals with repeated requests.
 * Transactions in an answer are read after the change has run.
 */
import { randomUUID } from 'node:crypto';
import { userDayOf, viewerOf, type ServiceContext } from '../../context.ts';
import type { MutationResolvers, Resolvers } from '../../schema.generated.ts';
import { change, refuse } from '../../support/change.ts';
import { changeOnce } from '../../support/changeOnce.ts';
import { saveSetting } from '../../support/settings.ts';
import { requireCents, requireDay, requireOwned, requireText } from '../../validation.ts';
import { requireCategory } from '../categories/rows.ts';
import { categoryId } from '../categories/standardCategories.ts';
import { assignPayments } from '../recurring/assignPayments.ts';
import { withRulesApplied } from '../transactionRules/applyRules.ts';
import {
  setUserCategory,
  overrideTransactions,
  stillHold,
  undoOverrides,
  type TransactionChanges,
} from './overrides.ts';
import { readAgain } from './readAgain.ts';
import {
  findTransaction,
  requireRemaining,
  requireTransactions,
  type TransactionRow,
} from './rows.ts';
import { deleteSplits, readName, readNote, splitInto } from './splits.ts';
import { withParts } from './withParts.ts';

function changeOne(context: ServiceContext, id: string, changes: TransactionChanges) {
  change(context, (householdId) => {
    const [{ id: found }] = requireTransactions(context, [id], 'transactionNodeId') as [
      TransactionRow,
    ];
    // The overrides go to all ids from `withParts`, while the answer holds only the requested
    // transaction.
    const ids = withParts(context.db, [found], changes);
    overrideTransactions(context.db, householdId, ids, changes);
  });
  return { transaction: findTransaction(context, id)! };
}

/**
 * Changes several transactions, and returns the ids that are needed to undo the changes. If the app
 * repeats the request after a lost response, nothing changes.
 */
function changeSeveral(
  context: ServiceContext,
  mutation: string,
  input: { transactionNodeIds: string[]; clientMutationId?: string | null },
  changes: TransactionChanges,
) {
  const ids = input.transactionNodeIds;
  const { result: transactionOverrideIds } = changeOnce(
    context,
    mutation,
    input,
    (householdId) => {
      const found = requireRemaining(context, ids).map((row) => row.id);
      const all = withParts(context.db, found, changes);
      return overrideTransactions(context.db, householdId, all, changes);
    },
    (overrideIds) => stillHold(context.db, overrideIds),
  );
  // Reads the requested ids, not the longer list that `withParts` may give, so a repeated request
  // gets its transactions in the same way as the first.
  return { transactions: readAgain(context, ids), transactionOverrideIds };
}

const addManualTransaction: MutationResolvers['addManualTransaction'] = (_, { input }, context) => {
  const add = (householdId: string) => {
    const id = `transaction_${randomUUID()}`;
    const name = requireText('name', input.name);
    const day = requireDay('date', input.date);
    const amount = requireCents('amount', input.amount);
    if (amount === 0) refuse('amount', 'Amount must not be zero');
    // Without a chosen category the transaction starts in `other`, and a rule may still move it,
    // because the last `setUserCategory` below runs only for a category from the input.
    const category = input.transactionCategoryNodeId ?? categoryId('other');
    requireCategory(context, category, 'transactionCategoryNodeId');
    if (input.accountNodeId) {
      const owned = { table: 'accounts', id: input.accountNodeId, userId: householdId };
      requireOwned(context.db, { ...owned, field: 'accountNodeId' });
    }
    // One day fills `date`, `bank_date` and `posted_date`, and one name fills `bank_name` and
    // `clean_name`. `entered_beside` keeps the ids of the household's master accounts at the time
    // of entry, as a JSON array that is `[]` if there are none.
    const insert = context.db.prepare(
      `INSERT INTO transactions (id, user_id, account_id, date, bank_date, posted_date, amount,
         bank_name, clean_name, category_id, type, manual, note, entered_beside)
       VALUES (?1, ?2, ?3, ?4, ?4, ?4, ?5, ?6, ?6, ?7, 'cash', 1, ?8,
         (SELECT json_group_array(id) FROM master_accounts WHERE user_id = ?2))`,
    );
    // The insert has to happen inside the callback, so that the rules are applied to the new row
    // as well.
    withRulesApplied(context.db, householdId, () => {
      insert.run(
        id,
        householdId,
        input.accountNodeId || null,
        day,
        amount,
        name,
        categoryId('other'),
        readNote(input.note),
      );
      setUserCategory(context.db, id, category);
    });
    // The category that the user chose in the form overrides the one from a rule.
    if (input.transactionCategoryNodeId) setUserCategory(context.db, id, category);
    // The transaction is stored under the household's id, so that id replaces the one from
    // `userDayOf`.
    assignPayments({ ...userDayOf(context), userId: householdId });
    return id;
  };
  // Both callbacks at the end take the id from an earlier run: the first tells whether that
  // transaction still exists, and the second deletes it.
  const { result: id, isRepeat } = changeOnce(
    context,
    'addManualTransaction',
    input,
    add,
    (id) => findTransaction(context, id) !== null,
    (id) => context.db.prepare('DELETE FROM transactions WHERE id = ?').run(id),
  );
  return { transaction: findTransaction(context, id), isRepeat };
};

const deleteManualTransaction: MutationResolvers['deleteManualTransaction'] = (
  _,
  { input },
  context,
) => {
  changeOnce(context, 'deleteManualTransaction', input, () => {
    const [row] = requireTransactions(context, [input.transactionNodeId], 'transactionNodeId');
    if (!row!.manual) refuse('transactionNodeId', 'Only manual transactions can be deleted');
    // Without this check the remaining parts would no longer add up. If 702 is split into 2 and
    // 700, deleting the 2 would leave 700.
    if (row!.split_parent_id)
      refuse(
        'transactionNodeId',
        'You can’t delete just one part of a split. Remove the split first.',
      );
    context.db.prepare('DELETE FROM transactions WHERE id = ?').run(row!.id);
  });
  // Takes the id from the input, because the row can no longer be read.
  return { deletedId: input.transactionNodeId };
};

const splitTransaction: MutationResolvers['splitTransaction'] = (_, { input }, context) => {
  change(context, () => splitInto(context, input));
  return { transaction: findTransaction(context, input.transactionNodeId) };
};

const unsplitTransaction: MutationResolvers['unsplitTransaction'] = (_, { input }, context) => {
  const id = input.transactionNodeId;
  // The id is checked before `deleteSplits` runs. The ids of the deleted parts go into the answer,
  // as a later read can't find them.
  const deletedIds = change(context, () => {
    requireTransactions(context, [id], 'transactionNodeId');
    return deleteSplits(context, id);
  });
  return { transaction: findTransaction(context, id), deletedIds };
};

const reportBadTransactionData: MutationResolvers['reportBadTransactionData'] = (
  _,
  { input },
  context,
) => {
  // Each run creates a random report id, so with a plain `change` a repeated request would store a
  // second report. The whole input is kept as JSON, which needs no column for each field.
  changeOnce(context, 'reportBadTransactionData', input, (householdId) => {
    requireTransactions(context, [input.transactionNodeId], 'transactionNodeId');
    context.db
      .prepare(
        `INSERT INTO data_reports (id, user_id, transaction_id, report, created_at)
         VALUES (?, ?, ?, ?, ?)`,
      )
      .run(
        `report_${randomUUID()}`,
        householdId,
        input.transactionNodeId,
        JSON.stringify(input),
        new Date().toISOString(),
      );
  });
  return { success: true };
};

const resolvers: Resolvers = {
  Mutation: {
    // The new value is checked while the arguments are built, so a bad date is refused before the
    // change begins. The same holds for the names below.
    changeTransactionDate: (_, { input }, context) =>
      changeOne(context, input.transactionNodeId, { date: requireDay('date', input.date) }),
    changeTransactionDates: (_, { input }, context) =>
      changeSeveral(context, 'changeTransactionDates', input, {
        date: requireDay('date', input.date),
      }),
    renameTransaction: (_, { input }, context) =>
      changeOne(context, input.transactionNodeId, { custom_name: readName(input.customName) }),
    renameTransactions: (_, { input }, context) =>
      changeSeveral(context, 'renameTransactions', input, {
        custom_name: readName(input.customName),
      }),
    // A missing value becomes null, which means that the transaction is ignored nowhere.
    setTransactionIgnored: (_, { input }, context) =>
      changeOne(context, input.transactionNodeId, { ignored_from: input.ignored ?? null }),
    setTransactionsIgnored: (_, { input }, context) =>
      changeSeveral(context, 'setTransactionsIgnored', input, {
        ignored_from: input.setIgnored ?? null,
      }),
    setTransactionCategory: (_, { input }, context) => {
      const { transactionNodeId: id, transactionCategoryNodeId: category } = input;
      // `changeOne` doesn't check the values it is given, so the category must be checked first.
      requireCategory(context, category, 'transactionCategoryNodeId');
      const { transaction } = changeOne(context, id, { category_id: category });
      return { updatedTransactions: [transaction] };
    },
    setTransactionsCategory: (_, { input }, context) => {
      const category = input.transactionCategoryNodeId;
      requireCategory(context, category, 'transactionCategoryNodeId');
      return changeSeveral(context, 'setTransactionsCategory', input, { category_id: category });
    },
    setTransactionTaxDeductible: (_, { input }, context) => {
      // SQLite has no boolean type, so the flag is stored as 1 or 0.
      const changes = { tax_deductible: Number(input.taxDeductible) };
      const { transaction } = changeOne(context, input.transactionNodeId, changes);
      return { transactions: [transaction] };
    },
    setTransactionNote: (_, { input }, context) => {
      const id = input.transactionNodeId;
      change(context, () => {
        requireTransactions(context, [id], 'transactionNodeId');
        const note = readNote(input.note);
        // A note is written straight to the rows, not through `overrideTransactions`. It therefore
        // yields no override id that could be used to undo it.
        const save = context.db.prepare('UPDATE transactions SET note = ? WHERE id = ?');
        for (const one of withParts(context.db, [id], { note })) save.run(note, one);
      });
      return { transaction: findTransaction(context, id) };
    },
    undoRecentBulkTransactionOverrides: (_, { input }, context) => {
      const { result } = changeOnce(
        context,
        'undoRecentBulkTransactionOverrides',
        input,
        (householdId) => {
          // The input holds ids of overrides, but `undoOverrides` returns ids of transactions,
          // which `readAgain` needs for the answer.
          const ids = undoOverrides(context.db, householdId, { ids: input.transactionOverrideIds });
          // Refusing inside the callback makes the request fail, instead of answering with an
          // empty list.
          if (ids.length === 0) refuse('transactionOverrideIds', 'There is nothing to undo');
          return ids;
        },
      );
      return { transactions: readAgain(context, result) };
    },
    addManualTransaction,
    deleteManualTransaction,
    splitTransaction,
    unsplitTransaction,
    reportBadTransactionData,
    updateUserUiSettings: (_, { input }, context) => {
      const viewer = change(context, () => {
        const { splitTransactions, currentDashboardSwipeyCard: card } = input;
        // A setting that is left out of the input is undefined and stays as it is, while an
        // explicit null is passed on to be saved.
        if (splitTransactions !== undefined) {
          saveSetting(context, 'split_transactions', splitTransactions);
        }
        if (card !== undefined) saveSetting(context, 'current_dashboard_swipey_card', card);
        // The viewer is read after both saves, so the answer includes the new settings.
        return viewerOf(context);
      });
      return { viewer };
    },
  },
};

export default resolvers;
