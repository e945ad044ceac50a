/*
 * Holds the mutations that edit, add, delete, split and report transactions, plus one that saves
 * interface settings. Most field edits go through changeOne or changeSeveral, which check the ids
 * and record overrides; the bulk form returns override ids that can later be undone. Notes, manual
 * entries and splits are written to the tables directly. Writes run inside change, and edited
 * transactions are read again afterwards so that the answer shows what was stored.
 */
import { randomUUID } from 'node:crypto';
import type { ServiceContext } from '../context.ts';
import { categoryId } from '../data/categories.ts';
import { overrideTransactions, undoOverrides, type TransactionChanges } from '../data/overrides.ts';
import type { Resolvers } from '../schema.ts';
import { requireCents, requireDay, requireOwned, requireText } from '../validation.ts';
import { change, refuse, requireCategory, requireTransactions } from './support/change.ts';
import { readAgain } from './support/readAgain.ts';
import { findTransaction, type TransactionRow } from './support/rows.ts';
import { saveSetting } from './support/settings.ts';

/**
 * Shapes of the mutation arguments. Single and Several add one transaction id or a list of them to
 * the mutation's own fields.
 */
type Input<Fields> = { input: Fields };
type Single<Fields = object> = Input<{ transactionNodeId: string } & Fields>;
type Several<Fields = object> = Input<{ transactionNodeIds: string[] } & Fields>;

/**
 * Overrides fields of one transaction. The override is written for the row that
 * requireTransactions returned, not for the id as sent, and the final read has to follow change to
 * include the new values.
 */
function changeOne(context: ServiceContext, id: string, changes: TransactionChanges) {
  change(context, (userId) => {
    const [{ id: found }] = requireTransactions(context, [id], 'transactionNodeId') as [
      TransactionRow,
    ];
    overrideTransactions(context.db, userId, [found], changes);
  });
  return { transaction: findTransaction(context, id) };
}

/**
 * The override ids are returned beside the transactions because undoRecentBulkTransactionOverrides
 * needs them to take this change back.
 */
function changeSeveral(context: ServiceContext, ids: string[], changes: TransactionChanges) {
  const transactionOverrideIds = change(context, (userId) => {
    const found = requireTransactions(context, ids).map((row) => row.id);
    return overrideTransactions(context.db, userId, found, changes);
  });
  return { transactions: readAgain(context, ids), transactionOverrideIds };
}

/** Without a name the bank's own comes back. */
const readName = (name: string | null | undefined) =>
  name?.trim() ? requireText('customName', name) : null;

/**
 * Adds a cash transaction entered by the user. It is marked with manual = 1, which
 * deleteManualTransaction checks before it deletes and which makes authorized_date null when the
 * row is resolved.
 */
function addManualTransaction(
  _: unknown,
  {
    input,
  }: Input<{
    name: string;
    amount: number;
    date: string;
    transactionCategoryNodeId?: string | null;
    accountNodeId?: string | null;
    note?: string | null;
  }>,
  context: ServiceContext,
) {
  // Created outside change so that the read at the end can use the same id.
  const id = `transaction_${randomUUID()}`;
  change(context, (userId) => {
    const name = requireText('name', input.name);
    const day = requireDay('date', input.date);
    const amount = requireCents('amount', input.amount);
    if (amount === 0) refuse('amount', 'Amount must not be zero');
    // Without a category the entry falls under 'other', and that default passes through the same
    // check as a category sent by the client.
    const category = input.transactionCategoryNodeId ?? categoryId('other');
    requireCategory(context, category, 'transactionCategoryNodeId');
    // The account is optional and stored as null when missing. A given one must belong to the
    // user, since the id comes from the client.
    if (input.accountNodeId) {
      const owned = { table: 'accounts', id: input.accountNodeId, userId };
      requireOwned(context.db, { ...owned, field: 'accountNodeId' });
    }
    // No bank data exists for such an entry, so the one day fills all three date columns and the
    // one name fills both name columns. A blank note becomes null.
    context.db
      .prepare(
        `INSERT INTO transactions (id, user_id, account_id, date, bank_date, posted_date, amount,
           bank_name, clean_name, category_id, type, manual, note)
         VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?, 'cash', 1, ?)`,
      )
      .run(
        id,
        userId,
        input.accountNodeId ?? null,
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
}

function deleteManualTransaction(_: unknown, { input }: Single, context: ServiceContext) {
  return change(context, () => {
    const [row] = requireTransactions(context, [input.transactionNodeId], 'transactionNodeId');
    // Only rows with the manual flag get past this point. The DELETE below relies on refuse not
    // returning.
    if (!row!.manual) refuse('transactionNodeId', 'Only manual transactions can be deleted');
    context.db.prepare('DELETE FROM transactions WHERE id = ?').run(row!.id);
    return { deletedId: row!.id };
  });
}

/**
 * One part of a split. The amount is in cents with the same sign as the parent's. A missing
 * category is taken from the parent, while a missing note, name or ignoredFrom becomes null and is
 * not inherited.
 */
interface Split {
  amount: number;
  note?: string | null;
  transactionCategoryNodeId?: string | null;
  ignoredFrom?: string | null;
  customName?: string | null;
}

/**
 * Removes the parts of a split and brings the parent back into view. It serves both to undo a
 * split and to clear an earlier one before splitting anew. For a transaction without parts it
 * deletes nothing and returns an empty array.
 */
function deleteSplits({ db }: ServiceContext, parentId: string): string[] {
  // The ids must be read before the DELETE, which removes the rows they come from.
  const ids = db.prepare('SELECT id FROM transactions WHERE split_parent_id = ?').all(parentId);
  db.prepare('DELETE FROM transactions WHERE split_parent_id = ?').run(parentId);
  // hidden is a set of bit flags, and bit 1 marks a transaction replaced by its parts. Clearing
  // that bit alone turns 1 into 0 and 3 into 2, so a row with another flag stays hidden.
  db.prepare('UPDATE transactions SET hidden = hidden & ~1 WHERE id = ?').run(parentId);
  return ids.map((row) => row['id'] as string);
}

/**
 * Replaces a transaction by two or more parts. The parent row is kept with bit 1 of hidden set,
 * and the parts point to it through split_parent_id. Queries that ask for hidden = 0 therefore
 * leave the parent out, and its amount isn't counted on top of its parts.
 */
function splitTransaction(
  _: unknown,
  { input }: Single<{ splits: Split[]; splitStatus?: string | null }>,
  context: ServiceContext,
) {
  const { transactionNodeId: parentId, splits, splitStatus } = input;
  change(context, () => {
    const [parent] = requireTransactions(context, [parentId], 'transactionNodeId');
    // Splits stay one level deep. deleteSplits removes direct parts only, so parts of a part would
    // be left behind.
    if (parent!.split_parent_id) refuse('transactionNodeId', 'A part can’t be split again');
    if (splits.length < 2) refuse('splits', 'A split needs at least two parts');
    const amounts = splits.map(({ amount }) => requireCents('splits', amount));
    // Each part must go in the same direction as the whole, which also rules out zero parts of a
    // nonzero amount. For a parent of -5000, parts of -6000 and 1000 would add up, but the second
    // has the wrong sign.
    if (amounts.some((amount) => Math.sign(amount) !== Math.sign(parent!.amount))) {
      refuse('splits', 'Every part needs an amount');
    }
    // Cents can be compared exactly: -3000 and -2000 pass for a parent of -5000, while -3000 and
    // -1999 are refused.
    if (amounts.reduce((sum, amount) => sum + amount, 0) !== parent!.amount) {
      refuse('splits', 'The parts must add up to the whole');
    }
    // Splitting again replaces the earlier parts. Keeping them would make the stored parts add up
    // to more than the parent.
    deleteSplits(context, parentId);
    for (const split of splits) {
      const category = split.transactionCategoryNodeId ?? parent!.category_id;
      requireCategory(context, category, 'splits');
      const id = `transaction_${randomUUID()}`;
      // The SELECT copies the parent's row, so dates, account, bank name and service carry over,
      // and the placeholders supply what differs. The arguments of run must keep the order of the
      // question marks, with parentId last for the WHERE. The bare id that ends the column list is
      // the parent's own and lands in split_parent_id. Without a splitStatus the part is stored as
      // 'child'.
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
      // Tags are copied with their original applied_at, so a split doesn't make an old tag look
      // recently used.
      context.db
        .prepare(
          `INSERT INTO transaction_tags (transaction_id, tag_id, applied_at)
           SELECT ?, tag_id, applied_at FROM transaction_tags WHERE transaction_id = ?`,
        )
        .run(id, parentId);
    }
    // This has to come after deleteSplits, which clears the same bit; the other way round the
    // parent would show beside its parts. Other flags survive, as 2 becomes 3.
    context.db.prepare('UPDATE transactions SET hidden = hidden | 1 WHERE id = ?').run(parentId);
  });
  return { transaction: findTransaction(context, parentId) };
}

/**
 * Expects the id of the parent, not of a part. The deleted ids are returned so that the caller
 * knows which parts are gone.
 */
function unsplitTransaction(_: unknown, { input }: Single, context: ServiceContext) {
  const id = input.transactionNodeId;
  const deletedIds = change(context, () => {
    requireTransactions(context, [id], 'transactionNodeId');
    return deleteSplits(context, id);
  });
  return { transaction: findTransaction(context, id), deletedIds };
}

/**
 * Files a report about a transaction without changing the transaction itself. The whole input is
 * kept as JSON, so the report holds what was sent along with the details.
 */
function reportBadTransactionData(
  _: unknown,
  { input }: Single<{ details?: string | null }>,
  context: ServiceContext,
) {
  change(context, (userId) => {
    requireTransactions(context, [input.transactionNodeId], 'transactionNodeId');
    context.db
      .prepare(
        `INSERT INTO data_reports (id, user_id, transaction_id, report, created_at)
         VALUES (?, ?, ?, ?, ?)`,
      )
      .run(
        `report_${randomUUID()}`,
        userId,
        input.transactionNodeId,
        JSON.stringify(input),
        new Date().toISOString(),
      );
  });
  return { success: true };
}

const resolvers: Resolvers = {
  Mutation: {
    // requireDay runs while the arguments are evaluated, before changeOne is entered, so a refused
    // date never gets as far as change.
    changeTransactionDate: (
      _: unknown,
      { input }: Single<{ date: string }>,
      context: ServiceContext,
    ) => changeOne(context, input.transactionNodeId, { date: requireDay('date', input.date) }),
    changeTransactionDates: (
      _: unknown,
      { input }: Several<{ date: string }>,
      context: ServiceContext,
    ) => changeSeveral(context, input.transactionNodeIds, { date: requireDay('date', input.date) }),
    renameTransaction: (
      _: unknown,
      { input }: Single<{ customName?: string | null }>,
      context: ServiceContext,
    ) => changeOne(context, input.transactionNodeId, { custom_name: readName(input.customName) }),
    renameTransactions: (
      _: unknown,
      { input }: Several<{ customName?: string | null }>,
      context: ServiceContext,
    ) =>
      changeSeveral(context, input.transactionNodeIds, { custom_name: readName(input.customName) }),
    // A missing or null value is stored as null, which ends the ignoring.
    setTransactionIgnored: (
      _: unknown,
      { input }: Single<{ ignored?: string | null }>,
      context: ServiceContext,
    ) => changeOne(context, input.transactionNodeId, { ignored_from: input.ignored ?? null }),
    // The bulk input names this field setIgnored where the single one has ignored.
    setTransactionsIgnored: (
      _: unknown,
      { input }: Several<{ setIgnored?: string | null }>,
      context: ServiceContext,
    ) =>
      changeSeveral(context, input.transactionNodeIds, { ignored_from: input.setIgnored ?? null }),
    setTransactionCategory: (
      _: unknown,
      { input }: Single<{ transactionCategoryNodeId: string }>,
      context: ServiceContext,
    ) => {
      const { transactionNodeId: id, transactionCategoryNodeId: category } = input;
      // changeOne writes whatever category it is given, so the check has to happen first.
      requireCategory(context, category, 'transactionCategoryNodeId');
      const { transaction } = changeOne(context, id, { category_id: category });
      return { updatedTransactions: [transaction] };
    },
    setTransactionsCategory: (
      _: unknown,
      { input }: Several<{ transactionCategoryNodeId: string }>,
      context: ServiceContext,
    ) => {
      const category = input.transactionCategoryNodeId;
      requireCategory(context, category, 'transactionCategoryNodeId');
      return changeSeveral(context, input.transactionNodeIds, { category_id: category });
    },
    setTransactionTaxDeductible: (
      _: unknown,
      { input }: Single<{ taxDeductible: boolean }>,
      context: ServiceContext,
    ) => {
      // The flag is stored as a number, so true becomes 1 and false becomes 0.
      const changes = { tax_deductible: Number(input.taxDeductible) };
      const { transaction } = changeOne(context, input.transactionNodeId, changes);
      return { transactions: [transaction] };
    },
    setTransactionNote: (
      _: unknown,
      { input }: Single<{ note?: string | null }>,
      context: ServiceContext,
    ) => {
      // A note is written straight to its row and leaves no override, so the undo mutations don't
      // bring back the previous text.
      const id = input.transactionNodeId;
      change(context, () => {
        requireTransactions(context, [id], 'transactionNodeId');
        // A blank or missing note clears the stored one; other text may have up to 2000
        // characters.
        const note = input.note?.trim() ? requireText('note', input.note, { max: 2000 }) : null;
        context.db.prepare('UPDATE transactions SET note = ? WHERE id = ?').run(note, id);
      });
      return { transaction: findTransaction(context, id) };
    },
    undoRecentBulkTransactionOverrides: (
      _: unknown,
      { input }: Input<{ transactionOverrideIds: string[] }>,
      context: ServiceContext,
    ) => {
      const ids = change(context, (userId) =>
        undoOverrides(context.db, userId, { ids: input.transactionOverrideIds }),
      );
      // The ids come from undoOverrides and are those to read again. An empty result is refused
      // rather than answered with an empty list.
      if (ids.length === 0) refuse('transactionOverrideIds', 'There is nothing to undo');
      return { transactions: readAgain(context, ids) };
    },
    addManualTransaction,
    deleteManualTransaction,
    splitTransaction,
    unsplitTransaction,
    reportBadTransactionData,
    updateUserUiSettings: (
      _: unknown,
      { input }: Input<{ splitTransactions?: string; currentDashboardSwipeyCard?: string }>,
      context: ServiceContext,
    ) => {
      const viewer = change(context, (userId) => {
        const { splitTransactions, currentDashboardSwipeyCard: card } = input;
        // undefined means that the setting wasn't sent. It is then left as it is, so one setting
        // can be saved without touching the other.
        if (splitTransactions !== undefined) {
          saveSetting(context, 'split_transactions', splitTransactions);
        }
        if (card !== undefined) saveSetting(context, 'current_dashboard_swipey_card', card);
        return { id: userId };
      });
      return { viewer };
    },
  },
};

export default resolvers;
