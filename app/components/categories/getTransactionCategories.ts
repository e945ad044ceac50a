/*
 * Reads the category fragment of a viewer and flattens each category for the tiles. If the
 * fragment yields nothing, the result is an empty array, so callers can loop over it without a
 * null check.
 */
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import type { TransactionCategoryType } from '~/graphql/schema.generated';
import { CategoryTile_ViewerFragmentDoc } from './CategoryTile.generated';

export interface TileCategory {
  id: string;
  label: string;
  iconKey: string;
  type: string;
  /**
   * The base color only; the nested `colors` object is not passed on.
   */
  color: string;
  categoryType: TransactionCategoryType;
}

/** Converts the user's categories to the data that category tiles need. */
export const getTransactionCategories = (
  viewer: FragmentType<typeof CategoryTile_ViewerFragmentDoc> | null | undefined,
): TileCategory[] =>
  getFragment(CategoryTile_ViewerFragmentDoc, viewer)?.transactionCategories.map(
    ({ id, label, iconKey, type, colors, categoryType }) => ({
      id,
      label,
      iconKey,
      type,
      color: colors.base,
      categoryType,
    }),
  ) ?? [];
