/*
 * Carries out the mutations that create, edit and delete custom tags, and those that set or undo
 * tags on transactions. Each write runs inside `change` or `changeOnce`, and the response is read
 * afterwards. `readTag` checks the input of both create and update, while `apply` serves both ways
 * of setting tags. A batch gets a reference that the client can send back to undo it.
 */
import { randomUUID } from 'node:crypto';
import { requireHousehold, type ServiceContext, ServiceError } from '../../context.ts';
import type {
  MutationResolvers,
  Resolvers,
  CreateTransactionTagInput,
} from '../../schema.generated.ts';
import { change, refuse, requireFound } from '../../support/change.ts';
import { changeOnce } from '../../support/changeOnce.ts';
import { requireOwned, requireText } from '../../validation.ts';
import { removeFromRules } from '../transactionRules/applyRules.ts';
import { overrideTransactions, stillHold, undoOverrides } from '../transactions/overrides.ts';
import { readAgain } from '../transactions/readAgain.ts';
import { findTransaction, requireRemaining } from '../transactions/rows.ts';
import { TAX_DEDUCTIBLE_TAG } from '../transactions/transactionFilter.ts';
import { withParts } from '../transactions/withParts.ts';
import { tags } from './rows.ts';

const MAX_NAME = 20;
const MAX_TAGS = 50;
const DEFAULT_COLOR = '#3560D0';

/**
 * Validates the input for a new tag or, with `ownId`, for an edited one. Leaving out the tag
 * itself lets it keep its name or change only the case, such as "Trip" to "trip".
 */
function readTag(context: ServiceContext, input: CreateTransactionTagInput, ownId?: string) {
  const name = requireText('tagName', input.tagName, { max: MAX_NAME });
  const isTaken = [...tags(context).values()].some(
    (tag) => tag.id !== ownId && tag.name.toLowerCase() === name.toLowerCase(),
  );
  // The standard tag is not among the rows of `tags`, so its name has to be compared separately.
  if (isTaken || name.toLowerCase() === 'tax deductible') {
    refuse('tagName', 'You already have a tag with this name');
  }
  if (input.color && !/^#[0-9a-f]{6}$/i.test(input.color)) refuse('color', 'Color is invalid');
  // A missing color stays null: create then falls back to `DEFAULT_COLOR`, and update keeps the
  // stored color.
  return { name, ignoreFrom: input.ignoreFrom ?? null, color: input.color ?? null };
}

function removeTag(context: ServiceContext, id: string): void {
  const userId = requireHousehold(context);
  // Must come first, because the last DELETE selects by id alone and would accept another user's
  // tag.
  requireOwned(context.db, { table: 'tags', id, userId, field: 'transactionTagId' });
  context.db
    .prepare('DELETE FROM watch_list_items WHERE user_id = ? AND target_id = ?')
    .run(userId, id);
  // Rules hold tag ids inside JSON, which the foreign key cascade from `tags` cannot reach.
  removeFromRules(context.db, userId, id);
  context.db.prepare('DELETE FROM tags WHERE id = ?').run(id);
}

const create: MutationResolvers['createTransactionTag'] = (_, { input }, context) => {
  const add = (householdId: string) => {
    // With 49 tags one more fits; with 50 the request is refused. This runs before `readTag`, so
    // at the limit a taken name also gets the count error.
    if (tags(context).size >= MAX_TAGS) {
      const message = `You can have up to ${MAX_TAGS} custom tags. Delete one to make room.`;
      throw new ServiceError('EXCEED_MAXIMUM_COUNT_TRANSACTION_TAGS', message);
    }
    const id = `tag_${randomUUID()}`;
    const { name, ignoreFrom, color } = readTag(context, input);
    context.db
      .prepare(
        `INSERT INTO tags (id, user_id, name, ignore_from, color, created_at)
         VALUES (?, ?, ?, ?, ?, ?)`,
      )
      .run(id, householdId, name, ignoreFrom, color ?? DEFAULT_COLOR, new Date().toISOString());
    return { id, name };
  };
  // The result keeps the name as well as the id, so that the check after `add` can tell whether
  // the tag still exists under that name.
  const { result } = changeOnce(
    context,
    'createTransactionTag',
    input,
    add,
    ({ id, name }) => tags(context).get(id)?.name === name,
    ({ id }) => removeTag(context, id),
  );
  return { transactionTag: tags(context).get(result.id) };
};

const update: MutationResolvers['updateTransactionTag'] = (_, { input }, context) => {
  const id = input.transactionTagId;
  change(context, (householdId) => {
    requireOwned(context.db, { table: 'tags', id, userId: householdId, field: 'transactionTagId' });
    const { name, ignoreFrom, color } = readTag(context, input, id);
    // A null color leaves the column as it is, whereas a null `ignoreFrom` is written and clears
    // the old value.
    context.db
      .prepare('UPDATE tags SET name = ?, ignore_from = ?, color = coalesce(?, color) WHERE id = ?')
      .run(name, ignoreFrom, color, id);
  });
  return { transactionTag: tags(context).get(id) };
};

const remove: MutationResolvers['deleteTransactionTag'] = (_, { input }, context) => {
  const id = input.transactionTagId;
  changeOnce(context, 'deleteTransactionTag', input, () => removeTag(context, id));
  return { deletedId: id };
};

/**
 * Replaces the tags of transactions. The built-in tag "Tax Deductible" is stored in a column of its
 * own, `tax_deductible`.
 */
function apply(
  context: ServiceContext,
  householdId: string,
  ids: string[],
  tagIds: string[],
  batch?: string,
): string[] {
  const found = requireRemaining(context, ids, 'transactionIds').map(({ id }) => id);
  // Drops repeats and takes out the standard tag, which has no row in `tags`. For example, b, a, b
  // plus the standard tag gives a, b here and `tax_deductible` 1 below.
  const own = [...new Set(tagIds)].filter((id) => id !== TAX_DEDUCTIBLE_TAG).sort();
  // Checks each tag before anything is written, so one unknown id stops the whole change.
  for (const id of own) requireFound(tags(context).get(id), 'transactionTagIds');
  const changes = { tags: own, tax_deductible: Number(tagIds.includes(TAX_DEDUCTIBLE_TAG)) };
  const all = withParts(context.db, found, changes);
  return overrideTransactions(context.db, householdId, all, changes, batch);
}

const resolvers: Resolvers = {
  Mutation: {
    createTransactionTag: create,
    updateTransactionTag: update,
    deleteTransactionTag: remove,
    // Works on one transaction and, unlike the batch below, returns no reference for undoing.
    setTransactionTagsForTransaction: (_, { input }, context) => {
      change(context, (householdId) =>
        apply(context, householdId, [input.transactionId], input.transactionTagIds),
      );
      return { transaction: findTransaction(context, input.transactionId) };
    },
    setTransactionTagsForTransactions: (_, { input }, context) => {
      const { transactionIds, transactionTagIds } = input;
      const { result } = changeOnce(
        context,
        'setTransactionTagsForTransactions',
        input,
        (householdId) => {
          // One reference marks the overrides of the whole batch, and
          // `undoRecentTransactionTagBatch` finds them by it.
          const batchReference = randomUUID();
          return {
            batchReference,
            transactionOverrideIds: apply(
              context,
              householdId,
              transactionIds,
              transactionTagIds,
              batchReference,
            ),
          };
        },
        ({ transactionOverrideIds }) => stillHold(context.db, transactionOverrideIds),
      );
      return { transactions: readAgain(context, transactionIds), ...result };
    },
    undoRecentTransactionTagBatch: (_, { input }, context) => {
      const { result } = changeOnce(
        context,
        'undoRecentTransactionTagBatch',
        input,
        (householdId) => {
          const { batchReference: batch } = input;
          // A missing reference and one that matches nothing end in the same refusal.
          const ids = batch ? undoOverrides(context.db, householdId, { batch }) : [];
          if (ids.length === 0) refuse('batchReference', 'There is nothing to undo');
          return ids;
        },
      );
      return { transactions: readAgain(context, result) };
    },
  },
};

export default resolvers;
