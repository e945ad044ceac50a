/*
 * Chooses between the sections and the search results. Because of `memo`, it renders again only
 * when a prop changes, which requires the parent to keep its callbacks and the category array
 * stable.
 */
import { memo } from 'react';
import type { TileCategory } from '~/components/categories/getTransactionCategories';
import { CategorySections } from './CategorySections';
import { CategoryTiles } from './CategoryTiles';
import type { SectionFilter } from './sectionFilters';

interface Props {
  categories: readonly TileCategory[];
  searchValue: string;
  selectedSection: SectionFilter;
  resetFilters: () => void;
  changeCategory: (category: TileCategory, onDismiss: () => void) => void;
}

/** Shows the categories by type. During a search, shows only the matching categories. */
export const MemoizedCategorySheetContent = memo(function CategorySheetContent({
  searchValue,
  selectedSection,
  ...grid
}: Props) {
  // The text is not trimmed here, so even a single space counts as a search.
  return searchValue === '' ? (
    <CategorySections {...grid} selectedSection={selectedSection} />
  ) : (
    <CategoryTiles {...grid} searchValue={searchValue} />
  );
});
