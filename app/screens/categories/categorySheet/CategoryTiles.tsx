/*
 * Filters the categories by the search text and shows the matches as one grid without sections. If
 * nothing matches, it offers to create a category instead.
 */
import { Row } from '~/component-library';
import type { TileCategory } from '~/components/categories/getTransactionCategories';
import { CategoryTile } from './CategoryTile';
import { NoCategoryFound } from './NoCategoryFound';
import { useTileWidth } from './useTileWidth';

interface Props {
  categories: readonly TileCategory[];
  searchValue: string;
  resetFilters: () => void;
  changeCategory: (category: TileCategory, onDismiss: () => void) => void;
}

/** Shows the categories that match the search, whatever their type. */
export function CategoryTiles({ categories, searchValue, resetFilters, changeCategory }: Props) {
  const width = useTileWidth();
  // Ignores case and outer spaces: "CATEG " becomes "categ", which is found inside
  // "Uncategorized". A search of spaces only becomes an empty text, which every label contains, so
  // all categories are shown.
  const text = searchValue.trim().toLowerCase();
  const found = categories.filter(({ label }) => label.toLowerCase().includes(text));
  if (found.length === 0) return <NoCategoryFound resetFilters={resetFilters} />;
  return (
    <Row wrap gap={1} mh={2} mt={2}>
      {found.map((category) => (
        <CategoryTile
          key={category.id}
          category={category}
          width={width}
          changeCategory={changeCategory}
        />
      ))}
    </Row>
  );
}
