/*
 * Loads the categories a household can use: the standard ones, whose `user_id` is null, and its
 * own. `requireCategory` looks in the same list, so the category of another household counts as
 * not found.
 */
import { requireHousehold, type ServiceContext } from '../../context.ts';
import type { TransactionCategoryType } from '../../schema.generated.ts';
import { requireFound } from '../../support/change.ts';
import { table, type Row, type Table } from '../../support/rows.ts';

export function requireCategory(context: ServiceContext, id: string, field: string): Row {
  return requireFound(categories(context).get(id), field);
}

export interface CategoryRow extends Row {
  user_id: string | null;
  label: string;
  icon_key: string;
  type: string;
  category_type: TransactionCategoryType;
  base: string;
  light: string;
  faded: string;
  /**
   * Holds 0 or 1, which the resolver turns into a boolean.
   */
  tax_deductible: number;
}

export function categories(context: ServiceContext): Table<CategoryRow> {
  // Custom categories share a position, so among them the label decides, without regard to case.
  const sql = `SELECT * FROM categories WHERE user_id IS NULL OR user_id = ?
    ORDER BY position, label COLLATE NOCASE`;
  return table(context, 'TransactionCategory', sql, requireHousehold(context));
}

export function colorsOf({ base, light, faded }: CategoryRow) {
  return { base, light, faded };
}

/** Excludes the category for bills, because every budget has a separate amount for bills. */
export const canCreateBudget = ({ category_type: type, icon_key: key }: CategoryRow): boolean =>
  type === 'expense' && key !== 'bills_utilities';
