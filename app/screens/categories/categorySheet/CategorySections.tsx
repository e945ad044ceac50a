/*
 * Lays out the categories as tiles, grouped by type. The sections come from
 * `getCategoryWithCategoryTypeSections`, and the selected filter then keeps either all of them or
 * the one whose key matches. Tiles report presses through `changeCategory`, while `resetFilters`
 * goes to the tile that creates a category.
 */
import { Box, Row, Text } from '~/component-library';
import type { TileCategory } from '~/components/categories/getTransactionCategories';
import { getCategoryWithCategoryTypeSections } from '~/models/categories/getCategoryWithCategoryTypeSections';
import { isPlaceholderRow } from '~/models/categories/isPlaceholderRow';
import { CategoryTile } from './CategoryTile';
import { CreateCategoryTile } from './CreateCategoryTile';
import type { SectionFilter } from './sectionFilters';
import { useTileWidth } from './useTileWidth';

interface Props {
  categories: readonly TileCategory[];
  selectedSection: SectionFilter;
  resetFilters: () => void;
  changeCategory: (category: TileCategory, onDismiss: () => void) => void;
}

export function CategorySections({
  categories,
  selectedSection,
  resetFilters,
  changeCategory,
}: Props) {
  const width = useTileWidth();
  // Titles appear only with the filter "all", since a single section is already named by its
  // selected chip. The tile for a new category also needs this filter, and comes first in the
  // `expense` section.
  const isAll = selectedSection === 'all';
  // Sections can contain placeholder rows as well as categories. These have no tile, so they are
  // skipped when the rows are drawn.
  return getCategoryWithCategoryTypeSections(categories)
    .filter(({ key }) => isAll || key === selectedSection)
    .map(({ key, title, data }) => (
      <Box key={key}>
        {isAll && (
          <Text.CaptionRegular
            weight="medium"
            accessibilityRole="header"
            mh={2}
            mt={key === 'expense' ? 2 : 4}
            mb={1}
          >
            {title}
          </Text.CaptionRegular>
        )}
        <Row wrap gap={1} mh={2}>
          {isAll && key === 'expense' && (
            <CreateCategoryTile width={width} resetFilters={resetFilters} />
          )}
          {data.map(
            (category) =>
              !isPlaceholderRow(category) && (
                <CategoryTile
                  key={category.id}
                  category={category}
                  width={width}
                  changeCategory={changeCategory}
                />
              ),
          )}
        </Row>
      </Box>
    ));
}
