/*
 * Shows a row of coloured tiles, each of which opens the screen of one learning category. The
 * categories are fixed in the code, so this carousel needs no query and can be shown wherever an
 * entry point is given.
 */
import { Box, CardClickable, Pictogram, Text } from '~/component-library';
import { FinEdCarouselBase } from '~/components/learning/FinEdCarouselBase';
import { FIN_ED_CONTENT_CATEGORY_MAPPING, type FinEdCategory } from '~/models/learning/vocabulary';
import { useNavigateToCategoryL2 } from './libraryNavigation';
import { useCategoryTint } from './useCategoryTint';

/**
 * The order here is the order of the tiles. Each category also needs a pictogram in the map below.
 */
const CATEGORIES = ['budgeting', 'debt', 'credit', 'investing'] as const;
const PICTOGRAMS = {
  budgeting: 'budgeting',
  debt: 'eliminateDebt',
  credit: 'creditScore',
  investing: 'netWorth',
} as const;
const TITLE = 'Explore Categories';
/**
 * Used for the tile and for the carousel's `countedDistance`, so that both change together.
 */
const TILE_WIDTH = 115;

/**
 * A component of its own because it calls hooks for its category; they could not be called
 * directly in the `renderSection` callback. Both hooks run on every render, although they stand
 * inside the JSX.
 */
function ExploreCategoriesCarouselItem({ category }: { category: FinEdCategory }) {
  const name = FIN_ED_CONTENT_CATEGORY_MAPPING[category];
  return (
    <CardClickable accessibilityLabel={name} onPress={useNavigateToCategoryL2(category)}>
      <Box
        width={TILE_WIDTH}
        height={130}
        p={1.5}
        overflow="hidden"
        borderRadius="qz-dimension-border-radius-large"
        style={{ backgroundColor: useCategoryTint(category) }}
      >
        <Box position="absolute" right={-5} bottom={-5}>
          <Pictogram name={PICTOGRAMS[category]} />
        </Box>
        <Text.LabelRegular>{name}</Text.LabelRegular>
      </Box>
    </CardClickable>
  );
}

export const FinEdExploreCategoriesCarousel = ({ entryPoint }: { entryPoint: string }) => (
  <FinEdCarouselBase
    name={TITLE}
    title={TITLE}
    entryPoint={entryPoint}
    content={CATEGORIES}
    gap={1.5}
    countedDistance={TILE_WIDTH}
    renderSection={(category) => (
      <ExploreCategoriesCarouselItem key={category} category={category} />
    )}
  />
);
