/*
 * Shows the best articles of one learning category as a carousel with a link to the category's own
 * screen. The category selects the function that reads the right GraphQL fragment from the viewer;
 * `readItems` turns the result into the items for the cards.
 */
import { FinEdCarouselBase } from '~/components/learning/FinEdCarouselBase';
import { readItems } from '~/components/learning/FinEdItem';
import { getFragment } from '~/graphql/getFragment';
import {
  CategoryCarouselNameMap,
  FIN_ED_CONTENT_CATEGORY_MAPPING,
  type FinEdCategory,
} from '~/models/learning/vocabulary';
import { FinEdLibraryCarouselCard } from './contentCards';
import {
  FinEdBudgetCarouselFragmentDoc,
  FinEdCreditCarouselFragmentDoc,
  FinEdDebtCarouselFragmentDoc,
  FinEdInvestingCarouselFragmentDoc,
  type LearningScreenQuery,
} from './Learning.generated';
import { useNavigateToCategoryL2 } from './libraryNavigation';

type Viewer = NonNullable<LearningScreenQuery['viewer']>;

/**
 * Each category has its own fragment and its own field in the response, so they can't be read with
 * one shared expression. A new category needs an entry here as well as a fragment that the viewer
 * query includes, since `getFragment` only unpacks data that was already requested.
 */
const CONTENT = {
  budgeting: (viewer: Viewer) =>
    getFragment(FinEdBudgetCarouselFragmentDoc, viewer).financialEducationCenter.budgetingContent,
  credit: (viewer: Viewer) =>
    getFragment(FinEdCreditCarouselFragmentDoc, viewer).financialEducationCenter.creditContent,
  investing: (viewer: Viewer) =>
    getFragment(FinEdInvestingCarouselFragmentDoc, viewer).financialEducationCenter
      .investingContent,
  debt: (viewer: Viewer) =>
    getFragment(FinEdDebtCarouselFragmentDoc, viewer).financialEducationCenter.debtContent,
};

export function FinEdCategoryCarousel({
  viewer,
  category,
}: {
  viewer: Viewer;
  category: FinEdCategory;
}) {
  const items = readItems(CONTENT[category](viewer));
  // This hook must stay above the return for an empty list, or the number of hooks would change
  // when items arrive.
  const showCategory = useNavigateToCategoryL2(category);
  // An empty category disappears with its title and link, so no heading is left without cards.
  if (items.length === 0) return null;
  return (
    <FinEdCarouselBase
      name={category}
      title={`Best in ${FIN_ED_CONTENT_CATEGORY_MAPPING[category]}`}
      entryPoint="Learning"
      linkLabel="View category"
      onLinkPress={showCategory}
      content={items}
      renderSection={(item, index) => (
        <FinEdLibraryCarouselCard
          key={item.id}
          item={item}
          entryPoint="Learning"
          carousel={CategoryCarouselNameMap[category]}
          carouselPosition={index}
        />
      )}
    />
  );
}
