/*
 * Builds the list sections from a fixed table of types, so their order does not depend on the
 * order of the categories.
 */
import { useMemo } from 'react';
import { SELECT_ALL_SECTION, type SelectionSection } from '../SelectionList';

/**
 * Sets the order and the titles. A category whose type is not listed here gets no row.
 */
const TITLES = [
  ['no_category_type', ''],
  ['expense', 'Expenses'],
  ['earning', 'Earnings'],
  ['ignored', 'Ignored'],
] as const;

interface Category {
  id: string;
  categoryType: string;
}

/** Groups the categories by type. Categories without a type come first. */
export const useSections = <Item extends Category>(
  categories: readonly Item[] | undefined,
): SelectionSection<Item>[] =>
  useMemo(() => {
    if (!categories) return [];
    const groups = TITLES.map(([type, title]) => ({
      key: type,
      title,
      data: categories.filter(({ categoryType }) => categoryType === type),
    }));
    // Types without categories are left out, so no header stands alone.
    return [SELECT_ALL_SECTION, ...groups.filter(({ data }) => data.length > 0)];
  }, [categories]);
