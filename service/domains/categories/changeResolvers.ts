/*
 * Creates, edits and deletes a household's custom transaction categories. Each mutation writes
 * through `change` or `changeOnce`, and creating and editing then read the category again through
 * `categories` for the reply. Deletion runs `removeCategory`, which redirects or deletes the
 * references in other tables before the category itself. Creation hands the same function to
 * `changeOnce` as its last callback.
 */
import { randomUUID } from 'node:crypto';
import { requireHousehold, ServiceError, type ServiceContext } from '../../context.ts';
import type { MutationResolvers, Resolvers } from '../../schema.generated.ts';
import { change, refuse } from '../../support/change.ts';
import { changeOnce } from '../../support/changeOnce.ts';
import { colorFamily } from '../../support/colors.ts';
import { requireOwned, requireText } from '../../validation.ts';
import { removeFromRules } from '../transactionRules/applyRules.ts';
import { CUSTOM_ICON_KEYS } from './customIconKeys.ts';
import { categories, type CategoryRow } from './rows.ts';
import { categoryId } from './standardCategories.ts';

const MAX_LABEL = 50;

/**
 * Returns the checked label, or throws if another category that the household can use, standard or
 * custom, has the same label in any letter case. `ownId` leaves out the category being edited, so
 * `Boat` can become `boat`.
 */
function readLabel(context: ServiceContext, value: string, ownId?: string): string {
  const label = requireText('label', value, { max: MAX_LABEL });
  const isTaken = [...categories(context).values()].some(
    (category) => category.id !== ownId && category.label.toLowerCase() === label.toLowerCase(),
  );
  if (isTaken) {
    const message = `You already have a category named ${label}.`;
    throw new ServiceError('TRANSACTION_CATEGORY_DUPLICATE_ERROR', message);
  }
  return label;
}

function readIcon(key: string): string {
  const isKnown = CUSTOM_ICON_KEYS.includes(key);
  return isKnown ? key : refuse('iconKey', 'Icon is unknown');
}

/**
 * Requires `#` and six hex digits, so a short form such as `#abc` is refused. Lower case is
 * accepted and converted: `#d03560` becomes `#D03560`.
 */
function readColor(color: string) {
  const isColor = /^#[0-9a-f]{6}$/i.test(color);
  return isColor ? colorFamily(color.toUpperCase()) : refuse('color', 'Color is invalid');
}

/** Deletes a category and every reference to it. Its transactions become "Uncategorized". */
function removeCategory(context: ServiceContext, id: string): void {
  const userId = requireHousehold(context);
  const field = 'transactionCategoryNodeId';
  // The ownership check must come before the writes, because the last statement deletes the
  // category by its id alone.
  requireOwned(context.db, { table: 'categories', id, userId, field });
  // A transaction may name the category in either column, so each column is redirected on its own
  // and the other one keeps its value.
  for (const column of ['category_id', 'former_category_id']) {
    context.db
      .prepare(`UPDATE transactions SET ${column} = ? WHERE user_id = ? AND ${column} = ?`)
      .run(categoryId('other'), userId, id);
  }
  context.db
    .prepare('DELETE FROM watch_list_items WHERE user_id = ? AND target_id = ?')
    .run(userId, id);
  removeFromRules(context.db, userId, id);
  // `before` holds JSON, so the search includes the quotes around the id. That way an id that
  // merely begins with the same text doesn't match. Without this step, undoing an older change
  // could bring back the deleted category.
  context.db
    .prepare('DELETE FROM transaction_overrides WHERE user_id = ? AND instr(before, ?)')
    .run(userId, JSON.stringify(id));
  context.db.prepare('DELETE FROM categories WHERE id = ?').run(id);
}

const create: MutationResolvers['createCustomTransactionCategoryWithCategoryTypes'] = (
  _,
  { input },
  context,
) => {
  const add = (householdId: string) => {
    const id = `category_${randomUUID()}`;
    const { base, light, faded } = readColor(input.color);
    const label = readLabel(context, input.label);
    // Position 100 puts custom categories after the standard ones, whose positions run from 0 to
    // 29.
    context.db
      .prepare(
        `INSERT INTO categories (id, user_id, label, icon_key, type, category_type, base, light,
           faded, tax_deductible, position) VALUES (?, ?, ?, ?, 'custom', ?, ?, ?, ?, ?, 100)`,
      )
      .run(
        id,
        householdId,
        label,
        readIcon(input.iconKey),
        input.categoryType ?? 'expense',
        base,
        light,
        faded,
        Number(input.taxDeductible ?? false),
      );
    return { id, label };
  };
  // The first callback after `add` tests whether the created category still exists under the same
  // label, which is why `add` returns the label too. The second one deletes the category with its
  // references.
  const { result } = changeOnce(
    context,
    'createCustomCategory',
    input,
    add,
    ({ id, label }) => categories(context).get(id)?.label === label,
    ({ id }) => removeCategory(context, id),
  );
  return { transactionCategory: categories(context).get(result.id) };
};

const edit: MutationResolvers['editCustomTransactionCategoryWithCategoryType'] = (
  _,
  { input },
  context,
) => {
  const id = input.transactionCategoryNodeId;
  change(context, (householdId) => {
    const field = 'transactionCategoryNodeId';
    const old = requireOwned(context.db, { table: 'categories', id, userId: householdId, field });
    const { label, icon_key, category_type, tax_deductible } = old as unknown as CategoryRow;
    // Without a new color, the stored shades are kept instead of being derived again.
    const { base, light, faded } = input.color
      ? readColor(input.color)
      : (old as unknown as CategoryRow);
    const type = input.categoryType ?? category_type;
    // A missing or empty label or icon keeps the old value. An icon equal to the stored one isn't
    // looked up again, so a category can keep a key that `CUSTOM_ICON_KEYS` doesn't contain.
    context.db
      .prepare(
        `UPDATE categories SET label = ?, icon_key = ?, category_type = ?, base = ?, light = ?,
           faded = ?, tax_deductible = ? WHERE id = ?`,
      )
      .run(
        input.label ? readLabel(context, input.label, id) : label,
        input.iconKey && input.iconKey !== icon_key ? readIcon(input.iconKey) : icon_key,
        type,
        base,
        light,
        faded,
        Number(input.taxDeductible ?? tax_deductible),
        id,
      );
    // Only expense categories can have budgets. So a category that gets another type loses its
    // budgets.
    if (type !== 'expense')
      context.db.prepare('DELETE FROM budget_items WHERE category_id = ?').run(id);
  });
  return { transactionCategory: categories(context).get(id) };
};

const remove: MutationResolvers['deleteCustomTransactionCategory'] = (_, { input }, context) => {
  const id = input.transactionCategoryNodeId;
  changeOnce(context, 'deleteCustomCategory', input, () => removeCategory(context, id));
  return { deletedId: id };
};

const resolvers: Resolvers = {
  Mutation: {
    createCustomTransactionCategoryWithCategoryTypes: create,
    editCustomTransactionCategoryWithCategoryType: edit,
    deleteCustomTransactionCategory: remove,
  },
};

export default resolvers;
