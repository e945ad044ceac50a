import { randomUUID } from 'node:crypto';
import { viewerOf, type ServiceContext } from '../../context.ts';
import type { MutationResolvers, Resolvers } from '../../schema.generated.ts';
import { change, refuse } from '../../support/change.ts';
import { saveSetting } from '../../support/settings.ts';
import { requireCents, requireDay, requireOwned, requireText } from '../../validation.ts';
import { requireCategory } from '../categories/rows.ts';
import { categoryId } from '../categories/standardCategories.ts';
import { overrideTransactions, undoOverrides, type TransactionChanges } from './overrides.ts';
import { readAgain } from './readAgain.ts';
import { findTransaction, requireTransactions, type TransactionRow } from './rows.ts';

function changeOne(context: ServiceContext, id: string, changes: TransactionChanges) {
  change(context, (householdId) => {
    const [{ id: found }] = requireTransactions(context, [id], 'transactionNodeId') as [
      TransactionRow,
    ];
    overrideTransactions(context.db, householdId, [found], changes);
  });
  return { transaction: findTransaction(context, id)! };
}

function changeSeveral(context: ServiceContext, ids: string[], changes: TransactionChanges) {
  const transactionOverrideIds = change(context, (householdId) => {
    const found = requireTransactions(context, ids).map((row) => row.id);
    return overrideTransactions(context.db, householdId, found, changes);
  });
  return { transactions: readAgain(context, ids), transactionOverrideIds };
}

/** Without a name the bank's own comes back. */
const readName = (name: string | null | undefined) =>
  name?.trim() ? requireText('customName', name) : null;

const addManualTransaction: MutationResolvers['addManualTransaction'] = (_, { input }, context) => {
  const id = `transaction_${randomUUID()}`;
  change(context, (householdId) => {
    const name = requireText('name', input.name);
    const day = requireDay('date', input.date);
    const amount = requireCents('amount', input.amount);
    if (amount === 0) refuse('amount', 'Amount must not be zero');
    const category = input.transactionCategoryNodeId ?? categoryId('other');
    requireCategory(context, category, 'transactionCategoryNodeId');
    if (input.accountNodeId) {
      const owned = { table: 'accounts', id: input.accountNodeId, userId: householdId };
      requireOwned(context.db, { ...owned, field: 'accountNodeId' });
    }
    context.db
      .prepare(
        `INSERT INTO transactions (id, user_id, account_id, date, bank_date, posted_date, amount,
           bank_name, clean_name, category_id, type, manual, note)
         VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?, 'cash', 1, ?)`,
      )
      .run(
        id,
        householdId,
        input.accountNodeId || null,
        day,
        day,
        day,
        amount,
        name,
        name,
        category,
        input.note?.trim() || null,
      );
  });
  return { transaction: findTransaction(context, id) };
};

const deleteManualTransaction: MutationResolvers['deleteManualTransaction'] = (
  _,
  { input },
  context,
) => {
  return change(context, () => {
    const [row] = requireTransactions(context, [input.transactionNodeId], 'transactionNodeId');
    if (!row!.manual) refuse('transactionNodeId', 'Only manual transactions can be deleted');
    context.db.prepare('DELETE FROM transactions WHERE id = ?').run(row!.id);
    return { deletedId: row!.id };
  });
};

function deleteSplits({ db }: ServiceContext, parentId: string): string[] {
  const ids = db.prepare('SELECT id FROM transactions WHERE split_parent_id = ?').all(parentId);
  db.prepare('DELETE FROM transactions WHERE split_parent_id = ?').run(parentId);
  db.prepare('UPDATE transactions SET hidden = hidden & ~1 WHERE id = ?').run(parentId);
  return ids.map((row) => row['id'] as string);
}

const splitTransaction: MutationResolvers['splitTransaction'] = (_, { input }, context) => {
  const { transactionNodeId: parentId, splits, splitStatus } = input;
  change(context, () => {
    const [parent] = requireTransactions(context, [parentId], 'transactionNodeId');
    if (parent!.split_parent_id) refuse('transactionNodeId', 'A part can’t be split again');
    if (splits.length < 2) refuse('splits', 'A split needs at least two parts');
    const amounts = splits.map(({ amount }) => requireCents('splits', amount));
    if (amounts.some((amount) => Math.sign(amount) !== Math.sign(parent!.amount))) {
      refuse('splits', 'Every part needs an amount');
    }
    if (amounts.reduce((sum, amount) => sum + amount, 0) !== parent!.amount) {
      refuse('splits', 'The parts must add up to the whole');
    }
    deleteSplits(context, parentId);
    for (const split of splits) {
      const category = split.transactionCategoryNodeId ?? parent!.category_id;
      requireCategory(context, category, 'splits');
      const id = `transaction_${randomUUID()}`;
      context.db
        .prepare(
          `INSERT INTO transactions (id, user_id, account_id, date, bank_date, posted_date, amount,
             bank_name, clean_name, custom_name, category_id, service_id, type, pending, manual,
             note, tax_deductible, ignored_from, split_status, split_parent_id)
           SELECT ?, user_id, account_id, date, bank_date, posted_date, ?, bank_name, clean_name, ?,
             ?, service_id, type, pending, manual, ?, tax_deductible, ?, ?, id
           FROM transactions WHERE id = ?`,
        )
        .run(
          id,
          split.amount,
          readName(split.customName),
          category,
          split.note?.trim() || null,
          split.ignoredFrom ?? null,
          splitStatus ?? 'child',
          parentId,
        );
      context.db
        .prepare(
          `INSERT INTO transaction_tags (transaction_id, tag_id, applied_at)
           SELECT ?, tag_id, applied_at FROM transaction_tags WHERE transaction_id = ?`,
        )
        .run(id, parentId);
    }
    context.db.prepare('UPDATE transactions SET hidden = hidden | 1 WHERE id = ?').run(parentId);
  });
  return { transaction: findTransaction(context, parentId) };
};

const unsplitTransaction: MutationResolvers['unsplitTransaction'] = (_, { input }, context) => {
  const id = input.transactionNodeId;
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
  change(context, (householdId) => {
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
    changeTransactionDate: (_, { input }, context) =>
      changeOne(context, input.transactionNodeId, { date: requireDay('date', input.date) }),
    changeTransactionDates: (_, { input }, context) =>
      changeSeveral(context, input.transactionNodeIds, { date: requireDay('date', input.date) }),
    renameTransaction: (_, { input }, context) =>
      changeOne(context, input.transactionNodeId, { custom_name: readName(input.customName) }),
    renameTransactions: (_, { input }, context) =>
      changeSeveral(context, input.transactionNodeIds, { custom_name: readName(input.customName) }),
    setTransactionIgnored: (_, { input }, context) =>
      changeOne(context, input.transactionNodeId, { ignored_from: input.ignored ?? null }),
    setTransactionsIgnored: (_, { input }, context) =>
      changeSeveral(context, input.transactionNodeIds, { ignored_from: input.setIgnored ?? null }),
    setTransactionCategory: (_, { input }, context) => {
      const { transactionNodeId: id, transactionCategoryNodeId: category } = input;
      requireCategory(context, category, 'transactionCategoryNodeId');
      const { transaction } = changeOne(context, id, { category_id: category });
      return { updatedTransactions: [transaction] };
    },
    setTransactionsCategory: (_, { input }, context) => {
      const category = input.transactionCategoryNodeId;
      requireCategory(context, category, 'transactionCategoryNodeId');
      return changeSeveral(context, input.transactionNodeIds, { category_id: category });
    },
    setTransactionTaxDeductible: (_, { input }, context) => {
      const changes = { tax_deductible: Number(input.taxDeductible) };
      const { transaction } = changeOne(context, input.transactionNodeId, changes);
      return { transactions: [transaction] };
    },
    setTransactionNote: (_, { input }, context) => {
      const id = input.transactionNodeId;
      change(context, () => {
        requireTransactions(context, [id], 'transactionNodeId');
        const note = input.note?.trim() ? requireText('note', input.note, { max: 2000 }) : null;
        context.db.prepare('UPDATE transactions SET note = ? WHERE id = ?').run(note, id);
      });
      return { transaction: findTransaction(context, id) };
    },
    undoRecentBulkTransactionOverrides: (_, { input }, context) => {
      const ids = change(context, (householdId) =>
        undoOverrides(context.db, householdId, { ids: input.transactionOverrideIds }),
      );
      if (ids.length === 0) refuse('transactionOverrideIds', 'There is nothing to undo');
      return { transactions: readAgain(context, ids) };
    },
    addManualTransaction,
    deleteManualTransaction,
    splitTransaction,
    unsplitTransaction,
    reportBadTransactionData,
    updateUserUiSettings: (_, { input }, context) => {
      const viewer = change(context, () => {
        const { splitTransactions, currentDashboardSwipeyCard: card } = input;
        if (splitTransactions !== undefined) {
          saveSetting(context, 'split_transactions', splitTransactions);
        }
        if (card !== undefined) saveSetting(context, 'current_dashboard_swipey_card', card);
        return viewerOf(context);
      });
      return { viewer };
    },
  },
};

export default resolvers;
