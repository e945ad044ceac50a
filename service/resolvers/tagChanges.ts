/*
 * Creates, edits and deletes a user's tags, and sets or undoes the tags on transactions. The
 * checks and writes run inside change, which hands its callback the user id. Both setters go
 * through apply, which records overrides; the bulk one labels them with a batch reference that the
 * undo mutation takes back. Except for deletion, the answer is read again after change has
 * finished.
 */
import { randomUUID } from 'node:crypto';
import type { ServiceContext } from '../context.ts';
import { overrideTransactions, undoOverrides } from '../data/overrides.ts';
import type { Resolvers } from '../schema.ts';
import { requireOwned, requireText } from '../validation.ts';
import { change, refuse, requireFound, requireTransactions } from './support/change.ts';
import { readAgain } from './support/readAgain.ts';
import { findTransaction, tags } from './support/rows.ts';
import { TAX_DEDUCTIBLE_TAG } from './support/transactionFilter.ts';

interface TagInput {
  tagName: string;
  ignoreFrom?: string | null;
  color?: string | null;
}

const MAX_NAME = 20;
const DEFAULT_COLOR = '#3560D0';

/**
 * Checks the input for create and update alike. ownId leaves the tag being edited out of the
 * comparison, so it can keep its name. Case is ignored, so 'Food' clashes with 'food'.
 */
function readTag(context: ServiceContext, input: TagInput, ownId?: string) {
  const name = requireText('tagName', input.tagName, { max: MAX_NAME });
  const isTaken = [...tags(context).values()].some(
    (tag) => tag.id !== ownId && tag.name.toLowerCase() === name.toLowerCase(),
  );
  // 'Tax deductible' is refused in any casing, whether or not the user has such a tag.
  if (isTaken || name.toLowerCase() === 'tax deductible') {
    refuse('tagName', 'You already have a tag with this name');
  }
  // Six hex digits must follow the #: '#3560d0' passes, '#36d' doesn't. A null color passes too,
  // and the callers decide what it means.
  if (input.color && !/^#[0-9a-f]{6}$/i.test(input.color)) refuse('color', 'Color is invalid');
  return { name, ignoreFrom: input.ignoreFrom ?? null, color: input.color ?? null };
}

function create(_: unknown, { input }: { input: TagInput }, context: ServiceContext) {
  const id = `tag_${randomUUID()}`;
  change(context, (userId) => {
    const { name, ignoreFrom, color } = readTag(context, input);
    context.db
      .prepare(
        `INSERT INTO tags (id, user_id, name, ignore_from, color, created_at)
         VALUES (?, ?, ?, ?, ?, ?)`,
      )
      .run(id, userId, name, ignoreFrom, color ?? DEFAULT_COLOR, new Date().toISOString());
  });
  return { transactionTag: tags(context).get(id) };
}

function update(
  _: unknown,
  { input }: { input: TagInput & { transactionTagId: string } },
  context: ServiceContext,
) {
  const id = input.transactionTagId;
  change(context, (userId) => {
    requireOwned(context.db, { table: 'tags', id, userId, field: 'transactionTagId' });
    const { name, ignoreFrom, color } = readTag(context, input, id);
    // A null color keeps the stored one through coalesce, whereas a null ignoreFrom is written and
    // clears the old value.
    context.db
      .prepare('UPDATE tags SET name = ?, ignore_from = ?, color = coalesce(?, color) WHERE id = ?')
      .run(name, ignoreFrom, color, id);
  });
  return { transactionTag: tags(context).get(id) };
}

function remove(
  _: unknown,
  { input }: { input: { transactionTagId: string } },
  context: ServiceContext,
) {
  const id = input.transactionTagId;
  return change(context, (userId) => {
    requireOwned(context.db, { table: 'tags', id, userId, field: 'transactionTagId' });
    // Watch list items that point at the tag go too, or they would be left with a target_id that
    // finds nothing.
    context.db
      .prepare('DELETE FROM watch_list_items WHERE user_id = ? AND target_id = ?')
      .run(userId, id);
    context.db.prepare('DELETE FROM tags WHERE id = ?').run(id);
    return { deletedId: id };
  });
}

/** Standard tags stand for a property; the others are kept as tags. */
function apply(context: ServiceContext, ids: string[], tagIds: string[], batch?: string) {
  return change(context, (userId) => {
    const found = requireTransactions(context, ids, 'transactionIds').map(({ id }) => id);
    // Duplicates collapse and the order is fixed, so the same set of tags gives the same array
    // however it was sent. The tax tag is taken out because it is stored as tax_deductible.
    const own = [...new Set(tagIds)].filter((id) => id !== TAX_DEDUCTIBLE_TAG).sort();
    for (const id of own) requireFound(tags(context).get(id), 'transactionTagIds');
    // Both fields are always written, so the given list replaces the earlier one: 'tag_b', 'tag_a'
    // and the tax tag give ['tag_a', 'tag_b'] and 1, while an empty list gives [] and 0.
    const changes = { tags: own, tax_deductible: Number(tagIds.includes(TAX_DEDUCTIBLE_TAG)) };
    return overrideTransactions(context.db, userId, found, changes, batch);
  });
}

const resolvers: Resolvers = {
  Mutation: {
    createTransactionTag: create,
    updateTransactionTag: update,
    deleteTransactionTag: remove,
    setTransactionTagsForTransaction: (
      _: unknown,
      { input }: { input: { transactionId: string; transactionTagIds: string[] } },
      context: ServiceContext,
    ) => {
      apply(context, [input.transactionId], input.transactionTagIds);
      return { transaction: findTransaction(context, input.transactionId) };
    },
    setTransactionTagsForTransactions: (
      _: unknown,
      { input }: { input: { transactionIds: string[]; transactionTagIds: string[] } },
      context: ServiceContext,
    ) => {
      const batchReference = randomUUID();
      const { transactionIds, transactionTagIds } = input;
      const overrides = apply(context, transactionIds, transactionTagIds, batchReference);
      return {
        transactions: readAgain(context, transactionIds),
        batchReference,
        transactionOverrideIds: overrides,
      };
    },
    undoRecentTransactionTagBatch: (
      _: unknown,
      { input }: { input: { batchReference: string } },
      context: ServiceContext,
    ) => {
      // Without a reference there are no ids, which leads to the refusal below instead of a call
      // to undoOverrides.
      const ids = change(context, (userId) =>
        input.batchReference
          ? undoOverrides(context.db, userId, { batch: input.batchReference })
          : [],
      );
      if (ids.length === 0) refuse('batchReference', 'There is nothing to undo');
      return { transactions: readAgain(context, ids) };
    },
  },
};

export default resolvers;
